/*
 * Opens guidance sheets in the swipe-up modal and remembers in the user data which ones the
 * learner has seen. Most of the exported functions come from `showOnce`, which checks a mark,
 * opens the sheet and hands it a callback that sets the mark on closing. Both kinds of content,
 * icon with text or a component of its own, end in `openGuidanceSheet`, so they behave alike. The
 * store is read and written directly, without hooks, so these functions can be called outside
 * components.
 */
import type { UserAppData } from '@tavrel/models';
import type { ReactElement } from 'react';
import { modalApi } from '#/navigation/modalApi';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { CustomSentenceSVG } from '#/ui-kit/drawings/CustomSentenceSVG';
import { EmptySILISVG } from '#/ui-kit/drawings/EmptySILISVG';
import { NotesTakingSVG } from '#/ui-kit/drawings/NotesTakingSVG';
import { PersonalImageSVG } from '#/ui-kit/drawings/PersonalImageSVG';
import { TopicsUnlockedTileIconSvg } from '#/ui-kit/drawings/TopicsUnlockedTileIconSvg';
import { WordsNavSvg } from '#/ui-kit/drawings/WordsNavSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import type { SwipeUpModalParams } from '../SwipeUpModal';
import { guidanceTexts } from './guidanceTexts';
import { PronunciationUserGuidanceModalContent } from './PronunciationUserGuidanceModalContent';
import {
  QuickChatsFirstSeenUserGuidance,
  QuickChatsPracticedUserGuidance,
} from './quickChatsGuidance';
import { UserGuidanceModalContent } from './UserGuidanceModalContent';

/** Marks in the learner's cloud document, so that no device shows a sheet again. */
type Flag = {
  /**
   * Maps each key to itself if its value is a boolean and to never otherwise, then reads the
   * values as a union. With `{ a?: boolean; b?: string }` that leaves only 'a'. Dropping the
   * optional sign keeps undefined out of the union.
   */
  [Key in keyof UserAppData]-?: NonNullable<UserAppData[Key]> extends boolean ? Key : never;
}[keyof UserAppData];

/**
 * Reads the store at the moment of the call; a mark that is missing counts as not set.
 */
const isSet = (flag: Flag) => Boolean(selectUserAppData(store.getState())[flag]);
const record = (flag: Flag) => {
  store.dispatch(updateUserAppDataUpstream({ [flag]: true }));
};

/** For contents of any feature; it closes by its cross or a swipe alone. */
export const openGuidanceSheet = (
  content: SwipeUpModalParams['content'],
  runOnClose?: () => void,
) =>
  modalApi.openModal('SwipeUpModal', {
    content,
    runOnClose,
    canBackOut: false,
    canScroll: true,
    fitContent: true,
    hasXButton: true,
    remainOpenOnBackgroundTap: true,
  });

/**
 * Opens the sheet at each call: whether it was seen before is for the caller to check.
 */
export const showUserGuidanceModal = ({
  icon,
  text,
  runOnClose,
}: {
  icon: ReactElement;
  text: string;
  runOnClose?: () => void;
}): void => openGuidanceSheet(<UserGuidanceModalContent icon={icon} text={text} />, runOnClose);

/**
 * Gives back a function that looks at the mark each time it is called, not when this module loads.
 * The mark is set only once `show` runs the callback it is given, so a sheet whose callback never
 * runs will come up again.
 */
export const showOnce = (flag: Flag, show: (runOnClose: () => void) => void) => (): void => {
  if (!isSet(flag)) show(() => record(flag));
};

/**
 * Worked out once, when the module loads.
 */
const ICON_SIZE = verticalScale(90);
const BIG_ICON_SIZE = verticalScale(110);

/**
 * Kept apart from the function that opens the sheet, which doesn't look at the mark itself.
 */
export const shouldShowImageSelectorUserGuidanceModal = (): boolean =>
  !isSet('hasShownUserGuidanceForImageSelector');

/** The caller records that it was shown, and goes on from there. */
export const showImageSelectorUserGuidanceModal = (runOnClose: () => void): void =>
  showUserGuidanceModal({
    icon: <PersonalImageSVG color={palette.pastel_green} width={ICON_SIZE} height={ICON_SIZE} />,
    text: guidanceTexts.imageSelector,
    runOnClose,
  });

/**
 * The callback is passed on as `runOnClose`, so the mark is set when the learner closes the sheet,
 * not when it appears.
 */
export const showPronunciationUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForHomePronunciation',
  (runOnClose) => openGuidanceSheet(<PronunciationUserGuidanceModalContent />, runOnClose),
);

export const showQuickChatFirstSeenUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForQuickChatsFirstSeen',
  (runOnClose) => openGuidanceSheet(<QuickChatsFirstSeenUserGuidance />, runOnClose),
);

/** Counts as shown from the moment it opens. */
export const showQuickChatPracticedUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForQuickChatsPracticedTip',
  (recordShown) => {
    // Recorded before opening, and the sheet gets no `runOnClose`, so closing it has nothing left
    // to do.
    recordShown();
    openGuidanceSheet(<QuickChatsPracticedUserGuidance />);
  },
);

export const showEverydayTopicsUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForHomeEverydayTopics',
  (runOnClose) =>
    showUserGuidanceModal({
      icon: <TopicsUnlockedTileIconSvg width={ICON_SIZE} height={ICON_SIZE} />,
      text: guidanceTexts.everydayTopics,
      runOnClose,
    }),
);

export const showAddYourOwnContentUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForHomeAddYourOwnContent',
  (runOnClose) =>
    showUserGuidanceModal({
      icon: <CustomSentenceSVG width={ICON_SIZE} height={ICON_SIZE} />,
      text: guidanceTexts.addYourOwnContent,
      runOnClose,
    }),
);

/**
 * This drawing takes the bigger size, 110 before scaling instead of 90.
 */
export const showWordsAddAWordUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForWordsAddAWord',
  (runOnClose) =>
    showUserGuidanceModal({
      icon: <EmptySILISVG width={BIG_ICON_SIZE} height={BIG_ICON_SIZE} />,
      text: guidanceTexts.wordsAddAWord,
      runOnClose,
    }),
);

export const showWordsSetUserGuidanceModalIfApplicable = showOnce(
  'hasShownUserGuidanceForWordsSet',
  (runOnClose) =>
    showUserGuidanceModal({
      icon: <WordsNavSvg width={ICON_SIZE} height={ICON_SIZE} />,
      text: guidanceTexts.wordsSet,
      runOnClose,
    }),
);

/**
 * A function, so that each of the two progress tracker sheets gets an element of its own.
 */
const notesIcon = () => <NotesTakingSVG width={ICON_SIZE} height={ICON_SIZE} />;

export const showLanguageProgressTrackerInitialUserGuidanceModalIfApplicable = showOnce(
  'hasShownLanguageProgressTrackerInitialTip',
  (runOnClose) =>
    showUserGuidanceModal({
      icon: notesIcon(),
      text: guidanceTexts.languageProgressTracker,
      runOnClose,
    }),
);

/**
 * Not wrapped in `showOnce`: it opens at each call, even when its mark is set.
 */
export const showLanguageProgressTrackerWhyDoThisUserGuidanceModal = (): void =>
  showUserGuidanceModal({
    icon: notesIcon(),
    text: guidanceTexts.whyLogActivities,
    // The mark is written at each closing, but nothing here reads it before opening.
    runOnClose: () => record('hasShownLanguageProgressTrackerWhyDoThisTip'),
  });
