import '#/platform/GestureRoot';
import { startApp } from '#/app-shell/startApp';

if (__DEV__ && globalThis.location?.search?.includes('gallery')) {
  require('./dev/gallery/start');
} else {
  startApp();
}
