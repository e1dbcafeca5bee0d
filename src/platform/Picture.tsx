/** A picture of the app itself. */
export { Image as Picture } from 'react-native';
