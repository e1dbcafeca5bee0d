/*
 * Checks which sticker a card or back gets, once with the remote flag on and once with it off.
 * Each row gives both expected texts, the card and the known sentences.
 */
import { flashcardBacks, flashcards, sentences } from '@tavrel/models/samples/flashcards';
import { render, screen } from '@testing-library/react-native';
import { FlashcardBackSourceSticker } from './FlashcardBackSourceSticker';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read at each call, so the loop can switch it.
 */
let mockAreShown = false;
jest.mock('#/services/remoteConfigFlags', () => ({
  getShouldShowFlashcardStickers: () => mockAreShown,
}));

const { bootcamp, special } = sentences;
const [word] = special.sentence_words;
const abstractSentence = { ...special, sentence_words: [{ ...word, abstract: true }] };
const coachSentence = { ...bootcamp, is_created_by_user: false };
const ownCard = flashcards.UGC_FILL_IN_THE_BLANK;
const learnersBack = { ...flashcardBacks.WORD_TO_PIC, created_by: 'user' };

test.each<[string | undefined, string | undefined, object, object[]]>([
  ['Abstract Word', 'Abstract Word', flashcards.WORD_ORDER, [abstractSentence]],
  ['Coaching', 'Coaching', ownCard, [coachSentence]],
  ['Vocab & Grammar', undefined, ownCard, [bootcamp]],
  ['Ear Training', undefined, flashcards.MINIMAL_PAIR, []],
  ['Pronunciation', undefined, flashcards.TONE, []],
  ['625 Words', undefined, flashcards.FILL_IN_THE_BLANK, [special]],
  ['625 Words', undefined, flashcardBacks.WORD_TO_PIC, []],
  ['Vocab & Grammar', undefined, learnersBack, []],
])('a sticker says "%s", or "%s" while they are switched off', (whenOn, whenOff, card, known) => {
  for (const [areShown, expected] of [
    [true, whenOn],
    [false, whenOff],
  ] as const) {
    mockAreShown = areShown;
    render(
      <FlashcardBackSourceSticker flashcardOrBack={card as never} sentences={known as never} />,
    );
    // Without a sticker the query gives null and the chain undefined, as the switched-off rows
    // expect. More than one text would make the query throw.
    expect(screen.queryByText(/./)?.props.children).toBe(expected);
  }
});
