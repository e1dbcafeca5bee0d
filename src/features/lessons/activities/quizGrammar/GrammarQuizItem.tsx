/*
 * Draws one grammar question: the instruction, the sentence with its blank, a translation and a
 * hint on demand, and the choices. The choices come out of the sentence itself through
 * `extractOptions`, and the verdict of the chosen one goes straight to `onInteraction`.
 */
import type { QuizGrammar } from '@tavrel/models';
import { Text, View } from 'react-native';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { BrokenQuestion } from '../BrokenQuestion';
import { extractOptions } from '../extractOptions';
import { HintBox } from '../HintBox';
import { OptionButtons } from '../OptionButtons';
import { TranslationText } from '../TranslationText';

type Props = { item: QuizGrammar; onInteraction: (isCorrect: boolean) => void };

export const GrammarQuizItem = ({ item, onInteraction }: Props) => {
  const {
    completionHintForRedactedWord,
    promptLearnerToQuizOnTheRedactedWord,
    sentenceWithRedactedWordForQuiz,
    translation,
  } = item.grammarQuestion;
  const { isMalformed, options, sentenceWithBlanks } = extractOptions(
    sentenceWithRedactedWordForQuiz,
  );
  // Without a starred choice no answer could be right, so the question is replaced and going on
  // from it reports a wrong answer.
  if (isMalformed) return <BrokenQuestion onContinue={() => onInteraction(false)} />;
  return (
    <>
      <ActivityInstruction>{promptLearnerToQuizOnTheRedactedWord}</ActivityInstruction>
      <View style={activityStyles.box}>
        <Text style={activityStyles.sentence}>{sentenceWithBlanks}</Text>
      </View>
      <TranslationText text={translation} isLink />
      <HintBox hint={completionHintForRedactedWord} />
      <OptionButtons options={options} onOptionSelected={onInteraction} />
    </>
  );
};
