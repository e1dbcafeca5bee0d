/*
 * Draws a back arrow with an optional title beside it, below the top inset. Arrow and title share
 * one touchable, so pressing the title goes back too.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorNames } from './colorNames';
import { config } from './config';
import { SharpArrowSVG } from './drawings/SharpArrowSVG';
import { palette } from './palette';
import { MVS } from './scaling';
import { testIdProps } from './testIds';
import { useHeaderPress } from './useHeaderPress';

type Props = {
  onBack: () => void;
  title?: string;
  /**
   * Comes after the inset: a `paddingTop` in here replaces it, and the arrow could then end up
   * under the status bar.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Colours the arrow only; the title takes its colour from `textStyle`.
   */
  iconColor?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** A way back and nothing else. */
export const ClearHeader = ({
  onBack,
  title,
  style,
  iconColor = palette.shark,
  textStyle,
}: Props) => {
  const { top } = useSafeAreaInsets();
  // The control gets the handler that the hook returns and not `onBack` itself, so whatever the
  // hook adds applies to every press here.
  const onPress = useHeaderPress(onBack);
  return (
    <View style={[styles.header, { paddingTop: top }, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onPress}
        style={styles.control}
        {...testIdProps('clear-header-back')}
      >
        <SharpArrowSVG height={MVS(30)} strokeWidth={MVS(14)} stroke={iconColor} />
        <Text style={[styles.title, textStyle]}>{title}</Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * `flex-start` keeps the control as wide as its content; stretched, the empty part of the header
 * would go back as well.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', backgroundColor: colorNames.ghost_white },
  control: { flexDirection: 'row', alignItems: 'center', padding: 20 },
  title: {
    marginLeft: 5,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 20,
    lineHeight: 22,
  },
});
