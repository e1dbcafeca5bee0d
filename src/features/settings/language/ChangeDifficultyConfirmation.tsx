/*
 * Asks whether the learner wants to change the difficulty of the current language and, on yes,
 * closes itself and opens the language wizard in its mode for that. The levels from before the
 * change travel along in the wizard's callback, which goes home and reports them once the wizard
 * is finished. On no, or with the back button, the modal just closes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ImgLoader } from '#/images/ImgLoader';
import type { ModalProps } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { trackDifficultyChanged } from '#/services/settingsTrackers';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectGetAvailableLanguage } from '#/state/realTimeConfigSelectors';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { Flag } from '#/ui-kit/Flag';
import { globalStyles } from '#/ui-kit/globalStyles';
import { scale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { confirmationStyles } from './confirmationStyles';

/**
 * The picture is left out on windows of this height or less, so at exactly 640 it is already gone.
 */
const TALL_WINDOW = 640;
const FLAG_SIZE = scale(24);

/**
 * Without a language pair the missing code itself is returned and the lookup is skipped.
 */
const selectCurrentLanguage = (state: RootState) => {
  const code = selectUserLanguagePairCode(state);
  return code && selectGetAvailableLanguage(state)(code);
};

/** Leads to the question about the learner's level in the current language. */
export const ChangeDifficultyConfirmation = ({ modal }: ModalProps) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const language = useSelector(selectCurrentLanguage);

  // Stands before the early return below, because React needs the same hooks in the same order on
  // each render. Returning true says that the press has been dealt with, as is the custom for back
  // handlers in React Native.
  useBackButton(() => {
    modal.closeModal();
    return true;
  });

  // With no pair chosen, or a pair that isn't among the available languages, there is nothing to
  // ask about.
  if (!langPairCode || !language) return null;

  const openWizard = () => {
    const state = store.getState();
    // Read before the wizard opens, since it may change the levels; reading them in onFinish could
    // give the new ones. The state is taken from the store at the press, so the component needn't
    // subscribe to the levels.
    const levelsBefore = {
      userLevel: selectGetUserLevel(state)(langPairCode),
      userPronunciationLevel: selectGetUserPronunciationLevel(state)(langPairCode),
    };
    modal.closeModal();
    navigationApi.navigate('SelectLanguageWizard', {
      isChangingDifficulty: true,
      // Keeps levelsBefore in its closure until the wizard ends. If the wizard never calls it, no
      // change is tracked.
      onFinish: () => {
        navigationApi.goHomeAndResetRoot();
        trackDifficultyChanged(levelsBefore);
      },
      wasUserLanguageDisabled: false,
    });
  };

  return (
    <View style={confirmationStyles.card}>
      {config.device_height > TALL_WINDOW ? (
        <ImgLoader source="settings" width={212} height={186} resizeMode="contain" />
      ) : null}
      <Text accessibilityRole="header" style={confirmationStyles.title}>
        {t('CHANGE_DIFFICULTY.modal.title')}
      </Text>
      {language.learn_lang && language.learn_code ? (
        <View style={styles.language}>
          <View style={styles.flag}>
            <Flag langPairCode={langPairCode} width={FLAG_SIZE} height={FLAG_SIZE} />
          </View>
          <Text style={styles.languageName}>{language.learn_lang.toLocaleUpperCase()}</Text>
        </View>
      ) : null}
      <Text style={[confirmationStyles.message, styles.message]}>
        {t('CHANGE_DIFFICULTY.modal.message')}
      </Text>
      <TavrelButton size="big" text={t('CHANGE_DIFFICULTY.modal.yes')} onPress={openWizard} />
      <TavrelButton
        size="big"
        text={t('CHANGE_DIFFICULTY.modal.no')}
        containerStyle={confirmationStyles.noButton}
        textStyle={confirmationStyles.noText}
        onPress={() => modal.closeModal()}
      />
    </View>
  );
};

/**
 * The radius of the flag is as large as its side, more than the half that makes a square round,
 * and the hidden overflow cuts the corners off. Both come after the spread border style, so they
 * win over the same settings in it.
 */
const styles = StyleSheet.create({
  language: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  flag: { ...globalStyles.flagBorder, overflow: 'hidden', borderRadius: FLAG_SIZE },
  languageName: {
    color: colorNames.tundora,
    fontFamily: config.font_bold,
    fontSize: 15,
    letterSpacing: 1,
  },
  message: { marginBottom: 20 },
});
