/*
 * Puts real review cards on a page without a real session. The address picks the language, card
 * type, side and some settings; `createDeck` makes the cards, `createGalleryStore` the app state,
 * and `follow` stands in for the session's state machine. Events from the card and from the
 * buttons below go through the same `send`, and the new context flows back into the card as props.
 * The sample, the store and the heading height serve the other flashcard stories as well.
 */
import { UserLanguagePreferencesDefaults } from '@tavrel/models';
import { useEffect, useMemo, useReducer, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type {
  FlashcardSide,
  ReviewCardEvent,
} from '#/features/flashcards/card/FlashcardRendererProps';
import { SwipeableFlippableFlashcard } from '#/features/flashcards/card/SwipeableFlippableFlashcard';
import { remoteConfig } from '#/platform/remoteConfig';
import { type RootState, rootReducer } from '#/state/rootReducer';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { createDeck } from './createDeck';
import { languageSamples } from './languageSamples';

const asked = new URLSearchParams(location.search);
/** Of the catalogue, above each story. */
export const HEADING_HEIGHT = 64;
/**
 * An unknown or absent `pair` falls back to the first sample, so the stories have a language to
 * show in any case.
 */
export const sample =
  languageSamples.find(({ pair }) => pair === asked.get('pair')) ?? languageSamples[0]!;

/**
 * Gives each caller a new store, so that what is changed in one story doesn't show up in another.
 * The settings come from the address: `?wordOrder`, `?withoutReadings` and `?tip` work by being
 * there, whatever their value.
 */
export const createGalleryStore = () => {
  // No state and an action that isn't meant for any reducer: this yields the initial state of the
  // whole app, on which the few needed settings are laid.
  const state = rootReducer(undefined, { type: 'GALLERY' } as never);
  const start = {
    ...state,
    preferences: {
      ...state.preferences,
      appPreferences: {
        ...state.preferences.appPreferences,
        currentUserLanguageCode: sample.pair,
        areWordOrderFlashcardsEnabled: asked.has('wordOrder'),
        userEnabledReviewFlashcardSwiping: true,
      },
      languagePreferences: {
        [sample.pair]: {
          ...UserLanguagePreferencesDefaults,
          hideReadingText: asked.has('withoutReadings'),
        },
      },
    },
    userAppData: {
      ...state.userAppData,
      hasShownReviewPronunciationPracticeTooltip: !asked.has('tip'),
    },
  };
  // The start state comes in as a default parameter: Redux first calls the reducer with undefined,
  // which selects it, and later with the current state.
  return legacy_createStore((current: RootState = start, action) =>
    rootReducer(current, action as never),
  );
};

/**
 * The state of a card that has just come up: front side, answer not yet seen, nothing moving. GO
 * returns to it for each new card.
 */
const firstContext = {
  currentBackIndex: 0,
  floatingButtonsHeight: 0,
  hasShownBack: false,
  isReturningToCenter: false,
  isSwipingFlashcard: false,
  isSwipingOutFlashcard: false,
  place: 0,
  side: 'FRONT' as FlashcardSide,
};
type Context = typeof firstContext;
type Event = ReviewCardEvent | { type: 'FLIP' } | { type: 'GO'; place: number };

/** As much of a review session as the card needs. */
const follow = (context: Context, event: Event): Context => {
  switch (event.type) {
    case 'FLIP':
      // `hasShownBack` stays true when the card is turned to the front again, since the answer has
      // been seen by then.
      return {
        ...context,
        side: context.side === 'FRONT' ? 'BACK' : 'FRONT',
        hasShownBack: true,
      };
    case 'GO':
      // Starts the next card afresh but keeps `isSwipingOutFlashcard`. The card reports the end of
      // that movement itself, through SET_IS_SWIPING_OUT.
      return {
        ...firstContext,
        isSwipingOutFlashcard: context.isSwipingOutFlashcard,
        place: event.place,
      };
    case 'SET_IS_SWIPING':
      return { ...context, isSwipingFlashcard: event.isSwipingFlashcard };
    case 'SET_IS_SWIPING_OUT':
      return { ...context, isSwipingOutFlashcard: event.value };
    case 'SET_IS_RETURNING':
      return { ...context, isReturningToCenter: event.value };
    case 'SET_BACK_INDEX':
      return { ...context, currentBackIndex: event.value };
  }
};

/**
 * Plays the part of the review screen: holds the place in the deck and hands the card its context
 * and `send` as a pair, the form in which it takes a session machine. Answers and menu choices are
 * only written into the title.
 */
const Review = () => {
  const { cards, sentences, tags } = useMemo(() => createDeck(sample), []);
  // A type that the deck lacks gives -1, which becomes 0 below, the first card. Of several cards
  // with one type, the first is opened.
  const askedPlace = cards.findIndex(({ type }) => type === asked.get('type'));
  const [context, send] = useReducer(follow, { ...firstContext, place: Math.max(0, askedPlace) });
  const [controlsOpacity] = useState(() => new Animated.Value(1));
  const [report, setReport] = useState('');
  const { hasShownBack, isSwipingFlashcard, place, side } = context;
  const card = cards[place]!;
  // Memoized so that the card gets the same object until the place changes, and not a new one for
  // each swipe event. `?first` makes the first word of a minimal pair the correct one, otherwise
  // it is the second.
  const currentCard = useMemo(
    () => ({ ...card, minimalPair: { correctAnswer: asked.has('first') ? 1 : 2 } as const }),
    [card],
  );
  // Wraps around at both ends. In a deck of 17, one step back from place 0 gives (0 - 1 + 17) % 17
  // = 16; without adding the length the result would be -1, where there is no card.
  const go = (step: number) =>
    send({ type: 'GO', place: (place + step + cards.length) % cards.length });

  // Turns the card by the same event as a tap, so that `hasShownBack` is set along with the side.
  useEffect(() => {
    if (asked.get('side') === 'BACK') send({ type: 'FLIP' });
  }, []);

  return (
    <View style={styles.screen}>
      <Text style={styles.title}>
        {card.type} {report}
      </Text>
      <View style={styles.cardArea}>
        <SwipeableFlippableFlashcard
          controlsOpacity={controlsOpacity}
          currentCard={currentCard}
          hideFlashcardMenuOptions={[]}
          initializedReviewSessionMachine={[{ context }, send]}
          isSwipingFlashcard={isSwipingFlashcard}
          langPairCode={sample.pair}
          onChangeImageSelected={({ id }) => setReport(`change image of ${id}`)}
          onMenuOptionSelected={({ option }) => setReport(option)}
          onSubmitAnswer={(answer) => {
            // Any answer moves on to the next card. The title keeps the answer, now beside the
            // type of the new card.
            setReport(answer);
            go(1);
          }}
          onTapped={() => send({ type: 'FLIP' })}
          seeTranslation={() => setReport('translation')}
          seenAnswer={hasShownBack}
          sentences={sentences}
          side={side}
          tags={tags}
        />
      </View>
      <Animated.View style={[styles.controls, { opacity: controlsOpacity }]}>
        <Text onPress={() => go(-1)}>Previous</Text>
        <Text onPress={() => send({ type: 'FLIP' })}>Turn</Text>
        <Text onPress={() => go(1)}>Next</Text>
      </Animated.View>
    </View>
  );
};

/** `?pair=en-US_ja-JP&type=WORD_ORDER&side=BACK` in the address opens on that face. */
export const FlashcardGallery = () => {
  const [store, setStore] = useState<ReturnType<typeof createGalleryStore>>();

  // The store is set only after the sticker default is in place, and nothing renders before that,
  // so the cards don't mount with the wrong setting.
  useEffect(() => {
    void remoteConfig
      .setDefaults({ shouldShowFlashcardStickers: asked.has('stickers') })
      .then(() => setStore(createGalleryStore()));
  }, []);

  return store ? (
    <Provider store={store as never}>
      <Review />
    </Provider>
  ) : null;
};

const styles = StyleSheet.create({
  screen: {
    height: config.device_height - HEADING_HEIGHT,
    padding: 10,
    backgroundColor: palette.light_paper_white,
  },
  title: { height: 24, color: palette.grey_600, fontFamily: config.font, fontSize: 12 },
  cardArea: { flex: 1 },
  controls: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 44,
  },
});
