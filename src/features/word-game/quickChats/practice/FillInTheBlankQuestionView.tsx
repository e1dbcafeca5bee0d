/*
 * Shows the dialogue with one line blanked out and two answers to choose from. useChoiceQuestion
 * picks the position and judges the answer; once there is one, the blank gives way to the real
 * line and the feedback appears. Continue reports the result together with the position, so that
 * the practice can keep track of those used.
 */
import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { ScrollView, View } from 'react-native';
import { t } from '#/texts/i18n';
import { palette } from '#/ui-kit/palette';
import { SpeechBubble } from '../../SpeechBubble';
import { ChoiceAnswers, ChoiceFeedback } from './ChoiceAnswers';
import { practiceStyles } from './practiceStyles';
import { QuestionHeadingText } from './QuestionHeadingText';
import { FOLLOWING_LINES, getSide, type QuestionProps } from './quickChatsScenarioInfo';
import { useChoiceQuestion } from './useChoiceQuestion';

const BLANK = '_________';

type LinesProps = {
  messages: readonly QuickChatsScenarioMessage[];
  /**
   * An index into messages, not a message id.
   */
  blankPosition: number;
  /**
   * True after a wrong answer as well, so the learner then sees the right line.
   */
  isFilled: boolean;
};

const ScenarioMessageWithBlanksAndAnswersContainer = ({
  messages,
  blankPosition,
  isFilled,
}: LinesProps) => (
  <View style={practiceStyles.lines}>
    {messages.map((message, position) => {
      // The line stays grey once it is filled in, which keeps it apart from the rest of the
      // dialogue.
      const isBlank = position === blankPosition;
      return (
        <SpeechBubble
          key={message.id}
          side={getSide(message)}
          text={isBlank && !isFilled ? BLANK : message.learnText}
          textColor={isBlank ? palette.grey_600 : undefined}
        />
      );
    })}
  </View>
);

/**
 * The last FOLLOWING_LINES messages are left off the dialogue. As the slice starts at 0, the
 * position means the same line in it as in the whole list. The constant must stay above 0, since
 * slice(0, -0) is empty.
 */
export const FillInTheBlankQuestionView = ({
  messages,
  usedPositions,
  onContinue,
}: QuestionProps) => {
  const question = useChoiceQuestion(messages, usedPositions);
  const { isRight, position } = question;
  return (
    <View style={practiceStyles.view}>
      <ScrollView contentContainerStyle={practiceStyles.content}>
        <QuestionHeadingText text={t('QUICK_CHATS.fillInTheBlankQuestion')} />
        <ScenarioMessageWithBlanksAndAnswersContainer
          messages={messages.slice(0, -FOLLOWING_LINES)}
          blankPosition={position}
          isFilled={isRight !== undefined}
        />
        <ChoiceAnswers {...question} />
      </ScrollView>
      <ChoiceFeedback isRight={isRight} onContinue={(answer) => onContinue(answer, position)} />
    </View>
  );
};
