/*
 * Fills the area with a large warning icon, a heading and one button that calls `onNext`.
 * `ActivityItems` uses it when there is no item at its index and `DataGroupRenderer` when a type
 * has no renderer; both pass `onComplete`, so a press reports the activity as complete.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonButton } from '../LessonButton';

/** Stands in for an activity that has nothing to show; `onNext` passes it over. */
export const DataGroupErrorComponent = ({ onNext }: { onNext: () => void }) => (
  <View style={styles.area}>
    <Icon name="exclamation-triangle" size={MVS(80)} color={palette.persimmon_red} />
    <Text accessibilityRole="header" style={styles.title}>
      Something Went Wrong
    </Text>
    <LessonButton text="Try again" color={palette.persimmon_red} onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(22),
    textAlign: 'center',
  },
});
