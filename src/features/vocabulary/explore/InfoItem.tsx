/*
 * Draws a card with a text and an info icon at its left. The icon is positioned absolutely and
 * takes no room in the row, so the text is laid out as if the icon were not there and has to keep
 * clear of it by its own margin and padding.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { InfoCircleSVG } from '#/ui-kit/drawings/InfoCircleSVG';
import { ListItemContainerStyle } from '#/ui-kit/ListItem';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';

/**
 * `style` comes last in the list, so a caller can override the colour and the corners of the card.
 */
export const InfoItem = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[ListItemContainerStyle, styles.card, style]}>
    <InfoCircleSVG width={20} height={20} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * Serves as font size and as padding. At 13, margin and padding put the text 25 + 13 = 38 in, past
 * the icon, which ends at 15 + 20 = 35.
 */
const textSize = deviceQueries.isSmallPhone ? 13 : 15;

const styles = StyleSheet.create({
  card: { backgroundColor: colorNames.gallery, borderRadius: 3 },
  icon: { position: 'absolute', left: 15, top: 17 },
  text: {
    // Clear of the icon, and still centred.
    marginHorizontal: 25,
    padding: textSize,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: textSize,
    textAlign: 'center',
  },
});
