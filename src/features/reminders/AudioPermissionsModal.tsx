/*
 * Shows a card with a message about the microphone permission and two answers: one closes the
 * card, the other opens the app's settings and closes it as well. The opener is told nothing of
 * the choice, so it has to check the permission itself when it next needs the microphone.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { navigateToAppSettings } from './systemSettings';

/** The system doesn't ask for the microphone again: only its settings can allow it. */
export const AudioPermissionsModal = ({ modal }: ModalProps) => {
  const close = () => modal.closeModal();
  // The card closes without waiting for the settings, so it is not in the way when the learner
  // comes back.
  const openSettings = () => {
    navigateToAppSettings();
    close();
  };
  return (
    <View style={styles.card}>
      <RoundCloseButton crossSize={12} onPress={close} style={styles.cross} />
      <Text style={styles.text}>{t('AUDIO_RECORDING.permissions_ask.text')}</Text>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <TavrelButton
            palette={Palette.TERTIARY}
            text={t('AUDIO_RECORDING.permissions_ask.dismiss_button')}
            onPress={close}
          />
        </View>
        <View style={styles.button}>
          <TavrelButton
            text={t('AUDIO_RECORDING.permissions_ask.accept_button')}
            onPress={openSettings}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * The card takes 95% of the width up to a limit: a device width of 400 gives 380, while 800 would
 * give 760 and is cut to 700. The styles are built once, when the module loads.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(700, 0.95 * config.device_width),
    padding: 20,
    backgroundColor: palette.white,
    borderColor: palette.shark,
    borderWidth: 1.5,
    borderRadius: 14,
  },
  cross: { alignSelf: 'flex-end', backgroundColor: getColorWithAlpha(palette.black, 0.1) },
  text: {
    ...getMediumFontForSize(17),
    marginVertical: 20,
    color: palette.shark,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
