/*
 * Checks the order in which the back of a letter card plays its sounds. The audio manager is
 * replaced by a fake that keeps the players now sounding in a list; a test ends a recording by
 * calling the player's end function, and turns the card by rerendering with another isShown.
 */
import { flashcards } from '@tavrel/models/samples/flashcards';
import { act, render } from '@testing-library/react-native';
import { BackBody } from './BackBody';

type MockPlayer = { url: string; end?: () => void };
/**
 * The mock prefix matters: Jest hoists mock factories above this line and accepts outer variables
 * in them only under such names.
 */
const mockPlaying: MockPlayer[] = [];

jest.mock('#/services/analytics');
jest.mock('#/ui-kit/TouchableOpacity', () => ({ TouchableOpacity: 'TouchableOpacity' }));
jest.mock('../audio/audioManager', () => ({
  getPlayer: async (url: string) => ({ url }),
  play: (player: MockPlayer) =>
    new Promise<void>((resolve) => {
      player.end = resolve;
      mockPlaying.push(player);
    }),
  stop: async () => {},
  release: (player?: MockPlayer) => {
    if (player) mockPlaying.splice(mockPlaying.indexOf(player), 1);
  },
}));

const card = { ...flashcards.ALPHABET, letter_audio_url: 'letter', word_audio_url: 'word' };
const draw = (isShown: boolean, changes: object = {}) => (
  <BackBody
    card={{ ...card, ...changes } as never}
    connector="as in"
    isShown={isShown}
    letter="H"
  />
);
/**
 * Lets pending promises and the state updates they cause finish before the next check.
 */
const settle = () => act(async () => {});
const playing = () => mockPlaying.map(({ url }) => url);

test('the letter plays, then the word, for as long as the back is shown', async () => {
  const { rerender } = render(draw(false));
  await settle();
  expect(playing()).toEqual([]);

  // The second round proves that hiding the back resets the sequence, so the letter leads again.
  for (const _ of ['first', 'second'] as const) {
    rerender(draw(true));
    await settle();
    expect(playing()).toEqual(['letter']);
    await act(async () => mockPlaying[0]!.end!());
    expect(playing()).toEqual(['word']);
    rerender(draw(false));
    await settle();
    expect(playing()).toEqual([]);
  }
});

test('a letter without a recording leaves the word to play at once', async () => {
  render(draw(true, { letter_audio_url: undefined }));
  await settle();
  expect(playing()).toEqual(['word']);
});
