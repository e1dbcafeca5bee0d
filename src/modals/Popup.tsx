/*
 * Shows a card with an optional picture, title and subtitle above a column of buttons, all
 * described by `popupData`. Each button runs its own handler and then closes the popup. The back
 * button and a tap beside the card share `backOut`, which does the same with `onBack` unless
 * backing out is forbidden.
 */
import type { ComponentType } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import type { ModalProps } from '#/navigation/modalApi';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { TavrelButton, type TavrelButtonProps } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';

type PopupParams = {
  popupData: {
    /**
     * A button without `onPress` just closes the popup. The remaining properties go to
     * `TavrelButton` as they are, apart from `containerStyle`, which is laid over the default
     * margin.
     */
    buttons: (Omit<TavrelButtonProps, 'onPress'> & { onPress?: () => void })[];
    /** Whether the back button and a tap beside the card close it; they do unless this is false. */
    canBackOut?: boolean;
    /**
     * Runs before the popup closes, and not when a button closes it.
     */
    onBack?: () => void;
    /** A picture of the app by its name; `SvgComponent` wins. */
    imgSource?: string;
    /**
     * Is given the full width and the fixed picture height, so it has to scale its drawing to
     * them.
     */
    SvgComponent?: ComponentType<{ width?: number | `${number}%`; height?: number }>;
    title?: string;
    titleStyle?: StyleProp<TextStyle>;
    subtitle?: string;
    subtitleStyle?: StyleProp<TextStyle>;
  };
};

/**
 * Shared by the frame and both kinds of picture, so the card's layout is the same for either.
 */
const PICTURE_HEIGHT = 130;

/**
 * Has to be opened with `popupData`; the assertion on the params checks nothing at run time.
 */
export const Popup = ({ modal }: ModalProps<PopupParams>) => {
  const {
    buttons,
    canBackOut = true,
    onBack,
    imgSource,
    SvgComponent,
    title,
    titleStyle,
    subtitle,
    subtitleStyle,
  } = modal.params!.popupData;
  // Returns true even if `canBackOut` is false, so a refused back press still counts as handled.
  // The backdrop uses the same function and disregards the result.
  const backOut = () => {
    if (canBackOut) {
      onBack?.();
      modal.closeModal();
    }
    return true;
  };
  useBackButton(backOut);

  // The pressable area fills the whole layer and comes before the card, so the card lies over it
  // and a tap on the card doesn't back out.
  return (
    <View style={styles.layer}>
      <Pressable accessible={false} onPress={backOut} style={styles.beside} />
      <View style={globalStyles.whiteRoundedCardModal}>
        {SvgComponent || imgSource ? (
          <View style={styles.picture}>
            {SvgComponent ? (
              <SvgComponent width="100%" height={PICTURE_HEIGHT} />
            ) : (
              <ImgLoader source={imgSource!} height={PICTURE_HEIGHT} resizeMode="contain" />
            )}
          </View>
        ) : null}
        {title ? (
          <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
            {title}
          </Text>
        ) : null}
        {subtitle ? <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text> : null}
        {buttons.map(({ onPress, containerStyle, ...button }, position) => (
          <TavrelButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the buttons stay as the opener gave them
            key={position}
            {...button}
            containerStyle={[styles.button, containerStyle]}
            onPress={() => {
              // The handler isn't awaited: if it starts asynchronous work, the popup closes while
              // that is still running.
              onPress?.();
              modal.closeModal();
            }}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    width: config.device_width,
    height: config.device_height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  beside: { ...StyleSheet.absoluteFill },
  picture: { width: '100%', height: PICTURE_HEIGHT, marginBottom: 20, alignItems: 'center' },
  title: {
    color: colorNames.mine_shaft,
    fontFamily: config.font_bold,
    fontSize: 28,
    textAlign: 'center',
  },
  subtitle: {
    marginVertical: 15,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  button: { marginVertical: 10 },
});
