import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { cardStyles } from '#/features/flashcards/card/cardStyles';
import { useModalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { reviewSessionStyles } from '../reviewSessionStyles';
import { CreateCard } from './CreateCard';
import { FetchingCard } from './FetchingCard';
import { ReviewStartScreenContent } from './ReviewStartScreenContent';
import { useReviewMachine } from './useReviewMachine';

const WAIT_FOR_RESULTS_MS = 2000;

/** True when the results of a review should be open, and no modal has been for a while. */
const useHaveResultsFailedToAppear = (isWaitingForResults: boolean) => {
  const { currentModal } = useModalApi();
  const [haveFailed, setHaveFailed] = useState(false);
  const isNothingOpen = isWaitingForResults && !currentModal;

  useEffect(() => {
    if (!isNothingOpen) return;
    const timer = setTimeout(() => setHaveFailed(true), WAIT_FOR_RESULTS_MS);
    return () => {
      clearTimeout(timer);
      setHaveFailed(false);
    };
  }, [isNothingOpen]);

  return haveFailed;
};

/** The door to the review: how many flashcards are due, and a tip to begin with. */
export const ReviewScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const [snapshot, send] = useReviewMachine();
  const { sessionData } = snapshot.context;
  const isWaitingForResults = snapshot.matches('progressModal');
  const haveResultsFailedToAppear = useHaveResultsFailedToAppear(isWaitingForResults);
  const hasError = snapshot.matches('error');
  const isLoading =
    hasError || (['idle', 'fetching', 'saving'] as const).some((state) => snapshot.matches(state));

  if (!langPairCode) return null;
  if (!isLoading && !isWaitingForResults && sessionData) {
    return (
      <ReviewStartScreenContent
        cardCount={sessionData.flashcards.length}
        onStart={() => send({ type: 'START_REVIEW_SESSION' })}
      />
    );
  }
  const goHome = () =>
    haveResultsFailedToAppear ? navigationApi.navigate('Home') : send({ type: 'NAVIGATE_HOME' });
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
          {isLoading ? <FetchingCard error={hasError} /> : null}
          {isLoading || isWaitingForResults ? null : <CreateCard onCreate={goHome} />}
        </View>
      </View>
    </View>
  );
};
