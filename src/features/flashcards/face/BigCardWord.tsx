import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { LearnWordText } from '../texts/LearnWordText';
import { pictureFrame } from './pictureFrame';

type Props = {
  word: string;
  reading?: string;
  isExtendedWord?: boolean;
  useConstantHeight?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A word, or a whole sentence, where other cards have their pictures. */
export const BigCardWord = ({
  word,
  reading,
  isExtendedWord,
  useConstantHeight = false,
  style,
}: Props) => (
  <View
    style={[
      pictureFrame.singleContainer,
      styles.frame,
      useConstantHeight && styles.constantHeight,
      style,
    ]}
  >
    <LearnWordText
      containerStyle={styles.container}
      isExtendedWord={isExtendedWord}
      reading={reading}
      style={styles.word}
      text={word}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: 'auto',
    maxWidth: '100%',
    height: '54%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: '5%',
  },
  constantHeight: { height: config.device_width - 50 },
  // A browser breaks a long word only where it is told how wide a line may be.
  container: { justifyContent: 'center', maxWidth: '100%' },
  word: {
    color: config.color_black,
    fontFamily: config.font_medium,
    fontSize: verticalScale(28),
    lineHeight: verticalScale(32),
    textAlign: 'center',
  },
});
