/**
 * The pen colours in display order; the first is the default.
 */
export const drawingToolColors = [
  '#000000FF',
  '#FF3820FF',
  '#EB00FFFF',
  '#137FFFFF',
  '#43CD2CFF',
  '#FFD600FF',
  '#FF9141FF',
  '#AF6B50FF',
] as const;
