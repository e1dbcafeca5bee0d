/**
 * What the first screens don't need: the browser fetches it as one file when they stand, and each
 * module runs when it is first shown. It has to stay the only file of its kind: whatever two of
 * them shared would load before the first screen.
 */
export { laterTexts } from '#/texts/laterTexts';
export * as modals from './laterModals';
export * as screens from './laterScreens';
