/*
 * Runs each conversation as a quiz that reveals its lines one at a time. The active line is parsed
 * for a blank: while it has options and no answer, the answer panel shows, and otherwise the
 * Continue bar does. Continue adds the next line, or after the last one marks the conversation as
 * over. A short delay later it either moves to the listening question or reports that it is done.
 */
import type { QuickChatItem } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { ActivityItems } from '../ActivityItems';
import { ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { NotePanel } from '../NotePanel';
import { AnswerPanel } from './AnswerPanel';
import { ListenQuestion } from './ListenQuestion';
import { parseRedactedText } from './parseRedactedText';
import { QuizMessage } from './QuizMessage';

enum QuickChatQuizStep {
  FILL_IN_BLANK = 'fillInBlank',
  LISTEN_AND_SELECT = 'listenAndSelect',
}

const SCROLL_DELAY = 100;
const LISTEN_DELAY = 300;

type ItemProps = { item: QuickChatItem; onDone: () => void };

const Conversation = ({ item, onDone }: ItemProps) => {
  const { contextOfConversationInMarkdownFormat, conversation } = item;
  const [activeLine, setActiveLine] = useState(0);
  const [selectedAnswer, setSelectedAnswer] = useState<string>();
  const [playingSentence, setPlayingSentence] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  const [step, setStep] = useState(QuickChatQuizStep.FILL_IN_BLANK);
  const page = useRef<ScrollView>(null);

  // Undefined for an empty conversation. The parser then gets '' and finds no options, so only
  // Continue is offered.
  const line = conversation[activeLine];
  const { correctOption, options } = parseRedactedText(
    line?.sentenceTextWithRedactedWordForQuiz ?? '',
  );
  const isAnswered = selectedAnswer !== undefined;
  // Three states: undefined before an answer or for a line without a question, then true or false.
  // The comparison works because the parser has already taken the star off both sides.
  const isCorrect = isAnswered ? selectedAnswer === correctOption : undefined;
  const isAsking = options.length > 0 && !isAnswered;

  useEffect(() => {
    // The first line is there from the start, so only added lines call for a scroll.
    if (activeLine === 0) return;
    const timer = setTimeout(() => page.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [activeLine]);

  useEffect(() => {
    if (!isOver) return;
    const timer = setTimeout(() => {
      // With fewer than two lines the listening step is left out and the conversation ends here.
      if (conversation.length < 2) onDone();
      else setStep(QuickChatQuizStep.LISTEN_AND_SELECT);
    }, LISTEN_DELAY);
    // Leaving the screen during the delay cancels it, so onDone is not called for a conversation
    // that is gone.
    return () => clearTimeout(timer);
  }, [isOver]);

  const handleContinue = () => {
    if (activeLine + 1 < conversation.length) {
      // The index comes from the current render, so two calls within one render move on by one
      // line, not two. The answer is cleared in the same update, or the new line would show up
      // already answered.
      setActiveLine(activeLine + 1);
      setSelectedAnswer(undefined);
    } else {
      // Setting it again changes nothing, so repeated presses start no second timer.
      setIsOver(true);
    }
  };

  if (step === QuickChatQuizStep.LISTEN_AND_SELECT) {
    return <ListenQuestion conversation={conversation} onDone={onDone} />;
  }
  return (
    <ActivityPage
      ref={page}
      // An opened hint must not hide the line that it is about.
      onLayout={() => page.current?.scrollToEnd()}
      bar={
        !isAsking && (
          <ContinueLesson key={activeLine} isCorrect={isCorrect} onContinue={handleContinue} />
        )
      }
      panel={
        isAsking && (
          <AnswerPanel
            key={activeLine}
            options={options}
            hint={line!.completionHintForRedactedWord}
            onSelect={setSelectedAnswer}
          />
        )
      }
    >
      <NotePanel
        content={contextOfConversationInMarkdownFormat}
        backgroundColor={palette.light_warm_blue}
      />
      {conversation.slice(0, activeLine + 1).map((message, position) => (
        <QuizMessage
          // biome-ignore lint/suspicious/noArrayIndexKey: lines only join at the end
          key={position}
          message={message}
          isRight={position % 2 === 1}
          isActive={position === activeLine}
          selectedOption={selectedAnswer}
          isCorrect={isCorrect}
          correctOption={correctOption}
          disableAudio={playingSentence !== undefined && playingSentence !== message.sentenceText}
          setCurrentPlayingSentence={setPlayingSentence}
          resetCurrentPlayingSentence={() => setPlayingSentence(undefined)}
        />
      ))}
    </ActivityPage>
  );
};

export const QuizQuickChatComponent = ({
  dataGroup,
  onComplete,
}: ActivityProps<'quizQuickChat'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {({ item }, onDone) => <Conversation item={item} onDone={onDone} />}
  </ActivityItems>
);
