/*
 * Puts the word lookup on a screen of its own, with a header and room for the bottom inset. The
 * language pair comes from the store, and CompactSILI does the searching.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { showWordsAddAWordUserGuidanceModalIfApplicable } from '#/modals/guidance/userGuidance';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import { CompactSILI } from './CompactSILI';

/** Looks up a word in either language of the pair. */
export const SeeItLearnItScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const { bottom } = useSafeAreaInsets();
  // Runs once after mounting, and stands above the early return because hooks must run in the same
  // order on every render. So it also runs when there is no language pair.
  useEffect(() => showWordsAddAWordUserGuidanceModalIfApplicable(), []);
  if (!langPairCode) return null;
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} {...testIdProps('SILIScreen')}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="SeeItLearnIt"
        text={t('WORDS')}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <CompactSILI key={langPairCode} langPairCode={langPairCode} />
    </View>
  );
};

/**
 * The bottom padding isn't here because the inset is known only at render time.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: palette.white },
});
