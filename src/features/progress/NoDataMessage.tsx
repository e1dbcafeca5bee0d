/*
 * Centres a drawing above the caller's text; without a text only the drawing is seen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { MetricsSVG } from '#/ui-kit/drawings/MetricsSVG';
import { palette } from '#/ui-kit/palette';

/** For pages of figures that have none yet. */
export const NoDataMessage = ({ text }: { text?: string }) => (
  <View style={styles.view}>
    <MetricsSVG size={96} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * Like LoadFailure, the view takes its height from the parent, so it needs one that grows or has a
 * set height.
 */
const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  text: {
    color: palette.grey_700,
    fontFamily: config.font_medium,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
  },
});
