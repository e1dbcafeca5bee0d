/*
 * Lists the words of a sentence in sections by status, and lets the learner pick, mark as known or
 * skip those that are pending. The words are read live from the picker's actor, while the actions
 * are callbacks from the route params. An action that changes the actor's words therefore comes
 * back as a new render, with the word in its new section.
 */
import { useSelector } from '@xstate/react';
import { useState } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { MainHeader } from '#/ui-kit/MainHeader';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { PickAnotherWordEntryRow } from '../wordRows/WordRow';
import type { CategorizedSentenceWord } from './categorizedSentenceWords';
import { getWordSections } from './getWordSections';
import { SentencePreview } from './SentencePreview';
import type { SentencePickerRef } from './sentencePickerContext';
import { WordSectionTitle } from './WordSectionTitle';

/**
 * The callbacks take the whole word, not its id. serviceRef is the running actor itself, not a
 * copy of its state, which is what keeps this screen up to date.
 */
type Params = {
  isRTLLanguage: boolean;
  markWordAsKnown: (word: CategorizedSentenceWord) => void;
  onDoneWithThisSentencePressed: () => void;
  onWordSelected: (word: CategorizedSentenceWord) => void;
  skipWord: (word: CategorizedSentenceWord) => void;
  serviceRef: SentencePickerRef;
};

const Gap = () => <View style={styles.gap} />;

/** The words of the sentence, to learn, to know or to skip, until the learner is done with it. */
export const SentencePickerPickAnotherWordScreen = ({
  route: {
    params: {
      isRTLLanguage,
      markWordAsKnown,
      onDoneWithThisSentencePressed,
      onWordSelected,
      skipWord,
      serviceRef,
    },
  },
}: {
  route: { params: Params };
}) => {
  // Each selector picks one field, so the screen renders again when the sentence or the words
  // change, and not on every change of the actor.
  const sentence = useSelector(serviceRef, ({ context }) => context.sentence);
  const words = useSelector(serviceRef, ({ context }) => context.words);
  // Held here and not in the rows, so that one row at a time can have the focus: when a row takes
  // it, the others see an id that isn't theirs.
  const [focusedRowId, setFocusedRowId] = useState('');
  const { bottom } = useSafeAreaInsets();
  // The context may lack either of them, and then nothing is drawn. The check has to stay below
  // the hooks, which must run in the same order on every render.
  if (!sentence || !words) return null;

  // Each list item is a group of words: the first one stands for the group and its length is shown
  // as the count. The key joins status and id, so the same id under two statuses still gives two
  // keys. Gestures are enabled for pending rows only. The footer's bottom padding is the inset but
  // at least 15: an inset of 34 gives 34, and 0 gives 15.
  return (
    <View style={styles.screen}>
      <MainHeader backgroundColor={palette.white} text={t('SENTENCE_PICKER_SELECT_WORD.header')} />
      <SectionList
        bounces={false}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
        sections={getWordSections(words)}
        keyExtractor={([{ id, status }]) => `${status} ${id}`}
        ListHeaderComponent={
          <View style={styles.header}>
            <Text style={styles.info}>{t('SENTENCE_PICKER_SELECT_WORD.info')}</Text>
            <SentencePreview
              hasExplanation={false}
              isRTLLanguage={isRTLLanguage}
              remainingWords={words.filter(({ status }) => status === 'pending')}
              sentence={sentence}
            />
          </View>
        }
        renderSectionHeader={({ section }) => <WordSectionTitle title={section.title} />}
        ItemSeparatorComponent={Gap}
        renderItem={({ item: group, section: { status } }) => (
          <PickAnotherWordEntryRow
            word={group[0]}
            count={group.length}
            enableGestures={status === 'pending'}
            focusedRowId={focusedRowId}
            focusRow={setFocusedRowId}
            knowWord={markWordAsKnown}
            skipWord={skipWord}
            selectWord={onWordSelected}
            onSwipe={noop}
            hasFullOpacityWhenDisabled
            learnStyle={status === 'pending' ? styles.pending : styles.done}
          />
        )}
      />
      <ElevatedContainer containerStyle={[styles.footer, { paddingBottom: Math.max(15, bottom) }]}>
        <TavrelButton
          size="big"
          palette={Palette.SECONDARY}
          text={t('SENTENCE_PICKER_DONE')}
          onPress={onDoneWithThisSentencePressed}
        />
      </ElevatedContainer>
    </View>
  );
};

/**
 * The header's margin of -20 undoes the horizontal padding of the list content, so that its white
 * background reaches both edges. If one of the two values changes, the other has to follow.
 * Pending words are blue, to set them apart from those already dealt with.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  list: { flex: 1, backgroundColor: palette.light_grey },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  header: {
    gap: 14,
    marginHorizontal: -20,
    marginBottom: 20,
    paddingHorizontal: 25,
    paddingVertical: 20,
    backgroundColor: palette.white,
  },
  info: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18 },
  gap: { height: 10 },
  pending: { color: config.color_blue },
  done: { color: palette.shark },
  footer: { backgroundColor: palette.white },
});
