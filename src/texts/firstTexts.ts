import { common, links } from './common';
import { home } from './home';
import { welcome } from './welcome';

/** What the app may say before anything has come behind its first screen. */
export const firstTexts = { ...links, ...common, ...home, ...welcome };
