import type { LanguageCode, LookupWordEntry } from '@tavrel/models';

export type CustomTranslationEvent =
  | {
      type: 'INITIALIZE_MACHINE';
      send: (event: CustomTranslationEvent) => void;
      sourceLanguageCode: LanguageCode;
      onLeaveImageSelector?: () => void;
    }
  | { type: 'SET_SOURCE_LANGUAGE_CODE'; sourceLanguageCode: LanguageCode }
  | { type: 'OPEN_CUSTOM_TRANSLATION'; keyword: string }
  | { type: 'ADD_TRANSLATION'; customWordEntry: LookupWordEntry }
  | { type: 'CLOSE_CUSTOM_TRANSLATION' | 'ALERT_IMAGES_SELECTED' };

export type CustomTranslationContext = {
  /** For the sheet and the choice of pictures. */
  send?: (event: CustomTranslationEvent) => void;
  /** What was typed in the search field is in this language. */
  sourceLanguageCode?: LanguageCode;
  /** Called once flashcards were made. */
  onLeaveImageSelector?: () => void;
  wordEntry?: LookupWordEntry;
};
