/*
 * Lays out a sentence with an optional header above it, the owner's pictures below and, on
 * request, the dictionary form of the word being taught. The caller decides how the sentence reads
 * by passing getBody, so question and answer can share this layout. WordInSentence, for one,
 * passes a different getBody for each side. Audio, practice phrase and menu options come from the
 * sentence, pictures and word data from the owner.
 */
import type {
  AnySentence,
  AnySentenceFlashcardBack,
  AnySentenceWithSentenceWordFlashcard,
} from '@tavrel/models';
import { getLearnLanguage, isLearnLanguageRTL } from '@tavrel/utils/languages';
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { verticalScale } from '#/ui-kit/scaling';
import type { FaceProps } from '../card/FlashcardRendererProps';
import type { CardOrBack } from '../content/cardRecords';
import { CardBody } from '../face/CardBody';
import { CardImages } from '../face/CardImages';
import { DictionaryFormSubtitle } from '../face/DictionaryFormSubtitle';
import { FlashcardFace } from '../face/FlashcardFace';
import { TextSection } from '../face/TextSection';
import type { CardTextSegment } from '../texts/cardText';
import { getSentenceMenuOptions } from './sentenceMenuOptions';

type Props = FaceProps & {
  owner: AnySentenceWithSentenceWordFlashcard | AnySentenceFlashcardBack;
  /**
   * Given apart from the owner and required here, so a caller has to deal with a card without a
   * sentence first, as WordInSentence does by rendering nothing.
   */
  sentence: AnySentence;
  isShown: boolean;
  header?: ReactNode;
  /** Turns the sentence into the text of this face. */
  getBody: (card: CardOrBack, sentence: AnySentence) => CardTextSegment[];
  gender?: string;
  hasDictionaryForm?: boolean;
};

/** The face of everything that teaches a word within a sentence. */
export const SentenceFace = ({
  owner,
  sentence,
  header,
  getBody,
  gender,
  hasDictionaryForm = false,
  ...props
}: Props) => {
  const { langPairCode } = props;
  const { learn_txt, root_txt, reading } = owner.sentence_word;
  // Pass a getBody that keeps its identity between renders: a function created inline would differ
  // each time and defeat the memo.
  const body = useMemo(() => getBody(owner, sentence), [getBody, owner, sentence]);
  // The dictionary form comes from root_txt. If the sentence has "went" and the root is "go", the
  // texts differ and the reading is dropped; if both are "go", it is passed along.
  return (
    <FlashcardFace
      {...props}
      owner={owner}
      menuOptions={getSentenceMenuOptions(sentence)}
      practicePhraseInfo={{ audio: sentence.audio_url, phrase: sentence.learn_txt }}
    >
      <TextSection>
        {header ? <View style={styles.header}>{header}</View> : null}
        <CardBody
          gender={gender}
          isRTL={isLearnLanguageRTL(langPairCode)}
          langPairCode={langPairCode}
          texts={body}
        />
      </TextSection>
      <CardImages
        images={owner.images}
        onChangeImageSelected={() => props.onChangeImageSelected(owner)}
        useConstantHeight
      />
      {hasDictionaryForm ? (
        <DictionaryFormSubtitle
          dictionaryForm={root_txt}
          isExtendedWord={false}
          languageCode={getLearnLanguage(langPairCode)}
          // The reading belongs to the word as it stands in the sentence, and would replace another form.
          reading={learn_txt === root_txt ? reading : undefined}
        />
      ) : null}
    </FlashcardFace>
  );
};

const styles = StyleSheet.create({ header: { width: '100%', marginBottom: verticalScale(5) } });
