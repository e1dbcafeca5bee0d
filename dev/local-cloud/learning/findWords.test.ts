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
