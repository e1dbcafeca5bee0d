import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FirebaseImage } from './FirebaseImage';
import { PublicImage } from './PublicImage';

type FlashcardImageProps = {
  isLoading: boolean;
  /** A learner's own picture: its source is a place in the cloud's storage, not a web address. */
  isPrivate?: boolean;
  source?: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const FlashcardImage = ({
  isLoading,
  isPrivate = false,
  source,
  style,
  ...callbacks
}: FlashcardImageProps) => {
  const filling = [styles.filling, style];
  return isPrivate && source ? (
    <FirebaseImage {...callbacks} imageRef={source} style={filling} />
  ) : (
    <PublicImage {...callbacks} isLoading={isLoading} uri={source} style={filling} />
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });
