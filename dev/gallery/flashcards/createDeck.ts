/*
 * Turns one language sample into a deck for the gallery: cards, the two sentences they refer to,
 * and the tags of the words. Words are built first, then the sentences from them, then groups of
 * fields that several card types share, and at last the cards that spread those groups. Cards
 * point to sentences and tags by id, so all three parts of the result belong together. Sounds and
 * pictures are only addresses under `/media` on the server of the page, made from the text itself.
 */
import type {
  AnyFlashcard,
  AnySentence,
  BootcampSentence,
  SentenceWord,
  Tag,
} from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils';
import type { LanguageSample, Word, WordSample } from './languageSamples';

/**
 * The same learning progress for the cards, as if each had been reviewed twice.
 */
const srs = { easiness_factor: 2.5, interval: 3, repetition: 2 };
const media = `${location.origin}/media`;
/**
 * Encoded, since a picture is named by words that may hold spaces or letters outside ASCII.
 */
const toImages = (pictures: readonly string[]) =>
  pictures.map((picture) => ({ url: `${media}/pictures/of/${encodeURIComponent(picture)}` }));

/**
 * The id follows from the gender alone, so words of the same gender share one tag.
 */
const tagOf = (gender: string): Tag => ({ id: `tag-${gender}`, text: gender });

/**
 * Fills in what a sample leaves out: a space after the word, the word itself as its root, no tags.
 * The index is part of the id, which keeps a word that occurs twice apart: `perro` in third place
 * becomes `perro-2`.
 */
const toSentenceWord = ([learn, known, more = {}]: WordSample, index: number): SentenceWord => ({
  abstract: false,
  child_index: more.hintIndex,
  id: `${learn}-${index}`,
  known_txt: known,
  known_word_id: known,
  learn_txt: learn,
  learn_word_id: learn,
  post_learn_txt: more.after ?? ' ',
  pre_learn_txt: '',
  reading: more.reading,
  root_txt: more.root ?? learn,
  root_word_id: more.root ?? learn,
  sentence_order: index,
  tags: more.gender ? [tagOf(more.gender)] : [],
  vulgar: false,
});

/**
 * Each word brings what follows it. `el` with the default space and `perro` with `after: '.'` give
 * `el perro.`; a language without spaces has to set `after` to an empty text.
 */
const joinWords = (words: readonly SentenceWord[]) =>
  words.map(({ learn_txt, post_learn_txt }) => learn_txt + post_learn_txt).join('');

/**
 * Draws the strokes over a dashed grid of 100 by 100 units, in two alternating colours so that
 * neighbours can be told apart. Encoding is needed because a bare `#` in the colours would end the
 * data address.
 */
const drawStrokes = (paths: readonly string[]) => {
  const strokes = paths.map(
    (path, index) =>
      `<path d="${path}" stroke="${['#0050C7', '#F05D42'][index % 2]}" stroke-width="7" fill="none" stroke-linecap="round"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100"><path d="M2 2h96v96H2ZM50 2v96M2 50h96" fill="none" stroke="#CBD5E1" stroke-dasharray="3 3"/>${strokes.join('')}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
};

/** Every type of flashcard that the language has. */
export const createDeck = (sample: LanguageSample) => {
  const language = getLearnLanguage(sample.pair);
  const say = (text: string) => `${media}/speech/${language}/${encodeURIComponent(text)}.wav`;
  const { noun, letter, missing, stress, soundPair, tone, strokes, topicSentence } = sample;

  const words = sample.sentence.words.map(toSentenceWord);
  // `taught` is a position in the list of words, counted from 0, and has to lie within it.
  const taught = words[sample.sentence.taught]!;
  // The text is joined from the words and not written out in the sample, so the sentence, its
  // audio address and its words can't drift apart.
  const learnText = joinWords(words);
  const sentence: AnySentence = {
    audio_url: say(learnText),
    id: 'sentence',
    is_special_word_sentence: true,
    known_txt: sample.sentence.known,
    learn_txt: learnText,
    sentence_type: 'special',
    sentence_words: words,
    special_word: taught.learn_txt,
    vulgar: false,
  };

  const ownWords = sample.ownSentence.words.map(toSentenceWord);
  const ownTaught = ownWords[sample.ownSentence.taught]!;
  const ownLearnText = joinWords(ownWords);
  // A sentence as a user would have added it, hence `is_ugc`. Its type wants `child_index` and
  // `tags` on each word, so they are filled in here: -1 for no hint, whatever the sample says.
  const ownSentence: BootcampSentence = {
    audio_url: say(ownLearnText),
    created_at: '2024-03-02T08:15:00.000Z',
    id: 'own-sentence',
    is_special_word_sentence: false,
    is_ugc: true,
    known_txt: sample.ownSentence.known,
    known_word_txt: ownTaught.known_txt,
    learn_txt: ownLearnText,
    learn_word_txt: ownTaught.learn_txt,
    sentence_type: 'bootcamp',
    sentence_words: ownWords.map((word) => ({ ...word, child_index: -1, tags: word.tags ?? [] })),
    vulgar: false,
  };

  // Shared by the cards and card backs about the first sentence. The tag ids are those of the
  // taught word, and `tags` in the result holds their texts.
  const inSentence = {
    images: toImages(sample.sentence.pictures),
    sentence_id: sentence.id,
    sentence_word: taught,
    tag_ids: (taught.tags ?? []).map(({ id }) => id),
  };
  const inOwnSentence = {
    images: toImages(sample.ownSentence.pictures),
    sentence_id: ownSentence.id,
    sentence_word: ownTaught,
    tag_ids: [],
  };
  // Has no `srs`, because the back of a card uses these fields too and has no progress of its own.
  // The cards add it themselves.
  const nounFields = {
    created_by: 'tavrel_ombrin' as const,
    word_audio_url: say(noun.learn),
    word_ipa_txt: noun.ipa,
    word_known_txt: noun.known,
    word_learn_gender: noun.gender,
    word_learn_id: 'noun',
    word_learn_reading: noun.reading,
    word_learn_txt: noun.learn,
  };
  // The common part of cards from ready-made sets, for a letter, a stressed word or a tone alike.
  // The word serves as its own id.
  const premade = ({ learn, known, ipa, picture }: Word) => ({
    ...srs,
    images: toImages([picture]),
    order_in_set: 1,
    premade_id: 1,
    set_id: 1,
    word_audio_url: say(learn),
    word_ipa_txt: ipa,
    word_known_txt: known,
    word_learn_id: learn,
    word_learn_txt: learn,
  });
  // For the user's own words, with the progress and the sentence already included; the cards that
  // use it add only backs, id and type.
  const ownWordFields = {
    ...srs,
    ...inOwnSentence,
    word_audio_url: say(ownTaught.learn_txt),
    word_known_txt: ownTaught.known_txt,
    word_learn_id: ownTaught.id,
    word_learn_txt: ownTaught.learn_txt,
    word_root_txt: ownTaught.root_txt,
  };
  const pictureBack = {
    ...nounFields,
    id: 'back-pictures',
    images: toImages(noun.pictures),
    type: 'WORD_TO_PIC' as const,
  };
  const [first, second] = soundPair;

  // The order is the order in the gallery. Where a type is asked for in the address or looked up
  // by a story, the first match counts. A language without tones still gets a PRONOUNCE card: it
  // falls back to the letter, and `describeTone` then adds nothing.
  const cards: AnyFlashcard[] = [
    { ...srs, ...inSentence, id: '1', type: 'FILL_IN_THE_BLANK' },
    { ...srs, ...inSentence, id: '2', type: 'FILL_IN_THE_BLANK_ROOT' },
    { ...srs, ...inSentence, id: '3', type: 'WORD_ORDER' },
    { ...srs, ...inOwnSentence, id: '4', type: 'UGC_FILL_IN_THE_BLANK' },
    { ...srs, ...inOwnSentence, id: '5', type: 'UGC_FILL_IN_THE_BLANK_ROOT' },
    { ...srs, ...inOwnSentence, id: '6', type: 'UGC_WORD_ORDER' },
    {
      ...srs,
      ...nounFields,
      backs: [
        pictureBack,
        { ...inSentence, id: 'back-sentence', type: 'WORD_TO_SENTENCE' },
        { ...inSentence, id: 'back-root', type: 'WORD_TO_SENTENCE_ROOT' },
      ],
      id: '7',
      type: 'WORD_TO_ANY',
    },
    {
      ...ownWordFields,
      backs: [{ ...inOwnSentence, id: 'own-back', type: 'UGC_WORD_TO_SENTENCE' }],
      id: '8',
      type: 'UGC_WORD_TO_SENTENCE',
    },
    {
      ...ownWordFields,
      backs: [{ ...inOwnSentence, id: 'own-root-back', type: 'UGC_WORD_TO_SENTENCE_ROOT' }],
      id: '9',
      type: 'UGC_WORD_TO_SENTENCE_ROOT',
    },
    { ...srs, ...nounFields, id: '10', images: toImages(noun.pictures), type: 'PIC_TO_WORD' },
    {
      ...srs,
      id: '11',
      images: toImages([topicSentence.picture]),
      sentence_audio_url: say(topicSentence.learn),
      sentence_id: 'topic-sentence',
      sentence_known_txt: topicSentence.known,
      sentence_learn_txt: topicSentence.learn,
      topic_id: 'travel',
      type: 'TOPIC_SENTENCE_TO_PIC',
    },
    {
      ...premade(letter),
      id: '12',
      letter_audio_url: say(letter.letter),
      letter_ipa_txt: letter.letterIpa,
      letter_learn_txt: letter.letter,
      letter_learn_txt_back: letter.letterBack,
      type: 'ALPHABET',
      writing_form: letter.writing,
    },
    {
      ...premade(missing),
      id: '13',
      letter_learn_txt: missing.learn,
      type: 'MISSING_LETTER',
      word_learn_txt_bold: missing.markup,
      word_learn_txt_missing: missing.gap,
      writing_form: missing.writing,
    },
    { ...premade(tone ?? letter), id: '14', type: 'PRONOUNCE', ...describeTone(tone, say) },
    { ...premade(letter), id: '15', type: 'SPELLING', include_tones_instruction: 'yes' },
    {
      ...premade(stress),
      id: '16',
      notes: stress.notes,
      type: 'WORD_STRESS',
      word_learn_txt_bold: stress.markup,
    },
    {
      ...srs,
      id: '17',
      images: [],
      order_in_set: 1,
      premade_id: 1,
      set_id: 1,
      type: 'MINIMAL_PAIR',
      word1_audio_url: say(first.learn),
      word1_ipa_txt: first.ipa,
      word1_known_txt: first.known,
      word1_txt: first.learn,
      word2_audio_url: say(second.learn),
      word2_ipa_txt: second.ipa,
      word2_known_txt: second.known,
      word2_txt: second.learn,
    },
  ];
  // Only samples with a tone get this card, so the length of the deck differs between languages.
  if (tone) {
    cards.push({
      ...premade(tone),
      ...describeTone(tone, say),
      id: '18',
      img_url: '',
      type: 'TONE',
    });
  }
  // The strokes come from the sample, but the word is fixed: a sample with `strokes` has to draw
  // 人, or the picture and the text disagree.
  if (strokes) {
    cards.push({
      ...premade({ learn: '人', known: 'person', ipa: 'ʐə̌n', picture: 'person' }),
      id: '19',
      img_url: '',
      img_url_mnemonic: drawStrokes(strokes.paths),
      letter_audio_url: say('人'),
      letter_learn_txt: '人',
      type: 'STROKE_ORDER',
      word_learn_txt_bold: '',
      word_learn_txt_missing: '',
    });
  }
  // The first sentence has to stay first, as other stories take `sentences[0]` as the one that
  // belongs to the FILL_IN_THE_BLANK card. A tag appears once per word that has it, so two words
  // of one gender give it twice.
  return {
    cards,
    sentences: [sentence, ownSentence],
    tags: [...words, ...ownWords].flatMap((word) => word.tags ?? []),
  };
};

/**
 * Returns undefined without a tone, which adds no fields when spread into a card. A tone without a
 * model word likewise leaves the audio address undefined instead of asking for the speech of
 * nothing.
 */
const describeTone = (tone: LanguageSample['tone'], say: (text: string) => string) =>
  tone && {
    extra_tone_word: tone.model,
    extra_tone_word_audio: tone.model && say(tone.model),
    notes: tone.notes,
    tone_numbers: tone.numbers,
  };
