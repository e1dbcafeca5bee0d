/*
 * Lists sentences and decides what a press does. Usually it selects the sentence at once; where
 * grammar can be explained, it opens a menu at the touch that offers flashcards or grammar. The
 * open menu is the only state kept here, and both choices close it before they report the
 * sentence's id.
 */
import type { AnySentence } from '@tavrel/models';
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { useState } from 'react';
import { FlatList, type GestureResponderEvent, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { WordToFind } from '#/features/flashcards/texts/getWordOccurrenceInSentence';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { colorNames } from '#/ui-kit/colorNames';
import { PopupMenu } from '#/ui-kit/PopupMenu';
import { PopupMenuItem } from '#/ui-kit/PopupMenuItem';
import { palette } from '#/ui-kit/palette';
import { SentenceWithTargetWordItem } from './SentenceWithTargetWordItem';

type Props = {
  sentences: readonly AnySentence[];
  word: WordToFind;
  wordExactMatch: boolean;
  isRTLLanguage: boolean;
  selectSentence: (sentenceId: string) => void;
  selectSentenceGrammarExplanation: (sentenceId: string) => void;
};

/**
 * The position is in page coordinates and serves directly as the menu's anchor.
 */
type OpenMenu = { sentenceId: string; x: number; y: number };

/** The sentences that contain a word. Where one has its grammar explained, the learner may see that. */
export const SentencesWithTargetWordList = ({
  sentences,
  word,
  wordExactMatch,
  isRTLLanguage,
  selectSentence,
  selectSentenceGrammarExplanation,
}: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const [menu, setMenu] = useState<OpenMenu>();
  // Has to stay below the hooks, which must run in the same order on every render. Without a
  // language pair there is no list at all.
  if (!langPairCode) return null;

  const press = (sentence: AnySentence, { nativeEvent }: GestureResponderEvent) => {
    // Both must hold: the language pair has a grammar guide and the sentence is flagged. A flagged
    // sentence in another language is selected at once, without a menu.
    if (isSupportedGrammarGuideLanguage(langPairCode) && sentence.is_special_word_sentence) {
      // Copies the numbers out of the event, so that the state does not hold on to the event
      // itself.
      setMenu({ sentenceId: sentence.id, x: nativeEvent.pageX, y: nativeEvent.pageY });
    } else selectSentence(sentence.id);
  };
  const closeMenu = () => setMenu(undefined);
  // Makes the press handler for a menu item. Closing only schedules a new render, so `menu` in
  // this closure still holds the sentence on the next line. The `!` is sound because these items
  // are drawn only while a menu is open.
  const choose = (select: (sentenceId: string) => void) => () => {
    closeMenu();
    select(menu!.sentenceId);
  };

  return (
    <>
      <FlatList
        data={sentences}
        keyExtractor={({ id }) => id}
        style={styles.list}
        contentContainerStyle={styles.content}
        renderItem={({ item, index }) => (
          <SentenceWithTargetWordItem
            sentence={item}
            word={word}
            wordExactMatch={wordExactMatch}
            isRTLLanguage={isRTLLanguage}
            style={{ backgroundColor: index % 2 === 0 ? colorNames.alabaster : palette.white }}
            selectSentence={(_id, event) => press(item, event)}
          />
        )}
      />
      {menu ? (
        <PopupMenu visible anchor={menu} onDismiss={closeMenu}>
          <PopupMenuItem title="Create Flashcards" onPress={choose(selectSentence)} />
          <PopupMenuItem title="Learn Grammar" onPress={choose(selectSentenceGrammarExplanation)} />
          <PopupMenuItem title="Cancel" onPress={closeMenu} />
        </PopupMenu>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, borderTopColor: colorNames.alto, borderTopWidth: 1 },
  content: { paddingBottom: 10 },
});
