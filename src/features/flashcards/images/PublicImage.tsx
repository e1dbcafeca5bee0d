import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FastImage } from '#/platform/FastImage';
import { ImagePlaceholder } from './ImagePlaceholder';

type Props = {
  isLoading: boolean;
  uri?: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<ViewStyle>;
};

/** A picture from the web, behind a placeholder until its owner has heard that it is there. */
export const PublicImage = ({
  isLoading,
  uri,
  onLoad,
  onError,
  style = styles.filling,
  placeholderStyle,
}: Props) => (
  <>
    {uri ? (
      // At its full size from the start: the phone loads nothing for a view without one.
      <FastImage
        resizeMode="contain"
        source={{ uri }}
        onLoad={onLoad}
        onError={onError}
        style={style}
      />
    ) : (
      <View style={style} />
    )}
    {isLoading ? <ImagePlaceholder style={[StyleSheet.absoluteFill, placeholderStyle]} /> : null}
  </>
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
