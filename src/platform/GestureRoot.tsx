// Phones need this library before anything else.
import 'react-native-gesture-handler';

/** Gestures are recognised inside of it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
