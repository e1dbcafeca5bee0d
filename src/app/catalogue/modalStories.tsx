/*
 * Builds the catalogue's list of modals, filled with sample data. Entries made with `opening`
 * render a wrapper whose callback asks `modalApi` for a modal by name; the mandatory update and
 * highlight entries render their own component instead. The params are created once, when the
 * module loads, and each opening of a story hands over the same object. Handlers are mostly
 * `noop`, so pressing a button in a modal has no effect beyond what the modal does by itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReviewProgressModalContent } from '#/features/progress/taskProgress/ReviewProgressModalContent';
import { ReviewControlsModalContent } from '#/features/review/start/ReviewControlsModalContent';
import { modalApi } from '#/navigation/modalApi';
import type { ModalName } from '#/navigation/modalNames';
import { config } from '#/ui-kit/config';
import { VideoTileSVG } from '#/ui-kit/drawings/VideoTileSVG';
import { noop } from '#/ui-kit/noop';
import { responsiveValue } from '#/ui-kit/responsive';
import { MandatoryUpdateModalContainer } from '../covers/MandatoryUpdateModalContainer';
import { HighlightStory } from './HighlightStory';
import { OpenModalWrapper } from './OpenModalWrapper';
import { storyGroup } from './storyGroup';

/**
 * Returns a render function, so building the group opens nothing. `params` is typed as a plain
 * object: the compiler checks the modal's name, but not whether the params fit that modal, so
 * compare them by hand when a modal's props change.
 */
const opening = (name: ModalName, params?: object) => () => (
  <OpenModalWrapper openModal={() => modalApi.openModal(name, params)} />
);

/**
 * Reads `styles` although it is declared further down. That works because the body runs at render
 * time, after the module has loaded.
 */
const SheetContent = () => (
  <View style={styles.sheet}>
    <Text style={styles.sheetTitle}>This is a test.</Text>
    <Text style={styles.sheetText}>
      Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut
      labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco
      laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in
      voluptate velit esse cillum dolore eu fugiat nulla pariatur.
    </Text>
  </View>
);

/**
 * A share of the device height, turned into a length where `snapPoint` is set: 0.6 of a height of
 * 800 gives 480, and 0.5 of a height of 600 gives 300.
 */
const SHEET_SHARE = responsiveValue({ all: 0.6, smallPhone: 0.5 });

const styles = StyleSheet.create({
  sheet: { alignItems: 'center' },
  sheetTitle: {
    marginBottom: 40,
    fontFamily: config.font_medium,
    fontSize: responsiveValue({ all: 24, smallPhone: 20 }),
  },
  sheetText: { fontFamily: config.font, fontSize: 16 },
  anything: { fontFamily: config.font },
});

/**
 * Must stay below `styles` and `SHEET_SHARE`: the params are evaluated as the module loads, and
 * both `styles.anything` and the `snapPoint` product are read at that moment. Moved above them,
 * the module would throw on loading.
 */
export const modalStories = storyGroup('Modals', {
  'Notification Time Picker': opening('NotificationTimePicker'),
  'Dismissable Info modal': opening('DismissibleInfoModal', {
    IconComponent: VideoTileSVG,
    description: 'Test modal',
    extraIconProps: { height: 80 },
    title: 'Test title',
  }),
  'Opt in for notifications modal': opening('OptInForPushNotificationsModal', {
    onConfirm: noop,
    onSkip: noop,
  }),
  'Rate app modal': opening('RateAppModal', { onConfirm: noop, onSkip: noop }),
  'Join monthly game quest modal': opening('JoinMonthlyGameQuestModal', {
    onConfirm: noop,
    onDismiss: noop,
  }),
  'Task Progress': opening('TaskProgress', {
    content: (
      <ReviewProgressModalContent
        hasMoreFlashcardsToReview
        heading="heading"
        numberOfAllFlashcards={10}
        numberOfCorrectFlashcards={1}
        percentageOfCorrectFlashcards={60}
        reviewTasksCompletionPercentage={80}
        subheading="subheading"
      />
    ),
    enableActionButtonsAfterDelay: true,
    heading: 'Heading',
    onPrimaryActionButtonPress: noop,
    primaryActionButtonText: 'Primary',
    secondaryButtons: [{ text: 'Close', onPress: noop }],
    subheading: 'Subheading',
  }),
  'Mandatory Update Modal': () => <MandatoryUpdateModalContainer />,
  'Highlight Component Modal': () => <HighlightStory />,
  'Broken Streak tip Modal': opening('DailyStreakBreakRepairTip', { brokenStreakValue: 24 }),
  'Set streak goal modal': opening('SetStreakGoalModal', {
    langPairCode: 'en-US_es-MX',
    // The chosen number goes to the console, which is the one visible sign in this story that the
    // modal handed a value back.
    onSubmit: (days: number) => console.log(days),
  }),
  'Streak and Bonus Modal': opening('StreakAndTrialBonusModal', {
    newDailyStreak: 50,
    onClose: noop,
    streakTipSerialNumber: 1,
  }),
  'Achievement earned modal': opening('AchievementsEarnedCelebrationModal', { achievements: [] }),
  SwipeUpModal: opening('SwipeUpModal', {
    canSnapToTop: true,
    content: <SheetContent />,
    snapPoint: SHEET_SHARE * config.device_height,
  }),
  'Review Session Controls Modal': opening('SwipeUpModal', {
    canBackOut: false,
    canScroll: true,
    content: <ReviewControlsModalContent />,
    fitContent: true,
    hasXButton: true,
    remainOpenOnBackgroundTap: true,
  }),
  DismissibleModal: opening('DismissibleModal', {
    buttonText: 'Sample button',
    content: <Text style={styles.anything}>This could be any content here</Text>,
    onButtonPress: noop,
    title: 'Sample title',
  }),
});
