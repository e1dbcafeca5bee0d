import type { Image } from '@tavrel/models';
import { GLOBAL_CONSTANTS, NUM_PICKER_IMAGES } from '#/platform/constants';
import { takeUnique } from '../imageSearch/imageSearchService';

type Images = readonly Image[];

export type ImageSelection = {
  /** The candidates on the screen. */
  pickerImages: Images;
  /** The chosen ones, the first choice first. They are the very records of `pickerImages`. */
  selectedPickerImages: Images;
  /** Could not be loaded, so they aren't offered again. */
  failedImages: Images;
};

export const noImages: ImageSelection = {
  pickerImages: [],
  selectedPickerImages: [],
  failedImages: [],
};

const includes = (images: Images, { url }: Image) => images.some((image) => image.url === url);
const isInPicker = ({ pickerImages }: ImageSelection, image: Image) =>
  includes(pickerImages, image);
const hasPreviouslyFailed = ({ failedImages }: ImageSelection, image: Image) =>
  includes(failedImages, image);

/** What is chosen comes first, and room is left for few others. */
const choosePickerImages = (candidates: Images, selected: Images): Images =>
  takeUnique(NUM_PICKER_IMAGES, [...selected, ...candidates]);

/** Beyond the most that a flashcard carries, the picture chosen first gives way. */
export const markImageAsSelected = (selected: Images, image: Image): Images =>
  includes(selected, image)
    ? selected
    : [...selected, image].slice(-GLOBAL_CONSTANTS.max_num_images_per_flashcard);

const markImagesAsSelected = (selected: Images, images: Images): Images =>
  images.reduce(markImageAsSelected, selected);

export const toggleImageSelection = (selection: ImageSelection, image: Image): ImageSelection => {
  const { selectedPickerImages: selected } = selection;
  return {
    ...selection,
    selectedPickerImages: includes(selected, image)
      ? selected.filter(({ url }) => url !== image.url)
      : markImageAsSelected(selected, image),
  };
};

export const addSelectedImages = (selection: ImageSelection, images: Images): ImageSelection => {
  const selectedPickerImages = markImagesAsSelected(selection.selectedPickerImages, images);
  return {
    ...selection,
    pickerImages: choosePickerImages(selection.pickerImages, selectedPickerImages),
    selectedPickerImages,
  };
};

/** The first candidates are there; what the learner has added while waiting stays chosen. */
export const startSelection = (
  selection: ImageSelection,
  candidates: Images,
  chosenBefore: Images,
): ImageSelection => {
  const selectedPickerImages = markImagesAsSelected(chosenBefore, selection.selectedPickerImages);
  return {
    ...selection,
    pickerImages: choosePickerImages(candidates, selectedPickerImages),
    selectedPickerImages,
  };
};

export const replaceFailedImage = (
  selection: ImageSelection,
  failed: Image,
  candidates: Images,
): ImageSelection => {
  const replacement =
    candidates.find(
      (image) => !isInPicker(selection, image) && !hasPreviouslyFailed(selection, image),
    ) ?? failed;
  return {
    pickerImages: selection.pickerImages.map((image) =>
      image.url === failed.url ? replacement : image,
    ),
    selectedPickerImages: selection.selectedPickerImages.filter(({ url }) => url !== failed.url),
    failedImages: [...selection.failedImages, failed],
  };
};
