/*
 * Shows a trophy above a single line which says that study reminders have been set up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { Divider } from '#/ui-kit/Divider';
import { PushNotificationsSVG } from '#/ui-kit/drawings/PushNotificationsSVG';
import { progressStyles } from './progressStyles';
import { TrophyImage } from './trophies';

/**
 * Takes no props, as there is nothing to count: the heading and buttons around it come from
 * describeReminders.
 */
export const SetStudyReminderProgressModalContent = () => (
  <View style={styles.content}>
    <TrophyImage style={styles.trophy} />
    <View style={styles.progress}>
      <Text accessibilityRole="header" style={progressStyles.title}>
        {t('YOUR_PROGRESS')}
      </Text>
      <Divider />
      <View style={progressStyles.row}>
        <PushNotificationsSVG height={30} />
        <Text style={progressStyles.text}>{t('TASK_PROGRESS_CONFIGURED_STUDY_REMINDERS')}</Text>
      </View>
    </View>
  </View>
);

/**
 * The full width is needed because the centring parent would otherwise shrink the block to its
 * text.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  trophy: { width: 150, height: 150 },
  progress: { width: '100%', gap: 10 },
});
