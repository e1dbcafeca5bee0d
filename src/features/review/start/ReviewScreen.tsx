import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { cardStyles } from '#/features/flashcards/card/cardStyles';
import { useModalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { reviewSessionStyles } from '../reviewSessionStyles';
import { FetchingCard } from './FetchingCard';
import { NothingDueCard } from './NothingDueCard';
import { ReviewStartScreenContent } from './ReviewStartScreenContent';
import { useReviewMachine } from './useReviewMachine';

const WAIT_FOR_RESULTS_MS = 2000;

/** True when something has been so for a while. */
const useHasLasted = (isSo: boolean) => {
  const [hasLasted, setHasLasted] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setHasLasted(true), WAIT_FOR_RESULTS_MS);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isSo]);
  return hasLasted;
};

/** Answers whether the learner may leave, and goes home when no results will come any more. */
const useWaitForResults = (isWaiting: boolean) => {
  const { currentModal } = useModalApi();
  const isFocused = useIsFocused();
  // A review that ends after the day has changed counts for the new one, whose goals come first.
  const areGoalsLoading = useSelector((state: RootState) => state.dailyGoals.isLoading);
  const isNothingOpen = isWaiting && isFocused && !currentModal;
  const isInVain = useHasLasted(isNothingOpen && !areGoalsLoading);
  useEffect(() => {
    if (isInVain) navigationApi.navigate('Home');
  }, [isInVain]);
  return useHasLasted(isNothingOpen);
};

/** The door to the review: how many flashcards are due, and a tip to begin with. */
export const ReviewScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const [snapshot, send] = useReviewMachine();
  const { sessionData } = snapshot.context;
  const isWaitingForResults = snapshot.matches('progressModal');
  const canLeaveWithoutResults = useWaitForResults(isWaitingForResults);
  const hasError = snapshot.matches('error');
  const isLoading =
    hasError ||
    (['idle', 'fetching', 'saving', 'progressModal'] as const).some((state) =>
      snapshot.matches(state),
    );

  if (!langPairCode) return null;
  if (!isLoading && sessionData) {
    return (
      <ReviewStartScreenContent
        cardCount={sessionData.flashcards.length}
        onStart={() => send({ type: 'START_REVIEW_SESSION' })}
      />
    );
  }
  const goHome = () =>
    canLeaveWithoutResults ? navigationApi.navigate('Home') : send({ type: 'NAVIGATE_HOME' });
  // Back leads home: what is due has changed by then.
  const openSettings = () => {
    goHome();
    navigationApi.navigate('Settings');
  };
  return (
    <View style={reviewSessionStyles.container}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="Review"
        showBackButton
        text={t('REVIEW_TITLE')}
        onBackOrCrossButtonPressed={goHome}
      />
      <View style={reviewSessionStyles.cardContainer}>
        <View style={cardStyles.card}>
          {isLoading ? (
            <FetchingCard error={hasError} />
          ) : (
            <NothingDueCard
              langPairCode={langPairCode}
              onCreate={goHome}
              onOpenSettings={openSettings}
            />
          )}
        </View>
      </View>
    </View>
  );
};
