/*
 * Lists the support entries of the settings: contact form, FAQ and legal terms. The first two open
 * addresses through the support link helpers, the last navigates within the app. Account details
 * are read from the store here and handed to the contact form's link.
 */
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserEmailOrDefault, selectUserId } from '#/state/accountSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { SettingsOptionView } from '../SettingsOptionView';
import { SettingsSection } from '../SettingsSection';
import { goToCreateTicketPage, openFAQ } from './supportLinks';

export const SettingsSupportSection = ({ canNavigate }: { canNavigate: boolean }) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const userEmail = useSelector(selectUserEmailOrDefault);
  const userId = useSelector(selectUserId);
  // The contact link needs a language pair, so without one the whole section is left out. The
  // return has to stay below the selectors, as hooks must run in the same order on each render.
  if (!langPairCode) return null;
  return (
    <SettingsSection headerText={t('SUPPORT')}>
      <SettingsOptionView
        optionText={t('CONTACT_SUPPORT')}
        navIndicator
        testIdPrefix="ContactSupport"
        onClick={() => void goToCreateTicketPage({ langPairCode, userEmail, userId })}
      />
      <SettingsOptionView
        optionText={t('FAQ')}
        navIndicator
        testIdPrefix="FAQ"
        onClick={() => void openFAQ()}
      />
      <SettingsOptionView
        optionText={t('TERMS')}
        navIndicator
        testIdPrefix="Terms"
        onClick={() => {
          // Only this entry depends on canNavigate, because the other two don't use the app's
          // navigation.
          if (canNavigate) navigationApi.navigate('Legal');
        }}
      />
    </SettingsSection>
  );
};
