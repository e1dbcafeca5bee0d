/*
 * Tells the learner that there are no flashcard words yet and offers a button to make some. It
 * keeps no state and leaves the navigation to the callback that it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { SeeItLearnItNoResultsSVG } from '#/ui-kit/drawings/SeeItLearnItNoResultsSVG';
import { globalStyles } from '#/ui-kit/globalStyles';
import { moderateScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = { onPressCreateFlashcards: () => void };

export const NoFlashcardWordsFound = ({ onPressCreateFlashcards }: Props) => (
  <View style={styles.view}>
    <SeeItLearnItNoResultsSVG size={moderateScale(140)} />
    <Text style={[globalStyles.text.p, styles.text]}>{t('MY_FLASHCARDS.noWordsFoundMessage')}</Text>
    <TavrelButton
      containerStyle={styles.button}
      onPress={onPressCreateFlashcards}
      size="big"
      text={t('MY_FLASHCARDS.noWordsFoundButtonText')}
    />
  </View>
);

/**
 * The button's width is capped at 70%, so a long translated label can't stretch it from edge to
 * edge.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 20, paddingHorizontal: 30, paddingTop: 40 },
  text: { textAlign: 'center' },
  button: { maxWidth: '70%' },
});
