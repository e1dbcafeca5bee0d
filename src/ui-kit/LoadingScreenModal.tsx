import { StyleSheet } from 'react-native';
import { LoadingScreen } from './LoadingScreen';

/** Covers its parent until the work behind it is done. */
export const LoadingScreenModal = ({ backgroundColor }: { backgroundColor?: string }) => (
  <LoadingScreen backgroundColor={backgroundColor} style={StyleSheet.absoluteFill} />
);
