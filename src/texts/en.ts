import { firstTexts } from './firstTexts';
import { laterTexts } from './laterTexts';

/** Every text of the app in English. */
export const en = { ...firstTexts, ...laterTexts };
