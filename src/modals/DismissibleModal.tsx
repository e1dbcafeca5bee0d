/*
 * Draws a card with a title, free content, one or two buttons and a checkbox, and tells the
 * handler of the pressed button whether the box is ticked. The tick lives in the component's own
 * state and leaves it as the `hasDismissed` answer of a press. Nothing is stored here, so
 * remembering the choice falls to the handlers.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelCheckbox } from '#/ui-kit/TavrelCheckbox';
import { useBackButton } from '#/ui-kit/useBackButton';

/** `hasDismissed` is true when the learner doesn't want to see this again. */
type OnPress = (answer: { hasDismissed: boolean }) => void;

export type DismissibleModalParams = {
  title?: string;
  content?: ReactNode;
  buttonText: string;
  onButtonPress: OnPress;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  hasFullWidthButton?: boolean;
  /**
   * Needs `onAlternativeButtonPress` beside it: if either is missing, or the text is empty, the
   * second button is left out.
   */
  alternativeButtonText?: string;
  onAlternativeButtonPress?: OnPress;
  alternativeButtonWrapperStyle?: StyleProp<ViewStyle>;
};

export const DismissibleModal = ({ modal }: ModalProps<DismissibleModalParams>) => {
  const [hasDismissed, setHasDismissed] = useState(false);
  const params = modal.params!;
  const { alternativeButtonText, onAlternativeButtonPress } = params;
  // The handler returns true and closes nothing, so a back press here brings the opener no answer.
  useBackButton(() => true);

  // Makes the handler for one button. It is made anew on each render and so carries the current
  // tick. The answer goes out before the modal closes, and a promise returned by `onPress` is not
  // awaited.
  const press = (onPress: OnPress) => () => {
    onPress({ hasDismissed });
    modal.closeModal();
  };
  // Undefined leaves the width to the button itself; otherwise it is as wide as its text, but at
  // least 120.
  const buttonStyle = params.hasFullWidthButton ? undefined : styles.textWideButton;

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {params.title}
      </Text>
      {params.content}
      <View style={[styles.row, params.buttonWrapperStyle]}>
        <TavrelButton
          text={params.buttonText}
          containerStyle={buttonStyle}
          onPress={press(params.onButtonPress)}
        />
      </View>
      {alternativeButtonText && onAlternativeButtonPress ? (
        <View style={[styles.row, params.alternativeButtonWrapperStyle]}>
          <TavrelButton
            text={alternativeButtonText}
            palette={Palette.TERTIARY}
            containerStyle={buttonStyle}
            onPress={press(onAlternativeButtonPress)}
          />
        </View>
      ) : null}
      <TavrelCheckbox
        label={t('DONT_SHOW_THIS_AGAIN')}
        value={hasDismissed}
        onValueChange={setHasDismissed}
        style={styles.checkbox}
      />
    </View>
  );
};

/**
 * The card leaves 40 points of the device width free and stops growing at 400: a width of 360
 * gives 320, and 440 or more gives 400.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(400, config.device_width - 40),
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 24,
    backgroundColor: palette.white,
    borderRadius: 12,
  },
  title: {
    marginBottom: 12,
    color: palette.shark,
    fontFamily: 'CircularStd-Medium',
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
  },
  row: { width: '100%', alignItems: 'center', marginTop: 16 },
  textWideButton: { width: 'auto', minWidth: 120 },
  checkbox: { marginTop: 24 },
});
