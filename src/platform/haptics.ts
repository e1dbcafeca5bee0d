/*
 * Maps pattern names to functions without arguments that play them, so that nothing is felt until
 * triggerHaptic looks a name up and calls its entry. Impacts, notifications and selection go
 * through the same calls on both systems, while the entries built with touch play Android's own
 * effect there and a similar impact or selection elsewhere.
 */
import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';
import { device } from './device';

const { AndroidHaptics, ImpactFeedbackStyle, NotificationFeedbackType } = Haptics;

const impact = (style: Haptics.ImpactFeedbackStyle) => () => Haptics.impactAsync(style);
const notify = (type: Haptics.NotificationFeedbackType) => () => Haptics.notificationAsync(type);
/**
 * The platform is looked up when the pattern plays, not when the table is built. On an iPhone,
 * longPress therefore ends in the medium impact.
 */
const touch = (type: Haptics.AndroidHaptics, elsewhere: () => Promise<void>) => () =>
  device.platform === 'android' ? Haptics.performAndroidHapticsAsync(type) : elsewhere();

const light = impact(ImpactFeedbackStyle.Light);
const medium = impact(ImpactFeedbackStyle.Medium);

const HAPTICS = {
  selection: Haptics.selectionAsync,
  impactLight: light,
  impactMedium: medium,
  impactHeavy: impact(ImpactFeedbackStyle.Heavy),
  rigid: impact(ImpactFeedbackStyle.Rigid),
  soft: impact(ImpactFeedbackStyle.Soft),
  notificationSuccess: notify(NotificationFeedbackType.Success),
  notificationWarning: notify(NotificationFeedbackType.Warning),
  notificationError: notify(NotificationFeedbackType.Error),
  clockTick: touch(AndroidHaptics.Clock_Tick, Haptics.selectionAsync),
  contextClick: touch(AndroidHaptics.Context_Click, medium),
  keyboardPress: touch(AndroidHaptics.Keyboard_Press, light),
  keyboardRelease: touch(AndroidHaptics.Keyboard_Release, light),
  keyboardTap: touch(AndroidHaptics.Keyboard_Tap, light),
  longPress: touch(AndroidHaptics.Long_Press, medium),
  textHandleMove: touch(AndroidHaptics.Text_Handle_Move, Haptics.selectionAsync),
  virtualKey: touch(AndroidHaptics.Virtual_Key, light),
  virtualKeyRelease: touch(AndroidHaptics.Virtual_Key_Release, light),
} satisfies Record<string, () => Promise<void>>;

/**
 * Own members alone count: a name such as toString, which the table inherits, is unknown and gets
 * the light impact.
 */
const isKnown = (type: string): type is keyof typeof HAPTICS => Object.hasOwn(HAPTICS, type);

/** Plays a pattern by its name; where the device can't, a short vibration takes its place. */
export const triggerHaptic = (type: string) => {
  const play = isKnown(type) ? HAPTICS[type] : light;
  play().catch(() => Vibration.vibrate(40));
};
