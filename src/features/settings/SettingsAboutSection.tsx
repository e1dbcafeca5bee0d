import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { SettingsOptionView } from './SettingsOptionView';
import { SettingsSection } from './SettingsSection';

export const SettingsAboutSection = ({ canNavigate }: { canNavigate: boolean }) => {
  const open = (...target: Parameters<typeof navigationApi.navigate>) => {
    if (canNavigate) navigationApi.navigate(...target);
  };
  return (
    <SettingsSection headerText={t('ABOUT_TAVREL_OMBRIN')}>
      <SettingsOptionView
        optionText={t('ARTICLES.navHeaderTitle')}
        navIndicator
        testIdPrefix="ViewArticles"
        onClick={() => open('Articles')}
      />
      <SettingsOptionView
        optionText={t('VIDEOS')}
        navIndicator
        testIdPrefix="ViewVideos"
        onClick={() =>
          open('VideosListScreen', { sectionTitle: t('VIDEOS'), videoSection: 'videos' })
        }
      />
      <SettingsOptionView
        optionText={t('METHOD_VIDEOS')}
        navIndicator
        testIdPrefix="ViewVideos2"
        onClick={() =>
          open('VideosListScreen', {
            sectionTitle: t('LEARN_MORE_EFFECTIVELY'),
            videoSection: 'learn_more_effectively',
          })
        }
      />
    </SettingsSection>
  );
};
