/*
 * Shows that the account is gone, with a spinner at the foot while the user waits to be taken away
 * from the page. It has no props, timer or button: the log-out is timed by the machine that leads
 * to this view.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { DeletionSuccessfulSvg } from '#/ui-kit/drawings/DeletionSuccessfulSvg';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { deletionCardStyles } from './deletionCardStyles';

export const AccountDeletionSuccessfulView = () => (
  <NotchAwareFullView backgroundColor={palette.light_red}>
    <View style={deletionCardStyles.card}>
      <View style={deletionCardStyles.middle}>
        <DeletionSuccessfulSvg width={200} />
        <Text accessibilityRole="header" style={deletionCardStyles.title}>
          {t('DELETE_ACCOUNT.success')}
        </Text>
      </View>
      <View style={deletionCardStyles.foot}>
        <Spinner radius={8} color={palette.gunpowder} />
        <Text style={styles.next}>{t('DELETE_ACCOUNT.redirecting')}</Text>
      </View>
    </View>
  </NotchAwareFullView>
);

/**
 * Holds just the text beside the spinner, in the spinner's colour; the rest of the layout comes
 * from the shared card styles.
 */
const styles = StyleSheet.create({
  next: { ...getMediumFontForSize(14), marginLeft: 8, color: palette.gunpowder },
});
