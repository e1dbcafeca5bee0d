/*
 * Draws a tappable pill with a text on the left and a square picture on the right. The shadow
 * belongs to an outer view and the clipping to an inner one, so the picture is cut at the rounded
 * edge while the shadow stays whole. The caller brings the drawing and, where needed, its height
 * and place.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';

type Props = {
  text: string;
  Icon: ComponentType<PictureDrawingProps>;
  /** Height and place of the picture, where the usual ones don't suit it. */
  extraIconProps?: { height?: `${number}%`; style?: ViewStyle };
  onPress: () => void;
};

export const LearnOnYourOwnTile = ({ text, Icon, extraIconProps, onPress }: Props) => {
  // Each default applies by itself: giving only a height keeps `styles.picture`, while a given
  // style replaces it altogether instead of adding to it. The height is a share of the pill's, and
  // the aspect ratio of 1 makes the width follow.
  const { height = '80%', style = styles.picture } = extraIconProps ?? {};
  return (
    <TouchableOpacity onPress={onPress} style={styles.tile}>
      <View style={styles.shadow}>
        <View style={styles.pill}>
          <Text style={styles.text}>{text}</Text>
          <View style={[{ height, aspectRatio: 1 }, style]}>
            <Icon width="100%" height="100%" />
          </View>
        </View>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { alignItems: 'center', marginBottom: 10 },
  // Apart from the pill, which cuts off whatever lies outside it.
  shadow: { ...globalStyles.shadowLight, width: '100%', borderRadius: verticalScale(70) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: verticalScale(65),
    paddingLeft: 15,
    borderRadius: verticalScale(70),
    backgroundColor: palette.green_100,
    overflow: 'hidden',
  },
  text: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font_lato,
    fontSize: verticalScale(16),
    fontWeight: 'bold',
    letterSpacing: scale(0.5),
    lineHeight: verticalScale(24),
  },
  picture: { alignSelf: 'center' },
});
