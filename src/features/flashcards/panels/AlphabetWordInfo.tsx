/*
 * Stacks the sounds, notes, word and additional details of an alphabet word in one centred,
 * scrolling column. The parts get their data straight from the word, and the styles here are
 * passed down to fit them to this panel. WordInfo hands over to it for words of this kind.
 */
import type { AlphabetWord } from '@tavrel/models';
import { ScrollView, StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { legible, verticalScale } from '#/ui-kit/scaling';
import { LetterAndWordAudios } from '../audio/LetterAndWordAudios';
import { getLearnTextFromWordOrSentenceWord } from '../texts/getLearnTextFromWordOrSentenceWord';
import { LearnWordText } from '../texts/LearnWordText';
import { CardNotes } from './CardNotes';
import { WordAdditionalInfo } from './WordAdditionalInfo';

/** A word that stands for a letter, with the sound of both. */
export const AlphabetWordInfo = ({ word }: { word: AlphabetWord }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <LetterAndWordAudios word={word} />
    <CardNotes text={word.notes} style={styles.notes} />
    <LearnWordText
      text={getLearnTextFromWordOrSentenceWord(word)}
      reading={word.reading}
      style={styles.word}
    />
    <WordAdditionalInfo word={word} textStyle={styles.additionalInfo} />
  </ScrollView>
);

/**
 * The notes style is applied after the one in CardNotes, so size, line height and margins here win
 * while its colour, font and centring remain. The additionalInfo style reaches only the line with
 * sound and meaning, not the gender below it.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingBottom: verticalScale(22),
    paddingHorizontal: 12,
    paddingTop: verticalScale(20),
  },
  notes: {
    fontSize: verticalScale(15),
    lineHeight: verticalScale(20),
    marginBottom: verticalScale(15),
    marginHorizontal: 28,
    marginTop: verticalScale(10),
  },
  word: {
    marginTop: verticalScale(8),
    color: palette.black,
    fontFamily: config.font,
    fontSize: verticalScale(24),
    letterSpacing: 0.2,
    lineHeight: verticalScale(30),
  },
  additionalInfo: {
    color: palette.boulder,
    fontSize: legible(verticalScale(14)),
    letterSpacing: 0.2,
    lineHeight: verticalScale(20),
  },
});
