/*
 * Lists achievements as rows of an icon and a text, under a heading that stays in place while the
 * rows scroll.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { Divider } from '#/ui-kit/Divider';
import { verticalScale } from '#/ui-kit/scaling';
import { progressStyles } from './progressStyles';

type TaskItem = {
  /**
   * Rendered as it is, so the caller sets its size.
   */
  icon: ReactNode;
  /** Distinct within the list. */
  name: string;
};

/**
 * The name is both the text and the React key, hence two equal names would clash.
 */
export const TaskProgressContainer = ({ taskItems }: { taskItems: readonly TaskItem[] }) => (
  <View style={styles.container}>
    <Text accessibilityRole="header" style={progressStyles.title}>
      {t('YOUR_PROGRESS')}
    </Text>
    <Divider style={styles.divider} />
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.items}
    >
      {taskItems.map(({ icon, name }) => (
        <View key={name} style={progressStyles.row}>
          {icon}
          <Text style={progressStyles.text}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

/**
 * Shrinking lets the container fit a low parent, so that the list scrolls instead of running over.
 */
const styles = StyleSheet.create({
  container: { flexShrink: 1, width: '100%' },
  divider: { marginVertical: 10 },
  list: { minHeight: verticalScale(200) },
  items: { gap: 5 },
});
