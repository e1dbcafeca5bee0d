import { createContext, type ReactNode, useContext, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ASTNode } from 'react-native-markdown-display';
import { config } from '#/ui-kit/config';
import { getColumnWidths } from './getColumnWidths';

const ColumnWidths = createContext<readonly number[]>([]);

const getText = ({ content, children }: ASTNode): string =>
  children.length > 0 ? children.map(getText).join('') : content;

const getRows = (table: ASTNode) =>
  table.children.flatMap((part) => part.children.map((row) => row.children.map(getText)));

type Props = { children: ReactNode; node: ASTNode; style: StyleProp<ViewStyle> };

/** A table as wide as its words need: what doesn't fit on the phone is reached by scrolling sideways. */
export const MarkdownTable = ({ children, node, style }: Props) => {
  const [width, setWidth] = useState(config.device_width - 40);
  return (
    <View style={style}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        contentContainerStyle={{ minWidth: '100%' }}
      >
        <ColumnWidths value={getColumnWidths(getRows(node), width)}>
          <View style={{ flexGrow: 1 }}>{children}</View>
        </ColumnWidths>
      </ScrollView>
    </View>
  );
};

type CellProps = { children: ReactNode; column: number; style: StyleProp<ViewStyle> };

export const MarkdownTableCell = ({ children, column, style }: CellProps) => {
  const width = useContext(ColumnWidths)[column];
  return (
    <View style={[style, { flexBasis: width, flexGrow: width, flexShrink: 0 }]}>{children}</View>
  );
};
