import { registerRootComponent } from 'expo';
import { setComponentDefaults } from '#/app-shell/setComponentDefaults';
import { Gallery } from './Gallery';

setComponentDefaults();
registerRootComponent(Gallery);
