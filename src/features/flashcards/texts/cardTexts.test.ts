/*
 * Checks how sentences and marked-up texts become runs, and how a word is found in a sentence and
 * its translation. Small sentences are built from one sample word with some fields replaced, then
 * passed to the functions under test. Runs are compared as joined text or as pairs of text and
 * ground, so the expected values show blanks and marks exactly.
 */
import type { AnyFlashcard, AnyFlashcardBack, AnySentence } from '@tavrel/models';
import {
  flashcardBacks,
  flashcards,
  sentences,
  sentenceWord,
} from '@tavrel/models/samples/flashcards';
import { createUGCSentenceWords } from '@tavrel/utils';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import type { CardTextSegment } from './cardText';
import { getWordOccurrenceInSentence } from './getWordOccurrenceInSentence';
import { getWrittenWord } from './getWrittenWord';
import { markupToText } from './markupToText';
import {
  getSentenceWithWordAndHintHighlighted,
  getSentenceWithWordAndHintMasked,
  getSentenceWithWordAndHintRemoved,
} from './sentenceRuns';

const card = flashcards.FILL_IN_THE_BLANK as unknown as AnyFlashcard;
const back = flashcardBacks.WORD_TO_SENTENCE as unknown as AnyFlashcardBack;

/**
 * Clears the sample's child_index and tags, so that a word has a hint or a gender just where a
 * test gives it one. Fields left out keep the sample's values, such as the text "gato" and the
 * single blank behind it.
 */
const createWord = (fields: object) => ({
  ...sentenceWord,
  child_index: undefined,
  tags: [],
  ...fields,
});
/**
 * Words are numbered word-0, word-1 and so on, but an id of their own wins because it is spread
 * later. The id sentence-word-cat makes a word the one that the card asks for.
 */
const createSentence = (known_txt: string, words: object[]) =>
  ({
    audio_url: 'a.mp3',
    id: 'sentence-cat',
    is_special_word_sentence: true,
    known_txt,
    learn_txt: '',
    sentence_type: 'special',
    sentence_words: words.map((word, index) => createWord({ id: `word-${index}`, ...word })),
    vulgar: false,
  }) as unknown as AnySentence;

/**
 * The card's word stands between the two parts of the verb, and its neuter tag decides its colour.
 */
const splitVerb = createSentence('I am calling you.', [
  { learn_txt: 'rufe', pre_learn_txt: '¡' },
  { id: 'sentence-word-cat', learn_txt: 'dich', tags: [{ id: 't', text: 'het - neuter' }] },
  { learn_txt: 'an', post_learn_txt: ', ' },
]);
/**
 * The child_index 0 of the second word points at the first, which makes "an" the hint.
 */
const withHint = createSentence('', [
  { learn_txt: 'an' },
  { id: 'sentence-word-cat', learn_txt: 'rufe', child_index: 0 },
]);

const join = (runs: CardTextSegment[]) => runs.map(({ text }) => text).join('');
/**
 * Runs without a ground are dropped, which leaves the highlighted ones as pairs of text and
 * colour.
 */
const highlighted = (runs: CardTextSegment[]) =>
  runs.flatMap(({ text, style }) => (style.backgroundColor ? [[text, style.backgroundColor]] : []));

test('the word and its hint are highlighted, masked or left out', () => {
  expect(highlighted(getSentenceWithWordAndHintHighlighted(card, splitVerb))).toEqual([
    ['dich', palette.cream_can],
  ]);
  expect(highlighted(getSentenceWithWordAndHintHighlighted(card, withHint))).toEqual([
    ['an', palette.pastel_green],
    ['rufe', palette.pastel_green],
  ]);
  expect(join(getSentenceWithWordAndHintMasked(card, withHint))).toBe('__ __ ');
  // "dich" goes together with its blank, so just the one behind "rufe" is left between the two
  // words.
  expect(join(getSentenceWithWordAndHintRemoved(card, splitVerb))).toBe('¡rufe an, ');
  // Marks other than a single blank outlive the removed word: the comma stays in front of the next
  // word.
  const atComma = createSentence('', [{ id: 'sentence-word-cat', post_learn_txt: ', ' }, {}]);
  expect(join(getSentenceWithWordAndHintRemoved(card, atComma))).toBe(', gato ');
});

// In the second row the particle is cut off the text behind the word, which leaves a single blank,
// and that is dropped too. In the third row a comma and a blank are left, so both stay.
test.each([
  ["l'", ' ', "Bevo l'__ fredda", 'Bevo fredda', "l'gato"],
  ['', '을 ', 'Bevo __을 fredda', 'Bevo fredda', 'gato을'],
  ['ה', ', ', 'Bevo ה__, fredda', 'Bevo , fredda', 'הgato'],
])(
  'what is written together with a word stays beside its blank, and moves with it: %j %j',
  (before, after, masked, removed, written) => {
    const own = { id: 'sentence-word-cat', pre_learn_txt: before, post_learn_txt: after };
    const sentence = createSentence('', [
      { learn_txt: 'Bevo', post_learn_txt: ' ' },
      own,
      { learn_txt: 'fredda', post_learn_txt: '' },
    ]);
    expect(join(getSentenceWithWordAndHintMasked(card, sentence))).toBe(masked);
    expect(join(getSentenceWithWordAndHintRemoved(card, sentence))).toBe(removed);
    expect(getWrittenWord(sentence.sentence_words[1]!)).toBe(written);
  },
);

// The long vowel mark stays with the sign before it, as in "コー", while the highlighted "公園"
// remains one run though it has two signs. The empty texts around the words leave no runs, so no
// two bars meet in the joined text.
test('lines of a Japanese sentence of one’s own may end anywhere but in its word', () => {
  const texts = {
    learn_txt: '今日は公園でコーヒーを飲む。',
    learn_word_txt: '公園',
    known_word_txt: 'park',
  };
  const words = createUGCSentenceWords(texts);
  const sentence = { ...sentences.bootcamp, ...texts, sentence_words: words } as AnySentence;
  const ownCard = { ...flashcards.UGC_FILL_IN_THE_BLANK, sentence_word: words[1] } as AnyFlashcard;
  const runs = getSentenceWithWordAndHintHighlighted(ownCard, sentence);
  expect(runs.map(({ text }) => text).join('|')).toBe('今|日|は|公園|で|コー|ヒー|を|飲|む|。');
});

// In the second sentence "rufe" is the back's own word and "an" the hint, so the mask covers "an"
// alone.
test('a back shows its own word and hides only the hint', () => {
  expect(highlighted(getSentenceWithWordAndHintHighlighted(back, splitVerb))).toHaveLength(1);
  expect(join(getSentenceWithWordAndHintMasked(back, withHint))).toBe('__ rufe ');
});

// A star stands for the bold font. An empty bold stretch still gives a run, an opening tag that is
// not closed vanishes without making anything bold, and a closing tag before the first opening one
// stays in the text.
test.each([
  ['', []],
  ['plain', ['plain']],
  ['<span class="bold">Swipe</span> now', ['*Swipe', ' now']],
  ['a<span class="bold">b</span><span class="bold"></span>', ['a', '*b', '*']],
  ['left <span class="bold">open', ['left open']],
  ['</span>a<span class="bold">b</span>', ['</span>a', '*b']],
])('markup %p becomes runs', (markup, expected) => {
  const runs = markupToText(markup).map(
    ({ text, style }) => (style.fontFamily === config.font_bold ? '*' : '') + text,
  );
  expect(runs).toEqual(expected);
});

describe('finding a word in a sentence and its translation', () => {
  const find = (known: string, words: object[], known_txt: string, shouldMatchExactText = true) => {
    const word = { id: 'root', known_txt, learn_txt: 'ser' };
    const sentence = createSentence(known, words);
    const found = getWordOccurrenceInSentence({ sentence, shouldMatchExactText, word });
    // Whatever is highlighted, the pieces joined must give the translation unchanged, blanks and
    // marks included.
    expect(found.splitHighlightedWords.map((piece) => piece.word).join('')).toBe(known);
    return [
      found.wordsToHighlightInLearnTxt.map((each) => each.known_txt).join('|'),
      found.splitHighlightedWords.map((p) => (p.isHighlighted ? p.word : '')).join(''),
    ];
  };
  const meaning = (known_txt: string, fields = {}) => ({ learn_txt: 'Ser', known_txt, ...fields });

  // The last two columns are the meanings of the words found in the sentence, then the highlighted
  // pieces of the translation run together. In the first row "To be" and "being" are both
  // highlighted, though just the entry with the word's own meaning is returned. "It is" highlights
  // nothing, as two meanings compete and neither is the word's own. "don't" is cut at its
  // apostrophe, so no single piece equals it.
  test.each([
    [
      'the same meaning first',
      'To be or being.',
      ['to be', 'being'],
      'To be',
      'to be',
      'To bebeing',
    ],
    ['one other meaning', 'Who is it?', ['it'], 'be', 'it', 'it'],
    ['several other meanings', 'It is', ['it', 'is'], 'be', 'it|is', ''],
    ['words with a comma between', 'Well, now then', ['well now'], 'be', 'well now', 'Well, now'],
    ['no meaning at all', 'It is a cat.', [''], '', '', ''],
    ['an apostrophe', "I don't", ["don't"], 'be', "don't", ''],
    ['an empty translation', '', ['be'], 'be', 'be', ''],
  ])('%s', (_, known, meanings, ownMeaning, inLearnText, inKnownText) => {
    const words = meanings.map((text) => meaning(text));
    expect(find(known, words, ownMeaning)).toEqual([inLearnText, inKnownText]);
  });

  // Without exact matching the root id decides, so "is" and "was" are found though their texts
  // differ from "ser". Several meanings are no obstacle here, and both are highlighted.
  test('all forms of a root', () => {
    const forms = ['is', 'was'].map((text) =>
      meaning(text, { learn_txt: text, root_word_id: 'root' }),
    );
    expect(find('It is, was', [...forms, meaning('it')], 'be', false)).toEqual(['is|was', 'iswas']);
  });
});
