/*
 * Lays a small spinner over a stock picture; the caller's style comes last, so it sets the size
 * and place of the whole.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '#/images/pictures';
import { Picture } from '#/platform/Picture';
import { palette } from '#/ui-kit/palette';

/** Stands where a picture is on its way. */
export const ImagePlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.area, style]}>
    <Picture
      source={pictures.placeholder_image!.source()}
      resizeMode="cover"
      style={styles.picture}
    />
    <ActivityIndicator size="small" color={palette.black} />
  </View>
);

/**
 * The picture is out of the layout flow, so the spinner alone is centred, and the area clips the
 * picture.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
