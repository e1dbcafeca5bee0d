/*
 * Lays out a numbered legal text from small blocks. Apart from the title, a block is a row with a
 * narrow cell for the number or bullet and a wider one for the text. Flex shares set the
 * indentation, so the cells have to keep their proportions for the blocks to line up under each
 * other.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config, scaleAmount } from '#/ui-kit/config';

type ParagraphProps = {
  /** The heading that the paragraph runs on from. */
  attention?: string;
  children?: string;
};

export const TOSTitle = ({ children }: { children: string }) => (
  <View style={styles.titleRow}>
    <Text accessibilityRole="header" style={[styles.title, styles.centered]}>
      {children}
    </Text>
  </View>
);

/**
 * The heading and the text run on in one line, since nested Text flows inline: "Your Data" and "To
 * provide" give "Your Data. To provide". Without children, the heading still gets its full stop.
 * An empty heading counts as none.
 */
export const TOSAttentionedParagraph = ({ attention, children = '' }: ParagraphProps) =>
  attention ? (
    <Text style={styles.body}>
      <Text style={styles.heading}>{attention}</Text>
      {`. ${children}`}
    </Text>
  ) : (
    <Text style={styles.body}>{children}</Text>
  );

type SectionProps = {
  index: string;
  /** One paragraph; what follows it stands beside the section. */
  children: ReactElement<ParagraphProps>;
};

export const TOSSection = ({ index, children }: SectionProps) => (
  <View style={[styles.row, styles.section]}>
    <View style={styles.narrow}>
      <Text numberOfLines={1} style={styles.number}>{`${index}) `}</Text>
    </View>
    <View style={styles.sectionText}>{children}</View>
  </View>
);

/**
 * The empty cell takes the place of the number, so this text starts at the same edge as the
 * section above it.
 */
export const TOSTextInsert = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <View style={styles.narrow} />
    <Text style={[styles.body, styles.sectionText]}>{children}</Text>
  </View>
);

/**
 * Marker and text share the row 1 to 3, against 1 to 5 for ordered items and 1 to 10 for sections,
 * so bullets are indented furthest.
 */
export const TOSUnorderedItem = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <Text style={[styles.title, styles.narrow, styles.marker]}>{'• '}</Text>
    <Text style={[styles.body, styles.unorderedText]}>{children}</Text>
  </View>
);

export const TOSOrderedItem = ({ index, ...paragraph }: ParagraphProps & { index: string }) => (
  <View style={styles.row}>
    <Text style={[styles.title, styles.narrow, styles.marker]}>{index}</Text>
    <View style={styles.orderedText}>
      <TOSAttentionedParagraph {...paragraph} />
    </View>
  </View>
);

const font = { fontFamily: config.font, color: config.color_darkest_grey };
const small = { ...font, fontSize: 14 * scaleAmount, lineHeight: 21 * scaleAmount };

/**
 * Styles later in an array win: a section's top margin of 18 replaces the 8 of its row.
 */
const styles = StyleSheet.create({
  titleRow: { alignItems: 'center', marginBottom: 12 },
  title: {
    ...font,
    fontSize: 16 * scaleAmount,
    lineHeight: 21 * scaleAmount,
    fontWeight: 'bold',
  },
  centered: { textAlign: 'center' },
  number: { ...small, fontWeight: 'bold', textAlign: 'right' },
  heading: { fontWeight: 'bold', textDecorationLine: 'underline' },
  body: small,
  row: { flexDirection: 'row', gap: 6, marginTop: 8, paddingHorizontal: 20 },
  section: { marginTop: 18 },
  // The widths are shares of the row.
  narrow: { flex: 1 },
  marker: { textAlign: 'right' },
  sectionText: { flex: 10 },
  unorderedText: { flex: 3 },
  orderedText: { flex: 5 },
});
