/*
 * One row in a list of topic sentences: the sentence in the language being learnt, its translation
 * below, and a label if flashcards were made from it before. The row keeps no state; its colour
 * and what a press does come from the list.
 */
import type { TopicSentenceWithFlashcardsCount } from '@tavrel/models';
import { StyleSheet, Text } from 'react-native';
import { KnownWordText } from '#/features/flashcards/texts/KnownWordText';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { t } from '#/texts/i18n';
import { ChevronRow } from '#/ui-kit/ChevronRow';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  sentence: TopicSentenceWithFlashcardsCount;
  /**
   * Chosen by the list, since a row does not know its own position.
   */
  backgroundColor: string;
  onPress: () => void;
};

/**
 * The label depends on whether createdFlashcards is truthy. The ternary yields null otherwise, so
 * that a bare 0 could not end up outside a Text, which React Native does not allow.
 */
export const TopicSentenceItem = ({
  sentence: { createdFlashcards, id, knownTxt, learnTxt },
  backgroundColor,
  onPress,
}: Props) => (
  <ChevronRow onPress={onPress} style={{ backgroundColor }} testId={`TopicSentenceItem.${id}`}>
    <LearnWordText text={learnTxt} style={styles.learnText} />
    <KnownWordText text={knownTxt} style={styles.knownText} />
    {createdFlashcards ? (
      <Text style={styles.label}>{t('FLASHCARDS_CREATED_FOR_TOPIC_SENTENCE')}</Text>
    ) : null}
  </ChevronRow>
);

/**
 * The label hugs its text instead of filling the row, and hides its overflow so that the
 * background follows the rounded corners.
 */
const styles = StyleSheet.create({
  learnText: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  knownText: { color: palette.shark, fontFamily: config.font, fontSize: 16 },
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    backgroundColor: palette.green_100,
    borderRadius: 4,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 12,
    overflow: 'hidden',
  },
});
