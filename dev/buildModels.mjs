// `npm run models` builds the records for plain Node.js into `dist/models`, module for module.
// Its index is what the package calls `Models`; modules outside of that stand alone.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { buildSync } from 'esbuild';
import { root } from './install.mjs';

const sources = path.join(root, 'packages/models/src');
const outdir = path.join(root, 'dist/models');
const left = ['index', 'Args', 'constants', 'json', 'sentenceTranslation'];

const modules = readdirSync(sources)
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .map((file) => path.basename(file, '.ts'))
  .filter((name) => !left.includes(name));

rmSync(outdir, { recursive: true, force: true });
buildSync({
  entryPoints: modules.map((name) => ({
    in: path.join(sources, `${name}.ts`),
    out: name === 'Models' ? 'index' : name,
  })),
  format: 'cjs',
  outdir,
  platform: 'node',
  target: 'node20',
});

// With what they need named beside them, the records install elsewhere too.
const { version, dependencies } = JSON.parse(
  readFileSync(path.join(sources, '../package.json'), 'utf8'),
);
// A name of its own, or tools that search this folder would find the package twice.
const description = {
  name: 'tavrel-models',
  version,
  private: true,
  main: 'index.js',
  dependencies,
};
writeFileSync(path.join(outdir, 'package.json'), `${JSON.stringify(description, null, 2)}\n`);
