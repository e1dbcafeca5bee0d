/*
 * Lays out a card's pictures: one alone takes a whole square, two share a block twice as wide as
 * it is high, and more go to the corners of a square. CardImages gives the memoized PictureBlock a
 * wrapper that stays the same function and reads the current handler from a ref, so a new handler
 * alone redraws nothing. Heights are percentages of the parent unless a constant height is asked
 * for, when they derive from SIDE.
 */
import { memo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { config } from '#/ui-kit/config';
import type { CardPicture } from '../content/cardImages';
import { FlashcardImageWithLoadFailure } from '../images/FlashcardImageWithLoadFailure';
import { pictureFrame } from './pictureFrame';

type Props = {
  images: readonly CardPicture[];
  onChangeImageSelected?: () => void;
  useConstantHeight?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Indexed by a picture's position, so a pair lands top left and top right. A position past the
 * fourth has no corner here.
 */
const CORNERS: readonly ViewStyle[] = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

/** One picture fills the block, two stand side by side, more stand in a square of four. */
const PictureBlock = memo(({ images, onChangeImageSelected, useConstantHeight, style }: Props) => {
  const [first] = images;
  if (first && images.length === 1) {
    return (
      <View
        style={[
          pictureFrame.singleContainer,
          styles.square,
          useConstantHeight && styles.constantSquare,
          style,
        ]}
      >
        <FlashcardImageWithLoadFailure image={first} onEdit={onChangeImageSelected} />
      </View>
    );
  }

  const isPair = images.length === 2;
  const block = isPair
    ? [styles.pair, useConstantHeight && styles.constantPair]
    : [styles.square, useConstantHeight && styles.constantSquare];
  return (
    <View style={[block, style]}>
      {images.slice(0, GLOBAL_CONSTANTS.max_num_images_per_flashcard).map((image, index) => (
        <View
          key={image.url}
          style={[
            pictureFrame.singleContainer,
            styles.tile,
            isPair && styles.pairTile,
            CORNERS[index],
          ]}
        >
          <FlashcardImageWithLoadFailure image={image} onEdit={onChangeImageSelected} />
        </View>
      ))}
    </View>
  );
});

/** The pictures are not drawn anew for a new callback: that would cost frames while the card turns. */
export const CardImages = ({ onChangeImageSelected, ...props }: Props) => {
  const latest = useRef(onChangeImageSelected);
  latest.current = onChangeImageSelected;
  // The initializer runs once, so this function keeps its identity, while the ref lets it call the
  // handler of the latest render.
  const [changeImage] = useState(() => () => latest.current?.());
  // Without a handler undefined is passed on, not the wrapper, so that the failure tile offers no
  // edit button.
  return <PictureBlock {...props} onChangeImageSelected={onChangeImageSelected && changeImage} />;
};

// On a low screen, the buttons over the card's foot would hide what stands below the pictures.
const HEIGHT_OF_THE_REST = 380;
/**
 * On a device 400 wide and 800 high this is min(340, max(160, 420)) = 340. At a height of 500 the
 * rest would leave 120, so the floor of 160 applies.
 */
const SIDE = Math.min(
  config.device_width - 60,
  Math.max(160, config.device_height - HEIGHT_OF_THE_REST),
);

const styles = StyleSheet.create({
  square: { width: 'auto', maxWidth: '100%', height: '50%', aspectRatio: 1 },
  constantSquare: { height: SIDE },
  pair: { maxWidth: '100%', height: '27%', aspectRatio: 2 },
  constantPair: { height: SIDE / 2 },
  tile: { position: 'absolute', width: '49%', height: '49%' },
  pairTile: { height: '100%' },
});
