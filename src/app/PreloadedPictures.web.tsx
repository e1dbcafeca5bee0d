import { StyleSheet, View } from 'react-native';
import { ErrorImage } from '#/images/ErrorImage';
import { ImgLoader } from '#/images/ImgLoader';
import { PauseImage } from '#/images/PauseImage';

/** The pictures that tell of a lost connection can't be fetched when it is lost. */
export const PreloadedPictures = () => (
  <View aria-hidden style={styles.hidden}>
    <PauseImage />
    <ErrorImage />
    <ImgLoader source="maintenance" />
  </View>
);

const styles = StyleSheet.create({ hidden: { display: 'none' } });
