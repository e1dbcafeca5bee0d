/*
 * Holds the built-in title, description and survey address for each user-specific notification
 * type. The home selectors lay a stored entry over the text found here by its type. Because the
 * map is a Record over the whole type union, a type added to the models won't compile until it has
 * an entry here.
 */
import type { UserSpecificNotificationType } from '@tavrel/models';
import { GLOBAL_CONSTANTS } from '#/platform/constants';

type BuiltInNotification = { title: string; description: string; url: string };

/**
 * The name becomes the last part of the path, so it must match the survey's path on the site.
 */
const surveyUrl = (name: string) => `${GLOBAL_CONSTANTS.site_url}/surveys/${name}`;

/** The service says only that a check-in is due; the words are the app's, in English alone. */
export const userSpecificNotificationsMap: Record<
  UserSpecificNotificationType,
  BuiltInNotification
> = {
  one_week_check_in: {
    title: 'How’s it going so far?',
    description:
      'Your feedback means a lot to us! Tap here to let us know what you think by taking a 2 question survey.',
    url: surveyUrl('one-week'),
  },
  one_month_check_in: {
    title: 'One-month check-in',
    description:
      'How’s your language learning journey going with us so far? Tap here to take a quick 2 question survey.',
    url: surveyUrl('one-month'),
  },
  three_month_check_in: {
    title: 'Time flies!',
    description:
      'Now that you have a few months of learning under your belt we’d love to hear what you think. Tap here to take a quick 2 question survey',
    url: surveyUrl('three-months'),
  },
};
