/*
 * Lays out a card made of a word and its pictures, for a flashcard or for the back of one. The
 * heading holds either the caller's header or the word with its pronunciation, and the pictures
 * follow in both cases. The owner supplies the texts, the audio, the menu options and the value
 * reported when an image is to be changed.
 */
import type { PicToWordFlashcard, WordToPicFlashcardBack } from '@tavrel/models';
import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { FaceProps } from '../card/FlashcardRendererProps';
import { CardHeader } from '../face/CardHeader';
import { CardImages } from '../face/CardImages';
import { CardSubHeader } from '../face/CardSubHeader';
import { FlashcardFace } from '../face/FlashcardFace';
import { TextSection } from '../face/TextSection';
import { getLearnTextFromWordCard } from '../texts/cardText';
import { getPictureWordMenuOptions } from './pictureWordMenuOptions';

type Props = FaceProps & {
  owner: PicToWordFlashcard | WordToPicFlashcardBack;
  isShown: boolean;
  /** Stands in place of the word. */
  header?: ReactNode;
  /**
   * Like ipaGap, it has no effect while a header is given.
   */
  wordStyle?: TextStyle;
  ipaGap: number;
};

/** A word, its pronunciation and its pictures. */
export const PictureWordFace = ({ owner, header, wordStyle = {}, ipaGap, ...props }: Props) => {
  // Read once, so that the heading and the practice phrase carry the same text.
  const text = getLearnTextFromWordCard(owner);
  // The phrase is passed even when a header hides the word. That choice uses ??, so only a null or
  // undefined header brings the word back; an empty string or false would leave the heading blank.
  return (
    <FlashcardFace
      {...props}
      owner={owner}
      menuOptions={getPictureWordMenuOptions(owner.created_by)}
      practicePhraseInfo={{ audio: owner.word_audio_url, phrase: text }}
    >
      <TextSection>
        {header ?? (
          <>
            <CardHeader
              gender={owner.word_learn_gender}
              isExtendedWord={owner.is_extended_word}
              learnLanguageWordsIncluded
              texts={[{ text, reading: owner.word_learn_reading, style: wordStyle }]}
            />
            {owner.word_ipa_txt ? (
              <CardSubHeader style={{ marginTop: ipaGap }} text={owner.word_ipa_txt} />
            ) : null}
          </>
        )}
      </TextSection>
      <CardImages
        images={owner.images}
        onChangeImageSelected={() => props.onChangeImageSelected(owner)}
        useConstantHeight
      />
    </FlashcardFace>
  );
};
