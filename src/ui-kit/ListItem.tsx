/*
 * Draws a pressable white card around its children and can lay a spinner over them. The card and
 * text styles are exported as plain objects, so other components can spread them into styles of
 * their own.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorNames } from './colorNames';
import { config } from './config';
import { palette } from './palette';
import { moderateScale, scale, verticalScale } from './scaling';

/**
 * isLoading blocks presses just as disabled does, and shows the spinner besides.
 */
type Props = {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
};

/**
 * Elevation draws the shadow on Android; the offset, opacity and radius draw it on iOS. The check
 * with satisfies keeps the exact type of each value, so the object can be spread with its
 * properties still known.
 */
export const ListItemContainerStyle = {
  backgroundColor: palette.white,
  borderRadius: verticalScale(8),
  elevation: moderateScale(1),
  shadowColor: 'black',
  shadowOffset: { width: 0, height: verticalScale(6) },
  shadowOpacity: 0.06,
  shadowRadius: verticalScale(6),
  width: scale(335),
} satisfies ViewStyle;

/**
 * Here satisfies keeps values such as '900' from widening to string, which TextStyle would not
 * accept.
 */
export const ListItemTextStyle = {
  color: colorNames.mine_shaft,
  fontFamily: config.font,
  fontSize: 20,
  fontStyle: 'normal',
  fontWeight: '900',
  letterSpacing: 0,
  lineHeight: 24,
  textAlignVertical: 'bottom',
} satisfies TextStyle;

export const ListItem = ({ children, onPress, disabled = false, isLoading = false }: Props) => {
  // Either state dims the card to 0.7 and stops presses, so an action cannot be started again
  // while it is loading.
  const isInactive = disabled || isLoading;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isInactive}
      onPress={onPress}
      style={{ opacity: isInactive ? 0.7 : 1 }}
    >
      <View style={ListItemContainerStyle}>
        <View style={styles.column}>
          <View style={styles.row}>
            <View style={styles.content}>
              {children}
              {isLoading ? (
                <View style={styles.spinner}>
                  <ActivityIndicator size="large" color={config.color_green} />
                </View>
              ) : null}
            </View>
          </View>
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * The spinner fills the content box without taking part in the layout, so the card keeps its
 * height when loading starts and the children stay visible beneath.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    marginLeft: scale(20),
    marginRight: scale(12),
    marginVertical: verticalScale(15),
  },
  content: { flex: 1 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
