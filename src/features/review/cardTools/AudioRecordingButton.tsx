/*
 * Renders one tool with two faces, driven by a single voice recording object. That object reports
 * each change through onChange into React state, and the state picks the face: without a recording
 * a pill to hold and speak into, with one a pill that plays it and, while the answer is unseen, a
 * delete button. The recording lives as long as the component, across cards and card sides, so an
 * effect clears it when a new card arrives and another releases it on unmount.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import {
  createVoiceRecording,
  noRecording,
} from '#/features/flashcards/audio/createVoiceRecording';
import { HoldToRecord } from '#/features/flashcards/audio/HoldToRecord';
import Waveform from '#/features/flashcards/audio/Waveform';
import {
  trackAudioRecordedOnFlashcard,
  trackAudioRecordingDeletedOnFlashcard,
  trackAudioRecordingPlayedOnFlashcardBack,
} from '#/features/flashcards/card/reviewTrackers';
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AudioSVG } from '#/ui-kit/drawings/AudioSVG';
import { MicrophoneFilledSVG } from '#/ui-kit/drawings/MicrophoneFilledSVG';
import { MicrophoneSVG } from '#/ui-kit/drawings/MicrophoneSVG';
import { palette } from '#/ui-kit/palette';
import { CARD_TOOL_HEIGHT, CARD_TOOL_WIDTH } from './cardToolStyles';
import { DeleteAnswerButton } from './DeleteAnswerButton';

/**
 * Both bounds are in milliseconds and go to the recorder. The lower one also decides below when a
 * recording counts as listening.
 */
const limits = { shortestMs: 60, longestMs: 10_000 };

export type AudioRecordingButtonProps = {
  /** True until the answer was seen. */
  canDeleteRecording: boolean;
  isBack: boolean;
};

const Label = ({ text, children }: { text: string; children?: ReactNode }) => (
  <>
    <Text style={styles.text}>{text}</Text>
    {children}
  </>
);

/** Learners say the answer aloud and compare it with the card's. Nobody else hears it. */
export const AudioRecordingButton = ({ canDeleteRecording, isBack }: AudioRecordingButtonProps) => {
  // A mirror of the recording's own state: only onChange writes it, so the view never sets it by
  // hand.
  const [state, setState] = useState(noRecording);
  // The initializer function runs on the first render only, so every later render shares one
  // recording. Calling createVoiceRecording directly in the body would make a new one each time.
  const [recording] = useState(() =>
    createVoiceRecording({
      limits,
      onChange: setState,
      onRecorded: trackAudioRecordedOnFlashcard,
      onMicrophoneMissing: () => modalApi.openModal('AudioPermissionsModal'),
    }),
  );
  useEffect(() => () => recording.release(), [recording]);

  // The next card has come.
  const couldDelete = useRef(canDeleteRecording);
  // The ref holds the value of the previous run, so only a change from false to true removes the
  // recording. On mount both are equal and nothing happens. The ref must be updated after the
  // comparison, or the change would never be seen.
  useEffect(() => {
    if (canDeleteRecording && !couldDelete.current) recording.remove();
    couldDelete.current = canDeleteRecording;
  }, [canDeleteRecording, recording]);

  if (!state.hasRecording) {
    // Once the answer was seen, a card without a recording shows no tool. This return stands below
    // the hooks, which have to run on every render.
    if (!canDeleteRecording) return null;
    // A finger on the pill shows the microphone at once. Without one, a recording of 60 ms still
    // shows the label and one of 61 ms the disc.
    const isListening =
      state.isPressed || (state.isRecording && state.recordedMs > limits.shortestMs);
    return (
      <HoldToRecord
        label={t('AUDIO_RECORDING.start_recording')}
        recording={recording}
        style={[styles.pill, styles.wholePill]}
      >
        {isListening ? (
          <View style={styles.disc}>
            <MicrophoneFilledSVG />
          </View>
        ) : (
          <Label text={t('AUDIO_RECORDING.start_recording')}>
            <MicrophoneSVG />
          </Label>
        )}
      </HoldToRecord>
    );
  }

  // Playing is tracked only when the toggle resolves to true and the back is up.
  const togglePlaying = async () => {
    if ((await recording.togglePlaying()) && isBack) trackAudioRecordingPlayedOnFlashcardBack();
  };
  // Only a deletion by the learner is tracked; the removal for a new card above is not.
  const deleteRecording = () => {
    trackAudioRecordingDeletedOnFlashcard();
    recording.remove();
  };
  // Playing wins over both labels; after that the text depends on whether the recording can still
  // be deleted.
  const renderPlayLabel = () => {
    if (state.isPlaying) return <Waveform color={palette.black} width={44} height={34} />;
    if (canDeleteRecording) return <Label text={t('AUDIO_RECORDING.review_recording')} />;
    return (
      <Label text={t('AUDIO_RECORDING.play_recording')}>
        <AudioSVG width={20} height={20} />
      </Label>
    );
  };
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => void togglePlaying()}
        style={styles.pill}
      >
        {renderPlayLabel()}
      </TouchableOpacity>
      {canDeleteRecording ? (
        <DeleteAnswerButton onPress={deleteRecording} style={styles.delete} />
      ) : null}
    </View>
  );
};

/**
 * Leaves a rim around the disc inside the pill: a height of 44 gives a disc of about 31.
 */
const DISC_SIZE = CARD_TOOL_HEIGHT / 1.4;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    width: CARD_TOOL_WIDTH,
    height: CARD_TOOL_HEIGHT,
    backgroundColor: palette.turquoise,
    borderRadius: CARD_TOOL_HEIGHT / 2,
  },
  // The label goes while it is held, and would take the end of a touch that began on it along.
  wholePill: { pointerEvents: 'box-only' },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    // A finger rests on it while the learner speaks.
    userSelect: 'none',
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    backgroundColor: palette.white,
    borderRadius: DISC_SIZE / 2,
  },
  delete: { position: 'absolute', left: 0, borderRadius: CARD_TOOL_HEIGHT / 2 },
});
