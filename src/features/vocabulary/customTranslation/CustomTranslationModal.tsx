/*
 * Shows the searched word above a text field and turns what the learner types into a dictionary
 * entry. The typed text lives in local state until Add or Cancel is pressed. Either button first
 * asks the sheet to close, when queueClose was passed in, and then reports to the caller through
 * one callback.
 */
import type { LookupWordEntry } from '@tavrel/models';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TextButton } from '#/ui-kit/TextButton';

type Props = {
  /** What the learner searched for. */
  sourceText: string;
  /**
   * Decides which side of the new entry the searched word fills; the typed translation takes the
   * other.
   */
  isSourceTextKnownLanguage: boolean;
  /**
   * Affects only the alignment of the searched word, not that of the input.
   */
  isSourceTextRTLLanguage: boolean;
  onAddTranslation: (customWordEntry: LookupWordEntry) => void;
  onClose: () => void;
  /** The sheet's own, which sends it away. */
  queueClose?: () => void;
};

/**
 * Counted as string length, so a character outside the basic Unicode plane, such as many emoji,
 * uses two.
 */
const MAX_LENGTH = 50;

/** Asks for the learner's own translation of a word. */
export const CustomTranslationModal = ({
  sourceText,
  isSourceTextKnownLanguage,
  isSourceTextRTLLanguage,
  onAddTranslation,
  onClose,
  queueClose,
}: Props) => {
  const [value, setValue] = useState('');

  const cancel = () => {
    queueClose?.();
    onClose();
  };
  // Calls onAddTranslation but not onClose, so adding is never reported as a cancellation from
  // here. The value is passed on exactly as typed, spaces included. With "thingy" searched in the
  // known language and "cosa" typed, the entry has knownText "thingy" and text "cosa"; otherwise
  // the two are swapped.
  const add = () => {
    queueClose?.();
    onAddTranslation({
      id: createGUIDv4(),
      ...(isSourceTextKnownLanguage
        ? { knownText: sourceText, text: value }
        : { knownText: value, text: sourceText }),
      hasFlashcard: false,
      isExtendedWordEntry: false,
    });
  };

  return (
    <View>
      <View style={styles.buttons}>
        <TextButton
          text={t('CUSTOM_TRANSLATION.modal.dismissBtnText')}
          onPress={cancel}
          style={styles.cancel}
          fontStyle={styles.cancelText}
        />
        <TavrelButton
          text={t('CUSTOM_TRANSLATION.modal.primaryBtnText')}
          disabled={value === ''}
          onPress={add}
          containerStyle={styles.add}
        />
      </View>
      <Text style={[styles.source, isSourceTextRTLLanguage && styles.atRight]}>{sourceText}</Text>
      <TextInput
        multiline
        accessibilityLabel={t('CUSTOM_TRANSLATION.modal.textInputPlaceholder')}
        autoCapitalize="none"
        placeholder={t('CUSTOM_TRANSLATION.modal.textInputPlaceholder')}
        placeholderTextColor={palette.boulder}
        value={value}
        onChangeText={(text) => {
          // A change that is too long is dropped whole, not cut: 50 characters are accepted, while
          // a paste that would make 51 leaves the earlier value, because the field is controlled.
          if (text.length <= MAX_LENGTH) setValue(text);
        }}
        style={styles.input}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cancel: { width: 'auto' },
  cancelText: { fontFamily: config.font_medium, fontSize: 16 },
  add: { width: 'auto', minWidth: 72 },
  source: {
    marginTop: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 28,
    textAlign: 'left',
  },
  atRight: { textAlign: 'right' },
  input: {
    height: 110,
    marginTop: 12,
    padding: 0,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    textAlignVertical: 'top',
  },
});
