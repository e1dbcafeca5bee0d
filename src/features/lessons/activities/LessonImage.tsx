import { getMediaItemFullUrl } from '../getMediaItemFullUrl';
import { FastImageRenderer } from './FastImageRenderer';

type Props = Omit<Parameters<typeof FastImageRenderer>[0], 'imageUri'> & {
  /** As the lesson holds them: the first is the picture of its word or sentence. */
  images: readonly string[];
};

export const LessonImage = ({ images: [path], ...props }: Props) =>
  path ? <FastImageRenderer {...props} imageUri={getMediaItemFullUrl(path)} /> : null;
