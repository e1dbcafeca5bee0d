/** In a browser the keyboard must not get there either. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut, inert: isOut });
