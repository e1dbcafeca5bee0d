/*
 * Fills the review's card while there is nothing to show yet, with a spinner or, after an error, a
 * lasting text in its place.
 */
import { Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { ReviewStaticSVG } from '#/ui-kit/drawings/ReviewStaticSVG';
import { Spinner } from '#/ui-kit/Spinner';
import { reviewCardStyles as styles } from './reviewCardStyles';

/**
 * Without the prop the card shows the spinner.
 */
export const FetchingCard = ({ error = false }: { error?: boolean }) => (
  <View style={styles.face}>
    <ReviewStaticSVG style={styles.picture} />
    {error ? (
      // The snackbar says so too, but goes away.
      <Text style={[styles.block, styles.body, styles.foot]}>{t('REVIEW_COULD_NOT_LOAD')}</Text>
    ) : (
      <Spinner style={styles.foot} />
    )}
  </View>
);
