/*
 * Shows one preview card that turns over on a tap or on the answer button. The card type picks a
 * pair of faces from one of two tables, one for faces that need just the word and one for faces
 * that also need a sentence. Both controls call the same handler, so the flip state kept here
 * drives the card and the button together, and the first flip is also reported to analytics.
 */
import type { AnySentence } from '@tavrel/models';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SeeAnswerButton } from '#/features/flashcards/card/SeeAnswerButton';
import { globalStyles } from '#/ui-kit/globalStyles';
import { Flippable } from './Flippable';
import type { PreviewCardType } from './flashcardKinds';
import {
  FillInTheBlankPreview,
  FillInTheBlankPreviewBack,
  FillInTheBlankRootPreview,
  FillInTheBlankRootPreviewBack,
  PicToWordPreview,
  PicToWordPreviewBack,
  WordOrderPreview,
  WordOrderPreviewBack,
  WordToAnyPreview,
  WordToPicPreview,
  WordToSentencePreview,
  WordToSentenceRootPreview,
} from './previewFaces';
import type { PreviewWord, SentencePreviewProps } from './previewRecords';
import { trackFlashcardPreviewFlip } from './trackFlashcardPreviewFlip';

type Faces<Props> = { front: (props: Props) => ReactNode; back: (props: Props) => ReactNode };

/**
 * Partial, because the sentence types live in the other table. A type found in neither would give
 * an empty card, and the compiler would not complain.
 */
const wordFaces: Partial<Record<PreviewCardType, Faces<{ word: PreviewWord }>>> = {
  PIC_TO_WORD: { front: PicToWordPreview, back: PicToWordPreviewBack },
  WORD_TO_PIC: {
    front: ({ word }) => <WordToAnyPreview wordTxt={word.learn_txt} />,
    back: WordToPicPreview,
  },
};

/**
 * These faces are drawn only when a sentence was passed. Without one, a card of these types shows
 * its frame with nothing inside.
 */
const sentenceFaces: Partial<Record<PreviewCardType, Faces<SentencePreviewProps>>> = {
  WORD_TO_SENTENCE: {
    front: ({ word }) => <WordToAnyPreview wordTxt={word.learn_txt} />,
    back: WordToSentencePreview,
  },
  FILL_IN_THE_BLANK: { front: FillInTheBlankPreview, back: FillInTheBlankPreviewBack },
  WORD_ORDER: { front: WordOrderPreview, back: WordOrderPreviewBack },
  WORD_TO_SENTENCE_ROOT: {
    front: ({ word }) => <WordToAnyPreview wordTxt={word.root_txt} />,
    back: WordToSentenceRootPreview,
  },
  FILL_IN_THE_BLANK_ROOT: {
    front: FillInTheBlankRootPreview,
    back: FillInTheBlankRootPreviewBack,
  },
};

type PreviewMapperProps = {
  type: PreviewCardType;
  word: PreviewWord;
  sentence?: AnySentence;
  isRTLLanguage?: boolean;
  numberOfSelectedFlashcards: number;
};

/** One of the cards that are about to be made; it can be turned over. */
export const PreviewMapper = ({
  type,
  word,
  sentence,
  isRTLLanguage,
  numberOfSelectedFlashcards,
}: PreviewMapperProps) => {
  const [isFlipped, setIsFlipped] = useState(false);
  // A ref and not state, as a change to it needs no new render. It lasts as long as this card
  // stays mounted, so turning the card back and forth counts as one flip.
  const hasReportedFlip = useRef(false);

  const turnOver = () => {
    setIsFlipped(!isFlipped);
    if (hasReportedFlip.current) return;
    hasReportedFlip.current = true;
    trackFlashcardPreviewFlip({
      flashcardType: type,
      numberOfFlashcards: numberOfSelectedFlashcards,
    });
  };

  // Returns a render function for the side, so that Flippable decides when each is called.
  // Faces<never> serves only to name the keys 'front' and 'back', which don't depend on the props.
  const renderSide = (side: keyof Faces<never>) => () => {
    // At most one of the two lookups finds a face, since no type is in both tables. WORD_ORDER,
    // for example, gives no WordFace and takes its front from WordOrderPreview.
    const WordFace = wordFaces[type]?.[side];
    const SentenceFace = sentenceFaces[type]?.[side];
    return (
      <View style={[globalStyles.whiteRoundedCard, globalStyles.shadowLight, styles.card]}>
        <View style={styles.face}>
          {WordFace ? <WordFace word={word} /> : null}
          {SentenceFace && sentence ? (
            <SentenceFace word={word} sentence={sentence} isRTLLanguage={isRTLLanguage} />
          ) : null}
        </View>
      </View>
    );
  };

  return (
    <View style={styles.item}>
      <Flippable
        flipped={isFlipped}
        onTap={turnOver}
        renderFront={renderSide('front')}
        renderBack={renderSide('back')}
      />
      <SeeAnswerButton flipped={isFlipped} onPress={turnOver} />
    </View>
  );
};

const styles = StyleSheet.create({
  item: { flex: 1, gap: 12, paddingHorizontal: 40, paddingTop: 16 },
  card: { flex: 1 },
  face: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
  },
});
