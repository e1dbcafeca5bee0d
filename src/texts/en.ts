import { common, links } from './common';
import { creation } from './creation';
import { flashcards } from './flashcards';
import { grammarAndGames } from './grammarAndGames';
import { home } from './home';
import { onboarding } from './onboarding';
import { progress } from './progress';
import { prompts } from './prompts';
import { pronunciation } from './pronunciation';
import { review } from './review';
import { settings } from './settings';
import { vocabulary } from './vocabulary';

/** Every text of the app in English. */
export const en = {
  ...links,
  ...common,
  ...home,
  ...review,
  ...flashcards,
  ...creation,
  ...vocabulary,
  ...progress,
  ...onboarding,
  ...pronunciation,
  ...grammarAndGames,
  ...prompts,
  ...settings,
};
