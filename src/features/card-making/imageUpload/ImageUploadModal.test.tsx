/*
 * Drives the upload modal through its buttons and checks the order of its effects. Each callback
 * and the mocked upload push a label onto the shared steps array, so one comparison shows both
 * what happened and in which order. The open helper fills in camera defaults that a test can
 * override, and the upload mock is set up anew before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { checkImageExistenceAndProcessUpload } from '#/features/flashcards/images/checkImageExistenceAndProcessUpload';
import { ImageUploadModal, type ImageUploadModalParams } from './ImageUploadModal';

jest.mock('#/features/flashcards/images/checkImageExistenceAndProcessUpload', () => ({
  checkImageExistenceAndProcessUpload: jest.fn(),
}));
// A plain string makes React render a bare element of that name, so no animation code is loaded.
jest.mock('#/ui-kit/LottieAnimation', () => ({ LottieAnimation: 'LottieAnimation' }));
const upload = jest.mocked(checkImageExistenceAndProcessUpload);

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const steps: string[] = [];
/**
 * Returns a callback instead of noting at once, so it can be passed directly as a prop.
 */
const note = (step: string) => () => void steps.push(step);
const addProcessedPersonalImage = jest.fn(note('hand over'));

const open = (params: Partial<ImageUploadModalParams> = {}) => {
  const all = {
    addProcessedPersonalImage,
    imagePickerResponse: { uri: '/tmp/a.jpg' },
    navigation: { goBack: note('leave drawing tool') },
    showPickImageModal: note('choose source'),
    source: 'camera',
    ...params,
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ImageUploadModal modal={{ params: all, closeModal: note('close') } as never} />
    </SafeAreaProvider>,
  );
};
/**
 * The async act lets the promises started by the press settle before the test goes on.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

const stored = { hash: 'abc', path: '/documents/abc.jpg', ref: 'images/me/abc.jpg', response: {} };
/**
 * What the modal should build from the stored result: the ref serves as both id and url, and path
 * and response are left out.
 */
const image = { hash: 'abc', id: stored.ref, private: true, url: stored.ref };

beforeEach(() => {
  // Empties the array in place, since the callbacks hold on to this very one.
  steps.length = 0;
  addProcessedPersonalImage.mockClear();
  // Resetting also removes the results that the last test gave the mock, such as a rejection.
  upload.mockReset().mockImplementation(async () => {
    note('upload')();
    return stored;
  });
});

test('a confirmed picture is stored and handed over; a drawing then leaves its tool', async () => {
  open({ source: 'drawing' });
  await press('Looks good!');
  // The drawing tool is left only after the upload has succeeded, and the modal closes last.
  expect(steps).toEqual(['upload', 'leave drawing tool', 'hand over', 'close']);
  expect(addProcessedPersonalImage).toHaveBeenCalledWith({
    selectedImage: image,
    source: 'drawing',
  });
});

test.each([
  ['Take another photo', 'camera', ['close', 'choose source']],
  ['Edit drawing', 'drawing', ['close']],
] as const)('"%s" leads back to where the picture came from', async (text, source, expected) => {
  open({ source });
  await press(text);
  expect(steps).toEqual(expected);
});

test('a picture of another flashcard is taken when the learner or the caller wants it', async () => {
  // Replaces the noting implementation, so no upload step appears in this test.
  upload.mockResolvedValue({ ...stored, status: 'assigned' });
  open();
  await press('Looks good!');
  // The question is on the screen: nothing has been handed over and the modal is still open.
  expect(steps).toEqual([]);
  await press('Use Anyway');
  expect(steps).toEqual(['hand over', 'close']);
  expect(addProcessedPersonalImage).toHaveBeenCalledWith({
    selectedImage: image,
    source: 'camera',
  });

  open({ ignoreDuplicateError: true });
  await press('Looks good!');
  // The steps of both openings add up; the second pair came without a question.
  expect(steps).toEqual(['hand over', 'close', 'hand over', 'close']);
});

test('failures of the picker and of the upload are told, and hand nothing over', async () => {
  open({ imagePickerResponse: { errorCode: 'others' }, source: 'drawing' });
  expect(screen.getByText(/Please allow access to your photos/)).toBeTruthy();
  // A picker error leaves the drawing tool on mount, before any button is pressed.
  expect(steps).toEqual(['leave drawing tool']);

  upload.mockRejectedValue(new Error('offline'));
  open({ source: 'drawing' });
  await press('Looks good!');
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  await press('Close');
  // The first step is still from the picker error. A failed upload does not leave the drawing
  // tool, and closing the message only closes the modal.
  expect(steps).toEqual(['leave drawing tool', 'close']);
});
