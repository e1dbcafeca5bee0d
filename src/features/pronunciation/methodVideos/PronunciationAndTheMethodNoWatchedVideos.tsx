/*
 * Shows a fixed heading, a picture and a text below them, for a list without watched videos.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ErrorImage } from '#/images/ErrorImage';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * The heading is translated here, while the text must come already translated from the caller,
 * since it is rendered as it is given.
 */
export const PronunciationAndTheMethodNoWatchedVideos = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('THE_METHOD_NO_WATCHED_VIDEOS.title')}
    </Text>
    <ErrorImage />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 30, marginHorizontal: 20, marginTop: 30 },
  title: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
  },
});
