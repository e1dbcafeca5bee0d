import type { LanguageCode } from '@tavrel/models';
import { Asset } from 'expo-asset';
import { FONT_FAMILIES } from './fonts.web';

// Each is a script of its own, which only its learners fetch.
const fonts: Partial<
  Record<LanguageCode, () => Promise<typeof import('./eastAsianFonts/korean')>>
> = {
  'ja-JP': () => import('./eastAsianFonts/japanese'),
  'ko-KR': () => import('./eastAsianFonts/korean'),
  'zh-CN': () => import('./eastAsianFonts/mandarin'),
};

let current: LanguageCode | undefined;
let sheet: HTMLStyleElement | undefined;

/**
 * Brings the letters of languages that many machines lack. They are cut into slices, of which the
 * browser fetches those that a text on the page needs. Only one language's font is there at a time,
 * since the same sign may look different in another.
 */
export const loadLearnFont = async (language: LanguageCode | undefined): Promise<void> => {
  current = language;
  sheet?.remove();
  sheet = undefined;
  // Korean has blanks, but a browser ends its lines within words as it does in Japanese.
  document.documentElement.style.wordBreak = language === 'ko-KR' ? 'keep-all' : '';
  const load = language && fonts[language];
  if (!load) return;
  const { files, ranges } = await load();
  if (current !== language || sheet) return;
  const slices = files.keys().map((file) => {
    const [, number] = /-(\d+)-wght/.exec(file)!;
    return (
      `src: url("${Asset.fromModule(files(file)).uri}") format("woff2"); ` +
      `unicode-range: ${ranges[`[${number}]`]};`
    );
  });
  sheet = document.createElement('style');
  sheet.textContent = FONT_FAMILIES.flatMap(([family, weights]) =>
    slices.map(
      (slice) =>
        `@font-face { font-family: "${family}"; font-weight: ${weights}; font-display: swap; ${slice} }`,
    ),
  ).join('\n');
  // The faces of the app come later and win where both have a letter.
  document.head.prepend(sheet);
};
