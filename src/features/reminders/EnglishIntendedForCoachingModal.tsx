/*
 * Fills most of the screen with a picture, a message and a flag, and offers two ways out, the
 * cross and the button at the bottom. Both do the same thing: they call the opener's onDismiss and
 * close the modal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { IdeaPersonSVG } from '#/ui-kit/drawings/IdeaPersonSVG';
import { Flag } from '#/ui-kit/Flag';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { StandardButton } from '#/ui-kit/StandardButton';
import { moderateScale, scale, verticalScale } from '#/ui-kit/scaling';

/** Tells whoever learns English that the language is there for the coaching programme. */
export const EnglishIntendedForCoachingModal = ({
  modal,
}: ModalProps<{ onDismiss: () => void }>) => {
  // The hook stands before the early return because React needs the same hooks to run in each
  // render. The insets keep the card clear of the notch and the bottom bar.
  const { top, bottom } = useSafeAreaInsets();
  const { params } = modal;
  if (!params) return null;
  // The opener's callback runs before the modal closes; if it throws, the modal stays open.
  const dismiss = () => {
    params.onDismiss();
    modal.closeModal();
  };
  return (
    <View style={[styles.card, { marginTop: top + 10, marginBottom: bottom }]}>
      <RoundCloseButton crossSize={10} onPress={dismiss} />
      <View style={styles.middle}>
        <IdeaPersonSVG height={verticalScale(200)} />
        <Text style={styles.message}>{t('ENGLISH_LANGUAGE_COACHING_WARNING_MESSAGE')}</Text>
        <Flag langPairCode="en-US_en-US" width={scale(72)} height={scale(72)} />
      </View>
      <StandardButton
        text={t('GO_BACK')}
        width={config.device_width - 70}
        color={palette.shark}
        fontSize={moderateScale(16)}
        style={styles.button}
        onPress={dismiss}
      />
    </View>
  );
};

/**
 * On a device 390 wide the card measures 370 and the button 320, which leaves 25 on each side of
 * the button.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    width: config.device_width - 20,
    alignItems: 'center',
    paddingVertical: 25,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: {
    marginVertical: verticalScale(24),
    paddingHorizontal: 28,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(29),
    textAlign: 'center',
  },
  button: { height: verticalScale(50) },
});
