import type { LanguageModule } from '@tavrel/models';

export const learnLanguageDisplayOrder: readonly string[] = [
  'es-MX',
  'fr-FR',
  'it-IT',
  'de-DE',
  'ja-JP',
  'ko-KR',
  'es-ES',
  'ru-RU',
  'pt-BR',
  'zh-CN',
  'nl-NL',
  'he-IL',
  'en-US',
];

const getRank = ({ learn_code }: LanguageModule) => learnLanguageDisplayOrder.indexOf(learn_code);

/** A language that is too new to have a place comes first. */
export const sortByDisplayOrder = (languages: readonly LanguageModule[]): LanguageModule[] =>
  [...languages].sort((left, right) => getRank(left) - getRank(right));
