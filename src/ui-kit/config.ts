/*
 * Gathers device facts, sizes, colours and fonts into one flat object, so that components can read
 * them from a single import. Colours and fonts are spread last, so a key of theirs would replace
 * one of the same name above.
 */
import { isDevMode } from '#/platform/buildSettings';
import { device } from '#/platform/device';
import { configColors } from './configColors';
import { configFonts } from './configFonts';
import { verticalScale } from './scaling';
import { device_height, device_width, scaleAmount } from './windowMetrics';

export { scaleAmount };

/** Computed once at start; turning the phone or resizing the window changes none of it. */
export const config = {
  app_build_number: device.buildNumber,
  app_full_version: `${device.appVersion}.${device.buildNumber}`,
  app_version: device.appVersion,
  device_height,
  device_width,
  isAndroid: device.platform === 'android',
  isDevMode,
  isIos: device.platform === 'ios',
  is_device_tall: device_height / device_width > 17 / 9,
  os_version: device.systemVersion,
  platform_os: device.platform,
  statusbar_height: 0,
  tabbar_height: Math.max(verticalScale(47), 47),
  ...configColors,
  ...configFonts,
};

/**
 * Kept apart from config because the maker's name has to be awaited.
 */
export const deviceCompleteModel = async (): Promise<string> =>
  `${await device.getManufacturer()} ${device.model}`;
