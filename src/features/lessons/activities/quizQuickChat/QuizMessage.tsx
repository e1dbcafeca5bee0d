/*
 * Shows one chat line as a bubble with an audio button. A line that is not active shows its full
 * sentence. The active line shows the redacted sentence, with Blank filling the gap according to
 * the answer so far. Starting the audio reports the full sentence to the parent and its end clears
 * that report, so the parent can tell which line sounds.
 */
import { StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { ChatBubble, type QuickChatLine } from '../ChatBubble';
import { BLANK_PLACEHOLDER, parseRedactedText } from './parseRedactedText';

type Props = {
  message: QuickChatLine;
  isRight: boolean;
  /** Whether this is the line that is being asked. */
  isActive: boolean;
  selectedOption?: string;
  isCorrect?: boolean;
  correctOption: string;
  disableAudio: boolean;
  setCurrentPlayingSentence: (sentence: string) => void;
  resetCurrentPlayingSentence: () => void;
};

type BlankProps = Pick<Props, 'selectedOption' | 'isCorrect' | 'correctOption'>;

const Blank = ({ selectedOption, isCorrect, correctOption }: BlankProps) => {
  // Compared with undefined, not tested for truth, so an option with empty text would still count
  // as an answer.
  if (selectedOption === undefined) return <Text style={styles.blank}> ____ </Text>;
  if (isCorrect) return <Text style={styles.right}>{selectedOption}</Text>;
  return (
    <>
      <Text style={styles.wrong}>{selectedOption}</Text>
      <Text> → </Text>
      <Text style={styles.right}>{correctOption}</Text>
    </>
  );
};

export const QuizMessage = ({
  message,
  isRight,
  isActive,
  disableAudio,
  setCurrentPlayingSentence,
  resetCurrentPlayingSentence,
  ...answer
}: Props) => {
  const { sentenceText, sentenceTextWithRedactedWordForQuiz } = message;
  // 'Me {{a|*b}} x' splits into 'Me ' and ' x'. Text without a blank stays in one piece, which
  // leaves after undefined and draws no Blank; a blank at the end gives '' and still draws one.
  const [before, after] = isActive
    ? parseRedactedText(sentenceTextWithRedactedWordForQuiz).textWithBlank.split(BLANK_PLACEHOLDER)
    : [sentenceText];
  return (
    <ChatBubble
      line={message}
      isRight={isRight}
      leftColor={palette.white}
      audio={{
        disabled: disableAudio,
        onPress: () => setCurrentPlayingSentence(sentenceText),
        onEnd: resetCurrentPlayingSentence,
      }}
    >
      {before}
      {after === undefined ? null : (
        <>
          <Blank {...answer} />
          {after}
        </>
      )}
    </ChatBubble>
  );
};

const styles = StyleSheet.create({
  blank: { color: palette.grey_400 },
  right: { color: palette.camarone, fontFamily: config.font_bold },
  wrong: {
    color: palette.milano_red,
    fontFamily: config.font_bold,
    textDecorationLine: 'line-through',
  },
});
