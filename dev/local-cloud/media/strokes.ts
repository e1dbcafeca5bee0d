/*
 * Draws a character's strokes as an SVG picture, from path data read from a JSON file on the first
 * call and then kept, so that a changed file shows only after a restart.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

const SIDE = 100;
const COLOURS = ['#2F6FED', '#E8543F', '#2BA66A', '#9B5DE5', '#F2A541'];

let strokes: Record<string, string[]> | undefined;

const load = (): Record<string, string[]> =>
  JSON.parse(readFileSync(path.join(__dirname, '..', 'content', 'strokes.json'), 'utf8'));

const drawStroke = (line: string, index: number) => {
  // A path has to begin like `M12.5 30`, which puts the circle at 12.5 and 30; with any other
  // beginning `exec` gives null and this throws.
  const [x, y] = /^M([\d.]+) ([\d.]+)/.exec(line)!.slice(1).map(Number) as [number, number];
  // Colours repeat after the fifth: index 5, labelled 6, is blue again.
  const colour = COLOURS[index % COLOURS.length];
  return [
    `<path d="${line}" fill="none" stroke="${colour}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
    `<circle cx="${x}" cy="${y}" r="5.5" fill="#fff" stroke="${colour}" stroke-width="1.5"/>`,
    `<text x="${x}" y="${y + 2.7}" font-family="sans-serif" font-size="7.5" font-weight="bold" text-anchor="middle" fill="${colour}">${index + 1}</text>`,
  ].join('');
};

/** A character with its strokes numbered where the pen sets down; nothing for an unknown one. */
export const drawStrokes = (character: string) => {
  strokes ??= load();
  // Inherited names such as `constructor` don't count as characters.
  if (!Object.hasOwn(strokes, character)) return undefined;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 ${SIDE} ${SIDE}">`,
    `<rect width="${SIDE}" height="${SIDE}" rx="6" fill="#F7F9FC"/>`,
    `<path d="M50 4V96M4 50H96" stroke="#D5DDE8" stroke-width=".7" stroke-dasharray="3 3"/>`,
    ...strokes[character]!.map(drawStroke),
    '</svg>',
  ].join('');
};
