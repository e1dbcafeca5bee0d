/*
 * Shows a letter and its example word as two audio tiles and plays them in turn. The letter starts
 * when the back is shown; its end sets a flag, and that flag lets the word start. A press on a
 * tile selects it, which tells the other one to stop.
 */
import type { AlphabetFlashcard, StrokeOrderFlashcard } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { CardAudioSelector } from '../audio/CardAudioSelector';

type Props = {
  card: AlphabetFlashcard | StrokeOrderFlashcard;
  letter: string;
  connector: string;
  isShown: boolean;
};

type Tile = 'letter' | 'word';

/** Plays the letter and then its example word whenever the back turns to the learner. */
export const BackBody = ({ card, letter, connector, isShown }: Props) => {
  // Only a press changes this; the automatic step from letter to word leaves it alone.
  const [selected, setSelected] = useState<Tile>('letter');
  const [hasLetterEnded, setHasLetterEnded] = useState(false);

  // Without this reset the flag would still be set at the next turn, and the word would be told to
  // play together with the letter.
  useEffect(() => {
    if (!isShown) setHasLetterEnded(false);
  }, [isShown]);

  return (
    <View style={styles.row}>
      <CardAudioSelector
        autoPlay={isShown}
        onEnd={() => setHasLetterEnded(true)}
        onPress={() => setSelected('letter')}
        shouldStop={!isShown || selected !== 'letter'}
        style={styles.tile}
        subtitle={card.letter_ipa_txt}
        title={letter}
        url={card.letter_audio_url}
      />
      <Text style={styles.connector}>{connector}</Text>
      <CardAudioSelector
        autoPlay={isShown && hasLetterEnded}
        onPress={() => setSelected('word')}
        shouldStop={!isShown || selected !== 'word'}
        style={styles.tile}
        subtitle={card.word_ipa_txt}
        title={card.word_learn_txt}
        url={card.word_audio_url}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
  },
  tile: { borderRadius: 8 },
  connector: {
    marginHorizontal: 10,
    color: config.color_grey,
    fontFamily: config.font,
    fontSize: verticalScale(18),
    lineHeight: verticalScale(22),
  },
});
