/*
 * Reads short phrases through the reader of their language and compares the joined result with
 * what should go to the voice: words left to the voice stay as text, corrected ones stand as
 * sounds in double brackets. Only nameSounds is replaced; it answers from mockNames.
 */
import type { LanguageCode } from '@tavrel/models';
import { readAloud } from '../../media/readAloud';
import { joinSaid } from '../../media/saidPieces';

/** The voice itself can't be loaded here; this is how it would read the words below. */
const mockNames: Record<string, string> = {
  geheiratet: "g_@_h_aI_R_'A:_t_@_t",
  heiraten: "h_aI_R_'A:_t_@_n",
  heute: "h_'OY_t_@",
  'd’a': "d_'a",
  'd’aujourd’hui': "(en)_d_'O:_dZ_@_d_h_j_,u:_i_(fr)",
  'aujourd’hui': "o_Z_u_r_d_y_'i",
  vis: "v_'i",
  aveva: "a_v_'E_v_a",
  llave: "l^_'a_B_e",
  o: "'O",
  sol: "s_'O_l",
  een: "_!_'e:_n",
  interviews: ",I_n_t_@_r_v_'i_w_s",
  kopje: "k_'O_p_j_@",
  koffie: "k_O_f_'i",
  minuten: "m_'i_n_y_t_@_n",
  studeert: "s_t_y_d_'I_r_t",
};
// Jest lifts this call above the imports and lets its factory refer to outer variables only if
// their names begin with "mock". The real voices are kept, because the reader takes the name of
// its voice from them.
jest.mock('../../media/voice', () => ({
  ...jest.requireActual('../../media/voice'),
  nameSounds: async (_voice: string, text: string) => mockNames[text] ?? '',
}));

// In the first row, "geheiratet" comes with the stress on its third vowel and must leave with it
// on the second, while "heute" stays text.
test.each<[LanguageCode, string, string, string]>([
  ['de-DE', 'the stress of its word', 'heute geheiratet', "heute [[g|@|h|'aI|R|A:|t|@|t]]"],
  ['es-ES', 'the sounds of its country', 'llave', "[[J^|'a|B|e]]"],
  ['fr-FR', 'another reading when it stands alone', 'vis', "[[v|'i|s]]"],
  ['fr-FR', 'its own sounds behind an article', 'd’aujourd’hui', "[[d|o|Z|u|r|d|y|'i]]"],
  ['it-IT', 'the vowel of its ending', 'aveva', "[[a|v|'e|v|a]]"],
  ['nl-NL', 'its IPA', 'een kopje koffie', "een kopje [[k|'O|f|i]]"],
  ['nl-NL', 'the stress of its word', 'minuten', "[[m|i|n|'y|t|@|n]]"],
  ['nl-NL', 'the sounds of its word', 'interviews', "[['I|n|t|@|r|v|j|u|s]]"],
  ['nl-NL', 'the sounds of its spelling', 'studeert.', "[[s|t|y|d|'I:|r|t]]."],
  ['pt-BR', 'its IPA, and a little word none', 'o sol', "o [[s|'O|w]]"],
])('in %s, a word that the voice misreads has %s', async (language, _, text, said) => {
  expect(joinSaid(await readAloud(language, text))).toBe(said);
});
