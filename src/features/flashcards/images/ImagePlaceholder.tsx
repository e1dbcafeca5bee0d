import {
  ActivityIndicator,
  ImageBackground,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { pictures } from '#/images/pictures';
import { palette } from '#/ui-kit/palette';

/** Stands where a picture is on its way. */
export const ImagePlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ImageBackground
    source={pictures.placeholder_image!.source()}
    resizeMode="cover"
    imageStyle={styles.picture}
    style={[styles.area, style]}
  >
    <ActivityIndicator size="small" color={palette.black} />
  </ImageBackground>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
