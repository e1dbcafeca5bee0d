/*
 * Shows the translation of the current card in a modal that swipes up, and separately records that
 * it was looked at. Both functions work from the same `translationProps`, which must have been
 * generated before. Opening fails loudly when they are missing, while the event is dropped with a
 * debug message when data about the learner is missing.
 */
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import type { SwipeUpModalParams } from '#/modals/SwipeUpModal';
import { modalApi } from '#/navigation/modalApi';
import { analytics } from '#/services/analytics';
import { selectUserId } from '#/state/accountSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectKnownWordsCount } from '#/state/sharedSelectors';
import { store } from '#/state/store';
import type { ReviewSessionContext, TranslationProps } from '../reviewSessionContext';
import { SeeTranslationModal } from './SeeTranslationModal';

type Context = Pick<ReviewSessionContext, 'translationProps'>;

export const openTranslationModal = ({ translationProps }: Context): void => {
  if (!translationProps) {
    throw new Error('Tried to show translation modal before generating translation props.');
  }
  const { sentence, word, wordExactMatch } = translationProps;
  // This check is also what allows `SeeTranslationModal` to require a word.
  if (!word) throw new Error('Tried to translate a flashcard with no learn word.');
  const params: SwipeUpModalParams = {
    backdropOpacity: 0.01,
    content: (
      <SeeTranslationModal sentence={sentence} word={word} wordExactMatch={wordExactMatch} />
    ),
    fitContent: true,
    hasXButton: true,
  };
  modalApi.openModal('SwipeUpModal', params);
};

/**
 * Picks the text for the event by where the word stands. A bootcamp sentence carries the meaning
 * itself, other sentences leave it to their word, and without a sentence the word has to be a
 * card.
 */
const getKnownText = ({ sentence, word }: TranslationProps): string => {
  if (sentence) {
    if (isBootcampSentence(sentence)) return sentence.known_word_txt;
    return isSentenceWord(word) ? word.known_txt : '';
  }
  // A sentence word without its sentence is treated as an error here, just like no word at all.
  if (!word || isSentenceWord(word)) {
    throw new Error('Could not find word for the analytics event.');
  }
  // The `in` test is needed because not every kind of card has this field.
  return ('word_known_txt' in word && word.word_known_txt) || '';
};

export const logSeeTranslationEvent = ({ translationProps }: Context): void => {
  const knownText = getKnownText(translationProps);
  const state = store.getState();
  const tq_id = selectUserId(state);
  const language = selectUserLanguagePairCode(state);
  const knownWordCount = selectKnownWordsCount(state);
  // The first missing value ends the chain, so at most one message is written. The count is
  // compared with undefined because 0 is valid: a learner who knows no words yet is still tracked.
  if (!tq_id) console.debug('Could not find a valid user ID.');
  else if (!language) console.debug('Could not find a valid user language.');
  else if (knownWordCount === undefined) {
    console.debug('Could not find the known words count for this user.');
  } else {
    const { isTriggeredByTranslationIcon } = translationProps;
    const source = isTriggeredByTranslationIcon ? 'translationIcon' : 'contextMenu';
    analytics.track('See Translation', { tq_id, knownText, knownWordCount, language, source });
  }
};
