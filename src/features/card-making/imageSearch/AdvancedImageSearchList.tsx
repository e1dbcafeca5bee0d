/*
 * Draws a band of fixed height that holds a spinner during a new search, a message when a finished
 * search has no pictures, or else a sideways list of tiles. It keeps no state: pictures and chosen
 * positions come in as props, while taps and reaching the end go out through the callbacks. A tile
 * is known by its position in `images`, so the positions must belong to that same list.
 */
import type { Image } from '@tavrel/models';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config, scaleAmount } from '#/ui-kit/config';
import { Spinner } from '#/ui-kit/Spinner';
import { scale } from '#/ui-kit/scaling';
import { ImagePickerImage } from './ImagePickerImage';

type Props = {
  images: readonly Image[];
  /**
   * While this is true an empty result is not announced yet; the list stays in place until loading
   * ends.
   */
  isLoading: boolean;
  isNewSearch: boolean;
  /**
   * Passed on as `extraData` too, since a FlatList does not redraw its rows for a change outside
   * `data`.
   */
  selectedSearchImageIndexes: readonly number[];
  onEndReached: () => void;
  onSelectIndex: (index: number) => void;
};

/** The pictures found, in one row. */
export const AdvancedImageSearchList = ({
  images,
  isLoading,
  isNewSearch,
  selectedSearchImageIndexes,
  onEndReached,
  onSelectIndex,
}: Props) => (
  <View aria-busy={isLoading} style={styles.band}>
    {isNewSearch ? (
      <Spinner color={config.color_green} />
    ) : images.length === 0 && !isLoading ? (
      <Text style={styles.nothing}>{t('EXPLORE.no_results.error')}</Text>
    ) : (
      <FlatList
        data={images}
        extraData={selectedSearchImageIndexes}
        horizontal
        initialNumToRender={10}
        keyExtractor={({ url }, index) => `${url}${index}`}
        maxToRenderPerBatch={10}
        onEndReached={onEndReached}
        onEndReachedThreshold={config.isAndroid ? 0.5 : 0}
        renderItem={({ item, index }) => (
          <ImagePickerImage
            image={item}
            imagePickerSearchFlow="advanced_search"
            onImagePressed={() => onSelectIndex(index)}
            selected={selectedSearchImageIndexes.includes(index)}
            style={styles.tile}
          />
        )}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        windowSize={2}
      />
    )}
  </View>
);

/**
 * Both the side of a tile and the height of the band, so one row fills it exactly. It stands above
 * `styles`, which reads it while the module loads.
 */
const SIDE = 168 * scaleAmount;

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', width: '100%', height: SIDE },
  nothing: { color: config.color_darkest_grey_text, fontFamily: config.font, fontSize: 16 },
  list: { width: '100%' },
  tile: { width: SIDE, height: SIDE, marginLeft: scale(3) },
});
