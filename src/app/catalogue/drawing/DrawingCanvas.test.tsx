/*
 * Checks that the pad answers the surface's report of a save with the matching popup: the surface
 * is mocked, its callback is called by hand, and the top of the modal stack is compared.
 */
import { render } from '@testing-library/react-native';
import { act } from 'react';
import { modalStackState } from '#/navigation/modalApi';
import { DrawingCanvas } from './DrawingCanvas';

let mockReportSaved: (isSaved: boolean) => void;
// Jest hoists this call above the imports and lets the factory use an outer variable only if its
// name starts with "mock".
jest.mock('#/platform/DrawingCanvas', () => ({
  DrawingCanvas: ({ onSaved }: { onSaved: typeof mockReportSaved }) => {
    mockReportSaved = onSaved;
    return null;
  },
}));

test.each([
  [true, 'saved! (i hope)'],
  [false, 'not saved'],
])('a drawing of which the surface says %s is "%s"', (isSaved, subtitle) => {
  render(<DrawingCanvas />);
  act(() => mockReportSaved(isSaved));
  expect(modalStackState.get().at(-1)).toMatchObject({
    name: 'Popup',
    params: { popupData: { subtitle } },
  });
});
