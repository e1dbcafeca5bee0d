/*
 * Tells the learner that no unwatched videos are left, with a blue card above a starry drawing.
 * The drawing needs its width as a number, so the view around it is measured first and the result
 * is kept in state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { GraduateSVG } from '#/ui-kit/drawings/GraduateSVG';
import { StarBackgroundSVG } from '#/ui-kit/drawings/StarBackgroundSVG';
import { palette } from '#/ui-kit/palette';

export const NoNewVideosLeft = () => {
  // Zero until the first layout, so the drawing is first rendered with width 0 and again once
  // onLayout reports the real width. A later layout with another width updates it too; an equal
  // one changes nothing.
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <View style={styles.drawing}>
          <GraduateSVG width={190} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{t('THE_METHOD_ALL_VIDEOS_WATCHED.title')}</Text>
          <Text style={styles.body}>{t('THE_METHOD_ALL_VIDEOS_WATCHED.body')}</Text>
        </View>
      </View>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <StarBackgroundSVG subtitle={t('COMPLETE_ADJECTIVE')} width={width} />
      </View>
    </View>
  );
};

/**
 * The card's drawing is absolutely placed and takes no room, so the texts are held to a width of
 * 175 to leave space for it at the right.
 */
const styles = StyleSheet.create({
  page: { gap: 12 },
  card: {
    height: 160,
    borderRadius: 12,
    backgroundColor: palette.royal_blue,
    overflow: 'hidden',
  },
  drawing: { position: 'absolute', right: 0, bottom: 0 },
  texts: { width: 175, marginTop: 24, marginLeft: 14 },
  title: { color: palette.white, fontFamily: config.font_bold, fontSize: 22 },
  body: {
    marginTop: 10,
    color: palette.white,
    fontFamily: config.font,
    fontSize: 14,
    lineHeight: 18,
  },
});
