/*
 * Draws a title bar that grows by the top safe-area inset, so that the title stays clear of a
 * notch. The header type decides two things together: the size of the text and whether a cross
 * stands beside it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from './CloseButton';
import { colorNames } from './colorNames';
import { config } from './config';
import { palette } from './palette';
import { scale } from './scaling';
import { testIdProps } from './testIds';

type Props = {
  headerText: string;
  /** The small text comes with a cross. */
  headerType: 'Text' | 'Textsmall';
  /**
   * Reaches only the cross of `Textsmall`; with `Text` it is ignored. When it is missing, the
   * cross still shows but is disabled.
   */
  buttonOnPress?: () => void;
};

/**
 * Comes on top of the inset: with an inset of 44 the bar is 92 high, and the padding of 44 leaves
 * these 48 for its content.
 */
const BAR_HEIGHT = 48;

/** A plain bar with a title. */
export const AppHeader = ({ headerText, headerType, buttonOnPress }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.header}>
      <View
        style={[styles.bar, { height: top + BAR_HEIGHT, paddingTop: top }]}
        {...testIdProps(`Header.${headerText}`)}
      >
        <Text
          accessibilityRole="header"
          style={headerType === 'Text' ? styles.text : styles.smallText}
        >
          {headerText}
        </Text>
        {headerType === 'Textsmall' ? <CloseButton size={30} onClose={buttonOnPress} /> : null}
      </View>
    </View>
  );
};

/**
 * `flex: 1` on the small text takes up the free width, which keeps the cross at the right edge and
 * makes a long title wrap before it.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 12, backgroundColor: palette.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderBottomColor: colorNames.alto,
    borderBottomWidth: 1,
  },
  text: { color: palette.shark, fontFamily: config.font_bold, fontSize: 30 },
  smallText: { flex: 1, color: palette.shark, fontFamily: config.font_bold, fontSize: scale(12) },
});
