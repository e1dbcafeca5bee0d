/*
 * Shows the block of word or sentence details that stands above the picture choice, once for each
 * form of input it has to cope with. `createWords` takes the texts from the shared deck and
 * sample, and the page lists the results with dividers between them, under the same kind of store
 * as the flashcard story.
 */
import { isLearnLanguageRTL } from '@tavrel/utils';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ImageSelectorWordOrSentenceInfo } from '#/features/flashcards/panels/ImageSelectorWordOrSentenceInfo';
import { Divider } from '#/ui-kit/Divider';
import { palette } from '#/ui-kit/palette';
import { createDeck } from './createDeck';
import { createGalleryStore, sample } from './FlashcardGallery';

const createWords = () => {
  const { cards, sentences } = createDeck(sample);
  const sentenceCard = cards.find(({ type }) => type === 'FILL_IN_THE_BLANK')!;
  const letter = cards.find(({ type }) => type === 'ALPHABET')!;
  // `find` doesn't narrow the type of the card by itself. Comparing `type` here does, which opens
  // up `sentence_word` and the letter fields below.
  if (sentenceCard.type !== 'FILL_IN_THE_BLANK' || letter.type !== 'ALPHABET') {
    throw new Error('The deck lacks a card');
  }
  const { noun } = sample;
  // A vocabulary word made from the sample's noun. Only its sound is borrowed from the letter
  // card, so the audio says another word than the text.
  const word = {
    audio_url: letter.word_audio_url,
    id: noun.learn,
    ipa_txt: noun.ipa,
    is_special_word: true,
    known_txt: noun.known,
    learn_txt: noun.learn,
    plural_article_word_known_txt: `the ${noun.known}s`,
    plural_article_word_learn_txt: noun.learn,
    reading: noun.reading,
    singular_article_word_learn_txt: noun.learn,
    word_learn_gender: noun.gender,
  };
  // The first sentence of the deck is the one that the FILL_IN_THE_BLANK card points to, so its
  // word is found there by id.
  const sentence = sentences[0]!;
  const sentenceWord = sentence.sentence_words.find(
    ({ id }) => id === sentenceCard.sentence_word.id,
  );
  // In order: an abstract word within its sentence, a plain word, a long text of the noun three
  // times over, a word with letter, sound and notes, and an entry with the other field names
  // `text` and `knownText`.
  return [
    { sentence, word: { ...sentenceWord!, abstract: true } },
    { word },
    { word: { ...word, learn_txt: `${noun.learn} ${noun.learn}${noun.learn}` } },
    {
      word: {
        ...word,
        letter_audio_url: letter.letter_audio_url ?? '',
        letter_ipa_txt: letter.letter_ipa_txt ?? '',
        letter_learn_txt: letter.letter_learn_txt,
        notes: 'Sounds softer between two vowels.',
      },
    },
    {
      word: {
        audioUrl: letter.word_audio_url,
        hasFlashcard: false,
        id: 'entry',
        isExtendedWordEntry: false,
        knownText: noun.known,
        text: noun.learn,
      },
    },
  ];
};

/** What stands above the pictures to choose from. */
export const PanelGallery = () => {
  // Passed as a function, so the store is made on the first render and kept for the later ones.
  const [store] = useState(createGalleryStore);
  const words = useMemo(createWords, []);
  return (
    <Provider store={store as never}>
      <View style={styles.page}>
        {words.map((props, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <View key={index}>
            <ImageSelectorWordOrSentenceInfo
              {...props}
              isRTLLanguage={isLearnLanguageRTL(sample.pair)}
              shouldMatchExactText
            />
            <Divider />
          </View>
        ))}
      </View>
    </Provider>
  );
};

const styles = StyleSheet.create({ page: { backgroundColor: palette.white } });
