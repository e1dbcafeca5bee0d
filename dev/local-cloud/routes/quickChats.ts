/*
 * Answers for the short conversations of a language pair: the whole list, one with its lines
 * spoken, and the count of practices. The conversations come from the content; the store holds
 * just the counts, by scenario id.
 */
import { PATH } from '@tavrel/models';
import { HttpError } from '../http';
import { getScenarios, speakLines } from '../learning/quickChats';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const practicesOf = ({ store }: ServiceContext) => store<number>('practicedQuickChats');

const findScenario = ({ langPairCode, params }: ServiceContext) => {
  // The id in the path is text, so the scenario's id is turned into text before the two are
  // compared.
  const scenario = getScenarios(langPairCode).find(({ id }) => String(id) === params.id);
  if (!scenario) throw new HttpError(404, 'There is no such conversation.');
  return scenario;
};

/** Short conversations, and how often the learner has practised them. */
export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_ALL_QUICKCHAT_SCENARIOS,
    handler: (context) => {
      const practices = practicesOf(context);
      // The lines are taken out, so the list stays short; only the route for one scenario gives
      // them, as messages.
      return getScenarios(context.langPairCode).map(({ lines, ...scenario }) => ({
        ...scenario,
        practiced: practices.get(scenario.id),
      }));
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_QUICKCHAT_SCENARIO_INFO,
    handler: (context) => {
      const { lines, ...scenario } = findScenario(context);
      return { ...scenario, messages: speakLines(context, { ...scenario, lines }) };
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.MARK_PRACTICED_QUICKCHAT_SCENARIO,
    handler: (context) => {
      // An unknown id throws before anything is written. A scenario without a count starts from 0,
      // so its first practice stores 1.
      practicesOf(context).update(findScenario(context).id, (count = 0) => count + 1);
    },
  },
];
