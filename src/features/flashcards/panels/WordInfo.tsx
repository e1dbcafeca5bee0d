/*
 * Shows a word with its sound, details and notes, or hands an alphabet word over to a panel of its
 * own. Other words get a row with text and audio button, then the additional info, then the
 * singular, plural and text notes, all drawn from the same record.
 */
import { isAlphabetWord } from '@tavrel/models/words';
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { AudioButton } from '../audio/AudioButton';
import { getLearnTextFromWordOrSentenceWord } from '../texts/getLearnTextFromWordOrSentenceWord';
import { LearnWordText } from '../texts/LearnWordText';
import { AlphabetWordInfo } from './AlphabetWordInfo';
import { WordAdditionalInfo } from './WordAdditionalInfo';
import { WordSingularPluralTextNotes } from './WordSingularPluralTextNotes';
import type { WordRecord } from './wordRecord';

type Props = { word: WordRecord; autoPlay?: boolean; isRTLLanguage?: boolean };

export const WordInfo = ({ word, autoPlay, isRTLLanguage }: Props) => {
  // This branch passes on the word alone, so autoPlay and isRTLLanguage have no effect for
  // alphabet words.
  if (isAlphabetWord(word)) return <AlphabetWordInfo word={word} />;
  return (
    <View style={styles.column}>
      <View style={[styles.row, isRTLLanguage && styles.reversed]}>
        <LearnWordText
          text={getLearnTextFromWordOrSentenceWord(word)}
          reading={word.reading}
          style={styles.word}
        />
        {word.audio_url ? <AudioButton url={word.audio_url} autoPlay={autoPlay} /> : null}
      </View>
      <View style={styles.gap} />
      <WordAdditionalInfo word={word} />
      <View style={styles.notes}>
        <WordSingularPluralTextNotes word={word} />
      </View>
    </View>
  );
};

/**
 * The gap and the margins around the notes belong to views that are drawn for each word on this
 * path, so the spacing stays even when a part inside has nothing to show.
 */
const styles = StyleSheet.create({
  column: {
    paddingBottom: verticalScale(22),
    paddingLeft: 21,
    paddingRight: 30,
    paddingTop: verticalScale(20),
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  reversed: { flexDirection: 'row-reverse' },
  word: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(28),
    fontWeight: '700',
    letterSpacing: -0.24,
  },
  gap: { height: verticalScale(25) },
  notes: { marginVertical: verticalScale(20) },
});
