/**
 * Parses, normalizes, compares and joins texts. Comparing without case lowercases both texts by
 * the rules of the locale and brings them to NFC, so that an accent typed as a separate character
 * matches the composed letter.
 */
export const safeJsonParse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    // Valid JSON never parses to undefined, so callers can tell a failure from the text `null`.
    return undefined;
  }
};

export const normalizedString = (text: string) => text.normalize('NFC');

export const normalizedLowercaseString = (text: string, locale: string) =>
  normalizedString(text.toLocaleLowerCase(locale));

export const compareStrings = (
  locale: string,
  a: string,
  b: string,
  options: Intl.CollatorOptions = {},
) => a.localeCompare(b, locale, options);

export const compareStringsCaseInsensitive = (
  locale: string,
  a: string,
  b: string,
  options: Intl.CollatorOptions = {},
) =>
  compareStrings(
    locale,
    normalizedLowercaseString(a, locale),
    normalizedLowercaseString(b, locale),
    { usage: 'search', ...options },
  );

export const buildFullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`;
