/*
 * Tests the record store on a real database file in a temporary folder, which all tests share
 * under different collection names. The store is closed before its folder is removed.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { RecordStore } from './recordStore';

const folder = mkdtempSync(path.join(tmpdir(), 'tavrel-records-'));
const records = new RecordStore(path.join(folder, 'cloud.db'));
afterAll(() => {
  records.close();
  rmSync(folder, { recursive: true });
});

test('records come in the order in which they were made, also after a change', () => {
  const words = records.collection<string>('words');
  for (const word of ['tree', 'apple', 'moon']) words.set(word, word);
  // A change keeps the row and its id, so the first word stays first.
  words.update('tree', (word) => `${word}s`);
  expect(words.all()).toEqual(['trees', 'apple', 'moon']);
  expect(words.keys()).toEqual(['tree', 'apple', 'moon']);
});

test('a transaction that fails changes nothing, whatever else was called within it', () => {
  const cards = records.collection<number>('cards');
  cards.set('a', 1);
  const work = () => {
    cards.set('a', 2);
    // The inner transaction joins the outer one, so its record is undone as well.
    records.transaction(() => cards.set('b', 2));
    throw new Error('no');
  };
  expect(() => records.transaction(work)).toThrow('no');
  expect(cards.all()).toEqual([1]);
});

test('a learner goes with all collections, and no other learner does', () => {
  // The last three begin with the same letters, but have no slash after "ada", so they must stay.
  const names = [['ada'], ['ada', 'es', 'cards'], ['ada-2', 'cards'], ['adam'], ['ada%', 'x']];
  for (const name of names) records.collection('learners', ...name).set('key', 1);
  records.removeAll('learners', 'ada');
  expect(names.map((name) => records.collection('learners', ...name).has('key'))).toEqual([
    false,
    false,
    true,
    true,
    true,
  ]);
});
