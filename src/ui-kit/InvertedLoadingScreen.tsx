/*
 * A LoadingScreen with a white spinner on pastel green.
 */
import { LoadingScreen } from './LoadingScreen';
import { palette } from './palette';

export const InvertedLoadingScreen = () => (
  <LoadingScreen backgroundColor={palette.pastel_green} spinnerColor={palette.white} />
);
