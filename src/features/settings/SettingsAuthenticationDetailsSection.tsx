/*
 * Groups the logout row, the sign-in details and, if a flag allows it, the row that leads to
 * deleting the account. The group has no header text and so no caption.
 */
import { StyleSheet } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { authService } from '#/services/authService';
import { getIsDeleteAccountEnabled } from '#/services/remoteConfigFlags';
import { t } from '#/texts/i18n';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { LoginMethodItem } from './LoginMethodItem';
import { SettingsOptionView } from './SettingsOptionView';
import { SettingsSection } from './SettingsSection';

/**
 * The flag is read while rendering and not subscribed to, so a change shows at the next render.
 * When it is off, the null is skipped by `SettingsSection` and leaves no stray divider.
 */
export const SettingsAuthenticationDetailsSection = () => (
  <SettingsSection>
    <SettingsOptionView
      optionText={t('LOGOUT')}
      textStyle={styles.logOut}
      testIdPrefix="Logout"
      onClick={() => void authService.logOut()}
    />
    <LoginMethodItem />
    {getIsDeleteAccountEnabled() ? (
      <SettingsOptionView
        optionText={t('DELETE_ACCOUNT.screenTitle')}
        navIndicator
        testIdPrefix="AccountDeletion"
        onClick={() => navigationApi.navigate('AccountDeletion')}
      />
    ) : null}
  </SettingsSection>
);

const styles = StyleSheet.create({ logOut: { ...getBoldFontForSize(13), color: '#EF3024' } });
