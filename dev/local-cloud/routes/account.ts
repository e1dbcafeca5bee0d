import { LanguagePairCodeSchema, PATH } from '@tavrel/models';
import { z } from 'zod';
import { sendConfirmationMail } from '../confirmationMail';
import type { ServiceRoute } from '../serviceApi';
import { languageModules } from './languageModules';
import { readAccountPreferences, readLanguagePreferences } from './preferences';

const RatingSchema = z.object({
  appVersion: z.string(),
  deviceModel: z.string(),
  feedback: z.string(),
  languageCode: LanguagePairCodeSchema,
  os: z.string(),
  rating: z.number().int().min(1).max(5),
});

const CLOUD_SIGN_IN_SECONDS = 3600;

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.APP_LOGIN,
    handler: (context) => {
      const { cloud, learner, accountStore } = context;
      const { id, ...profile } = learner;
      const appPreferences = readAccountPreferences(context);
      const current = appPreferences.currentUserLanguageCode;
      return {
        userInfo: { userId: id, ...profile },
        firebaseToken: cloud.tokens.issue('custom', learner, CLOUD_SIGN_IN_SECONDS),
        languages: languageModules,
        appPreferences,
        languagePreferences: current && readLanguagePreferences(context, current),
        rating: accountStore<z.infer<typeof RatingSchema>>('rating').get('rating')?.rating,
      };
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.RATINGS,
    handler: ({ accountStore, body }) =>
      accountStore('rating').set('rating', RatingSchema.parse(body)),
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
      if (!learner.emailVerified) sendConfirmationMail(cloud, learner, link('/'));
    },
  },
];
