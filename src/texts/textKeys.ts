import type { en } from './en';

export type TextParams = Readonly<Record<string, string | number | undefined>>;

type KeysOf<Table> = keyof Table & (string | number);

type Entries<Table, Path extends string = ''> = {
  [Key in KeysOf<Table>]: Table[Key] extends string
    ? { path: `${Path}${Key}`; placeholders: Placeholders<Table[Key]> }
    : Entries<Table[Key], `${Path}${Key}.`>;
}[KeysOf<Table>];

type GroupPaths<Table, Path extends string = ''> = {
  [Key in KeysOf<Table>]: Table[Key] extends string
    ? never
    : `${Path}${Key}` | GroupPaths<Table[Key], `${Path}${Key}.`>;
}[KeysOf<Table>];

type Placeholders<Text> = Text extends `${string}%{${infer Name}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never;

type PlaceholdersByKey = {
  [Entry in Entries<typeof en> as Entry['path']]: Entry['placeholders'];
};

/** The key path of a text, such as "OK" or "GLOBAL_ERROR.title". */
export type TextKey = keyof PlaceholdersByKey;

/** The key path of a group of texts, such as "GLOBAL_ERROR". */
export type TextGroupKey = GroupPaths<typeof en>;

/** A text with placeholders asks for a parameter for each of them. */
export type TextParamsOf<Key extends TextKey> = [PlaceholdersByKey[Key]] extends [never]
  ? [params?: TextParams]
  : [params: TextParams & Record<PlaceholdersByKey[Key], string | number>];

/**
 * A key that is put together from data, so that it may miss. Nothing else is one: neither a misspelt
 * key nor a known key, whose call has to fit the text.
 */
export type ComputedKey<Key extends string> = [Key] extends [TextKey | TextGroupKey]
  ? never
  : Record<never, never> extends Record<Key, 1>
    ? Key
    : [Extract<Key, TextKey>] extends [never]
      ? never
      : Key;
