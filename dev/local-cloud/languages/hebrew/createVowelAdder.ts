import type { ReadPiece } from '../../learning/createPhraseReader';
import { chooseHebrewWord, has, isYou, type Token } from './chooseHebrewWord';
import { joinLittleWords, LITTLE_WORDS } from './hebrewLittleWords';
import { type HebrewWord, loadHebrewWords } from './hebrewWords';

/** Finds what the tables say of a word or a phrase. */
type Find = (text: string) => string | undefined;

const HEBREW_WORD = /[א-ת\u0591-\u05c7]+(?:['’׳"״-][א-ת\u0591-\u05c7]+)*['’׳]?/g;

/** These have no "the" although they are nouns: "besof", "begil". */
const WITHOUT_ARTICLE = new Set(
  'סוף גיל שעות שנת שם בית מקום דרך עזרת אמצע תחילת מזל כיף שקט שמחה אהבה שלום יום ימי זמן קשר מקרה טעות כוונה מהירות נימוס חיבה כבוד ידידות הצלחה זהירות קלות הנאה מזומן מתמטיקה פיזיקה כימיה ביולוגיה היסטוריה ספורט אבא אמא אימא סבא סבתא'.split(
    ' ',
  ),
);

/** "Bachóref kar": what follows says nothing of them. */
const SEASONS = /^(?:קיץ|חורף|אביב|סתיו|בוקר|לילה)$/;

/** Behind these, ה is the article. */
const BEFORE_NOUNS = /^(?:את|של|על|עם|כל|ליד|בין|לפני|אחרי|בלי)$/;

/** "the", "this" and the like show that the noun before is a certain one. */
const isCertain = ({ little, base }: Token) =>
  little.endsWith('ה') || /^ה(?:זה|זאת|זו|אלה|אלו|הוא|היא|בא|באה)$/.test(base);

/** "the city" of "the centre of the city", which says already which centre is meant. */
const isOwner = (next: Token) =>
  next.little === 'ה' ? has(next, 'noun') : !next.little && next.words[0]?.kind === 'name';

const isAdjective = ({ words }: Token) => words[0]?.kind === 'adjective';

/** Whether "in" and "to" before a noun take the "the" that nobody writes: "babáyit". */
const hasHiddenArticle = ({ base, words }: Token, next: Token | undefined) => {
  if (SEASONS.test(base)) return true;
  const isNoun = /noun|adjective/.test(words[0]?.kind ?? '') && !has({ words }, 'name');
  // "bapa'am haba'a", "basefer hechadash", but "besefer chadash"
  if (next && (isAdjective(next) || /^ה(?:זה|זאת|זו|אלה|אלו)$/.test(next.text)))
    return isCertain(next);
  return isNoun && !WITHOUT_ARTICLE.has(base) && !(next && isOwner(next));
};

/** A woman whom the text speaks to: "Ma shlomech, Dana?" */
const isCalled = ({ text, little, words }: Token, whole: string) =>
  !little &&
  words[0]?.kind === 'name' &&
  words[0].gender === 'f' &&
  new RegExp(`(?:^|, |היי |שלום |תודה |טוב )${text}(?:[,.!?]|$)`).test(whole);

/** "Lach", which is written like "lecha" */
const isHerYou = ({ kind, gender }: HebrewWord) => kind === 'other' && gender === 'f';

/**
 * Reads Hebrew that the tables have no reading for: finds the word in what is written together, and among
 * words that are written alike the one that fits its sentence.
 */
export const createVowelAdder = (find: Find) => {
  const words = loadHebrewWords();

  const findToken = (text: string, before = ''): Token => {
    const joined = text.replace(/^([ובלכמשה]{1,3})-/, '$1');
    let [whole, rare]: [string | undefined, Token | undefined] = [undefined, undefined];
    // הריח is "the smell" behind את, else "he smelt"; at the beginning, הפגישה is "the meeting".
    const isThing =
      text.startsWith('ה') &&
      (BEFORE_NOUNS.test(before) ||
        (!before &&
          words.get(text)?.every(({ kind }) => kind === 'verb') &&
          words.get(text.slice(1))?.some(({ kind, gender }) => kind === 'noun' && gender)));
    const lengths = isThing ? [1, 0, 2, 3, 4] : [0, 1, 2, 3, 4];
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
    return rare ?? { text, little: '', base: text, words: [], known: whole };
  };

  const readSentence = (pieces: readonly ReadPiece[]): ReadPiece[] => {
    const texts = pieces.flatMap(({ text }) => (/^[א-ת]/.test(text) ? [text] : []));
    const tokens = texts.map((text, index) => findToken(text, texts[index - 1]));
    const whole = pieces.map(({ text }) => text).join('');
    const isToWoman = tokens.some(
      (token, index) => (token.text === 'את' && isYou(tokens, index)) || isCalled(token, whole),
    );
    let place = -1;
    return pieces.map((piece) => {
      if (!/^[א-ת]/.test(piece.text)) return piece;
      place++;
      if (piece.text.includes(' ')) return piece;
      const token = tokens[place]!;
      if (token.text === 'את' && isYou(tokens, place)) return { ...piece, reading: 'אַתְּ' };
      const next = tokens[place + 1];
      // "I'll be able to", not "I eat"
      if (token.text === 'אוכל' && next?.text.startsWith('ל') && next.words[0]?.kind === 'verb') {
        return { ...piece, reading: 'אוּכַל' };
      }
      // "babáyit", but "bebáyit gadol"
      const isDescribed =
        /^[בל]$/.test(token.little) && next && (isAdjective(next) || isOwner(next));
      const word = (isToWoman && token.words.find(isHerYou)) || chooseHebrewWord(tokens, place);
      const isFirst = word === token.words[0];
      if (token.little && token.whole && !isDescribed && isFirst) {
        return { ...piece, reading: token.whole };
      }
      // The tables know best how a word is read, but not whether "kone" or "kona" is meant, or Sara.
      const isClear = token.words.every(({ reading }) => reading === token.words[0]!.reading);
      const isKnown = isClear || (isFirst && !(word?.gender && /verb|name/.test(word.kind)));
      const reading = (isKnown && token.known) || word?.reading;
      if (!reading) return piece;
      if (!token.little) return { ...piece, reading };
      const isLoan = word?.isLoan ?? false;
      const hasArticle = /[בל]$/.test(token.little) && hasHiddenArticle(token, next);
      return {
        ...piece,
        reading: joinLittleWords(token.little, token.base, { reading, isLoan }, hasArticle),
      };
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
      const phrase = { reading, isLoan: false };
      return { text, reading: little ? joinLittleWords(little, base, phrase, false) : reading };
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
