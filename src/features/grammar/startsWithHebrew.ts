const STARTS_WITH_HEBREW = /^\P{L}*\p{Script=Hebrew}/u;

/** Whether the first letter of a text is Hebrew, by which browsers and phones set its direction. */
export const startsWithHebrew = (text: string): boolean => STARTS_WITH_HEBREW.test(text);
