/*
 * Shows the onboarding pages one at a time, driven by a state machine. The state's name picks the
 * page component, the context gives the filled dot, the chosen answer and whether the next button
 * works, and taps go back as events. The screen does no navigation itself: the machine leaves it
 * on reaching one of its two end states, which have no page of their own.
 */
import { useMachine } from '@xstate/react';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { minimalPairOnboardingMachine } from './minimalPairOnboardingMachine';
import {
  AnsweredNoContent,
  AnsweredYesContent,
  Screen1Content,
  Screen2Content,
  Screen3Content,
  Screen4Content,
  Screen5Content,
} from './minimalPairOnboardingPages';

/**
 * The keys have to match the machine's state names, without complete and close. A new state in the
 * machine needs a page here or an exception where page.current is set.
 */
const pages = {
  screen1: Screen1Content,
  screen2: Screen2Content,
  screen3: Screen3Content,
  screen4: Screen4Content,
  screen5: Screen5Content,
  answeredYes: AnsweredYesContent,
  answeredNo: AnsweredNoContent,
};

/**
 * One dot for each step of the way: activeIndex is 0 on screen1, 4 on the question and 5 on either
 * answer page.
 */
const DOTS = [0, 1, 2, 3, 4, 5];

type Props = { route: { params?: { onComplete?: () => void } } };

/** Shows, before a learner first trains pronunciation, why ears need training. */
export const MinimalPairOnboardingScreen = ({ route }: Props) => {
  // Spreading missing params gives an empty input, and the machine then uses its own empty
  // onComplete. The input is read when the machine starts, so a later change of the params has no
  // effect.
  const [snapshot, send] = useMachine(minimalPairOnboardingMachine, { input: { ...route.params } });
  // A top inset of 0 is replaced by a padding of 20, while the bottom inset is used as it is.
  const { top, bottom } = useSafeAreaInsets();
  const { activeIndex, answerChoice, isNavigationDisabled } = snapshot.context;
  // The last page stays while the screen makes room for the next one.
  const page = useRef<keyof typeof pages>('screen1');
  if (snapshot.value !== 'complete' && snapshot.value !== 'close') page.current = snapshot.value;
  // The same name is the key of the ScrollView, so a new page gets a new scroll view and starts at
  // its top instead of at the old offset.
  const Page = pages[page.current];
  // Decides the text and colour of the button. Its event stays NAVIGATE_NEXT, which leads from
  // these two pages to the end.
  const isLastPage = page.current === 'answeredYes' || page.current === 'answeredNo';
  // The handler sends nothing to the machine, so a back press by itself neither turns a page nor
  // counts as closing.
  useBackButton(() => true);

  return (
    <View style={[styles.screen, { paddingTop: top || 20, paddingBottom: bottom }]}>
      <TouchableOpacity
        accessibilityLabel={t('CLOSE')}
        accessibilityRole="button"
        hitSlop={10}
        onPress={() => send({ type: 'CLOSE' })}
        style={styles.close}
      >
        <CrossmarkSVG width={14} height={14} />
      </TouchableOpacity>
      <ScrollView contentContainerStyle={styles.page} key={page.current}>
        <Page
          answer={answerChoice}
          selectAnswer={(answer) => send({ type: 'SELECT_ANSWER', answer })}
        />
      </ScrollView>
      <View style={styles.navigation}>
        <View style={styles.dots}>
          {DOTS.map((index) => (
            <View key={index} style={[styles.dot, index === activeIndex && styles.activeDot]} />
          ))}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isNavigationDisabled}
          hitSlop={12}
          onPress={() => send({ type: 'NAVIGATE_NEXT' })}
          style={isNavigationDisabled && styles.disabled}
        >
          <Text style={[styles.next, isLastPage && styles.final]}>
            {isLastPage
              ? t('MINIMAL_PAIR_ONBOARDING.navigation.final')
              : t('MINIMAL_PAIR_ONBOARDING.navigation.next')}
          </Text>
        </TouchableOpacity>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  close: {
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    width: 34,
    height: 34,
    marginRight: 20,
    borderRadius: 17,
    backgroundColor: getColorWithAlpha(palette.grey_300, 0.9),
  },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  navigation: { alignItems: 'center', gap: 20, paddingTop: 10, paddingBottom: 24 },
  dots: { flexDirection: 'row' },
  dot: {
    width: 12,
    height: 12,
    marginHorizontal: 4,
    borderWidth: 2,
    borderColor: palette.gunpowder,
    borderRadius: 6,
  },
  activeDot: { backgroundColor: palette.gunpowder },
  disabled: { opacity: 0.3 },
  next: { color: palette.shark, fontFamily: config.font_bold, fontSize: 22, letterSpacing: 0.5 },
  final: { color: palette.royal_blue },
});
