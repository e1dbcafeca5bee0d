// `npm run content -- de-DE` tells what is wrong in the words and sentences of a language.
import { isLanguagePairCode } from '@tavrel/models';
import { checkContent } from './local-cloud/learning/checkContent';
import { checkSpeech } from './local-cloud/media/checkSpeech';

const pair = `en-US_${process.argv[2]}`;
if (!isLanguagePairCode(pair)) throw new Error('Name a language, such as de-DE.');

const main = async () => {
  const problems = [...checkContent(pair), ...(await checkSpeech(pair))];
  console.log([...problems, `${problems.length} problems`].join('\n'));
  process.exitCode = problems.length ? 1 : 0;
};

void main();
