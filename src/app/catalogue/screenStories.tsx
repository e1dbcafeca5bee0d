/*
 * Builds the catalogue's list of whole screens and onboarding steps, each rendered outside its
 * real flow. The props are fixed samples, and the handlers either do nothing or write to the
 * console, so no answer given in one story leads on to the next. Stories that need data or state
 * of their own get it from wrapper components in neighbouring modules. The small helpers at the
 * top hold what several stories share: a language pair, a logger and the tutorial's common props.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isLanguagePairCode } from '@tavrel/models/languages';
import type { ComponentProps } from 'react';
import { GuidedLearningHomeContent } from '#/features/home/guidedLearning/GuidedLearningHomeContent';
import { HomeNotificationBell } from '#/features/home/notifications/HomeNotificationBell';
import { FluencyGoalsIntroScreenContent } from '#/features/onboarding/fluencyGoals/FluencyGoalsIntroScreenContent';
import { SelectLanguage } from '#/features/onboarding/languages/SelectLanguage';
import { HowDidYouHearPicker } from '#/features/onboarding/pickers/HowDidYouHearPicker';
import { LearnReasonsPicker } from '#/features/onboarding/pickers/LearnReasonsPicker';
import { WeekdaysToLearnPicker } from '#/features/onboarding/pickers/WeekdaysToLearnPicker';
import { NearTermFluencyGoalScreenContent } from '#/features/onboarding/steps/NearTermFluencyGoalScreenContent';
import { OnboardingNotificationsConfirmation } from '#/features/onboarding/steps/OnboardingNotificationsConfirmation';
import { OnboardingPreparingExperienceScreenContent } from '#/features/onboarding/steps/OnboardingPreparingExperienceScreenContent';
import { OnboardingVideoScreenContent } from '#/features/onboarding/steps/OnboardingVideoScreenContent';
import { OnboardingWhatYouWillLearn } from '#/features/onboarding/steps/OnboardingWhatYouWillLearn';
import { SetRemindersToLearnScreenContent } from '#/features/onboarding/steps/SetRemindersToLearnScreenContent';
import { StreakGoalScreenContent } from '#/features/onboarding/steps/StreakGoalScreenContent';
import { OnboardingTutorialScreenContent } from '#/features/onboarding/tutorial/OnboardingTutorialScreenContent';
import { LanguageProgressTrackerScreenContent } from '#/features/progress/tracker/LanguageProgressTrackerScreenContent';
import { BotWordGameLeaderboardScreen } from '#/features/word-game/leaderboard/BotWordGameLeaderboardScreen';
import { modalApi } from '#/navigation/modalApi';
import { availableLanguages } from '#/state/sampleLanguages';
import { noop } from '#/ui-kit/noop';
import { UpgradeRequired } from '#/ui-kit/UpgradeRequired';
import { SplashScreen } from '../SplashScreen';
import { AchievementsBadgesContainer } from './AchievementsBadgesContainer';
import { CenteredView } from './CenteredView';
import {
  AskFluencyGoalForListentingScreenContentWrapper,
  AskFluencyGoalForReadingScreenContentWrapper,
  AskFluencyGoalForSpeakingScreenContentWrapper,
  AskFluencyGoalForWatchingTvScreenContentWrapper,
  AskFluencyGoalForWritingScreenContentWrapper,
} from './fluencyGoalWrappers';
import { storyGroup } from './storyGroup';
import { ChooseTranslationError, ChooseTranslationLoading } from './translationStates';
import { ChooseTranslationStory, WordFlashcardCreationStory } from './wordSamples';

/**
 * The type vouches for this code at compile time, and most stories here that take a language pair
 * pass it straight on. The language picker story also asks `isLanguagePairCode` at run time and
 * passes undefined, meaning no pair, if the code is refused.
 */
const JAPANESE: LanguagePairCode = 'en-US_ja-JP';

/**
 * Used once as it is and once negated on the same list, so each language lands in exactly one of
 * the two groups. With 'en-US_de-DE' absent from the samples, the disabled group would be empty.
 */
const isDisabled = ({ code }: { code: string }) => code === 'en-US_de-DE';

/**
 * Takes `unknown`, so it fits handlers of any value type. It prints the first argument alone, and
 * prints undefined when a handler is called without one.
 */
const log = (value: unknown) => console.log(value);

/**
 * Shared by the two tutorial views that are given a word, 'pickingImages' and 'completeScreen'.
 * The other two views leave `onboardingWord` out.
 */
const tutorialWord = { id: 'foo', is_special_word: false, known_txt: 'foo', learn_txt: 'foo' };

/**
 * Takes the props that differ between views and returns the render function. Each handler just
 * writes to the console, so `view` stays as the story set it: skipping prints 'skipping' and the
 * same view remains. A further prop that should vary by story must be added to the `Pick` and not
 * be set again after the spread, where the later value would win.
 */
const tutorial =
  (
    props: Pick<ComponentProps<typeof OnboardingTutorialScreenContent>, 'view' | 'onboardingWord'>,
  ) =>
  () => (
    <OnboardingTutorialScreenContent
      {...props}
      shouldShowActivityIndicator={false}
      startTutorial={() => console.log('starting')}
      skipTutorial={() => console.log('skipping')}
      invokeReview={() => console.log('invoking review')}
      onImagesSelected={log}
      onComplete={() => console.log('completing')}
    />
  );

/**
 * `storyGroup` reads the entries with `Object.entries`, so the order written here is the order in
 * the list. That holds for names like these; a name that is a whole number, such as '2', would
 * move ahead of all others.
 */
export const screenStories = storyGroup('Screens', {
  'Upgrade Required': () => <UpgradeRequired />,
  Splash: () => <SplashScreen />,
  'Choose Translation': () => <ChooseTranslationStory />,
  'Choose Translation - Loading': () => <ChooseTranslationLoading />,
  'Choose Translation - Error': () => <ChooseTranslationError />,
  'Select Language': () => (
    <SelectLanguage
      disabledLanguages={availableLanguages.filter(isDisabled)}
      enabledLanguages={availableLanguages.filter((language) => !isDisabled(language))}
      langPairCode={isLanguagePairCode(JAPANESE) ? JAPANESE : undefined}
      onLanguageSelected={noop}
    />
  ),
  // The bell is a single control rather than a screen, so `CenteredView` gives it a place to
  // stand.
  Notifications: () => (
    <CenteredView>
      <HomeNotificationBell />
    </CenteredView>
  ),
  'OnboardingTutorialScreen - Start': tutorial({ view: 'onboardingStart' }),
  'OnboardingTutorialScreen - Review prompt': tutorial({ view: 'reviewPrompt' }),
  'OnboardingTutorialScreen - Image picker': tutorial({
    view: 'pickingImages',
    onboardingWord: tutorialWord,
  }),
  'OnboardingTutorialScreen - Complete (w/ modal)': tutorial({
    view: 'completeScreen',
    onboardingWord: tutorialWord,
  }),
  // The modal starts from the same '10:00' that the screen shows. Its `onTimeSelected` does
  // nothing, so a time picked there doesn't come back and the screen keeps '10:00'.
  SetRemindersToLearnScreenContent: () => (
    <SetRemindersToLearnScreenContent
      selectedTime="10:00"
      onOpenTimePicker={() =>
        modalApi.openModal('RemindersTimePickerModal', {
          initialTime: '10:00',
          onClose: noop,
          onTimeSelected: noop,
        })
      }
      onSetReminders={noop}
      onSkip={noop}
    />
  ),
  // The progress is a fixed sample, so going on prints the answer but leaves the bar at 40.
  LearnReasonsPicker: () => (
    <LearnReasonsPicker
      langPairCode={JAPANESE}
      progressPercentage={40}
      onBack={() => console.log('back')}
      onNext={log}
    />
  ),
  NearTermFluencyGoalScreen: () => (
    <NearTermFluencyGoalScreenContent langPairCode={JAPANESE} onNext={noop} />
  ),
  StreakGoalScreen: () => <StreakGoalScreenContent langPairCode={JAPANESE} onNext={noop} />,
  'Game Leaderboard': () => <BotWordGameLeaderboardScreen />,
  OnboardingVideoScreen: () => <OnboardingVideoScreenContent onClose={log} />,
  // The content's request to close ends in `noop`, so the story stays open once the time given by
  // `durationMS` is over.
  OnboardingPreparingExperienceScreen: () => (
    <OnboardingPreparingExperienceScreenContent durationMS={4500} onClose={noop} />
  ),
  OnboardingWhatYouWillLearn: () => <OnboardingWhatYouWillLearn onContinue={noop} />,
  // '10:00' is merely the starting value; saving, continuing and skipping store nothing.
  OnboardingNotificationsConfirmation: () => (
    <OnboardingNotificationsConfirmation
      defaultRemindersTime="10:00"
      onSave={noop}
      onSetRemindersContinue={noop}
      onSkip={noop}
    />
  ),
  WeekdaysToLearnPicker: () => <WeekdaysToLearnPicker progressPercentage={60} onNext={log} />,
  HowDidYouHearPicker: () => <HowDidYouHearPicker progressPercentage={50} onNext={log} />,
  FluencyGoalsIntroScreenContent: () => (
    <FluencyGoalsIntroScreenContent langPairCode={JAPANESE} onNext={noop} />
  ),
  // This and the four fluency goal stories after it pass no props: what the contents need is
  // supplied inside the wrappers, so a change to those props belongs there.
  AskFluencyGoalForWatchingTvScreenContent: () => (
    <AskFluencyGoalForWatchingTvScreenContentWrapper />
  ),
  AskFluencyGoalForListeningScreenContent: () => (
    <AskFluencyGoalForListentingScreenContentWrapper />
  ),
  AskFluencyGoalForReadingScreenContent: () => <AskFluencyGoalForReadingScreenContentWrapper />,
  AskFluencyGoalForSpeakingScreenContent: () => <AskFluencyGoalForSpeakingScreenContentWrapper />,
  AskFluencyGoalForWritingScreenContent: () => <AskFluencyGoalForWritingScreenContentWrapper />,
  GuidedLearningHomeContent: () => <GuidedLearningHomeContent />,
  AchievementsBadges: () => <AchievementsBadgesContainer />,
  // Rendered as an element and not called as a function, because the story keeps its words in
  // `useState`. Called directly, its hooks would belong to whichever component runs the render
  // function.
  WordFlashcardCreationFlowScreen: () => <WordFlashcardCreationStory />,
  LanguageProgressTracker: () => <LanguageProgressTrackerScreenContent onClose={noop} />,
});
