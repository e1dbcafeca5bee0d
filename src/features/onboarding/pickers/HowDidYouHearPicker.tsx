/*
 * Lets the learner pick one answer to how they heard of the app. A tap sends SELECTED_OPTION to
 * the machine; the option read back from its context marks the row and decides whether the
 * navigation bar gets an onNext. The parent hears of the answer only through that onNext, not on
 * the taps before it.
 */
import { AllHowDidYouHearOptions } from '@tavrel/models/userPreferences';
import { useMachine } from '@xstate/react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { OnboardingBottomNavigationBar } from '../steps/OnboardingBottomNavigationBar';
import { OnboardingSelectableTextOption } from '../steps/OnboardingSelectableTextOption';
import { OnboardingTextHeader } from '../steps/OnboardingTextHeader';
import type { HowDidYouHearOption } from '../wizard/languageSelectionContext';
import { howDidYouHearMachine } from './howDidYouHearMachine';
import { softShadow } from './pickerStyles';

type Props = {
  progressPercentage: number;
  onNext: (option: HowDidYouHearOption) => void;
};

type OptionProps = {
  option: HowDidYouHearOption;
  isSelected: boolean;
  onPress: () => void;
};

/**
 * The option is part of the text key, so a new option also needs a text under
 * HOW_DID_YOU_HEAR.options. Only an unselected pill carries the shadow.
 */
const HowDidYouHearOptionView = ({ option, isSelected, onPress }: OptionProps) => (
  <OnboardingSelectableTextOption
    text={t(`HOW_DID_YOU_HEAR.options.${option}`)}
    selected={isSelected}
    onPress={onPress}
    style={[styles.pill, !isSelected && softShadow]}
  />
);

export const HowDidYouHearPicker = ({ progressPercentage, onNext }: Props) => {
  const [{ context }, send] = useMachine(howDidYouHearMachine);
  // Held in a const so that the closure given to the navigation bar keeps the type narrowed by the
  // check.
  const chosen = context.option;
  return (
    <NotchAwareFullView topNotchBackgroundColor={palette.green_300}>
      <OnboardingTextHeader
        backgroundColor={palette.green_300}
        text={t('HOW_DID_YOU_HEAR.title')}
      />
      <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.options}>
        {AllHowDidYouHearOptions.map((option) => (
          <HowDidYouHearOptionView
            key={option}
            option={option}
            isSelected={option === chosen}
            onPress={() => send({ type: 'SELECTED_OPTION', option })}
          />
        ))}
      </ScrollView>
      <TavrelProgressBar progressPercentage={progressPercentage} />
      <OnboardingBottomNavigationBar onNext={chosen ? () => onNext(chosen) : undefined} />
    </NotchAwareFullView>
  );
};

/**
 * The list takes the free height, which keeps the progress bar and the navigation bar at the
 * bottom.
 */
const styles = StyleSheet.create({
  // Clear of the arc that hangs from the header.
  list: { flex: 1, marginTop: 24 },
  options: { gap: 18, paddingHorizontal: 20, paddingTop: 10, paddingBottom: 24 },
  pill: { borderRadius: 22 },
});
