/*
 * Fills its parent and keeps the content clear of the top and bottom safe-area insets by laying a
 * coloured strip as high as the inset at either end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from './palette';

type Props = {
  children?: ReactNode;
  backgroundColor?: string;
  topNotchBackgroundColor?: string;
  bottomNotchBackgroundColor?: string;
};

const Strip = ({ height, backgroundColor }: { height: number; backgroundColor: string }) =>
  height === 0 ? null : <View style={{ height, backgroundColor }} />;

/**
 * Both strip colours default to `backgroundColor`, so it has to be destructured before them.
 */
export const NotchAwareFullView = ({
  children,
  backgroundColor = palette.white,
  topNotchBackgroundColor = backgroundColor,
  bottomNotchBackgroundColor = backgroundColor,
}: Props) => {
  // The side insets are not used, so in landscape the content may reach under a notch.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
      <Strip height={top} backgroundColor={topNotchBackgroundColor} />
      <View style={styles.content}>{children}</View>
      <Strip height={bottom} backgroundColor={bottomNotchBackgroundColor} />
    </View>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
