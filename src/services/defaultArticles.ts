/*
 * Holds the built-in list of blog articles, each with a title, a teaser and an address under the
 * site's own URL. The addresses are put together once, when the module loads.
 */
import { buildSettings } from '#/platform/buildSettings';

/**
 * The slug goes in unescaped, so it must already suit a URL: 'train-your-ears-first' gives the
 * site address followed by /blog/train-your-ears-first.
 */
const post = (slug: string) => `${buildSettings.SITE_URL}/blog/${slug}`;

/** Shown until the cloud sends a list of its own. */
export const defaultArticles = [
  {
    title: 'Why You Forget Words, and What to Do About It',
    description:
      'You learned it on Monday, and by Thursday it was gone. That is not a bad memory: it is how every memory works. A word stays when you meet it again just before it slips away ...',
    url: post('why-you-forget-words'),
  },
  {
    title: 'Train Your Ears Before Your Tongue',
    description:
      'Many sounds of a new language seem alike at first, because your ears have never needed to tell them apart. A few minutes a day with pairs of similar words change that sooner than you think ...',
    url: post('train-your-ears-first'),
  },
  {
    title: 'Leave Translation Behind',
    description:
      'Say "dog" and you see a dog, not a definition. Words of your new language can work the same way: tie them to a picture and to a memory of your own, and let go of the English in between ...',
    url: post('leave-translation-behind'),
  },
];
