/*
 * Covers the app while an update has to be applied, with a single button that restarts into it.
 * The cover's flag is cleared whether the restart call returns or throws, so the learner isn't
 * held here.
 */
import { StyleSheet, View } from 'react-native';
import { restartApp } from '#/platform/updates';
import { logFailure } from '#/services/logFailure';
import { mandatoryUpdatePending } from '#/state/cover';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { CardSVGText } from '#/ui-kit/CardSVGText';
import { UpdateSVG } from '#/ui-kit/drawings/UpdateSVG';
import { palette } from '#/ui-kit/palette';

const restart = async () => {
  try {
    await restartApp({ onlyIfPending: true });
  } catch (failure) {
    logFailure('The update did not restart the app', failure);
  }
  // Reached after a failure too, because the catch swallows it; a restart that finds nothing
  // pending also ends here if the call returns.
  store.dispatch(mandatoryUpdatePending(false));
};

export const MandatoryUpdateModalContainer = () => (
  <View style={styles.cover}>
    <CardSVGText
      svg={UpdateSVG}
      title={t('MANDATORY_UPDATE_MODAL.title')}
      text={t('MANDATORY_UPDATE_MODAL.text')}
      buttonText1={t('MANDATORY_UPDATE_MODAL.button')}
      buttonPress1={restart}
      testIdPrefix="Restart"
    />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
});
