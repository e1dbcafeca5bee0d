/** Endings that leave the stress on the stem, as in "credo", "credono", "credimi", or may do so: "credere". */
const ENDING =
  /h?(?:i?[aeo]|i|i?[ao]no|ino|[ia](?:mi|ci|l[oaie]|ne|gli)|i?[aei]r(?:e|si|ne|gli|l[oaie]|[mtcv]i))$/;
const INFINITIVE = /[aei]r(?:e|si|ne|gli|l[oaie]|[mtcv]i)$/;

/** A vowel that makes a syllable: not the u of "uomo". */
const SYLLABLE = /(?<=^|_)(?![IUiu]_(?:;_)?[',]?[aeouAEO])([',]?)([aeiouAEIOU])/g;

type NamedWord = { text: string; named: string };

const getEnding = (word: string) => ENDING.exec(word)?.[0] ?? '';

/**
 * Which vowel of a word is stressed, and whether it is open, can't be seen: "legge" has it from "leggere",
 * and "sentono" from "sente". `relatives` are what is known of the same word.
 */
export const stressItalianForm = (form: NamedWord, relatives: readonly NamedWord[]): string => {
  const toStem = (word: string) => word.slice(0, word.length - getEnding(word).length);
  const vowels = [...form.named.matchAll(SYLLABLE)];
  for (const { text, named } of relatives) {
    if (toStem(text) !== toStem(form.text)) continue;
    const known = [...named.matchAll(SYLLABLE)];
    const place = known.findIndex(([, mark]) => mark === "'");
    const behind = getEnding(text).match(/[aeio]+/g)?.length ?? 0;
    if (place < 0 || place >= known.length - behind) continue;
    const [, mark, vowel] = vowels[place] ?? [];
    const meant = known[place]![2]!;
    if (vowel?.toLowerCase() !== meant.toLowerCase()) continue;
    // "sente", but "sentire"
    if (INFINITIVE.test(form.text) && mark !== "'") continue;
    let passed = 0;
    return form.named.replace(SYLLABLE, (whole, stress: string, name: string) => {
      if (passed++ === place) return `'${meant}`;
      return stress === "'" ? name : whole;
    });
  }
  return form.named;
};
