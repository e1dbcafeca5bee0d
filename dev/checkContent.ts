// `npm run content` tells what is wrong in the words and sentences of all languages, and
// `npm run content -- de-DE` in those of one.
import { type LanguagePairCode, languagePairCodes } from '@tavrel/models';
import { checkContent } from './local-cloud/learning/checkContent';
import { checkTables } from './local-cloud/learning/checkTables';
import { ContentError } from './local-cloud/learning/readTable';
import { checkSpeech } from './local-cloud/media/checkSpeech';

const check = async (pair: LanguagePairCode): Promise<string[]> => {
  try {
    const slips = checkTables(pair);
    return slips.length ? slips : [...checkContent(pair), ...(await checkSpeech(pair))];
  } catch (error) {
    if (error instanceof ContentError) return [error.message];
    throw error;
  }
};

const main = async () => {
  const [language] = process.argv.slice(2);
  const pairs = languagePairCodes.filter((pair) => !language || pair === `en-US_${language}`);
  const problems = new Set(pairs.length ? [] : [`There is no language "${language}".`]);
  for (const pair of pairs) for (const problem of await check(pair)) problems.add(problem);
  console.log([...problems, `${problems.size} problems`].join('\n'));
  process.exitCode = problems.size ? 1 : 0;
};

void main();
