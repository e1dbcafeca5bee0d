/*
 * Stacks the backs of a word card in a column and slides the column behind a window one page high.
 * An arrow press reaches animateToCard, which scrolls; once the scroll has ended the session gets
 * the new index, and its context decides which back has focus and which are drawn. With a single
 * back there are no arrows and the column stays put.
 */
import type {
  BootcampWordToSentenceFlashcard,
  BootcampWordToSentenceRootFlashcard,
  WordToAnyFlashcard,
} from '@tavrel/models';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { outOfReach } from '#/platform/outOfReach';
import { easeInOut } from '#/ui-kit/easing';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { BackIndexController } from './BackIndexController';
import { FlashcardBackMapper } from './FlashcardBackMapper';

export type WordCard =
  WordToAnyFlashcard | BootcampWordToSentenceFlashcard | BootcampWordToSentenceRootFlashcard;

const SCROLL_MS = 250;

type Props = FlashcardRendererProps<WordCard> & { pageHeight: number };

/** The backs of a word lie one below the other, each a page high. */
export const BackStack = ({ pageHeight, ...props }: Props) => {
  const { card, isShown, visible, initializedReviewSessionMachine, ...backProps } = props;
  const [{ context }, send] = initializedReviewSessionMachine;
  const { currentBackIndex } = context;
  const [offset] = useState(() => new Animated.Value(0));
  // The session hears of a back only when the scroll to it has ended, which may be too late to ask it.
  const requestedIndex = useRef(currentBackIndex);

  const animateToCard = (index: number) => {
    // The controller reports its index on mount too; a report of the index already asked for must
    // not start a scroll.
    if (index === requestedIndex.current) return;
    requestedIndex.current = index;
    Animated.timing(offset, {
      toValue: -index * pageHeight,
      duration: SCROLL_MS,
      easing: easeInOut,
      useNativeDriver: true,
    }).start(({ finished }) => {
      // An interrupted scroll sends nothing, so the session does not hear of a back that was not
      // reached.
      if (finished) send({ type: 'SET_BACK_INDEX', value: index });
    });
  };

  // With pages of 400, index 2 means an offset of -800. Backs more than one place away keep an
  // empty box of full height, so this sum holds. Direct neighbours are drawn beforehand, so a
  // scroll by one place has something to reveal.
  return (
    <>
      <View style={styles.controls}>
        {card.backs.length > 1 ? (
          <BackIndexController maxIndex={card.backs.length - 1} onUpdateIndex={animateToCard} />
        ) : null}
      </View>
      <View style={[styles.window, { height: pageHeight }]}>
        <Animated.View style={{ transform: [{ translateY: offset }] }}>
          {card.backs.map((back, index) => (
            <View
              key={back.id}
              {...outOfReach(index !== currentBackIndex)}
              style={{ height: pageHeight }}
            >
              {Math.abs(index - currentBackIndex) < 2 ? (
                <FlashcardBackMapper
                  {...backProps}
                  back={back}
                  card={card}
                  initializedReviewSessionMachine={initializedReviewSessionMachine}
                  outOfFocus={index !== currentBackIndex}
                  visible={isShown && props.side === 'BACK' && visible}
                />
              ) : null}
            </View>
          ))}
        </Animated.View>
      </View>
    </>
  );
};

/**
 * The controls span the full width above the page; box-none lets touches beside the arrows pass
 * through to the card.
 */
const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    bottom: 0,
    zIndex: 101,
    width: '100%',
    pointerEvents: 'box-none',
  },
  window: { width: '100%', overflow: 'hidden' },
});
