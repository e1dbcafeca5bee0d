// Draws the app's pictures into src/images. Run by hand after changing a drawing here:
//   npx tsx dev/artwork/generate.ts [part of a file name]
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import sharp from 'sharp';
import { badges, sceneDrawings } from './drawings';
import { error, type Picture, singles } from './pictures';
import { lessonCards, setBanners } from './series';

const root = resolve(__dirname, '../..');
const images = resolve(root, 'src/images');
const part = process.argv[2] ?? '';

/** Sharp on the densest phones where small, lighter where large. */
const density = (width: number) => (width <= 130 ? 3 : width <= 400 ? 2 : 1.5);

const render = async ({ file, width, height, canvas, draw }: Picture) => {
  if (!file.includes(part)) return;
  const [w, h] = canvas ?? [width, height];
  const k = file.endsWith('.gif') ? (w > 300 ? 0.5 : 2) : density(w);
  const frames = [draw]
    .flat()
    .map((body) =>
      sharp(
        Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${Math.round(w * k)}" height="${Math.round(h * k)}" viewBox="0 0 ${w} ${h}">${body}</svg>`,
        ),
      ),
    );
  const to = resolve(images, file);
  mkdirSync(dirname(to), { recursive: true });
  const [first] = frames as [sharp.Sharp];
  if (file.endsWith('.gif')) {
    const drawn = await Promise.all(frames.map((frame) => frame.png().toBuffer()));
    await sharp(drawn, { join: { animated: true } })
      .gif({ delay: drawn.map(() => 90), loop: 0, colours: 64 })
      .toFile(to);
  } else if (file.endsWith('.jpg')) {
    await first.flatten().jpeg({ quality: 76, mozjpeg: true }).toFile(to);
  } else {
    await first.png({ palette: true, colours: 96, quality: 90, effort: 10 }).toFile(to);
  }
};

const pictureTable = (
  table: Record<string, Picture>,
) => `import type { ImageSourcePropType } from 'react-native';

type Picture = {
  /** Read when the picture is first shown: the app starts without any of them. */
  source: () => ImageSourcePropType;
  /** Design size in points; 0 for pictures that only the caller gives a size. */
  width: number;
  height: number;
};

export const pictures: Record<string, Picture> = {
${Object.entries(table)
  .map(
    ([name, { file, width, height }]) =>
      `${name}: { source: () => require('./${file}'), width: ${width}, height: ${height} },`,
  )
  .join('\n')}
};
`;

const component = (name: string, { file, width, height }: Picture) =>
  `export const ${name} = (props: PictureDrawingProps) => (
  <PictureDrawing ownWidth={${width}} ownHeight={${height}} source={require('#/images/${file}')} {...props} />
);
`;

const componentFile = (table: Record<string, Picture>) =>
  `import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

${Object.entries(table)
  .map(([name, picture]) => component(name, picture))
  .join('\n')}`;

const main = async () => {
  const named = { ...singles, ...lessonCards, ...setBanners };
  const errorPicture = { file: 'graphics/error.png', width: 358, height: 296, draw: error };
  for (const picture of [
    ...Object.values(named),
    errorPicture,
    ...Object.values(sceneDrawings),
    ...Object.values(badges),
  ]) {
    await render(picture);
  }
  const drawings = resolve(root, 'src/ui-kit/drawings');
  writeFileSync(resolve(images, 'pictures.ts'), pictureTable(named));
  for (const [name, picture] of Object.entries(sceneDrawings)) {
    writeFileSync(resolve(drawings, `${name}.tsx`), componentFile({ [name]: picture }));
  }
  writeFileSync(resolve(drawings, 'achievementBadges.tsx'), componentFile(badges));
  execFileSync('npx', ['biome', 'check', '--write', images, drawings], {
    cwd: root,
    stdio: 'ignore',
  });
  console.log(
    `${Object.keys(named).length} named pictures, ${Object.keys(sceneDrawings).length} scenes, ${Object.keys(badges).length} badges`,
  );
};

void main();
