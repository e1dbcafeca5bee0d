/*
 * Stacks the tools that a card was given, from top to bottom: typing, recording, several audios,
 * one audio. Each group of props is optional, and its presence is what puts the tool on screen.
 * While the keyboard is visible all but the text field shrink to nothing without being unmounted.
 * The stack measures itself and hands its height to the parent, so that changes caused by the
 * keyboard or by a growing answer reach it too.
 */
import { getLearnLanguage, isLatinLanguage } from '@tavrel/models/languages';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListenButton } from '#/features/flashcards/audio/ListenButton';
import { MultiAudioListenButton } from '#/features/flashcards/audio/MultiAudioListenButton';
import { useKeyboardVisible } from '#/platform/keyboard';
import { getIsFlashcardTextInputEnabled } from '#/services/remoteConfigFlags';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { MVS, scale } from '#/ui-kit/scaling';
import { AudioRecordingButton, type AudioRecordingButtonProps } from './AudioRecordingButton';
import {
  FlashcardTextInputButton,
  type FlashcardTextInputButtonProps,
} from './FlashcardTextInputButton';

/**
 * A missing key means that the tool isn't shown; the props inside are passed on to it as they are.
 */
export type FloatingButtonProps = {
  audioButtonProps?: { url: string; autoPlay: boolean; triggerAutoPlayProp?: unknown };
  multiAudioButtonProps?: { urls: string[]; autoPlay: boolean };
  audioRecordingButtonProps?: AudioRecordingButtonProps;
  flashcardTextInputButtonProps?: FlashcardTextInputButtonProps;
};

type Props = FloatingButtonProps & { onContainerHeightChange: (height: number) => void };

/** The card's own icons stand in its corner, where a wide tool would reach them. */
const ABOVE_CARD_ICONS = MVS(56);

/**
 * Takes its children out of the layout instead of leaving them out of the tree, since unmounting
 * would release a recording. The gap goes along with them, so nothing of the tool's height remains
 * in the stack.
 */
const Tool = ({ gap, children }: { gap: number; children: ReactNode }) => (
  // What is hidden while the learner types goes on playing and keeps its recording.
  <View style={useKeyboardVisible() ? styles.collapsed : { marginBottom: gap }}>{children}</View>
);

/** What a learner can do with a card besides answering it, over the card's foot. */
export const FloatingFlashcardButtons = ({
  audioButtonProps,
  multiAudioButtonProps,
  audioRecordingButtonProps,
  flashcardTextInputButtonProps,
  onContainerHeightChange,
}: Props) => {
  const langPairCode = useSelector(selectExistingUserLanguageCode);
  // Typing needs both the remote flag and a learned language in Latin script, even when the card
  // itself asks for it.
  const canType =
    getIsFlashcardTextInputEnabled() && isLatinLanguage(getLearnLanguage(langPairCode));
  // True when the recording pill is the lowest tool on the back. It then keeps a gap of MVS(56)
  // below it; with a listen button underneath, or on the front, MVS(16) is enough.
  const isOverCardIcons =
    audioRecordingButtonProps?.isBack && !audioButtonProps && !multiAudioButtonProps;
  // onLayout fires after mounting and again whenever the layout changes, so the parent needs no
  // measuring of its own.
  return (
    <View
      onLayout={({ nativeEvent }) => onContainerHeightChange(nativeEvent.layout.height)}
      style={styles.stack}
    >
      {flashcardTextInputButtonProps && canType ? (
        <View style={styles.textInput}>
          <FlashcardTextInputButton {...flashcardTextInputButtonProps} />
        </View>
      ) : null}
      {audioRecordingButtonProps ? (
        <Tool gap={isOverCardIcons ? ABOVE_CARD_ICONS : MVS(16)}>
          <AudioRecordingButton {...audioRecordingButtonProps} />
        </Tool>
      ) : null}
      {multiAudioButtonProps ? (
        <Tool gap={MVS(1)}>
          <MultiAudioListenButton {...multiAudioButtonProps} style={styles.listen} />
        </Tool>
      ) : null}
      {audioButtonProps ? (
        <Tool gap={MVS(1)}>
          <ListenButton {...audioButtonProps} style={styles.listen} />
        </Tool>
      ) : null}
    </View>
  );
};

/**
 * With box-none the stack itself takes no touches: those between the tools go to what lies
 * beneath, while the tools still get theirs.
 */
const styles = StyleSheet.create({
  stack: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 10,
    pointerEvents: 'box-none',
  },
  textInput: { marginBottom: MVS(16) },
  listen: { paddingHorizontal: scale(14), paddingVertical: MVS(20) },
  collapsed: { position: 'absolute', width: 0, height: 0, opacity: 0, overflow: 'hidden' },
});
