/*
 * Puts together the grammar explanation of one sentence as Markdown, from the content tables
 * alone. explainSentence joins a table of the words, a remark on their order and notes on changed
 * forms, and adds a section for each word from explainWord. Table, notes and sections all take a
 * word's kind from getKind, so they agree. Helpers return undefined, false or an empty string for
 * what doesn't apply, and the callers filter that out before joining. The pair must be the
 * sentence's own, as root ids are looked up in its content.
 */
import {
  getLearnLanguage,
  type LanguagePairCode,
  type SentenceGrammarExplanationResponse,
} from '@tavrel/models';
import { toTypedReading } from './findWords';
import { type ContentSentence, getContent } from './languageContent';
import type { Word as Entry } from './loadWords';
import { isName } from './markedSentence';
import { toPlainMeaning } from './records';

type Word = ContentSentence['words'][number];

const isSame = (left: string, right: string) => left.toLowerCase() === right.toLowerCase();

/** The entry under which the word is looked up; what is taught may only mean the same. */
const findEntry = (pair: LanguagePairCode, { root, rootId }: Word): Entry | undefined => {
  // Gender, article and plural come from this entry, so one with another spelling would lend the
  // word facts that aren't its own.
  const entry = getContent(pair).wordsById.get(rootId);
  return entry && isSame(entry.learn, root) ? entry : undefined;
};

/** Words with several senses have one entry: a car is no tea, though Korean writes both alike. */
const isMeant = ({ known }: Entry, word: Word) => {
  // Only first letters are compared, so that inflected English still fits: "to go out, to leave"
  // gives "g" and "l", and "leaves" passes. A "car" fails against "tea". A word without a
  // translation passes unchecked.
  const initials = known.split(', ').map((sense) => sense.replace(/^to /, '')[0]);
  return (
    !word.known ||
    toPlainMeaning(word.known)
      .split(' ')
      .some((part) => initials.includes(part[0]))
  );
};

/**
 * A note on this very word wins over the kind in its entry. This reads word.entry and not what
 * findEntry gives, so the kind stays even where explainWord drops the entry for meaning something
 * else.
 */
const getKind = (pair: LanguagePairCode, word: Word): string | undefined => {
  const noted = getContent(pair).grammarNotes.getNote(word)?.kind;
  if (noted) return noted;
  return word.entry?.kind ?? (isName(word) ? 'name' : undefined);
};

const describeForms = (word: Word, entry: Entry | undefined) => {
  const { known, singular, plural, knownPlural } = entry ?? {};
  // Where English has one form for both, as in "fish", the translation can't tell singular from
  // plural, so nothing is claimed about this sentence.
  const isPlural = word.known === knownPlural && knownPlural !== known;
  return [
    singular && `With its article: **${singular}**`,
    plural && `${isPlural ? 'It is the plural here' : 'In the plural'}: **${plural}**`,
  ];
};

/**
 * A Hebrew reading is the word itself with its points, hence the other wording. For Japanese only
 * the kana are kept: "猫[ねこ]" becomes "ねこ".
 */
const describeReading = (pair: LanguagePairCode, { reading }: Word) => {
  if (!reading) return undefined;
  const language = getLearnLanguage(pair);
  if (language === 'he-IL') return `With its vowel points: **${reading}**`;
  return `Read: **${language === 'ja-JP' ? toTypedReading(reading) : reading}**`;
};

const explainWord = (pair: LanguagePairCode, word: Word): string => {
  const { grammarNotes } = getContent(pair);
  const found = findEntry(pair, word);
  // Without a fitting entry the word still has its translation, kind and notes; only gender,
  // article, plural and the dictionary's meaning fall away.
  const entry = found && isMeant(found, word) ? found : undefined;
  const kind = getKind(pair, word);
  const gender = kind === 'noun' && entry?.gender;
  const meaning = word.known ? `**${word.known}**` : 'The translation needs no word for it';
  // Decides whether the entry's meaning follows the dictionary form: for nouns always, for verbs
  // only if it is an infinitive such as "to go out, to leave", for other kinds never.
  const isMeaningPlain = kind === 'verb' ? entry?.known.startsWith('to ') : kind === 'noun';
  const entryMeaning = entry && isMeaningPlain ? `, ${entry.known}` : '';
  const facts = [
    describeReading(pair, word),
    !isSame(word.text, word.root) && `In the dictionary: **${word.root}**${entryMeaning}`,
    ...(kind === 'noun' ? describeForms(word, entry) : []),
  ];
  return [
    `### ${word.text}`,
    `${meaning}${kind ? ` · ${kind}` : ''}${gender ? `, ${gender}` : ''}`,
    facts
      .filter(Boolean)
      .map((fact) => `- ${fact}`)
      .join('\n'),
    grammarNotes.getPartNote(word),
    grammarNotes.getNote(word)?.note,
    kind && grammarNotes.getKindNote(kind),
  ]
    .filter(Boolean)
    .join('\n\n');
};

/**
 * Apostrophes and hyphens belong to the word, so "don't" is one. A text without letters or digits
 * gives an empty list, as match returns null there.
 */
const toWords = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{N}’'-]+/gu) ?? [];
const count = (texts: readonly string[], wanted: string) =>
  texts.filter((text) => text === wanted).length;

/** Whether the words come in the order of the translation, as far as this has them. */
const isInOrder = ({ known, words }: ContentSentence) => {
  const translation = toWords(known);
  const glosses = words.flatMap((word) => toWords(word.known));
  let place = 0;
  // Each gloss is searched for behind the last one found. With "the new car is red" and the
  // glosses the, car, new, is, red, "car" moves the place to 3 and "new" is no longer found from
  // there, so the order differs.
  return glosses.every((gloss) => {
    const found = translation.indexOf(gloss, place);
    if (found >= 0) {
      place = found + 1;
      return true;
    }
    // A gloss that the translation lacks, or has fewer times than the glosses do, says nothing
    // about order and is passed over. One that occurs often enough but lies further back ends the
    // check with false.
    return count(translation, gloss) < count(glosses, gloss);
  });
};

const drawTable = (head: string[], rows: string[][]) =>
  [head, head.map(() => '---'), ...rows].map((cells) => `| ${cells.join(' | ')} |`).join('\n');

const drawWords = (pair: LanguagePairCode, words: readonly Word[]) => {
  // English for its own speakers explains only the word that it teaches.
  if (words.filter(({ known }) => known).length <= 1) {
    return drawTable(
      ['Word', 'Kind'],
      words.map((word) => [`**${word.text}**`, getKind(pair, word) ?? '']),
    );
  }
  // The third column appears only if some word differs from its root, and its cell stays empty for
  // those that don't.
  const hasForms = words.some(({ text, root }) => !isSame(text, root));
  return drawTable(
    ['Word', 'Meaning', ...(hasForms ? ['Dictionary'] : [])],
    words.map(({ text, known, root }) => [
      `**${text}**`,
      known || '–',
      ...(hasForms ? [isSame(text, root) ? '' : root] : []),
    ]),
  );
};

const describeOrder = (sentence: ContentSentence) => {
  const glosses = sentence.words.flatMap(({ known }) => known || []);
  // A single gloss has no order to compare.
  if (glosses.length <= 1) return undefined;
  return isInOrder(sentence)
    ? 'The words stand in the same order as in English.'
    : `The order is not the English one. Word for word, it says: *${glosses.join(' · ')}*`;
};

/** The word as it stands within a line: without the capital that only the sentence's beginning gave it. */
const toMidSentence = ({ text, root }: Word, before: Word | undefined) => {
  // A text may hold several sentences, so a word after a full stop, question or exclamation mark
  // also counts as first.
  const isFirst = !before || /[.!?]/.test(before.after);
  // A root with a capital, as German nouns have, keeps it: "Meine" from "mein" becomes "meine",
  // but "Hund" stays.
  return isFirst && root[0] === root[0]!.toLowerCase()
    ? text[0]!.toLowerCase() + text.slice(1)
    : text;
};

/** What there is to say of the kinds of words that have changed their form here, with an example each. */
const describeChanges = (pair: LanguagePairCode, words: readonly Word[]) => {
  // The first changed word of each kind is the example, and the map keeps the order in which the
  // kinds come up in the sentence.
  const examples = new Map<string, string>();
  for (const [index, word] of words.entries()) {
    const kind = getKind(pair, word);
    if (kind && !examples.has(kind) && !isSame(word.text, word.root)) {
      const text = toMidSentence(word, words[index - 1]);
      examples.set(kind, `Here **${word.root}** has become **${text}**.`);
    }
  }
  return [...examples].flatMap(([kind, example]) => {
    // A kind without a note is left out together with its example.
    const note = getContent(pair).grammarNotes.getKindNote(kind);
    return note ? `- ${note} ${example}` : [];
  });
};

/** The grammar of a sentence and of each of its words, put together from what the content knows of them. */
export const explainSentence = (
  pair: LanguagePairCode,
  sentence: ContentSentence,
): SentenceGrammarExplanationResponse => {
  const { words } = sentence;
  const languageNote = getContent(pair).grammarNotes.getKindNote('language');
  const notes = [...(languageNote ? [`- ${languageNote}`] : []), ...describeChanges(pair, words)];
  // Parts are joined with blank lines, then list items are drawn together to single line breaks.
  // That also pulls the first item up to its heading, so the last replacement puts the blank line
  // after "Good to know" back.
  return {
    grammar: {
      sentenceExplanation: [
        '## Word for word',
        drawWords(pair, words),
        describeOrder(sentence),
        ...(notes.length ? ['## Good to know', ...notes] : []),
      ]
        .filter(Boolean)
        .join('\n\n')
        .replaceAll('\n\n- ', '\n- ')
        .replace('Good to know\n', 'Good to know\n\n'),
      sentenceText: sentence.learn,
      words: words.map((word) => ({
        explanation: explainWord(pair, word),
        position: word.index,
        postWordPunctuation: word.after.trim(),
        preWordPunctuation: word.before.trim(),
        text: word.text,
      })),
    },
    knownText: sentence.known,
    learnText: sentence.learn,
  };
};
