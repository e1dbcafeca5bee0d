/*
 * Draws a search field with a magnifier at one end and, at the other, a spinner, a clear button or
 * an empty box. The text belongs to the parent: typing and clearing are only reported, and the
 * field shows what comes back through text. Focus is the only state held here, and it serves the
 * border.
 */
import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useKeyboardVisible } from '#/platform/keyboard';
import { colorNames } from './colorNames';
import { config } from './config';
import { MagnifierSVG } from './drawings/MagnifierSVG';
import { SmallCrossSVG } from './drawings/SmallCrossSVG';
import { getColorWithAlpha } from './getColorWithAlpha';
import { palette } from './palette';
import { deviceQueries } from './responsive';
import { moderateVerticalScale } from './scaling';

type Props = {
  text?: string;
  placeholder?: string;
  onTextChanged?: (text: string) => void;
  onSubmit?: (text: string) => void;
  onFocus?: () => void;
  onClearText?: () => void;
  isError?: boolean;
  isLoading?: boolean;
  disabled?: boolean;
  isRTLLanguage?: boolean;
  /**
   * For when the keyboard can be put away without the field losing focus, which would leave the
   * border lit.
   */
  blurOnKeyboardDismiss?: boolean;
};

/**
 * An error colours the text even while the field cannot be edited; the faded colour is for an
 * uneditable field without an error.
 */
const getTextColor = (isError: boolean, isEditable: boolean) => {
  if (isError) return palette.flamingo;
  return isEditable ? palette.shark : getColorWithAlpha(palette.shark, 0.22);
};

/**
 * The cross lies above the touchable and lets presses through to it. When the touchable fades
 * under a finger, the tinted box behind shows through while the cross keeps its full strength.
 */
const ClearButton = ({ onPress, style }: { onPress?: () => void; style: StyleProp<ViewStyle> }) => (
  <View style={[styles.iconBox, styles.clearBox, style]}>
    <TouchableOpacity
      accessibilityLabel="Clear"
      accessibilityRole="button"
      onPress={onPress}
      style={styles.clearTouchable}
    />
    <View style={styles.clearCross}>
      <SmallCrossSVG width="35%" height="35%" />
    </View>
  </View>
);

export const TavrelSearchBar = ({
  text = '',
  placeholder,
  onTextChanged,
  onSubmit,
  onFocus,
  onClearText,
  isError = false,
  isLoading = false,
  disabled = false,
  isRTLLanguage = false,
  blurOnKeyboardDismiss = false,
}: Props) => {
  const input = useRef<TextInput>(null);
  const [hasFocus, setHasFocus] = useState(false);
  const isKeyboardVisible = useKeyboardVisible();
  const isEditable = !isLoading && !disabled;
  // The children keep their order and the row itself is reversed for right-to-left languages, so
  // the outer margins have to swap sides with the icons.
  const [magnifierSide, trailingSide] = isRTLLanguage
    ? [styles.rightEnd, styles.leftEnd]
    : [styles.leftEnd, styles.rightEnd];

  // Focusing does not trigger this, as the effect runs only when one of its inputs changes. The
  // keyboard opening makes the flag true and does nothing; its closing makes it false and blurs
  // the input.
  useEffect(() => {
    if (blurOnKeyboardDismiss && !isKeyboardVisible) input.current?.blur();
  }, [blurOnKeyboardDismiss, isKeyboardVisible]);

  // The border lights up for focus or for any text. Loading takes precedence over the clear
  // button, and the empty box reserves the same space, so the input keeps its width as the
  // trailing content changes.
  return (
    <View
      style={[
        styles.bar,
        isRTLLanguage && styles.reversed,
        (text !== '' || hasFocus) && styles.activeBar,
      ]}
    >
      <View style={[styles.iconBox, magnifierSide]}>
        <MagnifierSVG width="75%" height="75%" />
      </View>
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        editable={isEditable}
        onBlur={() => setHasFocus(false)}
        onChangeText={onTextChanged}
        onFocus={() => {
          setHasFocus(true);
          onFocus?.();
        }}
        onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
        placeholder={placeholder}
        placeholderTextColor={colorNames.tuna_60}
        returnKeyType="search"
        style={[
          styles.input,
          { color: getTextColor(isError, isEditable), textAlign: isRTLLanguage ? 'right' : 'left' },
        ]}
        value={text}
      />
      {isLoading ? (
        <View style={[styles.iconBox, trailingSide]}>
          <ActivityIndicator size="small" color={palette.black} />
        </View>
      ) : text !== '' ? (
        <ClearButton onPress={onClearText} style={trailingSide} />
      ) : (
        <View style={[styles.iconBox, trailingSide]} />
      )}
    </View>
  );
};

/**
 * Shared by the boxes at both ends so that they match.
 */
const ICON_BOX_SIZE = deviceQueries.isSmallPhone ? 28 : moderateVerticalScale(32);

/**
 * The transparent border is there from the start, so activeBar changes a colour and not the
 * layout. Before scaling, the bar's 44 less 2 of border leaves 42, which is the 32 high icon box
 * with 5 above and below. The input's minWidth of 0 lets it shrink below its natural width in
 * browsers.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: moderateVerticalScale(44),
    backgroundColor: colorNames.mercury,
    borderColor: 'transparent',
    borderRadius: 100,
    borderWidth: 1,
  },
  reversed: { flexDirection: 'row-reverse' },
  activeBar: { borderColor: palette.silver },
  iconBox: {
    width: ICON_BOX_SIZE,
    height: ICON_BOX_SIZE,
    marginTop: moderateVerticalScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    overflow: 'hidden',
  },
  leftEnd: { marginLeft: moderateVerticalScale(6) },
  rightEnd: { marginRight: moderateVerticalScale(8) },
  clearBox: { backgroundColor: getColorWithAlpha(palette.black, 0.125) },
  clearTouchable: { ...StyleSheet.absoluteFill, backgroundColor: colorNames.mercury },
  clearCross: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  input: {
    flex: 1,
    minWidth: 0,
    marginHorizontal: 5,
    paddingVertical: 0,
    fontFamily: config.font,
    fontSize: deviceQueries.isSmallPhone ? 14 : 16,
  },
});
