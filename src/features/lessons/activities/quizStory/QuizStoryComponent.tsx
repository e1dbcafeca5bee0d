/*
 * Asks the reading questions of a group of stories as one flat list. getQuestions builds that list
 * and may close it with undefined, which is drawn as a notice with a Complete button. Each real
 * question goes through Question, which reports the verdict to QuestionPage by onAnswer. The
 * answer, the order of options and the translation toggle are local to each Question.
 */
import type { StoryItem } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';
import { useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonButton } from '../../LessonButton';
import { ActivityItems } from '../ActivityItems';
import { ActivityInstruction } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { activityStyles } from '../activityStyles';
import { ChoiceButton, type Verdict } from '../ChoiceButton';
import { QuestionPage } from '../QuestionPage';

type StoryQuestion = StoryItem['thisStoryReadingComprehensionQuizQuestions'][number];
type QuestionProps = { question: StoryQuestion; onAnswer: (isCorrect: boolean) => void };

const Question = ({ question, onAnswer }: QuestionProps) => {
  const { answerOptions, correctAnswer, multipleChoiceQuestion } = question;
  // Shuffled once, in the initializer. A shuffle on each render would move the options as soon as
  // one is picked, and the keys by position rely on a fixed order.
  const [options] = useState(() => shuffle(answerOptions));
  const [selected, setSelected] = useState<string>();
  const [isTranslated, setIsTranslated] = useState(false);
  // Kept in state so that the same animated value lasts through the renders of a running fade.
  const [opacity] = useState(() => new Animated.Value(0));
  const isAnswered = selected !== undefined;

  const toggleTranslation = () => {
    setIsTranslated(!isTranslated);
    // Back to 0 before each fade, or a second opening would start at full opacity. It also runs on
    // closing, where it has no visible effect because the box is no longer drawn.
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  };
  // Called at most once per question in practice, as the options are disabled as soon as selected
  // is set.
  const handleOptionSelect = (option: string) => {
    setSelected(option);
    onAnswer(option === correctAnswer);
  };
  // With 'A' correct and 'B' picked, 'A' gets 'right', 'B' gets 'wrong' and 'C' stays unmarked.
  // The correct option is thus shown even after a wrong pick. Options are compared by text, so two
  // with the same text get the same mark.
  const getVerdict = (option: string): Verdict | undefined => {
    if (!isAnswered) return undefined;
    if (option === correctAnswer) return 'right';
    return option === selected ? 'wrong' : undefined;
  };

  return (
    <>
      <View style={styles.question}>
        <Text style={[activityStyles.sentence, styles.questionText]}>{multipleChoiceQuestion}</Text>
        <TouchableOpacity
          accessibilityLabel="See translation"
          accessibilityRole="button"
          aria-expanded={isTranslated}
          hitSlop={12}
          onPress={toggleTranslation}
        >
          <Icon name="info-circle" size={24} color={palette.blue} />
        </TouchableOpacity>
      </View>
      {isTranslated ? (
        <Animated.View style={[activityStyles.box, { opacity }]}>
          <Text style={activityStyles.translation}>
            {question.multipleChoiceQuestionTranslation}
          </Text>
        </Animated.View>
      ) : null}
      {options.map((option, position) => {
        // Also serves as the key into styles, so the style names right and wrong have to match the
        // values of Verdict.
        const verdict = getVerdict(option);
        return (
          <ChoiceButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
            key={position}
            disabled={isAnswered}
            onPress={() => handleOptionSelect(option)}
            verdict={verdict}
            style={styles.option}
            textStyle={verdict && styles[verdict]}
          >
            {option}
          </ChoiceButton>
        );
      })}
    </>
  );
};

/**
 * Stands in place of a question, and its button is the only way on from here.
 */
const NoQuestions = ({ onComplete }: { onComplete: () => void }) => (
  <View style={styles.noQuestions}>
    <ActivityInstruction>No quiz questions available</ActivityInstruction>
    <LessonButton text="Complete" color={palette.pastel_green} onPress={onComplete} />
  </View>
);

/** The questions of all stories up to one that has none, which ends the quiz. */
const getQuestions = (stories: readonly StoryItem[]): (StoryQuestion | undefined)[] => {
  const questions = stories.map((story) => story.thisStoryReadingComprehensionQuizQuestions);
  // The first story without questions, or -1 if there is none.
  const end = questions.findIndex(({ length }) => length === 0);
  if (end < 0 && stories.length > 0) return questions.flat();
  // For stories with 2, 0 and 3 questions, end is 1: the result is the first 2 questions and then
  // undefined, and the last 3 are not asked. With no stories at all, end is -1, is raised to 0,
  // and only undefined remains.
  return [...questions.slice(0, Math.max(end, 0)).flat(), undefined];
};

export const QuizStoryComponent = ({ dataGroup, onComplete }: ActivityProps<'quizStoryGroup'>) => (
  <ActivityItems
    items={getQuestions(dataGroup.items.map(({ item }) => item))}
    onComplete={onComplete}
    endsAtOnce
  >
    {(question, onDone) =>
      question ? (
        <QuestionPage answer={question.correctAnswer} onDone={onDone}>
          {(onAnswer) => <Question question={question} onAnswer={onAnswer} />}
        </QuestionPage>
      ) : (
        <NoQuestions onComplete={onDone} />
      )
    }
  </ActivityItems>
);

/**
 * right and wrong are looked up by verdict in Question, so a search for their plain names will not
 * find that use.
 */
const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: MVS(10) },
  questionText: { flex: 1 },
  option: { width: '82%', alignSelf: 'center' },
  right: { color: palette.camarone, fontFamily: config.font_bold },
  wrong: { color: palette.milano_red, fontFamily: config.font_bold },
  noQuestions: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 20,
  },
});
