/*
 * Gives the buttons for making a flashcard one common look and size. Three exported components
 * wrap the same base button and differ in text, palette and what surrounds them. Pressing calls
 * the caller's onPress, and one of them dispatches a Redux action as well.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { createWordOnlyFlashcardButtonPressed } from '#/state/commonActions';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette as colors } from '#/ui-kit/palette';
import { moderateVerticalScale, scale } from '#/ui-kit/scaling';
import { TavrelButton, type TavrelButtonProps } from '#/ui-kit/TavrelButton';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * The imported palette is renamed to colors in this file because palette is a prop here. The
 * caller's style comes last in the array and so wins over the fixed width and centring.
 */
const BaseCreateWordOrSentenceButton = ({
  text,
  palette = 'tertiary',
  onPress,
  style,
}: Props & Pick<TavrelButtonProps, 'text' | 'palette'>) => (
  <TavrelButton
    text={text}
    palette={palette}
    size="big"
    onPress={onPress}
    containerStyle={[styles.button, style]}
  />
);

export const CreateWordOnlyFlashcardButton = ({ onPress, style }: Props) => {
  const dispatch = useDispatch();
  return (
    <BaseCreateWordOrSentenceButton
      text={t('CREATE_WORD_ONLY_FLASHCARD')}
      style={style}
      onPress={() => {
        // The action goes out before onPress, so the store has handled it by the time the caller
        // acts.
        dispatch(createWordOnlyFlashcardButtonPressed());
        onPress();
      }}
    />
  );
};

/**
 * Text and palette follow the spread, so props can't replace them.
 */
export const LearnFromSentenceButton = (props: Props) => (
  <BaseCreateWordOrSentenceButton {...props} text={t('LEARN_FROM_SENTENCE')} palette="secondary" />
);

/**
 * Here style lands on the surrounding block, not on the button.
 */
export const CustomTranslationCaptionAndButton = ({
  keyword,
  onPress,
  style,
}: Props & { keyword: string }) => (
  <View style={[styles.block, style]}>
    <Text style={styles.caption}>
      {t('CUSTOM_TRANSLATION.infoSection.title', { searchTerm: keyword })}
    </Text>
    <BaseCreateWordOrSentenceButton
      text={t('CUSTOM_TRANSLATION.infoSection.button')}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: scale(335) },
  block: { gap: 15, marginBottom: 15 },
  caption: {
    paddingHorizontal: scale(20),
    color: colors.shark,
    fontFamily: config.font_medium,
    fontSize: moderateVerticalScale(18),
    textAlign: 'center',
  },
});
