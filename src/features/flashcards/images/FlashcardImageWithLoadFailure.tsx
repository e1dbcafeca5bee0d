/*
 * Shows a card's picture and, once loading has failed, a placeholder with an optional edit button.
 * A state machine owned by this component decides between the two: RESET starts it for an image,
 * and the callbacks of FlashcardImage report success or failure. The effect depends on the image
 * object, so a new object with the same address also sends RESET.
 */
import { useMachine } from '@xstate/react';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import { EditButtonSvg } from '#/ui-kit/drawings/EditButtonSvg';
import { ImageNotFoundPlaceholderSvg } from '#/ui-kit/drawings/ImageNotFoundPlaceholderSvg';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';
import type { CardPicture } from '../content/cardImages';
import { FlashcardImage } from './FlashcardImage';
import { imageLoadMachine } from './imageLoadMachine';

type Props = {
  image: CardPicture;
  /** Offers to choose another picture where this one can't be had. */
  onEdit?: () => void;
};

/** One picture of a flashcard. */
export const FlashcardImageWithLoadFailure = ({ image, onEdit }: Props) => {
  const [state, send] = useMachine(imageLoadMachine);

  // Before the picture can report anything: what it says while nothing loads is not heard.
  useLayoutEffect(() => send({ type: 'RESET', url: image.url }), [send, image]);

  // Any state but error keeps the picture mounted, including the one before RESET, as the first
  // render needs something that can begin to load.
  if (!state.matches('error')) {
    return (
      <FlashcardImage
        source={image.url}
        isPrivate={image.private}
        isLoading={state.matches('loading')}
        onLoad={() => send({ type: 'LOAD_COMPLETE' })}
        onError={() => send({ type: 'LOAD_ERROR' })}
      />
    );
  }
  // Here FlashcardImage is unmounted and can report nothing more. The effect above still runs in
  // this state, so a new image sends RESET from here too.
  return (
    <View style={styles.tile}>
      <View style={styles.placeholder}>
        <ImageNotFoundPlaceholderSvg width="100%" height="100%" />
      </View>
      {onEdit ? (
        <TouchableOpacity
          accessibilityLabel={t('REVIEW_CARD_CHANGE_IMAGE')}
          onPress={onEdit}
          style={styles.editButton}
        >
          <EditButtonSvg width="80%" height="80%" />
        </TouchableOpacity>
      ) : null}
    </View>
  );
};

/**
 * The edit button is sized in percent of the tile, so it shrinks with the picture when several
 * share a block.
 */
const styles = StyleSheet.create({
  tile: { width: '100%', height: '100%' },
  placeholder: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  editButton: {
    position: 'absolute',
    top: -2,
    right: -2,
    zIndex: 1,
    width: '40%',
    height: '40%',
    alignItems: 'flex-end',
  },
});
