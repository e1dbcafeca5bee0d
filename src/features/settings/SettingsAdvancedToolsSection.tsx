/*
 * Offers one row that starts deleting the image cache when pressed, without waiting for the
 * result.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { deleteImageCache } from './deleteImageCache';
import { SettingsOptionView } from './SettingsOptionView';
import { SettingsSection } from './SettingsSection';

export const SettingsAdvancedToolsSection = () => {
  // Read here because a hook can't run inside the press handler, which passes the inset on.
  const { bottom } = useSafeAreaInsets();
  return (
    <SettingsSection headerText={t('ADVANCED_TOOLS')}>
      <SettingsOptionView
        optionText={t('DELETE_IMAGE_CACHE')}
        onClick={() => void deleteImageCache(bottom)}
      />
    </SettingsSection>
  );
};
