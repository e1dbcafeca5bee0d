import type { AnySentence, SentenceWord } from '@tavrel/models';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { SentenceWords } from '#/features/flashcards/texts/SentenceWords';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import type { CategorizedSentenceWord } from './categorizedSentenceWords';

type Props = {
  sentence: AnySentence;
  /** They stand out from the others. */
  remainingWords: readonly CategorizedSentenceWord[];
  hasExplanation: boolean;
  isRTLLanguage: boolean;
  showReading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  learnTextStyle?: StyleProp<TextStyle>;
  knownTextStyle?: StyleProp<TextStyle>;
};

/** The sentence with the words that are still to be learned in it. */
export const SentencePreview = ({
  sentence,
  remainingWords,
  hasExplanation,
  isRTLLanguage,
  showReading = false,
  containerStyle,
  learnTextStyle,
  knownTextStyle,
}: Props) => {
  const remainingIds = new Set(remainingWords.map(({ id }) => id));
  const style = [styles.learnText, learnTextStyle];
  return (
    <View style={[styles.container, containerStyle]}>
      {hasExplanation ? (
        <Text style={styles.explanation}>{t('SENTENCE_PICKER_PICK_WORD.info')}</Text>
      ) : null}
      <View style={[styles.sentence, isRTLLanguage && styles.reversed]}>
        <SentenceWords
          isRTL={isRTLLanguage}
          style={style}
          words={sentence.sentence_words as readonly SentenceWord[]}
          renderWord={(word) => (
            <LearnWordText
              text={word.learn_txt}
              reading={showReading ? word.reading : undefined}
              style={[...style, remainingIds.has(word.id) && styles.remaining]}
            />
          )}
        />
      </View>
      <Text style={[styles.knownText, knownTextStyle]}>{sentence.known_txt}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { gap: 12, width: '100%' },
  explanation: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 22 },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  reversed: { flexDirection: 'row-reverse' },
  learnText: { color: palette.shark, fontFamily: config.font, fontSize: 18, lineHeight: 26 },
  remaining: { color: config.color_blue, fontFamily: config.font_bold },
  knownText: { color: palette.boulder, fontFamily: config.font, fontSize: 16, lineHeight: 22 },
});
