import { type Changes, changeSounds } from '../../media/changeSounds';
import type { Comparison } from '../../media/listen';
import { joinSaid } from '../../media/saidPieces';
import { HANGUL, readKorean } from './readKorean';

/** Both are brought to one letter a sound; hard ones are capitals, breathed ones have an H. */
const FROM_IPA: Changes = [
  // Only shown, or said alike today.
  [/[\s.]|\u031a/g, ''],
  [/ɛ/g, 'e'],
  [/ɰi/g, 'ɯj'],
  [/t\u0348?ɕ\u0348?ʰ/g, 'CH'],
  [/t\u0348?ɕ\u0348?|dʑ/g, 'C'],
  [/([ptks])\u0348/g, '$1$1'],
  [/ɕ\u0348/g, 'ss'],
  [/ʰ/g, 'H'],
  [/ɕ/g, 's'],
];

const FROM_VOICE: Changes = [
  [/[\sˈˌʲ]/g, ''],
  [/ɐ/g, 'a'],
  [/ɛ/g, 'e'],
  [/tʃh?/g, 'CH'],
  // The voice has a hard one, but no name for it.
  [/tɕ|dʑ/g, 'C'],
  // So a syllable ends.
  [/d-/g, 't'],
  [/([ptkqs])-/g, '$1$1'],
  [/([ptkq])h/g, '$1H'],
];

/** Between vowels the plain stops are voiced, and the l is tapped. */
const ALIKE: Changes = [
  [/[ɡq]/g, 'k'],
  [/b/g, 'p'],
  [/d/g, 't'],
  [/[ɫɾ]/g, 'l'],
  [/ll/g, 'l'],
];

/** What is written on to a word may change its last sound. */
const withoutLast = (sounds: string) => sounds.replace(/[^aeiouʌɯ]*$/, '');

/** Nor can a neighbour change more than the edges of a word. */
const withoutEdges = (sounds: string) => withoutLast(sounds).replace(/^[^aeiouʌɯjw]*/, '');

export const compareKorean: Comparison = ({ pieces, sounds }) => {
  const reading = pieces[0]?.reading;
  if (!reading || HANGUL.test(reading)) return undefined;
  const heard = changeSounds(sounds.join(' '), FROM_VOICE, ALIKE);
  const wanted = changeSounds(reading, FROM_IPA, ALIKE);
  const isChanged = joinSaid(pieces) !== joinSaid(readKorean(pieces));
  const isRight = isChanged
    ? withoutEdges(heard).startsWith(withoutEdges(wanted))
    : heard.length > wanted.length
      ? heard.startsWith(withoutLast(wanted))
      : // The voice draws a word that begins with m or n to the one before: "매일 아침" ends here.
        heard === wanted || (/^[mn].* /.test(reading) && wanted.endsWith(heard));
  return isRight ? undefined : `said "${heard}" instead of "${wanted}"`;
};
