import { StyleSheet } from 'react-native';
import { getColorWithAlpha } from './getColorWithAlpha';
import { LoadingScreen } from './LoadingScreen';
import { palette } from './palette';

/** Dims its parent while work goes on; the back button stays with the screen. */
export const LoadingCover = ({ text }: { text?: string }) => (
  <LoadingScreen
    backgroundColor={getColorWithAlpha(palette.black, 0.6)}
    style={styles.cover}
    text={text}
  />
);

const styles = StyleSheet.create({ cover: { position: 'absolute', top: 0, left: 0 } });
