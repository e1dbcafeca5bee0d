/*
 * Centres a drawing, a title, a text and a button in the space that the parent gives. The drawing
 * and the button drop out when they aren't passed, while both texts are rendered even if empty and
 * keep their margins.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from './config';
import { moderateScale, scale, verticalScale } from './scaling';
import { TavrelButton } from './TavrelButton';

type Props = {
  svg?: ComponentType<{ width?: number; height?: number }>;
  title?: string;
  text?: string;
  /**
   * An empty or missing label leaves out the whole button, even when `buttonPress1` is set.
   */
  buttonText1?: string;
  buttonPress1?: () => void;
  testIdPrefix?: string;
};

/**
 * `svg` is renamed because JSX takes a lowercase tag for a built-in element; only a capitalised
 * name is looked up as a component.
 */
export const CardSVGText = ({
  svg: Drawing,
  title,
  text,
  buttonText1,
  buttonPress1,
  testIdPrefix,
}: Props) => (
  <View style={styles.column}>
    {Drawing ? <Drawing width={DRAWING_SIZE} height={DRAWING_SIZE} /> : null}
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    {buttonText1 ? (
      <TavrelButton
        size="big"
        text={buttonText1}
        onPress={buttonPress1}
        testId={testIdPrefix}
        containerStyle={styles.button}
      />
    ) : null}
  </View>
);

/**
 * May stand below the component that uses it, since it is read at rendering, after the module has
 * been evaluated.
 */
const DRAWING_SIZE = moderateScale(200, 0.2);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(40),
  },
  title: {
    marginTop: verticalScale(40),
    color: config.color_darkest_grey,
    fontFamily: config.font_bold,
    fontSize: verticalScale(28),
    lineHeight: verticalScale(43),
    textAlign: 'center',
  },
  text: {
    marginTop: verticalScale(10),
    color: config.color_darkest_grey,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 29,
    textAlign: 'center',
  },
  button: { marginTop: verticalScale(60) },
});
