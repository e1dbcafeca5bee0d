/*
 * Builds the sets of screens that the app can be in: loading, maintenance, a disabled language,
 * getting started and the main one. Each entry pairs a route name with its component and its stack
 * options, so the order, the component and the transition of a screen are settled together. The
 * constant sets are built once, on import, while the getting-started set is built on every call
 * because one of its gestures depends on the argument.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { AnyComponent } from './lazyComponent';
import { type MainRouteName, mainRouteNames, type RouteName } from './routeNames';
import { unbuiltScreen } from './unbuilt';

export interface RouteEntry {
  component: AnyComponent;
  options?: StackNavigationOptions;
}

const noAnimation: StackNavigationOptions = { animation: 'none' };
const gestureOff: StackNavigationOptions = { gestureEnabled: false };
const gestureOn: StackNavigationOptions = { gestureEnabled: true };
const slide: StackNavigationOptions = TransitionPresets.SlideFromRightIOS;
/**
 * The interpolator returns no styles, so the card is neither moved nor faded while a transition
 * runs.
 */
const instantCard: StackNavigationOptions = { cardStyleInterpolator: () => ({}) };

/**
 * Pairs every name with the one shared slide object: slideOptions('Vocab') gives [['Vocab',
 * slide]], the shape that Object.fromEntries takes.
 */
const slideOptions = (...names: MainRouteName[]) => names.map((name) => [name, slide] as const);

/**
 * The plainly sliding screens are spread first, so an entry written out below them wins if a name
 * is in both places. Where two presets are joined, the later one likewise decides a key that they
 * share.
 */
const mainOptions: Partial<Record<MainRouteName, StackNavigationOptions>> = {
  ...Object.fromEntries(
    slideOptions(
      'Lessons',
      'GrammarGuide',
      'GrammarGuideTopicDetail',
      'Vocab',
      'Grammar',
      'Masterclass',
      'Topics',
      'PronunciationFeedback',
      'QuickChats',
      'QuickChatsScenarioPractice',
      'TopicSentenceList',
      'SentenceList',
      'Metrics',
      'ReviewSessionMetrics',
      'StreakLeaderboard',
      'BotWordGameLeaderboard',
      'MyFlashcards',
      'Notifications',
      'Pronunciation',
      'SeeItLearnIt',
      'VideosListScreen',
      'VocabAndGrammar',
      'VocabSets',
    ),
  ),
  Home: noAnimation,
  Lesson: { ...slide, ...gestureOff },
  Articles: { ...slide, ...gestureOn },
  CustomSentenceScreen: { ...slide, ...gestureOn },
  DrawingTool: gestureOn,
  LanguageProgressTrackerOnboarding: { ...slide, ...gestureOff },
  LanguageProgressTracker: { ...slide, ...gestureOff },
  OnboardingTutorial: instantCard,
  MinimalPairOnboarding: gestureOff,
  PronunciationBasicsOfSpelling: noAnimation,
  PronunciationBasicsOfSpellingReview: noAnimation,
  PronunciationEarTrainingReview: noAnimation,
  Review: { ...slide, ...gestureOn },
  ReviewOnboarding: { ...noAnimation, ...gestureOff },
  ReviewSession: noAnimation,
  SentencePicker: gestureOff,
  SentencePickerBravo: gestureOff,
  SentencePickerPickAnotherWord: gestureOff,
  SentencePickerPickAnotherWordConfirmation: gestureOff,
  SentencePickerPickSpecificWordInstance: gestureOff,
  Settings: { ...slide, ...gestureOn },
  UserProfile: { ...slide, ...gestureOn },
  BotWordGameVersionSelection: { ...slide, ...gestureOff },
  BotWordGameEntry: { ...slide, ...gestureOff },
  BotWordGame: { ...slide, ...gestureOff },
  BotWordGameGetClues: { ...slide, ...gestureOff },
  WordFlashcardCreationFlow: gestureOff,
  WeeklyStudyReportScreen: gestureOff,
};

/** One line a screen; its module loads when it is first shown. */
const screens: Partial<Record<RouteName, AnyComponent>> = {};

/**
 * The table is read while a set is being built, so for the constant sets an entry must be there on
 * import. A name without one gets the component from unbuiltScreen.
 */
const screenOf = (name: RouteName): AnyComponent => screens[name] ?? unbuiltScreen(name);

const route = (name: RouteName, options?: StackNavigationOptions) =>
  [name, { component: screenOf(name), options }] as const;

type RouteSet = readonly (readonly [RouteName, RouteEntry])[];

/** The first route of a set is the one shown when the set is entered with an empty stack. */
export const loadingRoutes: RouteSet = [route('Loading')];
export const maintenanceRoutes: RouteSet = [route('Maintenance', noAnimation)];
export const languageDisabledRoutes: RouteSet = [
  route('UserLanguageDisabled', noAnimation),
  route('SelectLanguageWizard', gestureOff),
];
/**
 * With true the language wizard can be swiped away, with false its gesture is off; the other
 * entries don't depend on the argument.
 */
export const getStartedRoutes = (hasCurrentPair: boolean): RouteSet => [
  route('GetStarted', noAnimation),
  route('SelectLanguageWizard', hasCurrentPair ? gestureOn : gestureOff),
  route('OnboardingTutorial', { ...instantCard, ...gestureOff }),
  route('ReviewSession', noAnimation),
  route('FlashcardImagesSelector'),
  route('AdvancedImageSearch'),
];
/**
 * The order comes from mainRouteNames, so moving its first name changes the screen that an empty
 * stack starts with.
 */
export const mainRoutes: RouteSet = mainRouteNames.map((name) => route(name, mainOptions[name]));
