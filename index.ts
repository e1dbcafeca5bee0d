import '#/platform/GestureRoot';
import { startApp } from '#/app/startApp';

if (__DEV__ && globalThis.location?.search?.includes('gallery')) {
  require('./dev/gallery/start');
} else {
  startApp();
}
