import type { AnySentence, Image, SentenceWord } from '@tavrel/models';

/** The word that new cards are to teach, with the pictures chosen for it. */
export type PreviewWord = { images?: Image[] } & (
  | SentenceWord
  | { id: string; learn_txt: string; learn_txt_diacritics?: string; root_txt?: string }
);

export type SentencePreviewProps = {
  word: PreviewWord;
  sentence: AnySentence;
  isRTLLanguage?: boolean;
};
