/*
 * Adds a decorative shape and a test id to the plain notch-aware frame and passes the other props
 * on. The shape lies in the frame's content area, so it ends above the bottom strip, and touches
 * go through it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackgroundShapeSvg } from './drawings/BackgroundShapeSvg';
import { NotchAwareFullView } from './NotchAwareFullView';
import { scale } from './scaling';
import { testIdProps } from './testIds';

type Props = ComponentProps<typeof NotchAwareFullView> & { testId?: string };

/**
 * Worked out once, when the module loads. The height follows from it as 420 to 376, which keeps
 * the proportions at any scale.
 */
const WIDTH = scale(376);

/** The frame of the hubs: a light shape rises from its lower right corner, behind the content. */
export const NotchAwareFullViewWithBackgroundShape = ({ children, testId, ...frame }: Props) => (
  <View style={StyleSheet.absoluteFill} {...testIdProps(testId)}>
    <NotchAwareFullView {...frame}>
      <View style={styles.shape}>
        <BackgroundShapeSvg width={WIDTH} height={(WIDTH * 420) / 376} />
      </View>
      {children}
    </NotchAwareFullView>
  </View>
);

const styles = StyleSheet.create({
  shape: { position: 'absolute', right: 0, bottom: 0, zIndex: -100, pointerEvents: 'none' },
});
