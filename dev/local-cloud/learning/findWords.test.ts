import type { LanguagePairCode } from '@tavrel/models';
import { findWords } from './findWords';

const find = (text: string, side: 'known' | 'learn', isExact?: boolean) =>
  findWords('en-US_es-MX', { text, side, isExact }).map(({ learn }) => learn);

test('a word is found in both languages, in any form, and what is written just so comes first', () => {
  const cases: [string[], string[]][] = [
    [find('DOG', 'known', true), ['perro']],
    [find('dogs', 'known', true), ['perro']],
    [find(' Perros', 'learn', true), ['perro']],
    [find('el perro', 'learn', true), ['perro']],
    [find('buy', 'known', true), ['comprar']],
    [find('compra', 'learn', true), ['comprar']],
    [find('to eat', 'known', true), ['comer']],
    [find('light', 'known', true), ['ligero', 'luz', 'claro']],
    [find('houses', 'known', true), ['casa']],
    [find('difficult', 'known', true), ['difícil']],
    [find('make', 'known', true), ['hacer', 'preparar']],
    // Accents come and go where pronouns are written on to a verb.
    [find('déjame', 'learn', true), ['dejar']],
    [find('bebo', 'learn', true), ['beber']],
    [find('arbol', 'learn', true), ['árbol']],
    [find('perro', 'known', true), []],
    [find(' ', 'learn'), []],
  ];
  for (const [found, expected] of cases) expect(found).toEqual(expected);
  const many = find('ca', 'learn');
  expect(many).toEqual(expect.arrayContaining(['casa', 'caballo']));
  expect(find('mano', 'learn')[0]).toBe('mano');
});

test('Japanese is found as it is heard, in kana or in Latin letters', () => {
  const cases = [
    ['たべます', '食べる'],
    ['tabemashita', '食べる'],
    ['ぱん', 'パン'],
    ['pan', 'パン'],
    ['ko-hi-', 'コーヒー'],
    ['gakkou', '学校'],
    ['ryokou', '旅行'],
    ['shashin', '写真'],
    ['konnichiha', 'こんにちは'],
    ['konnichiwa', 'こんにちは'],
    ['youfuku', '服'],
  ];
  for (const [text, learn] of cases) {
    const [found] = findWords('en-US_ja-JP', { text: text!, side: 'learn' });
    expect([text, found?.learn]).toEqual([text, learn]);
  }
  expect(findWords('en-US_ja-JP', { text: 'thing', side: 'learn' })).toEqual([]);
});

test.each<[LanguagePairCode, string, string]>([
  ['en-US_ru-RU', 'ребенка', 'ребёнок'],
  ['en-US_ru-RU', 'пошел', 'идти'],
  ['en-US_ru-RU', 'зеленые', 'зелёный'],
  // It is a synonym of "больше", too, which is the more frequent word.
  ['en-US_ru-RU', 'еще', 'ещё'],
  ['en-US_fr-FR', 'etes', 'être'],
  ['en-US_fr-FR', 'soeur', 'sœur'],
  ['en-US_fr-FR', "aujourd'hui", 'aujourd’hui'],
  // Pronouns are written on to verbs, articles and others on to what follows.
  ['en-US_it-IT', 'dammelo', 'dare'],
  ['en-US_it-IT', "c'erano", 'c’è'],
  ['en-US_it-IT', "l'hai", 'avere'],
  ['en-US_it-IT', 'nell’acqua', 'acqua'],
  // Also "east", "règle", and the words that others are joined to.
  ['en-US_fr-FR', 'est', 'être'],
  ['en-US_fr-FR', 'réglé', 'régler'],
  ['en-US_fr-FR', "j'habite", 'habiter'],
  ['en-US_fr-FR', 'dis-moi', 'dire'],
  // Also an imperative of "ser", and what is left of "opstaan" when "op" stands apart.
  ['en-US_es-MX', 'sé', 'saber'],
  ['en-US_nl-NL', 'sta', 'staan'],
  // The dictionary has them with "the" alone.
  ['en-US_es-MX', 'una casa', 'casa'],
  ['en-US_de-DE', 'einen Hund', 'Hund'],
  // A synonym of "어머니", which is "mother".
  ['en-US_ko-KR', '엄마가', '엄마'],
  // Pronouns are joined to all forms, and to the infinitive without its last letter.
  ['en-US_pt-BR', 'fazê-lo', 'fazer'],
  ['en-US_pt-BR', 'ajude-me', 'ajudar'],
  ['en-US_zh-CN', 'ni hao', '你好'],
  ['en-US_zh-CN', 'nǐ hǎo', '你好'],
  ['en-US_zh-CN', 'nver', '女儿'],
  // Endings after endings.
  ['en-US_ko-KR', '마셨을까요', '마시다'],
  ['en-US_ko-KR', '추우시죠', '춥다'],
  ['en-US_ko-KR', '할수있어요', '할 수 있다'],
  ['en-US_ja-JP', '食べちゃった', '食べる'],
  ['en-US_ja-JP', '来なければなりません', '来る'],
  ['en-US_ja-JP', 'かっこよかった', 'かっこいい'],
  ['en-US_ja-JP', '正確', '正確な'],
])('%s: "%s", as it is typed, finds %s', (pair, text, learn) => {
  expect(findWords(pair, { text, side: 'learn', isExact: true })[0]?.learn).toBe(learn);
});

// Of "look" and "look!", "help" and "help!", each is a word of its own.
test.each<[LanguagePairCode, 'known' | 'learn', string, string]>([
  ['en-US_it-IT', 'known', 'how are you', 'come stai'],
  ['en-US_it-IT', 'known', 'Hello!', 'ciao'],
  ['en-US_it-IT', 'known', 'mother in law', 'suocera'],
  ['en-US_ja-JP', 'known', 'look', '見る'],
  ['en-US_ja-JP', 'known', 'look!', 'ほら'],
  ['en-US_es-MX', 'learn', '¿Perros?', 'perro'],
  ['en-US_fr-FR', 'learn', 'ça va ?', 'ça va'],
  ['en-US_fr-FR', 'learn', "qu'est ce que", 'qu’est-ce que'],
  ['en-US_fr-FR', 'learn', 'dis-moi !', 'dire'],
  ['en-US_zh-CN', 'learn', '你好！', '你好'],
])('%s: with marks or without, the %s "%s" finds %s', (pair, side, text, learn) => {
  expect(findWords(pair, { text, side, isExact: true })[0]?.learn).toBe(learn);
});

test.each([
  ['the day before yesterday', 'おととい'],
  ['this person', 'こちら'],
])('"%s" leads to one of the senses of a word', (text, learn) => {
  const [found] = findWords('en-US_ja-JP', { text, side: 'known' });
  expect(found?.learn).toBe(learn);
});

test('what a language adds to a shared word leaves its other English words in place', () => {
  const find = (text: string) =>
    findWords('en-US_zh-CN', { text, side: 'known', isExact: true }).map(({ key }) => key);
  expect(find('fool')).toContain('idiot');
  expect(find('jerk')).toContain('idiot');
});
