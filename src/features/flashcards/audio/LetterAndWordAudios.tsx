/*
 * Sets two audio tiles side by side with a connecting text between them. `useAudioPair` supplies
 * each tile's share of the props, while addresses, texts and styles come from the word itself.
 */
import type { AlphabetWord } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { CardAudioSelector } from './CardAudioSelector';
import { useAudioPair } from './useAudioPair';

/** A letter "as in" its example word; both play by themselves whenever the word changes. */
export const LetterAndWordAudios = ({ word }: { word: AlphabetWord }) => {
  // Both are spread before the other props of their tile, so the address, texts and styles given
  // there win over equal names.
  const { first, second } = useAudioPair(word);
  return (
    <View style={styles.row}>
      <CardAudioSelector
        {...first}
        url={word.letter_audio_url}
        title={word.letter_learn_txt}
        subtitle={word.letter_ipa_txt}
        style={styles.tile}
        playingStyle={styles.playingTile}
      />
      <Text style={styles.connector}>{t('CARD_ALPHABET_AS_IN')}</Text>
      <CardAudioSelector
        {...second}
        url={word.audio_url}
        title={word.learn_txt}
        subtitle={word.ipa_txt}
        style={styles.tile}
        playingStyle={styles.playingTile}
      />
    </View>
  );
};

/**
 * Both tile styles keep a border of 1 in place of the 2 in `CardAudioSelector`, so the highlight
 * changes colours without shifting the content.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    columnGap: 6,
    rowGap: verticalScale(6),
  },
  tile: { borderColor: config.color_light_grey, borderRadius: 10, borderWidth: 1 },
  playingTile: {
    backgroundColor: palette.green_100,
    borderColor: palette.gunpowder,
    borderWidth: 1,
  },
  connector: { color: palette.shark, fontFamily: config.font, fontSize: verticalScale(16) },
});
