/*
 * Draws one statistic of a profile tile: a descriptor on top and, below it, a spinner, a failure
 * note or the value with its unit. The tile's loading and error flags come in beside the stat's
 * own fields, and the box keeps no state. Its height is fixed, so swapping one state for another
 * doesn't move the layout.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { CloudErrorSVG } from '#/ui-kit/drawings/CloudErrorSVG';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import type { ProfileTileStat } from './profileTile';

type Props = ProfileTileStat & { isLoading: boolean; isError: boolean };

export const ProfileStatBox = ({
  accentColor,
  descriptor,
  isError,
  isLoading,
  unit,
  value,
}: Props) => {
  // Loading is tested before failure, so a retry that still carries the old error shows the
  // spinner. A missing unit adds nothing after the value, while 3 with "days" reads "3 days".
  const renderValue = () => {
    if (isLoading) {
      return (
        <LottieAnimation
          animation="loading_spinner_gray"
          autoplay
          loop
          width={45}
          height={45}
          containerStyle={styles.spinner}
        />
      );
    }
    if (isError) {
      return (
        <View style={styles.failure}>
          <CloudErrorSVG width={24} height={20} />
          <Text style={styles.notFound}>Not found</Text>
        </View>
      );
    }
    return (
      <Text numberOfLines={1} style={styles.value}>
        {value}
        <Text style={styles.unit}>{unit && ` ${unit}`}</Text>
      </Text>
    );
  };

  // Without an accent colour this stays falsy, which the style array ignores, so the box gets
  // neither background nor side padding. A failed stat swaps its accent for the neutral colour.
  const fill = accentColor && {
    paddingHorizontal: 6,
    backgroundColor: isError ? colorNames.catskill_white : accentColor,
  };
  return (
    <View style={[styles.box, fill]}>
      <Text numberOfLines={1} style={styles.descriptor}>
        {descriptor}
      </Text>
      {renderValue()}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, height: 78, paddingTop: 5, borderRadius: 3 },
  descriptor: {
    ...getMediumFontForSize(responsiveValue({ all: 12, smallPhone: 10 })),
    color: palette.grey_600,
  },
  value: {
    ...getMediumFontForSize(35),
    lineHeight: 46,
    letterSpacing: 0,
    color: palette.shark,
  },
  unit: getBoldFontForSize(14),
  spinner: { marginTop: 4 },
  failure: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 15 },
  notFound: { ...getMediumFontForSize(14), color: palette.shark },
});
