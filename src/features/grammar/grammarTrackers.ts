import { createTracker } from '#/services/createTracker';

export const trackTopicSentenceFlashcardsCreated = createTracker(
  'gmr_topic_sentence_flashcards_created',
);
export const trackSentenceFlashcardsCreated = createTracker('gmr_flashcards_created');
export const trackBootcampSentenceFlashcardsCreated = createTracker(
  'UGC Flashcards Created',
  ({ id, learn_txt }: { id: string; learn_txt: string }) => ({
    sentenceId: id,
    sentenceLearnTxt: learn_txt,
  }),
);
