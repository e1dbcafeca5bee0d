/*
 * Draws a button whose container, text, gap and content colour all come from one
 * getTavrelButtonStyles call. The content is a row of prepend, text, children and append, or a
 * lone spinner while loading. Other touchable props pass straight through.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Spinner } from './Spinner';
import { MVS } from './scaling';
import {
  type AttentionLevel,
  type ButtonSize,
  getTavrelButtonStyles,
  Palette,
} from './tavrelButtonStyles';
import { testIdProps } from './testIds';

export { AttentionLevel, Palette } from './tavrelButtonStyles';

/**
 * The style prop is left out because the container's look is computed; containerStyle is applied
 * after it and can override it.
 */
export type TavrelButtonProps = Omit<TouchableOpacityProps, 'style'> & {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  size?: ButtonSize;
  palette?: Palette | `${Palette}`;
  attentionLevel?: AttentionLevel;
  loading?: boolean;
  prepend?: () => ReactNode;
  append?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
};

export const TavrelButton = ({
  text = '',
  textStyle,
  size = 'medium',
  palette = Palette.PRIMARY,
  attentionLevel,
  disabled = false,
  loading = false,
  prepend,
  append,
  containerStyle,
  testId,
  children,
  ...touchableProps
}: TavrelButtonProps) => {
  // The touchable's type also allows null here, which counts as enabled.
  const isDisabled = disabled === true;
  const look = getTavrelButtonStyles({ size, palette, attentionLevel, disabled: isDisabled });
  // Without text there is nothing to keep apart, so the gap drops to 0 and a lone icon stays
  // centred.
  const gap = text ? look.gap : 0;

  // The order of props matters: a caller's own accessibilityLabel replaces the loading one, while
  // disabled and style come after the spread and cannot be replaced by it. Loading alone does not
  // block presses.
  return (
    <TouchableOpacity
      accessibilityLabel={loading ? text : undefined}
      accessibilityRole="button"
      {...touchableProps}
      {...testIdProps(testId)}
      disabled={isDisabled}
      style={[look.container, containerStyle]}
    >
      {loading ? (
        <Spinner color={look.contentColor} radius={MVS(10)} />
      ) : (
        <View style={styles.row}>
          {prepend ? <View style={{ marginRight: gap }}>{prepend()}</View> : null}
          {text ? (
            <Text numberOfLines={size === 'small' ? 1 : 2} style={[look.text, textStyle]}>
              {text}
            </Text>
          ) : null}
          {children}
          {append ? <View style={{ marginLeft: gap }}>{append()}</View> : null}
        </View>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
