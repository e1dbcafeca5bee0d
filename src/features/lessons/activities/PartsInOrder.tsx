/*
 * Lets the learner rebuild a text by tapping mixed parts into slots. A tap appends the part's
 * index to `placed`; the slots are drawn from `placed`, the buttons from what is left of `order`.
 * The tap that fills the last slot also joins the texts and reports the verdict. Parts are handled
 * by index until then, which keeps two parts with the same text apart.
 */
import { shuffle } from '@tavrel/utils/shuffle';
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { buildPlacedPartsIntoSentenceAndCheck } from './buildPlacedPartsIntoSentenceAndCheck';
import { ChoiceButton } from './ChoiceButton';
import { useSecondTap } from './useSecondTap';

type Props = {
  target: string;
  parts: readonly string[];
  /** Called when the last part was placed. */
  onInteraction: (isCorrect: boolean) => void;
};

/** Mixed parts that the learner taps into their order. */
export const PartsInOrder = ({ target, parts, onInteraction }: Props) => {
  // Holds indices, such as [2, 0, 1] for three parts. As state, the mixed order survives the
  // render after each tap.
  const [order, setOrder] = useState(() => shuffle([...parts.keys()]));
  const [placed, setPlaced] = useState<readonly number[]>([]);
  // With order [2, 0, 1] and part 0 placed, 2 and 1 are still offered, in that order.
  const offered = order.filter((part) => !placed.includes(part));
  const isSecondTap = useSecondTap();

  const handlePartTap = (part: number, event: GestureResponderEvent) => {
    if (isSecondTap(event)) return;
    // `placed` keeps its old value until the next render, so the length check and the joined texts
    // both need this new list.
    const nowPlaced = [...placed, part];
    setPlaced(nowPlaced);
    if (nowPlaced.length < parts.length) return;
    const texts = nowPlaced.map((index) => parts[index]!);
    onInteraction(buildPlacedPartsIntoSentenceAndCheck(texts, target));
  };
  const handleReset = () => {
    setPlaced([]);
    // Mixes the same indices again. Reset is only shown while a part is still offered, so a
    // reported answer can't be taken back.
    setOrder(shuffle(order));
  };

  return (
    <>
      <View style={styles.row}>
        {parts.map((_, slot) => {
          // Slots fill from the left, and those beyond the last placed part get undefined. The
          // test is against undefined because 0 is a part too.
          const part = placed[slot];
          const text = part === undefined ? '' : parts[part];
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
            <View key={slot} style={[styles.slot, text ? styles.filled : styles.empty]}>
              <Text style={styles.text}>{text}</Text>
            </View>
          );
        })}
      </View>
      <View style={styles.row}>
        {offered.map((part) => (
          <ChoiceButton
            key={part}
            onPress={(event) => handlePartTap(part, event)}
            style={styles.part}
            textStyle={styles.partText}
          >
            {parts[part]}
          </ChoiceButton>
        ))}
      </View>
      {placed.length > 0 && offered.length > 0 ? (
        <TouchableOpacity accessibilityRole="button" onPress={handleReset} style={styles.reset}>
          <Text style={styles.resetText}>Reset</Text>
        </TouchableOpacity>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  slot: { minHeight: MVS(42), justifyContent: 'center', paddingHorizontal: 12 },
  empty: { minWidth: 52, borderBottomWidth: 4, borderColor: palette.grey_300 },
  filled: {
    borderWidth: 1,
    borderColor: palette.royal_blue,
    borderRadius: 12,
    backgroundColor: palette.light_warm_blue,
  },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(17),
    lineHeight: MVS(24),
  },
  part: { minWidth: 52 },
  partText: { fontFamily: config.font_bold },
  reset: {
    alignSelf: 'center',
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: palette.grey_200,
  },
  resetText: { color: palette.grey_700, fontFamily: config.font_medium, fontSize: MVS(14) },
});
