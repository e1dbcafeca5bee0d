import type { ReadPiece } from './createPhraseReader';
import type { Gender } from './hebrewVerbs';
import { type HebrewWord, loadHebrewWords } from './hebrewWords';

/** Finds what the tables say of a word or a phrase. */
type Find = (text: string) => string | undefined;

/** A word, the little words written on to it, and how it can be read. */
type Token = {
  text: string;
  little: string;
  base: string;
  words: readonly HebrewWord[];
  /** How the tables read the base. */
  known?: string;
  /** How they read all of it: "babáyit". */
  whole?: string;
};

const HEBREW_WORD = /[א-ת\u0591-\u05c7]+(?:['’׳"״-][א-ת\u0591-\u05c7]+)*['’׳]?/g;

/** "And", "that", "when", "in", "to", "like", "from" and "the", in the order in which they can follow. */
const LITTLE_WORDS = /^ו?(?:כש|ש)?[בלכמ]?ה?$/;

const SUBJECTS: Record<string, Gender | 'any'> = {
  ...{ אני: 'any', אנחנו: 'any', אתה: 'm', הוא: 'm', הם: 'm', אתם: 'm', מי: 'm' },
  ...{ היא: 'f', הן: 'f', אתן: 'f' },
};

/** They stand between the subject and its verb. */
const ADVERBS = new Set(
  'לא גם כבר תמיד רק עוד עדיין עכשיו היום אתמול מחר לפעמים כן באמת ממש מאוד כל כך הכי יותר'.split(
    ' ',
  ),
);

/** These have no "the" although they are nouns: "besof", "begil". */
const WITHOUT_ARTICLE = new Set(
  'סוף גיל שעות שנת שם בית מקום דרך עזרת אמצע תחילת מזל כיף שקט שמחה אהבה שלום יום ימי זמן קשר מקרה טעות כוונה מהירות נימוס חיבה כבוד ידידות הצלחה זהירות קלות הנאה'.split(
    ' ',
  ),
);

/** Behind these, ה is the article. */
const BEFORE_NOUNS = /^(?:את|של|על|עם|כל|ליד|בין|לפני|אחרי|בלי)$/;

const isPredicate = ({ kind }: HebrewWord) => kind === 'verb' || kind === 'adjective';
const has = (token: Pick<Token, 'words'> | undefined, kind: HebrewWord['kind']) =>
  Boolean(token?.words.some((word) => word.kind === kind));

/** "the", "this" and the like show that the noun before is a certain one. */
const isCertain = ({ little, base }: Token) =>
  little.endsWith('ה') || /^ה(?:זה|זאת|זו|אלה|אלו|הוא|היא|בא|באה)$/.test(base);

const isHers = (word: HebrewWord) => isPredicate(word) && word.gender === 'f';

/** "natna, hisbira" */
const isHerPast = ({ kind, reading }: HebrewWord) =>
  kind === 'verb' && /(?:\u05b0\P{L}*|י)[א-ת]\P{L}*\u05b8\P{L}*ה$/u.test(reading);

/** "nish'arta", which is written like "nish'eret" */
const isToYou = ({ reading }: HebrewWord) => /ת[\u05b0\u05b8]\u05bc?$/.test(reading);

/** "the city" of "the centre of the city", which says already which centre is meant. */
const isOwner = (next: Token) =>
  next.little === 'ה' ? has(next, 'noun') : !next.little && next.words[0]?.kind === 'name';

const isAdjective = ({ words }: Token) => words[0]?.kind === 'adjective';

/** Whether "in" and "to" before a noun take the "the" that nobody writes: "babáyit". */
const hasHiddenArticle = ({ base, words }: Token, next: Token | undefined) => {
  const isNoun = /noun|adjective/.test(words[0]?.kind ?? '') && !has({ words }, 'name');
  // "bapa'am haba'a", "basefer hechadash", but "besefer chadash"
  if (next && (isAdjective(next) || /^ה(?:זה|זאת|זו|אלה|אלו)$/.test(next.text)))
    return isCertain(next);
  return isNoun && !WITHOUT_ARTICLE.has(base) && !(next && isOwner(next));
};

const isThroat = (reading: string) => /^[אהחער]|^ˈ?[aeiouhχʁ]/.test(reading);

const SOFT: Record<string, string> = { b: 'v', k: 'χ', p: 'f' };

/** After most little words, a hard first letter turns soft. */
const soften = (base: string, reading: string) =>
  /^[בכפ]/.test(base)
    ? reading
        .replace(/^(ˈ?)([bkp])/, (_, stress: string, sound: string) => stress + SOFT[sound])
        .replace(/^([בכפ][\u05b0-\u05bb]*)\u05bc/, '$1')
    : reading;

/** The little words with their vowels, and the word after them: a line parts what is read apart. */
const joinLittleWords = (
  { little, base }: Token,
  { reading, isLoan }: Pick<HebrewWord, 'reading' | 'isLoan'>,
  hasArticle: boolean,
) => {
  const letters = [...little];
  const vowels = letters.map((letter, index) => {
    const next = letters[index + 1];
    const after = next ?? base[0]!;
    if (letter === 'ו') return /[בומפ]/.test(after) && !(isLoan && !next) ? 'וּ' : 'וֶ';
    if (letter === 'ש') return 'שֶׁ';
    // With a patah, it would end the little words in "ah".
    if (letter === 'ה') return 'הָ';
    if (letter === 'מ') return isThroat(next ?? reading) ? 'מֵ' : 'מִ';
    if (letter === 'כ') return next === 'ש' ? 'כְּ' : 'כֶּ';
    return hasArticle ? `${letter}ַּ` : `${letter}ֶּ`;
  });
  // "uvabáyit"
  const said = vowels.map((vowel, index) =>
    index > 0 && /[בכ]/.test(letters[index]!) && letters[index - 1] === 'ו'
      ? vowel.replace('ּ', '')
      : vowel,
  );
  const isSoft = /[ובלכ]$/.test(little) && !hasArticle && !isLoan;
  return `${said.join('')}|${isSoft ? soften(base, reading) : reading}`;
};

/**
 * Reads Hebrew that the tables have no reading for: finds the word in what is written together, and among
 * words that are written alike the one that fits its sentence.
 */
export const createVowelAdder = (find: Find) => {
  const words = loadHebrewWords();

  const findToken = (text: string, before = ''): Token => {
    const joined = text.replace(/^([ובלכמשה]{1,3})-/, '$1');
    let [whole, rare]: [string | undefined, Token | undefined] = [undefined, undefined];
    // הריח is "the smell" behind את, else "he smelt".
    const lengths =
      BEFORE_NOUNS.test(before) && text.startsWith('ה') ? [1, 0, 2, 3, 4] : [0, 1, 2, 3, 4];
    for (const length of lengths) {
      if (length > joined.length - 2) continue;
      const [little, base] = [joined.slice(0, length), joined.slice(length)];
      if (!LITTLE_WORDS.test(little)) continue;
      const [known, own] = [find(base), words.get(base)];
      const token = { text, little, base, words: own ?? [], known, whole };
      if (own && !own[0]!.isRare) return token;
      if (known && length === 0) whole = known;
      else if (known && !whole) return token;
      if (own) rare ??= token;
    }
    return rare ?? { text, little: '', base: text, words: [], whole };
  };

  /** The subject before a word, if only adverbs stand between them. */
  const findSubject = (tokens: readonly Token[], place: number) => {
    let index = place - 1;
    while (index >= 0 && ADVERBS.has(tokens[index]!.text)) index--;
    return tokens[index];
  };

  /** את is "you" before a verb, an adjective or any thing, else it marks the certain thing that a verb acts on. */
  const isYou = (tokens: readonly Token[], place: number) => {
    const index = tokens.findIndex(({ text }, at) => at > place && !ADVERBS.has(text));
    const [next, after] = [tokens[index], tokens[index + 1]];
    if (!next || !/^ש?$/.test(next.little) || /^ה.*[^ת]$/.test(next.text)) return false;
    const [word] = next.words;
    if (!word) return / (?!ה)/.test(next.text) && !after?.text.startsWith('של');
    const isThing = word.kind === 'noun' && !/^(?:אמא|אימא|אבא|סבא|סבתא)$/.test(next.text);
    return (
      isPredicate(word) ||
      (isThing && !after?.little.endsWith('ה') && !after?.text.startsWith('של'))
    );
  };

  /** Whose gender a verb or an adjective takes: the nearest before it that isn't acted on. */
  const findOwnGender = (tokens: readonly Token[], place: number): Gender | 'any' | undefined => {
    for (let index = place - 1; index >= 0; index--) {
      const { text, base, little, words: all } = tokens[index]!;
      if (SUBJECTS[base]) return SUBJECTS[base];
      if (text === 'את' && isYou(tokens, index)) return 'f';
      const [noun] = all;
      if (!noun?.gender || !/noun|name/.test(noun.kind)) continue;
      const before = tokens[index - 1];
      const isObject =
        /[בלכמ]ה?$/.test(little) || /^(?:את|של)$/.test(before?.text ?? '') || has(before, 'verb');
      // An adjective right behind its noun, or a clause of its own
      const isBehind = index === place - 1 && !tokens[place]!.little.startsWith('ו');
      if (isBehind || /^ו?(?:כש|ש)/.test(little) || !isObject) return noun.gender;
    }
    return undefined;
  };

  /** Of "I", another word of the sentence may tell. */
  const isWomanSpeaking = (tokens: readonly Token[]) =>
    tokens.some(
      ({ base, words: all }, index) =>
        /[תה]$/.test(base) &&
        all.some((word) => isPredicate(word) && word.gender === 'f') &&
        !all.some(
          (word) => !isToYou(word) && (word.gender === 'm' || (isPredicate(word) && !word.gender)),
        ) &&
        findOwnGender(tokens, index) === 'any',
    );

  const findGender = (tokens: readonly Token[], place: number): Gender | undefined => {
    const gender = findOwnGender(tokens, place);
    return gender === 'any' ? (isWomanSpeaking(tokens) ? 'f' : undefined) : gender;
  };

  const choose = (tokens: readonly Token[], place: number): HebrewWord | undefined => {
    const token = tokens[place]!;
    const { words: all, little } = token;
    const after = tokens[place + 1];
    if (all.length < 2) return all[0];
    // "two" before several, not "second"
    if (token.base === 'שני' && /ים$/.test(after?.text ?? '')) {
      return all.find(({ kind }) => kind === 'other') ?? all[0];
    }
    // "more", but "mora" of a woman, as what is said of her shows
    const woman = all.find(({ kind, gender }) => kind === 'noun' && gender === 'f');
    if (woman && all[0]!.kind === 'noun' && all[0]!.gender === 'm') {
      const rest = tokens.slice(place + 1);
      const isWoman =
        findGender(tokens, place) === 'f' ||
        rest.some((each) => !each.little && each.words.length > 0 && each.words.every(isHers)) ||
        rest.some((each) => !each.little && each.words.some(isHerPast));
      return isWoman ? woman : all[0];
    }
    // "besheket"
    const noun = all.find(({ kind }) => kind === 'noun');
    if (noun && /[בלכמ]$/.test(little)) return noun;
    // "there" is never "he puts"
    if (all[0]!.kind === 'other') return all[0];
    const before = findSubject(tokens, place);
    const isSubject =
      before !== undefined &&
      (SUBJECTS[before.base] !== undefined ||
        (before.text === 'את' && isYou(tokens, tokens.indexOf(before))));
    const isAfterNoun = before !== undefined && before === tokens[place - 1] && has(before, 'noun');
    const isAfterPerson =
      before !== undefined &&
      !/[בלכמ]ה?$/.test(before.little) &&
      (before.little.endsWith('ה') ||
        before.words[0]?.kind === 'name' ||
        before.text.startsWith('של'));
    const isMany = /[וי][םת]$/;
    const areMany = isAfterNoun && isMany.test(before.base) && isMany.test(token.base);
    // "I drink coffee and eat bread"
    const hasObject =
      little === 'ו' && after && !after.little && (after.text === 'את' || has(after, 'noun'));
    const canBePredicate = /^ו?(?:כש|ש)?$/.test(little);
    const wantsPredicate =
      canBePredicate && (hasObject || isSubject || isAfterPerson || areMany || /ש$/.test(little));
    const adjective =
      isAfterNoun || wantsPredicate ? all.find(({ kind }) => kind === 'adjective') : undefined;
    const verb = wantsPredicate ? all.find(({ kind }) => kind === 'verb') : undefined;
    const first = adjective ?? verb ?? all[0]!;
    if (!isPredicate(first)) return first;
    const gender = findGender(tokens, place);
    return all.find((word) => word.kind === first.kind && word.gender === gender) ?? first;
  };

  const readSentence = (pieces: readonly ReadPiece[]): ReadPiece[] => {
    const texts = pieces.flatMap(({ text }) => (/^[א-ת]/.test(text) ? [text] : []));
    const tokens = texts.map((text, index) => findToken(text, texts[index - 1]));
    let place = -1;
    return pieces.map((piece) => {
      if (!/^[א-ת]/.test(piece.text)) return piece;
      place++;
      if (piece.text.includes(' ')) return piece;
      const token = tokens[place]!;
      if (token.text === 'את' && isYou(tokens, place)) return { ...piece, reading: 'אַתְּ' };
      const next = tokens[place + 1];
      // "babáyit", but "bebáyit gadol"
      const isDescribed =
        /^[בל]$/.test(token.little) && next && (isAdjective(next) || isOwner(next));
      const isPlain = !token.little;
      const word = choose(tokens, place);
      if (token.whole && !isDescribed && word === token.words[0]) {
        return { ...piece, reading: token.whole };
      }
      // The tables know best how a word is read that nothing is written like.
      const isClear = token.words.every(({ reading }) => reading === token.words[0]!.reading);
      const reading =
        token.known && (isClear || word === token.words[0]) ? token.known : word?.reading;
      if (!reading) return piece;
      if (isPlain) return { ...piece, reading };
      const isLoan = word?.isLoan ?? false;
      const hasArticle = /[בל]$/.test(token.little) && hasHiddenArticle(token, next);
      return { ...piece, reading: joinLittleWords(token, { reading, isLoan }, hasArticle) };
    });
  };

  /** "bebet sefer", "bet hasefer": a phrase of the tables with little words in it. */
  const findPhrase = (pieces: readonly ReadPiece[]): ReadPiece | undefined => {
    const [first, gap, second] = pieces;
    if (gap?.text !== ' ' || !first || !second) return undefined;
    const text = first.text + gap.text + second.text;
    // "kita gimel"
    const last = second.text.replace(/^(.)['’׳]$/, '$1');
    for (let length = 0; length <= Math.min(3, first.text.length - 2); length++) {
      const [little, base] = [first.text.slice(0, length), first.text.slice(length)];
      if (!LITTLE_WORDS.test(little)) continue;
      const plain = (little || last !== second.text) && find(`${base} ${last}`);
      const certain = second.text.startsWith('ה') && find(`${base} ${second.text.slice(1)}`);
      const reading = plain || (certain ? certain.replace(/ (?=[^ ]+$)/, ' הָ|') : undefined);
      if (!reading) continue;
      const token = { text, little, base, words: [] };
      const isLoan = false;
      return {
        text,
        reading: little ? joinLittleWords(token, { reading, isLoan }, false) : reading,
      };
    }
    return undefined;
  };

  const joinPhrases = (pieces: readonly ReadPiece[]) => {
    const joined: ReadPiece[] = [];
    for (let index = 0; index < pieces.length; index++) {
      const phrase = findPhrase(pieces.slice(index, index + 3));
      joined.push(phrase ?? pieces[index]!);
      if (phrase) index += 2;
    }
    return joined;
  };

  /** `pieces` are a text with the words and phrases that the tables know. */
  return (pieces: readonly ReadPiece[]): ReadPiece[] => {
    const split = pieces.flatMap((piece): ReadPiece[] => {
      if (piece.reading) return [piece];
      const parts: ReadPiece[] = [];
      let done = 0;
      for (const { 0: text, index } of piece.text.matchAll(HEBREW_WORD)) {
        if (index > done) parts.push({ text: piece.text.slice(done, index) });
        parts.push({ text });
        done = index + text.length;
      }
      if (done < piece.text.length) parts.push({ text: piece.text.slice(done) });
      return parts;
    });
    return readSentence(joinPhrases(split));
  };
};
