/*
 * Lays out an info icon and a text side by side in a full-width white row with a thin line below.
 * The styles of the caller come last in their arrays, so they override the defaults for the row
 * and for the text.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colorNames } from './colorNames';
import { InfoCircleSVG } from './drawings/InfoCircleSVG';
import { globalStyles } from './globalStyles';
import { palette } from './palette';
import { responsiveValue } from './responsive';
import { scale, verticalScale } from './scaling';

/**
 * The icon size is used for width and height alike, so the icon stays in a square box.
 */
type Props = {
  text: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  infoIconColor?: string;
  infoIconSize?: number;
};

/** Tells below a header what the screen is for. */
export const InfoTip = ({
  text,
  containerStyle,
  textStyle,
  infoIconColor = colorNames.tundora,
  infoIconSize = verticalScale(24),
}: Props) => (
  <View style={[styles.row, containerStyle]}>
    <InfoCircleSVG iconColor={infoIconColor} width={infoIconSize} height={infoIconSize} />
    <View style={styles.textColumn}>
      <Text style={[globalStyles.text.p, styles.text, textStyle]}>{text}</Text>
    </View>
  </View>
);

/**
 * The flex of textColumn gives the text the width that the icon leaves, so a long text wraps there
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 25,
    paddingVertical: verticalScale(13),
    backgroundColor: palette.white,
    borderBottomColor: palette.alto,
    borderBottomWidth: 0.8,
  },
  textColumn: { flex: 1, marginLeft: verticalScale(15) },
  text: { marginRight: scale(5), fontSize: responsiveValue({ all: 18, smallPhone: 16 }) },
});
