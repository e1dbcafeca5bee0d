import type { LanguageCode } from '@tavrel/models';
import { FRENCH_LINK } from './frenchLinks';
import { stressItalianForm } from './stressItalianForm';

export type IpaVoice = {
  /** What is written in IPA, and what the synthesiser may call it: first the name that it is given. */
  sounds: ReadonlyMap<string, readonly string[]>;
  /**
   * What it reads wrongly by rule: the spelling, how it names the sounds, and what they should be. A pause
   * behind a word (`_|`) has it said as it is alone, whatever stands next to it.
   */
  slips?: readonly (readonly [spelling: RegExp, named: RegExp, meant: string])[];
  /** The voice takes some words for English. So spelt, it reads them as its own. */
  respellings?: readonly (readonly [spelling: RegExp, heard: string])[];
  /** Whether the forms of a word are stressed where the word is. */
  keepsStress?: boolean;
  /** Whether they also keep its vowels, long ones before two consonants too: "holen", "holt". */
  keepsVowels?: boolean;
  /** The same for a language that has more to tell of it. */
  stressForm?: typeof stressItalianForm;
  /** Two words of which the first may be linked to the second. */
  links?: RegExp;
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

const SPANISH_SOUNDS =
  readSounds(`a a, e e E, i i, o o, u u, j j i y, w w u, aj aI a_j, ej eI e_j, oj oI o_j,
  aw aU, ew eU, b b B, β B b, d d D, ð D d, ɡ g Q, ɣ Q g, n n N m, m m n, ŋ N n, ɲ n^, p p p:,
  ɾ ** r * @-_*, r R2 R, ʝ J^, s s z, z z s, θ T`);

export const ipaVoices = {
  'de-DE': {
    sounds:
      readSounds(`ʁ r R, ʔ ? -, ç C, ts ts t_s, pf p_f pF, ə @, n̩ @_n, l̩ @_l, m̩ @_m, ɐ 3, ɐ̯ r 3 -,
      a a A, aː A: A, ãː A~, ɛ E E2, ɛː E:, ɛ̃ː E_N, ɛɐ̯ E_r, e e: E, eː e:, ɪ I, i i: I, iː i:,
      i̯ j I i:, ɔ O, ɔː O:, o o: O, oː o:, ʊ U, ʊʁ UR, u u: U, uː u:, ʏ y, y y: y, yː y:, œ W,
      œː W:, ø Y:, øː Y:, aɪ̯ aI, aʊ̯ aU, ɔʏ̯ OY`),
    slips: [
      [/(?:h|st|schw)örs?t$/, /W_r/, 'Y:_r'],
      [/klärs?t$/, /E(?=_r(?:_s)?_t$)/, 'E:'],
      [/spürs?t$/, /'y_r/, "'y:_r"],
      [/malt$/, /l_l/, 'l'],
      [/fuß/i, /U_s/, 'u:_s'],
      [/weihn/i, /aI_h/, 'aI'],
      [/^lieblings/i, /b_l_I_N_z/, 'b_l_I_N_s'],
      [/^ferng/, /N_e:/, 'n_g_@'],
      // Before one consonant: "Spanien", "japanisch".
      [/a/i, /'A(?=_)/, "'A:"],
      // "Montagmorgen"
      [/^Montag./, /'O/, "'o:"],
      [/tags?(?:[abmnv]|pause)/, /t_a_[gk]/, 't_A:_k'],
      [/einander$/, /'/, ''],
      [/einander$/, /,?a(?=_n_d_3$)/, "'a"],
      // The parts of verbs: "losfahren", "herkommen", "zulassen", "hergekommen".
      [/^los./, /^l_'O/, "l_'o:"],
      [/^her(?:br|ge|hol|k|schau|stell)/i, /^h_'E/, "h_'e:"],
      [/^zu(?:be|la|ne|nimm|sag|seh|ste|stimm|tr)/i, /^ts_u:_(.*)'/, "ts_'u:_$1"],
      [
        /^(?:fern|heim|her|hin|los|raus|rein|rum|runter|weg|weh|weiter|zu)ge(?!(?:b|h)(?:en?|s?t)?$)/,
        /g_,?(?:e:|E)(?=_)/,
        'g_@',
      ],
      [/.gehör/, /g_@_(?=,?Y)/, 'g_@_h_'],
    ],
    keepsStress: true,
    keepsVowels: true,
  },
  'en-US': {
    sounds:
      readSounds(`t t t# t2, n n N, ɹ r, θ T, ð D, ə @ a# I2 I# V @2 E I, əl @L @_l I#_l, æ a aa,
      ɛ E, ɛɹ e@ e@_r E_r, ɪ I I2 I# i, ɪɹ i@3 i@3_r i@ I_r, i i i:, iː i:, iə i@ i_@, ʌ V,
      ɑ 0 A: O2, ɑː A: 0, ɑːɹ A@, ɔ O: O2, ɔː O:, ɔɹ o@ O@, ɔːɹ O@ o@, ʊ U, jʊ j_U, jə j_U j_@, u u:, uː u:,
      ɚ 3, ɚə 3_r_@ 3_@, ɚəl 3_r_@L, ɚɹ 3_r 3, ɜː 3:, ɝ 3:, eɪ eI, aɪ aI, aʊ aU, aʊɚ aU_3 aU3, oʊ oU, ɔɪ OI`),
  },
  'es-ES': {
    sounds: SPANISH_SOUNDS,
    // As most of Spain does, and the cards.
    slips: [
      [/ll/i, /l\^/g, 'J^'],
      [/^hie/i, /^j_/, 'J^_'],
      [/lue|gü/i, /u(?=_[',]?[ei])/, 'w'],
      [/([bdfgmpst])\1/i, /(?<=^|_)([^_]+)_\1(?=_|$)/g, '$1'],
    ],
  },
  'es-MX': {
    sounds: SPANISH_SOUNDS,
    slips: [
      [/ll/i, /j_j/g, 'J^'],
      [/^hie/i, /^j_/, 'J^_'],
      [/lue|gü/i, /u(?=_[',]?[ei])/, 'w'],
      [/([bdfgmpst])\1/i, /(?<=^|_)([^_]+)_\1(?=_|$)/g, '$1'],
    ],
  },
  'fr-FR': {
    sounds: readSounds(`ʁ r, j j i -, ɲ n^ n_j, ɥ y w, t t t2, z z z2, ə @ @- -, a a a: a-,
      e e E e-, ɛ E, i i i:, o o o: O, oz o_z, ɔ O o, ɔtʁ O_t_r, u u u:, y y y: y-, ø Y, œ W,
      ɑ̃ A~, ɔ̃ O~, ɛ̃ E~, œ̃ W~`),
    slips: [
      // "jouent", "roues"
      [/ou(?:es|ent)$/i, /'?w$/, "'u"],
      [/^y$/i, /'/, ''],
      // "vas-y"
      [/-y$/, /_i_g_r_'E_k$/, '_i'],
    ],
    respellings: [
      [/th(?=s?$)/i, 'te'],
      [/th/gi, 't'],
      // "traversons"
      [/sons$/i, 'çons'],
    ],
    isUnstressed: true,
    links: FRENCH_LINK,
  },
  'it-IT': {
    sounds: readSounds(`a a a:, ai a_i a_j aI, e e e:, ɛ E E:, i i i: I j, o o o:, ɔ O O:, u u u: U,
      j j i I, w w w2 U, r R r * @-_*, rr R_* *, n n N, ɲ n^, ɲɲ n^ n^_n^, ʎ l^, ʎʎ l^, ʃʃ S,
      ts ts, dz dz, tts ts2: ts2 ts ts:, ddz dz: dz ts2, tt t:, ttʃ tS:, dd d:, ddʒ dZ:, kk k:,
      pp p:, bb b:, ɡɡ g:, ss ss s_s, ll l_l, mm m_m, nn n_n, ff f_f, vv v_v`),
    // Closed vowels: "deliziosa", "possedere", "vederti", "parleremo", "potresti", "facesse", "aveva",
    // "sarebbe".
    slips: [
      [/iosa$/, /'O_z_a$/, "'o_z_a"],
      [/(?<!gn|[fiv])ere$/, /'E_R_e$/, "'e_R_e"],
      [
        /(?:..[dnl]|^av|piac|pot|sap)er(?:[mtcsv]i|l[aeio])$|..[dnl]erne$/,
        /'E(?=_@-_\*_\w+_\w$)/,
        "'e",
      ],
      [/(?<!st|up|^s?p)remm?o$/, /'E_m/, "'e_m"],
      [/(?<!^ar|^fo)(?<=..)rest[ei]$/, /'E_s/, "'e_s"],
      [/(?:cred|dic|dov|fac|legg|pot|prend|sap|scriv|ved|vol)ess/, /'E_ss/, "'e_ss"],
      [/(?<!^[bt]r|[il])ev(?:[oia]|ano)$/i, /'E_v/, "'e_v"],
      [/.nove$/, /'o/, "'O"],
      [/ntasette$/, /z_'e/, "s_'E"],
      [/rebbe(?:ro)?$/, /'E_b/, "'e_b"],
      // Weak, they would lose their open vowel, which tells them from "e" and "o".
      [/^(?:(?:c’|quant’)?è|ho)$/i, /'(.):?/, ',$1'],
    ],
    stressForm: stressItalianForm,
  },
  'pt-BR': {
    sounds: readSounds(`a a & a: aa &~, ɐ & a, ɐ̃ &~ &~_N &~_m & &_m, ɐ̃w̃ &U~, ɐ̃j̃ &~_y, ɛ E, e e,
      ẽ eI_N eI_m e_N e, ẽj̃ eI_N, i i y, ĩ i_N i_m i, iu i_u i_U iU, ɔ O, o o, õ o_N o_m o,
      õj̃ o~_j o_N_y~, u u U, ũ u~_N u~_m u~, ũj u_i_N, aj aI, aw aU, ɛj EI, ej eI, ɛw EU, ew eU, ɔj OI,
      oj oI, ow o_w o, ɔw O_w, iw iU i_w, uw u_w, uj uI, w w U, j j y i, ɾ * r R *_@-, ʁ x R, ɲ n^, ʎ l_j, tʃ tS,
      s s s# z, z z s`),
    slips: [
      [/^e[sx][^aeiou]/i, /^,?e_s/, 'i_s'],
      // At the end of a syllable, an l is a vowel.
      [/l(?:[^aeiouáéíóúâêôãõh]|$)/i, /_l(?=_[bdfgkmnpstvzSZ]|$)/, '_w'],
      // "Anna"
      [/nn/, /_N(?=_n_)/, ''],
      // "encontrar-se"
      [/-/, /'(?=y$)/, ''],
    ],
  },
  'nl-NL': {
    sounds: readSounds(`ɦ h, ɣ Q x g, ʋ v# w, w w v#, r r * R, tj t_; t, nj n_j n^,
      ə @, a a, ɑ A, aː a:, ɛ E E2, ɛː E: E, ɛ̃ E_N, eː e: I:, eːr I:_r, ɪ I, i i i:, ɔ O, ɔː O:,
      oː o:, oːr O:_r o:_r, oːi o:_j, ɵ 8, u u, y y, øː Y:, ɛɪ EI, œy Wy, ʌʊ VU, eːu eU, iu i_w`),
    slips: [
      [/eer/, /I_r/, 'I:_r'],
      [/tjes?$/, /(?<=_),?E2?(?=(?:_[nr])?_t_;)/, '@'],
      [/igd/, /I(?=_[xQ]_)/, '@'],
      // Else a d at the end is heard before a vowel: "altijd op".
      [/d$/, /_t$/, '_t_|'],
      [/zesen/, /e:_z/, 'E_s'],
      [/entachtig/, /'E(_n_t_)A/, "@$1'A"],
      [/z(?:es|even)tig/, /z(?=_'(?:E_s|e:_v_@_n)_t)/, 's'],
      [/v(?:eer|ijf)tig/, /v(?=_'(?:I:_r|EI_f)_t)/, 'f'],
      // "boodschappen", "honderdvijftig"
      [/d/, /(?<=_)d(?=_[fkpsx]_)/, 't'],
      // "voedzaam"
      [/dz/, /_[dt]_z(?=_)/, '_t_s'],
      [/^lievelings/, /,i(.*)'/, "'i$1,"],
      // The parts of verbs: "ophalen", "vaststellen", "neergeschoten".
      [
        /^(?:op(?=[^aeiou])(?!nieuw|recht|zij)|los|klaar|neerge|vast(?!b)|door(?:br|g|ne))./,
        /^([^AIOa',]*),?([AIOa]:?_[^']*)'/,
        "$1'$2",
      ],
      [/^(?:aan|achter|door|neer|vast|voor|weer)ge/, /Q_,?E(?=_)/, 'Q_@'],
      [/^onder(?:han|hou|ne|no|scha|schei|steun|vra|zoch)/, /'O(_n_d_@_r_[^,]*),/, "O$1'"],
      [/^d(?:en|er|es|oor|us)$/i, /'/, ''],
      // Behind a t, only these words begin with one, too: a d by another name stays.
      [/^d(?!(?:aar|an|at|e|eze|ie|it)$)/i, /^d(?=_)/, 'd['],
    ],
    keepsStress: true,
  },
} satisfies Partial<Record<LanguageCode, IpaVoice>>;
