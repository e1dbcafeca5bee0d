import { StyleSheet } from 'react-native';
import { getMediaItemFullUrl } from '../getMediaItemFullUrl';
import { FastImageRenderer } from './FastImageRenderer';

type Props = Omit<Parameters<typeof FastImageRenderer>[0], 'imageUri'> & {
  /** As the lesson holds them: the first is the picture of its word or sentence. */
  images: readonly string[];
};

export const LessonImage = ({ images: [path], ...props }: Props) =>
  path ? <FastImageRenderer {...props} imageUri={getMediaItemFullUrl(path)} /> : null;

/** A picture to be seen whole, below a heading. */
export const WholeLessonImage = ({ images }: Pick<Props, 'images'>) => (
  <LessonImage images={images} size="medium" resizeMode="contain" style={styles.whole} />
);

// Lessons have square pictures; in a wider frame their corners would not be round.
const styles = StyleSheet.create({ whole: { width: 160, height: 160 } });
