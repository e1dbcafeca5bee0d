/*
 * Reads a language pair's lesson files from its content folder, sorts them by level and then by
 * number, and keeps the result in memory for later calls. Pairs that aren't enabled get an empty
 * list before the disk is touched.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { type LanguagePairCode, type Lesson, lessonsEnabledLanguages } from '@tavrel/models';
import { readLesson } from './readLesson';
import { contentFolder } from './readTable';

const LEVELS = ['Beginner', 'Intermediate', 'Advanced'];

const load = (pair: LanguagePairCode) => {
  const folder = path.join(contentFolder, pair, 'lessons');
  if (!existsSync(folder)) return [];
  return readdirSync(folder)
    .map((file) => {
      // The number that the file name starts with: "07-food.md" would give "7". It also decides
      // the order within a level.
      const id = String(Number.parseInt(file, 10));
      try {
        return readLesson(id, readFileSync(path.join(folder, file), 'utf8'));
      } catch (cause) {
        throw new Error(`${pair}/lessons/${file} can't be read`, { cause });
      }
    })
    .sort(
      (left, right) =>
        LEVELS.indexOf(left.level) - LEVELS.indexOf(right.level) ||
        Number(left.id) - Number(right.id),
    );
};

const loaded = new Map<LanguagePairCode, Lesson[]>();

/** In the order of the course: each level builds on the one before. */
export const getLessons = (pair: LanguagePairCode): Lesson[] => {
  if (!lessonsEnabledLanguages.includes(pair)) return [];
  const lessons = loaded.get(pair) ?? load(pair);
  loaded.set(pair, lessons);
  return lessons;
};
