/*
 * Holds the guide texts to the form that the screens rely on. Each enabled language's guide is
 * loaded through the real loader, and its topics are checked for length, forbidden Markdown and
 * well-formed tables, then for unique titles and the right level. The helpers return lists of
 * faults instead of failing at once, so one run names all that is wrong with a topic. A language
 * enabled in the models package but absent from the loader gets empty lists and fails here too.
 */
import { GrammarGuideEnabledLanguages } from '@tavrel/models';
import { getGrammarGuideDataForLanguage } from './getGrammarGuideDataForLanguage';
import type { GrammarTopic } from './grammarTopic';

/**
 * Each name is what a failed test reports. The patterns have no g flag, so testing one topic
 * leaves no position behind for the next.
 */
const FORBIDDEN = [
  ['a link or picture', /\]\(|https?:/],
  ['HTML', /<\/?[a-z]/i],
  ['a code block', /^\s*(```|~~~)/m],
  ['a horizontal rule', /^\s*(---+|\*\*\*+|___+)\s*$/m],
] as const;

/**
 * The outer pipes go first, so '| a | b |' becomes ' a | b ' and counts 2. A pipe inside a cell
 * counts as a border.
 */
const cellsOf = (row: string) =>
  row
    .trim()
    .replace(/^\||\|$/g, '')
    .split('|').length;

/**
 * Returns the faulty rows themselves, so that the report shows which to mend. A topic without a
 * table is a fault as well.
 */
const findTableFaults = (content: string) => {
  // Takes each run of lines that begin with a pipe as one table; match gives null when there is
  // none.
  const tables = content.match(/(^ *\|.*\n?)+/gm) ?? [];
  const faults = tables.flatMap((table) => {
    const [header = '', separator = '', ...rows] = table.trim().split('\n');
    // The second line may hold only dashes between pipes, without colons for alignment, and at
    // least one row must follow.
    const isWhole = /^\s*\|(\s*-+\s*\|)+\s*$/.test(separator) && rows.length > 0;
    // The separator is counted like the rows: under a header of 3 cells, '| --- | --- |' counts 2
    // and is reported.
    return [
      ...(isWhole ? [] : [`no table: ${header}`]),
      ...[separator, ...rows].filter((row) => cellsOf(row) !== cellsOf(header)),
    ];
  });
  return tables.length > 0 ? faults : ['no table at all'];
};

/**
 * Both limits are allowed: a title of 5 or of 25 characters passes.
 */
const isWithin = (text: string, least: number, most: number) =>
  text.length >= least && text.length <= most;

/**
 * Title and introduction are shown as plain text, so Markdown signs in them are faults. The upper
 * limit of the title equals the length at which the topic screen starts to shorten.
 */
const findFaults = ({ title, introduction, content }: GrammarTopic) => [
  ...(isWithin(title, 5, 25) ? [] : ['length of the title']),
  ...(isWithin(introduction, 60, 280) ? [] : ['length of the introduction']),
  ...(isWithin(content, 1900, 5600) ? [] : ['length of the content']),
  ...(/[*_#|`]/.test(title + introduction) ? ['markdown outside the content'] : []),
  ...FORBIDDEN.filter(([, pattern]) => pattern.test(content)).map(([name]) => name),
  ...findTableFaults(content),
];

test.each([...GrammarGuideEnabledLanguages])('the guide of %s keeps its form', async (pair) => {
  const guide = await getGrammarGuideDataForLanguage(pair);
  const levels = [
    ['Beginner', guide.beginnerTopics],
    ['Intermediate', guide.intermediateTopics],
    ['Advanced', guide.advancedTopics],
  ] as const;
  const topics = levels.flatMap(([, list]) => list);
  // Compares the faults and not a yes or no, so a failure prints what they are.
  expect(topics.filter((topic) => findFaults(topic).length > 0).map(findFaults)).toEqual([]);
  // The list uses the title as a card's key and to look up its drawing, so two alike would clash.
  expect(new Set(topics.map(({ title }) => title)).size).toBe(topics.length);
  for (const [level, list] of levels) {
    expect(list.length).toBeGreaterThan(0);
    // The search groups by the topic's own level and not by the list it stands in, so a topic in
    // the wrong list would show under another heading.
    expect(list.filter((topic) => topic.level !== level)).toEqual([]);
  }
});

// The loader answers with empty lists instead of failing, so the screen needs no special case for
// such a language.
test('a language without a guide has no topics', async () => {
  const { beginnerTopics } = await getGrammarGuideDataForLanguage('en-US_ko-KR');
  expect(beginnerTopics).toEqual([]);
});
