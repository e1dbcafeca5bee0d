/*
 * Builds the 'Common' group, in which each story name maps to a function that renders a shared
 * component with fixed sample props. Small components sit in the middle of CenteredView, while the
 * header, the loading screens, the animations and the haptics are rendered without it. Animations
 * and haptics are components of their own, each a scroll view whose items wrap into rows.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { WordInfo } from '#/features/flashcards/panels/WordInfo';
import { ProgressPieChart } from '#/features/progress/charts/ProgressPieChart';
import { StreakAndTrialBonusAchievementAnimation } from '#/features/progress/charts/StreakAndTrialBonusAchievementAnimation';
import { buildSettings } from '#/platform/buildSettings';
import { triggerHaptic } from '#/platform/haptics';
import { config } from '#/ui-kit/config';
import { Divider } from '#/ui-kit/Divider';
import { Dots } from '#/ui-kit/Dots';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { LoadingScreenModal } from '#/ui-kit/LoadingScreenModal';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { MainHeader } from '#/ui-kit/MainHeader';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { CenteredView } from './CenteredView';
import { Checkmark } from './Checkmark';
import { DrawingCanvas } from './drawing/DrawingCanvas';
import { storyGroup } from './storyGroup';

/**
 * Each string serves as React key, as button text and as the argument of triggerHaptic, so an
 * entry must be unique and spelt the way triggerHaptic expects it.
 */
const haptics = [
  'selection',
  'impactLight',
  'impactMedium',
  'impactHeavy',
  'notificationSuccess',
  'notificationWarning',
  'notificationError',
  'clockTick',
  'contextClick',
  'keyboardPress',
  'keyboardRelease',
  'keyboardTap',
  'longPress',
  'textHandleMove',
  'virtualKey',
  'virtualKeyRelease',
];

const HapticFeedback = () => (
  <ScrollView contentContainerStyle={[styles.wrapped, styles.haptics]}>
    {haptics.map((kind) => (
      <TavrelButton
        key={kind}
        containerStyle={styles.haptic}
        palette={Palette.TERTIARY}
        text={kind}
        onPress={() => triggerHaptic(kind)}
      />
    ))}
  </ScrollView>
);

/**
 * The upload animation takes 60% of the device width, held between 20 and 200: a device 300 wide
 * gives 180, one 400 wide gives 200 instead of 240. The empty view at the end leaves room below
 * the last animation.
 */
const Animations = () => (
  <ScrollView contentContainerStyle={[styles.wrapped, styles.white]}>
    <LottieAnimation
      animation="progress_bar_celebration"
      autoplay
      loop
      width={200}
      height={200}
      containerStyle={styles.celebration}
    />
    <LottieAnimation
      animation="star_success"
      autoplay
      loop
      width={0.9 * config.device_width}
      onAnimationFinish={noop}
    />
    <LottieAnimation
      animation="image_upload"
      autoplay
      loop
      width={Math.max(20, Math.min(0.6 * config.device_width, 200))}
    />
    <LottieAnimation animation="building_something" autoplay width={config.device_width} />
    <View style={styles.end} />
  </ScrollView>
);

/**
 * The audio address starts with the media bucket of the build settings, so it follows the build's
 * configuration.
 */
const sky = {
  audio_url: `${buildSettings.MEDIA_BUCKET_URL}/speech/es-MX/cielo`,
  id: '0f6a9d1e-52c4-4e0b-9d3a-7c1b5e8f2a60',
  ipa_txt: 'ˈsje.lo',
  is_special_word: true,
  known_txt: 'sky',
  learn_txt: 'cielo',
  word_learn_gender: 'FEMININE',
};

/**
 * These functions read styles, which is declared further down. That works because they run only
 * when a story is rendered, after the whole module has loaded; an element written here directly
 * would reach for styles too early.
 */
export const commonStories = storyGroup('Common', {
  'Main Header': () => (
    <MainHeader
      backgroundColor={palette.white}
      langPairCode="en-US_ja-JP"
      menuOptions={[]}
      showBackButton={false}
      text="Header Text"
    />
  ),
  Divider: () => (
    <CenteredView>
      <Divider style={{ width: scale(350) }} />
    </CenteredView>
  ),
  // Gives the same picture as a bare Checkmark, whose defaults are these very values.
  Checkmark: () => (
    <CenteredView>
      <Checkmark checked size={verticalScale(24)} />
    </CenteredView>
  ),
  // The white spinner relies on the green that CenteredView lays behind it; on the white ground of
  // other stories it couldn't be seen.
  Spinner: () => (
    <CenteredView>
      <Spinner color={palette.white} radius={verticalScale(10)} />
    </CenteredView>
  ),
  Dots: () => (
    <CenteredView>
      <Dots />
    </CenteredView>
  ),
  LoadingScreen: () => <LoadingScreen />,
  LoadingScreenModal: () => <LoadingScreenModal />,
  'Drawing Canvas': () => (
    <CenteredView>
      <View style={styles.column}>
        <Text style={styles.caption}>Draw something!</Text>
        <DrawingCanvas />
      </View>
    </CenteredView>
  ),
  'Progress Pie Chart': () => (
    <CenteredView style={styles.white}>
      <View style={styles.column}>
        <ProgressPieChart percentage={50} size={180} subText="complete" />
      </View>
    </CenteredView>
  ),
  'Streak and Trial Bonus Animation': () => (
    <CenteredView style={styles.white}>
      <View style={styles.column}>
        <StreakAndTrialBonusAchievementAnimation
          newDailyStreak={12}
          newHighStreak={12}
          size={110}
        />
      </View>
    </CenteredView>
  ),
  'Word Info': () => (
    <CenteredView style={styles.white}>
      <View style={styles.panel}>
        <WordInfo autoPlay isRTLLanguage={false} word={sky} />
      </View>
    </CenteredView>
  ),
  'Lottie Animations': () => <Animations />,
  'Haptic Feedback': () => <HapticFeedback />,
});

/**
 * In wrapped, flexGrow lets short content fill the scroll view and long content still grow and
 * scroll. In celebration, the scale stands before the translations and therefore doubles them: 110
 * moves the animation 220 points down, and -15 moves it 30 to the left. Transforms don't affect
 * layout, so the neighbours stay where they are. Swapping the order would halve both distances.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: palette.white },
  column: { alignItems: 'center' },
  panel: { width: '100%' },
  caption: { ...globalStyles.text.h2, marginBottom: 10 },
  wrapped: {
    flexDirection: 'row',
    flexGrow: 1,
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
  },
  celebration: { transform: [{ scale: 2 }, { translateY: 110 }, { translateX: -15 }] },
  end: { height: 200 },
  haptics: {
    paddingHorizontal: 20,
    paddingVertical: 40,
    backgroundColor: palette.pastel_green,
  },
  haptic: { width: 'auto', margin: 10 },
});
