/*
 * Holds example words and sentences for flashcards, one entry for each of five language pairs. The
 * first half of a pair code is the language the learner knows, English throughout, and the second
 * half is the one being learned. The two longer sentences are lists of words with the position of
 * the taught one, so their full text has to be put together from those lists. Where part of a word
 * stands out, bold makes the markup while the module loads. The optional fields are filled only
 * for some languages, so a reader of this data must cope with their absence.
 */
import type { LanguagePairCode } from '@tavrel/models';

/** Learn text, known text, and what else is to say of the word. */
export type WordSample = readonly [
  learn: string,
  known: string,
  more?: { reading?: string; root?: string; gender?: string; hintIndex?: number; after?: string },
];

/**
 * No field holds the whole sentence in the learned language. In the Spanish ownSentence the words
 * Mi, hermana, me, despierta, muy and temprano, the last with an after of ".", make up "Mi hermana
 * me despierta muy temprano." Nothing compares the words with known, so a change to one has to be
 * carried over to the other by hand.
 */
type SentenceSample = {
  known: string;
  /**
   * Positions count from 0 along this list. In the German sentence taught is 1, stehe, and its
   * hintIndex 7 is the position of auf, the split-off part of aufstehen, so a word put in before
   * either means counting again. Japanese and Chinese words give after as an empty string until
   * the closing 。, as these scripts put no spaces between words. The other languages leave after
   * out except on the last word.
   */
  words: readonly WordSample[];
  /** Position of the word that the cards teach. */
  taught: number;
  /**
   * One to four picture names; no sample leaves the list empty.
   */
  pictures: readonly string[];
};

/**
 * A picture is given by a plain name, sometimes with a space as in "old woman", and not by a path.
 * The ipa stands without slashes or brackets around it.
 */
export type Word = { learn: string; known: string; ipa: string; picture: string };

/**
 * Fields without a question mark must be filled for every pair, so the compiler reports a new
 * language that lacks, say, a letter or a sound pair. Only Chinese has a tone, and only Japanese
 * and Chinese have strokes.
 */
export type LanguageSample = {
  /**
   * The type rejects an unknown code, but it doesn't demand an entry for every code, nor does it
   * notice a code that comes twice.
   */
  pair: LanguagePairCode;
  /**
   * The list in pictures runs from one name in German to four in Chinese, and it begins with the
   * name in picture in each entry, so change the two together. The form of reading depends on the
   * language: Japanese repeats the word and adds its kana in square brackets, as in 食べ物[たべもの],
   * while Chinese gives bare pinyin, as in húdié.
   */
  noun: Word & { reading?: string; gender?: string; pictures: readonly string[] };
  /**
   * The taught position must lie inside words, which TypeScript can't check. It is 4 for manzana
   * in Spanish, and 8 for 飲みます, the last of nine words, in Japanese.
   */
  sentence: SentenceSample;
  /** A sentence that a coach or the learner wrote. */
  ownSentence: SentenceSample;
  /**
   * Finished strings with their punctuation, unlike the other two sentences: there are no single
   * words to gloss and none is marked as taught.
   */
  topicSentence: { learn: string; known: string; picture: string };
  /**
   * The word in learn contains the letter. For ñ the letterIpa ɲ is a sound of the word too, while
   * for ß it gives the name of the letter. Spanish and German leave writing out; the others name a
   * script or style there, such as hiragana, pinyin or printed.
   */
  letter: Word & { letter: string; letterBack?: string; letterIpa: string; writing?: string };
  /**
   * The same word is described twice, and both must agree: gap has one underscore where markup has
   * the bold part. Schlüssel becomes Schl_ssel, and its markup has a bold ü. In Hebrew the vowel
   * sign stays in gap behind the underscore, while the bold part takes the letter with its signs.
   */
  missing: Word & { gap: string; markup: string; writing?: string };
  /**
   * Bold marks the part that is stressed, as zón in corazón; in Japanese it is the part with the
   * high pitch, は in はし. Without its tags, markup must read the same as learn.
   */
  stress: Word & { markup: string; notes: string };
  /**
   * The tuple type demands exactly two words. They differ in one sound, which shows in their ipa:
   * pero has ɾ where perro has r.
   */
  soundPair: readonly [Word, Word];
  /**
   * A word of several syllables needs text in numbers, as "3 + 1" for 老师, while a single tone fits
   * in a number. The model is another word with the same tones: 小说 is 3 + 1 as well.
   */
  tone?: Word & { numbers: string | number; model?: string; notes: string };
  /**
   * Each string is SVG path data for one stroke: M sets the starting point and C draws a curve, so
   * the first one runs from 50,14 down to 14,88.
   */
  strokes?: { paths: readonly string[] };
};

/**
 * The text goes in without escaping, so it must not hold characters that have a meaning in HTML.
 * This has to stand above the list, which calls it while the module loads.
 */
const bold = (text: string) => `<span class="bold">${text}</span>`;

/**
 * Sentences run from three words in Japanese and Chinese to twelve in Spanish. Hebrew is stored
 * with its vowel points, which are characters of their own, so the length of such a string is
 * greater than its number of letters.
 */
export const languageSamples: readonly LanguageSample[] = [
  {
    pair: 'en-US_es-MX',
    noun: {
      learn: 'mariposa',
      known: 'butterfly',
      ipa: 'ma.ɾiˈpo.sa',
      gender: 'feminine',
      picture: 'butterfly',
      pictures: ['butterfly', 'blossom', 'insect'],
    },
    sentence: {
      known: 'The girl eats a red apple in the park every afternoon.',
      words: [
        ['La', 'the'],
        ['niña', 'girl'],
        ['come', 'eats', { root: 'comer' }],
        ['una', 'a'],
        ['manzana', 'apple', { gender: 'feminine' }],
        ['roja', 'red', { root: 'rojo' }],
        ['en', 'in'],
        ['el', 'the'],
        ['parque', 'park'],
        ['todas', 'every', { root: 'todo' }],
        ['las', 'the'],
        ['tardes', 'afternoons', { root: 'tarde', after: '.' }],
      ],
      taught: 4,
      pictures: ['apple', 'girl', 'tree', 'bench'],
    },
    ownSentence: {
      known: 'My sister wakes me up very early.',
      words: [
        ['Mi', 'my'],
        ['hermana', 'sister'],
        ['me', 'me'],
        ['despierta', 'wakes up', { root: 'despertar' }],
        ['muy', 'very'],
        ['temprano', 'early', { after: '.' }],
      ],
      taught: 3,
      pictures: ['alarm clock', 'sunrise'],
    },
    topicSentence: {
      learn: '¿Me trae la cuenta, por favor?',
      known: 'Could you bring me the bill, please?',
      picture: 'receipt',
    },
    letter: {
      letter: 'ñ',
      letterBack: 'Ñ, ñ',
      letterIpa: 'ɲ',
      learn: 'piña',
      known: 'pineapple',
      ipa: 'ˈpi.ɲa',
      picture: 'pineapple',
    },
    missing: {
      learn: 'helado',
      known: 'ice cream',
      ipa: 'eˈla.ðo',
      picture: 'ice cream',
      gap: '_elado',
      markup: `${bold('h')}elado`,
    },
    stress: {
      learn: 'corazón',
      known: 'heart',
      ipa: 'ko.ɾaˈson',
      picture: 'heart',
      markup: `cora${bold('zón')}`,
      notes: 'An accent mark shows the stressed syllable.',
    },
    soundPair: [
      { learn: 'pero', known: 'but', ipa: 'ˈpe.ɾo', picture: 'thinking' },
      { learn: 'perro', known: 'dog', ipa: 'ˈpe.ro', picture: 'dog' },
    ],
  },
  {
    pair: 'en-US_de-DE',
    noun: {
      learn: 'Schmetterling',
      known: 'butterfly',
      ipa: 'ˈʃmɛtɐlɪŋ',
      gender: 'masculine',
      picture: 'butterfly',
      pictures: ['butterfly'],
    },
    sentence: {
      known: 'I get up at six o’clock every morning.',
      words: [
        ['Ich', 'I'],
        ['stehe', 'get up', { root: 'aufstehen', hintIndex: 7 }],
        ['jeden', 'every'],
        ['Morgen', 'morning', { gender: 'masculine' }],
        ['um', 'at'],
        ['sechs', 'six'],
        ['Uhr', 'o’clock'],
        ['auf', 'up', { after: '.' }],
      ],
      taught: 1,
      pictures: ['alarm clock', 'bed'],
    },
    ownSentence: {
      known: 'The house by the lake has a blue door.',
      words: [
        ['Das', 'the'],
        ['Haus', 'house', { gender: 'neuter' }],
        ['am', 'by the'],
        ['See', 'lake'],
        ['hat', 'has', { root: 'haben' }],
        ['eine', 'a'],
        ['blaue', 'blue', { root: 'blau' }],
        ['Tür', 'door', { after: '.' }],
      ],
      taught: 1,
      pictures: ['house', 'door'],
    },
    topicSentence: {
      learn: 'Entschuldigung, wo ist der Bahnhof?',
      known: 'Excuse me, where is the station?',
      picture: 'station',
    },
    letter: {
      letter: 'ß',
      letterIpa: 'ɛsˈtsɛt',
      learn: 'Straße',
      known: 'street',
      ipa: 'ˈʃtʁaːsə',
      picture: 'road',
    },
    missing: {
      learn: 'Schlüssel',
      known: 'key',
      ipa: 'ˈʃlʏsl̩',
      picture: 'key',
      gap: 'Schl_ssel',
      markup: `Schl${bold('ü')}ssel`,
    },
    stress: {
      learn: 'Kartoffel',
      known: 'potato',
      ipa: 'kaʁˈtɔfl̩',
      picture: 'potato',
      markup: `Kar${bold('tof')}fel`,
      notes: 'Most German words are stressed on the first syllable. This one is not.',
    },
    soundPair: [
      { learn: 'schon', known: 'already', ipa: 'ʃoːn', picture: 'clock' },
      { learn: 'schön', known: 'beautiful', ipa: 'ʃøːn', picture: 'flower' },
    ],
  },
  {
    pair: 'en-US_ja-JP',
    noun: {
      learn: '食べ物',
      known: 'food',
      ipa: 'tabemono',
      reading: '食べ物[たべもの]',
      picture: 'sushi',
      pictures: ['sushi', 'rice'],
    },
    sentence: {
      known: 'I drink coffee with milk every morning.',
      words: [
        ['私', 'I', { reading: '私[わたし]', after: '' }],
        ['は', '(topic)', { after: '' }],
        ['毎朝', 'every morning', { reading: '毎朝[まいあさ]', after: '' }],
        ['牛乳', 'milk', { reading: '牛乳[ぎゅうにゅう]', after: '' }],
        ['を', '(object)', { after: '' }],
        ['入れた', 'put in', { reading: '入れた[いれた]', root: '入れる', after: '' }],
        ['コーヒー', 'coffee', { after: '' }],
        ['を', '(object)', { after: '' }],
        ['飲みます', 'drink', { reading: '飲みます[のみます]', root: '飲む', after: '。' }],
      ],
      taught: 8,
      pictures: ['coffee', 'milk', 'sunrise'],
    },
    ownSentence: {
      known: 'The cat is asleep.',
      words: [
        ['猫', 'cat', { reading: '猫[ねこ]', after: '' }],
        ['が', '(subject)', { after: '' }],
        [
          '寝ています',
          'is asleep',
          { reading: '寝ています[ねています]', root: '寝る', after: '。' },
        ],
      ],
      taught: 0,
      pictures: ['cat'],
    },
    topicSentence: {
      learn: 'すみません、駅はどこですか。',
      known: 'Excuse me, where is the station?',
      picture: 'station',
    },
    letter: {
      letter: 'ね',
      letterIpa: 'ne',
      learn: 'ねこ',
      known: 'cat',
      ipa: 'neko',
      picture: 'cat',
      writing: 'hiragana',
    },
    missing: {
      learn: 'さかな',
      known: 'fish',
      ipa: 'sakana',
      picture: 'fish',
      gap: 'さ_な',
      markup: `さ${bold('か')}な`,
      writing: 'hiragana',
    },
    stress: {
      learn: 'はし',
      known: 'chopsticks',
      ipa: 'háꜜɕì',
      picture: 'chopsticks',
      markup: `${bold('は')}し`,
      notes: 'High, then low. With the second part high it means “bridge”.',
    },
    soundPair: [
      { learn: 'おばさん', known: 'aunt', ipa: 'obasaɴ', picture: 'woman' },
      { learn: 'おばあさん', known: 'grandmother', ipa: 'obaːsaɴ', picture: 'old woman' },
    ],
    strokes: { paths: ['M50 14C48 45 36 72 14 88', 'M50 40C60 62 72 78 88 87'] },
  },
  {
    pair: 'en-US_zh-CN',
    noun: {
      learn: '蝴蝶',
      known: 'butterfly',
      ipa: 'xǔtjě',
      reading: 'húdié',
      picture: 'butterfly',
      pictures: ['butterfly', 'blossom', 'insect', 'garden'],
    },
    sentence: {
      known: 'I drink a cup of hot tea every morning.',
      words: [
        ['我', 'I', { reading: 'wǒ', after: '' }],
        ['每天', 'every day', { reading: 'měitiān', after: '' }],
        ['早上', 'morning', { reading: 'zǎoshang', after: '' }],
        ['都', 'all', { reading: 'dōu', after: '' }],
        ['喝', 'drink', { reading: 'hē', after: '' }],
        ['一杯', 'a cup', { reading: 'yì bēi', after: '' }],
        ['热', 'hot', { reading: 'rè', after: '' }],
        ['茶', 'tea', { reading: 'chá', after: '。' }],
      ],
      taught: 7,
      pictures: ['tea', 'sunrise'],
    },
    ownSentence: {
      known: 'He likes dogs.',
      words: [
        ['他', 'he', { reading: 'tā', after: '' }],
        ['喜欢', 'likes', { reading: 'xǐhuan', after: '' }],
        ['狗', 'dogs', { reading: 'gǒu', after: '。' }],
      ],
      taught: 1,
      pictures: ['dog'],
    },
    topicSentence: {
      learn: '请问，火车站在哪里？',
      known: 'Excuse me, where is the railway station?',
      picture: 'station',
    },
    letter: {
      letter: 'q',
      letterIpa: 'tɕʰ',
      learn: 'qìqiú',
      known: 'balloon',
      ipa: 'tɕʰîtɕʰjǒʊ',
      picture: 'balloon',
      writing: 'pinyin',
    },
    missing: {
      learn: 'māo',
      known: 'cat',
      ipa: 'máʊ',
      picture: 'cat',
      gap: 'm_o',
      markup: `m${bold('ā')}o`,
      writing: 'pinyin',
    },
    stress: {
      learn: '东西',
      known: 'thing',
      ipa: 'tʊ́ŋɕi',
      picture: 'gift',
      markup: `${bold('东')}西`,
      notes: 'The second syllable is light.',
    },
    soundPair: [
      { learn: '买', known: 'to buy', ipa: 'màɪ', picture: 'shopping' },
      { learn: '卖', known: 'to sell', ipa: 'mâɪ', picture: 'money' },
    ],
    tone: {
      learn: '老师',
      known: 'teacher',
      ipa: 'làʊʂɨ́',
      picture: 'teacher',
      numbers: '3 + 1',
      model: '小说',
      notes: 'A third tone stays low before another tone.',
    },
    strokes: { paths: ['M50 14C48 45 36 72 14 88', 'M50 40C60 62 72 78 88 87'] },
  },
  {
    pair: 'en-US_he-IL',
    noun: {
      learn: 'פַּרְפַּר',
      known: 'butterfly',
      ipa: 'paʁˈpaʁ',
      gender: 'masculine',
      picture: 'butterfly',
      pictures: ['butterfly', 'blossom'],
    },
    sentence: {
      known: 'The girl eats a red apple.',
      words: [
        ['הַיַּלְדָּה', 'the girl', { root: 'יַלְדָּה' }],
        ['אוֹכֶלֶת', 'eats', { root: 'לֶאֱכֹל' }],
        ['תַּפּוּחַ', 'apple', { gender: 'masculine' }],
        ['אָדֹם', 'red', { after: '.' }],
      ],
      taught: 2,
      pictures: ['apple', 'girl'],
    },
    ownSentence: {
      known: 'I have a small dog.',
      words: [
        ['יֵשׁ', 'there is'],
        ['לִי', 'to me'],
        ['כֶּלֶב', 'dog', { gender: 'masculine' }],
        ['קָטָן', 'small', { after: '.' }],
      ],
      taught: 2,
      pictures: ['dog'],
    },
    topicSentence: {
      learn: 'סְלִיחָה, אֵיפֹה הַתַּחֲנָה?',
      known: 'Excuse me, where is the station?',
      picture: 'station',
    },
    letter: {
      letter: 'ש',
      letterIpa: 'ʃ',
      learn: 'שֶׁמֶשׁ',
      known: 'sun',
      ipa: 'ˈʃemeʃ',
      picture: 'sun',
      writing: 'printed',
    },
    missing: {
      learn: 'בַּיִת',
      known: 'house',
      ipa: 'ˈbajit',
      picture: 'house',
      gap: '_ַיִת',
      markup: `${bold('בַּ')}יִת`,
    },
    stress: {
      learn: 'בֹּקֶר',
      known: 'morning',
      ipa: 'ˈbokeʁ',
      picture: 'sunrise',
      markup: `${bold('בֹּ')}קֶר`,
      notes: 'Most Hebrew words are stressed on the last syllable. This one is not.',
    },
    soundPair: [
      { learn: 'כַּר', known: 'pillow', ipa: 'kaʁ', picture: 'bed' },
      { learn: 'הַר', known: 'mountain', ipa: 'haʁ', picture: 'mountain' },
    ],
  },
];
