/*
 * Pins down how a sentence is cut into words around a chosen word, how a coach's sentence becomes
 * a record of the learner, and how a word's capitals depend on its tag and language. Two tables
 * cover the cutting: the first fixes the exact pieces, the second demands that the pieces, joined
 * again, give the text as typed. Their rows hold the edge cases, such as repeated spaces,
 * punctuation, scripts without spaces and characters with a meaning in patterns.
 */
import { isBootcampSentenceWithFlashcardsCount } from '@tavrel/models';
import {
  createUGCSentenceWords,
  formatUGCSentence,
  getCapitalizedSentenceWordText,
  getCapitalizedSpecialWordLearnText,
} from '@tavrel/utils';

/**
 * The translation is `!` throughout, so a word that shows it was matched with the chosen word.
 */
const split = (learn_txt: string, learn_word_txt: string, dictionary_form?: string) =>
  createUGCSentenceWords({ dictionary_form, known_word_txt: '!', learn_txt, learn_word_txt });

// Words as (before)text(after); "!" marks those that carry the translation.
test.each([
  ['¿Dónde está?', 'dónde', '(¿)Dónde( )! ()está?()'],
  ['¿Dónde está el baño?', 'baño', '()¿Dónde( ) ()está( ) ()el( ) ()baño(?)!'],
  ['buenos días', 'bueno', '()bueno(s )! ()días()'],
  ['¡Hola!', 'hola', '(¡)Hola(!)!'],
  ['Ich mag C++ sehr', 'C++', '()Ich( ) ()mag( ) ()C++( )! ()sehr()'],
  ['Ich sehe  den\tHund', 'Hund', '()Ich( ) ()sehe( ) ()( ) ()den( ) ()Hund()!'],
  ['no, no', 'no', '()no(, )! ()no()!'],
  ['Слон и он', 'он', '()Слон( ) ()и( ) ()он()!'],
  ['niño o niña', 'o', '()niño( ) ()o( )! ()niña()'],
  ['Es kostet $& viel', '$&', '()Es( ) ()kostet( ) ()$&( )! ()viel()'],
  ['nada  aquí', '', '()nada( ) ()( ) ()aquí()'],
  ['무지개 아래 개를', '개', '()무지개( ) ()아래( ) ()개(를)!'],
  ['나는 개를 좋아해요', '개를', '()나는( ) ()개를( )! ()좋아해요()'],
  ['私は犬が好きです。', '犬', '()私は() ()犬()! ()が好きです。()'],
  ['犬と犬犬', '犬', '()犬()! ()と() ()犬()! ()犬()!'],
  ['犬', '犬', '()犬()!'],
  ['私は犬', '', '()私は犬()'],
  ['私は犬', '猫', '()私は犬()'],
])('%s with the word %j', (text, word, expected) => {
  const words = split(text, word);
  // A word without a translation must have an empty `known_txt`: undefined would be printed as
  // text and fail the row.
  const shown = words.map(
    (item) => `(${item.pre_learn_txt})${item.learn_txt}(${item.post_learn_txt})${item.known_txt}`,
  );
  expect(shown.join(' ')).toBe(expected);
  expect(words.map(({ child_index }) => child_index)).toEqual([...words.keys()]);
  // Equal words need different ids too, such as the two in `no, no`.
  expect(new Set(words.map(({ id }) => id)).size).toBe(words.length);
});

test.each([
  ['저는 할머니의 정원을 사랑해요', '정원'],
  ["Bevo l'acqua fredda.", 'acqua'],
  ["L'acqua è acqua: ACQUA!", 'acqua'],
  ['Мы живём в доме.', 'дом'],
  ['הכלב אוכל.', 'כלב'],
  ['הַכֶּלֶב אוֹכֵל', 'כֶּלֶב'],
  ['Он сказал: «Привет, дом!»', 'привет, дом'],
  ['  Ich sehe  den Hund ', 'hund'],
  ['Das Auto-Radio (kaputt)…', 'radio'],
  ['Cafe\u0301 con leche', 'cafe\u0301'],
  ['Das kostet 5$ und $& $1.', '$'],
  ['Das kostet $VARIABLE$ viel', 'viel'],
  ['私は犬が好きです。 犬！', '犬'],
  ['我 喜欢狗。', '狗'],
  ['Es fehlt', 'Hund'],
])('all words of %j with %j in it are the sentence as it was typed', (text, word) => {
  const words = split(text, word);
  const written = words.map((item) => item.pre_learn_txt + item.learn_txt + item.post_learn_txt);
  expect(written.join('')).toBe(text);
  // Case is ignored because the pieces keep the typed capitals: `hund` has to find `Hund`.
  const found = words.find(({ learn_txt }) => learn_txt.toLowerCase() === word.toLowerCase());
  // `Hund` with a capital is chosen only in the last row, whose sentence lacks it, so no word is
  // found there.
  expect(found?.known_txt).toBe(word === 'Hund' ? undefined : '!');
});

test('the dictionary form is the root of the chosen word only', () => {
  const roots = (...sentence: Parameters<typeof split>) =>
    split(...sentence).map(({ root_txt }) => root_txt);
  expect(roots('los perros ladran', 'perros', 'perro')).toEqual(['los', 'perro', 'ladran']);
  // An empty dictionary form counts as none here, and the word is its own root.
  expect(roots('los perros', 'perros', '')).toEqual(['los', 'perros']);
  // In this Japanese sentence the chosen word keeps the empty form as its root, unlike the Spanish
  // one above.
  expect(roots('犬だ', '犬', '')).toEqual(['', 'だ']);
});

test('a sentence that a coach wrote becomes a whole record of the learner', () => {
  const formatted = formatUGCSentence({
    audio_url: 'a',
    created_at: '2024-05-01T12:03:09.500Z',
    flashcards: [{ id: 'f' }],
    id: 's',
    is_special_word_sentence: false,
    is_ugc: true,
    known_txt: 'The dog',
    known_word_txt: 'dog',
    learn_txt: 'El perro',
    learn_word_txt: 'perro',
    sentence_type: 'bootcamp',
    vulgar: true,
  });
  expect(isBootcampSentenceWithFlashcardsCount(formatted, true)).toBe(true);
  expect(formatted).toMatchObject({
    flashcardsCount: 1,
    sentence_type: 'user_generated',
    vulgar: false,
  });
  // The time is written in the zone of the machine, so the pattern leaves hour and offset open.
  // The minutes are 03, or 33 where the offset has a half hour.
  expect(formatted.created_at).toMatch(/^2024-0[45]-\d\dT\d\d:\d3:09[+-]\d\d:\d\d$/);
  // The half second of the input is cut off, not rounded up.
  expect(Date.parse(formatted.created_at)).toBe(Date.parse('2024-05-01T12:03:09Z'));
  expect(formatted).not.toHaveProperty('flashcards');
});

// A gender tag lowers the letters after the first in German only; another tag, or Spanish, leaves
// `KATZE` as it is. Both functions must agree on this.
test.each([
  ['en-US_de-DE', 'feminine', 'Katze'],
  ['en-US_de-DE', 'animal', 'KATZE'],
  ['en-US_es-ES', 'feminine', 'KATZE'],
] as const)('%s writes a word tagged %s as %s', (langPairCode, tag, expected) => {
  const texts = { learn_txt: 'KATZE', root_txt: 'KATZE' };
  expect(
    getCapitalizedSentenceWordText({ langPairCode, sentenceWord: { ...texts, tags: [tag] } }),
  ).toMatchObject({ learn_txt: expected, root_txt: expected });
  expect(
    getCapitalizedSpecialWordLearnText({
      langPairCode,
      specialWord: { learn_txt: 'KATZE', word_learn_gender: tag },
    }),
  ).toBe(expected);
});
