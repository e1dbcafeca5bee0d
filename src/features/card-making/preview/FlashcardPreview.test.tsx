/*
 * Renders the preview with a real store and checks it from outside: which card types the add
 * button hands over, what the card faces say, when the word order offer opens and what is tracked.
 * The open helper sets preferences before rendering, since the preview reads them on its first
 * render. Every test starts from an empty modal stack and a cleared tracking mock, as both outlive
 * a single render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { DismissibleModalParams } from '#/modals/DismissibleModal';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { FlashcardPreview, type FlashcardPreviewProps } from './FlashcardPreview';

/**
 * Reached through an arrow function because jest.mock is hoisted above this constant: the mock is
 * looked up when track is called, not when the module is set up.
 */
const mockTrack = jest.fn();
jest.mock('#/services/analytics', () => ({
  analytics: { track: (...args: unknown[]) => mockTrack(...args) },
}));
jest.mock('#/features/flashcards/images/FlashcardImageWithLoadFailure', () => ({
  FlashcardImageWithLoadFailure: 'Picture',
}));

/**
 * Only "duermen" gets a dictionary form that differs from the word itself, so "dormir" on a face
 * can come only from root_txt.
 */
const toWord = (id: string, learn_txt: string, post_learn_txt: string) => ({
  abstract: false,
  id,
  known_txt: '',
  known_word_id: '',
  learn_txt,
  learn_word_id: '',
  post_learn_txt,
  pre_learn_txt: '',
  root_txt: learn_txt === 'duermen' ? 'dormir' : learn_txt,
  root_word_id: '',
  sentence_order: 0,
  vulgar: false,
});
/**
 * Text and trailing text joined in order give "Los perros duermen.", the sentence the face test
 * looks for.
 */
const words = [toWord('1', 'Los', ' '), toWord('2', 'perros', ' '), toWord('3', 'duermen', '.')];
const sentence = { sentence_words: words } as never;

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const onAddCards = jest.fn();

const open = (
  props: Partial<FlashcardPreviewProps> = {},
  preferences: Parameters<typeof updateUserLocalPreferences>[0] = {},
) => {
  const { store } = startAppStore();
  store.dispatch(
    updateUserLocalPreferences({
      areWordOrderFlashcardsEnabled: true,
      currentUserLanguageCode: 'en-US_es-MX',
      ...preferences,
    }),
  );
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <FlashcardPreview
        rootWordCardAvailable
        sentence={sentence}
        vocabularyCardAvailable
        word={{ ...words[2]!, images: [] }}
        wordOrderCardAvailable
        onAddCards={onAddCards}
        onClose={jest.fn()}
        {...props}
      />
    </SafeAreaProvider>,
  );
};
const toggle = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * Looking the button up by its full label checks the count too, as a wrong number finds no button.
 * The mock is cleared first, so the first call belongs to this press.
 */
const add = (count: number) => {
  onAddCards.mockClear();
  fireEvent.press(screen.getByText(`Add ${count} to Deck`));
  return onAddCards.mock.calls[0]?.[0];
};

beforeEach(() => {
  modalApi.closeAllModals();
  mockTrack.mockClear();
});

test('kinds are switched on and off, and the last one stays on', () => {
  open();
  expect(add(5)).toEqual([
    'WORD_TO_SENTENCE',
    'FILL_IN_THE_BLANK',
    'WORD_ORDER',
    'WORD_TO_SENTENCE_ROOT',
    'FILL_IN_THE_BLANK_ROOT',
  ]);
  // Five cards become three without Vocab and two without Word Order. The third press would leave
  // none, so it is ignored and the two remain.
  toggle('Vocab');
  toggle('Word Order');
  toggle('Dictionary Form');
  expect(add(2)).toEqual(['WORD_TO_SENTENCE_ROOT', 'FILL_IN_THE_BLANK_ROOT']);
});

test('it can open with no card chosen', () => {
  open(
    { rootWordCardAvailable: false, vocabularyCardAvailable: false },
    { areWordOrderFlashcardsEnabled: false },
  );
  // Word order is available here but starts off because of the preference, so this press switches
  // it on.
  toggle('Word Order');
  expect(add(1)).toEqual(['WORD_ORDER']);
});

test('a word alone is taught with pictures, and offers nothing else', () => {
  open({ rootWordCardAvailable: false, sentence: undefined, wordOrderCardAvailable: false });
  // This kind is unavailable and its checkbox disabled, so the press does nothing. The press on
  // Vocab is refused for another reason: it is the last kind on.
  toggle('Word Order');
  toggle('Vocab');
  expect(add(2)).toEqual(['PIC_TO_WORD', 'WORD_TO_PIC']);
});

test('the faces show the sentence with its word, with a gap, and without it', () => {
  open();
  // Hidden elements are counted as well, since faces that are turned down or out of view stay
  // mounted.
  const getText = (text: string) =>
    screen.getAllByText(text, { includeHiddenElements: true }).length;
  expect(getText('Los perros duermen.')).toBe(5);
  expect(getText('Los perros __.')).toBe(2);
  expect(getText('Los perros ')).toBe(1);
  expect(getText('dormir')).toBe(2);
});

test('switching word order off offers once to leave it off', () => {
  const offers = () => modalStackState.get().length;
  // Ends with the switch where it began, so a second round switches word order off again.
  const toggleTwice = () => {
    toggle('Word Order');
    toggle('Word Order');
  };
  // Starting from off, the pair of presses goes on and then off. Switching off still brings no
  // offer, because the cards were not on when the preview opened.
  open({}, { areWordOrderFlashcardsEnabled: false });
  toggleTwice();
  expect(offers()).toBe(0);
  screen.unmount();
  open({}, { hasDismissedWordOrderFlashcardsModal: true });
  toggleTwice();
  expect(offers()).toBe(0);
  screen.unmount();
  open();
  toggleTwice();
  // The second round finds the offer already made by this mounted preview, so the stack still
  // holds one modal.
  toggleTwice();
  expect(offers()).toBe(1);
  const params = modalStackState.get()[0]!.params as DismissibleModalParams;
  expect(params).toMatchObject({ buttonText: 'Deactivate Word Order' });
});

test('a card turned over again and again is reported once', () => {
  open();
  // Several cards show "See Answer", and the first is the WORD_TO_SENTENCE card. "See Question"
  // needs no index, as just one card is turned over.
  fireEvent.press(screen.getAllByText('See Answer')[0]!);
  fireEvent.press(screen.getByText('See Question'));
  fireEvent.press(screen.getAllByText('See Answer')[0]!);
  expect(mockTrack.mock.calls).toEqual([
    [
      'Flashcard preview flip',
      expect.objectContaining({ flashcardType: 'WORD_TO_SENTENCE', numberOfFlashcards: 5 }),
    ],
  ]);
});
