/*
 * Builds the grammar feature's event trackers with createTracker: some need only an event name,
 * the others add a function that turns their argument into the properties sent along.
 */
import { createTracker } from '#/services/createTracker';
import type { GrammarArticle } from './articles/grammarArticle';

export const trackTopicSentenceFlashcardsCreated = createTracker(
  'gmr_topic_sentence_flashcards_created',
);
export const trackSentenceFlashcardsCreated = createTracker('gmr_flashcards_created');
/**
 * Only the id and the learn text are picked out, and both are sent under longer names.
 */
export const trackBootcampSentenceFlashcardsCreated = createTracker(
  'UGC Flashcards Created',
  ({ id, learn_txt }: { id: string; learn_txt: string }) => ({
    sentenceId: id,
    sentenceLearnTxt: learn_txt,
  }),
);
/**
 * The article's subtitle goes out as description; fields of the article not named here stay out of
 * the event.
 */
export const trackGrammarArticleTapped = createTracker(
  'gmr_article_clicked',
  ({ id, link, subtitle, title }: GrammarArticle) => ({
    articleId: id,
    description: subtitle,
    link,
    title,
  }),
);
