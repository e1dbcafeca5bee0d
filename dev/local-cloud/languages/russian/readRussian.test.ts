/*
 * Checks how Russian words are prepared for the voice, and that the comparison notices when the
 * voice says them wrong. The first table runs `readAloud` with made-up answers from the voice and
 * looks for a part of the joined result. The second gives `compareRussian` sounds that don't fit
 * and expects a complaint.
 */
import { readAloud } from '../../media/readAloud';
import { joinSaid } from '../../media/saidPieces';
import { compareRussian } from './compareRussian';

/** The voice itself can't be loaded here; this is how it would read the words below. */
const mockNames: Record<string, string> = {
  был: 'b_y_l',
  грязь: "g_@-_r_;_'A_z;",
  дела: "d;_'e_l_a#",
  день: "d;_'e_n",
  дом: "d_'o_m",
  ещё: "j_I_S;_'8",
  замок: "z_a_m_'o_k",
  зелёные: "z;_i_l_;_'8_n_y_j_I",
  не: "n_;_'e",
  стоит: "s_t_V_'i_t",
  тест: "t;_'E#_s_t",
  часы: "tS;_a_s_'y",
  язык: "ja_z_'y_k",
};
// Replaces `nameSounds` alone and keeps the rest of the module. Jest lifts this call above the
// imports, and allows it to use `mockNames` because of the prefix "mock".
jest.mock('../../media/voice', () => ({
  ...jest.requireActual('../../media/voice'),
  // A word without an entry gets no sounds, so a new case that expects them in brackets needs one
  // above, unless it is a little word with fixed sounds.
  nameSounds: async (_voice: string, text: string) => mockNames[text] ?? '',
}));

// Brackets hold the sounds where the voice needs correcting; elsewhere the spelling stays. For
// "часы" the voice offers "a" in the first syllable, and the weak vowel after "ч" turns it into
// "i".
test.each([
  ['its stress', 'Как дела?', "Как [[d;|i|l|'A]]?"],
  ['the stress that its sentence needs', 'Билет стоит двадцать евро.', "[[s|t|'o|I|t]]"],
  ['the stress that it mostly has', 'Кто стоит у двери?', 'Кто стоит у двери?'],
  ['the stress that its phrase gives it', 'Сколько стоит замо́к?', "[[s|t|'o|I|t]] замок?"],
  ['the stress that the learner marks', '«За́мок»', "« [[z|'A|m|V|k]]»"],
  ['weak vowels', 'часы, язык', "[[tS;|i|s|'y]], [[j|i|z|'y|k]]"],
  ['a hard consonant before е', 'тест', "[[t|'E|s|t]]"],
  ['a soft sound at its end', 'день', "[[d;|'e|n^]]"],
  ['no voice at its end', 'грязь', "[[g|r|;|'A|s;]]"],
  ['the dots that Russians leave out', 'Все еще зеленые', 'Все ещё зелёные'],
  [
    'no stress, and the voice of what follows',
    'под дом, под стол',
    '[[p|V|d]] дом, [[p|V|t]] стол',
  ],
  ['the stress of two', 'Я не был там.', "Я [[n|;|'e]] был там."],
  ['a sound, not the name of a letter', 'с', "[[s|'@]]"],
])('a Russian word is given %s', async (_, text, said) => {
  expect(joinSaid(await readAloud('ru-RU', text))).toContain(said);
});

// Wrong stress, a wrongly soft consonant and a wrong weak vowel are covered. The last case has no
// reading, so it fails because its stress is unknown, before any sounds are compared.
test.each([
  ['вода', 'vɐˈda', 'vˈodʌ'],
  ['тест', 'tɛst', 'tʲˈɛst'],
  ['язык', 'jɪˈzɨk', 'jazˈyk'],
  ['языка', 'языка́', 'jizˈyka'],
  ['языка', undefined, 'jizykˈɑ'],
])('"%s" with the reading %s must not be said "%s"', (text, reading, sounds) => {
  const pieces = [{ text, reading, said: text }];
  // The comparison returns a message for a mistake and undefined when all is right.
  expect(compareRussian({ pieces, sounds: [sounds] })).toBeDefined();
});
