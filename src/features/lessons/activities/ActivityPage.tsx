import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';

type Props = {
  children: ReactNode;
  /** The continue bar: it lies over the foot of the page, and all of the page can be scrolled out from under it. */
  bar?: ReactNode;
  /** Answers to choose from, below the page. */
  panel?: ReactNode;
  ref?: Ref<ScrollView>;
};

/** One item of an activity. */
export const ActivityPage = ({ children, bar, panel, ref }: Props) => (
  <View style={styles.page}>
    <ScrollView
      ref={ref}
      style={styles.scroll}
      contentContainerStyle={[styles.content, !panel && styles.aboveBar]}
    >
      {children}
    </ScrollView>
    {panel}
    {bar}
  </View>
);

export const ActivityInstruction = ({ children }: { children: ReactNode }) => (
  <Text style={styles.instruction}>{children}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  content: { gap: MVS(16), paddingHorizontal: scale(16), paddingVertical: MVS(12) },
  aboveBar: { paddingBottom: MVS(170) },
  instruction: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(18),
    lineHeight: MVS(26),
    textAlign: 'center',
  },
});
