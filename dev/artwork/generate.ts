// Draws the app's pictures into src/images. Run by hand after changing a drawing here:
//   npm run artwork [part of a file name]
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { badges, sceneDrawings } from './drawings';
import { error, type Picture, singles } from './pictures';
import { lessonCards, setBanners } from './series';

const root = resolve(__dirname, '../..');
const images = resolve(root, 'src/images');
/**
 * Matched against the path below src/images, folder included: "launcher/" draws just the three
 * icons.
 */
const part = process.argv[2] ?? '';

/** The first line of what is written here. */
const ORIGIN =
  '// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.\n';

/** Words in pictures are set in the app's own letters, whatever fonts the machine has. */
const loadOwnFont = () => {
  // A new folder for each run keeps the font cache from being shared with earlier runs.
  const folder = mkdtempSync(join(tmpdir(), 'tavrel-fonts-'));
  const file = join(folder, 'fonts.conf');
  const font = resolve(root, 'node_modules/@expo-google-fonts/figtree');
  // The config lists a single font folder, so fonts installed on the machine are not found through
  // it.
  writeFileSync(
    file,
    `<fontconfig><dir>${font}</dir><cachedir>${folder}/cache</cachedir></fontconfig>`,
  );
  // Fontconfig reads this variable when it starts up, so it has to be set before the first picture
  // with words is drawn.
  process.env.FONTCONFIG_FILE = file;
};

/** Sharp on the densest phones where small, lighter where large. */
const density = (width: number) => (width <= 130 ? 3 : width <= 400 ? 2 : width < 1024 ? 1.5 : 1);

/**
 * Turns the drawing's SVG body into one file, whose ending decides the format. Pictures that don't
 * match the filter are skipped and their old files stay as they are.
 */
const render = async ({ file, width, height, canvas, draw }: Picture) => {
  if (!file.includes(part)) return;
  // The canvas is the coordinate space the body is drawn in; without one, the design size serves.
  // It also sets the pixel size of the file.
  const [w, h] = canvas ?? [width, height];
  // For example, a canvas 379 wide gets density 2 and becomes 758 pixels wide. GIFs follow their
  // own rule: wide ones are halved, the others doubled.
  const k = file.endsWith('.gif') ? (w > 300 ? 0.5 : 2) : density(w);
  // A drawing is one body or a list of bodies; flat() makes both a list. Only a GIF uses more than
  // the first.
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
  const [first] = frames as [Sharp];
  if (file.endsWith('.gif')) {
    // Each frame becomes a PNG first, because sharp joins finished images into an animation. They
    // share one size, as w, h and k are the same for all of them. Each frame stays for 90 ms, and
    // loop 0 repeats without end.
    const drawn = await Promise.all(frames.map((frame) => frame.png().toBuffer()));
    await sharp(drawn, { join: { animated: true } })
      .gif({ delay: drawn.map(() => 90), loop: 0, colours: 64 })
      .toFile(to);
  } else if (file.endsWith('.jpg')) {
    // JPEG has no transparency, so flatten() merges the picture onto sharp's default black; a
    // drawing should cover its whole canvas.
    await first.flatten().jpeg({ quality: 76, mozjpeg: true }).toFile(to);
  } else {
    await first.png({ palette: true, colours: 96, quality: 90, effort: 10 }).toFile(to);
  }
};

/**
 * Transforms apply from right to left: the middle of the 100-unit drawing moves to the origin, is
 * scaled there and then lands in the middle of a 1024 square. Scale 7 makes the drawing's box 700
 * wide, scale 5 makes it 500.
 */
const mark = (scale: number) =>
  `<g transform="translate(512 512) scale(${scale}) translate(-50 -50)"><path fill="#F7CD66" d="M34.5 10.5 74 4.2a9 9 0 0 1 10.3 7.5l7.6 48a9 9 0 0 1-7.5 10.3L60 74Z"/><path fill="#fff" d="M20 16h46a12 12 0 0 1 12 12v42a12 12 0 0 1-12 12H44L27.5 95.5A3 3 0 0 1 22.5 93V82H20A12 12 0 0 1 8 70V28a12 12 0 0 1 12-12Z"/><path fill="none" stroke="#262628" stroke-width="6" stroke-linecap="round" d="M31 38v6M55 38v6M27 57q16 15 32 0"/></g>`;

const ground = '<path fill="#74E09A" d="M0 0h1024v1024H0Z"/>';

/** The app's mark as the phone's launcher and the browser's tab show it. */
const launcherIcons: Picture[] = [
  { file: 'launcher/icon.png', width: 1024, height: 1024, draw: ground + mark(7) },
  { file: 'launcher/adaptive-icon.png', width: 1024, height: 1024, draw: mark(5) },
  {
    file: 'launcher/favicon.png',
    width: 64,
    height: 64,
    draw: `<g transform="scale(0.0625)"><rect width="1024" height="1024" rx="230" fill="#74E09A"/>${mark(8.5)}</g>`,
  },
];

/** Sizes that many pictures share have a name in the table. */
const sharedSizes: Record<string, string> = { '379x176': 'banner', '247x218': 'illustration' };

/**
 * The name is written without quotes, so it must be valid as a property name. A size of 379 by 176
 * gives "name: banner(...)"; a size that isn't shared is written out in full.
 */
const pictureEntry = ([name, { file, width, height }]: [string, Picture]) => {
  const source = `() => require('./${file}')`;
  const size = sharedSizes[`${width}x${height}`];
  return size
    ? `${name}: ${size}(${source}),`
    : `${name}: { source: ${source}, width: ${width}, height: ${height} },`;
};

/**
 * The helpers such as banner are generated from sharedSizes too, so a new shared size needs only
 * one new line there.
 */
const pictureTable = (
  table: Record<string, Picture>,
) => `${ORIGIN}import type { ImageSourcePropType } from 'react-native';

type Picture = {
  /** Read when the picture is first shown: the app starts without any of them. */
  source: () => ImageSourcePropType;
  /** Design size in points; 0 for pictures that only the caller gives a size. */
  width: number;
  height: number;
};

const sized = (width: number, height: number) => (source: Picture['source']) => ({
  source,
  width,
  height,
});
${Object.entries(sharedSizes)
  .map(([size, name]) => `const ${name} = sized(${size.replace('x', ', ')});`)
  .join('\n')}

export const pictures: Record<string, Picture> = {
${Object.entries(table).map(pictureEntry).join('\n')}
};
`;

/**
 * Props are spread last, so what a caller passes wins over the values written here.
 */
const component = (name: string, { file, width, height }: Picture) =>
  `export const ${name} = (props: PictureDrawingProps) => (
  <PictureDrawing ownWidth={${width}} ownHeight={${height}} source={require('#/images/${file}')} {...props} />
);
`;

const componentFile = (table: Record<string, Picture>) =>
  `${ORIGIN}import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

${Object.entries(table)
  .map(([name, picture]) => component(name, picture))
  .join('\n')}`;

const main = async () => {
  loadOwnFont();
  // If two groups use the same name, the later group's picture replaces the earlier one, both in
  // the table and in what gets drawn.
  const named = { ...singles, ...lessonCards, ...setBanners };
  // Drawn like the others but kept out of the named ones, so it gets no entry in pictures.ts.
  const errorPicture = { file: 'graphics/error.png', width: 358, height: 296, draw: error };
  for (const picture of [
    ...Object.values(named),
    errorPicture,
    ...Object.values(sceneDrawings),
    ...Object.values(badges),
    ...launcherIcons,
  ]) {
    await render(picture);
  }
  const drawings = resolve(root, 'src/ui-kit/drawings');
  // The table and components are written in full even when a filter limits the drawing, so
  // pictures that were skipped keep their entries.
  writeFileSync(resolve(images, 'pictures.ts'), pictureTable(named));
  for (const [name, picture] of Object.entries(sceneDrawings)) {
    // Each scene gets a file of its own, while the badges below share one.
    writeFileSync(resolve(drawings, `${name}.tsx`), componentFile({ [name]: picture }));
  }
  writeFileSync(resolve(drawings, 'achievementBadges.tsx'), componentFile(badges));
  // Formats the generated code, which is pasted together without care for layout. A failing exit
  // code throws here and ends the run, but the command's own messages are hidden.
  execFileSync('npx', ['biome', 'check', '--write', images, drawings], {
    cwd: root,
    stdio: 'ignore',
  });
  console.log(
    `${Object.keys(named).length} named pictures, ${Object.keys(sceneDrawings).length} scenes, ${Object.keys(badges).length} badges`,
  );
};

void main();
