/*
 * Checks when guidance sheets open and when their marks are recorded, against a test store that
 * lists the recorded actions in `seen`. The table drives one shared test for sheets recorded on
 * closing, and the practised-chats tip, recorded on opening, has a test of its own.
 */
import type { UserAppData } from '@tavrel/models';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { startAppStore } from '#/state/testStore';
import { mergeUserAppData } from '#/state/userAppData';
import * as guidance from './userGuidance';

jest.mock('#/services/analytics');

// The modal stack lives in a module and outlasts a test, so a sheet left open would be the topmost
// one in the next.
afterEach(() => modalApi.closeAllModals());

const recorded = (seen: { payload?: unknown }[]) => seen.map(({ payload }) => payload);
/**
 * Closing through `modalApi` only takes the modal off the stack, so the callback is run by hand
 * here. The sheet has to be read first, since it can't be found on the stack afterwards.
 */
const closeSheet = () => {
  const sheet = modalStackState.get().at(-1)!;
  modalApi.closeModal();
  (sheet.params as { runOnClose?: () => void }).runOnClose?.();
};

const sheets: [show: () => void, flag: keyof UserAppData][] = [
  [
    guidance.showPronunciationUserGuidanceModalIfApplicable,
    'hasShownUserGuidanceForHomePronunciation',
  ],
  [
    guidance.showQuickChatFirstSeenUserGuidanceModalIfApplicable,
    'hasShownUserGuidanceForQuickChatsFirstSeen',
  ],
  [
    guidance.showEverydayTopicsUserGuidanceModalIfApplicable,
    'hasShownUserGuidanceForHomeEverydayTopics',
  ],
  [
    guidance.showAddYourOwnContentUserGuidanceModalIfApplicable,
    'hasShownUserGuidanceForHomeAddYourOwnContent',
  ],
  [guidance.showWordsAddAWordUserGuidanceModalIfApplicable, 'hasShownUserGuidanceForWordsAddAWord'],
  [guidance.showWordsSetUserGuidanceModalIfApplicable, 'hasShownUserGuidanceForWordsSet'],
  [
    guidance.showLanguageProgressTrackerInitialUserGuidanceModalIfApplicable,
    'hasShownLanguageProgressTrackerInitialTip',
  ],
];

// Nothing may be recorded while the sheet is still open. The mark is then merged into the store,
// so the second call meets a learner who has seen the sheet and opens nothing.
it.each(sheets)('shows a sheet until the learner has closed it (%#)', (show, flag) => {
  const { store, seen } = startAppStore();
  show();
  expect(modalApi.getCurrentModal()).toBe('SwipeUpModal');
  expect(seen).toEqual([]);
  closeSheet();
  expect(recorded(seen)).toEqual([{ [flag]: true }]);

  store.dispatch(mergeUserAppData({ [flag]: true }));
  show();
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

// This sheet is opened without a `runOnClose`, so closing it adds nothing and the single record
// must come from the opening.
it('counts the tip about practised chats as shown from the moment it opens', () => {
  const { seen } = startAppStore();
  guidance.showQuickChatPracticedUserGuidanceModalIfApplicable();
  closeSheet();
  expect(recorded(seen)).toEqual([{ hasShownUserGuidanceForQuickChatsPracticedTip: true }]);
});
