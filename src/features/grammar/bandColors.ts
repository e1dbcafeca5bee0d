/** Of the band, from left to right, that opens a grammar text. */
export const bandColors = ['#4776E6', '#8E54E9'] as const;
