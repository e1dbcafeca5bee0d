/*
 * Takes a detected link down one of two ways. Feature and log-in links are handled at once; other
 * text becomes the stored path, provided it starts with the app's scheme. A stored path is
 * resolved when it arrives and again after a log-in or the closing of the thank-you screen: it is
 * parsed, its language selected, its sentence fetched and, once the language is current, stored
 * for display.
 */
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { withoutLogInSecrets } from '#/platform/withoutLogInSecrets';
import { getSentence } from '#/services/olderServiceClient';
import { waitForLanguageSwitch } from '#/services/preferences/languageLogics';
import { userLoggedIn } from '#/state/auth';
import { selectIsUserLoggedIn } from '#/state/authSelectors';
import {
  addDeepLinkErrors,
  deepLinkDetected,
  simulateDeepLink,
  simulateInvalidDeepLink,
  updateDeepLinkPath,
  updateDeepLinkSentence,
} from '#/state/deepLink';
import { createLogic } from '#/state/logic';
import { selectLanguage, userClosedThankYouForJoiningScreen } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectDeepLinkErrors, selectDeepLinkPath } from '#/state/sharedSelectors';
import type { Dispatch, GetState } from '#/state/storeTypes';
import { handleKnownDeepLink } from './deepLinks/handleKnownDeepLink';
import { identifyDeepLink } from './deepLinks/identifyDeepLink';
import { parseSentenceLink } from './deepLinks/parseSentenceLink';
import { exampleInvalidDeepLinks, exampleValidDeepLinks } from './deepLinks/sampleDeepLinks';

const TAG = '[deep_links_logic:deepLinkDetectedLogic]';

const deepLinkDetectedLogic = createLogic({
  type: deepLinkDetected.type,
  process: async ({ action: { payload } }, dispatch) => {
    console.log(`${TAG} deepLink = ${withoutLogInSecrets(payload)}`);
    const known = identifyDeepLink(payload);
    if (!known) {
      dispatch(updateDeepLinkPath(payload));
      return;
    }
    try {
      // Awaited so that a failing log-in lands in the catch below.
      await handleKnownDeepLink(known);
    } catch (failure) {
      console.log(`${TAG} handleKnownDeepLink error = `, failure);
    }
  },
});

const acceptOwnPathsLogic = createLogic({
  type: updateDeepLinkPath.type,
  // Returning undefined stops the action before it reaches the state, so a web address leaves
  // nothing behind.
  validate: ({ action }) =>
    action.payload.startsWith(GLOBAL_CONSTANTS.url_scheme) ? action : undefined,
});

const resolveSentenceLink = async (path: string, getState: GetState, dispatch: Dispatch) => {
  // Compares with the path this run began with, to notice a newer link after each wait.
  const isStored = () => selectDeepLinkPath(getState()) === path;
  // Leaves out errors already listed, since the same path can be resolved more than once; a repeat
  // run then adds an empty list.
  const addErrors = (errors: string[]) => {
    const known = selectDeepLinkErrors(getState());
    dispatch(addDeepLinkErrors(errors.filter((error) => !known.includes(error))));
  };

  const { errors, sentence: linked } = parseSentenceLink(path);
  addErrors(errors);
  if (!linked) return;

  // Selected before the fetch, so that the switch and the request run side by side.
  dispatch(selectLanguage(linked.langPairCode));
  const sentence = await getSentence({ ...linked });
  if (!isStored()) return;
  if (!sentence) {
    const { id, langPairCode } = linked;
    addErrors([`Sentence with ID '${id}' does not exist in language pair '${langPairCode}'`]);
    return;
  }
  // Flashcards are created for the current pair: the sentence must not open under another one.
  const hasSwitched = () => selectUserLanguagePairCode(getState()) === linked.langPairCode;
  // Skipped when the pair is already current, as there may be no switch to wait for.
  if (!hasSwitched()) await waitForLanguageSwitch();
  // Both are read again because another link or language may have taken over during the wait.
  if (hasSwitched() && isStored()) dispatch(updateDeepLinkSentence(sentence));
};

const resolveSentenceLinkLogic = createLogic<unknown>({
  type: [updateDeepLinkPath.type, userLoggedIn.type, userClosedThankYouForJoiningScreen.type],
  latest: true,
  process: async ({ getState }, dispatch) => {
    const path = selectDeepLinkPath(getState());
    // A link that comes before the log-in stays stored, and the log-in action starts this again.
    if (path && selectIsUserLoggedIn(getState())) {
      await resolveSentenceLink(path, getState, dispatch);
    }
  },
});

/**
 * Math.random stays below 1, so with 4 links the index runs from 0 to 3. The list must not be
 * empty.
 */
const pickAny = (links: readonly string[]) =>
  links[Math.floor(Math.random() * links.length)] as string;

/**
 * Starts at the stored path and so bypasses the recognition of feature links.
 */
const simulateDeepLinkLogic = createLogic({
  type: simulateDeepLink.type,
  latest: true,
  process: (_input, dispatch) => dispatch(updateDeepLinkPath(pickAny(exampleValidDeepLinks))),
});

const simulateInvalidDeepLinkLogic = createLogic({
  type: simulateInvalidDeepLink.type,
  latest: true,
  process: (_input, dispatch) => dispatch(updateDeepLinkPath(pickAny(exampleInvalidDeepLinks))),
});

export const deepLinkLogic = [
  deepLinkDetectedLogic,
  acceptOwnPathsLogic,
  resolveSentenceLinkLogic,
  simulateDeepLinkLogic,
  simulateInvalidDeepLinkLogic,
];
