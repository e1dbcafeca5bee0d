/*
 * Checks LanguageTabs against a real store that holds two language pairs, and then TopTabs alone
 * with plain keys. Both tests press tabs by their visible titles and watch which callbacks run.
 * Rerendering the same tree stands for a parent that changes its props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { mainReducer, updateAvailableLanguages } from '#/state/main';
import { LanguageTabs } from './LanguageTabs';
import { TopTabs } from './TopTabs';

/**
 * Builds a pair whose known language is English, so the learnt code alone tells the pairs apart:
 * he-IL gives en-US_he-IL.
 */
const language = (learn_code: string, learn_lang: string) => ({
  code: `en-US_${learn_code}`,
  known_code: 'en-US',
  known_lang: 'English',
  learn_code,
  learn_lang,
  learn_variant: '',
});

/**
 * The reducer is mounted under main, the only part of the state that these tests fill.
 */
const store = legacy_createStore(combineReducers({ main: mainReducer } as never));
// The second entry pairs English with itself, which the check for a single tab needs.
store.dispatch(
  updateAvailableLanguages([
    language('he-IL', 'Hebrew'),
    language('en-US', 'English'),
  ] as never) as never,
);

test('the tabs name the languages of the pair and report real changes only', () => {
  const onTabChanged = jest.fn();
  const tabs = (code: string) => (
    <Provider store={store}>
      <LanguageTabs langPairCode={code as never} isLearnLanguageFirst onTabChanged={onTabChanged} />
    </Provider>
  );
  render(tabs('en-US_he-IL'));
  expect(screen.getAllByText(/HEBREW|ENGLISH/).map((text) => text.props.children)).toEqual([
    'HEBREW',
    'ENGLISH',
  ]);
  // With the learnt language first, HEBREW is selected from the start, so pressing it changes
  // nothing.
  fireEvent.press(screen.getByText('HEBREW'));
  expect(onTabChanged).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('ENGLISH'));
  expect(onTabChanged).toHaveBeenCalledWith('en-US', 'he-IL');

  // Known and learnt codes are equal here, so two tabs would share one key; a single tab is
  // expected.
  screen.rerender(tabs('en-US_en-US'));
  expect(screen.queryAllByRole('tab')).toHaveLength(1);
  // This pair was never put in the store, so nothing is drawn.
  screen.rerender(tabs('en-US_fr-FR'));
  expect(screen.queryAllByRole('tab')).toHaveLength(0);
});

test('a change of tab can be refused, or come from outside without being reported', () => {
  const onChanged = jest.fn();
  // Returning false is what refuses the change.
  const onBeforeChange = jest.fn(() => false);
  const items = [
    { key: 'a', title: 'A' },
    { key: 'b', title: 'B' },
    { key: 'c', title: 'C' },
  ];
  const props = { items, initialKey: 'a', onChanged };
  render(<TopTabs {...props} onBeforeChange={onBeforeChange} />);
  fireEvent.press(screen.getByText('B'));
  expect(onChanged).not.toHaveBeenCalled();

  // currentKey moves the selection from a to c without a press, so onChanged stays silent.
  screen.rerender(<TopTabs {...props} currentKey="c" />);
  expect(onChanged).not.toHaveBeenCalled();
  // The previous key reported is c, not the initial a, so the key set from outside has really
  // become the current one.
  fireEvent.press(screen.getByText('B'));
  expect(onChanged).toHaveBeenCalledWith('b', 'c');
});
