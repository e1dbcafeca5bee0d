/*
 * Answers sign-in, account deletion and the request for another confirmation mail. Sign-in gathers
 * the profile, a token, the languages and the preferences into a single response.
 */
import { PATH } from '@tavrel/models';
import { sendConfirmationMail } from '../confirmationMail';
import type { ServiceRoute } from '../serviceApi';
import { languageModules } from './languageModules';
import { readAccountPreferences, readLanguagePreferences } from './preferences';

const CLOUD_SIGN_IN_SECONDS = 3600;

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.APP_LOGIN,
    handler: (context) => {
      const { cloud, learner, accountStore } = context;
      // The id is sent as userId; all other fields of the learner are passed on under their own
      // names.
      const { id, ...profile } = learner;
      const appPreferences = readAccountPreferences(context);
      // Without a current language no language preferences are read.
      const current = appPreferences.currentUserLanguageCode;
      return {
        userInfo: { userId: id, ...profile },
        firebaseToken: cloud.tokens.issue('custom', learner, CLOUD_SIGN_IN_SECONDS),
        languages: languageModules,
        appPreferences,
        languagePreferences: current && readLanguagePreferences(context, current),
        rating: accountStore<{ rating: number }>('ratings').all().at(-1)?.rating,
      };
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.USER.DELETE,
    handler: ({ cloud, learner }) => cloud.deleteLearner(learner.id),
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.RESEND_EMAIL_CONFIRMATION,
    handler: ({ cloud, learner, link }) => {
      // For an address that is already confirmed nothing is sent, and no error is raised.
      if (!learner.emailVerified) sendConfirmationMail(cloud, learner, link('/'));
    },
  },
];
