import { modalApi } from './modalApi';
import { navigationApi } from './navigationApi';
import type { RouteName } from './routeNames';

/** Here a learner is in the middle of something, also while a screen of it lies above. */
const busyRoutes: ReadonlySet<string> = new Set<RouteName>([
  'BotWordGame',
  'BotWordGameGetClues',
  'Lesson',
  'MinimalPairOnboarding',
  'OnboardingTutorial',
  'PronunciationBasicsOfSpelling',
  'PronunciationBasicsOfSpellingReview',
  'PronunciationEarTraining',
  'PronunciationEarTrainingReview',
  'QuickChatsScenarioPractice',
  'Review',
  'ReviewOnboarding',
  'ReviewSession',
  'SelectLanguageWizard',
  'Video',
  'WordFlashcardCreationFlow',
]);

/** Whether something may open by itself now, that the learner hasn't asked for. */
export const isFreeForNews = (): boolean =>
  !modalApi.getCurrentModal() &&
  navigationApi.getIsInitialized() &&
  !navigationApi.getRouteStack().some(({ name }) => busyRoutes.has(name));
