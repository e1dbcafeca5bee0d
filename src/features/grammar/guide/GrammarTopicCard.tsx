/*
 * Draws a topic as a button: a gradient chosen by its level, a large faint drawing, a light veil,
 * and the title and introduction on top. The layers stack in the order they are written, so the
 * veil lightens the gradient and the drawing but not the texts. The caller chooses the drawing and
 * handles the press; the card holds no state. Title and introduction are cut to one and two lines,
 * because the card's height is fixed.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { MVS, scale, verticalScale } from '#/ui-kit/scaling';
import type { GrammarTopic } from './grammarTopic';
import { pickGradient } from './topicCardLooks';

type Props = {
  topic: GrammarTopic;
  /**
   * A component and not a finished element, so that the card sets its size. The capital letter
   * lets JSX use the prop as a component.
   */
  Drawing: ComponentType<PictureDrawingProps>;
  onPress: () => void;
};

/** Its colours change each time it is drawn. */
export const GrammarTopicCard = ({ topic, Drawing, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.card}>
    <Gradient
      colors={pickGradient(topic.level)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.face}
    >
      <View style={styles.drawing}>
        <Drawing width={DRAWING_SIZE} height={DRAWING_SIZE} />
      </View>
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <Text numberOfLines={1} style={styles.title}>
        {topic.title}
      </Text>
      <Text numberOfLines={2} style={styles.introduction}>
        {topic.introduction}
      </Text>
    </Gradient>
  </TouchableOpacity>
);

/**
 * Read by the card above only when it is drawn, by which time the module has run and the constants
 * are set.
 */
const DRAWING_SIZE = scale(140);
const CARD_HEIGHT = verticalScale(150);
/**
 * The rows pad their right end by the remaining 0.3 of the width, so change the two together.
 */
const CARD_WIDTH = config.device_width * 0.7;

/**
 * The shadow is on the card and the clipping on the face, since hidden overflow on the same view
 * would cut the shadow off on iOS. The drawing is placed absolutely, outside the flow of the
 * texts, and centred by half the difference in size: at 150 high and 140 for the drawing, top is
 * 5. Doubling happens around its centre, so it stays centred, and the face trims the 280 that
 * result.
 */
const styles = StyleSheet.create({
  card: {
    ...globalStyles.shadowLight,
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    marginRight: scale(16),
    borderRadius: 20,
  },
  face: {
    flex: 1,
    justifyContent: 'center',
    gap: MVS(8),
    padding: scale(16),
    borderRadius: 20,
    overflow: 'hidden',
  },
  drawing: {
    position: 'absolute',
    top: (CARD_HEIGHT - DRAWING_SIZE) / 2,
    left: (CARD_WIDTH - DRAWING_SIZE) / 2,
    opacity: 0.09,
    transform: [{ scale: 2 }, { rotate: '-10deg' }],
  },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  title: { color: palette.white, fontFamily: config.font_black, fontSize: MVS(21) },
  introduction: {
    color: palette.catskill_white,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(22),
  },
});
