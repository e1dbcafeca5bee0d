/*
 * Shows a dictionary entry as its text with an optional audio button beside it and the known text
 * below. Layout depends on two flags: one mirrors the upper row for right-to-left languages, the
 * other fits the column to the picture selector. The sound starts only from the button, as no
 * autoplay is passed on.
 */
import type { WordEntry } from '@tavrel/models';
import { isLookupWordEntry } from '@tavrel/models/words';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale, verticalScale } from '#/ui-kit/scaling';
import { AudioButton } from '../audio/AudioButton';
import { LearnWordText } from '../texts/LearnWordText';

type Props = { wordEntry: WordEntry; isNewSelector?: boolean; isRTLLanguage?: boolean };

/** A word of the dictionary. */
export const WordEntryInfo = ({ wordEntry, isNewSelector, isRTLLanguage }: Props) => {
  // Only lookup entries carry a sound address; for other entries, or an empty address, the button
  // is left out.
  const audioUrl = isLookupWordEntry(wordEntry) ? wordEntry.audioUrl : undefined;
  return (
    <View style={styles.sides}>
      <View style={[styles.column, isNewSelector && styles.newSelectorColumn]}>
        <View style={[styles.row, isRTLLanguage && styles.reversed]}>
          <LearnWordText text={wordEntry.text} style={styles.word} />
          {audioUrl ? <AudioButton url={audioUrl} /> : null}
        </View>
        <Text style={styles.knownText}>{wordEntry.knownText}</Text>
      </View>
    </View>
  );
};

/**
 * newSelectorColumn is applied after column, so its left margin of 10 replaces the 17 and a top
 * margin of 15 is added, both scaled. The column still fills the width inside the side paddings.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', paddingHorizontal: 20 },
  column: { flex: 1, marginLeft: scale(17) },
  newSelectorColumn: { marginLeft: scale(10), marginTop: scale(15) },
  row: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  reversed: { flexDirection: 'row-reverse', alignItems: 'flex-end' },
  word: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(22),
    fontWeight: '900',
    letterSpacing: scale(0.16),
    lineHeight: verticalScale(36),
  },
  knownText: {
    color: palette.boulder,
    fontFamily: config.font,
    fontSize: scale(14),
    marginVertical: MVS(16),
  },
});
