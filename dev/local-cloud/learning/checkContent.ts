/*
 * Collects mistakes in the words and sentences of a language pair as a list of messages, each
 * starting with the place of the faulty row. checkContent loads the pair's content and compares
 * its tables, then sends the dictionary through checkWord and the sentences through checkSentence.
 * Both of these build an array of conditions and keep only the strings, so one word or sentence
 * can have several problems at once.
 */
import { getLearnLanguage, type LanguageCode, type LanguagePairCode } from '@tavrel/models';
import type { FormFinder } from './forms';
import { type ContentSentence, getContent } from './languageContent';
import type { Word } from './loadWords';
import { isName } from './markedSentence';
import { merge, placeOf, readTable } from './readTable';

/**
 * Used for languages without an entry in `letters`. The whole text has to fit, so one foreign
 * character is enough to fail, and so is an empty text.
 */
const latin = /^[\p{Script=Latin}\p{M}\d\s’'.,!?¿¡:;…%€–-]+$/u;

/** What words and sentences of a language are written with. */
const letters: Partial<Record<LanguageCode, RegExp>> = {
  'he-IL': /^[\p{Script=Hebrew}\d\s’'"״׳.,!?:;…%€–-]+$/u,
  'ja-JP':
    /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々\da-zA-Z\s、。！？「」・〜～]+$/u,
  'ko-KR': /^[\p{Script=Hangul}\da-zA-Z\s.,!?:…%-]+$/u,
  'ru-RU': /^[\p{Script=Cyrillic}\d\s«».,!?:;…%€–—-]+$/u,
  'zh-CN': /^[\p{Script=Han}\da-zA-Z\s，。！？、：；《》“”…]+$/u,
};

const ipa = /^(?:[\p{Script=Latin}ˈˌːˑ.ʼʲʰʷˠˤβθχ‿\s()]|\p{M})+$/u;
/**
 * Tones are marks on the letters: "nǐ" fits, "ni3" doesn't.
 */
const pinyin = /^[a-zāáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜüńňǹ’'\s…]+$/i;

/**
 * A single question mark is allowed, since sentences may be questions.
 */
const PLACEHOLDER = /\bTODO\b|\?\?/;

const isSame = (left: string, right: string) => left.toLowerCase() === right.toLowerCase();

const toWords = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{N}’'-]+/gu) ?? [];

const checkWord = (language: LanguageCode, word: Word): string[] => {
  const isWritten = (letters[language] ?? latin).test(word.learn);
  const isChinese = language === 'zh-CN';
  const hasKanji = language === 'ja-JP' && /\p{Script=Han}/u.test(word.learn);
  // Takes out the readings in brackets and the spaces, which must leave the word itself: "食[た]べる"
  // becomes "食べる". A missing reading stays undefined and so fails for a word with kanji.
  const plainReading = word.reading?.replace(/\[[^\]]*\]| /g, '');
  const hasArticles = /^(?:de|es|fr|it|nl|pt)/.test(language);
  // For synonyms only the numbers are compared: as many readings as there are synonyms with Han
  // characters. IPA and gender are asked only of words in the course.
  return [
    !isWritten && `"${word.learn}" has letters that the language lacks`,
    PLACEHOLDER.test(word.learn) && `"${word.learn}" isn't finished`,
    isChinese && !word.reading && `"${word.learn}" has no reading`,
    isChinese && word.reading && !pinyin.test(word.reading) && `"${word.reading}" is no pinyin`,
    hasKanji && plainReading !== word.learn && `"${word.reading}" doesn't read "${word.learn}"`,
    (isChinese || language === 'ja-JP') &&
      word.synonyms.filter((text) => /\p{Script=Han}/u.test(text)).length !==
        word.synonymReadings.length &&
      'a synonym has no reading',
    language === 'he-IL' &&
      !/[\u05b0-\u05c7]/.test(word.diacritics ?? '') &&
      `"${word.learn}" has no vowel points`,
    word.isInCourse &&
      !['ja-JP', 'zh-CN'].includes(language) &&
      !word.ipa &&
      `"${word.learn}" has no IPA`,
    word.ipa && !ipa.test(word.ipa) && `"${word.ipa}" is no IPA`,
    hasArticles &&
      word.isInCourse &&
      word.kind === 'noun' &&
      !word.gender &&
      `"${word.learn}" has no gender`,
  ].filter((problem) => typeof problem === 'string');
};

/** Either the sentence says so, or the forms that words take. */
const isFormOf = (
  { text, root, isRootGiven }: ContentSentence['words'][number],
  { learn, plural = '', synonyms }: Word,
  forms: FormFinder,
) => {
  // The plural must stay first, as the last test below reads it by its index. Splitting drops an
  // article: "les écoles" leaves "écoles". Without a plural the entry is an empty string, which
  // equals no word of a sentence.
  const possible = isRootGiven
    ? [root.toLowerCase()]
    : [plural.split(/[ ’]/).at(-1)!, ...forms.findPossible(text.toLowerCase())];
  return (
    [learn, ...synonyms].some((word) => possible.includes(word.toLowerCase())) ||
    (!isRootGiven && isSame(possible[0]!, text))
  );
};

const checkSentence = (
  language: LanguageCode,
  sentence: ContentSentence,
  forms: FormFinder,
): string[] => {
  const { known, learn, taught, words } = sentence;
  const translation = toWords(known);
  const taughtWords = words.filter(({ isTaught }) => isTaught);
  // If no word is starred this is undefined, and the test of its form is skipped; the count of
  // starred words is reported anyway.
  const [word] = taughtWords;
  // Names need no entry in the dictionary, and words without a meaning aren't reported here.
  const unknown = words.filter((each) => each.known && !each.entry && !isName(each));
  const glosses = words.flatMap((each) => toWords(each.known));
  // Words must match exactly apart from case: the gloss "goes" is strange if the translation has
  // "go". A gloss of "?" yields no words and has its own message.
  const strange = glosses.filter((gloss) => !translation.includes(gloss));
  return [
    taughtWords.length !== 1 && `${taughtWords.length} words are starred`,
    !(letters[language] ?? latin).test(learn) && 'has letters that the language lacks',
    PLACEHOLDER.test(learn) && "isn't finished",
    /\p{L}$/u.test(learn) && 'has no full stop',
    word &&
      !isFormOf(word, taught, forms) &&
      `the starred "${word.text}" is no known form of "${taught.learn}"`,
    words.some(({ known: meaning }) => meaning === '?') && 'has a word without a meaning',
    strange.length > 0 && `the translation lacks "${strange.join('", "')}"`,
    unknown.length > 0 &&
      `not in words.tsv: ${unknown.map(({ root, known: meaning }) => `${root} {${meaning}}`).join(', ')}`,
    language === 'zh-CN' && words.some(({ reading }) => !reading) && 'a reading is missing',
    language === 'ja-JP' &&
      words.some(({ text, reading }) => !reading && /\p{Script=Han}/u.test(text)) &&
      'a reading is missing',
    language === 'he-IL' && words.some(({ reading }) => !reading) && 'vowel points are missing',
  ].filter((problem) => typeof problem === 'string');
};

/** Two words of the course that a learner couldn't tell apart by their text. */
const findDoubles = (words: readonly Word[]): string[] => {
  const byText = new Map<string, Word>();
  return words.flatMap((word) => {
    const text = word.learn.toLowerCase();
    const other = byText.get(text);
    // Runs for each word, reported or not, so a third word with the same text is compared with the
    // second.
    byText.set(text, word);
    return other && !word.isLikeAnother
      ? `${word.place}: "${word.learn}" is also ${other.key}`
      : [];
  });
};

/** What a program can find wrong in the words and sentences of a language, once its tables can be read. */
export const checkContent = (pair: LanguagePairCode): string[] => {
  const language = getLearnLanguage(pair);
  const { dictionary, forms, sentences, wordsById } = getContent(pair);
  // A set compares objects by identity, so `sentence.taught` has to be the very object in
  // `dictionary`, not a copy.
  const taught = new Set(sentences.map((sentence) => sentence.taught));
  const words = dictionary.filter(({ isInCourse }) => isInCourse);
  const written = new Set(merge(pair, 'words.tsv', 'id').map(({ id }) => id));
  // A pair with sets of its own needn't have the words of the shared table, so `wanted` is then
  // empty.
  const isOwnCourse = readTable(pair, 'sets.tsv').length > 0;
  const wanted = isOwnCourse ? [] : readTable('words.tsv');
  return [
    ...wanted
      .filter(({ id }) => !written.has(id))
      .map((row) => `${placeOf(row)}: "${row.id}" is missing in ${pair}`),
    ...readTable(pair, 'ids.tsv')
      .filter(({ id }) => !wordsById.has(id!))
      .map((row) => `${placeOf(row)}: learners have cards of ${row.word}, which is gone`),
    ...findDoubles(words),
    ...dictionary.flatMap((word) =>
      checkWord(language, word).map((problem) => `${word.place}: ${problem}`),
    ),
    ...words.flatMap((word) =>
      taught.has(word) ? [] : `${word.place}: "${word.learn}" has no sentence`,
    ),
    ...sentences.flatMap((sentence) =>
      checkSentence(language, sentence, forms).map(
        (problem) => `${sentence.place}: "${sentence.learn}": ${problem}`,
      ),
    ),
  ];
};
