/*
 * Runs the benches one after another, or just the one named on the command line, and prints a line
 * for each. A bench hands back a verdict with a text to show, and a single bad verdict is enough
 * to make the whole process fail.
 */
import { appStart } from './appStart';
import { cardTurn } from './cardTurn';
import { keptState } from './keptState';
import { lessonsList } from './lessonsList';
import { nextCard } from './nextCard';
import { reviewAnswer } from './reviewAnswer';
import { reviewSessionParsing } from './reviewSessionParsing';
import { studyMetrics } from './studyMetrics';
import { wholeCourse } from './wholeCourse';

type Result = {
  isGood: boolean;
  result: string;
};

// `npm run bench` runs them all, `npm run bench -- reviewSessionParsing` one of them.
const benches: Record<string, () => Result | Promise<Result>> = {
  appStart,
  cardTurn,
  keptState,
  lessonsList,
  nextCard,
  reviewAnswer,
  reviewSessionParsing,
  studyMetrics,
  wholeCourse,
};

const [wanted] = process.argv.slice(2);
if (wanted && !(wanted in benches)) {
  throw new Error(`No bench "${wanted}"; there are: ${Object.keys(benches).join(', ')}`);
}

const runAll = async () => {
  for (const [name, bench] of Object.entries(benches)) {
    if (wanted && name !== wanted) continue;
    const { isGood, result } = await bench();
    console.log(`${isGood ? 'good' : 'SLOW'}  ${name}: ${result}`);
    // Setting the code instead of exiting lets the remaining benches still run and print.
    if (!isGood) process.exitCode = 1;
  }
};
void runAll();
