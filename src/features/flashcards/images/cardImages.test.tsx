/*
 * Checks how the picture components deal with late, broken and lost pictures. The image service is
 * replaced by one whose loads stay pending in a shared list, so each test decides when and in
 * which order they arrive, and the view's error callback is called by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { FirebaseImage } from './FirebaseImage';
import { FlashcardImageWithLoadFailure } from './FlashcardImageWithLoadFailure';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only
 * when the name starts with mock.
 */
const mockLoads: { ref: string; isForced: boolean; resolve: (path: string) => void }[] = [];

jest.mock('#/platform/FastImage', () => ({ FastImage: 'FastImage' }));
jest.mock('#/platform/files', () => ({ displayUri: (path: string) => path }));
jest.mock('#/ui-kit/TouchableOpacity', () => ({ TouchableOpacity: 'TouchableOpacity' }));
jest.mock('./imageService', () => {
  const load = (isForced: boolean) => (ref: string) =>
    new Promise((resolve) => mockLoads.push({ ref, isForced, resolve }));
  return { getImage: load(false), forceGetImage: load(true) };
});

// biome-ignore lint/suspicious/noExplicitAny: the stand-in has no type of its own
const image = () => screen.UNSAFE_queryByType('FastImage' as any);
/**
 * A load resolves with its own ref, and displayUri hands paths back unchanged, so the view's uri
 * tells which load it shows.
 */
const arrive = (index: number) => act(async () => mockLoads[index]!.resolve(mockLoads[index]!.ref));
const fail = () => act(async () => image()!.props.onError());

beforeEach(() => {
  mockLoads.length = 0;
});

// Load 1 belongs to the new ref and is settled first; the late load 0 must not replace it.
test('a picture that arrives after its successor is not shown', async () => {
  const { rerender } = render(<FirebaseImage imageRef="old" />);
  rerender(<FirebaseImage imageRef="new" />);
  await arrive(1);
  await arrive(0);
  expect(image()!.props.source).toEqual({ uri: 'new' });
});

test('a copy that cannot be shown is fetched anew, twice at most', async () => {
  const onError = jest.fn();
  render(<FirebaseImage imageRef="a" onError={onError} />);
  // Round 0 is the plain load and rounds 1 and 2 are forced; the owner hears of the error only
  // after the third failure.
  for (const round of [0, 1, 2]) {
    await arrive(round);
    expect(onError).not.toHaveBeenCalled();
    await fail();
  }
  expect(mockLoads.map(({ isForced }) => isForced)).toEqual([false, true, true]);
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a lost picture gives way to a placeholder until it has another address', async () => {
  const { rerender } = render(<FlashcardImageWithLoadFailure image={{ url: 'a' }} />);
  await fail();
  expect(image()).toBeNull();
  // A new object with the same url is no new address, so the picture stays away until the url is
  // b.
  rerender(<FlashcardImageWithLoadFailure image={{ url: 'a' }} />);
  expect(image()).toBeNull();
  rerender(<FlashcardImageWithLoadFailure image={{ url: 'b' }} />);
  expect(image()!.props.source).toEqual({ uri: 'b' });
});
