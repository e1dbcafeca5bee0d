/*
 * Sorts the device into phone, small phone, tablet or desktop by its window, once when the module
 * loads, and picks styles and values by that class. Turning the device later changes nothing here.
 */
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { device } from '#/platform/device';

/**
 * A square window counts as portrait.
 */
export const deviceOrientation: 'landscape' | 'portrait' =
  device.window.width > device.window.height ? 'landscape' : 'portrait';

/**
 * Width 599 in portrait is a phone, 600 a tablet; a phone held in landscape at load counts as
 * desktop.
 */
const isPhone = deviceOrientation === 'portrait' && device.window.width < 600;

/**
 * A small phone is also a phone, so both flags are true for it; the other classes exclude each
 * other.
 */
export const deviceQueries = {
  isPhone,
  isSmallPhone: isPhone && device.window.height < 700,
  isTablet: deviceOrientation === 'portrait' && !isPhone,
  isDesktop: deviceOrientation === 'landscape',
};

type AnyStyle = ViewStyle & TextStyle & ImageStyle;
type PerDevice<T> = { all?: T; phone?: T; smallPhone?: T; tablet?: T; desktop?: T };

/** One flat style; the more special device wins key by key. */
export const createResponsiveStylesheet = <T extends object = AnyStyle>(
  styles: PerDevice<T | readonly T[]>,
): T =>
  StyleSheet.flatten([
    styles.all,
    deviceQueries.isPhone && styles.phone,
    deviceQueries.isSmallPhone && styles.smallPhone,
    deviceQueries.isTablet && styles.tablet,
    deviceQueries.isDesktop && styles.desktop,
  ] as AnyStyle[]) as T;

/** The first value given for this device; 0, false and null count as given. */
export const responsiveValue = <T>(values: PerDevice<T>): T => {
  // Runs from special to general, because the first match wins: with all 8 and smallPhone 7, a
  // small phone gets 7 and other devices 8.
  const candidates: (T | undefined)[] = [
    deviceQueries.isSmallPhone ? values.smallPhone : undefined,
    deviceQueries.isPhone ? values.phone : undefined,
    deviceQueries.isTablet ? values.tablet : undefined,
    deviceQueries.isDesktop ? values.desktop : undefined,
    values.all,
  ];
  return candidates.find((value) => value !== undefined) as T;
};
