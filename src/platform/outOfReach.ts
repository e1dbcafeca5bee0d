/** What assistive technology must not find, though it is still drawn. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut });
