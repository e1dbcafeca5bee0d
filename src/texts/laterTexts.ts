import { creation } from './creation';
import { flashcards } from './flashcards';
import { grammarAndGames } from './grammarAndGames';
import { onboarding } from './onboarding';
import { progress } from './progress';
import { prompts } from './prompts';
import { pronunciation } from './pronunciation';
import { review } from './review';
import { settings } from './settings';
import { vocabulary } from './vocabulary';

/** The texts that come behind the first screen, with the screens and modals that use them. */
export const laterTexts = {
  ...creation,
  ...flashcards,
  ...grammarAndGames,
  ...onboarding,
  ...progress,
  ...prompts,
  ...pronunciation,
  ...review,
  ...settings,
  ...vocabulary,
};
