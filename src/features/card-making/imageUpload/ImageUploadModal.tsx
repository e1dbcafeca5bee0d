import type { Image, PersonalizedImageSource } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { checkImageExistenceAndProcessUpload } from '#/features/flashcards/images/checkImageExistenceAndProcessUpload';
import {
  getImagePathFromPickerResponse,
  type ImagePickerResponse,
} from '#/features/flashcards/images/pickedPhotoPaths';
import type { ModalProps } from '#/navigation/modalApi';
import { displayUri } from '#/platform/files';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { useBackButton } from '#/ui-kit/useBackButton';
import { DuplicateImageView, ImageConfirmationView, ImageUploadView } from './imageUploadViews';

type ProcessedPersonalImage = { selectedImage: Image; source?: PersonalizedImageSource };

export type ImageUploadModalParams = {
  imagePickerResponse: ImagePickerResponse;
  /** Given the stored picture, once; not called when there is none in the end. */
  addProcessedPersonalImage: (image: ProcessedPersonalImage) => void;
  /** Lets the learner choose another picture. */
  showPickImageModal?: () => void;
  /** Absent when the picker has failed. */
  source?: PersonalizedImageSource;
  /** Leaves the drawing tool. */
  navigation?: { goBack: () => void };
  /** Takes a picture that another flashcard shows without asking. */
  ignoreDuplicateError?: boolean;
  circlePreview?: boolean;
};

type ViewState =
  | { viewType: 'confirmation' }
  | { viewType: 'uploading'; errorMessage?: string }
  | { viewType: 'image_duplicate_confirmation'; duplicateImage: Image };

/** Shows a learner's own picture, stores it and hands it to the screen that asked for it. */
export const ImageUploadModal = ({ modal }: ModalProps<ImageUploadModalParams>) => {
  const {
    imagePickerResponse,
    addProcessedPersonalImage,
    showPickImageModal,
    source,
    navigation,
    ignoreDuplicateError = false,
    circlePreview = false,
  } = modal.params!;
  const isDrawing = source === 'drawing';
  const [state, setState] = useState<ViewState>(() =>
    imagePickerResponse.errorCode
      ? { viewType: 'uploading', errorMessage: t('IMAGE_PICKER_DEVICE_ERROR_MESSAGE') }
      : { viewType: 'confirmation' },
  );
  const close = () => modal.closeModal();

  const goBackIfDrawing = () => {
    if (isDrawing) navigation?.goBack();
  };
  useEffect(() => {
    if (imagePickerResponse.errorCode) goBackIfDrawing();
  }, []);

  useBackButton(() => {
    close();
    return true;
  });

  /** A drawing stays open below until it is stored: it can't be picked once more. */
  const addImageAndClose = (selectedImage: Image) => {
    goBackIfDrawing();
    addProcessedPersonalImage({ selectedImage, source });
    close();
  };

  const processConfirmedDeviceImage = async () => {
    setState({ viewType: 'uploading' });
    try {
      if (!source) throw new Error('A picture without a source cannot be stored');
      const { hash, ref, status } = await checkImageExistenceAndProcessUpload({
        imagePickerResponse,
        source,
      });
      const selectedImage = { hash, id: ref, private: true, url: ref };
      if (status === 'assigned' && !ignoreDuplicateError) {
        setState({ viewType: 'image_duplicate_confirmation', duplicateImage: selectedImage });
      } else {
        addImageAndClose(selectedImage);
      }
    } catch (error) {
      logFailure('The picture was not uploaded', error);
      setState({ viewType: 'uploading', errorMessage: t('IMAGE_PICKER_ERROR_MESSAGE') });
    }
  };

  const pickAnotherAndClose = () => {
    close();
    // A drawing lies open below this modal, as it was.
    if (!isDrawing) showPickImageModal?.();
  };

  switch (state.viewType) {
    case 'confirmation':
      return (
        <ImageConfirmationView
          isCircle={circlePreview}
          isDrawing={isDrawing}
          uri={displayUri(getImagePathFromPickerResponse(imagePickerResponse) ?? '')}
          pickAnotherText={source && t(`IMAGE_PICKER_IMAGE_CONFIRMATION_TAKE_ANOTHER.${source}`)}
          onConfirm={() => void processConfirmedDeviceImage()}
          onPickAnother={pickAnotherAndClose}
        />
      );
    case 'uploading':
      return <ImageUploadView errorMessage={state.errorMessage} onClose={close} />;
    case 'image_duplicate_confirmation':
      return (
        <DuplicateImageView
          onCancel={close}
          onUseAnyway={() => addImageAndClose(state.duplicateImage)}
        />
      );
  }
};
