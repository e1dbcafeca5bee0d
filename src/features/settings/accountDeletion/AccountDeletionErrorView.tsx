/*
 * Tells that deleting the account failed and offers a way back. The view keeps no state and starts
 * no new attempt: the button calls `onBack`, and what follows is up to the parent. The layout
 * comes from the shared card styles.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { SadRedRobotSvg } from '#/ui-kit/drawings/SadRedRobotSvg';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TextButton } from '#/ui-kit/TextButton';
import { deletionCardStyles } from './deletionCardStyles';

export const AccountDeletionErrorView = ({ onBack }: { onBack: () => void }) => (
  <NotchAwareFullView backgroundColor={palette.light_red}>
    <View style={deletionCardStyles.card}>
      <View style={deletionCardStyles.middle}>
        <SadRedRobotSvg width={200} />
        <Text accessibilityRole="header" style={[deletionCardStyles.title, styles.failed]}>
          {t('PROCESS_FAILED')}
        </Text>
        <Text style={deletionCardStyles.text}>{t('DELETE_ACCOUNT.pleaseTryAgain')}</Text>
      </View>
      <TextButton
        text={t('DELETE_ACCOUNT.goBack')}
        style={deletionCardStyles.foot}
        fontStyle={styles.link}
        onPress={onBack}
      />
    </View>
  </NotchAwareFullView>
);

/**
 * `failed` comes after the shared title style in the list, so its red wins, while the title's
 * other settings stay.
 */
const styles = StyleSheet.create({
  failed: { color: palette.milano_red },
  link: { color: palette.royal_blue, fontSize: 16 },
});
