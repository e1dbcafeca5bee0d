/*
 * Works out how far a list must scroll so that the selected row isn't hidden by the panel. Layout
 * callbacks collect the heights of the list, the bar and the panel, the place of each row and the
 * current offset. A change in selection or in a height that matters runs `reveal`, which scrolls
 * only if the row isn't in full view. The caller has to attach all the callbacks and add `covered`
 * as padding below the rows.
 */
import { useEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

type Row = { y: number; height: number };

/** Keeps one row of a list in sight while a panel covers the foot of the list and the bar below it. */
export const useRowAbove = (selected: number | undefined) => {
  const list = useRef<ScrollView>(null);
  // Rows and offset are refs, since they change often and are only read inside `reveal`; a state
  // would render the list on each scroll event.
  const rows = useRef<Row[]>([]);
  const offset = useRef(0);
  const [listHeight, setListHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const [panelHeight, setPanelHeight] = useState(0);
  // The panel lies over the bar first, and only what rises above the bar hides the list: a panel
  // of 300 over a bar of 100 covers 200.
  const covered = selected === undefined ? 0 : Math.max(0, panelHeight - barHeight);

  const reveal = () => {
    const row = selected === undefined ? undefined : rows.current[selected];
    // A row that hasn't been laid out yet has no place to scroll to.
    if (!row) return;
    // The smallest offset at which the foot of the row is still in sight. With a list of 600, 200
    // covered and a row of height 40 at 500, this is 540 - 400 = 140.
    const lowest = row.y + row.height - (listHeight - covered);
    // The row's top is the upper limit. In the same example an offset of 0 becomes 140, 200 stays
    // as it is, and 520 goes back to 500. A row taller than the free space is shown from its top.
    const y = Math.min(Math.max(offset.current, lowest), row.y);
    if (y !== offset.current) list.current?.scrollTo({ y });
  };
  useEffect(reveal, [selected, covered, listHeight]);

  const measure =
    (setHeight: (height: number) => void) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setHeight(nativeEvent.layout.height);
  return {
    covered,
    listProps: {
      ref: list,
      // Only now is there room to scroll to.
      onContentSizeChange: reveal,
      onLayout: measure(setListHeight),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
      scrollEventThrottle: 16,
    },
    measureBar: measure(setBarHeight),
    measurePanel: measure(setPanelHeight),
    measureRow:
      (index: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        rows.current[index] = nativeEvent.layout;
      },
  };
};
