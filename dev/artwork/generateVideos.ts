// Makes the short videos of the app and the local cloud: slides with a voice. Needs ffmpeg and, for other
// scripts than Latin, the Debian packages fonts-noto-core and fonts-noto-cjk. Run by hand after changing
// `videos.ts` or a language's `pronunciationSlides.tsv`:
//   npx tsx dev/artwork/generateVideos.ts [part of a file name, like ko-KR]
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join, resolve } from 'node:path';
import {
  getLearnLanguage,
  type LanguageCode,
  type LanguagePairCode,
  languagePairCodes,
} from '@tavrel/models';
import { chromium, type Page } from 'playwright-core';
import { findBrowser } from '../browser.mjs';
import { readTable } from '../local-cloud/learning/readTable';
import { Pictures } from '../local-cloud/media/pictures';
import { Speech } from '../local-cloud/media/speech';
import { type Slide, videos, welcomeVideo } from './videos';

const root = resolve(__dirname, '../..');
const target = resolve(root, 'dev/local-cloud/media/static');
/**
 * Compared with the file name only, without its folders; '' makes all films.
 */
const part = process.argv[2] ?? '';

/** After each slide's last word. */
const PAUSE_SECONDS = 0.9;
/**
 * The speech files are taken to have the plain 44-byte WAV header, with the sound right after it.
 */
const WAVE_HEADER_BYTES = 44;

/**
 * The slide is set as bare HTML, so the font travels inside the style instead of being loaded from
 * a path.
 */
const font = readFileSync(
  resolve(root, 'node_modules/@fontsource/figtree/files/figtree-latin-700-normal.woff2'),
).toString('base64');
/**
 * A slide with one picture shows it at 250; several shrink to 135, so that two and their gap, 135
 * + 14 + 135, exactly fill the 284 of a row. The portrait rules apply once the window is taller
 * than wide.
 */
const style = `
@font-face { font-family: Figtree; src: url(data:font/woff2;base64,${font}) }
* { box-sizing: border-box }
body { margin: 0; height: 360px; display: flex; align-items: center; gap: 28px; padding: 0 36px; background: #74E09A; color: #262628; font-family: Figtree, 'Noto Sans', 'Noto Sans Hebrew', 'Noto Sans CJK JP', sans-serif }
h1 { flex: 1; margin: 0; font-size: 42px; line-height: 1.1 }
small { display: block; margin-top: 10px; font-size: 24px }
div { display: flex; flex-wrap: wrap; gap: 14px; justify-content: center; width: 284px }
svg { width: 250px; height: 250px; border-radius: 26px; border: 7px solid #fff }
svg:not(:only-child) { width: 135px; height: 135px; border-radius: 20px; border-width: 5px }
@media (orientation: portrait) { body { height: 640px; flex-direction: column; justify-content: center; gap: 48px; text-align: center } h1 { flex: none } }`;

const pictures = new Pictures();

/**
 * Takes the best match for the name. A name without a match stops the run, instead of leaving a
 * hole in the slide.
 */
const drawThing = (name: string) => {
  const [found] = pictures.search(name, { limit: 1 });
  const drawing = found && pictures.draw(found.id);
  if (!drawing) throw new Error(`There is no picture of "${name}"`);
  return drawing;
};

type Film = { file: string; slides: Slide[]; language: LanguageCode; isUpright?: boolean };

const listFilms = (language: LanguageCode, films: Record<string, Slide[]>): Film[] =>
  Object.entries(films).map(([name, slides]) => ({ file: join(target, name), slides, language }));

/**
 * Each row is one slide; rows with the same file name make one film, in the order of the table.
 */
const readPronunciationSlides = (pair: LanguagePairCode) => {
  const films: Record<string, Slide[]> = {};
  for (const row of readTable(pair, 'pronunciationSlides.tsv')) {
    const { file, text, meaning, pictures: things, spoken } = row;
    // The meaning may be missing, the other columns may not. The error carries the whole row so
    // that it can be found in the table.
    if (!file || !text || !things || !spoken) throw new Error(`Incomplete: ${JSON.stringify(row)}`);
    // The headline is placed in the page as HTML, so the text may not contain a bare < or &.
    const headline = meaning ? `${text}<small>${meaning}</small>` : text;
    films[file] = [...(films[file] ?? []), [headline, things, spoken]];
  }
  return films;
};

/**
 * Built when the script starts: the tables of all languages are read even if the filter picks one
 * film, so an incomplete row in any of them stops the run.
 */
const allFilms: Film[] = [
  {
    file: resolve(root, 'src/features/onboarding/assets/onboardingvideo.mp4'),
    slides: welcomeVideo,
    language: 'en-US',
    isUpright: true,
  },
  ...listFilms('en-US', videos),
  ...languagePairCodes.flatMap((pair) =>
    listFilms(getLearnLanguage(pair), readPronunciationSlides(pair)),
  ),
];

/** What stands between stars is said in the film's language, all else in English. */
const speak = async (speech: Speech, text: string, language: LanguageCode) => {
  const waves: Buffer[] = [];
  // Splitting at the stars puts the words between them at odd positions: "Say *hola* now" gives
  // "Say ", "hola", " now". Blank pieces are skipped but still counted, so a text that starts with
  // a star keeps the right languages. At least one piece must have words, as the first wave gives
  // the header.
  for (const [index, words] of text.split('*').entries()) {
    if (words.trim()) waves.push(await speech.speak(index % 2 ? language : 'en-US', words));
  }
  // A copy, so that the first wave isn't changed below. The one header stands for all pieces,
  // which therefore must share the same sample format.
  const header = Buffer.from(waves[0]!.subarray(0, WAVE_HEADER_BYTES));
  // Offset 28 holds the bytes per second. At 32000 this makes 2 * 4800 = 9600 zero bytes, 0.3
  // seconds of silence. Doubling after the rounding keeps the count even, so 16-bit samples aren't
  // split.
  const pause = Buffer.alloc(2 * Math.round(0.15 * header.readUInt32LE(28)));
  const sound = Buffer.concat(
    waves.flatMap((wave, index) => [
      ...(index > 0 ? [pause] : []),
      wave.subarray(WAVE_HEADER_BYTES),
    ]),
  );
  // Offset 40 holds the length of the sound, which now covers all pieces and pauses.
  header.writeUInt32LE(sound.length, 40);
  return Buffer.concat([header, sound]);
};

const photograph = async (
  page: Page,
  [headline, things]: Slide,
  language: LanguageCode,
  file: string,
) => {
  // Names must be separated by a comma and one space.
  const drawn = things.split(', ').map(drawThing).join('');
  // The language lets the browser choose the right letter shapes where scripts share characters,
  // as Chinese and Japanese do.
  await page.setContent(
    `<style>${style}</style><h1 lang="${language}">${headline}</h1><div>${drawn}</div>`,
  );
  // Without this wait the picture could be taken before the embedded font is in use.
  await page.evaluate('document.fonts.ready');
  await page.screenshot({ path: file });
};

const main = async () => {
  const work = mkdtempSync(join(tmpdir(), 'tavrel-videos-'));
  const speech = new Speech(join(work, 'speech'));
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
  try {
    // The scale makes 640 by 360 into 960 by 540 pixels. Both sides must come out even, because
    // yuv420p video can't have odd ones.
    const page = await browser.newPage({ deviceScaleFactor: 1.5 });
    for (const { file, slides, language, isUpright } of allFilms) {
      if (!basename(file).includes(part)) continue;
      const [width, height] = isUpright ? [360, 640] : [640, 360];
      await page.setViewportSize({ width, height });
      mkdirSync(dirname(file), { recursive: true });
      const inputs: string[] = [];
      const filters: string[] = [];
      for (const [index, slide] of slides.entries()) {
        // The next film uses the same names again. That works because ffmpeg is run to its end
        // before the loop moves on.
        const [picture, sound] = [join(work, `${index}.png`), join(work, `${index}.wav`)];
        await photograph(page, slide, language, picture);
        const wave = await speak(speech, slide[2], language);
        writeFileSync(sound, wave);
        const bytesPerSecond = wave.readUInt32LE(28);
        // Sound bytes divided by bytes per second, plus the pause: 96044 bytes at 32000 give 3 +
        // 0.9 = 3.9 seconds.
        const seconds = (wave.length - WAVE_HEADER_BYTES) / bytesPerSecond + PAUSE_SECONDS;
        // Repeats the still picture for the length of the slide. Picture and sound must be added
        // in this order: slide i then has inputs 2i and 2i + 1, which the filters count on.
        inputs.push('-loop', '1', '-framerate', '5', '-t', String(seconds), '-i', picture);
        inputs.push('-i', sound);
        // Adds endless silence and cuts it at the slide's length, so that sound and picture end
        // together and later slides stay in step.
        filters.push(`[${2 * index + 1}:a]apad,atrim=0:${seconds}[a${index}];`);
      }
      // concat expects picture and sound in turn for each slide, as in [0:v][a0][2:v][a1].
      const parts = slides.map((_, index) => `[${2 * index}:v][a${index}]`).join('');
      const filter = `${filters.join('')}${parts}concat=n=${slides.length}:v=1:a=1[v][a]`;
      // Joins the slides and encodes them, overwriting an older film. A failure throws and skips
      // the remaining films. With faststart the index is moved to the front, so playback can begin
      // before the whole file has arrived.
      execFileSync('ffmpeg', [
        ...[
          '-v',
          'error',
          '-y',
          ...inputs,
          '-filter_complex',
          filter,
          '-map',
          '[v]',
          '-map',
          '[a]',
        ],
        ...['-c:v', 'libx264', '-preset', 'veryslow', '-tune', 'stillimage', '-crf', '32'],
        ...['-pix_fmt', 'yuv420p', '-g', '300', '-c:a', 'aac', '-b:a', '18k', '-ar', '16000'],
        ...['-movflags', '+faststart', file],
      ]);
    }
  } finally {
    await browser.close();
    // Removes the slides and the recorded speech, also after a failure.
    rmSync(work, { recursive: true, force: true });
  }
};

void main();
