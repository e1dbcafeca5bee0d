/*
 * Draws a pressable card with a round picture beside a bold title, a subtitle below them and a
 * badge on the upper right corner. Subtitle and badge are optional and leave no gap when absent.
 * The whole card is the touch target.
 */
import type { ComponentType } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';
import { CardBadge } from './CardBadge';

type Props = {
  /**
   * The component and not an element, because the card sets the size itself: 60 by 60 within a
   * circle of 72.
   */
  Icon: ComponentType<PictureDrawingProps>;
  title: string;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the card's own style and so wins over it: ScenarioList's radius of 16 replaces the
   * 8.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * An empty string counts as no badge.
   */
  badge?: string;
  /**
   * Belongs with badge, as CardBadge brings no background and its text is as white as the card.
   */
  badgeColor?: string;
  onPress: () => void;
};

export const RoundedCardItem = ({
  Icon,
  title,
  subtitle,
  subtitleStyle,
  style,
  badge,
  badgeColor,
  onPress,
}: Props) => (
  <TouchableOpacity onPress={onPress} style={[styles.card, style]}>
    {badge ? (
      <CardBadge text={badge} style={[styles.badge, { backgroundColor: badgeColor }]} />
    ) : null}
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon width={60} height={60} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </View>
    {subtitle ? <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text> : null}
  </TouchableOpacity>
);

/**
 * The badge sits at -6 and -4, partly outside the card, so the card must not hide its overflow.
 * The icon's circle does hide it, which keeps the drawing inside the round edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 16,
    backgroundColor: palette.white,
    borderRadius: 8,
    ...globalStyles.shadowLight,
  },
  badge: { position: 'absolute', top: -6, right: -4, zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    overflow: 'hidden',
    backgroundColor: palette.light_warm_blue,
    borderRadius: 36,
  },
  title: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 28,
  },
  subtitle: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'left',
  },
});
