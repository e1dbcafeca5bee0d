import { useNavigation } from '@react-navigation/native';
import type { PersonalizedImageSource } from '@tavrel/models';
import { useSelector } from 'react-redux';
import type { SwipeUpModalParams } from '#/modals/SwipeUpModal';
import { leaveRoute } from '#/navigation/leaveRoute';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { WordToDraw } from '../imageSearch/searchTexts';
import type { ImageUploadModalParams } from '../imageUpload/ImageUploadModal';
import { fetchImageFromCamera, fetchImageFromLibrary } from './fetchPersonalImage';
import { PersonalizedImageMenuContent } from './PersonalizedImageMenuContent';

type Options = Pick<ImageUploadModalParams, 'addProcessedPersonalImage'> & {
  hideDrawing?: boolean;
  /** The word to draw. */
  word?: WordToDraw;
  extraSwipeUpModalProps?: Partial<SwipeUpModalParams>;
  /** For photos only: a drawing is always shown whole. */
  extraImageUploadProps?: Partial<ImageUploadModalParams>;
};

/** The picker's own screen has to be gone before a modal can open over the app. */
const PICKER_CLOSES_MS = 500;

const openUploadModal = (params: ImageUploadModalParams) =>
  modalApi.openModal('ImageUploadModal', params);

const leaveDrawingTool = () => {
  const question = modalStackState.get().find(({ name }) => name === 'ConfirmationModal');
  // Whoever has hidden the upload may be asked just now whether to give the drawing up.
  if (leaveRoute('DrawingTool')) modalStackState.close(question);
};

/** Gives a function that lets the learner take, choose or draw a picture of their own. */
export const useImageUpload = ({
  addProcessedPersonalImage,
  hideDrawing = false,
  word,
  extraSwipeUpModalProps,
  extraImageUploadProps,
}: Options) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const navigation = useNavigation();

  const draw = () => {
    if (!langPairCode || !word) return;
    const onDrawn = (path?: string) =>
      openUploadModal({
        addProcessedPersonalImage,
        imagePickerResponse: path ? { uri: path } : { errorCode: 'others' },
        // The learner may have left the drawing tool by themselves while the picture was stored.
        navigation: { goBack: leaveDrawingTool },
        showPickImageModal,
        source: 'drawing',
      });
    navigationApi.navigate('DrawingTool', {
      langPairCode,
      word,
      onDrawingSubmitted: onDrawn,
      onError: () => onDrawn(),
    });
  };

  const pick = async (source: 'camera' | 'library') => {
    const fetchImage = source === 'camera' ? fetchImageFromCamera : fetchImageFromLibrary;
    const imagePickerResponse = await fetchImage();
    if (imagePickerResponse.didCancel) return;
    const params = { addProcessedPersonalImage, imagePickerResponse, showPickImageModal };
    if (imagePickerResponse.errorCode) {
      openUploadModal({ ...params, ...extraImageUploadProps });
      return;
    }
    if (!imagePickerResponse.uri) {
      throw new Error("Image picker response doesn't have an error nor an URI");
    }
    setTimeout(
      () => openUploadModal({ ...params, navigation, source, ...extraImageUploadProps }),
      PICKER_CLOSES_MS,
    );
  };

  const onPickOption = (source: PersonalizedImageSource) => {
    if (source === 'drawing') draw();
    else void pick(source);
  };

  const showPickImageModal = () => {
    const params: SwipeUpModalParams = {
      canBackOut: false,
      content: (
        <PersonalizedImageMenuContent hideDrawing={hideDrawing} onPickOption={onPickOption} />
      ),
      fitContent: true,
      hasXButton: true,
      remainOpenOnBackgroundTap: true,
      ...extraSwipeUpModalProps,
    };
    modalApi.openModal('SwipeUpModal', params);
  };

  return [showPickImageModal] as const;
};
