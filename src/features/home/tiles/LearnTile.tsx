/*
 * Draws one tappable home tile: a bordered card with a picture, a label of up to two lines below
 * it, and a red badge when something is pending. The component keeps no state; the parent supplies
 * the texts, the picture component and the tap handler.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';

type Props = {
  text: string;
  Icon: ComponentType<PictureDrawingProps>;
  /**
   * Spread onto the picture after the default height, so a height given here replaces the 102 (120
   * * 0.85) that it would otherwise get.
   */
  extraIconProps?: PictureDrawingProps;
  onPress: () => void;
  /**
   * Left out, it counts as 0, and 0 hides the badge.
   */
  pendingItems?: number;
};

const CARD_HEIGHT = 120;

export const LearnTile = ({ text, Icon, extraIconProps, onPress, pendingItems = 0 }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.4}
    onPress={onPress}
    style={styles.tile}
  >
    <View style={styles.card}>
      <Icon height={CARD_HEIGHT * 0.85} {...extraIconProps} />
    </View>
    <Text numberOfLines={2} style={styles.label}>
      {text}
    </Text>
    {pendingItems === 0 ? null : (
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{`${pendingItems} available now`}</Text>
      </View>
    )}
  </TouchableOpacity>
);

/**
 * The 8 of top padding on the tile gives the badge, pinned to the tile's top, room to overhang the
 * card. Its elevation of 2 beats the card's 1, because on Android elevation also decides what is
 * drawn on top.
 */
const styles = StyleSheet.create({
  tile: { width: 138, paddingTop: 8 },
  card: {
    width: 138,
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1,
    borderBottomWidth: scale(4),
    borderColor: palette.grey_200,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.06,
    shadowRadius: 3,
    elevation: 1,
  },
  label: {
    marginTop: 8,
    color: config.color_darkest_grey,
    fontFamily: config.font_bold,
    // Smaller than this is hard to read on low phones.
    fontSize: Math.max(12, verticalScale(13)),
    textAlign: 'center',
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: -4,
    zIndex: 1,
    elevation: 2,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: palette.milano_red,
  },
  badgeText: { color: palette.white, fontFamily: config.font_bold, fontSize: 11 },
});
