/*
 * Asks how many minutes a day the learner wants to study. It holds no state: a press reports the
 * minutes to the parent, which passes the choice back as a prop, and that marks the option and
 * enables the way on.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { OnboardingBottomNavigationBar } from './OnboardingBottomNavigationBar';
import { OnboardingSelectableTextOption } from './OnboardingSelectableTextOption';
import { OnboardingTextHeader } from './OnboardingTextHeader';

type Props = {
  /**
   * Undefined until an answer is given, which leaves every option open and the next button
   * disabled.
   */
  selectedMinutesToStudyPerDay?: number;
  progressPercentage: number;
  onMinutesToStudyPerDaySelected: (minutes: number) => void;
  onNext: () => void;
};

/**
 * Each number is at once the React key, the label, the test id and the reported value, so it may
 * occur only once. It must not be 0 either, because the check before onNext takes 0 for no answer.
 */
const MINUTES = [5, 10, 15, 30, 60];

export const CollectTimeToStudyPerDayScreenContent = ({
  selectedMinutesToStudyPerDay,
  progressPercentage,
  onMinutesToStudyPerDaySelected,
  onNext,
}: Props) => (
  <NotchAwareFullView topNotchBackgroundColor={palette.green_100}>
    <OnboardingTextHeader
      backgroundColor={palette.green_100}
      text={t('STUDY_TIME_PER_DAY_QUESTION')}
    />
    <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.options}>
      {MINUTES.map((minutes) => (
        <OnboardingSelectableTextOption
          key={minutes}
          text={`${minutes} ${t('MINUTES_PER_DAY')}`}
          selected={minutes === selectedMinutesToStudyPerDay}
          onPress={() => onMinutesToStudyPerDaySelected(minutes)}
          testId={`${minutes}MinutesPerDayOption`}
        />
      ))}
    </ScrollView>
    <TavrelProgressBar progressPercentage={progressPercentage} />
    <OnboardingBottomNavigationBar onNext={selectedMinutesToStudyPerDay ? onNext : undefined} />
  </NotchAwareFullView>
);

/**
 * The list takes the height left between the header and the progress bar, and scrolls when the
 * options need more.
 */
const styles = StyleSheet.create({
  // Clear of the arc that hangs from the header.
  list: { flex: 1, marginTop: 24 },
  options: { gap: 20, paddingHorizontal: 20, paddingTop: 10, paddingBottom: 24 },
});
