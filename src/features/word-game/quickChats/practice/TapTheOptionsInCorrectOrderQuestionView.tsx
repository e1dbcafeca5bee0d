/*
 * Asks the learner to put four consecutive lines of a dialogue in the order in which they are
 * heard. The view draws a position once and cuts the lines from there; useLinesInOrder then holds
 * what is placed, what is left and which line is wrong. Taps go down to that hook as place and
 * takeBack, and its state comes back as props. Once all the lines stand right, the button reports
 * the result and the position to the parent.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { MultiAudioListenButton } from '#/features/flashcards/audio/MultiAudioListenButton';
import { BottomOneButton } from '#/features/flashcards/quiz/bottomButtons';
import { triggerHapticFeedback } from '#/state/commonActions';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { SpeechBubble } from '../../SpeechBubble';
import { practiceStyles } from './practiceStyles';
import { QuestionHeadingText } from './QuestionHeadingText';
import { FOLLOWING_LINES, getSide, type QuestionProps } from './quickChatsScenarioInfo';
import { getRandomExcluding } from './random';
import { useLinesInOrder } from './useLinesInOrder';

/**
 * Taken from the hook itself, so a change in what it returns reaches the props below without a
 * second declaration.
 */
type LinesInOrder = ReturnType<typeof useLinesInOrder>;
type MessagesProps = LinesInOrder & { lines: QuestionProps['messages'] };

/**
 * Placed lines come first, then an empty slot for each line still to come: with 2 of 4 placed,
 * slice(2) leaves 2 slots. A slot already lies on its speaker's side. A wrong line is found by
 * identity, and it alone among the placed ones can be tapped, to take it back. Until then the
 * options are locked.
 */
const TapTheOptionsInCorrectOrderQuestionMessages = ({
  lines,
  options,
  place,
  placed,
  takeBack,
  wrongLine,
}: MessagesProps) => (
  <>
    <View style={practiceStyles.lines}>
      {placed.map((line) =>
        line === wrongLine ? (
          <TouchableOpacity key={line.id} accessibilityRole="button" onPress={takeBack}>
            <SpeechBubble
              side={getSide(line)}
              text={line.learnText}
              backgroundColor={palette.light_red}
              style={styles.wrong}
            />
          </TouchableOpacity>
        ) : (
          <SpeechBubble key={line.id} side={getSide(line)} text={line.learnText} />
        ),
      )}
      {lines.slice(placed.length).map((line) => (
        <View
          key={line.id}
          style={[styles.slot, getSide(line) === 'right' && styles.slotOnTheRight]}
        />
      ))}
    </View>
    <View style={practiceStyles.lines}>
      {options.map((line) => (
        <TouchableOpacity
          key={line.id}
          accessibilityRole="button"
          disabled={wrongLine !== undefined}
          onPress={() => place(line)}
          style={[styles.option, wrongLine !== undefined && styles.locked]}
        >
          <Text style={styles.optionText}>{line.learnText}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </>
);

/**
 * onFirstWrongPlacement is called at most once per mounted question, however many mistakes follow.
 */
type Props = QuestionProps & { onFirstWrongPlacement: () => void };

export const TapTheOptionsInCorrectOrderQuestionView = ({
  messages,
  usedPositions,
  onContinue,
  onFirstWrongPlacement,
}: Props) => {
  // Drawn in the state initialiser, so a longer usedPositions in a later render can't change the
  // question. With 8 messages, 8 - 3 gives the positions 0 to 4.
  const [position] = useState(() =>
    getRandomExcluding(messages.length - FOLLOWING_LINES, usedPositions),
  );
  // The end of a slice is left out, hence the + 1: position 4 takes the messages 4 to 7.
  const lines = useMemo(
    () => messages.slice(position, position + FOLLOWING_LINES + 1),
    [messages, position],
  );
  // Kept by useMemo so that the audio button gets the same array from render to render.
  const urls = useMemo(() => lines.map(({ audioUrl }) => audioUrl), [lines]);
  // The haptic feedback comes with every wrong placement, the callback with the first alone.
  const order = useLinesInOrder(lines, (isFirst) => {
    if (isFirst) onFirstWrongPlacement();
    store.dispatch(triggerHapticFeedback('notificationError'));
  });

  // A mistake that was taken back still counts: the answer is right only if no line was ever
  // placed wrongly.
  return (
    <View style={practiceStyles.view}>
      <ScrollView contentContainerStyle={practiceStyles.content}>
        <MultiAudioListenButton autoPlay urls={urls} />
        <QuestionHeadingText text={t('QUICK_CHATS.tapOptionsInTheCorrectOrderQuestion')} />
        <TapTheOptionsInCorrectOrderQuestionMessages {...order} lines={lines} />
      </ScrollView>
      {order.isDone ? (
        <BottomOneButton
          buttonText={t('CONTINUE')}
          onPressButton={() => onContinue(!order.wasEverWrong, position)}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  wrong: { borderWidth: 1, borderStyle: 'dashed', borderColor: palette.milano_red },
  slot: {
    width: config.device_width / 2,
    height: 44,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.grey_400,
    borderRadius: 18,
  },
  slotOnTheRight: { alignSelf: 'flex-end' },
  option: {
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 13,
    backgroundColor: palette.catskill_white,
    borderRadius: 14,
  },
  locked: { opacity: 0.5 },
  optionText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
});
