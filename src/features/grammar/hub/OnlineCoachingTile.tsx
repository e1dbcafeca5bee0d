/*
 * Offers the weekly coaching as a pill tile; a tap opens the `QELBootcamp` screen with a
 * translated header.
 */
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { WeeklyCoachingNavSvg } from '#/ui-kit/drawings/WeeklyCoachingNavSvg';
import { LearnOnYourOwnTile } from './LearnOnYourOwnTile';

export const OnlineCoachingTile = () => {
  // The selector also subscribes to the store, so the tile appears or goes by itself when the
  // active language is set or cleared.
  if (!useSelector(selectActiveLanguage)) return null;
  return (
    <LearnOnYourOwnTile
      text={t('HOME_LEARN_ON_YOUR_OWN.liveCoaching')}
      Icon={WeeklyCoachingNavSvg}
      extraIconProps={{ height: '80%', style: { position: 'absolute', right: 2, bottom: 0 } }}
      onPress={() =>
        navigationApi.navigate('QELBootcamp', { headerText: t('WEEKLY_COACHING_TILE_TITLE') })
      }
    />
  );
};
