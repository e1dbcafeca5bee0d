import type { Comparison } from './listen';

/** A word of one syllable needs no mark; two of a phrase may both have one. */
const simplify = (sounds: string) =>
  sounds
    .replace(/[\sˌ]/g, '')
    .replace(/ɡ/g, 'g')
    .replace(/ˈ([^aeiou]*)(?=[aeiou])/g, '$1ˈ');

const isSame = (heard: string, wanted: string) => {
  const hasStress = (wanted.match(/[aeiou]/g) ?? []).length > 1 && wanted.includes('ˈ');
  const plain = (sounds: string) => sounds.replaceAll('ˈ', '');
  return hasStress ? heard === wanted : plain(heard) === plain(wanted);
};

export const compareHebrew: Comparison = ({ pieces, sounds }) => {
  const { reading = '' } = pieces[0] ?? {};
  if (!/\p{Script=Latin}/u.test(reading)) return undefined;
  const [heard, wanted] = [simplify(sounds.join('')), simplify(reading)];
  return isSame(heard, wanted) ? undefined : `said "${heard}" instead of "${wanted}"`;
};
