type Emoji = {
  hexcode: string;
  label: string;
  tags?: string[];
  group?: number;
  subgroup?: number;
  order?: number;
};
type Entry = { icon: string; label: string; words: Set<string>[]; emoji: Emoji };
export type Picture = { id: string; path: string; title: string; width: number; height: number };

const SIZE = 600;
/** Cards cut a banner at its top and foot, the page of a lesson at its sides: the middle stays whole. */
const BANNER_WIDTH = 1480;
const BANNER_MIDDLE = 1060;
const ICON_SIZE = 32;
const KEYWORD_LANGUAGES = ['en', 'de', 'es', 'fr', 'it', 'ja', 'ko', 'nl', 'pt', 'ru', 'zh'];
const FLAGS_GROUP = 9;

const frame = (width: number, ground: string, content: readonly string[]) =>
  [
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${SIZE}" viewBox="0 0 ${width} ${SIZE}">`,
    '<!-- Icon: Fluent Emoji, Copyright (c) Microsoft Corporation, MIT License, /media/pictures/LICENSE.txt -->',
    `<rect width="${width}" height="${SIZE}" fill="${ground}"/>`,
    ...content,
    '</svg>',
  ].join('');

const GROUNDS = [
  ['#DDF5E5', '#B9EBCB'],
  ['#FFF0D2', '#FFDFA3'],
  ['#DCEEFF', '#B5D9FB'],
  ['#FFE3E0', '#FFC7C1'],
  ['#EBE4FF', '#D3C6FB'],
  ['#D9F4F2', '#AEE5E1'],
  ['#FFE6F1', '#FFCBE1'],
  ['#EFF3D6', '#DDE6AC'],
] as const;

const place = (x: number, y: number, size: number, turn = 0) => ({ x, y, size, turn });
const COMPOSITIONS = [
  { circle: [300, 300, 235], copies: [place(300, 300, 370)] },
  { circle: [400, 210, 200], copies: [place(290, 320, 400, -9)] },
  { circle: [180, 420, 210], copies: [place(360, 235, 270, 8), place(205, 405, 230, -8)] },
  { circle: [300, 620, 330], copies: [place(300, 330, 500)] },
] as const;
/** With fewer pictures than this, another view of them helps more than their relatives. */
const SECOND_VIEWS = 7;
const VARIANTS = GROUNDS.length * COMPOSITIONS.length;

/** For words that no picture is about: things one can hang a thought on. */
const MEMORY_HOOKS =
  'light-bulb thought-balloon puzzle-piece key compass speech-balloon sparkles star magnifying-glass-tilted-left books pencil bell balloon rainbow crystal-ball wrapped-gift hourglass-done telescope kite world-map artist-palette musical-note camera seedling'.split(
    ' ',
  );

const COMMON_WORDS = new Set(
  'a an the to i you he she it we they is are am be was of in on at and or my your his her for with this that do does not have has'.split(
    ' ',
  ),
);

const ARTICLES = new Set(
  'el la los las un una unos unas der die das den dem ein eine einen le les une des il lo gli i uno de het een o a os as um uma'.split(
    ' ',
  ),
);

const fold = (text: string) =>
  text.normalize('NFKD').replace(/\p{M}/gu, '').normalize('NFC').toLowerCase();
const splitWords = (text: string) => fold(text).match(/[\p{L}\p{N}]+/gu) ?? [];
const normalizeHexcode = (code: string) => code.toLowerCase().replace(/-fe0f/g, '');

/** "dogs" and "walking" are about the same things as "dog" and "walk". */
const englishForms = (word: string) => [
  word,
  word.replace(/ies$/, 'y'),
  word.replace(/s$/, ''),
  word.replace(/es$/, ''),
  word.replace(/ing$/, ''),
  word.replace(/ing$/, 'e'),
  word.replace(/(.)\1ing$/, '$1'),
  word.replace(/ed$/, ''),
];

// `require` keeps ten megabytes of drawings out of the type checker.
const drawings: Record<string, { body: string }> =
  require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const iconNames: Record<string, string> = require('@iconify-json/fluent-emoji-flat/chars.json');

const loadEntries = (language: string): Entry[] => {
  const names = new Map(
    Object.entries(iconNames).map(([code, name]) => [normalizeHexcode(code), name]),
  );
  const emojis: Emoji[] = require(`emojibase-data/${language}/data.json`);
  return emojis.flatMap((emoji) => {
    const icon = names.get(normalizeHexcode(emoji.hexcode));
    if (!icon || !drawings[icon] || emoji.group === undefined) return [];
    const { label, tags = [] } = emoji;
    return [
      { icon, label, emoji, words: [label, ...tags].map((text) => new Set(splitWords(text))) },
    ];
  });
};

/** 0 when the entry has nothing to do with the word. */
const rate = ({ words, label, emoji }: Entry, word: string, isEnglish: boolean) => {
  const forms = isEnglish ? englishForms(word) : [word];
  const [labelWords, ...tagWords] = words;
  let score = 0;
  if (forms.includes(fold(label))) score = 12;
  else if (forms.some((form) => labelWords!.has(form)))
    score = 8 - Math.min(3, labelWords!.size - 1);
  else if (tagWords.some((tag) => tag.size === 1 && forms.some((form) => tag.has(form)))) score = 4;
  else if (tagWords.some((tag) => forms.some((form) => tag.has(form)))) score = 2;
  else if (/[\u3040-\u30ff\u3400-\u9fff]/.test(word) && fold(label).includes(word)) score = 5;
  return score && emoji.group === FLAGS_GROUP ? score - 1.5 : score;
};

const hash = (text: string) => {
  let value = 7;
  for (const character of text) value = (value * 31 + character.codePointAt(0)!) % 1_000_003;
  return value;
};

export class Pictures {
  private readonly entries = new Map<string, Entry[]>();

  private entriesOf(language: string) {
    const short = language.slice(0, 2);
    const known = KEYWORD_LANGUAGES.includes(short) ? short : 'en';
    const entries = this.entries.get(known) ?? loadEntries(known);
    this.entries.set(known, entries);
    return entries;
  }

  /**
   * Pictures for any text, best first, no two alike on all pages together: what the text names,
   * then its relatives, then new views of the best ones. `first` names one that is known to fit.
   * Nothing for an unknown text in another language than English: its translation may have more.
   */
  search(text: string, { language = 'en-US', limit = 18, page = 1, first = '' } = {}): Picture[] {
    const own = this.rank(text, language);
    const entries = this.entriesOf(own.length ? language : 'en');
    const isFirst = ({ icon }: Entry) => icon === first;
    const named = [
      ...entries.filter(isFirst),
      ...(own.length ? own : this.rank(text, 'en')).filter((entry) => !isFirst(entry)),
    ];
    const [best] = named;
    if (!best && !language.startsWith('en')) return [];
    const relatives = best
      ? entries.filter(({ emoji }) => emoji.subgroup === best.emoji.subgroup)
      : MEMORY_HOOKS.flatMap((icon) => entries.find((entry) => entry.icon === icon) ?? []);
    const secondViews = named.length < SECOND_VIEWS ? named : [];
    const inOrder = [
      ...named,
      ...secondViews,
      ...relatives.filter((each) => !named.includes(each)),
    ];

    const seed = hash(fold(text));
    const nextVariants = new Map<string, number>();
    const pictures: Picture[] = [];
    const end = page * limit;
    for (let round = 0; round < VARIANTS && pictures.length < end; round++) {
      for (const [index, { icon, label }] of inOrder.entries()) {
        // The best picture comes first, plain and large.
        const composition = index === 0 ? 0 : index % COMPOSITIONS.length;
        const ground = (seed + index * 3) % GROUNDS.length;
        const variant = nextVariants.get(icon) ?? composition * GROUNDS.length + ground;
        // An odd step goes through all variants before one returns.
        nextVariants.set(icon, (variant + 11) % VARIANTS);
        pictures.push(this.describe(icon, variant, label));
      }
    }
    const distinct = [...new Map(pictures.map((picture) => [picture.id, picture])).values()];
    return distinct.slice(end - limit, end);
  }

  private rank(text: string, language: string) {
    const isEnglish = language.startsWith('en');
    const given = splitWords(text);
    const common = isEnglish ? COMMON_WORDS : ARTICLES;
    const telling = given.filter((word) => !common.has(word));
    const words = telling.length ? telling : given;
    const rated = this.entriesOf(language)
      .map((entry) => ({
        entry,
        score: words.reduce((sum, word) => sum + rate(entry, word, isEnglish), 0),
      }))
      .filter(({ score }) => score > 0);
    // What has relatives among the matches is the likelier meaning: a dog, not its bone.
    const kin = new Map<number | undefined, number>();
    for (const { entry } of rated) {
      kin.set(entry.emoji.subgroup, (kin.get(entry.emoji.subgroup) ?? 0) + 1);
    }
    const weigh = ({ entry, score }: (typeof rated)[number]) =>
      score + Math.min(1, 0.2 * kin.get(entry.emoji.subgroup)!);
    return rated.sort((left, right) => weigh(right) - weigh(left)).map(({ entry }) => entry);
  }

  private describe(icon: string, variant: number, title: string): Picture {
    const id = `${icon}.${variant}`;
    return { id, path: `/media/pictures/${id}.svg`, title, width: SIZE, height: SIZE };
  }

  /** `undefined` for an id that no search gives. */
  draw(id: string) {
    const match = /^([\w-]+)\.(\d+)$/.exec(id);
    const icon = match?.[1] ?? '';
    const variant = Number(match?.[2]);
    if (!Object.hasOwn(drawings, icon) || !(variant < VARIANTS)) return undefined;
    const [light, dark] = GROUNDS[variant % GROUNDS.length]!;
    const { circle, copies } = COMPOSITIONS[Math.floor(variant / GROUNDS.length)]!;
    const [x, y, radius] = circle;
    const drawn = copies.map((copy) => {
      const scale = copy.size / ICON_SIZE;
      const move = `translate(${copy.x} ${copy.y}) rotate(${copy.turn}) scale(${scale})`;
      return `<g transform="${move} translate(-16 -16)">${drawings[icon]!.body}</g>`;
    });
    const circleOnGround = `<circle cx="${x}" cy="${y}" r="${radius}" fill="${dark}" opacity=".55"/>`;
    return frame(SIZE, light, [circleOnGround, ...drawn]);
  }

  /** A wide picture of a few things side by side; `undefined` when one of them is unknown. */
  drawBanner(icons: readonly string[]) {
    if (icons.length > 4 || icons.some((icon) => !Object.hasOwn(drawings, icon))) return undefined;
    const seed = icons.join('').length;
    const [light, dark] = GROUNDS[seed % GROUNDS.length]!;
    const step = BANNER_MIDDLE / icons.length;
    const drawn = icons.map((icon, index) => {
      const x = (BANNER_WIDTH - BANNER_MIDDLE) / 2 + step * (index + 0.5);
      const y = SIZE / 2 + (index % 2 ? -20 : 20);
      return [
        `<circle cx="${x}" cy="${y}" r="${Math.min(170, step / 2)}" fill="${dark}" opacity=".55"/>`,
        `<g transform="translate(${x} ${y}) scale(8) translate(-16 -16)">${drawings[icon]!.body}</g>`,
      ].join('');
    });
    return frame(BANNER_WIDTH, light, drawn);
  }
}
