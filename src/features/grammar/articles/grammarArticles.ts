/*
 * Reads the grammar articles from the remote config, offers those of the current language pair by
 * date, and records which have been read. Read ids are kept per pair in the language preferences.
 * A tap opens the link first, and marking as read and tracking follow when that succeeds.
 */
import { openUrl } from '#/platform/appLifecycle';
import { firebaseApp } from '#/services/firebaseApp';
import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { updateLanguagePreferences } from '#/state/preferences';
import {
  selectReadGrammarArticleIdSet,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { trackGrammarArticleTapped } from '../grammarTrackers';
import {
  type GrammarArticle,
  isFirebaseGrammarArticleResponse,
  parseReadableGrammarArticles,
} from './grammarArticle';

/**
 * A response that passes the strict check is used as it is; otherwise the readable articles are
 * picked out. Text that isn't JSON ends in the catch and gives undefined.
 */
const getAllGrammarArticles = () => {
  try {
    const articles: unknown = JSON.parse(firebaseApp.getRemoteConfigString('grammarArticles'));
    return isFirebaseGrammarArticleResponse(articles)
      ? articles
      : parseReadableGrammarArticles(articles);
  } catch (error) {
    console.error(error);
    return undefined;
  }
};

/** Read anew each time, so that a list that has just come shows at once. */
export const getGrammarArticlesForCurrentLanguage = (): GrammarArticle[] => {
  const code = selectUserLanguagePairCode(store.getState());
  if (!code) return [];
  // Sorts a copy, as sort changes its array in place. Dates are compared as texts, so "2024-01-01"
  // comes before "2024-02-01"; equal dates keep their order.
  return [...(getAllGrammarArticles()?.[code] ?? [])].sort((left, right) =>
    left.date === right.date ? 0 : left.date > right.date ? 1 : -1,
  );
};

export const selectIsSomeGrammarArticleUnreadForCurrentLanguage = (state: RootState): boolean => {
  const read = selectReadGrammarArticleIdSet(state);
  return getGrammarArticlesForCurrentLanguage().some(({ id }) => !read.has(id));
};

const markGrammarArticleAsRead = ({ id }: GrammarArticle) => {
  const state = store.getState();
  const read = selectReadGrammarArticleIdSet(state);
  const code = selectUserLanguagePairCode(state);
  // Leaves the store alone without a pair or when the id is already there, so ids aren't repeated.
  if (!code || read.has(id)) return;
  store.dispatch(
    updateLanguagePreferences({ code, preferences: { readGrammarArticles: [...read, id] } }),
  );
};

/** What the phone doesn't open stays unread. */
export const onGrammarArticleTapped = async (article: GrammarArticle): Promise<void> => {
  // Begun before the wait, as the pair may change while the link opens; the marking below would
  // then use the new pair's code.
  const isWanted = beginErrand({ ofPair: true });
  try {
    await openUrl(article.link);
  } catch (error) {
    logFailure('The article did not open', error);
    // Returning here skips both the marking and the tracking.
    return;
  }
  if (isWanted()) markGrammarArticleAsRead(article);
  trackGrammarArticleTapped(article);
};
