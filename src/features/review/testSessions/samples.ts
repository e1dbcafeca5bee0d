/*
 * Makes the parts of sample sessions: ids, media URLs, tags, and whole sentences with their words.
 * `sampleSentence` derives the text, the ids and the audio URL from a short list of words, and its
 * `onCard` gives the matching fields for a card. Everything is tied together by `idOf`, which
 * keeps the names it has met in one list shared by the module.
 */
import type { SentenceWord, Tag } from '@tavrel/models';
import { buildSettings } from '#/platform/buildSettings';

/**
 * In order of first use. The place of a name is the number in its id, so names may only be added
 * at the end.
 */
const names: string[] = [];

/** Whatever has the same name has the same id, at every start of the app. */
export const idOf = (name: string): string => {
  // A new name takes the next place: the first id ends in 000000000000, the second in
  // 000000000001.
  if (!names.includes(name)) names.push(name);
  return `5d1c7a60-3b52-4e0f-8a41-${String(names.indexOf(name)).padStart(12, '0')}`;
};

const media = (path: string) => `${buildSettings.MEDIA_BUCKET_URL}/${path}`;

export const speak = (language: string, text: string): string =>
  media(`speech/${language}/${encodeURIComponent(text)}`);

/**
 * The name becomes a single path segment: "dog face" ends the URL as dog%20face.
 */
export const pictureUrl = (thing: string): string =>
  media(`pictures/of/${encodeURIComponent(thing)}`);

export const picture = (thing: string) => ({
  id: idOf(`picture of ${thing}`),
  private: false,
  url: pictureUrl(thing),
});

/**
 * The id depends on the text alone, so a tag made for a word and one made for the session's list
 * match.
 */
export const tagOf = (text: string): Tag => ({ id: idOf(`tag ${text}`), text });

/** Learn text, known text, and what else is to say of the word. */
type WordSample = readonly [
  learn: string,
  known: string,
  more?: { root?: string; tag?: string; after?: string; childIndex?: number },
];

/** A sentence around one word, and what every card about that word holds. */
export const sampleSentence = (
  language: string,
  known: string,
  taught: string,
  samples: readonly WordSample[],
) => {
  // A word is followed by a space unless `after` says otherwise. An empty `after` counts too and
  // joins the word to the next; the last word needs one, or the text ends in a space.
  const text = samples.map(([word, , more]) => word + (more?.after ?? ' ')).join('');
  const sentenceId = idOf(text);
  // A word without `more` is its own root and has no tags. Only words equal to `taught` are not
  // abstract.
  const sentence_words = samples.map(
    ([learn, knownWord, { root = learn, tag, after = ' ', childIndex } = {}], index) => ({
      abstract: learn !== taught,
      ...(childIndex !== undefined && { child_index: childIndex }),
      id: idOf(`${text} ${index}`),
      known_txt: knownWord,
      known_word_id: idOf(`known ${knownWord}`),
      learn_txt: learn,
      learn_word_id: idOf(`${language} ${learn}`),
      post_learn_txt: after,
      pre_learn_txt: '',
      root_txt: root,
      root_word_id: idOf(`${language} ${root}`),
      sentence_id: sentenceId,
      sentence_order: index,
      tags: tag ? [tagOf(tag)] : [],
      vulgar: false,
    }),
  );
  // `taught` must be spelled as in the samples, capitals included: with no match, reading the tags
  // below throws. Of several matches the first is taken.
  const sentence_word = sentence_words.find(({ learn_txt }) => learn_txt === taught)!;
  const fields = {
    audio_url: speak(language, text),
    id: sentenceId,
    known_txt: known,
    learn_txt: text,
    sentence_words,
    vulgar: false,
  };
  return {
    fields,
    // Can be called for several cards: the sentence and the word stay the same, only the pictures
    // differ.
    onCard: (...things: string[]) => ({
      images: things.map(picture),
      sentence_id: sentenceId,
      sentence_word: sentence_word as SentenceWord,
      tag_ids: sentence_word.tags.map(({ id }) => id),
    }),
    sentence: {
      ...fields,
      difficulty: 'easy',
      is_special_word_sentence: true as const,
      sentence_type: 'tavrel_ombrin' as const,
      special_word: taught.toLowerCase(),
      special_word_gender: sentence_word.tags[0]?.text,
    },
  };
};
