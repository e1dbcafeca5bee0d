/*
 * Draws the card that asks before the current language is wiped, and runs the wipe from there.
 * Ticking the consent enables the yes button, and pressing that button starts the countdown of
 * useHoldCountdown, which an early release calls off. When the countdown runs out, the hook calls
 * reset, which awaits performAllDataReset and then closes the modal, or on failure makes the card
 * usable again. Consent, countdown and the running reset together decide which instruction is
 * shown and whether the buttons respond.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import type { ModalProps } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { SmallCircleCheckSVG } from '#/ui-kit/drawings/SmallCircleCheckSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { confirmationStyles } from './confirmationStyles';
import { performAllDataReset } from './performAllDataReset';
import { useHoldCountdown } from './useHoldCountdown';

const PICTURE_HEIGHT = responsiveValue({ all: 185, smallPhone: 140 });

/** Resets what was learned in a language, once the learner has agreed and held the button. */
export const ResetAllDataConfirmation = ({ modal }: ModalProps) => {
  const [hasConsent, setHasConsent] = useState(false);
  // Disables both buttons while the server works, so that a second hold can't start another reset.
  // Only a failure sets it back, because success closes the modal.
  const [isResetting, setIsResetting] = useState(false);

  const reset = async () => {
    // Taken before the await, so that isWanted can tell afterwards whether the outcome still
    // concerns the learner. A failure is logged in either case, but the snackbar is shown only
    // when it does.
    const isWanted = beginErrand();
    setIsResetting(true);
    try {
      await performAllDataReset();
      modal.closeModal();
    } catch (failure) {
      logFailure('The reset failed', failure);
      setIsResetting(false);
      if (isWanted()) SnackbarAPI.showSnackbar(t('GENERIC_SERVER_ERROR'));
    }
  };
  // A hold counts 3, 2, 1 with a second for each, then sets secondsLeft to undefined and calls
  // reset. A release at 2 clears the running timer, and the next hold starts at 3 again.
  const { hold, release, secondsLeft } = useHoldCountdown(reset);

  useBackButton(() => {
    modal.closeModal();
    return true;
  });

  const isHolding = secondsLeft !== undefined;
  // The running reset is checked first: secondsLeft is undefined again by then, so the text would
  // otherwise fall back to the request to hold.
  const instruction = () => {
    if (isResetting) return t('RESET_ALL_DATA.modal.resetting');
    if (isHolding) return t('RESET_ALL_DATA.modal.countdown', { count: secondsLeft });
    return t('RESET_ALL_DATA.modal.instruction');
  };
  // The text is made transparent instead of being left out, so its place in the card is kept and
  // the buttons don't jump when the consent is ticked.
  const isInstructionVisible = hasConsent || isHolding || isResetting;

  return (
    <View style={confirmationStyles.card}>
      <ImgLoader source="reset_data" height={PICTURE_HEIGHT} resizeMode="contain" />
      <Text accessibilityRole="header" style={confirmationStyles.title}>
        {t('RESET_ALL_DATA.modal.title')}
      </Text>
      <Text style={[confirmationStyles.message, styles.message]}>
        {t('RESET_ALL_DATA.modal.message')}
      </Text>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={hasConsent}
        onPress={() => setHasConsent(!hasConsent)}
        style={styles.consent}
      >
        <SmallCircleCheckSVG
          width={24}
          height={24}
          fill={hasConsent ? colorNames.cream_can : getColorWithAlpha(palette.black, 0.07)}
          stroke={hasConsent ? palette.shark : getColorWithAlpha(palette.black, 0.22)}
        />
        <Text style={styles.consentText}>{t('RESET_ALL_DATA.modal.consent')}</Text>
      </TouchableOpacity>
      <Text
        aria-hidden={!isInstructionVisible}
        style={[
          styles.instruction,
          { color: isInstructionVisible ? colorNames.tundora : 'transparent' },
        ]}
      >
        {instruction()}
      </Text>
      <TavrelButton
        size="big"
        text={t('RESET_ALL_DATA.modal.yes')}
        disabled={!hasConsent || isResetting}
        onPressIn={hold}
        onPressOut={release}
      />
      <TavrelButton
        size="big"
        text={t('RESET_ALL_DATA.modal.no')}
        disabled={isResetting}
        containerStyle={confirmationStyles.noButton}
        textStyle={confirmationStyles.noText}
        onPress={() => modal.closeModal()}
      />
    </View>
  );
};

const small = {
  fontFamily: config.font,
  fontSize: responsiveValue({ all: 14, smallPhone: 13 }),
  lineHeight: responsiveValue({ all: 20, smallPhone: 17 }),
};

/**
 * These entries come after the shared ones in a style array, so message turns the centred text to
 * the left. It also stretches, because the card centres its children.
 */
const styles = StyleSheet.create({
  message: { alignSelf: 'stretch', textAlign: 'left' },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  consentText: { ...small, flex: 1, color: colorNames.tundora },
  instruction: { ...small, marginBottom: 8, textAlign: 'center' },
});
