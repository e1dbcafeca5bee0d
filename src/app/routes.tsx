/*
 * Builds the sets of stack routes for the app's situations, such as loading, maintenance, getting
 * started and the main part. When the module loads, every route name first gets its component,
 * either one that is imported here or one from `laterScreen`. The sets are then put together from
 * names and options. Since all of this happens at load, the constants must stay above the sets
 * that use them.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { HomeScreen } from '#/features/home/HomeScreen';
import { GetStartedScreen } from '#/features/onboarding/welcome/GetStartedScreen';
import type { AnyComponent } from '#/modals/ModalProvider';
import {
  type MainRouteName,
  mainRouteNames,
  type RouteName,
  routeNames,
} from '#/navigation/routeNames';
import { InvertedLoadingScreen } from '#/ui-kit/InvertedLoadingScreen';
import { MaintenanceScreen } from './covers/MaintenanceScreen';
import { UserLanguageDisabledScreen } from './covers/UserLanguageDisabledScreen';
import { laterScreen } from './laterPart';

/**
 * Without options a route is left to the defaults of its navigator.
 */
type RouteEntry = {
  name: RouteName;
  component: AnyComponent;
  options?: StackNavigationOptions;
};

const noAnimation: StackNavigationOptions = { animation: 'none' };
const gestureOff: StackNavigationOptions = { gestureEnabled: false };
/**
 * Not the same as leaving it out, because the stack's own default differs between platforms.
 */
const gestureOn: StackNavigationOptions = { gestureEnabled: true };
const slide: StackNavigationOptions = TransitionPresets.SlideFromRightIOS;
/**
 * An interpolator without styles leaves the card where it is, so the new screen is there at once
 * instead of sliding in.
 */
const instantCard: StackNavigationOptions = { cardStyleInterpolator: () => ({}) };

/**
 * `as const` makes each item a pair of name and options, which `Object.fromEntries` needs, and the
 * parameter type rejects names that are no main routes.
 */
const slideOptions = (...names: MainRouteName[]) => names.map((name) => [name, slide] as const);

/**
 * Screens that only slide are listed in the first block, those with anything else below it. A name
 * in both would take the lower entry, and in a merged entry the later spread wins. A main route
 * without an entry gets no options.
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

/**
 * What stands first, or covers a broken service, has to be there already. All other screens have
 * their line in `laterScreens.ts`.
 */
export const firstScreens = {
  GetStarted: GetStartedScreen,
  Home: HomeScreen,
  Loading: InvertedLoadingScreen,
  Maintenance: MaintenanceScreen,
  UserLanguageDisabled: UserLanguageDisabledScreen,
} satisfies Partial<Record<RouteName, AnyComponent>>;

/**
 * Narrows the name, so that looking it up in `firstScreens` is typed and every other name goes to
 * `laterScreen`.
 */
const isFirstScreen = (name: RouteName): name is keyof typeof firstScreens => name in firstScreens;

/**
 * One component per name, shared by the sets: `ReviewSession` is the same component in the
 * get-started routes as in the main ones. The cast holds as long as `routeNames` lists every
 * `RouteName`.
 */
const components = Object.fromEntries(
  routeNames.map((name) => [name, isFirstScreen(name) ? firstScreens[name] : laterScreen(name)]),
) as Record<RouteName, AnyComponent>;

const route = (name: RouteName, options?: StackNavigationOptions): RouteEntry => ({
  name,
  component: components[name],
  options,
});

/** The first route of a set is the one shown when the set is entered with an empty stack. */
export const loadingRoutes = [route('Loading')];
export const maintenanceRoutes = [route('Maintenance', noAnimation)];
export const languageDisabledRoutes = [
  route('UserLanguageDisabled', noAnimation),
  route('SelectLanguageWizard', gestureOff),
];
/**
 * Both get-started sets come from here, so they differ in nothing but the wizard's swipe. The
 * tutorial has its swipe turned off here, unlike in the main routes, where it is only instant.
 */
const getStartedRoutesWith = (wizardOptions: StackNavigationOptions) => [
  route('GetStarted', noAnimation),
  route('SelectLanguageWizard', wizardOptions),
  route('OnboardingTutorial', { ...instantCard, ...gestureOff }),
  route('ReviewSession', noAnimation),
  route('FlashcardImagesSelector'),
  route('AdvancedImageSearch'),
];
export const getStartedRoutes = getStartedRoutesWith(gestureOff);
/** Whoever only lacks a level may swipe the wizard away. */
export const getStartedRoutesWithPair = getStartedRoutesWith(gestureOn);
/**
 * The order of `mainRouteNames` carries over, so its first name is the screen that an empty main
 * stack shows.
 */
export const mainRoutes = mainRouteNames.map((name) => route(name, mainOptions[name]));
