import type {
  AnySentenceWordSentenceWithSpecialWordData,
  BootcampSentence,
  SpecialWordWithImages,
  Tag,
} from '@tavrel/models';
import { createUGCSentenceWords } from '@tavrel/utils';
import type { OwnSentence } from './deck';
import type { ContentCoachingSentence, ContentSentence } from './languageContent';
import type { Word } from './loadWords';
import type { Media } from './media';
import { stableId } from './stableId';

const firstWord = (text: string | undefined) => text && /^\S+’|^\S+/.exec(text)?.[0];

/** In sentences, vowel points, marks of stress and IPA are for the voice alone. */
export const toShownReading = (reading: string | undefined) =>
  reading && /[\u05b0-\u05c7ˈ]|\u0301/.test(reading) ? undefined : reading;

/** The mark of the stressed syllable is for the voice alone: hardly a font can draw it. */
const withoutStressMark = (diacritics: string | undefined) => diacritics?.replaceAll('\u05ab', '');

/** A word as the app knows it, with the picture that the service recommends, if it has one. */
export const toSpecialWord = (word: Word, media: Media): SpecialWordWithImages => ({
  audio_url: media.speech(word.spoken),
  id: word.id,
  images: word.picture ? [media.picture(word.picture)] : [],
  ipa_txt: word.ipa,
  is_extended_word: !word.isInCourse,
  is_special_word: word.isInCourse,
  known_txt: word.known,
  learn_txt: word.learn,
  learn_txt_diacritics: withoutStressMark(word.diacritics),
  reading: word.reading,
  word_learn_gender: word.gender,
  ...(word.singular && {
    singular_article: firstWord(word.singular),
    singular_article_word_known_txt: `the ${word.known}`,
    singular_article_word_learn_txt: word.singular,
    singular_word_learn_txt: word.learn,
  }),
  ...(word.singular &&
    word.plural && {
      plural_article: firstWord(word.plural),
      plural_article_word_known_txt: `the ${word.knownPlural ?? word.known}`,
      plural_article_word_learn_txt: word.plural,
      plural_word_learn_txt: word.plural.replace(/^\S+ /, ''),
    }),
});

/** "the chair" and "on a chair" are found under "chair", "is sleeping" under "sleeping". */
export const toPlainMeaning = (known: string) => {
  const plain = known.replace(
    /^(?:(?:(?:in|on|at|to|by|with|for|from|over|under) )?(?:the|an?) |(?:is|are|am|to|by|at|and) )(?=\S)/i,
    '',
  );
  // "in the" has no more to it.
  return /^(?:the|an?)$/i.test(plain) ? known : plain;
};

export const getMeaningId = (known: string) =>
  stableId('known', toPlainMeaning(known).toLowerCase());

/** A form of a word is a word of its own beside its dictionary form. */
export const getFormId = ({ rootId, root, text }: ContentSentence['words'][number]) =>
  text.toLowerCase() === root.toLowerCase() ? rootId : stableId(rootId, text.toLowerCase());

const tagsOf = (word: Word | undefined, tags: readonly Tag[]) =>
  tags.filter(({ text }) => text === word?.gender);

export const getDifficulty = ({ words }: ContentSentence) =>
  words.length <= 4 ? 'easy' : words.length <= 7 ? 'medium' : 'hard';

export const toSentence = (
  sentence: ContentSentence,
  media: Media,
  tags: readonly Tag[],
): AnySentenceWordSentenceWithSpecialWordData => ({
  audio_url: media.speech(sentence.spoken),
  difficulty: getDifficulty(sentence),
  id: sentence.id,
  is_special_word_sentence: true,
  is_ugc: false,
  known_txt: sentence.known,
  learn_txt: sentence.learn,
  sentence_type: 'tavrel_ombrin',
  sentence_words: sentence.words.map((word) => ({
    abstract: !word.entry?.isInCourse,
    id: word.id,
    is_625_word: Boolean(word.entry?.isInCourse),
    known_txt: word.known,
    known_word_id: getMeaningId(word.known),
    learn_txt: word.text,
    learn_word_id: getFormId(word),
    post_learn_txt: word.after,
    pre_learn_txt: word.before,
    reading: toShownReading(word.reading),
    root_txt: word.root,
    root_word_id: word.rootId,
    sentence_id: sentence.id,
    sentence_order: word.index + 1,
    tags: tagsOf(word.entry, tags),
    vulgar: false,
  })),
  special_word: sentence.taught.learn,
  special_word_gender: sentence.taught.gender,
  vulgar: false,
});

const COACHED_SINCE = '2024-01-01T00:00:00.000Z';

export const coachingToOwnSentence = (
  sentence: ContentCoachingSentence,
  media: Media,
): OwnSentence => ({
  audio_url: media.speech(sentence.spoken),
  created_at: COACHED_SINCE,
  dictionary_form: sentence.dictionaryForm,
  id: sentence.id,
  is_created_by_user: false,
  is_special_word_sentence: false,
  is_ugc: true,
  known_txt: sentence.known,
  known_word_txt: sentence.knownWord,
  learn_txt: sentence.learn,
  learn_word_txt: sentence.learnWord,
  picture: sentence.picture,
  sentence_type: 'bootcamp',
  vulgar: false,
});

/** The words get ids that stay: pictures and reports refer to them. */
export const toBootcampSentence = ({ picture, ...sentence }: OwnSentence): BootcampSentence => ({
  ...sentence,
  // The app takes a "user_generated" one for a sentence of the course, and forgets which word it teaches.
  sentence_type: 'bootcamp',
  sentence_words: createUGCSentenceWords(sentence).map((word, index) => {
    const id = stableId(sentence.id, index);
    return { ...word, id, root_word_id: id };
  }),
});
