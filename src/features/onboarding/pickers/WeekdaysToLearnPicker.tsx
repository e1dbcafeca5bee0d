/*
 * Lets the learner choose the days on which to study and hands them on as an array. The machine's
 * context holds the set of days: WeekdaysSelector shows it, and a press there comes back as
 * TOGGLE_WEEKDAY. The navigation bar gets an onNext only while the set isn't empty, so the parent
 * never receives an empty list.
 */
import type { Weekday } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { FlashTipSVG } from '#/ui-kit/drawings/FlashTipSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { OnboardingBottomNavigationBar } from '../steps/OnboardingBottomNavigationBar';
import { OnboardingHeader } from '../steps/OnboardingHeader';
import { onboardingScreenTitleStyle } from '../steps/OnboardingTextHeader';
import { WeekdaysSelector } from './WeekdaysSelector';
import { weekdaysToLearnMachine } from './weekdaysToLearnMachine';

type Props = {
  progressPercentage: number;
  /**
   * The days aren't sorted here. A Set yields its entries in the order they were added, so Friday
   * added before Monday comes out first.
   */
  onNext: (weekdays: Weekday[]) => void;
};

export const WeekdaysToLearnPicker = ({ progressPercentage, onNext }: Props) => {
  const [{ context }, send] = useMachine(weekdaysToLearnMachine);
  const { weekdays } = context;
  return (
    <NotchAwareFullView
      topNotchBackgroundColor={palette.light_warm_blue}
      bottomNotchBackgroundColor={palette.light_paper_white}
    >
      <OnboardingHeader backgroundColor={palette.light_warm_blue}>
        <Text accessibilityRole="header" style={onboardingScreenTitleStyle}>
          {t('WEEKDAYS_TO_LEARN.title')}
        </Text>
        <View style={styles.info}>
          <FlashTipSVG size={36} />
          <Text style={styles.infoText}>{t('WEEKDAYS_TO_LEARN.info')}</Text>
        </View>
        <WeekdaysSelector
          selectedDays={weekdays}
          onToggleDay={(weekday) => send({ type: 'TOGGLE_WEEKDAY', weekday })}
        />
      </OnboardingHeader>
      <View style={styles.space} />
      <TavrelProgressBar progressPercentage={progressPercentage} />
      <OnboardingBottomNavigationBar
        backgroundColor={palette.light_paper_white}
        onNext={weekdays.size > 0 ? () => onNext([...weekdays]) : undefined}
      />
    </NotchAwareFullView>
  );
};

/**
 * The empty space view takes the height left over, which pushes the progress bar and the
 * navigation bar to the bottom. flex: 1 on infoText makes the text wrap beside the icon instead of
 * running out of the box.
 */
const styles = StyleSheet.create({
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 18,
    padding: 12,
    borderRadius: 12,
    backgroundColor: getColorWithAlpha(palette.white, 0.68),
  },
  infoText: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
  },
  space: { flex: 1 },
});
