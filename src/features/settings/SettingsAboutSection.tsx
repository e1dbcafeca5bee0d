/*
 * Lists three rows that lead to the articles and to two sets of videos. Both video rows open the
 * same screen and differ in the title and the `videoSection` they pass. Every press goes through
 * `open`, which does nothing while `canNavigate` is false.
 */
import { navigationApi, type ScreenParams } from '#/navigation/navigationApi';
import type { RouteName } from '#/navigation/routeNames';
import { t } from '#/texts/i18n';
import { SettingsOptionView } from './SettingsOptionView';
import { SettingsSection } from './SettingsSection';

export const SettingsAboutSection = ({ canNavigate }: { canNavigate: boolean }) => {
  // `Name` ties the parameters to the route, so the wrong ones for a screen don't compile. The
  // check comes at the press: a blocked row looks the same as ever.
  const open = <Name extends RouteName>(name: Name, ...params: ScreenParams<Name>) => {
    if (canNavigate) navigationApi.navigate(name, ...params);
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
