/*
 * Presses the options of the picture menu and checks what reaches the upload modal, with the photo
 * platform mocked. A tiny component calls the hook's function while it renders, the sheet's
 * content is taken from the modal stack and rendered by itself, and the params of the modal that
 * opens after a press are read back from that stack. The stack is shared by all tests, so
 * openSheet empties it before it starts. Fake timers make the wait between picker and upload
 * something a test can step over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { choosePhoto } from '#/platform/photos';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { useImageUpload } from './useImageUpload';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => 'navigation' }));
jest.mock('#/platform/photos', () => ({ choosePhoto: jest.fn() }));

const addProcessedPersonalImage = jest.fn();
const Screen = (options: { hideDrawing?: boolean }) => {
  const [showPickImageModal] = useImageUpload({
    addProcessedPersonalImage,
    extraImageUploadProps: { circlePreview: true },
    word: { learn_txt: 'perro' },
    ...options,
  });
  // Called during render, so one render puts one sheet on the stack.
  showPickImageModal();
  return null;
};

// The sheet's content is drawn by itself: how sheets come and go is not asked here.
const openSheet = (options = {}) => {
  modalApi.closeAllModals();
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  render(
    <Provider store={store}>
      <Screen {...options} />
    </Provider>,
  );
  const { content } = modalStackState.get()[0]!.params as { content: React.ReactElement };
  // With the sheet gone, the first entry of the stack can only be what a press opens, which is
  // what getUpload relies on.
  modalApi.closeAllModals();
  render(content);
};
/**
 * The async act lets the awaited picker promise settle, so that whatever opens without a timer is
 * on the stack when the press returns.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const getUpload = () => modalStackState.get()[0]?.params;

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a cancelled pick', { didCancel: true }, undefined, undefined],
  ['a refused permission', { errorCode: 'permission' }, { circlePreview: true }, undefined],
  ['a photo', { uri: '/a.jpg' }, undefined, { circlePreview: true, source: 'library' }],
])('%s', async (_name, response, atOnce, later) => {
  jest.mocked(choosePhoto).mockResolvedValue(response);
  openSheet();
  await press('Choose from your library');
  // Undefined params come back as undefined, which then asserts that no upload is open.
  const expected = (params?: object) =>
    params && expect.objectContaining({ ...params, imagePickerResponse: response });
  expect(getUpload()).toEqual(expected(atOnce));
  act(() => jest.advanceTimersByTime(500));
  // A case without a later value must keep its first outcome: the permission error is still shown
  // after 500 ms, and a cancelled pick still opens nothing.
  expect(getUpload()).toEqual(expected(later ?? atOnce));
});

test('a drawing comes from its own screen, saved or not, unless it is not offered', async () => {
  const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
  openSheet();
  await press('Draw a picture');
  const [route, params] = navigate.mock.calls[0]!;
  expect(route).toBe('DrawingTool');
  const { onDrawingSubmitted, onError } = params as Record<string, (path?: string) => void>;
  onDrawingSubmitted!('/drawing.jpg');
  expect(getUpload()).toMatchObject({
    imagePickerResponse: { uri: '/drawing.jpg' },
    source: 'drawing',
  });
  // The extra upload props given to the hook are for photos and must not leak into a drawing.
  expect(getUpload()).not.toHaveProperty('circlePreview');
  const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation();
  const getRoute = jest.spyOn(navigationApi, 'getCurrentRoute');
  const { navigation } = getUpload() as { navigation: { goBack: () => void } };
  // Two calls on two different routes may leave only once: going back must do nothing when the
  // drawing tool is no longer in view.
  for (const name of ['FlashcardImagesSelector', 'DrawingTool']) {
    getRoute.mockReturnValue({ key: name, name });
    navigation.goBack();
  }
  expect(goBack).toHaveBeenCalledTimes(1);
  modalApi.closeAllModals();
  onError!();
  expect(getUpload()).toMatchObject({ imagePickerResponse: { errorCode: 'others' } });

  openSheet({ hideDrawing: true });
  expect(screen.queryByText('Draw a picture')).toBeNull();
});
