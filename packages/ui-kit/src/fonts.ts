/**
 * Maps the regular and bold text styles to font family names.
 */
export const fonts = { primary: 'CircularStd-Book', primary_bold: 'CircularStd-Bold' } as const;
