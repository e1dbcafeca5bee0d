/*
 * Builds the question of the word order card as a wrapping row: the text before the words, the
 * words in capitals, the text after them. The translation is asked for with a mark in the word's
 * place and then cut at it, since each word needs an element and a style of its own. The words
 * come from the sentence, so they stand in its order.
 */
import type {
  AnySentence,
  AnySentenceWithSentenceWordFlashcard,
  SentenceWord,
} from '@tavrel/models';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getHintSentenceWord } from '../content/cardWords';
import { cardHeaderTextStyle } from '../face/CardHeader';
import { getWrittenWord } from '../texts/getWrittenWord';
import { LearnWordText } from '../texts/LearnWordText';

type Props = { card: AnySentenceWithSentenceWordFlashcard; sentence: AnySentence };

const SPLIT_MARK = '|split-mark|';

const getWordsToPlace = (card: Props['card'], sentence: AnySentence) => {
  // Without a hint the second id is undefined and matches no word, so one word is left and no AND
  // is drawn. Filtering the sentence keeps its order: ids [7, 3] over the words 3, 5, 7 give 3,
  // then 7.
  const ids = [card.sentence_word.id, getHintSentenceWord(card, sentence)?.id];
  const words: readonly SentenceWord[] = sentence.sentence_words;
  return words.filter(({ id }) => ids.includes(id));
};

/** Asks where the words go; they stand in the question as the learner will say them. */
export const WordOrderTitle = ({ card, sentence }: Props) => {
  const [before, after] = t('SENTENCE_PICKER_WORD_ORDER_TITLE', { word: SPLIT_MARK }).split(
    SPLIT_MARK,
  );
  return (
    <View style={styles.row}>
      <Text style={cardHeaderTextStyle}>{before?.trim()}</Text>
      {getWordsToPlace(card, sentence).map((word, index) => (
        <Fragment key={word.id}>
          {index > 0 ? <Text style={cardHeaderTextStyle}>{t('AND').trim()}</Text> : null}
          <LearnWordText
            style={[cardHeaderTextStyle, styles.word]}
            text={getWrittenWord(word).toLocaleUpperCase()}
          />
        </Fragment>
      ))}
      <Text style={cardHeaderTextStyle}>{after?.trim()}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
  },
  word: { fontFamily: config.font_bold },
});
