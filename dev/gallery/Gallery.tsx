/*
 * Shows the sections of the gallery below each other, each under its name, or just the one that
 * the address asks for. The sections share one Redux store, created when the module loads and
 * filled with a single language pair, and the safe area and snackbar providers around them.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { loadFonts } from '#/platform/fonts';
import { coverReducer } from '#/state/cover';
import { mainReducer, updateAvailableLanguages } from '#/state/main';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { SnackbarProvider } from '#/ui-kit/Snackbar';
import { sections } from './sections';

/**
 * Holds the `cover` and `main` slices and nothing else. A section whose controls read another
 * slice needs a store of its own around it, as the flashcard stories have.
 */
const store = legacy_createStore(
  combineReducers({ cover: coverReducer, main: mainReducer } as never),
);

// Dispatched at module level, so the language is there before the first control renders.
store.dispatch(
  updateAvailableLanguages([
    {
      code: 'en-US_he-IL',
      known_code: 'en-US',
      known_lang: 'English',
      learn_code: 'he-IL',
      learn_lang: 'Hebrew',
      learn_variant: '',
    } as never,
  ]) as never,
);

loadFonts();

/**
 * Read once when the module loads: another section needs a new page load.
 */
const asked = new URLSearchParams(location.search).get('gallery');

/** Every control of the kit on one page: `?gallery`, or `?gallery=cards` for one section. */
export const Gallery = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <SnackbarProvider>
        <ScrollView style={styles.page}>
          {Object.entries(sections)
            .filter(([name]) => !asked || name === asked)
            .map(([name, Section]) => (
              <View key={name}>
                <Text style={styles.heading}>{name}</Text>
                <Section />
              </View>
            ))}
        </ScrollView>
      </SnackbarProvider>
    </SafeAreaProvider>
  </Provider>
);

const styles = StyleSheet.create({
  page: { flex: 1, height: config.device_height, backgroundColor: palette.grey_50 },
  heading: {
    padding: 12,
    color: palette.grey_600,
    fontFamily: config.font_bold,
    fontSize: 13,
    textTransform: 'uppercase',
  },
});
