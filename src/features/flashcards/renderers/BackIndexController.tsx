/*
 * Shows the position among a word's backs with arrows to the previous and next one, and reports
 * the position to its parent. A press clamps the target and stores it; an effect on the stored
 * index then calls the parent and locks the arrows for a moment. The index lives here, so the
 * parent follows and does not steer.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { SingleArrow } from './SingleArrow';

/**
 * Matches the scroll time in BackStack; with a shorter lock a new press could cut a running scroll
 * off.
 */
const SCROLL_MS = 250;
const LAYOUT_CHANGE_MS = 150;

type Props = { maxIndex: number; onUpdateIndex: (index: number) => void };

/** The arrows change in number only near the ends. */
const animateArrows = (index: number, maxIndex: number) => {
  // With maxIndex 5, a move to 2 or 3 skips the animation, as both arrows are there before and
  // after. With two backs one arrow merely replaces the other.
  if (maxIndex <= 1 || ![0, 1, maxIndex - 1, maxIndex].includes(index)) return;
  const { easeInEaseOut } = LayoutAnimation.Types;
  const { opacity } = LayoutAnimation.Properties;
  LayoutAnimation.configureNext(LayoutAnimation.create(LAYOUT_CHANGE_MS, easeInEaseOut, opacity));
};

/** Counts the backs of a word and leads from one to the next. */
export const BackIndexController = ({ maxIndex, onUpdateIndex }: Props) => {
  const [index, setIndex] = useState(0);
  const [areArrowsDisabled, setAreArrowsDisabled] = useState(false);

  // Also runs on mount, reporting index 0. The callback is left out of the dependencies, so a new
  // function from the parent neither reports again nor restarts the lock.
  useEffect(() => {
    onUpdateIndex(index);
    setAreArrowsDisabled(true);
    const timer = setTimeout(() => setAreArrowsDisabled(false), SCROLL_MS);
    return () => clearTimeout(timer);
  }, [index]);

  const goTo = (next: number) => {
    const nextIndex = Math.max(0, Math.min(next, maxIndex));
    animateArrows(nextIndex, maxIndex);
    setIndex(nextIndex);
  };

  return (
    <View style={styles.box}>
      <Text style={styles.counter}>
        {index + 1}/{maxIndex + 1}
      </Text>
      {index > 0 ? (
        <SingleArrow
          accessibilityLabel="Previous"
          disabled={areArrowsDisabled}
          onPress={() => goTo(index - 1)}
        />
      ) : null}
      {index > 0 && index < maxIndex ? <View style={styles.gap} /> : null}
      {index < maxIndex ? (
        <SingleArrow
          accessibilityLabel="Next"
          disabled={areArrowsDisabled}
          onPress={() => goTo(index + 1)}
          rotated
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    margin: 10,
    padding: 10,
    backgroundColor: palette.grey_50,
    borderColor: palette.grey_300,
    borderRadius: 20,
    borderWidth: 1,
  },
  counter: {
    ...getBoldFontForSize(16),
    height: 20,
    lineHeight: 20,
    marginBottom: 10,
    color: palette.shark,
  },
  gap: { height: 10 },
});
