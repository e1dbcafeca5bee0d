import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';

type Props = {
  children: ReactNode;
  /** Lies over the foot of the page: the bar that goes on, or a panel of answers. */
  footer?: ReactNode;
  ref?: Ref<ScrollView>;
};

/** One item of an activity. Whatever its length, all of it can be scrolled out from under the bar. */
export const ActivityPage = ({ children, footer, ref }: Props) => (
  <View style={styles.page}>
    <ScrollView ref={ref} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {footer}
  </View>
);

export const ActivityInstruction = ({ children }: { children: ReactNode }) => (
  <Text style={styles.instruction}>{children}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    gap: MVS(16),
    paddingHorizontal: scale(16),
    paddingTop: MVS(12),
    paddingBottom: MVS(170),
  },
  instruction: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(18),
    lineHeight: MVS(26),
    textAlign: 'center',
  },
});
