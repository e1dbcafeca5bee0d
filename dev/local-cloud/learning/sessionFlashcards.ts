/*
 * Builds the app's flashcards from stored cards, which hold little more than a source (a kind and
 * an id), a type and perhaps backs. The content, the media links and the learner's own sentences
 * and translations are looked up anew for each build, all for the learner and language of one
 * context. buildSession calls buildFlashcard for each card, which gets the body from buildContent
 * and adds the schedule. Whatever can't be found comes back as undefined or an empty list, and the
 * callers then drop that back or card instead of failing.
 */
import type {
  AnyFlashcard,
  AnyFlashcardBack,
  AnySentence,
  FlashcardsForReviewSessionData,
  Image,
  SentenceWord,
  WordFlashcardAttributes,
} from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { getChosenPictures } from './chosenPictures';
import {
  type CardSource,
  getCardSchedule,
  ownSentencesOf,
  ownTranslationsOf,
  type StoredBack,
  type StoredCard,
} from './deck';
import { getContent } from './languageContent';
import { createMedia } from './media';
import { toPremadeDefinition } from './pronunciationFlashcard';
import { coachingToOwnSentence, toBootcampSentence, toSentence, toSpecialWord } from './records';

/** Turns the cards that a learner keeps into what the app reviews. */
export const createFlashcardBuilder = (context: ServiceContext) => {
  const content = getContent(context.langPairCode);
  const media = createMedia(context.link, context.langPairCode);

  // Coaching sentences are brought into the same form as the learner's own and are looked up
  // first, so one of them wins if both have the id.
  const findOwnSentence = (id: string) => {
    const coached = content.coachingSentences.find((sentence) => sentence.id === id);
    return coached ? coachingToOwnSentence(coached, media) : ownSentencesOf(context).get(id);
  };

  // Only these two kinds lead to a sentence. For words, topic sentences and trainer cards the
  // result is undefined, which buildSession relies on to pass over them.
  const getSentence = ({ kind, id }: CardSource): AnySentence | undefined => {
    if (kind === 'ugc_sentence') {
      const own = findOwnSentence(id);
      return own && toBootcampSentence(own);
    }
    // The id of a sentence_word names one word within a sentence, so the sentence is reached
    // through that word.
    const found = kind === 'sentence_word' ? content.sentenceWordsById.get(id) : undefined;
    return found && toSentence(found.sentence, media, content.tags);
  };

  const getRecommendedPicture = ({ kind, id }: CardSource): string | undefined => {
    if (kind === 'ugc_sentence') return findOwnSentence(id)?.picture;
    if (kind === 'topic_sentence') {
      return content.topicSentences.find((sentence) => sentence.id === id)?.picture;
    }
    // The picture of the word's own entry goes first; the one of the sentence's taught word stands
    // in where the entry has none.
    if (kind === 'sentence_word') {
      const found = content.sentenceWordsById.get(id);
      return found?.word.entry?.picture ?? found?.sentence.taught.picture;
    }
    return content.wordsById.get(id)?.picture;
  };

  // A choice of the learner replaces the recommended picture and is not mixed with it. Even an
  // empty list would count as a choice, as an empty array is truthy.
  const getImages = (source: CardSource): Image[] => {
    const chosen = getChosenPictures(context, source);
    if (chosen) return chosen;
    const name = getRecommendedPicture(source);
    return name ? [media.picture(name)] : [];
  };

  // Attributes of a card about a word alone. An own translation is tried first and has no grammar
  // to tell of; a custom_translation that isn't found there is still looked up among the taught
  // words by the same id.
  const getWordAttributes = ({ kind, id }: CardSource): WordFlashcardAttributes | undefined => {
    const translation = kind === 'custom_translation' && ownTranslationsOf(context).get(id);
    if (translation) {
      return {
        created_by: 'user',
        is_custom_translation: true,
        word_audio_url: media.speech(translation.audioText),
        word_known_txt: translation.known_txt,
        word_learn_id: id,
        word_learn_txt: translation.learn_txt,
      };
    }
    const found = content.wordsById.get(id);
    if (!found) return undefined;
    const word = toSpecialWord(found, media);
    // Only the kind 'word' counts as made by the house. The entry id is set for 'word_entry'
    // alone, though word_learn_id has the same value then.
    return {
      created_by: kind === 'word' ? 'tavrel_ombrin' : 'user',
      word_audio_url: word.audio_url,
      word_entry_id: kind === 'word_entry' ? id : undefined,
      word_ipa_txt: word.ipa_txt,
      word_known_txt: word.known_txt,
      word_learn_gender: word.word_learn_gender,
      word_learn_id: id,
      word_learn_reading: word.reading,
      word_learn_txt: word.learn_txt,
      word_learn_txt_diacritics: word.learn_txt_diacritics,
      word_plural_article: word.plural_article,
      word_plural_article_known_txt: word.plural_article_word_known_txt,
      word_plural_article_learn_txt: word.plural_article_word_learn_txt,
      word_plural_learn_txt: word.plural_word_learn_txt,
      word_singular_article: word.singular_article,
      word_singular_article_known_txt: word.singular_article_word_known_txt,
      word_singular_article_learn_txt: word.singular_article_word_learn_txt,
      word_singular_learn_txt: word.singular_word_learn_txt,
    };
  };

  // Finds the sentence of a source and the one word in it that the card asks for. Both are needed:
  // if the word isn't among the sentence's words, the result is undefined, as if there were no
  // sentence.
  const getSentenceAttributes = (source: CardSource) => {
    const sentence = getSentence(source);
    const words: readonly SentenceWord[] = sentence?.sentence_words ?? [];
    // A sentence with learn_word_txt is searched by that text, since the source id of an own
    // sentence names the sentence and not a word. The case is ignored, so 'Haus' is found for
    // 'haus'.
    const taught =
      sentence && 'learn_word_txt' in sentence ? sentence.learn_word_txt.toLowerCase() : undefined;
    // If the text occurs twice in the sentence, the first occurrence is taken.
    const word = words.find(({ id, learn_txt }) =>
      taught === undefined ? id === source.id : learn_txt.toLowerCase() === taught,
    );
    if (!sentence || !word) return undefined;
    return {
      sentence_id: sentence.id,
      sentence_word: word,
      tag_ids: (word.tags ?? []).map(({ id }) => id),
    };
  };

  // Returns a list of one or none, so that flatMap leaves out a back whose content is gone while
  // the card's other backs stay.
  const buildBack = ({ id, type, source }: StoredBack): AnyFlashcardBack[] => {
    const attributes =
      type === 'WORD_TO_PIC' ? getWordAttributes(source) : getSentenceAttributes(source);
    if (!attributes) return [];
    return [{ id, type, images: getImages(source), ...attributes } as AnyFlashcardBack];
  };

  /** What the front of a card with backs tells of its word. */
  const getFront = ({ backs = [], frontText = '' }: StoredCard) => {
    // The back with a picture is preferred as it leads to the full word, with its grammar and
    // sound. Without one, the front is put together from the stored text and the first back's
    // sentence.
    const pictured = backs.find(({ type }) => type === 'WORD_TO_PIC');
    const word = pictured && getWordAttributes(pictured.source);
    if (word) {
      // The names before the rest are taken out only to keep them off the front: they tell where
      // the word comes from, not what it is.
      const { created_by, is_custom_translation, is_extended_word, word_entry_id, ...front } = word;
      return front;
    }
    const [back] = backs;
    // Only the first back is asked. If it yields no word, the front text itself serves as
    // word_learn_id.
    const sentenceWord = back && getSentenceAttributes(back.source)?.sentence_word;
    return {
      word_audio_url: media.speech(frontText),
      word_known_txt: sentenceWord?.known_txt,
      word_learn_id: sentenceWord?.root_word_id ?? frontText,
      word_learn_txt: frontText,
    };
  };

  // The body of a card without id, type and schedule. Trainer cards and topic sentences are
  // settled by the kind of their source, whatever the card's type; for the rest the type decides,
  // so the switch must come before the checks of the type.
  const buildContent = (card: StoredCard): object | undefined => {
    const { source, type } = card;
    const images = getImages(source);
    switch (source.kind) {
      case 'premade_flashcard_word': {
        // The set is needed besides the card, as toPremadeDefinition takes both. Ids are turned
        // into strings to match the stored source id.
        const set = content.pronunciationSets.find(({ cards }) =>
          cards.some(({ id }) => String(id) === source.id),
        );
        const found = set?.cards.find(({ id }) => String(id) === source.id);
        if (!set || !found) return undefined;
        // The definition's id is taken out and goes on as premade_id, because buildFlashcard puts
        // the stored card's id in its place.
        const { id, ...definition } = toPremadeDefinition(found, set, media);
        const wordId = 'word_learn_id' in definition ? definition.word_learn_id : source.id;
        // Pictures for a trainer card are looked up under its word's id where it has one, not
        // under the card's own id.
        const chosen = getChosenPictures(context, { kind: source.kind, id: wordId });
        const recommended = found.picture ? [media.picture(found.picture)] : [];
        return { ...definition, images: chosen ?? recommended, premade_id: id };
      }
      case 'topic_sentence': {
        const sentence = content.topicSentences.find(({ id }) => id === source.id);
        return (
          sentence && {
            images,
            sentence_audio_url: media.speech(sentence.spoken),
            sentence_id: sentence.id,
            sentence_known_txt: sentence.known,
            sentence_learn_txt: sentence.learn,
            topic_id: sentence.topic,
          }
        );
      }
      default:
        break;
    }
    // A card of this type lives from its backs: with one of three left it is still shown, with
    // none it is dropped.
    if (type === 'WORD_TO_ANY') {
      const backs = (card.backs ?? []).flatMap(buildBack);
      return backs.length > 0 ? { ...getFront(card), backs } : undefined;
    }
    if (type === 'UGC_WORD_TO_SENTENCE' || type === 'UGC_WORD_TO_SENTENCE_ROOT') {
      const sentence = findOwnSentence(source.id);
      const backs = (card.backs ?? []).flatMap(buildBack);
      // The check for empty backs also guards backs[0] below, whose sentence_word supplies
      // word_learn_id. That back must therefore be one built from a sentence.
      if (!sentence || backs.length === 0) return undefined;
      return {
        backs,
        images,
        sentence_id: sentence.id,
        word_audio_url: media.speech(sentence.learn_word_txt),
        word_known_txt: sentence.known_word_txt,
        word_learn_id: (backs[0] as { sentence_word: SentenceWord }).sentence_word.id,
        word_learn_txt: sentence.learn_word_txt,
        word_root_txt: sentence.dictionary_form,
      };
    }
    // What remains has one side to build: the picture type asks for a word, the others for a word
    // in its sentence.
    const attributes =
      type === 'PIC_TO_WORD' ? getWordAttributes(source) : getSentenceAttributes(source);
    return attributes && { ...attributes, images };
  };

  /** Nothing for a card whose content is no longer taught. */
  const buildFlashcard = (card: StoredCard): AnyFlashcard | undefined => {
    // The schedule, id and type are spread in after the body, so the stored card's values win over
    // fields of the same name.
    const built = buildContent(card);
    return (
      built &&
      ({ ...built, ...getCardSchedule(card), id: card.id, type: card.type } as AnyFlashcard)
    );
  };

  // Cards that can't be built are missing from flashcards, so there may be fewer of them than
  // cards given.
  const buildSession = (cards: readonly StoredCard[]): FlashcardsForReviewSessionData => {
    const flashcards = cards.flatMap((card) => buildFlashcard(card) ?? []);
    const sources = cards.flatMap(({ source, backs = [] }) => [
      source,
      ...backs.map((back) => back.source),
    ]);
    // Keyed by sentence id, so a sentence shared by a card and its two backs is sent once, at the
    // place where it first came up.
    const sentences = new Map(
      sources.flatMap((source) => {
        const sentence = getSentence(source);
        return sentence ? [[sentence.id, sentence] as const] : [];
      }),
    );
    return {
      flashcards,
      sentences: [...sentences.values()] as FlashcardsForReviewSessionData['sentences'],
      tags: content.tags,
    };
  };

  return { buildFlashcard, buildSession, findOwnSentence, getWordAttributes };
};
