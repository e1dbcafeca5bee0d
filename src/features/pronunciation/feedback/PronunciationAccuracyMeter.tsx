/*
 * Holds the colour scale for pronunciation scores and draws its legend. One table of bands feeds
 * both the colour of a single word and the bar, so the two use the same colours.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** `end` is the first score that is no longer in the band; the bar shows the bands in percent. */
const bands = [
  { color: '#FF4D4D', end: 41, share: 40 },
  { color: '#FFD700', end: 81, share: 40 },
  { color: '#4CAF50', end: Number.POSITIVE_INFINITY, share: 20 },
] as const;

/**
 * Takes the first band whose end lies above the score, so the bands must stay in ascending order.
 * A score of 40.5 is below 41 and gets the first colour, while 41 gets the second.
 */
export const getWordStyling = (score: number): string =>
  (bands.find(({ end }) => score < end) ?? bands[2]).color;

/**
 * The labels are placed in the same units as the bar, so both must keep this width.
 */
const BAR_WIDTH = 240;
const LABEL_WIDTH = 40;

/**
 * Centres the number under its point on the bar: 40 percent gives 240 * 40 / 100 - 40 / 2 = 76,
 * and the 40 wide label then has its middle at 96.
 */
const BarLabel = ({ percent }: { percent: number }) => (
  <Text style={[styles.label, { left: (BAR_WIDTH * percent) / 100 - LABEL_WIDTH / 2 }]}>
    {percent}
  </Text>
);

/** Tells what the colours of the words mean. */
export const PronunciationAccuracyMeter = () => (
  <View style={styles.meter}>
    <Text style={styles.title}>Pronunciation Accuracy</Text>
    <View style={styles.bar}>
      {bands.map(({ color, share }) => (
        <View key={color} style={{ width: `${share}%`, backgroundColor: color }} />
      ))}
    </View>
    <View style={styles.labels}>
      <BarLabel percent={40} />
      <BarLabel percent={80} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  meter: { alignItems: 'center', gap: 6 },
  title: { color: palette.shark, fontFamily: config.font_medium, fontSize: 15 },
  bar: {
    flexDirection: 'row',
    width: BAR_WIDTH,
    height: 5,
    borderRadius: 3,
    overflow: 'hidden',
  },
  labels: { width: BAR_WIDTH, height: 16 },
  label: {
    position: 'absolute',
    width: LABEL_WIDTH,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 12,
    textAlign: 'center',
  },
});
