/*
 * Puts the card of a word over two buttons that a drag to the right uncovers, while a tap on the
 * card selects the word. The drag hook owns the card's position and open state; this component
 * adds focus, disabling and the calls to the owner. A row claims focus through `focusRow`, and
 * closes when the owner later passes down another `focusedRowId`. Pressing a button closes the
 * card, disables the row and then reports the word.
 */
import { getLearnLanguage, isLearnLanguageRTL } from '@tavrel/utils/languages';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { testIdProps } from '#/ui-kit/testIds';
import { useWordRowDrag } from './useWordRowDrag';
import { WordRowCard } from './WordRowCard';
import { WordRowCardControl } from './WordRowCardControl';
import type { WordRowRecord } from './wordRowRecord';
import { wordRowStyles } from './wordRowStyles';

export type WordRowProps<Word extends WordRowRecord> = {
  /** The row keeps what it was first given, as it does with `enableGestures`. */
  word: Word;
  enableGestures: boolean;
  /** Of the rows with one owner, only this one stays open; empty for none. */
  focusedRowId: string;
  /**
   * The owner should pass the id back as `focusedRowId` to every row, or the other open rows will
   * not close.
   */
  focusRow: (id: string) => void;
  knowWord: (word: Word) => void;
  skipWord: (word: Word) => void;
  selectWord: (word: Word) => void;
  onSwipe: (isSwiping: boolean) => void;
  count?: number;
  containerStyle?: StyleProp<ViewStyle>;
  learnStyle?: StyleProp<TextStyle>;
  knownStyle?: StyleProp<TextStyle>;
  /**
   * Disabled rows are otherwise dimmed to 0.7.
   */
  hasFullOpacityWhenDisabled?: boolean;
};

/**
 * The owner hears of a press this much later, so the closing and disabling start first.
 */
const BUTTON_DELAY_MS = 50;

const WordRow = <Word extends WordRowRecord>(props: WordRowProps<Word>) => {
  const { focusedRowId, focusRow, selectWord, onSwipe } = props;
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Never set again, so a different word needs a new mount, for example through its key.
  const [word] = useState(props.word);
  const [enableGestures] = useState(props.enableGestures);
  // Nothing sets this back to false: once used, a row stays disabled until it is mounted anew.
  const [isDisabled, setIsDisabled] = useState(word.createdFlashcard === true);
  const [isRaised, setIsRaised] = useState(false);
  // Marks a row that has claimed focus and not yet lost it, so the others skip closing when the
  // focus moves.
  const hasFocus = useRef(false);

  const claimFocus = () => {
    hasFocus.current = true;
    focusRow(word.id);
  };
  const { position, panHandlers, closeIfOpen, isDragging } = useWordRowDrag({
    enabled: enableGestures,
    onSwipe,
    onStart: () => {
      setIsRaised(true);
      claimFocus();
    },
  });

  // Say row `a` has claimed focus and `focusedRowId` goes from `a` to `b`: the flag is cleared and
  // the card closes. An empty id does the same. Claiming alone does not run this effect, as a ref
  // change causes no render.
  useEffect(() => {
    if (!hasFocus.current || focusedRowId === word.id) return;
    hasFocus.current = false;
    closeIfOpen();
  }, [closeIfOpen, focusedRowId, word]);

  // Has to stay below the hooks, which must run in the same order on each render.
  if (!langPairCode) return null;

  const pressButton = (tellOwner: (word: Word) => void) => () => {
    closeIfOpen();
    setIsDisabled(true);
    setTimeout(() => tellOwner(word), BUTTON_DELAY_MS);
  };
  const learnLanguage = getLearnLanguage(langPairCode);

  return (
    <View>
      <View style={wordRowStyles.buttons}>
        <WordRowCardControl
          type="primary"
          imageSource="know"
          text={t('WORDROW_KNOW_IT')}
          disabled={isDisabled}
          onPress={pressButton(props.knowWord)}
        />
        <WordRowCardControl
          type="secondary"
          imageSource="skip"
          text={t('WORDROW_SKIP_IT')}
          disabled={isDisabled}
          onPress={pressButton(props.skipWord)}
        />
      </View>
      <Animated.View
        {...panHandlers}
        style={[
          wordRowStyles.card,
          { zIndex: isRaised ? 10 : 0, transform: [{ translateX: position }] },
          isDisabled && !props.hasFullOpacityWhenDisabled && styles.disabled,
        ]}
      >
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isDisabled}
          onPress={() => {
            // A drag may end in a press on the card, which must not select the word.
            if (isDragging()) return;
            // Tapping this card also closes another open row.
            claimFocus();
            selectWord(word);
          }}
          {...testIdProps('WordCard')}
        >
          <WordRowCard
            word={word}
            count={props.count}
            isKanjiOrKanaLanguage={learnLanguage === 'ja-JP' || learnLanguage === 'zh-CN'}
            isRTLLanguage={isLearnLanguageRTL(langPairCode)}
            position={position}
            containerStyle={props.containerStyle}
            learnStyle={props.learnStyle}
            knownStyle={props.knownStyle}
          />
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
};

/** A word that the learner may know, skip or choose: in lists of words… */
export const AddedWordTypeRow = WordRow;
/** …and in the sentence picker. */
export const PickAnotherWordEntryRow = WordRow;

const styles = StyleSheet.create({ disabled: { opacity: 0.7 } });
