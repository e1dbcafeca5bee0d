/*
 * Draws a centred text on a gallery-coloured box as wide as a list item, with an info icon pinned
 * to the left edge. The box takes its shape from ListItemContainerStyle, so a change there shows
 * here too.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colorNames } from './colorNames';
import { config } from './config';
import { InfoCircleSVG } from './drawings/InfoCircleSVG';
import { ListItemContainerStyle } from './ListItem';
import { palette } from './palette';
import { responsiveValue } from './responsive';

/** A remark among the items of a list. */
export const InfoItem = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.item, style]}>
    <InfoCircleSVG width={20} height={20} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * Serves as both the font size and the padding, so the box tightens with its letters on a small
 * phone.
 */
const textSize = responsiveValue({ all: 15, smallPhone: 13 });

/**
 * The item's colour and radius must follow the spread to win over those of a list item. The icon
 * ends at 15 + 20 = 35, while the letters start at 25 + 15 = 40, or at 38 with the smaller text
 * size.
 */
const styles = StyleSheet.create({
  item: {
    ...ListItemContainerStyle,
    backgroundColor: colorNames.gallery,
    borderRadius: 3,
  },
  icon: { position: 'absolute', top: 17, left: 15 },
  text: {
    // The text stays centred, and clear of the icon.
    marginHorizontal: 25,
    padding: textSize,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: textSize,
    textAlign: 'center',
  },
});
