/** Import this where a test follows an animation: there is no phone here that would run it. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: there is no other way to say it
const { default: helper } = require('react-native/src/private/animated/NativeAnimatedHelper');

helper.shouldUseNativeDriver = () => false;

export {};
