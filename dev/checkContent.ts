// `npm run content` tells what is wrong in the words and sentences of all languages, and
// `npm run content -- de-DE` in those of one.
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { getLearnLanguage, type LanguagePairCode, languagePairCodes } from '@tavrel/models';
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

const run = promisify(execFile);

/** The voices take their time: each language gets a process of its own. */
const checkAlone = async (pair: LanguagePairCode): Promise<string[]> => {
  const args = ['--import', 'tsx', __filename, getLearnLanguage(pair), '--json'];
  const { stdout } = await run(process.execPath, args, { maxBuffer: 1e9 });
  return JSON.parse(stdout);
};

const main = async () => {
  const [language, format] = process.argv.slice(2);
  const pairs = languagePairCodes.filter((pair) => !language || pair === `en-US_${language}`);
  if (format === '--json') {
    process.stdout.write(JSON.stringify(await check(pairs[0]!)));
    return;
  }
  const found = await Promise.all(pairs.map(pairs.length > 1 ? checkAlone : check));
  const problems = new Set(pairs.length ? found.flat() : [`There is no language "${language}".`]);
  console.log([...problems, `${problems.size} problems`].join('\n'));
  process.exitCode = problems.size ? 1 : 0;
};

void main();
