import { type ReadPiece, WORD } from '../../learning/createPhraseReader';
import { findReadings } from '../../learning/findReadings';
import { findRelatives, findRoots, splitCompound } from '../../learning/findRoots';
import type { Reader, SaidPiece } from '../../media/saidPieces';
import { nameSounds, voices } from '../../media/voice';
import { type IpaVoice, ipaVoices } from './ipaVoices';

type Sound = { names: readonly string[]; isVowel: boolean; stress: "'" | ',' | '' };

const VOWEL = /[aeiouyæøœɐɑɔəɛɜɚɝɪɵʊʌʏ](?!\u032f)|[lmn]\u0329/u;
const LATE_MARK = new RegExp(`([ˈˌ])((?:(?!${VOWEL.source}).)+)`, 'gsu');
const NAMED_VOWEL = /(?<=^|_)[',]?(?=[aeiouyAEIOUVWY@038&])/g;
const VOWEL_NAME = /(?<=^|[_',])[aeiouyAEIOUVWY@038&][^_]*/g;
const SPELT_VOWEL = /[^b-df-hj-np-tv-xzß]+/g;

/** How a word ends that is only said so before a vowel. */
const LINKED = /_(?:[ptz]2|n|r)$/;

/** Written on to the next word, as in "l’amour". */
const ARTICLE = /\p{L}[’']$/u;
const TOKEN = new RegExp(`${WORD.source}(?:[’'](?=$))?`, 'gu');

/** "Professor" is stressed elsewhere than "Professoren". */
const SHIFTING = /oren$/;

const toLiteral = (text: string) => text.replace(/[$*+.?^|]/g, '\\$&');

const createIpaParser = (names: IpaVoice['sounds']) => {
  const longestFirst = [...names.keys()].sort((left, right) => right.length - left.length);
  const parts = new RegExp(`[ˈˌ]|${longestFirst.join('|')}`, 'gu');
  return (ipa: string): Sound[] => {
    const sounds: Sound[] = [];
    let stress: Sound['stress'] = '';
    // The mark stands before the syllable, which may begin within a long consonant.
    const marked = ipa.normalize('NFD').replace(LATE_MARK, '$2$1').normalize('NFC');
    for (const [part] of marked.matchAll(parts)) {
      if (part === 'ˈ') stress = "'";
      else if (part === 'ˌ') stress = ',';
      else {
        const isVowel = VOWEL.test(part.normalize('NFD'));
        sounds.push({ names: names.get(part)!, isVowel, stress: isVowel ? stress : '' });
        if (isVowel) stress = '';
      }
    }
    const vowels = sounds.filter(({ isVowel }) => isVowel);
    if (vowels.some((vowel) => vowel.stress === "'")) return sounds;
    // Words of one syllable are written without a mark, and in phrases some have a weaker one.
    const strongest =
      vowels.find((vowel) => vowel.stress) ?? (vowels.length === 1 ? vowels[0] : undefined);
    const isWeak = vowels.length === 1 && strongest?.stress === ',';
    if (strongest) strongest.stress = isWeak ? '' : "'";
    return sounds;
  };
};

/** Little words may lack their stress, and a weaker one may stand anywhere. */
const isNamedSo = (sounds: readonly Sound[], named: string, isUnstressed: boolean) => {
  const isShort = sounds.filter(({ isVowel }) => isVowel).length === 1;
  const strong = named.includes("'") ? "'" : ',';
  const marks = { "'": strong, ',': "[',]?", '': ',?' };
  const parts = sounds.map(({ names, isVowel, stress }) => {
    const possible = names.map((name) => (name === '-' ? '' : `${toLiteral(name)}_`)).join('|');
    const mark = isShort || isUnstressed ? "[',]?" : marks[stress];
    return `${isVowel ? mark : ''}(?:${possible})`;
  });
  return new RegExp(`^${parts.join('')}$`).test(toPlainNames(named));
};

/** Without pauses. */
const listNames = (named: string) => named.split(/[_ ]/).filter((name) => !/^[!|:]*$/.test(name));

/** As a reading has them: a soft consonant isn't told apart. */
const toPlainNames = (named: string) =>
  listNames(named)
    .filter((name) => name !== ';')
    .map((name) => `${name}_`)
    .join('');

const toGiven = (named: string) => `[[${listNames(named).join('|')}]]`;

/** How far a word and a form of it are spelt alike. */
const findStem = (word: string, form: string, prefix: string) => {
  const spelling = form.toLowerCase().slice(prefix.length);
  let length = 0;
  while (length < word.length && word[length] === spelling[length]) length++;
  return word.slice(0, length);
};

/** A vowel that is spelt with the consonant behind it sounds alike: "planen", "geplant". */
const countKeptVowels = (stem: string) => stem.match(/[aeiouyäöü]+(?=[^aeiouyäöü])/g)?.length ?? 0;

/** With the first vowels of its root, behind those of a prefix. */
const takeVowels = (named: string, ofRoot: string, kept: number, ofPrefix: number) => {
  const vowels = [...ofRoot.matchAll(VOWEL_NAME)].map(([name]) => name).slice(0, kept);
  let index = -ofPrefix;
  return named.replace(VOWEL_NAME, (name) => {
    const vowel = vowels[index++];
    // A weak vowel stays weak: "sicher", "sichere".
    if (!vowel || name === '@') return name;
    return name.endsWith('R') && !vowel.endsWith('R') ? `${vowel}_r` : vowel;
  });
};

const stressVowel = (named: string, place: number) => {
  // What has several stresses was put together from words that are known.
  if (named.split("'").length > 2) return named;
  let vowels = 0;
  return named.replace(NAMED_VOWEL, (mark) => {
    if (vowels++ === place) return "'";
    return mark === "'" ? '' : mark;
  });
};

/**
 * For languages whose tables write readings in IPA. The synthesiser reads most words rightly, and then it
 * also knows how they lose their stress or run into the next. What it would misread it is given in sounds.
 */
export const createIpaReader = (language: keyof typeof ipaVoices): Reader => {
  const voiceRules: IpaVoice = ipaVoices[language];
  const {
    slips = [],
    respellings = [],
    keepsStress,
    keepsVowels,
    stressForm,
    links,
    isUnstressed = false,
  } = voiceRules;
  const parse = createIpaParser(voiceRules.sounds);
  const { name: voice } = voices[language];

  const toNames = (sounds: readonly Sound[]) =>
    sounds
      .filter(({ names }) => names[0] !== '-')
      .map(({ names: [name], stress }) => (name === '@' ? name : `${stress}${name}`))
      .join('_');

  const nameWord = async ({ text, reading }: ReadPiece) => {
    const named = (await nameSounds(voice, text)).trim();
    const sounds = reading && parse(reading);
    if (!sounds || isNamedSo(sounds, named, isUnstressed)) return named;
    const isWeak = !/[',]/.test(named) && sounds.filter(({ isVowel }) => isVowel).length === 1;
    return isWeak ? toNames(sounds).replace("'", '') : toNames(sounds);
  };

  /** What the voice would say in English, it names in brackets. */
  const nameRespelt = async (text: string) => {
    const named = await nameWord({ text });
    if (!named.includes('(')) return named;
    const spelling = respellings.reduce((spelt, [part, heard]) => spelt.replace(part, heard), text);
    const respelt = await nameWord({ text: spelling });
    return respelt.includes('(') ? named : respelt;
  };

  /** A form of a known word: stressed where the word is, if they are spelt alike up to there. */
  const nameForm = async (form: string) => {
    const named = await nameRespelt(form);
    if (stressForm) {
      const relatives = findRelatives(language, form).map(async (relative) => ({
        text: relative.text,
        named: await nameWord(relative),
      }));
      return stressForm({ text: form.toLowerCase(), named }, await Promise.all(relatives));
    }
    if (!keepsStress || SHIFTING.test(form) || !named.includes("'")) return named;
    const prefixes = form.startsWith('ge') ? ['', 'ge'] : [''];
    const roots = findRoots(language, form)
      .flatMap((root) => prefixes.map((prefix) => ({ root, prefix })))
      .map(({ root, prefix }) => ({ root, prefix, stem: findStem(root.text, form, prefix) }))
      .filter(({ root, stem }) => root.text.length > 3 && stem.length > 2)
      .sort((left, right) => right.stem.length - left.stem.length);
    for (const { root, prefix, stem } of roots) {
      const ofRoot = await nameWord(root);
      const ending = /^[’']?([ns])$/.exec(form.slice(root.text.length))?.[1];
      if (stem === root.text && (ending === 's' || (ending && /[3@]$/.test(ofRoot)))) {
        const whole = `${ofRoot}_${ending}`;
        return toPlainNames(whole) === toPlainNames(named) ? named : whole;
      }
      const place = [...ofRoot.matchAll(NAMED_VOWEL)].findIndex(([mark]) => mark === "'");
      if (place < 0 || (stem.match(SPELT_VOWEL)?.length ?? 0) <= place) continue;
      const moved = stressVowel(named, place + (prefix ? 1 : 0));
      // No weak vowel is ever stressed: it was another word's form.
      if (moved.includes("'@")) continue;
      if (!keepsVowels) return moved;
      const whole = takeVowels(moved, ofRoot, countKeptVowels(stem), prefix ? 1 : 0);
      return toPlainNames(whole) === toPlainNames(named) ? named : whole;
    }
    return named;
  };

  const namePart = (text: string) => {
    const [piece, ...others] = findReadings(language, text);
    return piece?.reading && others.length === 0 ? nameWord(piece) : nameForm(text);
  };

  const nameUnknown = async (text: string) => {
    const parts = keepsStress && splitCompound(language, text);
    if (!parts) return nameForm(text);
    const [first, last] = await Promise.all(parts.map(namePart));
    return `${first}_${last!.replaceAll(',', '').replace("'", ',')}`;
  };

  const readWord = async ({ text, reading }: ReadPiece): Promise<SaidPiece> => {
    const named = await nameWord({ text });
    const known = await (reading ? nameWord({ text, reading }) : nameUnknown(text));
    const written = text.replaceAll("'", '’');
    const meant = slips
      .filter(([spelling]) => spelling.test(written))
      .reduce((names, [, slip, sounds]) => names.replace(slip, sounds), known);
    return { text, reading, said: meant === named ? text : toGiven(meant) };
  };

  const isShort = (ipa: string) => parse(ipa).filter(({ isVowel }) => isVowel).length === 1;

  /** Word by word, as far as the reading has as many words as the text. */
  const readPiece = ({ text, reading }: ReadPiece): (SaidPiece | Promise<SaidPiece>)[] => {
    const words = [...text.matchAll(TOKEN)];
    const readings = reading?.split(' ');
    // The short words of a phrase are weak, and so are longer ones without a mark.
    const toPart = (part: string | undefined) =>
      words.length > 1 && part && !/[ˈˌ]/.test(part) && isShort(part) ? `ˌ${part}` : part;
    if (readings && readings.length !== words.length) return [readWord({ text, reading })];
    let done = 0;
    const pieces = words.flatMap(({ 0: word, index }, place) => {
      const between = text.slice(done, index);
      done = index + word.length;
      return [
        ...(between ? [{ text: between, said: between }] : []),
        readWord({ text: word, reading: toPart(readings?.[place]) }),
      ];
    });
    const rest = text.slice(done);
    return rest ? [...pieces, { text: rest, said: rest }] : pieces;
  };

  /** The article of "l’amour" can't be said by itself. */
  const joinArticles = async (pieces: SaidPiece[]) => {
    for (const [index, piece] of pieces.entries()) {
      const article = pieces[index - 1];
      if (!article || !ARTICLE.test(article.text) || !/^\p{L}/u.test(piece.text)) continue;
      const together = await nameSounds(voice, article.text + piece.text);
      if (!piece.said.startsWith('[[') && !together.includes('(')) continue;
      const ofArticle = listNames(await nameSounds(voice, `${article.text}a`)).slice(0, -1);
      const ofWord = piece.said.startsWith('[[') ? piece.said : toGiven(await nameWord(piece));
      const joined = ofArticle.join('|').replace(/[',]/g, '');
      article.said = ofWord.replace('[[', `[[${joined}|`);
      piece.said = '';
    }
    return pieces;
  };

  /** The voice links words that nobody would. Given in sounds, they end as they do alone. */
  const unlink = async (pieces: SaidPiece[]) => {
    if (!links) return pieces;
    for (const [index, piece] of pieces.entries()) {
      const next = pieces[index + 2];
      if (piece.said !== piece.text || !next || pieces[index + 1]!.text !== ' ') continue;
      const pair = `${piece.text} ${next.text}`;
      if (!/\p{L} [aeiouyhàâéèêëîïôœ]/iu.test(pair) || links.test(pair.replaceAll("'", '’')))
        continue;
      const alone = (await nameSounds(voice, piece.text)).trim();
      const [together = ''] = (await nameSounds(voice, pair)).trim().split(' ');
      const link = LINKED.exec(together)?.[0];
      // Verbs are only linked within a sentence.
      if ((link && !alone.endsWith(link)) || /(?:[iu]en|i)t$/i.test(piece.text))
        piece.said = toGiven(alone.replace("'", /[',]/.exec(together)?.[0] ?? ''));
    }
    return pieces;
  };

  // What is given in sounds takes its article with it.
  return async (pieces) => joinArticles(await unlink(await Promise.all(pieces.flatMap(readPiece))));
};
