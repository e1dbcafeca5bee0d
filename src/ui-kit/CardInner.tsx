/*
 * Lays out a full-window message from top to bottom: title, text, picture, then the buttons. The
 * gaps between them are views of a computed height, because the column starts at the top and
 * doesn't spread its content. Loading and the review session change only the button area.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { config, scaleAmount } from './config';
import { handleDynamicHeight } from './dynamicSizes';
import { palette } from './palette';
import { Palette, TavrelButton } from './TavrelButton';

type Props = {
  title?: string;
  text?: string;
  source: string;
  /**
   * Puts a spinner in place of the first button only; a second button stays and can still be
   * pressed.
   */
  isLoading?: boolean;
  buttonText1?: string;
  onPress?: () => void;
  testIdPrefixButton1?: string;
  /**
   * Decides whether the second button exists: with `onPress2` but no text, nothing is drawn.
   */
  buttonText2?: string;
  onPress2?: () => void;
  testIdPrefixButton2?: string;
  /**
   * Makes the first button read 'Continue' whatever `buttonText1` says, and leaves out the second.
   * `onPress` stays the same, so the caller has to pass one that fits.
   */
  wasOpenedFromReviewSession?: boolean;
};

/**
 * Multiplies by `scaleAmount` itself, so callers pass unscaled heights; a height scaled beforehand
 * would be scaled twice.
 */
const Gap = ({ height }: { height: number }) => <View style={{ height: height * scaleAmount }} />;

/** A message that fills the window, with a named picture and one or two ways on. */
export const CardInner = ({
  title,
  text,
  source,
  isLoading = false,
  buttonText1,
  onPress,
  testIdPrefixButton1,
  buttonText2,
  onPress2,
  testIdPrefixButton2,
  wasOpenedFromReviewSession = false,
}: Props) => (
  <View style={styles.card}>
    <Gap height={handleDynamicHeight(95)} />
    <Text style={styles.title}>{title}</Text>
    <Gap height={8} />
    <Text style={styles.text}>{text}</Text>
    <Gap height={handleDynamicHeight(45)} />
    <ImgLoader source={source} />
    <Gap height={handleDynamicHeight(61)} />
    {isLoading ? (
      <ActivityIndicator size="large" color={palette.pastel_green} />
    ) : (
      <TavrelButton
        size="big"
        text={wasOpenedFromReviewSession ? 'Continue' : buttonText1}
        onPress={onPress}
        testId={testIdPrefixButton1}
      />
    )}
    <Gap height={10} />
    {buttonText2 && !wasOpenedFromReviewSession ? (
      <TavrelButton
        size="big"
        palette={Palette.TERTIARY}
        text={buttonText2}
        onPress={onPress2}
        testId={testIdPrefixButton2}
      />
    ) : null}
  </View>
);

/**
 * The size comes from the window and not from the parent, so a smaller parent would be overflowed.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width,
    height: config.device_height,
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: 48 * scaleAmount,
    backgroundColor: palette.white,
  },
  title: {
    color: config.color_darkest_grey,
    fontFamily: config.font,
    fontSize: 32 * scaleAmount,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: {
    color: config.color_darkest_grey,
    fontFamily: config.font,
    fontSize: config.font_size_16,
    textAlign: 'center',
  },
});
