/*
 * Renders the hub screen against a real test store and checks which tiles a learner sees and where
 * the back button leads. The mocks pin down what would otherwise vary, namely focus handling,
 * articles, topics and one remote flag, so the differences between cases come from the language
 * pair, the level and the learning data. Each test goes through open, which fills the store before
 * rendering. Jest hoists the jest.mock calls above the imports, so the screen already loads with
 * the replacements.
 */
import { type LanguagePairCode, Level } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { fetchLearnDataSucceeded } from '#/state/learn';
import { addLanguageProfile } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { GrammarScreen } from './GrammarScreen';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));
// With no articles the screen leaves out the articles tile, so the expected lists need not mention
// it.
jest.mock('../articles/grammarArticles', () => ({
  getGrammarArticlesForCurrentLanguage: () => [],
  selectIsSomeGrammarArticleUnreadForCurrentLanguage: () => false,
}));
// Topics are on for each pair, so when Everyday Topics is missing for en-US_he-IL, the screen's
// own list of excluded pairs is the reason.
jest.mock('#/services/topics/useGetTopicIds', () => ({
  useGetTopicIds: () => ({ shouldShowTopics: true, topicIds: ['shopping'] }),
}));
// Only this one flag is replaced; the rest of the module stays real for other code that imports
// it.
jest.mock('#/services/remoteConfigFlags', () => ({
  ...jest.requireActual('#/services/remoteConfigFlags'),
  getAreCustomSentencesEnabled: () => false,
}));
// Hands out the whole react-native module instead, so TouchableOpacity imported by name is the
// plain one.
jest.mock('#/ui-kit/TouchableOpacity', () => jest.requireActual('react-native'));

/**
 * Both dispatches come before render, so the first render already finds a profile and learning
 * data. The cast to never lets a case pass only the fields it cares about, and the fixed zero
 * insets spare the tests a measuring provider.
 */
const open = (code: LanguagePairCode, userLevel: Level, learnData: object, onBack?: () => void) => {
  const { store } = startAppStore();
  store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel, userLevelPronunciation: 3 }),
  );
  store.dispatch(fetchLearnDataSucceeded(learnData as never));
  render(
    <Provider store={store as never}>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <GrammarScreen route={{ params: { onBack } }} />
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
};

/**
 * Anchored at both ends, so only a text that matches as a whole counts as a tile. Add Your Content
 * is included although no case expects it: if that tile appeared with its flag off, the comparison
 * would fail.
 */
const tiles =
  /^(Sentence Sets|\d+ Sets? Remaining|Grammar Guide|Add Your Content|Everyday Topics)$/;
/**
 * One empty object is enough as a set, because the screen looks only at the length of the list.
 * The count is separate: sets(3) holds one set but reports three.
 */
const sets = (totalIncompleteSetCount: number) => ({
  baseVocabSetsData: { incompleteSets: [{}], totalIncompleteSetCount },
  frequencyMixedWords: [],
});

// The cases follow the rule for the sentence tile. A beginner with sets sees it with a count; an
// advanced learner with the same kind of data does not, until a mixed word brings it back without
// a count. The last pair has neither a grammar guide nor topics, so nothing matches.
test.each([
  [
    'en-US_es-MX',
    Level.Beginner,
    sets(1),
    ['Sentence Sets', '1 Set Remaining', 'Grammar Guide', 'Everyday Topics'],
  ],
  ['en-US_es-MX', Level.Advanced, sets(3), ['Grammar Guide', 'Everyday Topics']],
  [
    'en-US_es-MX',
    Level.Advanced,
    { ...sets(3), frequencyMixedWords: [{}] },
    ['Sentence Sets', 'Grammar Guide', 'Everyday Topics'],
  ],
  ['en-US_he-IL', Level.Beginner, {}, []],
] as const)('%s at level %s has its own tiles', (pair, level, learnData, expected) => {
  open(pair, level, learnData);
  // Matches come back in the order of the rendered tree, so this checks the sequence of the tiles
  // as well as their presence.
  expect(screen.queryAllByText(tiles).map(({ props }) => props.children)).toEqual(expected);
});

test('whoever opened the hub may decide where it leads back to', () => {
  const onBack = jest.fn();
  open('en-US_es-MX', Level.Beginner, {}, onBack);
  // A string is matched against the whole text, so Grammar finds the header title and not Grammar
  // Guide. The press travels up from the text to the nearest handler, and void keeps the act
  // callback from returning a value.
  act(() => void fireEvent.press(screen.getByText('Grammar')));
  expect(onBack).toHaveBeenCalledTimes(1);
});
