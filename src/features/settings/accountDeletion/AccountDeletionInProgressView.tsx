/*
 * Shows a spinner and a request to wait, on the same card and background as the error view. It has
 * no button and no timer, so it stays until the parent renders something else.
 */
import { Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { deletionCardStyles } from './deletionCardStyles';

export const AccountDeletionInProgressView = () => (
  <NotchAwareFullView backgroundColor={palette.light_red}>
    <View style={deletionCardStyles.card}>
      <View style={deletionCardStyles.middle}>
        <Spinner color={palette.persimmon_red} />
        <Text style={deletionCardStyles.text}>{t('DELETE_ACCOUNT.pleaseWait')}</Text>
      </View>
    </View>
  </NotchAwareFullView>
);
