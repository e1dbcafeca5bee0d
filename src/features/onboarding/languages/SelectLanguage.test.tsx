/*
 * Renders the language list inside a safe-area provider and checks two situations: all sample
 * languages enabled, and Korean moved to the disabled list. Both tests go through show, which
 * hands back the mock callback so that presses can be checked against it. The expected names
 * depend on the sample languages and on the display order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { availableLanguages } from '#/state/sampleLanguages';
import { SelectLanguage } from './SelectLanguage';

/**
 * The provider holds back its children until it knows the insets, and no native side measures them
 * in a test, so they are given up front.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const isKorean = ({ learn_lang }: { learn_lang: string }) => learn_lang === 'Korean';

/**
 * The given props are spread last, so they replace the defaults of all languages enabled and none
 * disabled.
 */
const show = (props: Partial<Parameters<typeof SelectLanguage>[0]>) => {
  const onLanguageSelected = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SelectLanguage
        enabledLanguages={availableLanguages}
        disabledLanguages={[]}
        onLanguageSelected={onLanguageSelected}
        {...props}
      />
    </SafeAreaProvider>,
  );
  return onLanguageSelected;
};

it('lists the languages in their own order and marks the current one', () => {
  const onLanguageSelected = show({ langPairCode: 'en-US_de-DE' });
  const names = availableLanguages.map(({ learn_variant }) => learn_variant).join('|');
  // The anchors make the pattern match whole texts only, so the variants come back in screen order
  // without other texts.
  const listed = screen.getAllByText(new RegExp(`^(${names})$`)).map(({ children }) => children[0]);
  expect(listed).toHaveLength(13);
  expect(listed.slice(0, 4)).toEqual(['Latin America', 'France', 'Italy', 'Germany']);
  expect([listed[6], listed.at(-1)]).toEqual(['Spain', 'United States']);
  expect(screen.getByText('Current')).toBeTruthy();
  expect(screen.queryByText('Sorry, there is a short delay.')).toBeNull();
  fireEvent.press(screen.getByText('Dutch'));
  expect(onLanguageSelected.mock.lastCall[0].code).toBe('en-US_nl-NL');
});

it('shows switched-off languages, which take no tap, and something to read meanwhile', () => {
  const languages = {
    enabledLanguages: availableLanguages.filter((language) => !isKorean(language)),
    disabledLanguages: availableLanguages.filter(isKorean),
  };
  const onLanguageSelected = show(languages);
  fireEvent.press(screen.getByText('Korean'));
  expect(onLanguageSelected).not.toHaveBeenCalled();
  expect(screen.getByText('View Method')).toBeTruthy();

  screen.unmount();
  show({ ...languages, langPairCode: 'en-US_ko-KR' });
  expect(screen.getByText('Current')).toBeTruthy();
  expect(screen.queryByText('View Method')).toBeNull();
});
