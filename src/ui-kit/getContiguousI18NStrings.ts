import { t } from '#/texts/i18n';

/** The texts `key.1`, `key.2` ... up to the first number without a translation. */
export const getContiguousI18NStrings = (key: string): string[] => {
  const texts: string[] = [];
  for (let number = 1; ; number += 1) {
    const text: string | undefined = t(`${key}.${number}`);
    if (text === undefined || text === null) return texts;
    texts.push(text);
  }
};
