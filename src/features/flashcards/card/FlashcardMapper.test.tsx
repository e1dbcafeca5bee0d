/*
 * Renders FlashcardMapper with sample cards and compares all the text of a face, joined into one
 * string, with what the learner should read. Every test goes through draw, which sets up a store,
 * renders one card and returns its text; screen then refers to that latest rendering. The table of
 * faces covers fronts and backs, and the later tests cover languages, incomplete cards and the
 * menu.
 */
import type { AnyFlashcard, AnySentence, LanguagePairCode } from '@tavrel/models';
import {
  flashcardBacks,
  flashcards,
  sentences,
  sentenceWord,
} from '@tavrel/models/samples/flashcards';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { mergeUserAppData } from '#/state/userAppData';
import { FlashcardMapper, type FlashcardMapperProps } from './FlashcardMapper';
import type { FlashcardSide } from './FlashcardRendererProps';

jest.mock('#/services/analytics');
// Writes the titles of the options as one text that the menu test can compare. Jest lifts these
// mocks above the imports, so the factory has to fetch Text by itself.
jest.mock('#/ui-kit/Menu', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    Menu: ({ options }: { options: { title: string }[] }) => (
      <Text aria-label="menu">{options.map(({ title }) => title).join(', ')}</Text>
    ),
  };
});
// A string serves as a host element without children, so pictures add nothing to the compared
// text.
jest.mock('../images/FlashcardImageWithLoadFailure', () => ({
  FlashcardImageWithLoadFailure: 'Picture',
}));
jest.mock('../face/HeightAspectRatioImageSection', () => ({
  HeightAspectRatioImageSection: 'Picture',
}));
jest.mock('../audio/audioManager', () => ({
  // A promise that never settles keeps the player loading, so no state changes after a test has
  // ended.
  getPlayer: () => new Promise(() => {}),
  release: () => {},
  stop: async () => {},
}));

const bold = (text: string) => `<span class="bold">${text}</span>`;
const cat = { ...sentenceWord, child_index: -1 };
/**
 * Three words make up "El gato duerme."; the middle one is the word the cards ask for, and the
 * full stop belongs to the last.
 */
const sentence_words = [
  { ...cat, id: 'el', learn_txt: 'El' },
  cat,
  { ...cat, id: 'duerme', learn_txt: 'duerme', post_learn_txt: '.' },
];
const curated = { ...sentences.special, sentence_words } as AnySentence;
/**
 * Has an id of its own, which ownCard refers to, so the lookup has to choose between two
 * sentences.
 */
const ownSentence = { ...sentences.bootcamp, sentence_words, id: 'sentence-own' } as AnySentence;
/**
 * A change given as undefined overrides the sample's field, which is how the tests take a field
 * away.
 */
const card = (type: keyof typeof flashcards, changes: object = {}) =>
  ({ ...flashcards[type], ...changes }) as AnyFlashcard;
const ownCard = (type: keyof typeof flashcards) => card(type, { sentence_id: 'sentence-own' });

/**
 * The given props come last in the rendering and override the defaults: front side, answer seen,
 * nothing covering the card, both sentences at hand.
 */
const draw = (
  drawn: AnyFlashcard,
  props: Partial<FlashcardMapperProps> = {},
  pair: LanguagePairCode = 'en-US_es-MX',
) => {
  // A new store for each drawing keeps the language of one card from reaching the next.
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: pair }));
  store.dispatch(mergeUserAppData({ hasShownReviewPronunciationPracticeTooltip: true }));
  const context = {
    currentBackIndex: 0,
    floatingButtonsHeight: 0,
    isReturningToCenter: false,
    isSwipingOutFlashcard: false,
  };
  const { toJSON } = render(
    <Provider store={store as never}>
      <FlashcardMapper
        card={drawn}
        hideFlashcardMenuOptions={[]}
        initializedReviewSessionMachine={[{ context }, jest.fn()]}
        isShown
        isSwipingFlashcard={false}
        langPairCode={pair}
        onChangeImageSelected={jest.fn()}
        onMenuOptionSelected={jest.fn()}
        seeTranslation={jest.fn()}
        seenAnswer
        sentences={[curated, ownSentence]}
        side="FRONT"
        tags={[{ id: 'tag-masculine', text: 'masculine' }]}
        visible
        {...props}
      />
    </Provider>,
  );
  // The backs of a word appear once their page has been measured.
  const [page] = screen.UNSAFE_root.findAll(
    ({ type, props: { onLayout } }) => typeof type === 'string' && Boolean(onLayout),
  );
  // Only faces with an element that listens for its layout need this; the test renderer measures
  // nothing by itself.
  if (page) fireEvent(page, 'layout', { nativeEvent: { layout: { height: 500, width: 300 } } });
  // Walks the tree depth first and joins the strings without a separator, hence expectations such
  // as "What’s this?gato". Labels and other props are not read, and an empty tree gives an empty
  // string.
  const readTexts = (node: unknown): string => {
    if (typeof node === 'string') return node;
    if (Array.isArray(node)) return node.map(readTexts).join('');
    return node ? readTexts((node as { children: unknown }).children) : '';
  };
  return readTexts(toJSON());
};

/**
 * Two backs, so the expected text begins with 1/2 and holds the word's back followed by the
 * sentence's.
 */
const wordCard = card('WORD_TO_ANY', {
  backs: [
    { ...flashcardBacks.WORD_TO_PIC, id: 'pictures' },
    { ...flashcardBacks.WORD_TO_SENTENCE_ROOT, id: 'sentence' },
  ],
});
const stressed = card('WORD_STRESS', { word_learn_txt_bold: `${bold('ho')}la` });
/**
 * With these three fields taken away, the front is expected to write the gap as text: "_ola".
 */
const gapped = card('MISSING_LETTER', {
  word_learn_missing_letter_img: undefined,
  word_learn_txt_bold: undefined,
  word_learn_txt_bold_img: undefined,
});

/**
 * Each row holds a card, the text of its front and the text of its back. Where [m] appears in a
 * back it is the word's tag.
 */
const faces: [AnyFlashcard, front: string, back: string][] = [
  [
    card('FILL_IN_THE_BLANK'),
    'Fill in the blank.El __ duerme.',
    'El gato duerme.[m]Dictionary form:gato',
  ],
  [
    card('FILL_IN_THE_BLANK_ROOT'),
    'What is the dictionary form for the missing word?El __ duerme.',
    'gato(dictionary form)[m]El gato duerme.',
  ],
  [
    card('WORD_ORDER'),
    'Where doesGATOgo in the sentence?El duerme.',
    'El gato duerme.[m]Dictionary form:gato',
  ],
  [
    ownCard('UGC_FILL_IN_THE_BLANK'),
    'Fill in the blank.El __ duerme.',
    'El gato duerme.Dictionary form:gato',
  ],
  [wordCard, 'What’s this?gato', '1/2gato[m]ˈɡatoEl gato duerme.[m]Dictionary form:gato'],
  [
    ownCard('UGC_WORD_TO_SENTENCE'),
    'What’s this?gatos',
    'gatosEl gato duerme.Dictionary form:gato',
  ],
  [
    ownCard('UGC_WORD_TO_SENTENCE_ROOT'),
    'What’s this?gato',
    'gatosEl gato duerme.Dictionary form:gato',
  ],
  [card('PIC_TO_WORD'), 'What’s the word for this picture?', 'gato[m]ˈɡato'],
  [
    card('TOPIC_SENTENCE_TO_PIC'),
    'What’s this?El gato duerme.',
    'El gato duerme.The cat is sleeping.',
  ],
  [
    card('ALPHABET'),
    'What sound does this Latin character make?h as in holahello',
    'H, h[ˈatʃe] as in hola[ˈola]hello',
  ],
  [gapped, 'What is the missing Latin letter?_olahello', 'The letter is silent.holaˈolahello'],
  [
    card('PRONOUNCE'),
    'How do you pronounce this word?hola',
    'Tone(s): 3 as in  olaorholaˈolahello',
  ],
  [
    card('PRONOUNCE', { extra_tone_word: undefined, tone_numbers: undefined }),
    'How do you pronounce this word?hola',
    'holaˈolahello',
  ],
  [card('SPELLING'), 'What’s the spelling for this word? (in Latin)', 'holaˈolahello'],
  [stressed, 'Which syllable is stressed in this word?holahello', 'holaˈolahello'],
  [
    card('TONE'),
    'Identify the tone(s) you hear.',
    'The letter is silent.Tone(s): 3 as in  olaorholaˈolahello',
  ],
  [
    card('STROKE_ORDER'),
    "What's the stroke order for this Latin character?h as in holahello",
    'h[ˈatʃe] as in hola[ˈola]',
  ],
  [
    card('MINIMAL_PAIR', { minimalPair: { correctAnswer: 2 } }),
    'Which sound do you hear?pero[ˈpeɾo]butperro[ˈpero]dog',
    'The answer is: perropero[ˈpeɾo]butperro[ˈpero]dogTap each word to hear the difference',
  ],
];

// The type is put first because %s in the title takes the first value of a row.
test.each(faces.map(([drawn, ...texts]) => [drawn.type, drawn, ...texts] as const))(
  '%s shows its question in front and its answer behind',
  (_, drawn, front, back) => {
    // With visible at its default of true the titles of the menu would be part of the text as
    // well.
    expect(draw(drawn, { visible: false })).toBe(front);
    expect(draw(drawn, { side: 'BACK', visible: false })).toBe(back);
  },
);

test('some texts depend on the language', () => {
  const drawIn = (pair: LanguagePairCode, drawn: AnyFlashcard, side: FlashcardSide) =>
    draw(drawn, { side, visible: false, sentences: [curated] }, pair);
  // The same spelling card has neither of these two texts in the Spanish row of the table.
  expect(drawIn('en-US_zh-CN', card('SPELLING'), 'FRONT')).toContain('(including tones)');
  expect(drawIn('en-US_zh-CN', card('SPELLING'), 'BACK')).toContain('The letter is silent.');
  expect(drawIn('en-US_ja-JP', stressed, 'FRONT')).toContain('pitch accent');

  // The word's form differs from its root here, so the test can tell which of them follows the
  // label. In the other cards the root is gato.
  const inflected = { ...cat, learn_txt: '食べた', reading: '食べた[たべた]', root_txt: '食べる' };
  const eaten = card('FILL_IN_THE_BLANK', { sentence_word: inflected });
  expect(drawIn('en-US_ja-JP', eaten, 'BACK')).toMatch(/Dictionary form:食べる$/);
});

test('a face stays empty without a whole record or without its sentence', () => {
  // Without images the guard of the type refuses the card, so no renderer is chosen.
  expect(draw(card('PIC_TO_WORD', { images: undefined }))).toBe('');
  expect(draw(card('FILL_IN_THE_BLANK'), { sentences: [] })).toBe('');
});

test('the menu offers what suits the card, once its answer was seen', () => {
  // Gives undefined when there is no menu, since the query returns null instead of throwing.
  const inMenu = (drawn: AnyFlashcard, props: Partial<FlashcardMapperProps> = {}) => {
    draw(drawn, props);
    return screen.queryByLabelText('menu')?.props.children;
  };
  expect(inMenu(card('FILL_IN_THE_BLANK'))).toBe(
    'Change Image, See Translation, Learn Grammar, Add more from this sentence, Report Error, Delete Flashcard',
  );
  // A card made by the user has no Report Error.
  expect(inMenu(card('PIC_TO_WORD', { created_by: 'user' }))).toBe(
    'Change Image, See Translation, Delete Flashcard',
  );
  expect(inMenu(stressed, { hideFlashcardMenuOptions: ['CHANGE_IMAGE'] })).toBe(
    'Report Error, Delete Flashcard',
  );
  // Either condition alone removes the whole menu: the answer not seen yet, or a swipe under way.
  expect(inMenu(stressed, { seenAnswer: false })).toBeUndefined();
  expect(inMenu(stressed, { isSwipingFlashcard: true })).toBeUndefined();

  // On the back the translation also has a control outside the menu, and hiding the menu option
  // removes that one too.
  draw(card('PIC_TO_WORD'), { side: 'BACK' });
  expect(screen.getByLabelText('See Translation')).toBeTruthy();
  draw(card('PIC_TO_WORD'), { side: 'BACK', hideFlashcardMenuOptions: ['SEE_TRANSLATION'] });
  expect(screen.queryByLabelText('See Translation')).toBeNull();
});
