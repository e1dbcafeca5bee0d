/*
 * Shows what a learner has reached with a pronunciation lesson: a pie chart, a heading and a
 * scrolling list. The kind of item decides the rest. A video gets a count such as 2/5 and a row
 * for each watched video, while other items get a centred title and the words or word pairs
 * practised. The type guards for the items choose the branch in each helper, so a new kind of item
 * has to be considered in all of them.
 */
import type { PronunciationLessonItem } from '@tavrel/models';
import { isEarTraining, isPronunciation, isVideo } from '@tavrel/utils/pronunciationItems';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { BasicsOfSpellingIconSvg } from '#/ui-kit/drawings/BasicsOfSpellingIconSvg';
import { EarTrainingIconSvg } from '#/ui-kit/drawings/EarTrainingIconSvg';
import { GreenTickedCheckboxIconSvg } from '#/ui-kit/drawings/GreenTickedCheckboxIconSvg';
import { VideoTaskIconSvg } from '#/ui-kit/drawings/VideoTaskIconSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { ProgressPieChart } from '../charts/ProgressPieChart';
import { progressStyles } from './progressStyles';

type Props = {
  /** What the learner has just completed. */
  item: PronunciationLessonItem;
  /** For a video all watched ones of its group, else the item alone. */
  completedItems: readonly PronunciationLessonItem[];
  /**
   * May have decimals, as it is rounded for the chart: 66.7 is shown as 67.
   */
  percentage: number;
  /**
   * Shown for videos alone, as the second number of the tag.
   */
  totalItems: number;
};

/**
 * The keys are the values of an item's type. The lookup has no fallback, so each type needs an
 * entry.
 */
const iconOfType = {
  EAR_TRAINING: EarTrainingIconSvg,
  PRONOUNCE: BasicsOfSpellingIconSvg,
  VIDEO: VideoTaskIconSvg,
};

export const getSvgIconForPronunciationLessonType = ({ type }: PronunciationLessonItem) =>
  iconOfType[type];

export const PronunciationTaskHeadingAndSummary = ({
  completed,
  item,
  total,
}: {
  completed: number;
  item: PronunciationLessonItem;
  total: number;
}) => {
  if (isVideo(item)) {
    return (
      <View style={styles.summary}>
        <Text accessibilityRole="header" style={progressStyles.title}>
          {t('YOUR_PROGRESS')}
        </Text>
        <Text style={styles.tag}>{`${completed}/${total}`}</Text>
      </View>
    );
  }
  // Whatever is neither a video nor ear training is titled as spelling patterns.
  const title = isEarTraining(item) ? t('WORD_PAIRS_PRACTICED') : t('SPELLING_PATTERNS_PRACTICED');
  return <Text style={[progressStyles.title, progressStyles.centered]}>{title}</Text>;
};

/**
 * The result is placed inside a Text, which is why the bold number can be a nested Text that flows
 * with the words after it. The modal below makes rows for videos; the branch with the number of
 * flashcards serves rows for other items.
 */
const getRowText = (item: PronunciationLessonItem): ReactNode => {
  if (isVideo(item)) return t('PROGRESS_VIDEO_WATCHED', { video: item.title });
  return (
    <>
      <Text style={progressStyles.bold}>{`${item.data.flashcards.length} `}</Text>
      {isPronunciation(item)
        ? t('PROGRESS_SPELLING_FLASHCARDS_CREATED')
        : t('PROGRESS_EAR_TRAINING_FLASHCARDS_CREATED')}
    </>
  );
};

export const PronunciationTaskProgressRow = ({ item }: { item: PronunciationLessonItem }) => {
  // The capital letter matters: JSX takes a lowercase name for a built-in element, not for a
  // variable.
  const TypeIcon = getSvgIconForPronunciationLessonType(item);
  return (
    <View style={progressStyles.row}>
      <TypeIcon width={verticalScale(40)} />
      <Text style={[progressStyles.text, styles.rowText]}>{getRowText(item)}</Text>
      <GreenTickedCheckboxIconSvg size={18} />
    </View>
  );
};

/**
 * Gives one line of text per entry of the list. Pairs of ear training are kept even if they
 * repeat, whereas the words of a pronunciation item appear once each.
 */
const getPracticedTexts = (item: PronunciationLessonItem): string[] => {
  if (isEarTraining(item)) {
    // An empty or missing word becomes a space, so the slash and the other word still show.
    return item.data.flashcards.map(
      ({ word1_txt, word2_txt }) => `${word1_txt || ' '} / ${word2_txt || ' '}`,
    );
  }
  // A video has no words to list; the modal shows rows for it instead.
  if (!isPronunciation(item)) return [];
  const words = item.data.flashcards.map((card) =>
    'word_learn_txt' in card && card.word_learn_txt ? card.word_learn_txt : ' ',
  );
  // The set keeps the order of first appearance. The words ship, ship and sheep give ship and
  // sheep, and all cards without a word share a single blank line.
  return [...new Set(words)];
};

export const PronunciationTaskProgressModalContent = ({
  completedItems,
  item,
  percentage,
  totalItems,
}: Props) => (
  <View style={styles.content}>
    <ProgressPieChart
      percentage={Math.round(percentage)}
      size={110}
      style={styles.chart}
      subText={t('COMPLETE_ADJECTIVE')}
    />
    <PronunciationTaskHeadingAndSummary
      completed={completedItems.length}
      item={item}
      total={totalItems}
    />
    <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
      {isVideo(item)
        ? completedItems.map((completed) => (
            <PronunciationTaskProgressRow
              key={`${completed.type}-${completed.id}`}
              item={completed}
            />
          ))
        : getPracticedTexts(item).map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a pair may come twice, and none moves
            <Text key={index} style={[progressStyles.text, progressStyles.centered]}>
              {text}
            </Text>
          ))}
    </ScrollView>
  </View>
);

/**
 * The tag hides its overflow because on iOS a Text does not clip its background to rounded corners
 * otherwise. In a row the text takes the space between the icon and the tick, so a long title
 * wraps instead of pushing the tick out.
 */
const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: 12, gap: 16 },
  chart: { alignSelf: 'center' },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: palette.green_100,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 15,
    lineHeight: 20,
    overflow: 'hidden',
  },
  list: { minHeight: verticalScale(200) },
  rows: { gap: 12, paddingBottom: 8 },
  rowText: { flex: 1 },
});
