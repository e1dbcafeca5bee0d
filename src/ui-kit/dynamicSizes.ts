/*
 * Adjusts heights and margins for a few exact device heights per platform, read from config at
 * each call; other devices mostly get their input back.
 */
import { config } from './config';

export const paddExtraHeight = (height: number): number => {
  if (config.device_height === 812) return height;
  return config.device_height === 692 ? 20 : 0;
};

const HEIGHT_FACTORS: Record<string, Record<number, number>> = {
  ios: { 812: 1.4 },
  android: { 692: 1.15, 683: 0.8, 592: 0.76 },
};

/**
 * An iOS height of 100 becomes 140 at 812; unlisted heights keep factor 1.
 */
export const handleDynamicHeight = (height: number): number =>
  height * (HEIGHT_FACTORS[config.platform_os]?.[config.device_height] ?? 1);

export const handleDynamicMargin = (margin: number): number =>
  config.platform_os === 'android' && config.device_height < 700 ? margin * 2.5 : margin;
