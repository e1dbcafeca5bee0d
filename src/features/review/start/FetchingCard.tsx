import { View } from 'react-native';
import { ReviewStaticSVG } from '#/ui-kit/drawings/ReviewStaticSVG';
import { Spinner } from '#/ui-kit/Spinner';
import { reviewCardStyles as styles } from './reviewCardStyles';

export const FetchingCard = ({ error = false }: { error?: boolean }) => (
  <View style={styles.face}>
    <ReviewStaticSVG style={styles.picture} />
    {error ? null : <Spinner style={styles.foot} />}
  </View>
);
