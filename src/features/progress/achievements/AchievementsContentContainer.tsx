/*
 * Loads the achievements grouped by category and shows them under a header, or the failure view or
 * a loading screen in their place. The learner's earned data comes from the store and goes into
 * useLoad along with the loader. What that answers passes to the list, which gives each category
 * its place and achievements. Without a language pair nothing is drawn or loaded.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { selectGetAchievementsData } from '#/state/achievements';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AchievementsEarnedInfoTrophySVG } from '#/ui-kit/drawings/AchievementsEarnedInfoTrophySVG';
import { AchievementsEarnedNoneInfoTrophySVG } from '#/ui-kit/drawings/AchievementsEarnedNoneInfoTrophySVG';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { LoadFailure } from '../LoadFailure';
import { useLoad } from '../useLoad';
import { AchievementsCategory } from './AchievementsCategory';
import {
  type GroupedAchievements,
  getDisplayableAchievementsGroupedByCategory,
} from './getDisplayableAchievementsGroupedByCategory';

const AchievementsEarnedInfo = ({ count }: { count: number }) => {
  // A count of 0 is falsy and takes the other trophy, in step with the grey pill below.
  const Trophy = count ? AchievementsEarnedInfoTrophySVG : AchievementsEarnedNoneInfoTrophySVG;
  // For any other count the condition gives false, which React Native skips in a style list. The
  // grey colours come last so that they override the blue ones.
  return (
    <View style={[styles.pill, count === 0 && styles.emptyPill]}>
      <Text style={styles.count}>{t('ACHIEVEMENTS.earnedAchievementsMessage', { count })}</Text>
      <Trophy size={30} />
    </View>
  );
};

const AchievementsList = ({ achievements, earnedAchievementsCount }: GroupedAchievements) => {
  const { bottom } = useSafeAreaInsets();
  // Object keys are strings, hence the conversion: as text, '10' would come before '2'.
  const categories = Object.keys(achievements).sort((left, right) => Number(left) - Number(right));
  // Returning early leaves out the pill with the count as well, so the message stands alone.
  if (categories.length === 0) {
    return (
      <View style={styles.middle}>
        <Text style={styles.empty}>{t('ACHIEVEMENTS.noAchievementsToShowMessage')}</Text>
      </View>
    );
  }
  // The place is the position in the sorted list, not the category's id: '1', '4' and '7' get 0, 1
  // and 2, so the looks alternate even where ids are skipped.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
    >
      <AchievementsEarnedInfo count={earnedAchievementsCount} />
      {categories.map((category, place) => (
        <AchievementsCategory
          key={category}
          category={category}
          place={place}
          achievements={achievements[category]!}
        />
      ))}
    </ScrollView>
  );
};

const Achievements = ({ onDismiss }: { onDismiss: () => void }) => {
  // Being subscribed, the component renders again with the new value when the selected data
  // changes.
  const earned = useSelector(selectGetAchievementsData);
  // The loader is a function of its module and so stays the same one between renders; the earned
  // data is the argument that can change.
  const { data, hasFailed, fetchData } = useLoad(
    'AchievementsContentContainer',
    getDisplayableAchievementsGroupedByCategory,
    earned,
  );
  // Failure is asked about before data, so the failure view wins even if useLoad still holds
  // something loaded earlier.
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={t('ACHIEVEMENTS.headerTitle')}
        onBackOrCrossButtonPressed={onDismiss}
      />
      {hasFailed ? (
        <LoadFailure buttonText="Try Again" color={palette.shark} onPress={fetchData} />
      ) : data ? (
        <AchievementsList {...data} />
      ) : (
        <LoadingScreen backgroundColor="transparent" style={styles.loading} />
      )}
    </View>
  );
};

/**
 * The check has a component of its own because hooks can't be called conditionally: this way the
 * load in Achievements starts only once there is a pair. If the pair goes away, Achievements is
 * unmounted and its state is lost.
 */
export const AchievementsContentContainer = (props: { onDismiss: () => void }) =>
  useSelector(selectUserLanguagePairCode) ? <Achievements {...props} /> : null;

/**
 * The screen has the device's size, and the loading and empty views fill what the header leaves.
 */
const styles = StyleSheet.create({
  screen: {
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.catskill_white,
  },
  loading: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  empty: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 24,
    textAlign: 'center',
  },
  list: { gap: 16, paddingTop: 16 },
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: palette.dodger_blue,
    backgroundColor: palette.light_warm_blue,
  },
  emptyPill: { borderColor: palette.grey_400, backgroundColor: palette.grey_200 },
  count: { color: palette.shark, fontFamily: config.font_bold, fontSize: 17, lineHeight: 24 },
});
