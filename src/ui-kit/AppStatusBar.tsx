/*
 * Sets a strip of the configured height around the system status bar. The colour goes to the strip
 * alone, the remaining props to `SystemStatusBar`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SystemStatusBar } from '#/platform/SystemStatusBar';
import { config } from './config';

type Props = ComponentProps<typeof SystemStatusBar> & { backgroundColor?: string };

export const AppStatusBar = ({ backgroundColor, ...statusBar }: Props) => (
  <View style={{ height: config.statusbar_height, zIndex: 100, backgroundColor }}>
    <SystemStatusBar {...statusBar} />
  </View>
);
