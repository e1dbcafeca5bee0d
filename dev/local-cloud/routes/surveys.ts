/*
 * Offers surveys and takes in what learners say: survey answers, product fit, interview addresses
 * and ratings. Everything goes to the account's store rather than that of a language pair, so an
 * answer holds for all languages somebody learns. Each body is parsed before it is stored, so a
 * malformed one leaves nothing behind.
 */
import {
  PATH,
  type ProductMarketFitSurvey,
  ProductMarketFitSurveySchema,
  type SurveyData,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import type { ServiceRoute } from '../serviceApi';

/**
 * Answers are stored under a survey's id and as a position in its list. A changed id would offer
 * the survey again to those who have answered, and reordered answers would change the meaning of
 * what is stored.
 */
const surveys: SurveyData[] = [
  {
    id: 'd27cfe16-2669-452a-83f6-4058fd61ee94',
    question: 'How do you find a picture for a word that is hard to draw?',
    answers: [
      'I picture the whole sentence',
      'I think of a person or a place I know',
      'I take the first picture that fits',
      'I’d rather have no picture',
    ],
    createdAt: '2024-03-01T09:00:00.000Z',
  },
];

/**
 * The schema sets only the lower bound; the upper one depends on the survey and is checked in the
 * handler.
 */
const AnswerSchema = z.object({ answer: z.number().int().min(0), langPairCode: z.string() });
const InterviewSchema = z.object({ email: z.string() });
const RatingSchema = z.object({
  appVersion: z.string(),
  deviceModel: z.string(),
  feedback: z.string(),
  languageCode: z.string(),
  os: z.string(),
  rating: z.number(),
});

/** What learners tell the makers. */
export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.GET_AVAILABLE_SURVEYS,
    handler: ({ accountStore }) => {
      const answers = accountStore('surveyAnswers');
      return surveys.filter(({ id }) => !answers.has(id));
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.ANSWER_SURVEY,
    handler: ({ accountStore, body, now, params }) => {
      const survey = surveys.find(({ id }) => id === params.id);
      if (!survey) throw new HttpError(404, 'There is no such survey.');
      const given = AnswerSchema.parse(body);
      // Positions start at 0, so with four answers 0 to 3 are taken and 4 is refused.
      if (given.answer >= survey.answers.length) throw new HttpError(400, 'No such answer.');
      // From here on the list of available surveys leaves this one out, as it skips every id that
      // has an entry.
      accountStore('surveyAnswers').set(survey.id, { ...given, answeredAt: now.toISO() });
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.PRODUCT_MARKET_FIT_SURVEY,
    handler: ({ accountStore, body }) => {
      const answer = ProductMarketFitSurveySchema.parse(body);
      // The key is fixed, so a second answer takes the place of the first. The interview address
      // lies in the same store under a key of its own.
      accountStore<ProductMarketFitSurvey>('surveys').set('productMarketFit', answer);
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.INTERVIEW_EMAIL,
    handler: ({ accountStore, body }) => {
      accountStore('surveys').set('interview', InterviewSchema.parse(body));
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.RATINGS,
    handler: ({ accountStore, body, now }) => {
      // Ratings are kept by time, so somebody can give several.
      accountStore('ratings').set(now.toISO(), RatingSchema.parse(body));
    },
  },
];
