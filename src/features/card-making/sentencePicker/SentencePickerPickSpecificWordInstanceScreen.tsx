import type { AnySentence } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { SentenceWords } from '#/features/flashcards/texts/SentenceWords';
import { t } from '#/texts/i18n';
import { AppHeader } from '#/ui-kit/AppHeader';
import { config } from '#/ui-kit/config';
import { ListItem } from '#/ui-kit/ListItem';
import { palette } from '#/ui-kit/palette';
import type { CategorizedSentenceWord, SameWordInstance } from './categorizedSentenceWords';

type Params = {
  currentSentence: AnySentence;
  goBackOrConfirmClose: () => void;
  selectSameWord: (instance: SameWordInstance) => void;
  isRTLLanguage: boolean;
  sameWords: SameWordInstance[];
  words: CategorizedSentenceWord[];
};

const SameWordHeader = ({ word }: { word: string }) => (
  <Text accessibilityRole="header" style={styles.question}>
    {t('SENTENCE_PICKER_WHICH_WORD', { word: word.toLocaleUpperCase() })}
  </Text>
);

type SameWordItemProps = {
  instance: SameWordInstance;
  isRTLLanguage: boolean;
  onPress: () => void;
};

/** One place of the word, recognised by its neighbours. */
const SameWordItem = ({ instance, isRTLLanguage, onPress }: SameWordItemProps) => {
  const { wordBefore, wordMiddle, wordAfter } = instance;
  return (
    <ListItem onPress={onPress}>
      <View style={[styles.places, isRTLLanguage && styles.reversed]}>
        {wordBefore ? <LearnWordText text={wordBefore} style={styles.neighbour} /> : null}
        <LearnWordText text={wordMiddle.learn_txt} style={styles.place} />
        {wordAfter ? <LearnWordText text={wordAfter} style={styles.neighbour} /> : null}
      </View>
      <Text style={styles.meaning}>{wordMiddle.known_txt}</Text>
    </ListItem>
  );
};

/** Asks which of several places of a word is meant. */
export const SentencePickerPickSpecificWordInstanceScreen = ({
  route: {
    params: {
      currentSentence,
      goBackOrConfirmClose,
      selectSameWord,
      isRTLLanguage,
      sameWords,
      words,
    },
  },
}: {
  route: { params: Params };
}) => {
  const { bottom } = useSafeAreaInsets();
  const same = sameWords[0]?.wordMiddle;
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <AppHeader
        headerText={t('SENTENCE_PICKER_PICK_WORD_INSTANCE')}
        headerType="Textsmall"
        buttonOnPress={goBackOrConfirmClose}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.sentenceBlock}>
          <View style={[styles.sentence, isRTLLanguage && styles.reversed]}>
            <SentenceWords
              isRTL={isRTLLanguage}
              style={styles.learnText}
              words={words}
              renderWord={({ learn_txt, learn_word_id }) => (
                <LearnWordText
                  text={learn_txt}
                  style={[styles.learnText, styles.word]}
                  containerStyle={learn_word_id === same?.learn_word_id && styles.same}
                />
              )}
            />
          </View>
          <Text style={styles.knownText}>{currentSentence.known_txt}</Text>
        </View>
        {same ? <SameWordHeader word={same.learn_txt} /> : null}
        {sameWords.map((instance) => (
          <SameWordItem
            key={instance.wordMiddle.id}
            instance={instance}
            isRTLLanguage={isRTLLanguage}
            onPress={() => selectSameWord(instance)}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.light_grey },
  content: { alignItems: 'center', gap: 10, paddingBottom: 24 },
  sentenceBlock: { gap: 12, width: '100%', padding: 25, backgroundColor: palette.white },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  reversed: { flexDirection: 'row-reverse' },
  learnText: { color: palette.shark, fontFamily: config.font, fontSize: 20, lineHeight: 30 },
  word: { fontFamily: config.font_bold },
  same: { backgroundColor: palette.pastel_green, borderRadius: 5 },
  knownText: { color: palette.boulder, fontFamily: config.font, fontSize: 16, lineHeight: 22 },
  question: {
    marginVertical: 14,
    paddingHorizontal: 25,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 16,
    textAlign: 'center',
  },
  places: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  neighbour: { color: palette.boulder, fontFamily: config.font, fontSize: 18 },
  place: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  meaning: { marginTop: 6, color: palette.shark, fontFamily: config.font, fontSize: 16 },
});
