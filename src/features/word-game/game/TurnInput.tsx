/*
 * Puts a turn's text field above a row with the remaining turns and the number of characters
 * typed.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { DescribeWordInput } from './DescribeWordInput';
import { GAME_CHANCES } from './wordGameRules';

/**
 * Takes all the props of DescribeWordInput and hands them on untouched; text and allowedCharLength
 * are also read here for the counter.
 */
type Props = ComponentProps<typeof DescribeWordInput> & {
  used?: number;
  /** What there are six of in a game. */
  unit: 'chance' | 'clue';
};

/** The field, and under it what is left of the game and of the field. */
export const TurnInput = ({ used = 0, unit, ...input }: Props) => {
  // With six chances, 5 used gives "1 chance left" and 0 used gives "6 chances left"; only exactly
  // 1 drops the plural s.
  const left = GAME_CHANCES - used;
  return (
    <>
      <DescribeWordInput {...input} />
      <View style={styles.row}>
        <Text style={styles.pill}>{`${left} ${left === 1 ? unit : `${unit}s`} left`}</Text>
        <Text style={styles.count}>{`${input.text.length}/${input.allowedCharLength}`}</Text>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    overflow: 'hidden',
    color: palette.shark,
    backgroundColor: palette.light_orange,
    borderRadius: 13,
    fontFamily: config.font_medium,
    fontSize: 14,
  },
  count: { color: palette.grey_600, fontFamily: config.font, fontSize: 14 },
});
