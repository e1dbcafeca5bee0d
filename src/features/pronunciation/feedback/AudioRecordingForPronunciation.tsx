/*
 * Offers one control with two faces: a button to hold for recording, and, once there is a take, a
 * button to play it with another to delete it. A recording object does the work and pushes its
 * state into React through onChange, and that state decides which face is shown. The parent hears
 * of takes through an effect that watches the same state. When the control unmounts, the recording
 * is released.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import {
  createVoiceRecording,
  noRecording,
} from '#/features/flashcards/audio/createVoiceRecording';
import { HoldToRecord } from '#/features/flashcards/audio/HoldToRecord';
import Waveform from '#/features/flashcards/audio/Waveform';
import { trackAudioRecordingDeletedOnFlashcard } from '#/features/flashcards/card/reviewTrackers';
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MicrophoneSVG } from '#/ui-kit/drawings/MicrophoneSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';

export type Take = {
  /** Its local file, which goes with the control. */
  path: string;
  /** In milliseconds. */
  duration: number;
};

/**
 * Also called with undefined on mount, before anything has been recorded.
 */
type Props = {
  /** Hears of each new take, and of nothing when it is deleted. */
  onTakeChange: (take: Take | undefined) => void;
};

/**
 * Handed to the recording; the shorter limit also decides below when the listening animation is
 * shown.
 */
const limits = { shortestMs: 90, longestMs: 15_000 };

/** Records while it is held; then it plays what it has heard. */
export const AudioRecordingForPronunciation = ({ onTakeChange }: Props) => {
  const [state, setState] = useState(noRecording);
  // The initialiser runs once per mount, so all renders share one recording. Its callbacks are
  // those of the first render, which is fine for setState and the global APIs they use.
  const [recording] = useState(() =>
    createVoiceRecording({
      limits,
      onChange: setState,
      onLimitReached: () =>
        SnackbarAPI.showSnackbar('Maximum recording duration of 15 seconds reached.'),
      onMicrophoneMissing: () => modalApi.openModal('AudioPermissionsModal'),
    }),
  );
  // The outer function is the effect and the inner one its cleanup, so release runs on unmount and
  // not at the start.
  useEffect(() => () => recording.release(), [recording]);

  const { hasRecording, isPlaying, isPressed, isRecording, path, recordedMs } = state;
  // recordedMs is left out of the dependencies, so the parent is not called for each change of the
  // running time. The duration passed on is the one in the state that brought the take or its
  // path.
  useEffect(() => {
    onTakeChange(hasRecording && path ? { path, duration: recordedMs } : undefined);
  }, [hasRecording, path]);

  if (!hasRecording) {
    // Once the finger is up but recording still runs, the animation stays for a recording of 500
    // ms, while one of 60 ms shows the microphone again.
    const isListening = isPressed || (isRecording && recordedMs > limits.shortestMs);
    return (
      <View style={styles.control}>
        <HoldToRecord
          label={t('PRONUNCIATION_FEEDBACK.hold_to_record')}
          recording={recording}
          style={[styles.record, !isPressed && styles.raised]}
        >
          {isListening ? (
            <LottieAnimation animation="mic_listening" autoplay loop width={100} height={100} />
          ) : (
            <MicrophoneSVG fill={palette.white} width={24} height={24} />
          )}
        </HoldToRecord>
        <Text style={[styles.caption, isPressed && styles.hidden]}>
          {t('PRONUNCIATION_FEEDBACK.hold_to_record')}
        </Text>
      </View>
    );
  }

  // The parent needs no call from here: when the state no longer has a recording, the effect above
  // reports undefined and the hold button returns.
  const remove = () => {
    trackAudioRecordingDeletedOnFlashcard();
    recording.remove();
  };
  return (
    <View style={styles.control}>
      <View>
        <TouchableOpacity
          accessibilityLabel={t('PRONUNCIATION_FEEDBACK.listen')}
          accessibilityRole="button"
          onPress={() => void recording.togglePlaying()}
          style={styles.listen}
        >
          {isPlaying ? (
            <Waveform color={palette.black} width={44} height={34} />
          ) : (
            <>
              <Icon name="speaker" size={20} />
              <Text style={styles.listenText}>{t('PRONUNCIATION_FEEDBACK.listen')}</Text>
            </>
          )}
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityLabel={t('DELETE_FLASHCARD.confirmationButton')}
          accessibilityRole="button"
          onPress={remove}
          style={styles.delete}
        >
          <Icon name="trash" size={20} color={palette.white} />
        </TouchableOpacity>
      </View>
    </View>
  );
};

const { isSmallPhone } = deviceQueries;
/**
 * Half of this is the corner radius, which makes the button a circle.
 */
const RECORD_SIZE = isSmallPhone ? 66 : 74;
const LISTEN_HEIGHT = isSmallPhone ? 40 : 44;

/**
 * The 34 added to the control's height is the caption's top margin of 10 plus its line height of
 * 24, giving 108, or 100 on small phones. Changing the caption means changing that sum. While the
 * button is held, the caption turns transparent instead of being removed, so it keeps its space.
 * The delete button is placed absolutely over the left end of the listen button, which leaves the
 * label there centred on the full width.
 */
const styles = StyleSheet.create({
  // As high with a take as without: nothing below may jump away from the finger.
  control: { alignItems: 'center', justifyContent: 'center', height: RECORD_SIZE + 34 },
  record: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RECORD_SIZE,
    height: RECORD_SIZE,
    borderRadius: RECORD_SIZE / 2,
    backgroundColor: palette.dodger_blue,
    // What it shows changes while it is held, and would take the end of the touch along.
    pointerEvents: 'box-only',
    // Browsers would scroll the page instead, and end the touch.
    touchAction: 'none',
  } as ViewStyle,
  raised: { boxShadow: '0 4px 10px rgba(0, 0, 0, 0.25)' },
  caption: {
    marginTop: 10,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 15,
    lineHeight: 24,
    userSelect: 'none',
  },
  hidden: { opacity: 0 },
  listen: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: isSmallPhone ? 260 : 270,
    height: LISTEN_HEIGHT,
    borderRadius: LISTEN_HEIGHT / 2,
    backgroundColor: palette.turquoise,
  },
  listenText: { color: palette.shark, fontFamily: config.font_medium, fontSize: 16 },
  delete: {
    position: 'absolute',
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: LISTEN_HEIGHT,
    height: LISTEN_HEIGHT,
    borderRadius: LISTEN_HEIGHT / 2,
    backgroundColor: getColorWithAlpha(palette.shark, 0.9),
  },
});
