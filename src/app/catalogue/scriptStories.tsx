/*
 * Shows Japanese and Mandarin samples, with and without reading aids, each above a box with its
 * translation. `ScriptSample` supplies the frame for both groups, and the stories differ in the
 * text component they put inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { JapaneseText } from '#/features/flashcards/texts/JapaneseText';
import { MandarinText } from '#/features/flashcards/texts/MandarinText';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { CenteredView } from './CenteredView';
import { storyGroup } from './storyGroup';

type Props = { children: ReactNode; translation: string };

/** A text in its own script, and what it means in a box below. */
const ScriptSample = ({ children, translation }: Props) => (
  <CenteredView>
    <View style={styles.box}>{children}</View>
    <View style={[styles.box, styles.translation]}>
      <Text style={styles.text}>{`"${translation}"`}</Text>
    </View>
  </CenteredView>
);

/**
 * Text and reading are the same for every story made here; just the translation differs, which
 * shows the box with short and long lines. In the reading, the brackets hold the sound of the
 * character before them: かんが belongs to 考, while え stands outside.
 */
const thought = (translation: string) => () => (
  <ScriptSample translation={translation}>
    <JapaneseText text="考え" reading="考[かんが]え" isReadingWholeWord={false} />
  </ScriptSample>
);

export const japaneseStories = storyGroup('Japanese', {
  'No Furigana': () => (
    <ScriptSample translation="From here to there">
      <JapaneseText text="ここからそこまで" hideReading />
    </ScriptSample>
  ),
  Sentence: thought('I hope you will be completely cured'),
  'Long Sentence': thought(
    "It's about my brother. Lately, he's been hanging out with the wrong sort of people. Don't you know anything about it?",
  ),
  'Long Kanji Reading': thought('The will is as good as the deed'),
});

/**
 * Joined in order, the parts give 我敲到拇指了, the text of the 'No Pinyin' story. Each part's text is
 * also its React key, so no text may occur twice.
 */
const hitMyThumb = [
  ['我', 'wǒ'],
  ['敲到', 'qiāodào'],
  ['拇指', 'mǔzhǐ'],
  ['了', 'le'],
] as const;

export const mandarinStories = storyGroup('Mandarin', {
  'No Pinyin': () => (
    <ScriptSample translation="I hit my thumb">
      <MandarinText text="我敲到拇指了" hideReading style={styles.text} />
    </ScriptSample>
  ),
  Sentence: () => (
    <ScriptSample translation="I hit my thumb">
      <View style={styles.row}>
        {hitMyThumb.map(([text, reading]) => (
          <MandarinText key={text} text={text} reading={reading} />
        ))}
      </View>
    </ScriptSample>
  ),
});

/**
 * The box keeps 40 free on either side when centred: a device width of 390 gives a box of 310.
 * `translation` comes after `box` in the style array, so its smaller padding wins.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: config.device_width - 80,
    borderColor: 'black',
    borderRadius: verticalScale(10),
    borderWidth: 2,
    padding: verticalScale(20),
    backgroundColor: '#f0e9c5',
  },
  translation: { marginTop: verticalScale(10), padding: verticalScale(8) },
  text: { fontFamily: config.font, textAlign: 'center' },
  row: { flexDirection: 'row' },
});
