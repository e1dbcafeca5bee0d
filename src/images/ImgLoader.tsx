/*
 * Turns a name into a picture from the table and works out its size. Set banners become a box with
 * the picture behind their children; other names become a plain picture.
 */
import { PureComponent, type ReactNode } from 'react';
import {
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Picture } from '#/platform/Picture';
import { scaleAmount } from '#/ui-kit/config';
import { pictures } from './pictures';

/**
 * The name is any string, so a wrong one shows only when it is drawn.
 */
type Props = {
  source: string;
  width?: number;
  height?: number;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/**
 * Has no end anchor: numbers of several digits and suffixes match too.
 */
const SET_BANNER = /base_vocab_set_\d/;

/** A picture of the app by its name, at its design size unless the caller gives one. */
export class ImgLoader extends PureComponent<Props> {
  override render() {
    const { source, width, height, resizeMode = 'cover', style, children } = this.props;
    const picture = Object.hasOwn(pictures, source) ? pictures[source] : undefined;
    // With || a 0 counts as not given. Only the design size is scaled, never the caller's.
    const size = {
      height: height || (picture?.height ?? 0) * scaleAmount,
      width: width || (picture?.width ?? 0) * scaleAmount,
    };

    if (!SET_BANNER.test(source)) {
      return <Picture source={picture?.source()} style={[{ ...size, resizeMode }, style]} />;
    }
    return (
      <View style={[size, style]}>
        <Picture
          source={(picture ?? pictures.base_vocab_set_1!).source()}
          resizeMode={resizeMode}
          style={styles.filling}
        />
        {children}
      </View>
    );
  }
}

/**
 * Absolute, so the children are laid out as if the picture were not there.
 */
const styles = StyleSheet.create({
  filling: { position: 'absolute', width: '100%', height: '100%' },
});
