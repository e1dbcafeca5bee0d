/*
 * Draws one goal as a tappable card: icon and title, the amount done, an optional progress bar,
 * and the expected duration. The task supplies the raw amounts, while everything that depends on
 * its state or section arrives ready-made in displayOptions, so the card itself decides nothing
 * about them.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { t } from '#/texts/i18n';
import { ClockIconSvg } from '#/ui-kit/drawings/ClockIconSvg';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import type { DailyGoalTaskDisplayOptions } from './getDailyGoalTaskDisplayOptions';
import { singleHomeTaskStyles as styles } from './singleHomeTaskStyles';

type Props = {
  /**
   * Read here only for completedAmount, totalAmount and duration; 3 done of 10 are passed to the
   * progress text as x = 3 and y = 10.
   */
  task: DailyGoalTask;
  displayOptions: DailyGoalTaskDisplayOptions;
  /**
   * Leaving it out disables the card, whatever displayOptions says.
   */
  onPress?: () => void;
};

/**
 * Conditional styles stand after the shared ones in each style array, so they win where both set
 * the same property; a false entry is ignored.
 */
export const HomeTaskComponent = ({ task, displayOptions: options, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={options.isButtonDisabled || !onPress}
    onPress={onPress}
    style={[styles.container, options.containerStyle]}
  >
    <View style={styles.contentWrapper}>
      <View style={styles.iconAndTitleRow}>
        <View style={styles.iconWrapper}>{options.icon}</View>
        <Text style={[styles.taskTitle, options.taskTitleConditionalStyle]}>{options.title}</Text>
      </View>
      <Text style={[styles.progressText, options.taskProgressTextConditionalStyle]}>
        {t('X_OF_Y', { x: task.completedAmount, y: task.totalAmount })}
      </Text>
      {options.showProgressBar ? (
        <TavrelProgressBar
          progressPercentage={options.progressPercentage}
          containerStyle={styles.progressBarContainer}
          barFillStyle={options.progressBarFillConditionalStyle}
          starStyle={styles.progressBarStar}
          hideStarUntilCompletion
        />
      ) : null}
      <View style={styles.timeAndChevronRow}>
        <View style={styles.timeGroup}>
          <ClockIconSvg height={18} stroke={palette.grey_600} />
          <Text style={[styles.durationText, options.durationTextConditionalStyle]}>
            {t('TASK_DURATION_MINUTES', { minutes: task.duration })}
          </Text>
        </View>
        <Icon name="chevron-right" size={18} color={palette.grey_600} />
      </View>
    </View>
  </TouchableOpacity>
);
