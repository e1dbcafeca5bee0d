/*
 * Lays out the learner's page: avatar, level name, links to other pages and the progress tiles.
 * The exported screen only waits for a language pair, and the inner component then reads progress
 * from the store and turns it into tiles on each render. On mounting it also requests fresh user
 * progress, whose result arrives later through the same selectors. Keeping the two components
 * apart lets the inner one rely on a language pair being present.
 */
import type { LanguagePairCode } from '@tavrel/models';
import * as LanguageProgress from '@tavrel/utils/LanguageProgress';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { trackUserProfileOpened } from '#/services/settingsTrackers';
import { getCurrentLanguageProgress } from '#/state/languageProgressSelectors';
import { selectGetUserLevel } from '#/state/learnSelectors';
import { formatUserLevel } from '#/state/preferenceRecords';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { userProgressActions } from '#/state/userProgress';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { t } from '#/texts/i18n';
import { ClearHeader } from '#/ui-kit/ClearHeader';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { getCefrBarTiles } from './getCefrBarTiles';
import { getProfileOptions } from './getProfileOptions';
import { OptionsSection } from './OptionsSection';
import { ProfileCEFRTile } from './ProfileCEFRTile';
import { UserAvatar } from './UserAvatar';

const Profile = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  const { bottom } = useSafeAreaInsets();
  const languageProgress = useSelector(getCurrentLanguageProgress);
  const userProgress = useSelector(selectUserProgressForCurrentLanguage);
  // The selector yields a function of the language pair, which is called inside useSelector so
  // that the component re-renders on a change of the resulting level.
  const userLevel = useSelector((state: RootState) => selectGetUserLevel(state)(langPairCode));
  // Both counts fall back to 0 while they are undefined, so the level calculations below get a
  // number from the first render on.
  const { knownWordsCount = 0, knownWordsCountWithPresetLevel = 0 } = languageProgress;

  // The empty dependency list ties both the request and the tracking to mounting; later store
  // updates don't repeat them.
  useEffect(() => {
    store.dispatch(userProgressActions.fetch());
    trackUserProfileOpened();
  }, []);

  // The two counts serve different purposes. The plain one is displayed as known words, while the
  // one including the preset level decides both the CEFR level and the words still needed. A
  // learner with 1 known word and 299 including the preset therefore sees "1 word" memorized,
  // level A0 and 1 word to go. Level and remainder must come from the same count, or the tile
  // would contradict itself.
  const tiles = getCefrBarTiles({
    cefrLevel: LanguageProgress.getUserCEFRLevel(knownWordsCountWithPresetLevel),
    knownWordsCount,
    languageProgress,
    userProgress,
    wordsToNextLevel: LanguageProgress.getNumberOfWordsToNextLevel(knownWordsCountWithPresetLevel),
  });
  return (
    <View style={styles.screen}>
      <ClearHeader title={t('BACK')} style={styles.header} onBack={navigationApi.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}>
        <UserAvatar canEdit />
        <Text style={styles.level}>{t(`USER_PROFILE.levels.${formatUserLevel(userLevel)}`)}</Text>
        <OptionsSection sectionItems={getProfileOptions(langPairCode)} />
        <Text accessibilityRole="header" style={styles.progress}>
          {t('USER_PROFILE.progress_title')}
        </Text>
        {tiles.map((tile) => (
          <ProfileCEFRTile key={tile.item.title} {...tile} />
        ))}
      </ScrollView>
    </View>
  );
};

/** The learner's page in the current language. */
export const UserProfileScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // With no language pair selected the inner component isn't mounted, so nothing is fetched or
  // tracked either.
  return langPairCode ? <Profile langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.catskill_white },
  header: { width: '100%', backgroundColor: 'transparent' },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  level: { ...getMediumFontForSize(17), marginTop: 8, marginBottom: 16, color: palette.shark },
  progress: {
    ...getBoldFontForSize(18),
    alignSelf: 'flex-start',
    marginTop: 24,
    color: palette.shark,
  },
});
