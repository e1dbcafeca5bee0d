/*
 * Lists the rows for the current language: changing it, changing its difficulty, resetting it,
 * suspending its flashcards and hiding its reading text. The first three lead to another screen or
 * a modal and respond only while canNavigate is true. The flashcards row follows
 * freezeFlashcardsVisibilityMachine, which starts loading when the section mounts and receives the
 * taps as events. The reading toggle takes its value from the store and writes the change back
 * there, so no copy is kept here.
 */
import { getLearnLanguage } from '@tavrel/models/languages';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguagePreferences } from '#/state/preferences';
import {
  selectDoesUserLanguageSupportReadingText,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { selectShouldHideLanguageReadingText } from '#/state/sharedSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { Toggle } from '#/ui-kit/Toggle';
import { SettingsOptionView } from '../SettingsOptionView';
import { SettingsSection } from '../SettingsSection';
import { freezeFlashcardsVisibilityMachine } from './freezeFlashcardsVisibilityMachine';

/** What the learner can do with the current language. */
export const SettingsLanguageSettingsSection = ({ canNavigate }: { canNavigate: boolean }) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const hasReadingText = useSelector(selectDoesUserLanguageSupportReadingText);
  const isReadingHidden = useSelector(selectShouldHideLanguageReadingText);
  const [{ value: freezing }, send] = useMachine(freezeFlashcardsVisibilityMachine);

  // The machine waits in idle until this event comes. Without it the flashcards row would keep
  // showing the dots.
  useEffect(() => send({ type: 'INITIALIZE' }), [send]);

  // The hooks stand above this return because React needs the same hooks in the same order at each
  // render.
  if (!langPairCode) return null;

  // Wraps an action so that canNavigate is checked when the row is tapped, not when it is drawn. A
  // tap that comes too early does nothing and isn't made up for later.
  const whenFree = (act: () => void) => () => {
    if (canNavigate) act();
  };
  const readingLabel = t(`READING_TEXT_VISIBILITY_OPTION.${getLearnLanguage(langPairCode)}`);

  // A change in progress keeps the row it was started from: unfreezing still shows the offer to
  // unfreeze until the server has answered. A second tap meanwhile has no effect, as the machine
  // handles no events in that state.
  const renderFreezingRow = () => {
    switch (freezing) {
      case 'idle':
      case 'loading':
        return (
          <SettingsOptionView
            optionText="..."
            textStyle={{ color: palette.boulder }}
            testIdPrefix="freezeFlashcards"
            onClick={noop}
          />
        );
      case 'hasFrozen':
      case 'unfreezing':
        return (
          <SettingsOptionView
            optionText={t('UNFREEZE_FLASHCARDS')}
            testIdPrefix="unfreezeFlashcards"
            onClick={() => send({ type: 'UNFREEZE_FLASHCARDS' })}
          />
        );
      case 'hasNotFrozen':
      case 'freezing':
        return (
          <SettingsOptionView
            optionText={t('FREEZE_ALL_FLASHCARDS')}
            testIdPrefix="freezeFlashcards"
            onClick={() => send({ type: 'FREEZE_FLASHCARDS' })}
          />
        );
      // Reached in cannotShow, where the row is left out altogether.
      default:
        return null;
    }
  };

  return (
    <SettingsSection headerText={t('LANGUAGE_SETTINGS')}>
      <SettingsOptionView
        optionText={t('CHANGE_LANGUAGE')}
        testIdPrefix="ChangeLanguage"
        onClick={whenFree(() =>
          navigationApi.navigate('SelectLanguageWizard', {
            isChangingDifficulty: false,
            onFinish: navigationApi.goHomeAndResetRoot,
          }),
        )}
      />
      <SettingsOptionView
        optionText={t('CHANGE_DIFFICULTY.SettingsMenuItem')}
        testIdPrefix="ChangeDifficulty"
        onClick={whenFree(() => modalApi.openModal('ChangeDifficultyConfirmation'))}
      />
      <SettingsOptionView
        optionText={t('RESET_ALL_DATA.SettingsMenuItem')}
        testIdPrefix="ResetData"
        onClick={whenFree(() => modalApi.openModal('ResetAllDataConfirmation'))}
      />
      {renderFreezingRow()}
      {hasReadingText ? (
        <SettingsOptionView optionText={readingLabel} testIdPrefix="HideReading">
          <Toggle
            accessibilityLabel={readingLabel}
            value={isReadingHidden}
            onValueChange={() =>
              store.dispatch(
                updateLanguagePreferences({
                  code: langPairCode,
                  preferences: { hideReadingText: !isReadingHidden },
                }),
              )
            }
          />
        </SettingsOptionView>
      ) : null}
    </SettingsSection>
  );
};
