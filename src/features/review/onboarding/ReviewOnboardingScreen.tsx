/*
 * Shows the onboarding one page at a time and turns presses into events for its state machine. The
 * machine's state is the name of the page and so the key into the table of pages; the two final
 * states have no page. The width of the content area is measured on layout and handed to the page,
 * which sizes its drawings by it. Going back, remembering the completion and calling onComplete
 * happen in the machine, not here.
 */
import { useMachine } from '@xstate/react';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { GirlWithReviewSvg } from '#/ui-kit/drawings/GirlWithReviewSvg';
import { ReviewEitherWaySvg } from '#/ui-kit/drawings/ReviewEitherWaySvg';
import { ReviewToCorrectSvg } from '#/ui-kit/drawings/ReviewToCorrectSvg';
import { ReviewToWrongSvg } from '#/ui-kit/drawings/ReviewToWrongSvg';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { verticalScale } from '#/ui-kit/scaling';
import { TextButton } from '#/ui-kit/TextButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { ReviewOnboardingRecap } from './ReviewOnboardingRecap';
import { ReviewOnboardingStep, reviewOnboardingText } from './ReviewOnboardingStep';
import { reviewOnboardingMachine } from './reviewOnboardingMachine';

/**
 * The keys must match the machine's page states. With satisfies the functions are checked while
 * the literal keys are kept, which the type of the step ref needs.
 */
const steps = {
  // A function, so the texts are looked up at each render and the measured width can be passed in.
  // At a width of 341 this drawing is 239 high.
  welcome: (width: number) => (
    <ReviewOnboardingStep
      title={t('REVIEW_ONBOARDING.WELCOME.title')}
      boxColor={palette.white}
      Picture={GirlWithReviewSvg}
      proportion={239 / 341}
      width={width}
    >
      {t('REVIEW_ONBOARDING.WELCOME.body')}
    </ReviewOnboardingStep>
  ),
  explanation: (width: number) => (
    <ReviewOnboardingStep
      title={t('REVIEW_ONBOARDING.EXPLANATION.title')}
      boxColor={palette.light_blue}
      extra={t('REVIEW_ONBOARDING.EXPLANATION.extra')}
      Picture={ReviewEitherWaySvg}
      proportion={306 / 341}
      width={width}
    >
      {t('REVIEW_ONBOARDING.EXPLANATION.block')}
    </ReviewOnboardingStep>
  ),
  // This body is a component and has to bring its text style along, because the step styles plain
  // strings only.
  firstGoal: (width: number) => (
    <ReviewOnboardingStep
      title={t('REVIEW_ONBOARDING.FIRST_GOAL.title')}
      boxColor={palette.green_100}
      Picture={ReviewToWrongSvg}
      proportion={296 / 341}
      width={width}
    >
      <MediumAndBoldText
        text={getContiguousI18NStrings('REVIEW_ONBOARDING.FIRST_GOAL.body')}
        basicText={reviewOnboardingText}
      />
    </ReviewOnboardingStep>
  ),
  secondGoal: (width: number) => (
    <ReviewOnboardingStep
      title={t('REVIEW_ONBOARDING.SECOND_GOAL.title')}
      boxColor={palette.light_orange}
      Picture={ReviewToCorrectSvg}
      proportion={295 / 341}
      width={width}
    >
      {t('REVIEW_ONBOARDING.SECOND_GOAL.body')}
    </ReviewOnboardingStep>
  ),
  recap: (width: number) => <ReviewOnboardingRecap width={width} />,
} satisfies Record<string, (width: number) => ReactNode>;

type Props = { route: { params?: { onComplete?: () => void } } };

/** Explains, before a learner's first review, how to grade oneself. */
export const ReviewOnboardingScreen = ({ route }: Props) => {
  // Spreading absent params gives an empty input, and the machine then uses a callback that does
  // nothing. The input is read when the machine is created, so a later change of onComplete has no
  // effect.
  const [snapshot, send] = useMachine(reviewOnboardingMachine, { input: { ...route.params } });
  // Zero until the first layout, so a drawing has no size in the first render.
  const [width, setWidth] = useState(0);
  const { top, bottom } = useSafeAreaInsets();
  // The last page stays while the screen makes room for the next one.
  const step = useRef<keyof typeof steps>('welcome');
  // A ref is enough, as the new snapshot is what renders the screen again. It must be set before
  // the reads below, and the check narrows the value to names of pages.
  if (snapshot.value !== 'complete' && snapshot.value !== 'close') step.current = snapshot.value;
  // The recap is the page that scrolls, so the bar casts its shadow over the content there and not
  // on the others.
  const isRecap = step.current === 'recap';
  // The handler sends the machine no event. In React Native's back handling, true means that the
  // press has been dealt with.
  useBackButton(() => true);

  // An inset of 0 is falsy, so a phone without one gets a scaled 20 above the close button.
  return (
    <View style={[styles.screen, { paddingTop: top || verticalScale(20), paddingBottom: bottom }]}>
      <RoundCloseButton onPress={() => send({ type: 'CLOSE' })} size={34} style={styles.close} />
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.content}
      >
        {steps[step.current](width)}
      </View>
      <ElevatedContainer noShadow={!isRecap} containerStyle={styles.bar}>
        <TextButton
          text={isRecap ? t('GOT_IT') : t('NEXT')}
          testId="ReviewOnboardingNextButton"
          fontStyle={styles.next}
          onPress={() => send({ type: 'NEXT_STEP' })}
        />
      </ElevatedContainer>
    </View>
  );
};

/**
 * The content is aligned to its lower end, so a short page sits right above the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  close: {
    alignSelf: 'flex-end',
    marginRight: 20,
    backgroundColor: getColorWithAlpha(palette.grey_300, 0.9),
  },
  content: { flex: 1, justifyContent: 'flex-end', marginHorizontal: 24, marginTop: 8 },
  bar: { alignItems: 'center', paddingVertical: 10, backgroundColor: palette.white },
  next: { ...getMediumFontForSize(19), color: palette.royal_blue },
});
