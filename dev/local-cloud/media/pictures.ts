import { drawnThings } from './drawnThings';
import { drawScene, listThings, loadScenes } from './scenes';

type Emoji = {
  hexcode: string;
  label: string;
  tags?: string[];
  group?: number;
  subgroup?: number;
  order?: number;
};
type Entry = {
  icon: string;
  label: string;
  /** Of the label, then of each keyword. */
  words: Set<string>[];
  allWords: Set<string>;
  emoji: Emoji;
};
export type Picture = { id: string; path: string; title: string; width: number; height: number };

const SIZE = 600;
/** Cards cut a banner at its top and foot, the page of a lesson at its sides: the middle stays whole. */
const BANNER_WIDTH = 1480;
const BANNER_MIDDLE = 1060;
const ICON_SIZE = 32;
const SCENE_SIZE = 520;
const KEYWORD_LANGUAGES = ['en', 'de', 'es', 'fr', 'it', 'ja', 'ko', 'nl', 'pt', 'ru', 'zh'];
/** Hands and people of all trades: being one of them says little. */
const PEOPLE_GROUP = 1;
const SIGNS_GROUP = 8;
/** Each has a feeling of its own. */
const FACES_GROUP = 0;
const FLAGS_GROUP = 9;
/** Cigarettes, coffins and amulets: what is left over has nothing in common. */
const MIXED_SUBGROUP = 82;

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
const RELATIVES = 24;
/** One rare word in common, or a few that many share. */
const CLOSE_KIN = 0.15;
const DISTANT_KIN = 0.08;
const VARIANTS = GROUNDS.length * COMPOSITIONS.length;

/** Whoever learns one side must not be offered the other, be it the opposite or only named alike. */
const CONTRADICTIONS = [
  ['thumbs-up', 'thumbs-down'],
  ['hot-face', 'cold-face'],
  ['check-mark check-mark-button check-box-with-check', 'cross-mark cross-mark-button'],
  ['smiling-face-with-halo', 'smiling-face-with-horns angry-face-with-horns'],
  ['locked locked-with-key scene-closed', 'unlocked'],
  ['scene-big', 'mouse mouse-face'],
  ['scene-heavy', 'feather'],
  ['scene-dirty', 't-shirt'],
  ['scene-broken', 'mobile-phone'],
  ['sneezing-face face-with-medical-mask', 'cold-face'],
  ['dog', 'hot-dog'],
  ['ear', 'ear-of-corn'],
  ['mouse', 'computer-mouse'],
  ['soccer-ball', 'rice-ball'],
  ['cat', 'tiger tiger-face leopard'],
  ['glass-full', 'water-closet'],
  ['cut-of-meat', 'person-getting-haircut man-getting-haircut woman-getting-haircut'],
  ['ear scene-hear', 'person-deaf man-deaf woman-deaf'],
  [
    'desktop-computer laptop',
    'printer keyboard computer-mouse trackball computer-disk floppy-disk optical-disk dvd',
  ],
  ['boy man old-man scene-brother scene-husband', 'girl woman old-woman scene-sister scene-wife'],
].map((sides) => sides.map((side) => side.split(' ')));

/** "No bicycles" is no bicycle. */
const FORBIDDING = /^(?:no|non)-|^prohibited$|-off$/;

/** Signs with Japanese writing tell little to whoever can't read it, and too much to others. */
const WRITTEN_SIGN = /^japanese-.*-button$/;

/** For words that no picture is about: things one can hang a thought on. */
const MEMORY_HOOKS =
  'light-bulb thought-balloon puzzle-piece key compass speech-balloon sparkles star magnifying-glass-tilted-left books pencil bell balloon rainbow crystal-ball wrapped-gift hourglass-done telescope kite world-map artist-palette musical-note camera seedling'.split(
    ' ',
  );

const COMMON_WORDS = new Set(
  `a an the to i you he she it its we they one is are am be was been being of in on at and or but my your his her for with
  this that these those do does not no have has will would should could must as by from than then so if when while
  what who how there up out off over down into about after before again only just very too more most much many
  some any all both each other like get go come make take put word thing something somebody person people time way`.split(
    /\s+/,
  ),
);

const ARTICLES = new Set(
  'el la los las un una unos unas der die das den dem ein eine einen le les une des il lo gli i uno de het een o a os as um uma'.split(
    ' ',
  ),
);

const fold = (text: string) =>
  text.normalize('NFKD').replace(/\p{M}/gu, '').normalize('NFC').toLowerCase();
/** Of "can’t" and "it’s" the beginning tells enough. */
const splitWords = (text: string) =>
  fold(text)
    .replace(/(?:n['’]t|['’](?:s|m|re|ve|ll|d))\b/g, '')
    .match(/[\p{L}\p{N}]+/gu) ?? [];
const normalizeHexcode = (code: string) => code.toLowerCase().replace(/-fe0f/g, '');

/** "dogs" and "walking" are about the same things as "dog" and "walk". */
const englishForms = (word: string) => [
  word,
  ...[
    word.replace(/ies$/, 'y'),
    word.replace(/s$/, ''),
    word.replace(/es$/, ''),
    word.replace(/ing$/, ''),
    word.replace(/ing$/, 'e'),
    word.replace(/(.)\1ing$/, '$1'),
    word.replace(/ed$/, ''),
    // What is left of "sing" or "red" is no word.
  ].filter((form) => form.length > 2),
];

// `require` keeps ten megabytes of drawings out of the type checker.
const icons: Record<string, { body: string }> =
  require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const iconNames: Record<string, string> = require('@iconify-json/fluent-emoji-flat/chars.json');

const scenes = loadScenes();
const SCENE = 'scene-';
const findScene = (name: string) =>
  name.startsWith(SCENE) ? scenes.get(name.slice(SCENE.length)) : undefined;

const findThing = (name: string) =>
  Object.hasOwn(icons, name)
    ? icons[name]!.body
    : Object.hasOwn(drawnThings, name)
      ? drawnThings[name]
      : undefined;

export const hasPicture = (name: string) => (findScene(name) ?? findThing(name)) !== undefined;

/** An icon, a thing of our own or a scene within a square of 32; `undefined` for other names. */
const drawSubject = (name: string): string | undefined => {
  const scene = findScene(name);
  if (!scene) return findThing(name);
  return drawScene(scene, (thing) => {
    const drawn = findThing(thing);
    if (!drawn) throw new Error(`The scene "${name}" shows an unknown "${thing}".`);
    return drawn;
  });
};

const loadEntries = (language: string): Entry[] => {
  const names = new Map(
    Object.entries(iconNames).map(([code, name]) => [normalizeHexcode(code), name]),
  );
  const emojis: Emoji[] = require(`emojibase-data/${language}/data.json`);
  return emojis.flatMap((emoji) => {
    const icon = names.get(normalizeHexcode(emoji.hexcode));
    if (!icon || !icons[icon] || emoji.group === undefined) return [];
    if (WRITTEN_SIGN.test(icon)) return [];
    const { label, tags = [] } = emoji;
    const words = [label, ...tags].map((text) => new Set(splitWords(text)));
    const allWords = new Set(words.flatMap((each) => [...each]));
    return [{ icon, label, emoji, words, allWords }];
  });
};

/** 0 when the entry has nothing to do with the word. */
const rate = ({ words, label, emoji }: Entry, forms: readonly string[]) => {
  const [word = ''] = forms;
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

/** A "new button" is new, but a "new moon" is a moon, and a "house with garden" a house. */
const isNamedAfter = ({ label }: Entry, forms: readonly string[]) => {
  const [thing = ''] = fold(label).split(/ (?:with|of|in|on|for|behind|to) |[:,]/);
  const plain = thing.replace(/(.) (?:face|button|sign|symbol)$/, '$1');
  const last = splitWords(plain).at(-1) ?? '';
  return forms.some((form) => form === last || form === plain);
};

/** Rates how much things have to do with each other: rare words in common tell most. */
const createKinship = (all: readonly Entry[]) => {
  const frequency = new Map<string, number>();
  for (const word of all.flatMap((entry) => [...entry.allWords])) {
    frequency.set(word, (frequency.get(word) ?? 0) + 1);
  }
  return (things: readonly Entry[]) => {
    const theirs = new Set(things.flatMap((thing) => [...thing.allWords]));
    const groups = new Set(things.map(({ emoji }) => emoji.subgroup));
    groups.delete(MIXED_SUBGROUP);
    return (entry: Entry, except: readonly string[]) => {
      const common = [...entry.allWords].filter(
        (word) => theirs.has(word) && !except.includes(word) && !COMMON_WORDS.has(word),
      );
      const isSameGroup = entry.emoji.group !== PEOPLE_GROUP && groups.has(entry.emoji.subgroup);
      // A rock singer and a climber have one word in common, by chance.
      if (common.length < 2 && !isSameGroup) return 0;
      const shared = common.reduce((sum, word) => sum + 1 / frequency.get(word)!, 0);
      return shared + (isSameGroup ? 0.1 : 0);
    };
  };
};

/** Two of a kind are different things: a cat is no dog. All people and hands are one kind. */
const getKind = ({ emoji: { group, subgroup } }: Entry) =>
  group === PEOPLE_GROUP ? 'people' : subgroup;

const hash = (text: string) => {
  let value = 7;
  for (const character of text) value = (value * 31 + character.codePointAt(0)!) % 1_000_003;
  return value;
};

type Subject = { icon: string; label: string };

/** Tells what would teach something else beside the chief picture, or beside what is in it. */
const createContradiction = (chief: string, shown: readonly Entry[]) => {
  const isOnASide = CONTRADICTIONS.some((sides) => sides.flat().includes(chief));
  const names = isOnASide ? [chief] : shown.map(({ icon }) => icon);
  const opposites = CONTRADICTIONS.flatMap((sides) => {
    const others = sides.filter((side) => !side.some((icon) => names.includes(icon)));
    return others.length === 1 ? others.flat() : [];
  });
  return ({ icon }: Subject) =>
    icon !== chief && (opposites.includes(icon) || FORBIDDING.test(icon));
};

const findHooks = (entries: readonly Entry[]): Subject[] =>
  MEMORY_HOOKS.flatMap((icon) => entries.find((entry) => entry.icon === icon) ?? []);

const findScenesWith = (thing: string): Subject[] =>
  [...scenes].flatMap(([name, scene]) =>
    // Coffee "without" something is crossed out in part.
    listThings(scene).includes(thing) && !scene.things.some((each) => each.startsWith('!'))
      ? { icon: SCENE + name, label: name }
      : [],
  );

type Keywords = { entries: Entry[]; rateKinship: ReturnType<typeof createKinship> };

const loadKeywords = (language: string): Keywords => {
  const entries = loadEntries(language);
  return { entries, rateKinship: createKinship(entries) };
};

export class Pictures {
  private readonly keywords = new Map<string, Keywords>();

  /** Loads English ahead: nobody shall wait for the first search. */
  prepare() {
    this.keywordsOf('en');
  }

  private keywordsOf(language: string) {
    const short = language.slice(0, 2);
    const known = KEYWORD_LANGUAGES.includes(short) ? short : 'en';
    const keywords = this.keywords.get(known) ?? loadKeywords(known);
    this.keywords.set(known, keywords);
    return keywords;
  }

  /**
   * Pictures for any text, best first, no two alike on all pages together: what the text names,
   * then new views of that, then its relatives. `firstId` names one that is known to fit; what is
   * in that scene follows it. Nothing for an unknown text in another language than English: its
   * translation may have more. Brackets tell senses apart, as in "light (not heavy)": what is only
   * named like that, such as a traffic light, may show another.
   */
  search(
    meaning: string,
    { language = 'en-US', limit = 18, page = 1, firstId = '' } = {},
  ): Picture[] {
    const [text = '', hint] = meaning.split(' (');
    const [first = '', firstVariant] = firstId.split('.');
    const own = this.rank(text, language);
    const { entries, rateKinship } = this.keywordsOf(own.length ? language : 'en');
    const matches = own.length ? own : this.rank(text, 'en');
    if (!first && !matches.length && !language.startsWith('en')) return [];

    const shown = this.findShown(first, entries);
    const subgroups = shown.map(({ emoji }) => emoji.subgroup);
    const likely = hint
      ? matches.filter(({ emoji }) => subgroups.includes(emoji.subgroup))
      : matches;
    const fitting = first ? this.findFitting(text, likely, rateKinship(shown)) : matches;
    // A 5 is also in "fifty", and red in a traffic light.
    const isSign = shown.some(({ emoji }) => emoji.group === SIGNS_GROUP);
    const known = [...new Set([...shown, ...fitting])];
    const contradicts = createContradiction(first || (matches[0]?.icon ?? ''), shown);
    const named: Subject[] = [
      ...(first ? [{ icon: first, label: shown[0]?.icon === first ? shown[0].label : text }] : []),
      ...known.filter(({ icon }) => icon !== first),
    ];
    const inOrder = [
      ...named,
      ...(named.length < SECOND_VIEWS ? named : []),
      ...(named.length
        ? this.findRelatives(text, known, { entries, rateKinship })
        : findHooks(entries)),
      // A table is also under the cat.
      ...(isSign ? [] : findScenesWith(first)),
    ].filter((subject) => !contradicts(subject));

    const seed = hash(fold(text));
    const nextVariants = new Map(firstVariant ? [[first, Number(firstVariant)]] : []);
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

  /** A thing itself, or what is in a scene, without its arrows and signs. */
  private findShown(name: string, entries: readonly Entry[]) {
    const scene = findScene(name);
    const names = scene ? listThings(scene) : [name];
    return [...new Set(names)].flatMap(
      (icon) =>
        entries.find(
          (entry) => entry.icon === icon && (!scene || entry.emoji.group !== SIGNS_GROUP),
        ) ?? [],
    );
  }

  /** Keywords alone are loose: with "father" comes Santa Claus, who is no relative of a man and a baby. */
  private findFitting(
    text: string,
    matches: readonly Entry[],
    rateKinship: (entry: Entry, except: readonly string[]) => number,
  ) {
    const words = splitWords(text);
    const forms = words.flatMap(englishForms);
    return matches.filter(
      (entry) => isNamedAfter(entry, forms) || rateKinship(entry, forms) >= CLOSE_KIN,
    );
  }

  private findRelatives(
    text: string,
    things: readonly Entry[],
    { entries, rateKinship }: Keywords,
  ): Subject[] {
    const rateOne = rateKinship(things.slice(0, SECOND_VIEWS));
    const forms = splitWords(text).flatMap(englishForms);
    const kinds = new Set(things.map(getKind));
    const isThing = ({ emoji: { group } }: Entry) => group !== SIGNS_GROUP && group !== FACES_GROUP;
    const telling = forms.filter((form) => !COMMON_WORDS.has(form));
    return entries
      .filter((entry) => !things.includes(entry))
      .map((entry) => ({
        entry,
        // A croissant is bread, too; a cake is only of its kind.
        isNamed: telling.some((form) => entry.allWords.has(form)),
        kinship: rateOne(entry, forms),
      }))
      .filter(({ entry, isNamed }) => (kinds.has(getKind(entry)) ? isNamed : isThing(entry)))
      .filter(({ isNamed, kinship }) => kinship >= (isNamed ? DISTANT_KIN : CLOSE_KIN))
      .sort(
        (left, right) =>
          Number(right.isNamed) - Number(left.isNamed) || right.kinship - left.kinship,
      )
      .slice(0, RELATIVES)
      .map(({ entry }) => entry);
  }

  private rank(text: string, language: string) {
    const isEnglish = language.startsWith('en');
    const given = splitWords(text);
    const common = isEnglish ? COMMON_WORDS : ARTICLES;
    const telling = given.filter((word) => !common.has(word));
    // "Like this" names nothing, "up" alone does.
    const words = telling.length || given.length > 1 ? telling : given;
    const forms = words.map((word) => (isEnglish ? englishForms(word) : [word]));
    const rated = this.keywordsOf(language)
      .entries.map((entry) => ({
        entry,
        score: forms.reduce((sum, each) => sum + rate(entry, each), 0),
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
    const subject = variant < VARIANTS ? drawSubject(icon) : undefined;
    if (!subject) return undefined;
    const [light, dark] = GROUNDS[variant % GROUNDS.length]!;
    const { circle, copies } = COMPOSITIONS[Math.floor(variant / GROUNDS.length)]!;
    const isScene = findScene(icon) !== undefined;
    const places = isScene && copies.length > 1 ? COMPOSITIONS[0].copies : copies;
    const [x, y, radius] = circle;
    const drawn = places.map((copy) => {
      // What is composed of small things needs more room.
      const size = isScene ? Math.min(SCENE_SIZE, copy.size * 1.3) : copy.size;
      const scale = size / ICON_SIZE;
      const move = `translate(${copy.x} ${copy.y}) rotate(${copy.turn}) scale(${scale})`;
      return `<g transform="${move} translate(-16 -16)">${subject}</g>`;
    });
    const circleOnGround = `<circle cx="${x}" cy="${y}" r="${radius}" fill="${dark}" opacity=".55"/>`;
    return frame(SIZE, light, [circleOnGround, ...drawn]);
  }

  /** A wide picture of a few things side by side; `undefined` when one of them is unknown. */
  drawBanner(names: readonly string[]) {
    const subjects = names.flatMap((name) => drawSubject(name) ?? []);
    if (names.length > 4 || subjects.length < names.length) return undefined;
    const seed = names.join('').length;
    const [light, dark] = GROUNDS[seed % GROUNDS.length]!;
    const step = BANNER_MIDDLE / names.length;
    const drawn = subjects.map((subject, index) => {
      const x = (BANNER_WIDTH - BANNER_MIDDLE) / 2 + step * (index + 0.5);
      const y = SIZE / 2 + (index % 2 ? -20 : 20);
      return [
        `<circle cx="${x}" cy="${y}" r="${Math.min(170, step / 2)}" fill="${dark}" opacity=".55"/>`,
        `<g transform="translate(${x} ${y}) scale(8) translate(-16 -16)">${subject}</g>`,
      ].join('');
    });
    return frame(BANNER_WIDTH, light, drawn);
  }
}
