import { harden, type Syllable, toCharacter, toSyllable } from './koreanSyllables';

type Change = (syllable: Syllable, before: Syllable | undefined) => void;

const hardenAfterL: Change = (syllable, before) => {
  if (before?.final === 'ㄹ') harden(syllable);
};

/** "내 거" as "내 꺼", "할 거" as "할 꺼", but not "먹는 거". */
const hardenUnlessAfterN: Change = (syllable, before) => {
  if (before?.final !== 'ㄴ') harden(syllable);
};

/** "십육" as "십뉵": so some words begin after a consonant. */
const addN: Change = (syllable, before) => {
  if (before?.final && syllable.initial === 'ㅇ') syllable.initial = 'ㄴ';
};

/** After these stems of verbs an ending begins with a hard sound, which no noun's particle does. */
const STEMS = '젊|닮|굶|삶|옮|검|숨|참|남|넘|신|안|감|담|심|품|껴안|살아남';

/** Forms of verbs that no noun is written like. */
const WILL =
  '[가-힣]*(?<!역)할|갈|볼|쉴|탈|될|만날|마실|보낼|배울|기다릴|[먹읽앉있없찾받]을|도울|쓸';

const COUNTED = '시|살|개|잔|장|번|병|권|달|대|분|가지|그릇|벌|송이|사람|군데|곳|배';
const DIGITS = '영공일이삼사오육칠팔구십백천만';

/** What comes before "여행" and the like in one breath. */
const KINDS =
  '독립|한국|미국|영국|중국|태국|외국|독일|일본|서울|부산|유럽|가족|신혼|배낭|졸업|수학|주말|여름|겨울|공포|액션|점심|저녁';

/** Each pattern finds one syllable that isn't said as its letters tell. */
const RULES: readonly (readonly [pattern: RegExp, change: Change])[] = [
  // "할 수 있어요", "할 줄 알아요": of other words that begin like these, none follows a verb so.
  [
    /(?<=[가-힣] )(?<!를 )(?:수(?=[가는도밖]|\s*(?:[있없.,!?]|$))|걸(?=요|\s*(?:[.,!?]|$))|건(?=[가데]|\s|$)|게(?=요|\s|$)|줄(?=[은을도]?\s*[알아몰모])|듯|뻔|적(?=[이에은도])|데(?=[가도]|\s*[있없]))/g,
    hardenAfterL,
  ],
  [
    /(?<=[가-힣] )(?<!(?:^|[^가-힣])[이그저] |느 )(?:것|거(?=[예에야였라지니죠고면든잖]|\s|[.,!?]|$))/g,
    hardenUnlessAfterN,
  ],
  [new RegExp(`(?<=(?<![가-힣])(?:${WILL}) )[가-힣]`, 'g'), harden],
  // "할게요", "갈게!", "할지", but "길게" is "long" and "달지" of "달다".
  [
    /(?<=[가-힣])(?:게(?=요)|(?<![길달멀들늘글])게(?=\s*(?:[.,!?~]|$))|걸(?=요)|수(?=록)|지(?=[도는]? ?(?:모르|몰|궁금)))|(?<=[할갈올볼될을])[지걸]/g,
    hardenAfterL,
  ],
  [
    new RegExp(
      `(?<=(?<![가-힣])(?:${STEMS}))(?:[다던게겠습]|고(?![하했해로서를가])|지(?=[요도만]|\\s*(?:[않마말못]|$)))`,
      'g',
    ),
    harden,
  ],
  // "읽고" as "일꼬", which a noun such as "닭" doesn't do, and "밟다" as "밥따".
  [
    /[읽맑밝늙굵긁붉묽](?=[가-깋])/g,
    (syllable) => {
      syllable.final = 'ㄼ';
    },
  ],
  [
    /밟(?=[가-힣])(?![아-잏])/g,
    (syllable) => {
      syllable.final = 'ㅂ';
    },
  ],
  [new RegExp(`(?<=(?:열|여덟) ?)(?:${COUNTED})`, 'g'), harden],
  [/(?<=[칠팔])십/g, harden],
  [
    new RegExp(
      `(?<=(?<![가-힣])[${DIGITS}]*[일칠팔])(?:주(?!세)|세|등|대)|(?<=(?<![가-힣])[${DIGITS}]+)점(?!심|원)`,
      'g',
    ),
    harden,
  ],
  [
    /(?<=(?:다음|이번) ?)(?:주(?!말|문|스)|달(?![라러리]))|(?<=오늘 ?)밤|(?<=(?<![가-힣])[물풀산] ?)속/g,
    harden,
  ],
  [/(?<=[십백천만])육/g, addN],
  [/(?<=[열물른흔쉰순든])여(?=[섯덟])|(?<=[물른흔쉰순든])일(?=곱)/g, addN],
  // "무슨 일이에요", "할 일이 있어요", but "일요일".
  [
    /(?<=(?:[한할볼든떤슨런른쁜운]|하는|있는|많은|좋은|싫은|같은) )일(?=[이은을도만들]|\s*(?:[있없.,!?]|때문|$))/g,
    addN,
  ],
  [
    /(?<=무슨 )(?:일(?! ?[본곱반])|요(?=일))|(?<=정말|오늘|내일|주말|지금|선생님)요(?![가-힣])/g,
    addN,
  ],
  [/(?<=(?:^|[^가-힣])[못옷책] )(?:읽|입|잊|일(?=어))/g, addN],
  [
    new RegExp(
      `(?<=(?<![가-힣])(?:${KINDS}) ?)(?:여(?=[행자])|영(?=화)|요(?=리)|역(?=사)|약(?=속))`,
      'g',
    ),
    addN,
  ],
  // Stations: "강남역".
  [/(?<=[가-힣]{2})(?<![번통])역(?=[에이은을까으]|[^가-힣]|$)/g, addN],
  // "of" is said "e".
  [
    /의(?![가-힣])/g,
    (syllable) => {
      syllable.vowel = 'ㅔ';
    },
  ],
];

/** Spells a text so that the letters lead to its sounds, where words and grammar decide them. */
export const respellKorean = (text: string) => {
  const characters = text.split('');
  for (const [pattern, change] of RULES) {
    for (const { index } of text.matchAll(pattern)) {
      const syllable = toSyllable(characters[index]!);
      const before = toSyllable(characters[text[index - 1] === ' ' ? index - 2 : index - 1] ?? '');
      if (!syllable) continue;
      change(syllable, before);
      characters[index] = toCharacter(syllable);
    }
  }
  return characters.join('');
};
