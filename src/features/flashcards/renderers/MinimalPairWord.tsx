/*
 * Turns the numbered word fields of a minimal pair card into two uniform objects and draws one
 * such word as three centred lines. The front options and the answer tiles both build on these two
 * pieces, so a change here shows on both sides of the card.
 */
import type { MinimalPairFlashcard, MinimalPairFlashcardDefinition } from '@tavrel/models';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';

export type MinimalPairCard = MinimalPairFlashcard | MinimalPairFlashcardDefinition;

type PairWord = { audio: string; ipa: string; known: string; learn: string };

/**
 * The order is fixed: index 0 is word1 and index 1 is word2, whichever is the answer.
 * MinimalPairWordTiles numbers its tiles by this order, so swapping the entries would frame the
 * wrong word.
 */
export const getPairWords = (card: MinimalPairCard): readonly [PairWord, PairWord] => [
  {
    audio: card.word1_audio_url,
    ipa: card.word1_ipa_txt,
    known: card.word1_known_txt,
    learn: card.word1_txt,
  },
  {
    audio: card.word2_audio_url,
    ipa: card.word2_ipa_txt,
    known: card.word2_known_txt,
    learn: card.word2_txt,
  },
];

/** One word of a pair, how it sounds and what it means. */
export const MinimalPairWord = ({
  word,
  style,
}: {
  word: PairWord;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.block, style]}>
    <Text style={styles.learn}>{word.learn}</Text>
    <Text style={styles.ipa}>[{word.ipa}]</Text>
    <Text style={[styles.ipa, styles.known]}>{word.known}</Text>
  </View>
);

/**
 * The translation takes the ipa style and then known, which changes nothing but the colour.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  learn: {
    fontFamily: config.font_medium,
    fontSize: verticalScale(20),
    lineHeight: verticalScale(24),
    textAlign: 'center',
  },
  ipa: {
    fontFamily: config.font,
    fontSize: verticalScale(18),
    lineHeight: verticalScale(22),
    textAlign: 'center',
  },
  known: { color: config.color_disabled },
});
