/*
 * Runs the build of the records, then loads the result in a separate plain Node.js process and
 * compares its export names with those of the package.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { Models } from '@tavrel/models';

const root = path.join(__dirname, '..');
const runNode = (...args: string[]) =>
  execFileSync(process.execPath, args, { cwd: root, encoding: 'utf8' });

test('the built records load in plain Node.js and offer the names of the package', () => {
  runNode('dev/buildModels.mjs');
  const files = readdirSync(path.join(root, 'dist/models')).map((file) => `./dist/models/${file}`);
  // Requires every file in the folder, `package.json` included, so a module that can't load alone
  // fails the test even if the index doesn't import it.
  const loadAll = `${JSON.stringify(files)}.forEach((file) => require(file));`;
  const names = `JSON.stringify(Object.keys(require('./dist/models')))`;
  const built: string[] = JSON.parse(runNode('-p', `${loadAll}${names}`));
  expect(built.sort()).toEqual(Object.keys(Models).sort());
  expect(built).not.toContain('getTypeValidationFunction');
  expect(built).not.toContain('default');
});
