/*
 * Shows the page before a lesson begins: an optional picture, the title and summary, the number of
 * activities and the start button. It only displays what it is given; the button's text and the
 * reaction to a press come from LessonPlayer. The texts scroll within a limited height, so a long
 * summary can't push the card and button off the page.
 */
import type { Lesson } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { FastImageRenderer } from '../activities/FastImageRenderer';
import { getMediaItemFullUrl } from '../getMediaItemFullUrl';
import { LessonButton } from '../LessonButton';

type Props = { lesson: Lesson; total: number; buttonText: string; onStart: () => void };

export const LessonStartView = ({ lesson, total, buttonText, onStart }: Props) => {
  // Without a title the heading falls back to the id, such as "Lesson 7". An empty summary or a
  // missing image takes no room.
  const { id, image, summaryDescriptionOfLesson, title } = lesson;
  return (
    <View style={styles.view}>
      {image ? (
        <FastImageRenderer
          size="medium"
          imageUri={getMediaItemFullUrl(image)}
          style={styles.picture}
        />
      ) : null}
      <ScrollView style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {title || `Lesson ${id}`}
        </Text>
        {summaryDescriptionOfLesson ? (
          <Text style={styles.summary}>{summaryDescriptionOfLesson}</Text>
        ) : null}
      </ScrollView>
      <View style={styles.card}>
        <Text style={styles.total}>{total}</Text>
        <Text style={styles.summary}>activities</Text>
      </View>
      <LessonButton text={buttonText} onPress={onStart} style={styles.button} />
    </View>
  );
};

/**
 * Spread first in the styles below, so that a style can still replace its colour, as the summary
 * does. The const assertion keeps 'center' a literal, which the style types require.
 */
const centred = { color: palette.shark, textAlign: 'center' } as const;

/**
 * Worked out once, when the module loads. On a screen 360 wide the picture is 280 by about 156;
 * from a picture width of 288 on, the height stays at 160.
 */
const PICTURE_WIDTH = config.device_width - 80;

const styles = StyleSheet.create({
  // Lower on narrow phones, which would else cut its sides off.
  picture: { width: PICTURE_WIDTH, height: Math.min(160, PICTURE_WIDTH / 1.8) },
  view: { flex: 1, alignItems: 'center', paddingHorizontal: scale(20) },
  texts: { flexGrow: 0, maxHeight: 170, marginVertical: MVS(10) },
  title: { ...centred, fontFamily: config.font_bold, fontSize: MVS(26), lineHeight: MVS(36) },
  summary: {
    ...centred,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(17),
    lineHeight: MVS(25),
  },
  card: {
    alignItems: 'center',
    marginTop: MVS(10),
    paddingHorizontal: 36,
    paddingVertical: MVS(14),
    borderRadius: 16,
    backgroundColor: palette.light_warm_blue,
  },
  total: { ...centred, fontFamily: config.font_bold, fontSize: MVS(40), lineHeight: MVS(50) },
  button: { width: '70%', marginTop: 'auto', marginBottom: MVS(40) },
});
