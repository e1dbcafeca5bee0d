/*
 * Dispatches real actions to a store that runs the analytics logic and compares the events that
 * reach the mocked analytics object. It covers the first and further languages, levels chosen
 * late, reviews, deletions and the common properties. Events pile up in the mock until they are
 * taken out, so each expectation sees what happened since the previous one.
 */
import { type LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { createWordOnlyFlashcardButtonPressed } from '#/state/commonActions';
import { setUserID } from '#/state/credentials';
import { addLanguageProfile, updateLanguagePreferences } from '#/state/preferences';
import { flashcardAnswered, flashcardDeleted } from '#/state/reviewSession';
import { startAppStore } from '#/state/testStore';
import { analytics } from './analytics';
import { analyticsLogic } from './analyticsLogic';
import { getLanguageAndUserLevelAndUserPronunciationLevelForAnalyticsEvent } from './analyticsProperties';
import { trackProgressReportInterestResponse } from './homeTrackers';
import { trackAllDataReset, trackFlashcardsFrozen } from './settingsTrackers';

jest.mock('#/services/analytics');

const getCommon = getLanguageAndUserLevelAndUserPronunciationLevelForAnalyticsEvent;
/**
 * Taking the calls with splice(0) empties the mock's own array, so a second call answers [] unless
 * something new was tracked.
 */
const tracked = () => {
  const { calls } = jest.mocked(analytics.track).mock;
  return calls.splice(0);
};

let store: ReturnType<typeof startAppStore>['store'];

// A new store per test matters because the logic decides by the number of languages already in the
// state.
beforeEach(() => {
  jest.clearAllMocks();
  ({ store } = startAppStore(analyticsLogic));
  store.dispatch(setUserID({ userID: 'ana' }));
});

/**
 * Pronunciation is fixed to intermediate, so only the user level decides whether the events come
 * at once or wait.
 */
const add = (code: LanguagePairCode, userLevel: Level) =>
  store.dispatch(
    addLanguageProfile({
      code,
      userLanguage: code,
      userLevel,
      userLevelPronunciation: PronunciationLevel.Intermediate,
    }),
  );

const firstLanguageEvents = [
  ['Onboarding - Language Selected', { language: 'en-US_de-DE' }],
  ['Onboarding - Proficiency Level Selected', { languageLevel: 'beginner' }],
  ['Onboarding - Pronunciation Level Selected', { pronunciationLevel: 'intermediate' }],
];
/**
 * Adding a further language gives two events that differ only in this word, 'added' first. The
 * learning language is the second half of the pair: 'en-US_it-IT' gives 'it-IT'.
 */
const languageUpdated = ['added', 'switched'].map((updatedLanguage) => [
  'Language Updated',
  { primaryLearningLanguage: 'it-IT', updatedLanguage },
]);

test('the first language is told apart from a further one', () => {
  add('en-US_de-DE', Level.Beginner);
  expect(analytics.identify).toHaveBeenCalledWith('ana', { onboardingLanguage: 'en-US_de-DE' });
  expect(tracked()).toEqual(firstLanguageEvents);
  add('en-US_it-IT', Level.Beginner);
  expect(tracked()).toEqual(languageUpdated);
});

test('a language without a level is tracked once the levels are chosen', () => {
  const chooseLevels = (code: LanguagePairCode) =>
    store.dispatch(
      updateLanguagePreferences({
        code,
        preferences: {
          userLevel: Level.Beginner,
          userLevelPronunciation: PronunciationLevel.Intermediate,
        },
      }),
    );
  // An unknown level holds the events back, though the profile itself is stored.
  add('en-US_de-DE', Level.Unknown);
  expect(tracked()).toEqual([]);
  chooseLevels('en-US_de-DE');
  expect(tracked()).toEqual(firstLanguageEvents);
  // By now the stored level is no longer unknown, so the same choice counts as an ordinary change
  // and tracks nothing.
  chooseLevels('en-US_de-DE');
  expect(tracked()).toEqual([]);

  add('en-US_it-IT', Level.Unknown);
  // Two languages are in the state at this point, so the choice is reported as an update and not
  // as onboarding.
  chooseLevels('en-US_it-IT');
  expect(tracked()).toEqual(languageUpdated);
});

test('reviews, deleted cards and word-only cards are tracked', () => {
  const answer = { answerMethod: 'swipe', card: {}, langPairCode: 'en-US_de-DE' };
  // No language pair exists yet, so the logic returns before it tracks.
  store.dispatch(createWordOnlyFlashcardButtonPressed());
  add('en-US_de-DE', Level.Advanced);
  // Empties the record, so that the events of adding the language don't show up in the list below.
  tracked();
  store.dispatch(createWordOnlyFlashcardButtonPressed());
  store.dispatch(flashcardAnswered({ ...answer, answer: 'correct' } as never));
  store.dispatch(flashcardAnswered({ ...answer, answer: 'incorrect' } as never));
  store.dispatch(flashcardDeleted({ langPairCode: 'en-US_de-DE', wordText: 'Hund' }));
  expect(tracked()).toEqual([
    [
      'Create Word-Only Flashcard Button Pressed',
      { languageLevel: 'intermediate', languagePair: 'en-US_de-DE', userLevel: 'advanced' },
    ],
    ['Card Review - Remembered', { answerMethod: 'swipe' }],
    ['Card Review - Forgot', { answerMethod: 'swipe' }],
    ['Flashcard Deleted', { language: 'en-US_de-DE', targetWord: 'Hund' }],
  ]);
});

test('events tell the language and the levels as far as they are known', () => {
  expect(getCommon()).toEqual({ language: '', userLevel: '', userPronunciationLevel: '' });
  // An unknown user level is told as blank, while the pronunciation level is already known and
  // appears.
  add('en-US_de-DE', Level.Unknown);
  const common = { language: 'en-US_de-DE', userLevel: '', userPronunciationLevel: 'intermediate' };
  expect(getCommon()).toEqual(common);

  // Several reasons end up in one property, joined by a comma.
  trackFlashcardsFrozen(['tired', 'travel']);
  trackProgressReportInterestResponse({ response: 'no', milestone: 'first', userReportsAmount: 1 });
  // The levels handed over win over those in the store: the event says 'beginner' although the
  // store holds 'intermediate'. An unknown level is spelled out here and not left blank.
  trackAllDataReset({
    userLevel: Level.Unknown,
    userPronunciationLevel: PronunciationLevel.Beginner,
  });
  expect(tracked()).toEqual([
    ['set_flashcards_frozen', { ...common, reason: 'tired,travel' }],
    ['gen_progress_report_answer_no', { ...common, milestone: 'first', userReportsAmount: 1 }],
    [
      'set_reset_all_data',
      { language: 'en-US_de-DE', userLevel: 'unknown', userPronunciationLevel: 'beginner' },
    ],
  ]);
});
