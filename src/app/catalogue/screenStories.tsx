import type { LanguagePairCode, LookupWordEntry } from '@tavrel/models';
import { isLanguagePairCode } from '@tavrel/models/languages';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { WordFlashcardCreationFlowScreenContent } from '#/features/flashcards/wordFlow/WordFlashcardCreationFlowScreenContent';
import { GuidedLearningHomeContent } from '#/features/home/guidedLearning/GuidedLearningHomeContent';
import { HomeNotificationBell } from '#/features/home/notifications/HomeNotificationBell';
import type { AskFluencyGoalProps } from '#/features/onboarding/fluencyGoals/AskFluencyGoalGenericScreenContent';
import { FluencyGoalsIntroScreenContent } from '#/features/onboarding/fluencyGoals/FluencyGoalsIntroScreenContent';
import {
  AskFluencyGoalForListentingScreenContent,
  AskFluencyGoalForReadingScreenContent,
  AskFluencyGoalForSpeakingScreenContent,
  AskFluencyGoalForWatchingTvScreenContent,
  AskFluencyGoalForWritingScreenContent,
} from '#/features/onboarding/fluencyGoals/fluencyGoalQuestions';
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
import { ChooseTranslation } from '#/features/vocabulary/translations/ChooseTranslation';
import { BotWordGameLeaderboardScreen } from '#/features/word-game/leaderboard/BotWordGameLeaderboardScreen';
import { modalApi } from '#/navigation/modalApi';
import { buildSettings } from '#/platform/buildSettings';
import { availableLanguages } from '#/state/sampleLanguages';
import { noop } from '#/ui-kit/noop';
import { UpgradeRequired } from '#/ui-kit/UpgradeRequired';
import { SplashScreen } from '../SplashScreen';
import { AchievementsBadgesContainer } from './AchievementsBadgesContainer';
import { CenteredView } from './CenteredView';
import { storyGroup } from './storyGroup';
import { ChooseTranslationError, ChooseTranslationLoading } from './translationStates';

const JAPANESE: LanguagePairCode = 'en-US_ja-JP';

const waysToGet = [
  'получить',
  'добраться',
  'попасть',
  'достать',
  'заставить',
  'приобрести',
  'взять',
  'понимаю',
  'будьте',
  'найти',
  'стать',
];

/** Ids of their own at each opening, which then stay: each entry searches for its pictures. */
const ChooseTranslationStory = () => {
  const [wordEntries] = useState(() =>
    waysToGet.map(
      (text): LookupWordEntry => ({
        hasFlashcard: false,
        id: createGUIDv4(),
        isExtendedWordEntry: false,
        knownText: 'get',
        text,
      }),
    ),
  );
  return (
    <ChooseTranslation
      sourceLanguageCode="en-US"
      wordEntries={wordEntries}
      onWordEntrySelected={noop}
    />
  );
};

const isDisabled = ({ code }: { code: string }) => code === 'en-US_de-DE';

const fluencyGoalWrapper = (Question: ComponentType<AskFluencyGoalProps>) => () => {
  const [selectedAnswer, setSelectedAnswer] = useState<string>();
  return (
    <Question
      langPairCode={JAPANESE}
      progressPercentage={0}
      selectedAnswer={selectedAnswer}
      onNext={noop}
      onAnswerSelected={(answer) => {
        console.log(`[onAnswerSelected] answer = ${answer}`);
        setSelectedAnswer(answer);
      }}
    />
  );
};
const AskFluencyGoalForWatchingTvScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForWatchingTvScreenContent,
);
const AskFluencyGoalForListentingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForListentingScreenContent,
);
const AskFluencyGoalForReadingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForReadingScreenContent,
);
const AskFluencyGoalForSpeakingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForSpeakingScreenContent,
);
const AskFluencyGoalForWritingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForWritingScreenContent,
);

const specialWord = (learn: string, known: string, ipa: string, gender?: string) => ({
  audio_url: `${buildSettings.MEDIA_BUCKET_URL}/speech/es-MX/${encodeURIComponent(learn)}`,
  id: createGUIDv4(),
  ipa_txt: ipa,
  is_special_word: true,
  known_txt: known,
  learn_txt: learn,
  ...(gender && { word_learn_gender: gender }),
});

const WordFlashcardCreationStory = () => {
  const [[word, ...otherWords]] = useState(() => [
    specialWord('punto', 'dot', 'ˈpunto', 'masculine'),
    specialWord('primavera', 'spring', 'pɾimaˈβeɾa', 'feminine'),
    specialWord('septiembre', 'September', 'sepˈtjembɾe', 'masculine'),
    specialWord('poco profundo', 'shallow', 'ˈpoko pɾoˈfundo'),
  ]);
  const images = [{ url: `${buildSettings.MEDIA_BUCKET_URL}/pictures/of/red%20circle` }];
  return (
    <WordFlashcardCreationFlowScreenContent
      creationMode="SPECIAL_WORD"
      fallbackImages={[]}
      otherWords={otherWords}
      word={{ ...word!, images }}
    />
  );
};

const tutorialWord = specialWord('sol', 'sun', 'sol', 'masculine');

const tutorial =
  (step: Pick<ComponentProps<typeof OnboardingTutorialScreenContent>, 'onboardingWord' | 'view'>) =>
  () => (
    <OnboardingTutorialScreenContent
      {...step}
      shouldShowActivityIndicator={false}
      startTutorial={() => console.log('starting')}
      skipTutorial={() => console.log('skipping')}
      invokeReview={() => console.log('invoking review')}
      onImagesSelected={(images) => console.log(images)}
      onComplete={() => console.log('completing')}
    />
  );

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
  LearnReasonsPicker: () => (
    <LearnReasonsPicker
      langPairCode={JAPANESE}
      progressPercentage={40}
      onBack={() => console.log('back')}
      onNext={(learnReasons) => console.log(learnReasons)}
    />
  ),
  NearTermFluencyGoalScreen: () => (
    <NearTermFluencyGoalScreenContent langPairCode={JAPANESE} onNext={noop} />
  ),
  StreakGoalScreen: () => <StreakGoalScreenContent langPairCode={JAPANESE} onNext={noop} />,
  'Game Leaderboard': () => <BotWordGameLeaderboardScreen />,
  OnboardingVideoScreen: () => (
    <OnboardingVideoScreenContent onClose={(wasWatched) => console.log(wasWatched)} />
  ),
  OnboardingPreparingExperienceScreen: () => (
    <OnboardingPreparingExperienceScreenContent durationMS={4500} onClose={noop} />
  ),
  OnboardingWhatYouWillLearn: () => <OnboardingWhatYouWillLearn onContinue={noop} />,
  OnboardingNotificationsConfirmation: () => (
    <OnboardingNotificationsConfirmation
      defaultRemindersTime="10:00"
      onSave={noop}
      onSetRemindersContinue={noop}
      onSkip={noop}
    />
  ),
  WeekdaysToLearnPicker: () => (
    <WeekdaysToLearnPicker progressPercentage={60} onNext={(weekdays) => console.log(weekdays)} />
  ),
  HowDidYouHearPicker: () => (
    <HowDidYouHearPicker progressPercentage={50} onNext={(option) => console.log(option)} />
  ),
  FluencyGoalsIntroScreenContent: () => (
    <FluencyGoalsIntroScreenContent langPairCode={JAPANESE} onNext={noop} />
  ),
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
  WordFlashcardCreationFlowScreen: () => <WordFlashcardCreationStory />,
});
