/*
 * Lists the scenarios under two tabs, those still to be practised and those practised often
 * enough, and opens the one that is tapped. Focusing the screen dispatches an action, and whatever
 * the store then holds as data, error and loading decides what is drawn. Both tabs are views of
 * the same data, divided at each render, so a new practice count moves a scenario without further
 * steps. Fetching the tapped scenario is left to useScenarioOpener, whose busy flag puts up the
 * modal indicator.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { LanguagePairCode } from '@tavrel/models';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { quickChatsScreenFocused, selectQuickChatsData } from '#/state/quickChats';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LoadingCover } from '#/ui-kit/LoadingCover';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TopTabs } from '#/ui-kit/TopTabs';
import { PRACTICES_TO_MOVE } from './practicesToMove';
import { ScenarioList, type ScenarioTab } from './ScenarioList';
import { sortPracticedScenarios } from './sortPracticedScenarios';
import { useQuickChatsGuidance } from './useQuickChatsGuidance';
import { useScenarioOpener } from './useScenarioOpener';

/**
 * Rendered after the list and stretched over the body, so it covers data that may still be there.
 * Its button dispatches the same action as focusing the screen does.
 */
const ErrorView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.error}>
    <Text style={styles.errorText}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
    <TavrelButton
      size="medium"
      text="Try Again"
      onPress={onPress}
      containerStyle={styles.errorButton}
    />
  </View>
);

type Props = { route: { params: { langPairCode: LanguagePairCode } } };

/** Short everyday conversations to practise, always of the language that is being learned. */
export const QuickChatsScreen = (_: Props) => {
  // The three are looked at separately below: a list that is already there stays mounted beneath
  // the loading cover or the error.
  const { data, error, loading } = useSelector(selectQuickChatsData);
  // Has to begin with the same key as the tabs' initialKey, since TopTabs gets only its start from
  // here and reports changes afterwards.
  const [tab, setTab] = useState<ScenarioTab>('default');
  const { isBusy, openScenario } = useScenarioOpener();

  // Runs at every focus and not just on mount, so coming back from a practice dispatches again.
  useFocusEffect(
    useCallback(() => {
      // The empty dependency list keeps this callback the same between renders. A new function
      // each time would make the effect run again at every render while the screen is focused.
      store.dispatch(quickChatsScreenFocused());
    }, []),
  );
  useQuickChatsGuidance();

  // A missing count is taken as 0. With the limit at 3, counts of 0, 1 and 2 stay in the first tab
  // and 3 or more go to the second, so a scenario stands in exactly one of them.
  const isPracticed = ({ practiced = 0 }) => practiced >= PRACTICES_TO_MOVE;
  // Functions, so that a render filters and sorts only the list of the chosen tab. The practised
  // list keeps the order of the data, while the other is sorted.
  const lists: Record<ScenarioTab, () => NonNullable<typeof data>> = {
    default: () => sortPracticedScenarios((data ?? []).filter((item) => !isPracticed(item))),
    practiced: () => (data ?? []).filter(isPracticed),
  };

  return (
    <NotchAwareFullView
      backgroundColor={palette.grey_100}
      topNotchBackgroundColor={palette.white}
      bottomNotchBackgroundColor={palette.white}
    >
      <MainHeader
        shouldCenterText
        showCrossButton
        backgroundColor={palette.white}
        routeName="QuickChats"
        text={t('QUICK_CHATS.mainHeaderText')}
        useInsets={false}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <View style={styles.body}>
        {data ? (
          <>
            <TopTabs
              initialKey="default"
              items={[
                {
                  key: 'default',
                  title: t('QUICK_CHATS.scenariosTabText'),
                  textStyle: styles.tab,
                },
                {
                  key: 'practiced',
                  title: t('QUICK_CHATS.practicedTabText'),
                  textStyle: styles.tab,
                },
              ]}
              onChanged={(key) => setTab(key as ScenarioTab)}
            />
            <ScenarioList type={tab} scenarios={lists[tab]()} onSelect={openScenario} />
          </>
        ) : null}
        {/* The header's cross stays free: nothing else leads out while a slow network keeps us waiting. */}
        {loading ? <LoadingCover /> : null}
        {error ? <ErrorView onPress={() => store.dispatch(quickChatsScreenFocused())} /> : null}
      </View>
      {isBusy ? <ActivityIndicatorModal /> : null}
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  tab: { fontSize: verticalScale(16), letterSpacing: scale(0.4) },
  error: {
    ...globalStyles.absoluteFill,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 30,
  },
  errorText: { color: palette.shark, fontFamily: config.font, fontSize: 18, lineHeight: 26 },
  errorButton: { width: config.device_width / 2 },
});
