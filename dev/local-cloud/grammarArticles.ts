/*
 * Sorts a fixed list of blog articles by language pair, with links that begin with the given
 * origin. An article for several languages appears under each of them, in the order of the list.
 */
import type { LanguagePairCode } from '@tavrel/models';

const articles: { post: string; title: string; subtitle: string; date: string; pairs: string }[] = [
  {
    post: 'why-words-have-a-gender',
    title: 'Why Words Have a Gender',
    subtitle: 'And how to learn it without a list',
    date: '2024-02-05',
    pairs: 'es-MX es-ES fr-FR it-IT pt-BR de-DE nl-NL',
  },
  {
    post: 'small-words-without-a-translation',
    title: 'Small Words Without a Translation',
    subtitle: 'Don’t ask what they mean, ask what they do',
    date: '2024-02-19',
    pairs: 'ja-JP ko-KR zh-CN',
  },
  {
    post: 'learn-endings-in-sentences',
    title: 'Learn Endings in Sentences, Not in Tables',
    subtitle: 'Why forms stay longer when they come with a face',
    date: '2024-03-04',
    pairs: 'es-MX es-ES fr-FR it-IT pt-BR de-DE nl-NL ru-RU he-IL ja-JP ko-KR',
  },
];

/** What the site has on grammar, by the language pairs that it is for. */
export const createGrammarArticles = (origin: string) => {
  // A pair without articles gets no key, so callers must expect undefined.
  const byPair: Partial<Record<LanguagePairCode, { id: string; link: string; title: string }[]>> =
    {};
  for (const { pairs, post, ...article } of articles) {
    // "es-MX" stands in the first and the third article, so en-US_es-MX ends up with two entries,
    // while en-US_ru-RU gets one.
    for (const language of pairs.split(' ')) {
      const pair = `en-US_${language}` as LanguagePairCode;
      byPair[pair] = [
        ...(byPair[pair] ?? []),
        { id: post, link: `${origin}/blog/${post}`, ...article },
      ];
    }
  }
  return byPair;
};
