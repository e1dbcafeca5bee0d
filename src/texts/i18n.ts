import { isDevMode } from '#/platform/buildSettings';
import { getDeviceLanguages } from '#/platform/deviceLanguages';
import { keyValueStorage } from '#/platform/keyValueStorage';
import { forceLayoutDirection } from '#/platform/layoutDirection';
import { firstTexts } from './firstTexts';
import type { laterTexts } from './laterTexts';
import type { ComputedKey, TextGroupKey, TextKey, TextParams, TextParamsOf } from './textKeys';

/** A text, or a group: a record of further texts and groups. */
type Texts = string | { readonly [key: string]: Texts };

const tables: Record<string, Texts> = { en: firstTexts };

export const addLaterTexts = (texts: typeof laterTexts): void => {
  tables.en = { ...firstTexts, ...texts };
};

const ownValue = (group: Texts | undefined, key: string): Texts | undefined =>
  typeof group === 'object' && Object.hasOwn(group, key) ? group[key] : undefined;

const pluralForm = (group: Texts, count: TextParams[string]): Texts | undefined => {
  if (Number(count) === 0) return ownValue(group, 'zero') ?? ownValue(group, 'other');
  return ownValue(group, Number(count) === 1 ? 'one' : 'other');
};

const fill = (text: string, params: TextParams) =>
  text.replace(/%\{(\w+)\}/g, (_, name: string) => String(params[name] ?? ''));

/**
 * The text under a key path, with its placeholders filled. With `count`, a plural group gives the
 * form for that number; without it, a group gives itself. A key that is computed from data may miss
 * and then gives nothing.
 */
function t<Key extends TextKey>(key: Key, ...params: TextParamsOf<Key>): string;
function t(key: TextGroupKey, params: TextParams & { count: number }): string;
function t(key: TextGroupKey): Readonly<Record<string, Texts>>;
function t<Key extends string>(key: ComputedKey<Key>, params?: TextParams): string | undefined;
function t(key: string, params: TextParams = {}): Texts | undefined {
  const found = key.split('.').reduce(ownValue, ownValue(tables, i18n.locale));
  const text =
    typeof found === 'object' && params.count !== undefined
      ? pluralForm(found, params.count)
      : found;
  return typeof text === 'string' ? fill(text, params) : text;
}

const i18n = { locale: 'en', t };

const initializei18n = () => {
  console.log('***** initializei18n START');
  const match = getDeviceLanguages()
    .map(({ languageTag, languageCode, isRightToLeft }) => ({
      locale: Object.keys(tables).find((name) => name === languageTag || name === languageCode),
      isRightToLeft,
    }))
    .find(({ locale }) => locale);
  forceLayoutDirection(match?.isRightToLeft ?? false);
  i18n.locale = match?.locale ?? 'en';
  console.log('***** Using Default Locale');
  if (isDevMode) {
    keyValueStorage.getItem('forceLocale').then(
      async (locale) => {
        if (!locale) return;
        if (locale === 'esMX') tables.esMX = (await import('./esMX')).esMX;
        i18n.locale = locale;
        console.log('***** FORCING LOCALE to', i18n.locale);
      },
      () => {
        // The device's own language stays.
      },
    );
  }
  console.log('***** initializei18n END');
};

initializei18n();

export { t };
export default i18n;
