/*
 * Picks the component for one back of a word card by its type and puts the source sticker in the
 * same full-size box. Backs that need a sentence get it looked up here, along with their tags, so
 * the components below receive both ready.
 */
import type { AnyFlashcardBack, Tag } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import type { FlashcardBackRendererProps } from '../card/FlashcardRendererProps';
import { getTags } from '../content/cardTexts';
import { getSentence, type Sentences } from '../content/cardWords';
import { FlashcardBackSourceSticker } from '../face/FlashcardBackSourceSticker';
import { WordToPic } from './WordToPic';
import { WordToSentence } from './WordToSentence';
import { WordToSentenceRoot } from './WordToSentenceRoot';

type Props = FlashcardBackRendererProps<AnyFlashcardBack> & {
  sentences: Sentences;
  tags: readonly Tag[];
};

const Back = ({ back, sentences, tags, ...props }: Props) => {
  // Handled before the lookup because a picture back needs no sentence; after it, a missing
  // sentence would leave the back blank.
  if (back.type === 'WORD_TO_PIC') return <WordToPic {...props} back={back} />;
  const sentence = getSentence(back, sentences);
  if (!sentence) return null;
  const ownTags = getTags(back, tags);
  // The UGC types share the component of their plain namesakes; an unlisted type gets no body.
  switch (back.type) {
    case 'WORD_TO_SENTENCE':
    case 'UGC_WORD_TO_SENTENCE':
      return <WordToSentence {...props} back={back} sentence={sentence} tags={ownTags} />;
    case 'WORD_TO_SENTENCE_ROOT':
    case 'UGC_WORD_TO_SENTENCE_ROOT':
      return <WordToSentenceRoot {...props} back={back} sentence={sentence} tags={ownTags} />;
    default:
      return null;
  }
};

/** Draws any back of a word card. */
export const FlashcardBackMapper = (props: Props) => (
  <View style={styles.back}>
    <FlashcardBackSourceSticker flashcardOrBack={props.back} sentences={props.sentences} />
    <Back {...props} />
  </View>
);

const styles = StyleSheet.create({ back: { width: '100%', height: '100%' } });
