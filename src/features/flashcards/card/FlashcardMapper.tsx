/*
 * Chooses the renderer for a card by trying type guards in the order of a table, and draws the
 * chosen one inside a face that fills its parent. Entries made with draws hand the card on as it
 * is. Those made with drawsWithSentence first look up the sentence and the tags and add them to
 * the card. All other props pass through unchanged, so a renderer gets the same side, menu and
 * session values as the mapper.
 */
import type { AnyFlashcard, AnySentenceWithSentenceWordFlashcard } from '@tavrel/models';
import {
  isAlphabetFlashcard,
  isMinimalPairFlashcard,
  isMissingLetterFlashcard,
  isPronounceFlashcard,
  isSpellingFlashcard,
  isStrokeOrderFlashcard,
  isToneFlashcard,
  isWordStressFlashcard,
} from '@tavrel/models/premadeFlashcards';
import {
  isBootcampFillInTheBlankFlashcard,
  isBootcampFillInTheBlankRootFlashcard,
  isBootcampWordOrderFlashcard,
  isBootcampWordToSentenceFlashcard,
  isBootcampWordToSentenceRootFlashcard,
  isFillInTheBlankFlashcard,
  isFillInTheBlankRootFlashcard,
  isTopicSentenceToPicFlashcard,
  isWordOrderFlashcard,
} from '@tavrel/models/sentenceFlashcards';
import { isPicToWordFlashcard, isWordToAnyFlashcard } from '@tavrel/models/wordFlashcards';
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTags } from '../content/cardTexts';
import { getSentence } from '../content/cardWords';
import { FlashcardBackSourceSticker } from '../face/FlashcardBackSourceSticker';
import { Alphabet } from '../renderers/Alphabet';
import { FillInTheBlank } from '../renderers/FillInTheBlank';
import { FillInTheBlankRoot } from '../renderers/FillInTheBlankRoot';
import { MinimalPair } from '../renderers/MinimalPair';
import { MissingLetter } from '../renderers/MissingLetter';
import { PicToWord } from '../renderers/PicToWord';
import { Pronounce } from '../renderers/Pronounce';
import { Spelling } from '../renderers/Spelling';
import { StrokeOrder } from '../renderers/StrokeOrder';
import { Tone } from '../renderers/Tone';
import { TopicSentenceToPic } from '../renderers/TopicSentenceToPic';
import { WordOrder } from '../renderers/WordOrder';
import { WordStress } from '../renderers/WordStress';
import { WordToAny } from '../renderers/WordToAny';
import type { FlashcardRendererProps, WithSentence } from './FlashcardRendererProps';

/**
 * A minimal pair may carry which of its two words is played; for other cards the field is absent.
 */
type SessionCard = AnyFlashcard & { minimalPair?: { correctAnswer: 1 | 2 } };

/**
 * correctAnswer is left out because the mapper reads it from the card itself.
 */
export type FlashcardMapperProps = Omit<FlashcardRendererProps, 'card' | 'correctAnswer'> & {
  card: SessionCard | undefined;
};

type Guard<Card> = (card: unknown) => card is Card;
/**
 * The card's own type is erased here, so that renderers for different cards fit into one table.
 * accepts must therefore be true before Renderer is given a card.
 */
type RendererEntry = {
  accepts: (card: AnyFlashcard) => boolean;
  Renderer: ComponentType<FlashcardRendererProps>;
};

/** The guards have proved which card it is by the time the renderer gets it. */
const draws = <Card extends AnyFlashcard>(
  Renderer: ComponentType<FlashcardRendererProps<Card>>,
  ...cardGuards: Guard<NoInfer<Card>>[]
): RendererEntry => ({
  // One matching guard is enough: WordToAny has three, and draws a word card as well as two
  // bootcamp cards.
  accepts: (card) => cardGuards.some((guard) => guard(card)),
  Renderer: Renderer as unknown as ComponentType<FlashcardRendererProps>,
});

/**
 * Takes a pair of guards, one for the usual card and one for its bootcamp counterpart, and wraps
 * the renderer in a component that adds the sentence. The wrapper is made once, when the table is
 * built; made during a render, it would be a new component each time and React would mount the
 * face anew.
 */
const drawsWithSentence = <
  Card extends AnySentenceWithSentenceWordFlashcard,
  BootcampCard extends AnySentenceWithSentenceWordFlashcard,
>(
  Renderer: ComponentType<FlashcardRendererProps<WithSentence<Card | BootcampCard>>>,
  ...cardGuards: [Guard<Card>, Guard<BootcampCard>]
): RendererEntry => {
  const RendererWithSentence = (props: FlashcardRendererProps<Card | BootcampCard>) => {
    const { card, sentences, tags } = props;
    // Keeps the same object until the card, the sentences or the tags change, so a render during a
    // swipe does not hand the renderer a new card. The sentence may be undefined, and the renderer
    // has to cope with that.
    const cardWithSentence = useMemo(
      () => ({ ...card, sentence: getSentence(card, sentences), tags: getTags(card, tags) }),
      [card, sentences, tags],
    );
    // The enriched card has to come after the spread, which still holds the bare one.
    return <Renderer {...props} card={cardWithSentence} />;
  };
  // The guards test the bare card, before any sentence is looked up, so a missing sentence does
  // not change which entry is chosen.
  return draws(RendererWithSentence, ...cardGuards);
};

/** The first entry that accepts the card draws it. */
const rendererTable: readonly RendererEntry[] = [
  drawsWithSentence(FillInTheBlank, isFillInTheBlankFlashcard, isBootcampFillInTheBlankFlashcard),
  drawsWithSentence(
    FillInTheBlankRoot,
    isFillInTheBlankRootFlashcard,
    isBootcampFillInTheBlankRootFlashcard,
  ),
  drawsWithSentence(WordOrder, isWordOrderFlashcard, isBootcampWordOrderFlashcard),
  draws(Alphabet, isAlphabetFlashcard),
  draws(Pronounce, isPronounceFlashcard),
  draws(WordStress, isWordStressFlashcard),
  draws(Spelling, isSpellingFlashcard),
  draws(PicToWord, isPicToWordFlashcard),
  draws(MissingLetter, isMissingLetterFlashcard),
  draws(StrokeOrder, isStrokeOrderFlashcard),
  draws(Tone, isToneFlashcard),
  draws(MinimalPair, isMinimalPairFlashcard),
  draws(
    WordToAny,
    isWordToAnyFlashcard,
    isBootcampWordToSentenceFlashcard,
    isBootcampWordToSentenceRootFlashcard,
  ),
  draws(TopicSentenceToPic, isTopicSentenceToPicFlashcard),
];

/** Draws one face of any flashcard; a record that lacks a field of its type stays an empty face. */
export const FlashcardMapper = ({ card, ...props }: FlashcardMapperProps) => {
  // Without a card not even the empty face is drawn.
  if (!card) return null;
  // When no entry accepts the card, the face remains without a renderer, though a back can still
  // show its source sticker. The card's id is the renderer's key, so the next card starts with
  // fresh state even if the same renderer draws it.
  const Renderer = rendererTable.find(({ accepts }) => accepts(card))?.Renderer;
  return (
    <View style={styles.face}>
      {props.side === 'BACK' && card.type !== 'WORD_TO_ANY' ? (
        <FlashcardBackSourceSticker flashcardOrBack={card} sentences={props.sentences} />
      ) : null}
      {Renderer ? (
        <Renderer
          key={card.id}
          {...props}
          card={card}
          correctAnswer={card.minimalPair?.correctAnswer}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ face: { width: '100%', height: '100%' } });
