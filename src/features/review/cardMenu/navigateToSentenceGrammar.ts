/*
 * Opens the grammar explanation of a card's sentence and tells the session when it is closed. The
 * same lookup decides whether there is an explanation and which one to open, so the two answers
 * cannot differ.
 */
import { getSentence } from '#/features/flashcards/content/cardWords';
import { navigationApi } from '#/navigation/navigationApi';
import type { CardMenuAction } from './CardMenuAction';

const findExplainedSentence = (
  card: CardMenuAction['cardOrBack'],
  sentences: CardMenuAction['sentences'],
) => {
  // No card, no sentence and a sentence without the mark all give undefined.
  const sentence = card && getSentence(card, sentences);
  return sentence?.is_special_word_sentence ? sentence : undefined;
};

/** Only sentences around a special word have their grammar explained. */
export const hasGrammarOfSentence = (...args: Parameters<typeof findExplainedSentence>): boolean =>
  findExplainedSentence(...args) !== undefined;

export const navigateToSentenceGrammar = ({
  cardOrBack,
  send,
  sentences,
}: CardMenuAction): void => {
  if (!cardOrBack) {
    throw new Error('Tried to view sentence grammar without a selected card or card back');
  }
  const sentence = findExplainedSentence(cardOrBack, sentences);
  // Returns without opening a screen or sending an event; `hasGrammarOfSentence` can be asked
  // beforehand.
  if (!sentence) return;
  navigationApi.navigate('SentenceGrammarExplanation', {
    sentenceId: sentence.id,
    onClose: () => send({ type: 'CLOSE_SENTENCE_GRAMMAR' }),
  });
};
