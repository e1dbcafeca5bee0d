/*
 * Lays out the remaining tasks under a heading per chapter, with an onboarding card or an unlock
 * prompt above them where they apply. The list keeps no state: the lock, the progress and the one
 * task that can be opened are worked out from the props on each render. Pressing the prompt
 * reports the chapter to the parent and opens a message, and the tasks stay locked until the
 * parent passes that chapter back in seenChapters. Pressing an enabled task navigates to the
 * screen for its type.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AchievementEarnedCompletedGuidedLearningSVG } from '#/ui-kit/drawings/achievementBadges';
import { palette } from '#/ui-kit/palette';
import { HomeTaskProgressIndicator } from '../tasks/HomeTaskProgressIndicator';
import { ReadyForGoalContainer } from '../tasks/ReadyForGoalContainer';
import { GuidedLearningOnboardingTipCard } from './GuidedLearningOnboardingTipCard';
import { GuidedLearningTaskComponent } from './GuidedLearningTaskComponent';
import {
  getGuidedLearningTaskDisplayOptions,
  navigateToScreenFromGuidedLearningTask,
} from './guidedLearningTasks';

type Props = {
  /** The chapter that the learner is at. */
  chapterNumber: number;
  remainingChapterTasks: GuidedLearningTask[];
  /**
   * While this is undefined, the current chapter shows no progress indicator.
   */
  totalTasksInCurrentChapter?: number;
  /** Those that the learner has unlocked. */
  seenChapters: number[];
  onReadyToSeeChapter: (chapter: number) => void;
  hasDismissedGuidedLearningOnboardingTipCard?: boolean;
};

const FIRST_CHAPTER = 1;
/**
 * Its message stands in for chapters that have none of their own.
 */
const CHAPTER_OF_SPARE_MESSAGE = 10;

const openChapterMessage = (chapter: number) =>
  modalApi.openModal('DismissibleInfoModal', {
    IconComponent: AchievementEarnedCompletedGuidedLearningSVG,
    extraIconProps: { height: 90 },
    description:
      t(`GUIDED_LEARNING.CHAPTER_MESSAGES.${String(chapter)}`) ??
      t(`GUIDED_LEARNING.CHAPTER_MESSAGES.${CHAPTER_OF_SPARE_MESSAGE}`),
    buttonText: "Let's go",
  });

/**
 * Chapters come out in ascending order and tasks keep their given order within each, so chapters
 * 4, 3, 4 become one group for 3 and one for 4 with two tasks. An empty list gives no groups.
 */
const groupByChapter = (tasks: readonly GuidedLearningTask[]) => {
  // The comparator is needed because the default sort compares as text and would put 10 before 9.
  const chapters = [...new Set(tasks.map(({ chapter }) => chapter))].sort((a, b) => a - b);
  return chapters.map((chapter) => ({
    chapter,
    tasks: tasks.filter((task) => task.chapter === chapter),
  }));
};

export const GuidedLearningTaskListComponent = ({
  chapterNumber,
  remainingChapterTasks,
  totalTasksInCurrentChapter,
  seenChapters,
  onReadyToSeeChapter,
  hasDismissedGuidedLearningOnboardingTipCard = false,
}: Props) => {
  // The first chapter is open from the start. With chapterNumber 3 and seenChapters [2] the list
  // is locked, and with [2, 3] it is open.
  const isLocked = chapterNumber !== FIRST_CHAPTER && !seenChapters.includes(chapterNumber);
  // Tasks of other chapters may be in the list too, so they are left out before counting. With a
  // total of 5 and 2 remaining, the indicator shows 3 completed.
  const remaining = remainingChapterTasks.filter(({ chapter }) => chapter === chapterNumber).length;

  return (
    <View style={styles.list}>
      {chapterNumber === FIRST_CHAPTER && !hasDismissedGuidedLearningOnboardingTipCard ? (
        <GuidedLearningOnboardingTipCard />
      ) : null}
      {isLocked && remainingChapterTasks.length > 0 ? (
        <ReadyForGoalContainer
          text="Ready for the next set of goals?"
          onPress={() => {
            // Nothing is unlocked here: the parent has to add the number to seenChapters.
            onReadyToSeeChapter(chapterNumber);
            openChapterMessage(chapterNumber);
          }}
        />
      ) : null}
      {groupByChapter(remainingChapterTasks).map(({ chapter, tasks }) => (
        <View key={chapter} style={styles.chapter}>
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={styles.title}>
              {t('HOME_USER_GUIDANCE.guided_learning.chapter_title', { chapterNumber: chapter })}
            </Text>
            {chapter === chapterNumber && totalTasksInCurrentChapter !== undefined ? (
              <HomeTaskProgressIndicator
                numCompletedTasks={
                  totalTasksInCurrentChapter ? totalTasksInCurrentChapter - remaining : 0
                }
                numTotalTasks={totalTasksInCurrentChapter}
              />
            ) : null}
          </View>
          {tasks.map((task, index) => (
            <GuidedLearningTaskComponent
              key={task.id}
              task={task}
              displayOptions={getGuidedLearningTaskDisplayOptions(
                task,
                chapter === chapterNumber && index === 0,
              )}
              shouldDisable={isLocked}
              onPress={() => navigateToScreenFromGuidedLearningTask(task)}
            />
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: 16, paddingVertical: 16 },
  chapter: { gap: 12 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 20, lineHeight: 28 },
});
