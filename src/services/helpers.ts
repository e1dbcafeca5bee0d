/**
 * Draws random values and checks or tidies text, keeping no state between calls. Both bounds of a
 * random integer can come up, and fractional bounds are drawn inwards: 1.2 and 3.8 leave 2 and 3.
 */
export const getRandomInt = (min: number, max: number): number => {
  const lowest = Math.ceil(min);
  return lowest + Math.floor(Math.random() * (Math.floor(max) - lowest + 1));
};

export const get0Or1Random = (): 0 | 1 => (Math.random() < 0.5 ? 0 : 1);

/**
 * For an empty list the bounds are 0 and -1, so the width is 0, the index is 0 and the lookup
 * gives undefined.
 */
export const getRandomElement = <Element>(list: readonly Element[]): Element | undefined =>
  list[getRandomInt(0, list.length - 1)];

const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-[1-5][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i;

export const isUUID = (text: string): boolean => UUID.test(text);

const LOCAL_PART = /^[^\s<>()[\]\\.,;:@"]+(\.[^\s<>()[\]\\.,;:@"]+)*$/;
const QUOTED_LOCAL_PART = /^".+"$/;
const ADDRESS_DOMAIN = /^\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]$/;
const NAME_DOMAIN = /^([a-z\d-]+\.)+[a-z]{2,}$/;

export const validateEmail = (value: unknown): boolean => {
  const text = String(value).toLowerCase();
  // A quoted local part may hold an @ itself, so the last one divides. With none, `at` is -1 and
  // `at > 0` refuses the text, as it does an empty local part.
  const at = text.lastIndexOf('@');
  const local = text.slice(0, at);
  const domain = text.slice(at + 1);
  return (
    at > 0 &&
    (LOCAL_PART.test(local) || QUOTED_LOCAL_PART.test(local)) &&
    (ADDRESS_DOMAIN.test(domain) || NAME_DOMAIN.test(domain))
  );
};

/** Trims both ends and shortens the first run of blanks inside the text; later runs stay. */
export const fullTrim = (text: string): string => text.trim().replace(/ +/, ' ');
