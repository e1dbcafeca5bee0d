/*
 * Shows one word of a minimal pair: audio button, spelling, translation and the IPA in square
 * brackets. It keeps no state; the parent learns of a press through onAudioPlayed.
 */
import type { MinimalPairItemData } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonAudioButton } from '../LessonAudioButton';
import { minimalPairStyles } from '../minimalPairStyles';

type Props = Pick<MinimalPairItemData, 'word' | 'translation' | 'ipa' | 'audioUrl'> & {
  /**
   * Passed on as the button's onPress, so despite its name it is tied to the press and not to the
   * end of the sound.
   */
  onAudioPlayed: () => void;
};

export const SpokenWordCard = ({ word, translation, ipa, audioUrl, onAudioPlayed }: Props) => (
  <View style={[minimalPairStyles.card, styles.card]}>
    <LessonAudioButton path={audioUrl} onPress={onAudioPlayed} style={styles.audio} />
    <Text style={minimalPairStyles.word}>{word}</Text>
    <Text style={minimalPairStyles.translation}>{translation}</Text>
    <Text style={minimalPairStyles.translation}>{`[${ipa}]`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: palette.light_warm_blue,
  },
  audio: { marginBottom: MVS(10) },
});
