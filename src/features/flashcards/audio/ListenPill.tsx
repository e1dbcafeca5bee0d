/*
 * Turns a playback state into one of three faces: an error text, a moving waveform, or an icon
 * with a label. `ListenPill` takes the title out of its props, draws it above the pill and hands
 * the remaining state to `Content`. Nothing is remembered here, so the face follows the state
 * given at each render.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AudioSVG } from '#/ui-kit/drawings/AudioSVG';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import type { PlaybackState } from './createPlayback';
import Waveform from './Waveform';

/**
 * The waveform is mounted only while the sound plays, which is also what starts and stops its
 * animation.
 */
const Content = ({ isPlaying, hasFailed }: PlaybackState) => {
  if (hasFailed) return <Text style={styles.text}>{t('REVIEW_LISTEN_ERROR')}</Text>;
  if (isPlaying) return <Waveform color={config.color_darkest_grey} width={40} height={32} />;
  return (
    <>
      <AudioSVG width={16} height={16} color={config.color_darkest_grey} />
      <Text style={[styles.text, styles.besideIcon]}>{t('REVIEW_LISTEN_BUTTON')}</Text>
    </>
  );
};

/** The face of the buttons that play a card's sound. */
export const ListenPill = ({ title, ...state }: PlaybackState & { title?: string }) => (
  <View style={styles.column}>
    {title ? <Text style={styles.title}>{title}</Text> : null}
    <View style={[styles.pill, state.hasFailed && styles.failed]}>
      <Content {...state} />
    </View>
  </View>
);

/**
 * The pill has a fixed size, so the button keeps its shape when text, icon and waveform replace
 * one another.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: {
    marginBottom: 4,
    color: config.color_light_grey_text,
    fontFamily: config.font,
    fontSize: verticalScale(14),
    textAlign: 'center',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 40,
    backgroundColor: palette.green_300,
    borderRadius: 30,
  },
  failed: { backgroundColor: config.color_red },
  text: { color: config.color_darkest_grey, fontFamily: config.font_medium, fontSize: 16 },
  besideIcon: { marginLeft: 10 },
});
