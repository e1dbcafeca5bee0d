import { t } from '#/texts/i18n';
import { verticalScale } from '#/ui-kit/scaling';
import { BackgroundImageWithText } from './BackgroundImageWithText';

/** Stands where the results will be. */
export const EmptyExploreContent = () => (
  <BackgroundImageWithText
    image="explore_search"
    text={t('EXPLORE.Title')}
    style={{ marginVertical: verticalScale(109) }}
  />
);
