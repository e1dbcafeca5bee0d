import type { TextProps } from 'react-native';

// The module itself: an import would give a copy of what it exports.
const toolkit = require('react-native') as typeof import('react-native');
const SystemText = toolkit.Text;

const FixedSizeText = (props: TextProps) => <SystemText allowFontScaling={false} {...props} />;

/**
 * Layouts are drawn for the app's own text sizes, whatever the phone's font setting. Function
 * components take no default properties, so the toolkit gets a text component that has them.
 */
export const setComponentDefaults = (): void => {
  Object.defineProperty(toolkit, 'Text', {
    configurable: true,
    enumerable: true,
    get: () => FixedSizeText,
  });
};
