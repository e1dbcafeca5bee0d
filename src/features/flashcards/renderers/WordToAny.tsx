/*
 * Draws a word card: one word in front, a stack of backs behind it. The stack needs the page
 * height as a number, so the front doubles as the ruler: its onLayout stores the height in state,
 * and only a height above 0 lets the stack appear. A card that is mounted on its back therefore
 * renders the front unseen first, measures it, and then switches to the stack.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { getWordReading } from '../content/cardTexts';
import type { Sentences } from '../content/cardWords';
import { BigCardWord } from '../face/BigCardWord';
import { CardQuestion } from '../face/CardHeader';
import { FlashcardFace } from '../face/FlashcardFace';
import { TextSection } from '../face/TextSection';
import { getLearnTextFromWordCard } from '../texts/cardText';
import { BackStack, type WordCard } from './BackStack';

const getFrontWord = (card: WordCard, sentences: Sentences) => {
  const [firstBack] = card.backs;
  // One back that is no extended word is enough to fall back to the normal reading. With no backs
  // at all, every() yields true and the reading is undefined.
  const isExtendedWord = card.backs.every(
    (back) => 'is_extended_word' in back && back.is_extended_word,
  );
  const extendedReading =
    firstBack && 'word_learn_reading' in firstBack ? firstBack.word_learn_reading : undefined;
  return {
    isExtendedWord,
    reading: isExtendedWord ? extendedReading : getWordReading(card, sentences),
    word:
      card.type === 'UGC_WORD_TO_SENTENCE_ROOT'
        ? (card.word_root_txt ?? card.word_learn_txt)
        : getLearnTextFromWordCard(card),
  };
};

/** A word in front; behind it, one of its backs at a time. */
export const WordToAny = (props: FlashcardRendererProps<WordCard>) => {
  const { card, side } = props;
  // Kept here and not in the stack, so it outlasts the new key that a removed back brings: the
  // stack begins again with the height already known.
  const [pageHeight, setPageHeight] = useState(0);

  if (side === 'BACK' && pageHeight > 0) {
    // Without one of its backs the card begins again with the first.
    return <BackStack key={card.backs.length} {...props} pageHeight={pageHeight} />;
  }
  return (
    <View
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
      style={[styles.front, side === 'BACK' && styles.measured]}
    >
      <FlashcardFace {...props} owner={card} menuOptions={[]} isShown seenAnswer={false}>
        <TextSection>
          <CardQuestion text={t('CARD_WORD_TO_ANY_TIP')} />
        </TextSection>
        <BigCardWord {...getFrontWord(card, props.sentences)} useConstantHeight />
      </FlashcardFace>
    </View>
  );
};

/**
 * The unseen front must keep its layout, or onLayout would have no real height to report; opacity
 * 0 does that, while display none would not.
 */
const styles = StyleSheet.create({
  front: { position: 'absolute', width: '100%', height: '100%' },
  measured: { opacity: 0, pointerEvents: 'none' },
});
