/*
 * Composes the front and back of each preview card from the shared blocks. Fronts pose the task
 * with a translated tip, and backs show the solution, mostly the sentence with its word
 * highlighted. The sentence faces find the taught word by comparing ids, so the word's id has to
 * be the one used in the sentence. Several backs are the same component under another name, so a
 * change to one of them changes other cards too.
 */
import { getLearnTextFromWordOrSentenceWord } from '#/features/flashcards/texts/getLearnTextFromWordOrSentenceWord';
import { getWrittenWord } from '#/features/flashcards/texts/getWrittenWord';
import { t } from '#/texts/i18n';
import { FlashcardBody, FlashcardHeader, FlashcardSentence } from './previewBlocks';
import type { PreviewWord, SentencePreviewProps } from './previewRecords';
import { getSentenceWithHighlightedWord, rebuildSentencePreview } from './previewSentences';

type WordProps = { word: PreviewWord };

const GAP = '__';

const HighlightedSentence = ({ word, sentence, isRTLLanguage }: SentencePreviewProps) => (
  <FlashcardSentence
    isRTLLanguage={isRTLLanguage}
    textArray={getSentenceWithHighlightedWord(sentence, word)}
  />
);

/**
 * Replaces only the word's own text and keeps what stands before and after it. A word with '('
 * before, 'cat' as text and ')' after becomes '(__)'. If the id occurs twice in the sentence, both
 * places become gaps.
 */
const SentenceWithGap = ({ word, sentence, isRTLLanguage }: SentencePreviewProps) => (
  <FlashcardSentence
    isRTLLanguage={isRTLLanguage}
    text={rebuildSentencePreview(sentence, ({ id, learn_txt }) =>
      id === word.id ? GAP : learn_txt,
    ).join('')}
  />
);

export const PicToWordPreview = ({ word }: WordProps) => (
  <>
    <FlashcardHeader text={t('CARD_PICTOWORD_TIP')} />
    <FlashcardBody images={word.images} />
  </>
);

export const PicToWordPreviewBack = ({ word }: WordProps) => (
  <>
    <FlashcardHeader text={getLearnTextFromWordOrSentenceWord(word)} />
    <FlashcardBody images={word.images} />
  </>
);

export const WordToAnyPreview = ({ wordTxt }: { wordTxt?: string }) => (
  <>
    <FlashcardHeader text={t('CARD_WORD_TO_ANY_TIP')} />
    <FlashcardBody word={wordTxt} />
  </>
);

/**
 * The back of this card is the solution side of the picture card: the word above its pictures.
 */
export const WordToPicPreview = PicToWordPreviewBack;

export const WordToSentencePreview = (props: SentencePreviewProps) => (
  <>
    <FlashcardHeader text={getLearnTextFromWordOrSentenceWord(props.word)} />
    <HighlightedSentence {...props} />
    <FlashcardBody images={props.word.images} />
  </>
);

export const WordToSentenceRootPreview = (props: SentencePreviewProps) => (
  <>
    <HighlightedSentence {...props} />
    <FlashcardBody images={props.word.images} />
  </>
);

/**
 * Here the word is left out altogether, along with the marks attached to it, and no gap shows
 * where it stood. The header names it instead. The check for pre_learn_txt tells a sentence word
 * from a plain one, as only the former goes through getWrittenWord.
 */
export const WordOrderPreview = ({ word, sentence, isRTLLanguage }: SentencePreviewProps) => (
  <>
    <FlashcardHeader
      text={t('SENTENCE_PICKER_WORD_ORDER_TITLE', {
        word: 'pre_learn_txt' in word ? getWrittenWord(word) : word.learn_txt,
      })}
    />
    <FlashcardSentence
      isRTLLanguage={isRTLLanguage}
      text={rebuildSentencePreview(
        sentence,
        ({ learn_txt }) => learn_txt,
        ({ id }) => id !== word.id,
      ).join('')}
    />
    <FlashcardBody images={word.images} />
  </>
);

/**
 * Has no header, since the highlight in the sentence already shows where the word belongs.
 */
export const WordOrderPreviewBack = WordToSentenceRootPreview;

export const FillInTheBlankPreview = (props: SentencePreviewProps) => (
  <>
    <FlashcardHeader text={t('CARD_FILL_IN_THE_BLANK_TIP')} />
    <SentenceWithGap {...props} />
    <FlashcardBody images={props.word.images} />
  </>
);

export const FillInTheBlankPreviewBack = WordToSentenceRootPreview;

export const FillInTheBlankRootPreview = (props: SentencePreviewProps) => (
  <>
    <FlashcardHeader text={t('CARD_FILL_IN_THE_BLANK_ROOT_TIP')} />
    <SentenceWithGap {...props} />
    <FlashcardBody images={props.word.images} />
  </>
);

/**
 * Unlike the plain fill-in back, this one names the root form in the header, with a lowercase
 * label beside it. The sentence still shows the word in the form it has there.
 */
export const FillInTheBlankRootPreviewBack = (props: SentencePreviewProps) => (
  <>
    <FlashcardHeader text={props.word.root_txt} subheader={t('DICTIONARY_FORM')?.toLowerCase()} />
    <HighlightedSentence {...props} />
    <FlashcardBody images={props.word.images} />
  </>
);
