/*
 * Picks the tutorial step to draw from the view it is given, on a root that covers the screen. One
 * step at most is mounted at a time, and changing the view unmounts the old one. The activity
 * indicator is independent of the view and lies over whatever is shown.
 */
import type { Image, SpecialWord } from '@tavrel/models';
import { View } from 'react-native';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { OnboardingComplete } from './OnboardingComplete';
import { OnboardingImageSelector } from './OnboardingImageSelector';
import { OnboardingReviewPrompt } from './OnboardingReviewPrompt';
import { OnboardingStartConfirmation } from './OnboardingStartConfirmation';
import { onboardingStyles } from './onboardingStyles';
import type { OnboardingTutorialView } from './onboardingTutorialMachine';

type Props = {
  /** None while the practice lies above. */
  view?: OnboardingTutorialView;
  /**
   * Missing until loading has succeeded; the two steps that need a word are not drawn without it.
   */
  onboardingWord?: SpecialWord;
  shouldShowActivityIndicator: boolean;
  startTutorial: () => void;
  skipTutorial: () => void;
  onImagesSelected: (images: Image[]) => void;
  invokeReview: () => void;
  onComplete: () => void;
};

/**
 * The word checks mainly satisfy the types, as getOnboardingTutorialView already throws for these
 * views without a word. OnboardingComplete opens its modal on mount, so it must not be mounted
 * before the view is completeScreen.
 */
export const OnboardingTutorialScreenContent = ({
  view,
  onboardingWord,
  shouldShowActivityIndicator,
  startTutorial,
  skipTutorial,
  onImagesSelected,
  invokeReview,
  onComplete,
}: Props) => (
  <View style={onboardingStyles.root}>
    {view === 'onboardingStart' ? (
      <OnboardingStartConfirmation startTutorial={startTutorial} skipTutorial={skipTutorial} />
    ) : null}
    {view === 'pickingImages' && onboardingWord ? (
      <OnboardingImageSelector word={onboardingWord} onImagesSelected={onImagesSelected} />
    ) : null}
    {view === 'reviewPrompt' ? <OnboardingReviewPrompt invokeReview={invokeReview} /> : null}
    {view === 'completeScreen' && onboardingWord ? (
      <OnboardingComplete onboardingWord={onboardingWord} onComplete={onComplete} />
    ) : null}
    {shouldShowActivityIndicator ? <ActivityIndicatorModal /> : null}
  </View>
);
