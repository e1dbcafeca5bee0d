/*
 * Shows a sentence word with its translation and extra details, followed by the sentence it
 * belongs to. The sentence is optional and governs much of the panel: without it the audio button,
 * the sticker and the sentence block are all left out, and only the texts of the word remain.
 * Nothing is kept between renders.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config, scaleAmount } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { legible, moderateVerticalScale, verticalScale } from '#/ui-kit/scaling';
import { AudioButton } from '../audio/AudioButton';
import { LearnWordText } from '../texts/LearnWordText';
import { SentenceInfo } from '../texts/SentenceInfo';
import { getSentenceWordExtraInfo } from './getSentenceWordExtraInfo';
import { Sticker } from './Sticker';

type Props = {
  word: SentenceWord;
  /**
   * The button's sound comes from here, not from the word.
   */
  sentence?: AnySentence;
  /**
   * Handed to the audio button, so it has no effect without a sentence.
   */
  autoPlay?: boolean;
  /**
   * Puts the button to the left of the word, and is passed on to SentenceInfo for the sentence
   * itself.
   */
  isRTLLanguage?: boolean;
  shouldMatchExactText?: boolean;
};

/** A word of a sentence over the sentence itself, which the button plays. */
export const SentenceWordInfo = ({
  word,
  sentence,
  autoPlay,
  isRTLLanguage,
  shouldMatchExactText,
}: Props) => {
  // Worked out from the word and, if there is one, its sentence; an empty result draws no line,
  // any other is shown in capitals.
  const extraInfo = getSentenceWordExtraInfo(word, sentence);
  return (
    <View style={styles.column}>
      <View style={[styles.row, isRTLLanguage && styles.reversed]}>
        <LearnWordText
          text={word.learn_txt}
          reading={isSentenceWord(word) ? word.reading : undefined}
          style={styles.word}
        />
        {sentence ? <AudioButton url={sentence.audio_url} autoPlay={autoPlay} /> : null}
      </View>
      <Text style={styles.knownText}>{word.known_txt}</Text>
      {extraInfo ? <Text style={styles.extraInfo}>{extraInfo.toLocaleUpperCase()}</Text> : null}
      {sentence && word.abstract ? (
        <Sticker text={t('STICKERS.abstractWord')} containerStyle={styles.sticker} />
      ) : null}
      {sentence ? (
        <View style={styles.sentence}>
          <SentenceInfo
            isRTLLanguage={isRTLLanguage}
            sentence={sentence}
            shouldMatchExactText={shouldMatchExactText}
            word={word}
          />
        </View>
      ) : null}
    </View>
  );
};

/**
 * The side margin grows with the device: a scaleAmount of 1.5 turns 26 into 39. The sticker gets
 * its background here because Sticker sets none itself.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 26 * scaleAmount },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  reversed: { flexDirection: 'row-reverse' },
  word: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: verticalScale(24),
    fontWeight: '900',
    letterSpacing: 0.66,
  },
  knownText: {
    color: config.color_text_grey,
    fontFamily: config.font,
    fontSize: legible(verticalScale(14)),
    letterSpacing: 0.33,
  },
  extraInfo: { color: colorNames.silver_chalice, fontSize: legible(verticalScale(12)) },
  sentence: { marginTop: moderateVerticalScale(8) },
  sticker: { marginTop: moderateVerticalScale(6), backgroundColor: colorNames.cotton_candy },
});
