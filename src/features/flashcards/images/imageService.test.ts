import { combineReducers } from 'redux';
import { endErrands } from '#/state/errand';
import { fileCacheReducer, saveFileCacheEntry } from '#/state/fileCache';
import { createStore, store } from '#/state/store';
import { checkImageExistenceAndProcessUpload } from './checkImageExistenceAndProcessUpload';
import { forceGetImage, getImage, removeAllImages } from './imageService';

const mockConfig = { isIos: false };
const mockSteps: string[] = [];
/**
 * A function declaration, because the mock factories call it while the imports load, before the
 * constants here are set. The list is touched only when a step runs. Falsy arguments are dropped
 * and objects are written as JSON.
 */
function mockStep(name: string) {
  const text = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
  return async (...values: unknown[]) =>
    void mockSteps.push([name, ...values.filter(Boolean).map(text)].join(' '));
}
let mockKnown: object | Promise<object> = {};

jest.mock('#/ui-kit/config', () => ({
  // A getter, so that the object is read on use, after it has been set, and not when the factory
  // runs.
  get config() {
    return mockConfig;
  },
}));
jest.mock('#/platform/files', () => ({
  documentsDirectory: '/documents',
  fileNameOnly: (name: string) => name.split('/').pop(),
  hashFile: async () => 'abc',
  copyFile: mockStep('copy'),
  removeFile: mockStep('remove'),
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: mockStep('track') } }));
jest.mock('#/services/firebaseApp', () => ({
  firebaseApp: { uploadFile: mockStep('upload'), downloadFileUsingRef: mockStep('download') },
}));
jest.mock('#/services/olderServiceClient', () => ({
  checkImageExistence: async () => mockKnown,
  createImage: mockStep('register'),
}));

const REF = 'images/me/abc.png';
const upload = (uri?: string) =>
  checkImageExistenceAndProcessUpload({ imagePickerResponse: { uri }, source: 'camera' });
/**
 * Called for its effect on the shared store; leaving out the id stands for nobody being signed in.
 */
const createSignedInStore = (userID?: string) =>
  createStore(combineReducers({ file: fileCacheReducer, secure: () => ({ userID }) }) as never);

beforeEach(() => {
  createSignedInStore('me');
  mockSteps.length = 0;
  mockKnown = {};
  mockConfig.isIos = false;
});

// The order matters: registration comes last, once the upload and the local copy are there. The
// upload takes the path with its file scheme, while the copy takes it without.
test('a new picture is stored, kept on the device and registered', async () => {
  expect(await upload('/tmp/a.png')).toMatchObject({ ref: REF, path: 'file:///documents/abc.png' });
  expect(mockSteps).toEqual([
    `upload file:///tmp/a.png ${REF}`,
    'track Image Uploaded',
    'copy /tmp/a.png /documents/abc.png',
    `register {"hash":"abc","source":"camera","url":"${REF}"}`,
  ]);
  expect(store.getState().file.cache).toEqual({ [REF]: true });

  // On iOS the display path has no scheme, and the picked file is removed at the end.
  mockConfig.isIos = true;
  expect((await upload('file:///tmp/a.png')).path).toBe('/documents/abc.png');
  expect(mockSteps.at(-1)).toBe('remove /tmp/a.png');
});

// In the first case the text after the last dot is photos/picture, whose slash rules it out as an
// ending, so jpg is used; the second has no dot at all. A real ending keeps its capitals.
test.each([
  ['/tmp/my.photos/picture', 'abc.jpg'],
  ['content://media/12', 'abc.jpg'],
  ['/tmp/a.b.JPEG', 'abc.JPEG'],
])('the file of %s is named %s', async (uri, name) => {
  expect((await upload(uri)).ref).toBe(`images/me/${name}`);
});

test('a picture that the learner has stored already is used again', async () => {
  mockKnown = { ref: REF, assigned: false };
  expect(await upload('/tmp/a.png')).not.toHaveProperty('status');
  // Neither an upload nor a registration: the known copy is only fetched, as the index does not
  // list it yet.
  expect(mockSteps).toEqual([`download /documents/abc.png ${REF}`]);
  mockKnown = { ref: REF, assigned: true };
  expect(await upload('/tmp/a.png')).toHaveProperty('status', 'assigned');
});

test('without a file or a learner nothing is stored', async () => {
  await expect(upload()).rejects.toThrow('URI not set');
  // The hash and the server's check still succeed here; building the storage reference is what
  // fails, before the upload starts.
  createSignedInStore();
  await expect(upload('/tmp/a.png')).rejects.toThrow('userId was not found');
  expect(mockSteps).toEqual([]);
});

test('a picture whose learner has logged out meanwhile is not stored for the next one', async () => {
  // This callback waits for a microtask, so the upload has begun its errand under the first
  // learner before the log-out happens.
  mockKnown = Promise.resolve().then(() => {
    endErrands();
    createSignedInStore('you');
    return {};
  });
  await expect(upload('/tmp/a.png')).rejects.toThrow('Logged out');
  expect(mockSteps).toEqual([]);
});

test('a picture is downloaded once, and again only when that is forced', async () => {
  await Promise.all([getImage(REF), getImage(REF)]);
  await getImage(REF);
  await forceGetImage(REF);
  const download = `download /documents/abc.png ${REF}`;
  // Two calls at once share the first download and the third finds the picture in the index; only
  // the forced call removes the file and downloads again.
  expect(mockSteps).toEqual([download, 'remove file:///documents/abc.png', download]);
});

test('clearing removes the file of every picture in the index', async () => {
  store.dispatch(saveFileCacheEntry({ ref: REF }));
  // The folder of another learner makes no difference: clearing goes by the index alone.
  store.dispatch(saveFileCacheEntry({ ref: 'images/you/d.jpg' }));
  await removeAllImages();
  expect(mockSteps).toHaveLength(2);
});
