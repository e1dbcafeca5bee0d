/*
 * Shows a video's title, with its approximate length in a dark chip below. It only displays what
 * it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ClockIconSvg } from '#/ui-kit/drawings/ClockIconSvg';
import { palette } from '#/ui-kit/palette';

type Props = {
  title: string;
  /** In minutes. */
  videoDuration: number;
};

/**
 * The title is marked as a header for screen readers. The clock is drawn in white to match the
 * text, as both lie on the dark chip.
 */
export const VideoInfo = ({ title, videoDuration }: Props) => (
  <View style={styles.info}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.chip}>
      <ClockIconSvg height={15} stroke={palette.white} />
      <Text style={styles.duration}>{t('AROUND_N_MINUTES', { n: videoDuration })}</Text>
    </View>
  </View>
);

/**
 * Aligning to the start keeps the chip as wide as its content; by default it would stretch over
 * the full width.
 */
const styles = StyleSheet.create({
  info: { alignItems: 'flex-start', gap: 8 },
  title: { color: palette.black, fontFamily: config.font_bold, fontSize: 32, lineHeight: 38 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: palette.shark,
  },
  duration: { color: palette.white, fontFamily: config.font_medium, fontSize: 14 },
});
