/*
 * Fills in the header's langPairCode from the store; it stands after the spread, so it overrides a
 * passed one.
 */
import { useSelector } from 'react-redux';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { MainHeader, type MainHeaderProps } from '#/ui-kit/MainHeader';

export const MainHeaderWithFlagFromStore = (props: MainHeaderProps) => (
  <MainHeader {...props} langPairCode={useSelector(selectExistingUserLanguageCode)} />
);
