/** A browser scales the whole page, not single texts. */
export const setComponentDefaults = (): void => {};
