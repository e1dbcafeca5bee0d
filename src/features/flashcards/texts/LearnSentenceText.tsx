import type { AnySentence, SentenceWord } from '@tavrel/models';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getWrittenWord } from './getWrittenWord';
import { LearnWordText } from './LearnWordText';
import { SentenceWords } from './SentenceWords';
import { highlightColor, sentenceTextStyles } from './sentenceTextStyles';

type Props = {
  sentence: AnySentence;
  isRTLLanguage?: boolean;
  highlightedWords?: readonly SentenceWord[];
  hideReading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  highlightedContainerStyle?: StyleProp<ViewStyle>;
};

export const LearnSentenceText = ({
  sentence,
  isRTLLanguage = false,
  highlightedWords = [],
  hideReading = false,
  textStyle,
  highlightedContainerStyle,
}: Props) => {
  const style = [sentenceTextStyles.text, textStyle];
  return (
    <View style={[sentenceTextStyles.row, isRTLLanguage && styles.reversed]}>
      <SentenceWords
        isRTL={isRTLLanguage}
        style={style}
        words={sentence.sentence_words as readonly SentenceWord[]}
        renderWord={(word) => (
          <LearnWordText
            text={word.learn_txt}
            reading={hideReading ? undefined : word.reading}
            style={style}
            containerStyle={
              highlightedWords.includes(word) && [
                styles.highlight,
                // A gap would cut what is written together.
                getWrittenWord(word) !== word.learn_txt && styles.withinWord,
                highlightedContainerStyle,
              ]
            }
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  reversed: { flexDirection: 'row-reverse' },
  highlight: {
    flexWrap: 'nowrap',
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: highlightColor,
    borderRadius: 5,
  },
  withinWord: { paddingHorizontal: 0 },
});
