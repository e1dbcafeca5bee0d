/*
 * Shows a sentence as tappable words, with the explanation of the whole below. A tap measures the
 * word inside the outer view, stores its index and frame as the selection and springs `progress`
 * to 1, which the tooltip turns into opacity and movement. Closing runs `progress` back to 0 and
 * drops the selection only afterwards, so the tooltip stays mounted while it fades. The tooltip
 * reports its height back, and the outer view grows to hold it.
 */
import type { SentenceGrammarWithTextExplanation } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { MarkdownTopicInfoRenderer } from '../markdown/MarkdownTopicInfoRenderer';
import { startsWithHebrew } from '../startsWithHebrew';
import { type Frame, getTooltipTop, WordTooltip } from './WordTooltip';

/**
 * Index and frame are set together, so an explanation can't appear at the place of another word.
 */
type Selection = { index: number; frame: Frame };

/** The words of a sentence, each with its explanation at a tap, and what there is to say of them all. */
export const SentenceGrammar = ({ sentence }: { sentence: SentenceGrammarWithTextExplanation }) => {
  // Words are measured against this view and the tooltip is positioned in it, so both use the same
  // coordinates. It must not be collapsed, or Android may drop it from the native tree and leave
  // nothing to measure against.
  const area = useRef<View>(null);
  // By the index of the word; an entry is null once its view is gone.
  const words = useRef<(View | null)[]>([]);
  // The initializer runs once, so the same animated value lasts through all renders.
  const [progress] = useState(() => new Animated.Value(0));
  const [selection, setSelection] = useState<Selection>();
  const [tooltipHeight, setTooltipHeight] = useState(0);

  useEffect(
    () => () => {
      // Ends a running fade with `finished` false, so its callback doesn't set state after the
      // unmount.
      progress.stopAnimation();
      progress.setValue(0);
    },
    [progress],
  );

  // Starting this takes the value over from a running fade, whose callback then gets `finished`
  // false and keeps the new selection. If a tooltip is already fully shown, the value is at 1 and
  // the box just changes place.
  const showTooltip = () =>
    Animated.spring(progress, {
      toValue: 1,
      damping: 15,
      mass: 0.8,
      useNativeDriver: true,
    }).start();

  const hideTooltip = () =>
    Animated.timing(progress, { toValue: 0, duration: 100, useNativeDriver: true }).start(
      ({ finished }) => {
        // Another word may have been tapped meanwhile.
        if (finished) setSelection(undefined);
      },
    );

  // A tap on the selected word closes its tooltip; a tap on another one moves the tooltip there
  // without closing it first. The measured place arrives in a callback, so nothing changes until
  // it is known.
  const handleWordPress = (index: number) => {
    const word = words.current[index];
    if (!word || !area.current) return;
    word.measureLayout(
      area.current,
      (x, y, width, height) => {
        if (index === selection?.index) {
          hideTooltip();
          return;
        }
        setSelection({ index, frame: { x, y, width, height } });
        showTooltip();
      },
      // Without its place there is nowhere to show the explanation.
      () => {},
    );
  };

  // The page scrolls as far as the tooltip reaches.
  const minHeight = selection ? getTooltipTop(selection.frame) + tooltipHeight + scale(10) : 0;

  // Reverses the row of words only; the order of the array, and with it each index, stays as it
  // is.
  const isRightToLeft = startsWithHebrew(sentence.sentenceText);

  return (
    <View ref={area} collapsable={false} style={[styles.area, { minHeight }]}>
      <View style={[styles.words, isRightToLeft && styles.rightToLeft]}>
        {sentence.words.map((word, index) => {
          const isSelected = index === selection?.index;
          return (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: the words never change places
              key={index}
              ref={(view) => {
                words.current[index] = view;
              }}
              accessibilityRole="button"
              activeOpacity={0.7}
              onPress={() => handleWordPress(index)}
              style={styles.word}
            >
              <Text style={[styles.wordText, isSelected && styles.selectedText]}>
                {word.preWordPunctuation + word.text + word.postWordPunctuation}
              </Text>
              <View style={styles.underline}>
                <View style={styles.dots} />
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
      {selection ? (
        <WordTooltip
          explanation={sentence.words[selection.index]!.explanation}
          frame={selection.frame}
          progress={progress}
          onClose={hideTooltip}
          onLayout={({ nativeEvent }) => setTooltipHeight(nativeEvent.layout.height)}
        />
      ) : null}
      <MarkdownTopicInfoRenderer content={sentence.sentenceExplanation} />
    </View>
  );
};

/**
 * Never thinner than 1. With a line of 1 the dotted box is 3 high, and the wrapper, 1 high, lets
 * only its top border show.
 */
const LINE = Math.max(1, scale(0.6));

const styles = StyleSheet.create({
  area: { padding: scale(10) },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginVertical: verticalScale(12),
  },
  rightToLeft: { flexDirection: 'row-reverse' },
  word: { marginHorizontal: verticalScale(1.8), marginVertical: verticalScale(2) },
  wordText: {
    color: palette.royal_blue,
    fontFamily: config.font,
    fontSize: verticalScale(19),
    lineHeight: verticalScale(24),
  },
  selectedText: { color: palette.persimmon_red, backgroundColor: palette.catskill_white },
  // Android draws dots only around a whole box: all but one side of it is cut off.
  underline: { height: LINE, marginTop: scale(2), overflow: 'hidden' },
  dots: {
    height: 3 * LINE,
    borderColor: palette.grey_400,
    borderStyle: 'dotted',
    borderWidth: LINE,
  },
});
