/*
 * Lets the learner tick one or more reasons for learning the language named in the title. The
 * ticked ones live in the machine's context: a press on a row sends TOGGLE_REASON, and the set
 * read back decides which rows are marked and whether the navigation bar gets an onNext. The
 * parent receives the reasons as an array.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { allLearnReasons } from '@tavrel/models/userLanguagePreferences';
import { useMachine } from '@xstate/react';
import { ScrollView, StyleSheet } from 'react-native';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { useBackButton } from '#/ui-kit/useBackButton';
import { OnboardingBottomNavigationBar } from '../steps/OnboardingBottomNavigationBar';
import { OnboardingTextHeader } from '../steps/OnboardingTextHeader';
import type { LearnReasons } from '../wizard/languageSelectionContext';
import { LearnReasonOption } from './LearnReasonOption';
import { learnReasonsMachine } from './learnReasonsMachine';

type Props = {
  langPairCode: LanguagePairCode;
  progressPercentage: number;
  /**
   * Gets at least one reason. The array follows the set's own order, which nothing here sorts.
   */
  onNext: (learnReasons: LearnReasons) => void;
  onBack?: () => void;
};

export const LearnReasonsPicker = ({ langPairCode, progressPercentage, onNext, onBack }: Props) => {
  const [{ context }, send] = useMachine(learnReasonsMachine);
  const { learnReasons } = context;
  // Returns true even without an onBack. By the convention of React Native's BackHandler, true
  // means that the press has been dealt with, so the default action doesn't follow.
  useBackButton(() => {
    onBack?.();
    return true;
  });

  return (
    <NotchAwareFullView topNotchBackgroundColor={palette.pastel_green}>
      <OnboardingTextHeader
        backgroundColor={palette.pastel_green}
        text={t('LEARN_REASONS.title', { language: getTranslatedLearnLanguage(langPairCode) })}
      />
      <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.options}>
        {allLearnReasons.map((learnReason) => (
          <LearnReasonOption
            key={learnReason}
            option={learnReason}
            isSelected={learnReasons.has(learnReason)}
            onSelect={() => send({ type: 'TOGGLE_REASON', learnReason })}
          />
        ))}
      </ScrollView>
      <TavrelProgressBar progressPercentage={progressPercentage} />
      <OnboardingBottomNavigationBar
        onNext={learnReasons.size > 0 ? () => onNext([...learnReasons]) : undefined}
      />
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  // Clear of the arc that hangs from the header.
  list: { flex: 1, marginTop: 24 },
  options: { gap: 14, paddingHorizontal: 20, paddingTop: 10, paddingBottom: 24 },
});
