/*
 * Shows one picture from an address and tells the caller how loading it went. The state starts as
 * 'loading' and turns to 'failedToLoad' when the picture reports an error. When the picture loads,
 * the same address is requested a second time, and where that request ends up decides between
 * 'loaded' and 'knownExternalPlaceholderLoaded'. Each outcome goes to its callback and into the
 * local state, which picks the label and colour from `imageStates`. A reload returns to 'loading'
 * and changes the key, so the picture mounts anew.
 */
import { createGUIDv4 } from '@tavrel/utils/ids';
import { useEffect, useRef, useState } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { PublicImage } from '#/features/flashcards/images/PublicImage';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import {
  hasLoadedKnownExternalPlaceholderImage,
  type ImageState,
  imageStates,
  requestImageUrl,
} from './imageChecks';

type ImageProps = {
  isLoading: boolean;
  uri: string;
  onError: () => void;
  onLoad: () => void;
  style: StyleProp<ImageStyle>;
  placeholderStyle: StyleProp<ImageStyle>;
};

/**
 * `isLoading` and `placeholderStyle` are taken out of `props` so that the plain `Image` never
 * receives them; only `PublicImage`, on iOS, gets both.
 */
const ImageComponent = ({ isLoading, placeholderStyle, uri, ...props }: ImageProps) =>
  config.isIos ? (
    <PublicImage
      {...(props as object)}
      isLoading={isLoading}
      placeholderStyle={placeholderStyle as object}
      uri={uri}
    />
  ) : (
    <Image {...props} source={{ uri }} />
  );

type Props = {
  uri: string;
  /** Its place in the list, from 1. */
  index?: number;
  onImageError?: (uri: string) => void;
  onImageReload?: (uri: string) => void;
  onImageSuccess?: (uri: string) => void;
  onKnownExternalPlaceholderLoaded?: (uri: string) => void;
};

/** A picture, and below it what became of its address. */
export const PublicImageWithDebugInfo = ({
  uri,
  index,
  onImageError = noop,
  onImageReload = noop,
  onImageSuccess = noop,
  onKnownExternalPlaceholderLoaded = noop,
}: Props) => {
  const [state, setState] = useState<ImageState>('loading');
  // React calls the function itself on the first render, so the id stays the same until `reload`
  // replaces it.
  const [reloadKey, setReloadKey] = useState(createGUIDv4);
  /** A reload, or the next picture, has made an answer worthless. */
  const awaited = useRef<string>(undefined);
  // Set on every render, so it holds the newest key, while a `check` under way still holds the key
  // of the render it came from.
  awaited.current = reloadKey;
  useEffect(
    () => () => {
      // No key equals undefined, so an answer that arrives after unmounting is dropped by `check`.
      awaited.current = undefined;
    },
    [],
  );

  const end = (next: ImageState, report: (uri: string) => void) => {
    report(uri);
    setState(next);
  };
  const check = async () => {
    // A fetch also resolves for an HTTP error status, so the status plays no part here: a redirect
    // that ends at `/removed.png` counts as a placeholder, and the same address without a redirect
    // does not.
    const isPlaceholder = await requestImageUrl(uri).then(
      hasLoadedKnownExternalPlaceholderImage,
      // The picture itself did load: many hosts answer nothing but picture requests.
      () => false,
    );
    // If a reload came while the request was out, `awaited` holds the new key and this closure the
    // old one. Without this line the old answer would overwrite 'loading'.
    if (awaited.current !== reloadKey) return;
    if (isPlaceholder) end('knownExternalPlaceholderLoaded', onKnownExternalPlaceholderLoaded);
    else end('loaded', onImageSuccess);
  };
  const reload = () => {
    end('loading', onImageReload);
    setReloadKey(createGUIDv4());
  };

  const { color, text } = imageStates[state];
  return (
    <View style={styles.item}>
      <ImageComponent
        key={reloadKey}
        isLoading={state === 'loading'}
        onError={() => end('failedToLoad', onImageError)}
        onLoad={() => void check()}
        placeholderStyle={styles.image}
        style={styles.image}
        uri={uri}
      />
      <View style={styles.info}>
        {index === undefined ? null : <Text style={styles.index}>{index}</Text>}
        <View style={styles.row}>
          <Text style={[styles.status, { color }]}>{text}</Text>
          <TouchableOpacity
            accessibilityLabel="Reload"
            accessibilityRole="button"
            hitSlop={10}
            onPress={reload}
          >
            <Icon name="refresh" size={24} />
          </TouchableOpacity>
        </View>
        <Text ellipsizeMode="tail" numberOfLines={2} selectable style={styles.address}>
          {uri}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 400,
    backgroundColor: palette.pastel_green,
  },
  image: { width: 300, height: 300, resizeMode: 'cover' },
  info: { width: '100%', height: 100, padding: 10, backgroundColor: colorNames.silver_chalice },
  index: { fontFamily: config.font, fontSize: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  status: { fontFamily: config.font_bold, fontSize: 18 },
  address: { marginTop: 6, fontFamily: config.font },
});
