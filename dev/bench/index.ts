import { reviewSessionParsing } from './reviewSessionParsing';

// `npm run bench` runs them all, `npm run bench -- reviewSessionParsing` one of them.
const benches: Record<string, () => { isGood: boolean; result: string }> = {
  reviewSessionParsing,
};

const [wanted] = process.argv.slice(2);
if (wanted && !(wanted in benches)) {
  throw new Error(`No bench "${wanted}"; there are: ${Object.keys(benches).join(', ')}`);
}

for (const [name, bench] of Object.entries(benches)) {
  if (wanted && name !== wanted) continue;
  const { isGood, result } = bench();
  console.log(`${isGood ? 'good' : 'SLOW'}  ${name}: ${result}`);
  if (!isGood) process.exitCode = 1;
}
