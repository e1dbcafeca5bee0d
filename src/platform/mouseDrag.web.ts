/** A shorter way is a click with an unsteady hand. */
const MIN_DISTANCE = 5;

const findRow = (target: EventTarget | null): Element | undefined => {
  for (let element = target as Element | null; element; element = element.parentElement) {
    const isWider = element.scrollWidth > element.clientWidth;
    if (isWider && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element;
  }
  return undefined;
};

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Rows that run off to the side have no scroll bar; a mouse pulls them as a finger does. */
export const letMouseDragRows = (): void => {
  window.addEventListener('pointerdown', (start) => {
    const row = start.pointerType === 'mouse' && start.button === 0 && findRow(start.target);
    if (!row) return;
    const before = row.scrollLeft;
    let isDragged = false;
    const drag = ({ clientX }: PointerEvent) => {
      const distance = clientX - start.clientX;
      isDragged ||= Math.abs(distance) > MIN_DISTANCE;
      if (isDragged) row.scrollLeft = before - distance;
    };
    const release = () => {
      window.removeEventListener('pointermove', drag);
      window.removeEventListener('pointerup', release);
      window.removeEventListener('pointercancel', release);
      window.removeEventListener('dragstart', swallow, true);
      if (!isDragged) return;
      // What lies under the mouse at the end was not clicked.
      window.addEventListener('click', swallow, true);
      setTimeout(() => window.removeEventListener('click', swallow, true));
    };
    window.addEventListener('pointermove', drag);
    window.addEventListener('pointerup', release);
    window.addEventListener('pointercancel', release);
    // A browser would carry a copy of the picture away.
    window.addEventListener('dragstart', swallow, true);
  });
};
