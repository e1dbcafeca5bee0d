/*
 * Lays out one fluency question: a coloured header, a scrolling list of answers, the progress bar
 * and the navigation. It holds no selection itself; a tap goes up through onAnswerSelected and
 * comes back as selectedAnswer, which highlights the answer and unlocks the next step. The
 * question and the answers' texts are looked up under one translation prefix.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { ScrollView, StyleSheet } from 'react-native';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { FluencyGoalsSelectableTextOption } from '../steps/FluencyGoalsSelectableTextOption';
import { OnboardingBottomNavigationBar } from '../steps/OnboardingBottomNavigationBar';
import { OnboardingTextHeader } from '../steps/OnboardingTextHeader';

export type AskFluencyGoalProps = {
  langPairCode: LanguagePairCode;
  /**
   * Until it is set, the navigation bar gets no onNext. An empty string counts as unset.
   */
  selectedAnswer?: string;
  progressPercentage: number;
  onAnswerSelected: (answer: string) => void;
  onNext: () => void;
};

type Props = AskFluencyGoalProps & {
  availableAnswers: readonly string[];
  /**
   * Limits the prefix to five questions. An answer's text key is built from it, such as
   * ASK_FLUENCY_GOAL_FOR_READING.ANSWERS.UNDERSTAND_EVERYDAY_SIGNS.
   */
  translationPrefix: `ASK_FLUENCY_GOAL_FOR_${
    | 'WATCHING_TV'
    | 'LISTENING'
    | 'READING'
    | 'SPEAKING'
    | 'WRITING'}`;
  headerBackgroundColor: string;
  selectedAnswerBackgroundColor: string;
};

/**
 * Each answer string serves as list key, test id, translation suffix and reported value, so the
 * strings must be unique within a list.
 */
export const AskFluencyGoalGenericScreenContent = ({
  langPairCode,
  selectedAnswer,
  progressPercentage,
  onAnswerSelected,
  onNext,
  availableAnswers,
  translationPrefix,
  headerBackgroundColor,
  selectedAnswerBackgroundColor,
}: Props) => (
  <NotchAwareFullView topNotchBackgroundColor={headerBackgroundColor}>
    <OnboardingTextHeader
      backgroundColor={headerBackgroundColor}
      text={t(`${translationPrefix}.QUESTION`, {
        language: getTranslatedLearnLanguage(langPairCode),
      })}
    />
    <ScrollView bounces={false} contentContainerStyle={styles.answers}>
      {availableAnswers.map((answer) => (
        <FluencyGoalsSelectableTextOption
          key={answer}
          text={t(`${translationPrefix}.ANSWERS.${answer}`) ?? ''}
          selected={answer === selectedAnswer}
          selectedBackgroundColor={selectedAnswerBackgroundColor}
          onPress={() => onAnswerSelected(answer)}
          testId={answer}
        />
      ))}
    </ScrollView>
    <TavrelProgressBar progressPercentage={progressPercentage} />
    <OnboardingBottomNavigationBar onNext={selectedAnswer ? onNext : undefined} />
  </NotchAwareFullView>
);

const styles = StyleSheet.create({
  answers: { gap: 16, paddingHorizontal: 20, paddingTop: 40, paddingBottom: 24 },
});
