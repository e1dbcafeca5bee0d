/*
 * Lists words as rows that can be marked known, skipped or selected, and puts a demonstration in
 * place of the first row until it is dismissed. The preferences in the store decide about the
 * demonstration. The rows share two pieces of state held here: which row has the focus and whether
 * one is being swiped. Changes to the words themselves go to the parent, which owns the list.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getLearnLanguage, isLearnLanguageRTL } from '@tavrel/utils/languages';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { AddedWordTypeRow } from '#/features/card-making/wordRows/WordRow';
import type { WordRowRecord } from '#/features/card-making/wordRows/wordRowRecord';
import { tooltipWatched } from '#/state/preferences';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { DoubleTapStop } from '#/ui-kit/DoubleTapStop';
import { BaseVocabOnboarding } from './BaseVocabOnboarding';

type Props<Word extends WordRowRecord> = {
  wordsList: readonly Word[];
  enableGestures: boolean;
  langPairCode: LanguagePairCode;
  /**
   * Both ways of swiping a word away end here, told apart by the status.
   */
  removeWordFromList: (word: Word, status: 'known' | 'skipped') => void;
  selectWord?: (word: Word) => void;
  runIfDismissedOnboarding?: () => void;
};

/** Whether the next list shows how a word is swiped. */
export const selectShouldShowOnboarding = ({ preferences: { appPreferences } }: RootState) =>
  appPreferences.toolTipsEnabled && appPreferences.toolTipsCreateWordSwipe;

/** Words to learn, to know or to skip. Until the learner has seen how, the first one shows it. */
export const WordsList = <Word extends WordRowRecord>({
  wordsList,
  enableGestures,
  langPairCode,
  removeWordFromList,
  selectWord,
  runIfDismissedOnboarding,
}: Props<Word>) => {
  // Dismissing changes what this selects, and the first word then gets an ordinary row.
  const shouldShowOnboarding = useSelector(selectShouldShowOnboarding);
  // One id is held for the whole list, so focusing a row takes the focus from the one before.
  const [focusedRowId, setFocusedRowId] = useState('');
  // Vertical scrolling is off during a swipe, so that the list doesn't move under a sideways
  // gesture.
  const [isSwiping, setIsSwiping] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const learnLanguage = getLearnLanguage(langPairCode);

  const onDismissOnboarding = () => {
    // The preference is updated before the parent's callback, which can therefore already read the
    // new state.
    store.dispatch(tooltipWatched('toolTipsCreateWordSwipe'));
    runIfDismissedOnboarding?.();
  };

  // The demonstration and the ordinary row are different components, so the first one is mounted
  // afresh when the tip ends. The key of DoubleTapStop changes at that same moment from 'true' to
  // 'false' and gives a new instance.
  return (
    <>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}
        scrollEnabled={!isSwiping}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      >
        {wordsList.map((word, index) =>
          shouldShowOnboarding && index === 0 ? (
            <BaseVocabOnboarding
              key={word.id}
              word={word}
              isKanjiOrKanaLanguage={learnLanguage === 'ja-JP' || learnLanguage === 'zh-CN'}
              isRTLLanguage={isLearnLanguageRTL(langPairCode)}
              onDismiss={onDismissOnboarding}
            />
          ) : (
            <AddedWordTypeRow
              key={word.id}
              word={word}
              enableGestures={enableGestures}
              focusedRowId={focusedRowId}
              focusRow={setFocusedRowId}
              knowWord={(known) => removeWordFromList(known, 'known')}
              skipWord={(skipped) => removeWordFromList(skipped, 'skipped')}
              selectWord={(selected) => {
                // While the demonstration is up, tapping any other row does nothing.
                if (shouldShowOnboarding) return;
                // An open row closes, be it the chosen word's own.
                setFocusedRowId('');
                selectWord?.(selected);
              }}
              onSwipe={setIsSwiping}
            />
          ),
        )}
      </ScrollView>
      {/* The button that ends the tip lies over words. */}
      <DoubleTapStop key={String(shouldShowOnboarding)} />
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  content: { gap: 10, padding: 20 },
});
