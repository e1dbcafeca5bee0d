/*
 * Gives the kit's test ids the app's mode and platform on load, then re-exports them.
 */
import { configureTestIds } from '@tavrel/ui-kit/src/testIds';
import { config } from './config';

configureTestIds({ isDevMode: config.isDevMode, platform: config.platform_os });

export { concatTestIds, type TestIdProps, testIdProps } from '@tavrel/ui-kit/src/testIds';
