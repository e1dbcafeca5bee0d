/*
 * Draws one guided learning task as a button with its icon, its title and, if known, its duration.
 * Icon, title and place in line come ready-made in displayOptions, so nothing here looks at the
 * type of the task. One derived flag drives the press handling, the colours and the chevron, which
 * keeps the three in agreement.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { ClockIconSvg } from '#/ui-kit/drawings/ClockIconSvg';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { singleHomeTaskStyles } from '../tasks/singleHomeTaskStyles';
import type { GuidedLearningTaskDisplayOptions } from './guidedLearningTasks';

type Props = {
  task: GuidedLearningTask;
  displayOptions: GuidedLearningTaskDisplayOptions;
  /**
   * Disables the row whatever its place in line; the list passes its chapter lock here, the same
   * value for each row.
   */
  shouldDisable: boolean;
  onPress: () => void;
};

/** Only the task that the learner is at can be opened. */
export const GuidedLearningTaskComponent = ({
  task: { duration },
  displayOptions: { icon, isFirstTask, title },
  shouldDisable,
  onPress,
}: Props) => {
  // Either reason is enough: the second task of an unlocked chapter is disabled, and so is the
  // first task of a locked one.
  const isDisabled = shouldDisable || !isFirstTask;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[singleHomeTaskStyles.container, isDisabled ? styles.disabled : styles.enabled]}
    >
      <View style={singleHomeTaskStyles.contentWrapper}>
        <View style={singleHomeTaskStyles.iconAndTitleRow}>
          <View style={singleHomeTaskStyles.iconWrapper}>{icon}</View>
          <Text style={singleHomeTaskStyles.taskTitle}>{title}</Text>
        </View>
        <View style={singleHomeTaskStyles.timeAndChevronRow}>
          {duration === undefined ? (
            <View />
          ) : (
            <View style={singleHomeTaskStyles.timeGroup}>
              <ClockIconSvg height={18} stroke={palette.grey_600} />
              <Text style={singleHomeTaskStyles.durationText}>
                {t('TASK_DURATION_MINUTES', { minutes: duration })}
              </Text>
            </View>
          )}
          {isDisabled ? null : <Icon name="chevron-right" size={18} color={palette.grey_600} />}
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * The disabled look also drops the shadow, through shadowOpacity on iOS and elevation on Android.
 */
const styles = StyleSheet.create({
  enabled: { backgroundColor: palette.light_blue },
  disabled: { backgroundColor: palette.grey_100, opacity: 0.75, shadowOpacity: 0, elevation: 0 },
});
