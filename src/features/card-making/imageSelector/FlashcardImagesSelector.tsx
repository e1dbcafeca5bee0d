/*
 * Joins the word panel, the picture grid and the ways to get more pictures into one choice for a
 * flashcard. The selection hook holds the pictures on offer and the chosen ones; taps, uploads and
 * the advanced search all feed into it. The button records the choice for the word, if wanted, and
 * then hands it to onImagesSelected. Uploads and sheets can answer after the word has changed or
 * the panel has gone, so their callbacks check refs that hold the present state.
 */
import type { Image, LanguagePairCode } from '@tavrel/models';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ImageSelectorWordOrSentenceInfo } from '#/features/flashcards/panels/ImageSelectorWordOrSentenceInfo';
import {
  shouldShowImageSelectorUserGuidanceModal,
  showImageSelectorUserGuidanceModal,
} from '#/modals/guidance/userGuidance';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { selectIsLearnLanguageRTL, selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import type { ImageUploadModalParams } from '../imageUpload/ImageUploadModal';
import { useImageUpload } from '../personalImages/useImageUpload';
import type { FlashcardImagesSelectorParams } from './FlashcardImagesSelectorParams';
import { ImagePicker } from './ImagePicker';
import { markImageAsSelected } from './imageSelection';
import { showFlashcardImageSelectorSurveyIfNeeded } from './showFlashcardImageSelectorSurveyIfNeeded';
import { useImageSelection } from './useImageSelection';
import { getWordToSearchFor } from './wordToPicture';
import { writeImageRecommendation } from './writeImageRecommendation';

type Props = Pick<
  FlashcardImagesSelectorParams,
  | 'infoTipText'
  | 'preloadedImages'
  | 'selectedImages'
  | 'sentence'
  | 'shouldAssociateImages'
  | 'shouldAutoPlayAudio'
  | 'shouldMatchExactText'
  | 'targetFlashcardType'
  | 'updatingFlashcard'
  | 'word'
> & {
  selectImagesButtonText?: string;
  onImagesSelected: (images: Image[]) => unknown;
  /** A first picture of the learner's own completes the choice. */
  isOnboarding?: boolean;
  underHeaderComponent?: ReactNode;
  children?: ReactNode;
  /** False keeps the panel above the pictures at its natural height. */
  wordOrSentenceInfoGrows?: boolean;
};

/**
 * Taken from the callback's own parameter, so the two can't drift apart.
 */
type ProcessedImage = Parameters<ImageUploadModalParams['addProcessedPersonalImage']>[0];

/** The guidance sheet has to be gone before the next one can open. */
const SHEET_CLOSES_MS = 30;

const Selector = ({
  langPairCode,
  word,
  sentence,
  selectedImages,
  preloadedImages,
  onImagesSelected,
  selectImagesButtonText,
  shouldAssociateImages = true,
  shouldAutoPlayAudio = false,
  shouldMatchExactText = true,
  targetFlashcardType,
  updatingFlashcard,
  isOnboarding = false,
  underHeaderComponent,
  children,
  wordOrSentenceInfoGrows = true,
}: Props & { langPairCode: LanguagePairCode }) => {
  const isRTLLanguage = useSelector(selectIsLearnLanguageRTL);
  // isOnboarding gives only the first value; a tap on a picture turns the hint off for as long as
  // this component stays mounted.
  const [showOnboardingFirstLaunchToolTip, setShowOnboardingFirstLaunchToolTip] =
    useState(isOnboarding);
  const selection = useImageSelection({
    langPairCode,
    preloadedImages,
    selectedImages,
    sentence,
    targetFlashcardType,
    word,
  });
  const { pickerImages, selectedPickerImages } = selection;
  // Sheets and modals answer later, to a choice that has gone on meanwhile or is over.
  const latest = useRef({ onImagesSelected, selectedPickerImages, word });
  // Written on every render, so a callback that a modal has kept reads today's choice and not the
  // one it was created with.
  latest.current = { onImagesSelected, selectedPickerImages, word };
  const isShown = useRef(true);

  useEffect(() => {
    // The cleanup sets this to false, so an effect that runs again for the same component has to
    // set it back.
    isShown.current = true;
    // isWanted is a function, so it can be asked again after a wait, when the panel may be gone.
    void showFlashcardImageSelectorSurveyIfNeeded({
      isWanted: () => isShown.current,
      langPairCode,
      word,
    });
    return () => {
      isShown.current = false;
    };
  }, []);

  // Takes in a picture of the learner's own. Nothing happens without a picture, after the panel
  // has gone, or when another word is shown by now.
  const addProcessedPersonalImage = ({ selectedImage, source }: Partial<ProcessedImage>) => {
    // The plain word is the one this callback was created for, while latest holds the one on
    // display; if the ids differ, the picture would end up with the wrong word.
    const isForThisWord = isShown.current && latest.current.word.id === word.id;
    if (!selectedImage || !isForThisWord) return;
    if (isOnboarding) {
      // The state doesn't hold the new picture yet, so the finished choice is worked out here from
      // the latest one and handed over without a press of the button.
      const images = markImageAsSelected(latest.current.selectedPickerImages, selectedImage);
      latest.current.onImagesSelected([...images]);
    }
    selection.addImages([selectedImage]);
    const { known_txt, learn_txt } = getWordToSearchFor(word, sentence);
    // A drawing is reported with the known word, any other source with the learned one. Without a
    // source that field is left out.
    analytics.track('Personal Image Uploaded', {
      ...(source && { source }),
      ...(source === 'drawing' ? { knownWord: known_txt } : { learnWord: learn_txt }),
      language: langPairCode,
    });
  };

  const [showPickImageModal] = useImageUpload({
    addProcessedPersonalImage,
    hideDrawing: isOnboarding,
    word,
  });

  // Opens the upload modal at once, or after the guidance sheet if that is still due.
  const onSelectImageFromDevicePressed = () => {
    if (!shouldShowImageSelectorUserGuidanceModal()) {
      showPickImageModal();
      return;
    }
    showImageSelectorUserGuidanceModal(() => {
      setTimeout(() => {
        // The panel may have been left during those 30 ms, and the modal would then open over
        // another screen.
        if (isShown.current) showPickImageModal();
      }, SHEET_CLOSES_MS);
      // Noted when the sheet calls back, not when it opens, and without waiting for the timer.
      store.dispatch(updateUserAppDataUpstream({ hasShownUserGuidanceForImageSelector: true }));
    });
  };

  // The pictures already on offer are excluded from that search, and what is chosen there comes
  // back through selection.addImages.
  const onFindMorePressed = () =>
    navigationApi.navigate('AdvancedImageSearch', {
      imagesToExclude: pickerImages,
      langPairCode,
      onImagesSelected: selection.addImages,
      sentence,
      word,
    });

  // The recording is started first but not awaited, so it doesn't hold up the opener. The opener
  // gets a copy of the list and can't change the selection's own.
  const onSelectImagesButtonPressed = () => {
    if (shouldAssociateImages) {
      writeImageRecommendation({
        images: selectedPickerImages,
        langPairCode,
        sentence,
        targetFlashcardType,
        updatingFlashcard,
        word,
      });
    }
    onImagesSelected([...selectedPickerImages]);
  };

  return (
    <View style={styles.screen}>
      <ImageSelectorWordOrSentenceInfo
        autoPlay={shouldAutoPlayAudio}
        containerStyle={wordOrSentenceInfoGrows ? styles.growing : undefined}
        isRTLLanguage={isRTLLanguage}
        sentence={sentence}
        shouldMatchExactText={shouldMatchExactText}
        underHeaderComponent={underHeaderComponent}
        word={word}
      />
      {children}
      <ImagePicker
        images={pickerImages}
        selectedImages={selectedPickerImages}
        selectImagesButtonText={selectImagesButtonText}
        showOnboardingFirstLaunchToolTip={showOnboardingFirstLaunchToolTip}
        onFindMorePressed={onFindMorePressed}
        onImageLoadError={selection.onImageLoadError}
        onImagePressed={(image) => {
          // With the hint gone, ImagePicker shows its button in that place, so the learner can
          // confirm what was tapped.
          setShowOnboardingFirstLaunchToolTip(false);
          selection.toggleImage(image);
        }}
        onSelectImageFromDevicePressed={onSelectImageFromDevicePressed}
        onSelectImagesButtonPressed={onSelectImagesButtonPressed}
      />
    </View>
  );
};

/** Lets the learner choose up to four pictures for what a flashcard teaches. */
export const FlashcardImagesSelector = (props: Props) => {
  // The hooks in Selector need a language pair, so it isn't mounted until there is one.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  return langPairCode ? <Selector {...props} langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  growing: { flex: 1 },
});
