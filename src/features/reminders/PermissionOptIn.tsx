import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TextButton } from '#/ui-kit/TextButton';

export type PermissionOptInParams = {
  onConfirm: () => void;
  onSkip: () => void;
};

type Props = {
  title: string;
  message: string;
  confirmText: string;
  onConfirm: () => void;
  onSkip: () => void;
};

/** Asks the learner before the system does: a refusal there is hard to take back. */
export const PermissionOptIn = ({ title, message, confirmText, onConfirm, onSkip }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.card, { marginTop: top + 20, marginBottom: bottom + 10 }]}>
      <LottieAnimation animation="notifications_bell" autoplay loop width={100} height={100} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      <TavrelButton size="big" text={confirmText} onPress={onConfirm} />
      <TextButton
        text={t('NOT_NOW')}
        style={styles.decline}
        fontStyle={styles.declineText}
        onPress={onSkip}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: config.device_width - 20,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingTop: 24,
    paddingBottom: 12,
    borderColor: palette.shark,
    borderRadius: 16,
    borderWidth: 1.5,
    backgroundColor: palette.white,
  },
  title: {
    marginTop: 12,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 24,
    textAlign: 'center',
  },
  message: {
    marginTop: 8,
    marginBottom: 24,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  decline: { marginTop: 6, minHeight: 44 },
  declineText: { fontFamily: config.font_medium, fontSize: 16 },
});
