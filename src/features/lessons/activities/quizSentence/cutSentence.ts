import { cutIntoParts } from '../cutIntoParts';

const MOST_PARTS = 8;

/** Into its words; one long word, into two to eight chunks of some three letters. */
export const cutSentence = (sentence: string) => {
  const count = Math.min(MOST_PARTS, Math.max(2, Math.floor(sentence.length / 3)));
  return cutIntoParts(sentence, Math.ceil(sentence.length / count));
};
