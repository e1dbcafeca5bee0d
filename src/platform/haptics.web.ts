const PATTERNS: Record<string, number | number[]> = {
  impactHeavy: 40,
  longPress: 40,
  notificationSuccess: [20, 60, 30],
  notificationWarning: [30, 80, 30],
  notificationError: [40, 50, 40, 50, 40],
};

export const triggerHaptic = (type: string) => {
  // Browsers complain about a vibration before the first touch.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(PATTERNS[type] ?? 15);
};
