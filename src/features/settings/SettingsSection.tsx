/*
 * Frames a group of rows in a rounded box, with a divider between neighbours and an optional
 * caption above. `Children.toArray` drops null, undefined and booleans first, so a row switched
 * off by a condition leaves no line behind: a row, null and a row give one divider. A component
 * that itself renders nothing still counts as a row.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '#/ui-kit/Divider';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';

type Props = {
  /**
   * Shown only if there are children too.
   */
  headerText?: string;
  /** The rows; lines are drawn between those that show. */
  children?: ReactNode;
};

/** A caption above one framed group of rows. */
export const SettingsSection = ({ headerText, children }: Props) => (
  <View style={styles.section}>
    {headerText && children ? (
      <Text accessibilityRole="header" style={styles.caption}>
        {headerText}
      </Text>
    ) : null}
    <View style={styles.frame}>
      {Children.toArray(children).map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows carry keys of their own
        <Fragment key={index}>
          {index > 0 ? <Divider /> : null}
          {row}
        </Fragment>
      ))}
    </View>
  </View>
);

/**
 * The width and the two side margins add up to 375 scaled units. Hiding the overflow cuts the rows
 * off at the rounded corners.
 */
const styles = StyleSheet.create({
  section: { width: scale(335), marginTop: verticalScale(20), marginHorizontal: scale(20) },
  caption: { ...getBoldFontForSize(14), marginBottom: 8, color: palette.shark },
  frame: {
    overflow: 'hidden',
    borderColor: getColorWithAlpha(palette.tuna, 0.3),
    borderRadius: 12,
    borderWidth: 0.8,
    backgroundColor: palette.white,
  },
});
