import type { LanguageCode } from '@tavrel/models';

export type IpaVoice = {
  /** What is written in IPA, and what the synthesiser may call it: first the name that it is given. */
  sounds: ReadonlyMap<string, readonly string[]>;
  /** What it reads wrongly by rule: the spelling, how it names the sounds, and what they should be. */
  slips?: readonly (readonly [spelling: RegExp, named: RegExp, meant: string])[];
  /** Whether the forms of a word are stressed where the word is. */
  keepsStress?: boolean;
  /** In French, only the end of a phrase is stressed, and the voice knows how. */
  isUnstressed?: boolean;
};

const COMMON = `b b, d d, f f, h h, j j, k k, l l, m m, n n, p p, s s, t t, v v, w w, x x, z z, ɡ g, ŋ N,
  ʃ S, ʒ Z, tʃ tS t_S, dʒ dZ d_Z`;

/** An underscore joins the names of several sounds, and a hyphen stands for silence. */
const readSounds = (table: string): IpaVoice['sounds'] =>
  new Map(
    `${COMMON}, ${table}`.split(/,\s+/).map((entry) => {
      const [ipa, ...names] = entry.normalize('NFC').split(' ');
      return [ipa!, names] as const;
    }),
  );

export const ipaVoices = {
  'de-DE': {
    sounds:
      readSounds(`ʁ r R, ʔ ? -, ç C, ts ts t_s, pf p_f pF, ə @, n̩ @_n, l̩ @_l, m̩ @_m, ɐ 3, ɐ̯ r 3 -,
      a a A, aː A: A, ãː A~, ɛ E E2, ɛː E:, ɛ̃ː E_N, ɛɐ̯ E_r, e e: E, eː e:, ɪ I, i i: I, iː i:,
      i̯ j I i:, ɔ O, ɔː O:, o o: O, oː o:, ʊ U, ʊʁ UR, u u: U, uː u:, ʏ y, y y: y, yː y:, œ W,
      œː W:, ø Y:, øː Y:, aɪ̯ aI, aʊ̯ aU, ɔʏ̯ OY`),
    slips: [
      [/(?:h|st|schw)örs?t$/, /W_r/, 'Y:_r'],
      [/klärs?t$/, /'E_r/, "'E:_r"],
    ],
    keepsStress: true,
  },
  'fr-FR': {
    sounds: readSounds(`ʁ r, j j i -, ɲ n^ n_j, ɥ y w, t t t2, z z z2, ə @ @- -, a a a: a-,
      e e E e-, ɛ E, i i i:, o o o: O, oz o_z, ɔ O, u u u:, y y y: y-, ø Y, œ W,
      ɑ̃ A~, ɔ̃ O~, ɛ̃ E~, œ̃ W~`),
    // Their last letter stays silent before a vowel, too.
    slips: [[/^(?:lait|lit)$/i, /$/, '_|']],
    isUnstressed: true,
  },
  'it-IT': {
    sounds: readSounds(`a a a:, ai a_i a_j aI, e e e:, ɛ E E:, i i i: I j, o o o:, ɔ O O:, u u u: U,
      j j i I, w w w2 U, r R r * @-_*, rr R_* *, n n N, ɲ n^, ɲɲ n^ n^_n^, ʎ l^, ʎʎ l^, ʃʃ S,
      ts ts, dz dz, tts ts2: ts2 ts ts:, ddz dz: dz ts2, tt t:, ttʃ tS:, dd d:, ddʒ dZ:, kk k:,
      pp p:, bb b:, ɡɡ g:, ss ss s_s, ll l_l, mm m_m, nn n_n, ff f_f, vv v_v`),
    // Closed vowels: "deliziosa", "possedere", "vederti", "parleremo", "aveva", "sarebbe".
    slips: [
      [/iosa$/, /'O_z_a$/, "'o_z_a"],
      [/(?<!gn|[fiv])ere$/, /'E_R_e$/, "'e_R_e"],
      [/..[dnl]er(?:[mtcsv]i|ne|l[aeio])$/, /'E(?=_@-_\*_\w+_\w$)/, "'e"],
      [/[aeir]remm?o$/, /'E_m/, "'e_m"],
      [/[^il]ev(?:[oia]|ano)$/, /'E_v/, "'e_v"],
      [/rebbe(?:ro)?$/, /'E_b/, "'e_b"],
      // Weak, it would lose its open vowel.
      [/^c’è$/i, /$/, '_|'],
    ],
  },
  'nl-NL': {
    sounds: readSounds(`ɦ h, ɣ Q x g, ʋ v# w, w w v#, r r * R, tj t_; t, nj n_j n^,
      ə @, a a, ɑ A, aː a:, ɛ E E2, ɛː E: E, ɛ̃ E_N, eː e: I:, eːr I:_r, ɪ I, i i i:, ɔ O, ɔː O:,
      oː o:, oːr O:_r o:_r, oːi o:_j, ɵ 8, u u, y y, øː Y:, ɛɪ EI, œy Wy, ʌʊ VU, eːu eU, iu i_w`),
    slips: [[/eer/, /I_r/, 'I:_r']],
    keepsStress: true,
  },
} satisfies Partial<Record<LanguageCode, IpaVoice>>;
