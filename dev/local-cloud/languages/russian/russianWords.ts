import { toCardinal, toOrdinal } from 'n2words/ru-RU';

const CASES = ['genitive', 'dative', 'instrumental', 'prepositional'] as const;
export type Case = (typeof CASES)[number];

/** How the words of numbers change, in the order of `CASES`. */
const DECLENSION: readonly [RegExp, ...string[]][] = [
  [/^од(?:ин|но)$/, 'одного', 'одному', 'одним', 'одном'],
  [/^одн[ау]$/, 'одной', 'одной', 'одной', 'одной'],
  [/^дв[ае]$/, 'двух', 'двум', 'двумя', 'двух'],
  [/^три$/, 'трёх', 'трём', 'тремя', 'трёх'],
  [/^четыре$/, 'четырёх', 'четырём', 'четырьмя', 'четырёх'],
  [/^сорок$/, 'сорока', 'сорока', 'сорока', 'сорока'],
  [/^(ст|девяност)о$/, '$1а', '$1а', '$1а', '$1а'],
  [/^двести$/, 'двухсот', 'двумстам', 'двумястами', 'двухстах'],
  [/^(тр|четыр)[ие]ста$/, '$1ёхсот', '$1ёмстам', '$1емястами', '$1ёхстах'],
  [/^восемь(|десят)$/, 'восьми$1и', 'восьми$1и', 'восемью$1ью', 'восьми$1и'],
  [/^восемьсот$/, 'восьмисот', 'восьмистам', 'восемьюстами', 'восьмистах'],
  [/^(.+)ьсот$/, '$1исот', '$1истам', '$1ьюстами', '$1истах'],
  [/^(.+)ь(|десят)$/, '$1и$2и', '$1и$2и', '$1ью$2ью', '$1и$2и'],
  [/^тысяча$/, 'тысячи', 'тысяче', 'тысячей', 'тысяче'],
  [/^тысячи?$/, 'тысяч', 'тысячам', 'тысячами', 'тысячах'],
  [/^миллион$/, 'миллиона', 'миллиону', 'миллионом', 'миллионе'],
  [/^миллион(?:а|ов)$/, 'миллионов', 'миллионам', 'миллионами', 'миллионах'],
];

const decline = (word: string, asked: Case) => {
  const row = DECLENSION.find(([pattern]) => pattern.test(word));
  if (!row) return word;
  // Only tens have two endings.
  return word.replace(row[0], row[CASES.indexOf(asked) + 1] as string).replace(/(и|ью)\1$/, '$1');
};

/** Nobody says the "one" of a thousand. */
const dropOne = (words: string) => words.replace(/^одна (?=тысяч)/, '');

/** How a number agrees with what it counts: the form that "one" takes, and the case. */
export type Agreement = { one?: 'один' | 'одна' | 'одну' | 'одно'; asked?: Case };

/** "Пять". Zeros at the beginning are said one by one, as are the first digits of an endless number. */
export const count = (digits: string, { one = 'один', asked }: Agreement = {}): string => {
  if (/^0.|.{16}/.test(digits))
    return `${count(digits[0]!)} ${count(digits.slice(1), { one, asked })}`;
  const words = dropOne(toCardinal(digits)).replace(/один$/, one);
  const agreed = /одн[ау]/.test(one) ? words.replace(/два$/, 'две') : words;
  return asked
    ? agreed
        .split(' ')
        .map((word) => decline(word, asked))
        .join(' ')
    : agreed;
};

/** The endings of "пятый", and those of "третий". */
const ENDINGS = {
  ый: 'ий',
  ое: 'ье',
  ого: 'ьего',
  ому: 'ьему',
  ым: 'ьим',
  ом: 'ьем',
  ая: 'ья',
  ой: 'ьей',
  ую: 'ью',
  ые: 'ьи',
  ых: 'ьих',
};
export type Ending = keyof typeof ENDINGS;

/** "Пятый", "пятого". */
export const order = (digits: string, ending: Ending): string => {
  const words = Number(digits) ? dropOne(toOrdinal(Number(digits))) : 'нулевой';
  if (ending === 'ый') return words;
  return words.replace(/..$/, words.endsWith('третий') ? ENDINGS[ending] : ending);
};

/** Of "час часа часов часам", the form that a number wants. */
export const countThings = (digits: string, things: string, asked?: Case) => {
  const [one = '', few = '', many = '', dative = ''] = things.split(' ');
  const words = count(digits, { one: one.endsWith('а') ? 'одна' : 'один', asked });
  const isTeen = /1\d$/.test(digits);
  const isOne = /1$/.test(digits) && !isTeen;
  const isFew = /[2-4]$/.test(digits) && !isTeen;
  const forms: Record<Case, string> = {
    genitive: isOne ? few : many,
    dative,
    instrumental: `${dative}и`,
    prepositional: dative.replace(/м$/, 'х'),
  };
  return `${words} ${asked ? forms[asked] : isOne ? one : isFew ? few : many}`;
};
