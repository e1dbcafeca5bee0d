/*
 * Shows one translation as a pressable item with two texts and a row of pictures. The image
 * section does the searching and reports back through two setters, so this component holds the
 * current pictures and can hand them over on a press. If the section reports failure, the item
 * goes on with its texts alone.
 */
import type { Image, LanguageCode } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { ListItem, ListItemTextStyle } from '#/ui-kit/ListItem';
import { TranslationItemImageSection } from './TranslationItemImageSection';

/**
 * Worked out by the list, which knows the direction of the search; the item only displays and
 * passes on.
 */
export type TranslationTexts = {
  text: string;
  translatedText: string;
  /** The translation, and its language, show best what is meant. */
  textToSearch: string;
  /**
   * Has to be the language of textToSearch, not that of the upper text.
   */
  searchLanguage: LanguageCode;
  isTextRTL: boolean;
  isTranslatedTextRTL: boolean;
};

type Props = TranslationTexts & {
  wordId: string;
  disabled: boolean;
  onPress: (images: Image[]) => void;
};

/** One sense of a word, with pictures that tell it from the others. */
export const TranslationItem = ({
  text,
  translatedText,
  textToSearch,
  searchLanguage,
  isTextRTL,
  isTranslatedTextRTL,
  wordId,
  disabled,
  onPress,
}: Props) => {
  // Empty until the section reports something, so a press before then hands over no pictures.
  const [images, setImages] = useState<Image[]>([]);
  // A failure removes the section from the tree, but the item can still be pressed.
  const [haveImagesFailed, setHaveImagesFailed] = useState(false);
  return (
    <ListItem disabled={disabled} onPress={() => onPress(images)}>
      <Text style={[ListItemTextStyle, isTextRTL && styles.atRight]}>{text}</Text>
      <Text style={[styles.translation, isTranslatedTextRTL && styles.atRight]}>
        {translatedText}
      </Text>
      {haveImagesFailed ? null : (
        <TranslationItemImageSection
          textToSearch={textToSearch}
          searchLanguage={searchLanguage}
          wordId={wordId}
          onImagesChange={setImages}
          onImagesFailed={setHaveImagesFailed}
        />
      )}
    </ListItem>
  );
};

/**
 * Alignment to the right is added after the base style, so it takes precedence.
 */
const styles = StyleSheet.create({
  atRight: { textAlign: 'right' },
  translation: {
    marginTop: 4,
    color: config.color_darkest_grey_text,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
  },
});
