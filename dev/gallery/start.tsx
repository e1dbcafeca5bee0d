/*
 * Sets the component defaults, then registers the gallery as root component.
 */
import { registerRootComponent } from 'expo';
import { setComponentDefaults } from '#/app/setComponentDefaults';
import { Gallery } from './Gallery';

setComponentDefaults();
registerRootComponent(Gallery);
