/**
 * Compares a zero-based position with the list's ends; a lone item is both first and last.
 */
export const isCurrentWordFirst = ({ currentItemIndex }: { currentItemIndex: number }): boolean =>
  currentItemIndex === 0;

export const isCurrentWordLast = ({
  currentItemIndex,
  currentItems,
}: {
  currentItemIndex: number;
  currentItems: readonly unknown[];
}): boolean => currentItemIndex === currentItems.length - 1;
