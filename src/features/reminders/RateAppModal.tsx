import { DateTime } from 'luxon';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalProps } from '#/navigation/modalApi';
import { canOpenUrl, openUrl } from '#/platform/appLifecycle';
import { logFailure } from '#/services/logFailure';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { appStore } from '#/ui-kit/appStore';
import { config } from '#/ui-kit/config';
import { TheMethodIconSVG } from '#/ui-kit/drawings/TheMethodIconSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TextButton } from '#/ui-kit/TextButton';

type RateAppParams = {
  onConfirm: () => void;
  onSkip: () => void;
};

const openReviewPage = async () => {
  if (!appStore.link) return;
  const link = config.isIos ? `${appStore.link}?action=write-review` : appStore.link;
  try {
    if (await canOpenUrl(link)) await openUrl(link);
  } catch (failure) {
    logFailure('The store did not open', failure);
  }
};

const keepAnswer = (hasAcceptedStoreRatingPrompt: boolean) =>
  store.dispatch(
    updateUserAppDataUpstream({
      hasAcceptedStoreRatingPrompt,
      lastShownStoreRatingPromptTimestamp: DateTime.now().toISO(),
    }),
  );

export const RateAppModal = ({ modal }: ModalProps<RateAppParams>) => {
  const { bottom } = useSafeAreaInsets();
  const { params } = modal;
  if (!params) return null;
  const accept = () => {
    keepAnswer(true);
    params.onConfirm();
    modal.closeModal();
    void openReviewPage();
  };
  const decline = () => {
    keepAnswer(false);
    params.onSkip();
    modal.closeModal();
  };
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 10 }]}>
      <TheMethodIconSVG width={64} height={64} />
      <Text accessibilityRole="header" style={styles.title}>
        {t('RATE_US_TITLE')}
      </Text>
      <Text style={styles.message}>{t('RATE_US_MESSAGE')}</Text>
      <TavrelButton
        size="big"
        text={t('RATE_US_CTA')}
        containerStyle={styles.button}
        onPress={accept}
      />
      <TextButton
        text={t('NOT_NOW')}
        style={styles.decline}
        fontStyle={styles.declineText}
        onPress={decline}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: {
    width: config.device_width,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingTop: 28,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: palette.white,
  },
  title: { marginTop: 16, color: palette.shark, fontFamily: config.font_bold, fontSize: 24 },
  message: {
    marginTop: 6,
    marginBottom: 24,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch' },
  decline: { marginTop: 6, minHeight: 44 },
  declineText: { fontFamily: config.font_medium, fontSize: 16 },
});
