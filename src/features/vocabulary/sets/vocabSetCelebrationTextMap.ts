const MILESTONES = {
  1: 'strongStart',
  9: '10%',
  23: '25%',
  45: '50%',
  67: '75%',
  81: '90%',
  88: '1setLeft',
  89: '100%',
} as const;
const PRAISES = ['title1', 'title2', 'title3', 'title4'] as const;

export const LAST_VOCAB_SET = 89;

type CelebrationTextId = (typeof MILESTONES)[keyof typeof MILESTONES] | (typeof PRAISES)[number];

/** Which texts celebrate the end of a set: its own at a milestone, else four in turn. */
export const vocabSetCelebrationTextMap = (() => {
  const texts: Record<number, CelebrationTextId> = { ...MILESTONES };
  let praised = 0;
  for (let set = 1; set <= LAST_VOCAB_SET; set += 1) {
    if (texts[set]) continue;
    texts[set] = PRAISES[praised % PRAISES.length]!;
    praised += 1;
  }
  return texts;
})();
