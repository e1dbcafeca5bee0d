import { findReadings } from '../../learning/findReadings';

/** Puts the mark on one of its vowels, the first being 0. */
export const markVowel = (word: string, place: number) => {
  let vowel = 0;
  return word.replace(/[аеёиоуыэюя]/g, (letter) =>
    vowel++ === place ? `${letter}\u0301` : letter,
  );
};

/** How many vowels are before the stress, in IPA or in a word with its mark. */
const findStress = (reading: string) => {
  const [before = '', after] = reading.split(/ˈ|.\u0301/);
  return after === undefined
    ? undefined
    : (before.match(/[аеёиоуыэюяaɐəeɛɪiɨoɵuʊæʉ]/g)?.length ?? 0);
};

/** How forms lead back to their verb. */
const ENDINGS: readonly (readonly [RegExp, string])[] = [
  [/(?<=[аеияу])л[аои]?$/, 'ть'],
  [/(?<=[ая])(?:ю|ешь|ет|ем|ете|ют|й|йте)$/, 'ть'],
  [/ите$/, 'ить'],
  [/у(?:ю|ешь|ет|ем|ете|ют|й|йте)$/, 'овать'],
];

/** Verbs whose forms move the stress: "взяла́", "на́чал", "создаёт". */
const MOVING = new RegExp(
  `^(?:в[ыо]?|вз|до|за|из|ис|на|об?|от|пере|подо?|по|при|пре|про|разо?|рас|со?|соз|у)?(?:${[
    'бра|вра|взя|гна|да|дра|жда|зва|зна|кля|лга|ня|рва|спа|ста|ча',
    'би|бы|ви|гни|жи|ли|мере|пере|пи|плы|тере|чи',
  ].join('|')})ть$`,
);

/** Most verbs keep the stress of their infinitive, which the tables have: "загружа́ла" has that of "загружа́ть". */
export const stressRussianVerb = (word: string): string | undefined => {
  const form = word.replace(/с[ья]$/, '');
  for (const [ending, infinitive] of ENDINGS) {
    const verb = form.replace(ending, infinitive);
    if (verb === form || MOVING.test(verb)) continue;
    const [{ reading = '' } = {}] = findReadings('ru-RU', form === word ? verb : `${verb}ся`);
    const place = findStress(reading);
    if (place === undefined) continue;
    // "Парку́ю" is shorter than "паркова́ть".
    const last = form.replace(ending, '').match(/[аеёиоуыэюя]/g)?.length ?? 0;
    return markVowel(word, infinitive === 'овать' ? Math.min(place, last) : place);
  }
  return undefined;
};
