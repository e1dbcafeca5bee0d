export { easeIn, easeInOut, easeOut, useAnimatedValue } from '@tavrel/ui-kit/src/easing';
