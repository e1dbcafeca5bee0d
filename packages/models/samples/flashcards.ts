// One complete record of each kind, every optional field filled, for tests and measurements.

export const image = {
  deleted_at: '2024-03-02T08:15:00.000Z',
  hash: '9f2c1ab0',
  height: 480,
  id: 'image-cat',
  private: true,
  source: 'camera',
  thumbnailUrl: 'https://media.example.com/cat-small.jpg',
  url: 'https://media.example.com/cat.jpg',
  width: 640,
  x_offset: 0,
  y_offset: -12.5,
};

/**
 * This holds the `image` object itself, not a copy. A test that changed it would also change the
 * cards and backs that share it.
 */
export const tag = { id: 'tag-masculine', images: [image], text: 'masculine' };

/**
 * `sentence_id` repeats the id in `sentenceBase` and `sentenceAttributes`, so the three must be
 * changed together.
 */
export const sentenceWord = {
  abstract: false,
  child_index: 0,
  id: 'sentence-word-cat',
  known_txt: 'cat',
  known_word_id: 'known-cat',
  learn_txt: 'gato',
  learn_word_id: 'learn-gato',
  post_learn_txt: ' ',
  pre_learn_txt: '',
  reading: 'gato',
  root_txt: 'gato',
  root_word_id: 'root-gato',
  sentence_id: 'sentence-cat',
  sentence_order: 1,
  tags: [tag],
  vulgar: false,
};

/**
 * Kept apart from `flashcardBase` because `WORD_TO_ANY` takes the schedule without the images.
 */
export const srsInfo = {
  easiness_factor: 2.5,
  interval: 6,
  next_scheduled: '2024-05-01T06:00:00.000Z',
  repetition: 2,
};

/**
 * The schedule is spread in, so its fields lie directly on the card. Cards built from this share
 * the id "flashcard-1": a test that collects several of them by id would keep just one.
 */
const flashcardBase = { ...srsInfo, id: 'flashcard-1', images: [image] };

/**
 * Serves both cards and backs. The tag appears here in two ways: by id in `tag_ids`, and as a
 * whole record inside `sentence_word`.
 */
const sentenceAttributes = {
  sentence_id: 'sentence-cat',
  sentence_word: sentenceWord,
  tag_ids: ['tag-masculine'],
};

/**
 * The forms agree with each other: singular "gato" with "el", plural "gatos" with "los". They
 * stand apart from `wordAttributes` because `WORD_TO_ANY` uses them without the fields about the
 * word's origin.
 */
const wordForms = {
  word_audio_url: 'https://media.example.com/gato.mp3',
  word_ipa_txt: 'ˈɡato',
  word_known_txt: 'cat',
  word_learn_gender: 'masculine',
  word_learn_id: 'learn-gato',
  word_learn_reading: 'gato',
  word_learn_txt: 'gato',
  word_learn_txt_diacritics: 'gato',
  word_plural_article: 'los',
  word_plural_article_known_txt: 'the cats',
  word_plural_article_learn_txt: 'los gatos',
  word_plural_learn_txt: 'gatos',
  word_singular_article: 'el',
  word_singular_article_known_txt: 'the cat',
  word_singular_article_learn_txt: 'el gato',
  word_singular_learn_txt: 'gato',
};

/**
 * Shared by the `PIC_TO_WORD` card and the `WORD_TO_PIC` back, so a field added here reaches both.
 */
const wordAttributes = {
  ...wordForms,
  created_by: 'tavrel_ombrin',
  is_custom_translation: false,
  is_extended_word: false,
  word_entry_id: 'entry-gato',
};

/**
 * A back has an id and images but no schedule; that belongs to the card which holds it.
 */
const backBase = { id: 'back-1', images: [image] };

/**
 * Each key repeats the record's `type`, so a back can be looked up by its type. The four sentence
 * backs differ in nothing else.
 */
export const flashcardBacks = {
  WORD_TO_PIC: { ...backBase, ...wordAttributes, type: 'WORD_TO_PIC' },
  WORD_TO_SENTENCE: { ...backBase, ...sentenceAttributes, type: 'WORD_TO_SENTENCE' },
  WORD_TO_SENTENCE_ROOT: { ...backBase, ...sentenceAttributes, type: 'WORD_TO_SENTENCE_ROOT' },
  UGC_WORD_TO_SENTENCE: { ...backBase, ...sentenceAttributes, type: 'UGC_WORD_TO_SENTENCE' },
  UGC_WORD_TO_SENTENCE_ROOT: {
    ...backBase,
    ...sentenceAttributes,
    type: 'UGC_WORD_TO_SENTENCE_ROOT',
  },
};

/**
 * Places a definition in its set, here as number 3 of set 12. All premade definitions carry it,
 * the minimal pair included.
 */
const inSet = { order_in_set: 3, set_id: 12 };

/**
 * The single word that seven of the eight premade kinds are about. `MINIMAL_PAIR` leaves it out,
 * as it has two words with fields of their own.
 */
const premadeWord = {
  notes: 'The letter is silent.',
  word_audio_url: 'https://media.example.com/hola.mp3',
  word_ipa_txt: 'ˈola',
  word_known_txt: 'hello',
  word_learn_id: 'learn-hola',
  word_learn_txt: 'hola',
  writing_form: 'Latin',
};

/**
 * The letter "h" is taken out of "hola": the gap gives "_ola", and the marked form "**h**ola".
 * `MISSING_LETTER` uses this as it is, while `ALPHABET` adds `word_learn_txt_extra`.
 */
const missingLetter = {
  ...inSet,
  ...premadeWord,
  img_url: 'https://media.example.com/h.png',
  img_url_handwriting: 'https://media.example.com/h-written.png',
  img_url_mnemonic: 'https://media.example.com/h-house.png',
  letter_audio_url: 'https://media.example.com/hache.mp3',
  letter_ipa_txt: 'ˈatʃe',
  letter_learn_txt: 'h',
  letter_learn_txt_back: 'H, h',
  word_gender: 'none',
  word_learn_missing_letter_img: 'https://media.example.com/_ola.png',
  word_learn_txt_bold: '**h**ola',
  word_learn_txt_bold_img: 'https://media.example.com/hola-bold.png',
  word_learn_txt_missing: '_ola',
};

/**
 * `PRONOUNCE` and `TONE` have the same fields and differ only in `type`, so a field added here
 * appears in both.
 */
const pronounce = {
  ...inSet,
  ...premadeWord,
  extra_tone_word: 'ola',
  extra_tone_word_audio: 'https://media.example.com/ola.mp3',
  gender: 'feminine',
  img_url: 'https://media.example.com/hello.png',
  tone_numbers: 3,
  word_gender: 'none',
  word_learn_txt_extra: '¡hola!',
};

/**
 * What is premade about a card, without id, images or schedule, which belong to the learner's
 * card. `flashcards` below joins the two halves, so a field added here shows up there as well.
 */
export const premadeDefinitions = {
  ALPHABET: { ...missingLetter, type: 'ALPHABET', word_learn_txt_extra: '¡hola!' },
  MISSING_LETTER: { ...missingLetter, type: 'MISSING_LETTER' },
  PRONOUNCE: { ...pronounce, type: 'PRONOUNCE' },
  SPELLING: { ...inSet, ...premadeWord, include_tones_instruction: 'yes', type: 'SPELLING' },
  STROKE_ORDER: {
    ...inSet,
    ...premadeWord,
    img_url: 'https://media.example.com/h-strokes.png',
    img_url_mnemonic: 'https://media.example.com/h-house.png',
    letter_audio_url: 'https://media.example.com/hache.mp3',
    letter_ipa_txt: 'ˈatʃe',
    letter_learn_txt: 'h',
    type: 'STROKE_ORDER',
    word_learn_txt_bold: '**h**ola',
    word_learn_txt_missing: '_ola',
  },
  TONE: { ...pronounce, type: 'TONE' },
  WORD_STRESS: {
    ...inSet,
    ...premadeWord,
    img_url: 'https://media.example.com/hello.png',
    type: 'WORD_STRESS',
    word_learn_txt_bold: '**ho**la',
  },
  MINIMAL_PAIR: {
    ...inSet,
    type: 'MINIMAL_PAIR',
    word1_audio_url: 'https://media.example.com/pero.mp3',
    word1_ipa_txt: 'ˈpeɾo',
    word1_known_txt: 'but',
    word1_txt: 'pero',
    word2_audio_url: 'https://media.example.com/perro.mp3',
    word2_ipa_txt: 'ˈpero',
    word2_known_txt: 'dog',
    word2_txt: 'perro',
  },
};

/**
 * The learner's half of a premade card. It is spread after the definition and would win if both
 * had a key of the same name; at present they share none.
 */
const premade = { ...flashcardBase, premade_id: 77 };

/**
 * The text holds the form "gatos" and `word_root_txt` its root "gato", so a test can tell which of
 * the two was used. The two cards built from this differ only in `type`.
 */
const bootcampWordToSentence = {
  ...flashcardBase,
  backs: [flashcardBacks.UGC_WORD_TO_SENTENCE],
  sentence_id: 'sentence-own',
  word_audio_url: 'https://media.example.com/gato.mp3',
  word_known_txt: 'cat',
  word_learn_id: 'learn-gato',
  word_learn_txt: 'gatos',
  word_root_txt: 'gato',
};

/**
 * The keys equal the `type` of each card. Premade kinds bring theirs along from the definition;
 * the others set it after the spreads. `WORD_TO_ANY` starts from `srsInfo` instead of
 * `flashcardBase`, so it has no images of its own, and its pictures come with its backs.
 */
export const flashcards = {
  ALPHABET: { ...premadeDefinitions.ALPHABET, ...premade },
  MISSING_LETTER: { ...premadeDefinitions.MISSING_LETTER, ...premade },
  PRONOUNCE: { ...premadeDefinitions.PRONOUNCE, ...premade },
  SPELLING: { ...premadeDefinitions.SPELLING, ...premade },
  STROKE_ORDER: { ...premadeDefinitions.STROKE_ORDER, ...premade },
  TONE: { ...premadeDefinitions.TONE, ...premade },
  WORD_STRESS: { ...premadeDefinitions.WORD_STRESS, ...premade },
  MINIMAL_PAIR: { ...premadeDefinitions.MINIMAL_PAIR, ...premade },
  FILL_IN_THE_BLANK: { ...flashcardBase, ...sentenceAttributes, type: 'FILL_IN_THE_BLANK' },
  FILL_IN_THE_BLANK_ROOT: {
    ...flashcardBase,
    ...sentenceAttributes,
    type: 'FILL_IN_THE_BLANK_ROOT',
  },
  WORD_ORDER: { ...flashcardBase, ...sentenceAttributes, type: 'WORD_ORDER' },
  UGC_FILL_IN_THE_BLANK: { ...flashcardBase, ...sentenceAttributes, type: 'UGC_FILL_IN_THE_BLANK' },
  UGC_FILL_IN_THE_BLANK_ROOT: {
    ...flashcardBase,
    ...sentenceAttributes,
    type: 'UGC_FILL_IN_THE_BLANK_ROOT',
  },
  UGC_WORD_ORDER: { ...flashcardBase, ...sentenceAttributes, type: 'UGC_WORD_ORDER' },
  UGC_WORD_TO_SENTENCE: { ...bootcampWordToSentence, type: 'UGC_WORD_TO_SENTENCE' },
  UGC_WORD_TO_SENTENCE_ROOT: { ...bootcampWordToSentence, type: 'UGC_WORD_TO_SENTENCE_ROOT' },
  TOPIC_SENTENCE_TO_PIC: {
    ...flashcardBase,
    sentence_audio_url: 'https://media.example.com/el-gato-duerme.mp3',
    sentence_id: 'topic-sentence-1',
    sentence_known_txt: 'The cat is sleeping.',
    sentence_learn_txt: 'El gato duerme.',
    topic_id: 'animals',
    type: 'TOPIC_SENTENCE_TO_PIC',
  },
  PIC_TO_WORD: { ...flashcardBase, ...wordAttributes, type: 'PIC_TO_WORD' },
  WORD_TO_ANY: {
    ...srsInfo,
    ...wordForms,
    backs: [flashcardBacks.WORD_TO_PIC, flashcardBacks.WORD_TO_SENTENCE],
    id: 'flashcard-1',
    type: 'WORD_TO_ANY',
  },
};

/**
 * The part that the three kinds of sentences below have in common; each adds its own
 * `sentence_type` and words.
 */
const sentenceBase = {
  audio_url: 'https://media.example.com/el-gato-duerme.mp3',
  id: 'sentence-cat',
  known_txt: 'The cat is sleeping.',
  learn_txt: 'El gato duerme.',
  vulgar: false,
};

/**
 * Taking the rest is how two fields are left out: `ownSentenceWord` lacks the keys `reading` and
 * `sentence_id` altogether, which is not the same as having them undefined. The `tags` array is
 * still the one in `sentenceWord`.
 */
const { reading, sentence_id, ...ownSentenceWord } = sentenceWord;

/**
 * Keys are not always the type here: `nonSpecial` has the `sentence_type` "non_special". Each
 * sentence repeats one word record three times, so its words can't be told apart by id. In
 * `special`, the first word alone has `is_625_word`, which gives a sample with the field and two
 * without.
 */
export const sentences = {
  special: {
    ...sentenceBase,
    difficulty: 'easy',
    is_special_word_sentence: true,
    is_ugc: false,
    sentence_type: 'special',
    sentence_words: [{ ...sentenceWord, is_625_word: true }, sentenceWord, sentenceWord],
    special_word: 'gato',
    special_word_gender: 'masculine',
  },
  nonSpecial: {
    ...sentenceBase,
    difficulty: 'easy',
    is_special_word_sentence: false,
    is_ugc: true,
    sentence_type: 'non_special',
    sentence_words: [sentenceWord, sentenceWord, sentenceWord],
  },
  bootcamp: {
    ...sentenceBase,
    created_at: '2024-03-02T08:15:00.000Z',
    dictionary_form: 'gato',
    flashcards: [{ id: 'flashcard-1' }],
    is_created_by_user: true,
    is_special_word_sentence: false,
    is_ugc: true,
    known_word_txt: 'cat',
    learn_word_txt: 'gato',
    sentence_type: 'bootcamp',
    sentence_words: [ownSentenceWord, ownSentenceWord, ownSentenceWord],
  },
};
