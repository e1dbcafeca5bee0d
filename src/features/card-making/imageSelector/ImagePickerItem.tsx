/*
 * Draws one tile of the picture grid. The item itself tells which kind: a picture record becomes a
 * picture that can be selected, and a string becomes one of the two action tiles or a placeholder.
 * The tile holds no state and reports taps and load errors through its props.
 */
import type { Image } from '@tavrel/models';
import { isImage } from '@tavrel/models/images';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CameraSVG } from '#/ui-kit/drawings/CameraSVG';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { ImagePickerImage } from '../imageSearch/ImagePickerImage';
import { ImagePickerPlaceholder } from '../personalImages/ImagePickerPlaceholder';

export type ImagePickerItemProps = {
  /**
   * The strings stand for tiles without a picture record; ImagePicker puts them in the list beside
   * the pictures.
   */
  item: Image | 'PICK_DEVICE_IMAGE' | 'ADVANCED_SEARCH' | 'PLACEHOLDER_IMAGE';
  isSelected: boolean;
  onImagePressed: (image: Image) => void;
  onImageLoadError: (image: Image) => void;
  onSelectImageFromDevicePressed: () => void;
  /**
   * Without it the search tile is still drawn, but a press does nothing.
   */
  onFindMorePressed?: () => void;
  /** A newcomer is led to a picture of their own. */
  showOnboardingFirstLaunchToolTip?: boolean;
};

/**
 * Equals the cell that ImagePicker gives each tile. On a width of 390 a cell measures 195 and an
 * action tile 185, which leaves 5 free on each side.
 */
const HALF_WIDTH = config.device_width / 2;
const ICON_SIZE = scale(38);

/**
 * The shared look of the two action tiles: a drawing above its text, the whole of it one button.
 * The highlight changes just the border colour, so the size stays the same.
 */
const ActionTile = ({
  children,
  isHighlighted = false,
  text,
  onPress,
}: {
  children: ReactNode;
  isHighlighted?: boolean;
  text: string;
  onPress?: () => void;
}) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.tile, isHighlighted && styles.highlighted]}
  >
    {children}
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

export const ImagePickerItem = ({
  item,
  isSelected,
  onImagePressed,
  onImageLoadError,
  onSelectImageFromDevicePressed,
  onFindMorePressed,
  showOnboardingFirstLaunchToolTip = false,
}: ImagePickerItemProps) => {
  // Pictures are dealt with first, so the switch below has only strings to tell apart.
  if (isImage(item)) {
    return (
      <ImagePickerImage
        image={item}
        imagePickerSearchFlow="flashcard_image_selector"
        selected={isSelected}
        style={styles.image}
        onImageLoadError={onImageLoadError}
        onImagePressed={onImagePressed}
      />
    );
  }
  switch (item) {
    case 'PICK_DEVICE_IMAGE':
      return (
        <ActionTile
          isHighlighted={showOnboardingFirstLaunchToolTip}
          text={t('ADD_PERSONAL_IMAGE')}
          onPress={onSelectImageFromDevicePressed}
        >
          <CameraSVG width={ICON_SIZE} height={ICON_SIZE} />
        </ActionTile>
      );
    case 'ADVANCED_SEARCH':
      return (
        <ActionTile text={t('IMAGES_SELECTOR_FIND_MORE')} onPress={onFindMorePressed}>
          <Icon name="search" size={38} color={palette.shark} />
        </ActionTile>
      );
    // Of the item's kinds just 'PLACEHOLDER_IMAGE' gets here; a string newly added to the type
    // would be drawn as a placeholder too until it has its own case.
    default:
      return <ImagePickerPlaceholder />;
  }
};

/**
 * The later style in the tile's list wins, so highlighted replaces the grey border.
 */
const styles = StyleSheet.create({
  image: { width: HALF_WIDTH, height: HALF_WIDTH, alignItems: 'center', justifyContent: 'center' },
  tile: {
    width: HALF_WIDTH - 10,
    height: HALF_WIDTH - 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: palette.white,
    borderColor: palette.grey_200,
    borderRadius: scale(18),
    borderWidth: 2,
  },
  highlighted: { borderColor: palette.cream_can },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
});
