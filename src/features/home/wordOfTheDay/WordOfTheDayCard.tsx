/*
 * Shows a title, a word with its optional reading and a button that plays its sound. Both days of
 * the word of the day use it, in a dark and a light version. The data comes in as props, except
 * for whether the reading is hidden, which is a setting from the Redux store, so the card must be
 * rendered below a store provider.
 */
import type { LanguageCode } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { WordText } from '#/features/flashcards/texts/WordText';
import { selectShouldHideLanguageReadingText } from '#/state/sharedSelectors';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  title: string;
  audioUrl: string;
  learnTxt: string;
  languageCode: LanguageCode;
  reading?: string;
  /**
   * Left out, the card is light; the caller for today's word turns it on.
   */
  isDark?: boolean;
};

/** A word with its sound, under the name of its day. */
export const WordOfTheDayCard = ({
  title,
  audioUrl,
  learnTxt,
  languageCode,
  reading,
  isDark = false,
}: Props) => {
  // Subscribed here, so a change of the setting redraws the card without the parents passing it
  // down.
  const hideLanguageReading = useSelector(selectShouldHideLanguageReadingText);
  // Goes with the background chosen below: white on the dark card, dark on the grey one. Change
  // both together or the text loses its contrast.
  const textColor = { color: isDark ? palette.white : palette.shark };
  return (
    <View style={[styles.card, isDark && styles.darkCard]}>
      <Text style={[styles.title, textColor]}>{title}</Text>
      <View style={styles.row}>
        <View style={styles.word}>
          <WordText
            languageCode={languageCode}
            text={learnTxt}
            reading={reading}
            hideLanguageReading={hideLanguageReading}
            style={[styles.wordText, textColor]}
          />
        </View>
        <AudioButton
          url={audioUrl}
          buttonColor={palette.white}
          signColor={palette.shark}
          buttonPlayingColor={config.color_dark_grey}
        />
      </View>
    </View>
  );
};

/**
 * The word takes the free width of the row, which keeps the audio button at the right edge and
 * makes long words wrap instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 16,
    backgroundColor: palette.grey_200,
  },
  darkCard: {
    backgroundColor: palette.shark,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.25,
    shadowRadius: 8,
    elevation: 5,
  },
  title: { fontFamily: config.font, fontSize: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  word: { flex: 1, alignItems: 'flex-start' },
  wordText: { fontFamily: config.font_bold, fontSize: 28, lineHeight: 38 },
});
