import { cutIntoParts } from '../cutIntoParts';

/** Into its words; a single word, into two parts or three. */
export const cutWord = (word: string) =>
  cutIntoParts(word, Math.ceil(word.length / (word.length <= 4 ? 2 : 3)));
