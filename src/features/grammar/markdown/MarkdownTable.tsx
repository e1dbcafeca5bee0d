/*
 * Sizes a markdown table by its texts and lets it scroll sideways when it is too wide.
 * `MarkdownTable` reads the texts from the node and passes the computed layout down by context,
 * because the cells reach it as ready-made children. The measured width and the scroll offset are
 * state, so columns and shade follow both.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { config } from '#/ui-kit/config';
import type { MarkdownNode } from '#/ui-kit/parseMarkdown';
import { layOutTable } from './layOutTable';

/**
 * These values count only for a cell outside a table: it gets no padding and an undefined width.
 */
const TableLayout = createContext<ReturnType<typeof layOutTable>>({
  padding: 0,
  widths: [],
  total: 0,
});

/**
 * A node with children counts by their joined texts and its own content is ignored, so nested
 * emphasis is measured as the words it shows.
 */
const getText = ({ content, children }: MarkdownNode): string =>
  children.length > 0 ? children.map(getText).join('') : content;

/**
 * Goes from the table through its parts to their rows, so that head and body end up in one list
 * and share their columns.
 */
const getRows = (table: MarkdownNode) =>
  table.children.flatMap((part) => part.children.map((row) => row.children.map(getText)));

const SHADE = ['rgba(38, 38, 40, 0)', 'rgba(38, 38, 40, 0.35)'];

type Props = { children: ReactNode; node: MarkdownNode; style: StyleProp<ViewStyle> };

/**
 * A table as wide as its words need: what doesn't fit on the phone is reached by scrolling sideways,
 * and a shade at the edge shows that there is more.
 */
export const MarkdownTable = ({ children, node, style }: Props) => {
  // A first guess, until `onLayout` tells the real width.
  const [width, setWidth] = useState(config.device_width - 40);
  const [offset, setOffset] = useState(0);
  const layout = layOutTable(getRows(node), width);
  // The tolerance of 1 absorbs fractions: with a total of 400, a width of 300 and an offset of
  // 99.5, only 0.5 is left and the shade goes.
  const hasMore = layout.total - width - offset > 1;
  return (
    <View style={style}>
      <ScrollView
        horizontal
        // The keyboard scrolls only what it can reach.
        tabIndex={layout.total > width ? 0 : undefined}
        nestedScrollEnabled
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
        scrollEventThrottle={32}
      >
        <TableLayout value={layout}>
          <View style={{ width: layout.total }}>{children}</View>
        </TableLayout>
      </ScrollView>
      {hasMore ? <Gradient colors={SHADE} pointerEvents="none" style={styles.shade} /> : null}
    </View>
  );
};

type CellProps = { children: ReactNode; column: number; style: StyleProp<ViewStyle> };

/**
 * Growing in proportion to the width fills a table wider than its columns: 100 and 200 in 360
 * become 120 and 240. As nothing shrinks, the cells of a column line up from row to row.
 */
export const MarkdownTableCell = ({ children, column, style }: CellProps) => {
  const { padding, widths } = useContext(TableLayout);
  const width = widths[column];
  return (
    <View
      style={[
        style,
        { paddingHorizontal: padding, flexBasis: width, flexGrow: width, flexShrink: 0 },
      ]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 28 },
});
