/*
 * Checks in four languages that a dictionary form, kana or pinyin brings up the form written in
 * sentences, anywhere among the first 51 results.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { findSentenceWords } from './findSentenceWords';

test.each<[LanguagePairCode, string, string]>([
  ['en-US_he-IL', 'ילד', 'הילד'],
  ['en-US_es-MX', 'ir', 'va'],
  ['en-US_ja-JP', 'たべる', '食べます'],
  ['en-US_zh-CN', 'ni hao', '你好'],
])('%s: "%s" finds "%s", which sentences have in its place', (pair, text, written) => {
  const found = findSentenceWords(pair, { text, side: 'learn', limit: 51 });
  expect(found.map(({ display_txt }) => display_txt)).toContain(written);
});
