/*
 * Shows the two words of a pair as tiles that each play their own recording, and can frame one of
 * them as the answer. Playback state for both tiles comes from useAudioPair and is merged with the
 * isShown prop, while the texts and recordings come from getPairWords.
 */
import { StyleSheet, View } from 'react-native';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { CardAudioSelector } from '../audio/CardAudioSelector';
import { useAudioPair } from '../audio/useAudioPair';
import { getPairWords, type MinimalPairCard, MinimalPairWord } from './MinimalPairWord';
import { minimalPairColumn } from './minimalPairColumn';

type Props = {
  card: MinimalPairCard;
  /** The word to frame. */
  correctAnswer?: 1 | 2;
  /** Plays both words in turn, anew for each card. */
  autoplay?: boolean;
  /** False silences the tiles. */
  isShown?: boolean;
};

/** Both words of a pair, to tap and compare. */
export const MinimalPairWordTiles = ({
  card,
  correctAnswer,
  autoplay = false,
  isShown = true,
}: Props) => {
  // Autoplay is switched through the argument because a hook has to be called on every render.
  const playing = useAudioPair(autoplay ? card : undefined);
  const [first, second] = getPairWords(card);
  // The numbers match the values of correctAnswer and also serve as keys. When correctAnswer is
  // left out, neither tile is framed.
  const tiles = [
    { number: 1, word: first, audio: playing.first },
    { number: 2, word: second, audio: playing.second },
  ];
  return (
    <View style={styles.column}>
      {tiles.map(({ number, word, audio }) => {
        // For both tiles shouldStop has to follow the spread of audio, as it would otherwise be
        // overwritten; it is true if either the pair playback or isShown calls for a stop.
        const isAnswer = number === correctAnswer;
        return (
          <CardAudioSelector
            key={number}
            {...audio}
            containerStyle={isAnswer && styles.answerFrame}
            playingStyle={styles.playing}
            shouldStop={audio.shouldStop || !isShown}
            style={[styles.tile, isAnswer && styles.answer]}
            url={word.audio}
          >
            <MinimalPairWord word={word} style={styles.word} />
          </CardAudioSelector>
        );
      })}
    </View>
  );
};

/**
 * The frame is 125 high with a border of 4 above and below, which leaves 125 - 2 * 4 = 117 for the
 * answer tile inside it. Change these three numbers together, or the framed tile will no longer
 * match the height of the other.
 */
const styles = StyleSheet.create({
  column: { ...minimalPairColumn, justifyContent: 'space-between' },
  tile: { width: '100%', height: verticalScale(125), borderRadius: verticalScale(6) },
  answer: { height: verticalScale(117), borderRadius: 0, borderWidth: 0 },
  answerFrame: {
    height: verticalScale(125),
    borderColor: palette.royal_blue,
    borderRadius: verticalScale(6),
    borderWidth: verticalScale(4),
  },
  playing: { backgroundColor: getColorWithAlpha(palette.black, 0.2) },
  word: { flex: 1, marginRight: scale(15.5) },
});
