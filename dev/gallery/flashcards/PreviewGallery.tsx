import { NavigationContext } from '@react-navigation/native';
import { isLearnLanguageRTL } from '@tavrel/utils';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { useImageUpload } from '#/features/card-making/personalImages/useImageUpload';
import { FlashcardPreview } from '#/features/card-making/preview/FlashcardPreview';
import { reportErrorOptions } from '#/features/flashcards/errorReports/reportErrorOptions';
import { modalApi } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { createDeck } from './createDeck';
import { createGalleryStore, HEADING_HEIGHT, sample } from './FlashcardGallery';

const asked = new URLSearchParams(location.search);
const tell = (message: string) => SnackbarAPI.showSnackbar(message, { duration: 3000 });
/**
 * Only `goBack` exists here. A component in this story that calls another navigation method needs
 * it added.
 */
const navigation = { goBack: () => tell('Back') };

/**
 * Long enough to see what the report form looks like while sending.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));
const openReport = () =>
  modalApi.openModal('ReportError', {
    errorOptions: reportErrorOptions,
    // Typing `fail` as the comment rejects the promise after the wait, which brings up the form's
    // handling of errors; any other comment succeeds.
    onSendFeedback: async (id: string, comment?: string) => {
      await wait();
      if (comment === 'fail') throw new Error('Failed as asked');
      tell(`${id}: ${comment}`);
    },
  });

const Preview = () => {
  const { cards, sentences } = useMemo(() => createDeck(sample), []);
  const sentence = sentences[0]!;
  // Belongs to the first sentence, which matters because the preview gets both its word and that
  // sentence.
  const card = cards.find(({ type }) => type === 'FILL_IN_THE_BLANK')!;
  if (card.type !== 'FILL_IN_THE_BLANK') throw new Error('The deck lacks a sentence card');
  // The card's own pictures come first, followed by three more, so that `?images=` has enough to
  // choose from. `images=3` takes the first three, `images=0` none, and without it there is one.
  const images = card.images.concat(
    ['dog', 'house', 'tree'].map((name) => ({ url: `/media/pictures/of/${name}` })),
  );
  // `?vocabOnly` takes away the sentence together with the root word and word order cards, leaving
  // the vocabulary card as the only one available.
  return (
    <View style={styles.screen}>
      <FlashcardPreview
        isRTLLanguage={isLearnLanguageRTL(sample.pair)}
        rootWordCardAvailable={!asked.has('vocabOnly')}
        sentence={asked.has('vocabOnly') ? undefined : sentence}
        vocabularyCardAvailable
        word={{ ...card.sentence_word, images: images.slice(0, Number(asked.get('images') ?? 1)) }}
        wordOrderCardAvailable={!asked.has('vocabOnly')}
        onAddCards={(types) => tell(types.join(', '))}
        onClose={() => tell('Closed')}
      />
    </View>
  );
};

const Modals = () => {
  // The upload hook returns the function that opens its modal in a list. A picture that comes
  // through is only reported by its address.
  const [showPickImageModal] = useImageUpload({
    addProcessedPersonalImage: ({ selectedImage }) => tell(selectedImage.url),
    word: { learn_txt: 'perro' },
  });
  return (
    <View style={[styles.screen, styles.buttons]}>
      <TavrelButton text="Report an error" onPress={openReport} />
      <TavrelButton text="Add an own picture" onPress={showPickImageModal} />
    </View>
  );
};

/** `?pair=en-US_he-IL&images=3` in the address, or `?modals` for what opens over cards. */
export const PreviewGallery = () => {
  // One store for as long as the story is mounted, shared by the preview and the modal buttons.
  const [store] = useState(createGalleryStore);
  return (
    <Provider store={store as never}>
      <NavigationContext.Provider value={navigation as never}>
        <View style={styles.screen}>{asked.has('modals') ? <Modals /> : <Preview />}</View>
      </NavigationContext.Provider>
    </Provider>
  );
};

const styles = StyleSheet.create({
  screen: { height: config.device_height - HEADING_HEIGHT, backgroundColor: palette.white },
  buttons: { justifyContent: 'center', gap: 12, padding: 40 },
});
