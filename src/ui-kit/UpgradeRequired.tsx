/*
 * Fills the screen with a card asking for an update, whose button opens the app's store page. The
 * store's name and link both come from appStore, so the wording matches the target.
 */
import { StyleSheet, View } from 'react-native';
import { canOpenUrl, openUrl } from '#/platform/appLifecycle';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { appStore } from './appStore';
import { CardSVGText } from './CardSVGText';
import { UpdateSVG } from './drawings/UpdateSVG';
import { palette } from './palette';

const openAppStore = async () => {
  // Some platforms have no link, and the button then does nothing.
  if (!appStore.link) return;
  try {
    // A link the device cannot open is passed over quietly; a failure of either call is logged
    // instead of escaping the press handler.
    if (await canOpenUrl(appStore.link)) await openUrl(appStore.link);
  } catch (failure) {
    logFailure('The store did not open', failure);
  }
};

/** Covers the app when the service no longer talks to this version. */
export const UpgradeRequired = () => (
  <View style={styles.cover}>
    <CardSVGText
      svg={UpdateSVG}
      title={t('APP_UPDATE.title')}
      text={t('APP_UPDATE.text', { store: appStore.name })}
      buttonText1={t('APP_UPDATE.button')}
      buttonPress1={openAppStore}
      testIdPrefix="Update"
    />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
});
