/*
 * Reads and changes two sets of preferences, one for the account and one for each language pair.
 * Only what was sent is stored, and defaults are laid underneath at reading time, so a changed
 * default reaches learners who never set that field. Both readers are exported for other routes.
 */
import {
  PATH,
  type UserLanguagePreferences,
  UserLanguagePreferencesDefaults,
  UserLanguagePreferencesSchema,
  type UserPreferences,
  UserPreferencesDefaults,
  UserPreferencesSchema,
} from '@tavrel/models';
import { z } from 'zod';
import { resetData } from '../learning/dataReset';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const RECORD = 'preferences';

export const readAccountPreferences = ({ accountStore }: ServiceContext): UserPreferences => ({
  ...UserPreferencesDefaults,
  ...accountStore<Partial<UserPreferences>>(RECORD).get(RECORD),
});

/**
 * The pair is a parameter of its own, so the record of another pair than that of the request can
 * be read.
 */
export const readLanguagePreferences = (
  { cloud, learner }: ServiceContext,
  langPairCode: string,
): UserLanguagePreferences => ({
  ...UserLanguagePreferencesDefaults,
  ...cloud
    .learnerRecords<Partial<UserLanguagePreferences>>(learner.id, langPairCode, RECORD)
    .get(RECORD),
});

/** A null takes a field away. */
const changesOf = <Schema extends z.ZodTypeAny>(schema: Schema) =>
  z.object({
    prefs: z
      .record(z.unknown())
      .transform((prefs) =>
        Object.fromEntries(Object.entries(prefs).map(([key, value]) => [key, value ?? undefined])),
      )
      .pipe(schema),
  });
/**
 * A null is turned into undefined before the schema sees it, which a partial schema lets pass. The
 * key itself stays, so the spread in the handlers lays undefined over the old value.
 */
const AccountChangeSchema = changesOf(UserPreferencesSchema.partial());
const LanguageChangeSchema = changesOf(UserLanguagePreferencesSchema.partial());
const ResetSchema = z.object({ userLanguagePreferences: UserLanguagePreferencesSchema.partial() });

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.USER_PREFERENCES,
    handler: readAccountPreferences,
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.USER_PREFERENCES,
    handler: ({ accountStore, body }) => {
      const { prefs } = AccountChangeSchema.parse(body);
      const { everUsedUserLanguageCodes: sent } = prefs;
      // The spread order decides: old values, then sent ones, then the joined language list. With
      // "es, fr" stored and "fr, de" sent, the result is "es, fr, de": no doubles, and the sent
      // codes last in their own order.
      accountStore<Partial<UserPreferences>>(RECORD).update(RECORD, (old) => ({
        ...old,
        ...prefs,
        // A device may not have heard yet of a language that was begun on another one.
        ...(sent && {
          everUsedUserLanguageCodes: [
            ...(old?.everUsedUserLanguageCodes ?? []).filter((code) => !sent.includes(code)),
            ...sent,
          ],
        }),
      }));
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_LANGUAGE_PREFERENCES,
    handler: (context) => readLanguagePreferences(context, context.langPairCode),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_LANGUAGE_PREFERENCES,
    handler: ({ store, body }) => {
      const { prefs } = LanguageChangeSchema.parse(body);
      store(RECORD).update(RECORD, (old) => ({ ...(old as object), ...prefs }));
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_RESET_DATA,
    handler: (context) => {
      const { userLanguagePreferences } = ResetSchema.parse(context.body);
      // The body is parsed first, so a malformed request resets nothing. The preferences are
      // written after the reset and replace the record instead of being merged into it.
      resetData(context);
      context.store(RECORD).set(RECORD, userLanguagePreferences);
    },
  },
];
