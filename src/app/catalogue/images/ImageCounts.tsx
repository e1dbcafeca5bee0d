/*
 * Shows how far an image check has come: a header with the total and a coloured count for each
 * state, and a footer with a copy button for each state. Both work from the list of addresses and
 * a map from address to state. An address missing from the map has not been reached yet and counts
 * as loading.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { copyText } from '#/platform/clipboard';
import { logFailure } from '#/services/logFailure';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import {
  type ImageState,
  type ImageUrlStates,
  imageStates,
  serializeImageUrls,
} from './imageChecks';

type Props = { imageUrls: readonly string[]; imageUrlStatesMap: ImageUrlStates };

/**
 * The order of these keys matters: countByState puts the loading count first, so 'loading' has to
 * be the first key of imageStates for counts and colours to match by index.
 */
const states = Object.keys(imageStates) as ImageState[];

const countByState = ({ imageUrls, imageUrlStatesMap }: Props) => {
  const count = (state: ImageState) =>
    Object.values(imageUrlStatesMap).filter((known) => known === state).length;
  // Loading is not counted in the map, which lacks the addresses not yet reached, but is what the
  // other states leave of the total. Of 10 addresses with 4 loaded and 1 failed, 5 have ended and
  // the first number is 5.
  const ended = states.filter((state) => state !== 'loading').map(count);
  return [imageUrls.length - ended.reduce((sum, each) => sum + each, 0), ...ended];
};

/**
 * countByState returns one number for each state, so states[index] is there for every count.
 */
export const Header = (props: Props) => (
  <View style={styles.header}>
    <Text style={styles.title}>Total number of images</Text>
    <View style={styles.counts}>
      <Text style={styles.total}>{props.imageUrls.length}</Text>
      <Text style={[styles.count, styles.next]}>(</Text>
      {countByState(props).map((count, index) => (
        <Text
          key={states[index]}
          style={[
            styles.count,
            index > 0 && styles.next,
            { color: imageStates[states[index]!].color },
          ]}
        >
          {count}
        </Text>
      ))}
      <Text style={styles.count}>)</Text>
    </View>
  </View>
);

/** Each button copies the addresses that are in its state. */
export const Footer = ({ imageUrls, imageUrlStatesMap }: Props) => (
  <View style={styles.footer}>
    {states.map((state) => {
      // The same default as in the header's count: an address without an entry is loading.
      // Filtering the list instead of the map finds those too and keeps the list's order.
      const ofState = imageUrls.filter((url) => (imageUrlStatesMap[url] ?? 'loading') === state);
      return (
        <TouchableOpacity
          key={state}
          accessibilityLabel={`Copy ${imageStates[state].text}`}
          accessibilityRole="button"
          onPress={() => {
            // The text is put together only on a press, and a failed copy ends in the log.
            copyText(serializeImageUrls(ofState)).catch((error) =>
              logFailure('The addresses were not copied', error),
            );
          }}
          style={[styles.copy, { backgroundColor: imageStates[state].color }]}
        >
          <Icon name="content-copy" size={24} />
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * The radius of 25 is half the side of 50, which makes the copy buttons round.
 */
const styles = StyleSheet.create({
  header: {
    width: config.device_width,
    paddingHorizontal: 20,
    paddingVertical: 18,
    backgroundColor: colorNames.silver_chalice,
  },
  title: {
    marginLeft: 15,
    color: getColorWithAlpha(palette.shark, 0.9),
    fontFamily: config.font_medium,
    fontSize: 20,
  },
  counts: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 5, marginLeft: 15 },
  total: { fontFamily: config.font, fontSize: 18 },
  count: { fontFamily: config.font, fontSize: 16 },
  next: { marginLeft: 6 },
  footer: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: 20 },
  copy: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
