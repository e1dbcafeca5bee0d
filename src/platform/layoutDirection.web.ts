/**
 * Sets the direction on the page's root element, effective at once.
 */
export const forceLayoutDirection = (isRightToLeft: boolean) => {
  document.documentElement.dir = isRightToLeft ? 'rtl' : 'ltr';
};
