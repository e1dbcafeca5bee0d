/*
 * Draws one square tile of a picture chooser: the flow picks the tile's side and inset, an inner
 * square holds the rounded frame, and the check mark sits over its top right corner. The tile
 * keeps no state; its owner passes in loading and selection and hears of load results through the
 * callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config, scaleAmount } from '#/ui-kit/config';
import { CircleCheckSVG } from '#/ui-kit/drawings/CircleCheckSVG';
import { scale } from '#/ui-kit/scaling';
import { FlashcardImage } from './FlashcardImage';

export type ImagePickerSearchFlow = 'advanced_search' | 'flashcard_image_selector';

type Props = {
  /** Drawn in place of the picture. */
  children?: ReactNode;
  url: string;
  isLoading: boolean;
  isPrivate?: boolean;
  onLoad?: () => void;
  onError?: () => void;
  selected?: boolean;
  imagePickerSearchFlow?: ImagePickerSearchFlow;
};

const BADGE_SIZE = 24;

/**
 * Without a flow the tile takes the half-screen size: a 400 wide device gives a side of 190, an
 * inset of 1 and an inner square of 189.
 */
const getSizes = (flow?: ImagePickerSearchFlow) =>
  flow === 'advanced_search'
    ? { side: 168 * scaleAmount, inset: 6 }
    : { side: config.device_width / 2 - 10, inset: 1 };

/** A picture to choose: a framed square with a check mark on its corner while it is chosen. */
export const SelectableFlashcardImage = ({
  children,
  url,
  isLoading,
  isPrivate,
  onLoad,
  onError,
  selected = false,
  imagePickerSearchFlow,
}: Props) => {
  const { side, inset } = getSizes(imagePickerSearchFlow);
  // The badge is moved up by this same padding, so its top meets the outer edge of the box.
  const room = inset * scaleAmount;
  return (
    <View style={[styles.box, { width: side, height: side, paddingRight: room, paddingTop: room }]}>
      <View style={{ width: side - inset, height: side - inset }}>
        <View style={styles.frame}>
          {children ?? (
            <FlashcardImage
              isLoading={isLoading}
              isPrivate={isPrivate}
              onLoad={onLoad}
              onError={onError}
              source={url}
            />
          )}
        </View>
        {selected ? (
          <View style={[styles.badge, { top: -room, right: scale(-inset) }]}>
            <CircleCheckSVG width={BADGE_SIZE} height={BADGE_SIZE} />
          </View>
        ) : null}
      </View>
    </View>
  );
};

/**
 * The frame clips the picture to its round corners; the badge is therefore its sibling, since
 * inside the frame it would be cut off.
 */
const styles = StyleSheet.create({
  box: { overflow: 'visible' },
  frame: {
    flex: 1,
    borderColor: colorNames.porcelain,
    borderRadius: scale(18),
    borderWidth: 2,
    overflow: 'hidden',
  },
  badge: { position: 'absolute', zIndex: 1 },
});
