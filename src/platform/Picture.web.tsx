import { Image, type ImageProps } from 'react-native';
import { useAttempts } from './useAttempts';

/** A browser fetches the app's own pictures too, which may fail. */
export const Picture = (props: ImageProps) => {
  const { attempt, tryAgainLater } = useAttempts();
  return <Image {...props} key={attempt} onError={tryAgainLater} />;
};
