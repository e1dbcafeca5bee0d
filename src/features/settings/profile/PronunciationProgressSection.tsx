/*
 * Draws a titled progress bar, with the counts, a spinner or an error icon at the end of the title
 * row. One share between 0 and 1 is derived from the props and sets both the bar's width and the
 * value given to screen readers. The track stays in place in all states, and is tinted differently
 * on failure.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { CloudErrorSVG } from '#/ui-kit/drawings/CloudErrorSVG';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';

type Props = {
  title: string;
  count: number;
  maxCount: number;
  isLoading: boolean;
  isError: boolean;
};

export const PronunciationProgressSection = ({
  title,
  count,
  maxCount,
  isLoading,
  isError,
}: Props) => {
  // Requiring a positive maximum keeps the division below from giving NaN for 0 of 0.
  const hasCounts = !isLoading && !isError && maxCount > 0;
  // Capped at 1 so the bar can't outgrow its track: 45 of 90 gives 0.5, and 100 of 90 gives 1
  // instead of 1.11. At 0 the bar isn't rendered, so no progressbar role is exposed either.
  const share = hasCounts ? Math.min(count / maxCount, 1) : 0;

  const renderEnd = () => {
    if (isLoading) {
      return (
        <LottieAnimation animation="loading_spinner_gray" autoplay loop width={20} height={20} />
      );
    }
    if (isError) {
      return <CloudErrorSVG width={24} height={17} style={{ tintColor: colorNames.rust }} />;
    }
    // The text shows the raw numbers, so a count above the maximum still reads "100 / 90" beside a
    // full bar.
    return (
      <Text style={styles.text}>
        <Text style={styles.count}>{count}</Text>
        <Text style={styles.total}>{` / ${maxCount}`}</Text>
      </Text>
    );
  };

  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.text}>{title}</Text>
        {renderEnd()}
      </View>
      <View style={[styles.track, isError && styles.failedTrack]}>
        {share > 0 ? (
          <View
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={title}
            aria-valuenow={Math.round(share * 100)}
            style={[styles.fill, { width: `${share * 100}%` }]}
          />
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 21,
  },
  text: { ...getMediumFontForSize(14), color: palette.shark },
  count: getBoldFontForSize(14),
  total: { color: palette.boulder },
  track: {
    height: 4,
    marginTop: 6,
    backgroundColor: getColorWithAlpha(palette.shark, 0.2),
  },
  failedTrack: { backgroundColor: getColorWithAlpha(palette.flamingo, 0.2) },
  fill: {
    height: 4,
    borderRightWidth: 2,
    borderRightColor: palette.white,
    backgroundColor: palette.shark,
  },
});
