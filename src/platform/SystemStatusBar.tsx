import { StatusBar, type StatusBarProps } from 'expo-status-bar';

/** The system's own bar of clock and battery: `hidden`, `style` "light" or "dark". */
export const SystemStatusBar = (props: StatusBarProps) => <StatusBar {...props} />;
