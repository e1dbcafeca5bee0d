// `npm test`: everything that tells whether the app is sound.
import { installBrowser } from './browser.mjs';
import { installMissing, run } from './install.mjs';

installMissing();
installBrowser();

const steps = [
  ['npx', ['tsc', '--noEmit']],
  ['npx', ['biome', 'check', '--error-on-warnings', '.']],
  ['npm', ['run', '--silent', 'content']],
  ['npx', ['jest', '--silent']],
  ['node', ['e2e/run.mjs']],
];
for (const [command, args] of steps) run(command, args);
