/*
 * Draws the top of a set's viewer in layers: the picture, a gradient over it, and then the
 * pressable row with the arrow and the title. It keeps no state; the set's id picks the picture
 * and fills the title, and a press on the row goes to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { Gradient } from '#/platform/Gradient';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

/**
 * Header and picture share this height, so the gradient, which fills the header, ends where the
 * picture does.
 */
const HEIGHT = scale(176);
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };
/**
 * The black is strongest at the top and fades downwards. Where the row begins, 63 of 176 down,
 * about 0.49 of opacity is left behind the white title.
 */
const LIGHTENING = ['rgba(0, 0, 0, 0.76)', 'rgba(0, 0, 0, 0)'];

/** The set's picture, with the way back on it. */
export const SetViewerHeader = ({ set, onPress }: { set: string; onPress: () => void }) => (
  <View style={styles.header}>
    <ImgLoader source={`base_vocab_set_${set}`} style={styles.picture} />
    <Gradient colors={LIGHTENING} start={TOP} end={BOTTOM} style={StyleSheet.absoluteFill} />
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.back}>
      <ImgLoader source="go_back_left_arrow" width={19} height={21} resizeMode="contain" />
      <Text accessibilityRole="header" style={styles.title}>
        {t('VOCAB_TAB.SET_TITLE', { level: set })}
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  header: { width: '100%', height: HEIGHT },
  picture: { width: '100%', height: HEIGHT },
  back: {
    position: 'absolute',
    top: scale(63),
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
  },
  title: { color: palette.white, fontFamily: config.font_bold, fontSize: scale(26) },
});
