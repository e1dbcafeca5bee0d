/*
 * Leads a learner through chapters of tasks. The next tasks are worked out afresh from the stored
 * completions on each request, so completing a task only has to record it. Claps and dismissals of
 * a chapter's quote are stored separately and merged in.
 */
import {
  type GuidedLearningChapterQuote,
  type GuidedLearningTasksResponse,
  PATH,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { getGuidedLearningChapters } from '../learning/guidedLearning';
import { completionsOf, getChaptersOfLearner } from '../learning/guidedLearningProgress';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const QuoteSchema = z.object({ claps: z.number().int().min(0), dismissed: z.boolean() });

/**
 * Kept for the account and not for a language pair; the route that writes it has no language in
 * its path either.
 */
const quotesOf = ({ accountStore }: ServiceContext) =>
  accountStore<GuidedLearningChapterQuote>('guidedLearningQuotes');

/** What is left of the first chapter that isn't done. */
const getNextTasks = (context: ServiceContext): GuidedLearningTasksResponse => {
  const chapters = getChaptersOfLearner(context);
  const current = chapters.find(({ remaining }) => remaining.length > 0);
  if (!current) return { tasks: [] };
  const { chapter, quote: text, remaining, tasks, week } = current;
  // Counts every finished chapter, even one that comes after the current chapter.
  const done = chapters.filter((each) => each.remaining.length === 0);
  // In the quote, a saved state overrides the defaults of 0 claps and not dismissed, while the
  // text comes last and is always the chapter's. The check for the week's last chapter compares
  // objects, which works because both come from the same array.
  return {
    tasks: remaining,
    progress: {
      completedChapters: done.length,
      currentWeekProgress: done.filter((each) => each.week === week).length,
      isLastChapterInCurrentWeek: chapters.findLast((each) => each.week === week) === current,
      totalChapters: chapters.length,
      totalTasksInCurrentChapter: tasks.length,
    },
    quote: { chapter, claps: 0, dismissed: false, week, ...quotesOf(context).get(chapter), text },
  };
};

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_GUIDED_LEARNING_TASKS,
    handler: getNextTasks,
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.COMPLETE_GUIDED_LEARNING_TASK,
    handler: (context) => {
      // Searches all chapters, so a task outside the current one can be completed too.
      const task = getGuidedLearningChapters(context.link)
        .flatMap(({ tasks }) => tasks)
        .find(({ id }) => id === context.params.id);
      if (!task) throw new HttpError(404, 'There is no such task.');
      completionsOf(context, task).set(task.id, context.now.toISO());
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.GUIDED_LEARNING_QUOTE,
    handler: (context) => {
      // A parameter that isn't a number becomes NaN, which equals nothing and so ends in the 404.
      const [chapter, week] = [Number(context.params.chapterId), Number(context.params.weekId)];
      const isKnown = getGuidedLearningChapters(context.link).some(
        (each) => each.chapter === chapter && each.week === week,
      );
      if (!isKnown) throw new HttpError(404, 'There is no such chapter.');
      // The saved state is replaced, so claps is the new total and not an addition.
      quotesOf(context).set(chapter, { ...QuoteSchema.parse(context.body), chapter, week });
    },
  },
];
