import { StyleSheet, Text, View } from 'react-native';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import type { PickerWord } from './sentencePickerContext';

type Props = { word: PickerWord; isRTLLanguage: boolean };

export const SentencePickerWordInfo = ({ word, isRTLLanguage }: Props) => (
  <View style={[styles.card, isRTLLanguage && styles.atEnd]}>
    <LearnWordText text={word.learn_txt} reading={word.reading} style={styles.learnText} />
    <Text style={styles.knownText}>{word.known_txt}</Text>
    {word.word_learn_gender ? (
      <Text style={styles.gender}>{word.word_learn_gender.toLocaleUpperCase()}</Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: 6, padding: 25, backgroundColor: palette.white },
  atEnd: { alignItems: 'flex-end' },
  learnText: { color: palette.shark, fontFamily: config.font_bold, fontSize: 28 },
  knownText: { color: palette.shark, fontFamily: config.font, fontSize: 18 },
  gender: {
    color: palette.boulder,
    fontFamily: config.font_medium,
    fontSize: 13,
    letterSpacing: 1,
  },
});
