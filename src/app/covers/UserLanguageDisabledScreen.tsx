/*
 * Connects the disabled-language screen to the stored pair and sends the learner to the language
 * wizard. Finishing the wizard resets navigation to the home screen.
 */
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { UserLanguageDisabled } from './UserLanguageDisabled';
import { useCloseAllModals } from './useCloseAllModals';

const HOME_DELAY_MS = 100;

const selectAnotherLanguage = () =>
  navigationApi.navigate('SelectLanguageWizard', {
    isChangingDifficulty: false,
    wasUserLanguageDisabled: true,
    // The home screen is there only once the navigator has drawn the enabled language's screens.
    onFinish: () => {
      // Going home at once could come before that redraw, hence the 100 ms.
      setTimeout(navigationApi.goHomeAndResetRoot, HOME_DELAY_MS);
    },
  });

export const UserLanguageDisabledScreen = () => {
  // Hooks must run on each render, so both stand before the early return.
  useCloseAllModals();
  const langPairCode = useSelector(selectUserLanguagePairCode);
  if (!langPairCode) return null;
  return (
    <UserLanguageDisabled
      langPairCode={langPairCode}
      onSelectAnotherLanguagePressed={selectAnotherLanguage}
    />
  );
};
