/*
 * Starts the app, and in development lets the gallery's stories load on demand.
 */
import '#/platform/GestureRoot';
import { guestGroups } from '#/app/catalogue/storyGroup';
import { startApp } from '#/app/startApp';

if (__DEV__) guestGroups.load = () => require('./dev/gallery/galleryStories').galleryStories;
startApp();
