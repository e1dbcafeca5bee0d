/*
 * Draws the grid of pictures with an action tile at each end and a button that confirms the
 * choice. It keeps no choice of its own: the pictures and the chosen ones come in as props, and
 * taps go out through the callbacks passed on to each tile. The grid scrolls back to its top
 * whenever the screen gains the focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { Image } from '@tavrel/models';
import { isImage } from '@tavrel/models/images';
import { useCallback, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NUM_PICKER_IMAGES } from '#/platform/constants';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config, scaleAmount } from '#/ui-kit/config';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { FirstLaunchImagePickerHelpLabel } from './FirstLaunchImagePickerHelpLabel';
import { ImagePickerItem, type ImagePickerItemProps } from './ImagePickerItem';

/**
 * Whatever ImagePicker doesn't use itself is spread on to each tile, so a new tile prop has to be
 * added only in ImagePickerItemProps.
 */
type Props = Omit<ImagePickerItemProps, 'item' | 'isSelected'> & {
  images: readonly Image[];
  /** The very records of `images` that are chosen. */
  selectedImages: readonly Image[];
  selectImagesButtonText?: string;
  onSelectImagesButtonPressed: () => void;
};

/**
 * Fills the grid as long as there are no pictures, so the tile that finds more keeps its place at
 * the end.
 */
const getPlaceholderImages = () =>
  Array.from({ length: NUM_PICKER_IMAGES }, () => 'PLACEHOLDER_IMAGE' as const);

/**
 * The two action tiles are there even without pictures. Six pictures make eight tiles, which is
 * four rows of two.
 */
const getImagePickerItems = (images: readonly Image[]) => [
  'PICK_DEVICE_IMAGE' as const,
  ...(images.length > 0 ? images : getPlaceholderImages()),
  'ADVANCED_SEARCH' as const,
];

/** Pictures to choose from, between a tile for one's own and a tile that finds more. */
export const ImagePicker = ({
  images,
  selectedImages,
  selectImagesButtonText,
  onSelectImagesButtonPressed,
  ...itemProps
}: Props) => {
  const insets = useSafeAreaInsets();
  const list = useRef<ScrollView>(null);

  // The height from the last layout, in a ref because a change needn't draw anything. 0 stands for
  // not laid out yet.
  const height = useRef(0);

  const scrollToTop = useCallback(() => list.current?.scrollTo({ y: 0, animated: true }), []);
  // The inner useCallback matters: the focus effect runs again when its function changes, so a new
  // function on each render would throw the list to the top after every tap.
  useFocusEffect(
    useCallback(() => {
      scrollToTop();
    }, [scrollToTop]),
  );
  // In the browser, a screen that is returned to is laid out only after it has the focus.
  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Scrolls on the first layout, or when the height was 0 before. A change from 300 to 280
    // leaves the learner's place in the list alone.
    if (height.current === 0) scrollToTop();
    height.current = layout.height;
  };

  // A picture counts as selected by identity, so an equal copy in selectedImages would enable the
  // button but leave its tile unmarked. While the onboarding hint is shown it takes the footer's
  // place, and there is no button to confirm with. Otherwise the button stays disabled until
  // something is chosen.
  return (
    <View style={[styles.box, { paddingBottom: insets.bottom }]}>
      <ScrollView
        ref={list}
        onLayout={handleLayout}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      >
        <Text accessibilityRole="header" style={styles.header}>
          {t('CHOOSE_IMAGES')}
        </Text>
        <View style={styles.grid}>
          {getImagePickerItems(images).map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place, whatever it shows
            <View key={index} style={styles.cell}>
              <ImagePickerItem
                {...itemProps}
                item={item}
                isSelected={isImage(item) && selectedImages.includes(item)}
              />
            </View>
          ))}
        </View>
      </ScrollView>
      {itemProps.showOnboardingFirstLaunchToolTip ? (
        <FirstLaunchImagePickerHelpLabel />
      ) : (
        <ElevatedContainer noShadow containerStyle={styles.footer}>
          <TavrelButton
            size="big"
            disabled={selectedImages.length === 0}
            testId="AddImages"
            text={selectImagesButtonText}
            onPress={onSelectImagesButtonPressed}
          />
        </ElevatedContainer>
      )}
    </View>
  );
};

/**
 * The list takes 0.42 of the device height, up to about 1154, where a third plus 100 becomes the
 * smaller of the two: a height of 667 gives 280 rather than 322, and 1366 gives 555 rather than
 * 574. A cell is half the device width in height, to match the tiles.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: colorNames.alabaster,
    borderTopColor: palette.grey_200,
    borderTopWidth: 1,
  },
  list: {
    flexGrow: 0,
    // On small phones, what the pictures are for needs its place above them, too.
    maxHeight: Math.min(config.device_height / 3 + 100, 0.42 * config.device_height),
  },
  header: {
    marginVertical: 10,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 16,
    textAlign: 'center',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 3 * scaleAmount },
  cell: {
    width: '50%',
    height: config.device_width / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  footer: { paddingHorizontal: 60 },
});
