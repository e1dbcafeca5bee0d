/*
 * Shows a percentage as a figure on a round disc, with an optional line of text below it and a
 * ring that fills to the same share. CircularLine draws and animates the ring; this component
 * supplies its measurements.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { CircularLine } from './CircularLine';
import { circularPieChartStyles, getCircularPieWrapperStyles } from './circularPieChartStyles';

type Props = {
  percentage: number;
  /** Outer diameter. */
  size: number;
  subText?: string;
  disableAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
};

const lineWidth = globalStyles.pieChartLineWidth;

/**
 * The ring's stroke straddles its radius, so the line width is taken off first. With a size of 100
 * and a line width of 10, the radius is 45, and half the stroke brings the outer edge to 50.
 */
export const ProgressPieChart = ({ disableAnimation, percentage, size, style, subText }: Props) => (
  <View style={[getCircularPieWrapperStyles(size - lineWidth, style), styles.disc]}>
    <Text style={styles.figure}>{t('PERCENTAGE_WITH_UNIT', { percentage })}</Text>
    {subText ? <Text style={circularPieChartStyles.subtitle}>{subText}</Text> : null}
    <CircularLine
      disableAnimation={disableAnimation}
      percentage={percentage}
      radius={(size - lineWidth) / 2}
      strokeWidth={lineWidth}
    />
  </View>
);

const styles = StyleSheet.create({
  disc: { backgroundColor: colorNames.alabaster, elevation: 0, shadowOpacity: 0 },
  figure: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: scale(24),
    fontWeight: '400',
  },
});
