/*
 * Draws the card that announces a new feature, with a picture chosen by type, a heading and a
 * round close button. It holds no knowledge of whether the feature was seen: pressing the card and
 * closing it are both handed to the caller, who must take the banner away.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { GrammarGuideIconSvg } from '#/ui-kit/drawings/GrammarGuideIconSvg';
import { QuickChatsTileIconSvg } from '#/ui-kit/drawings/QuickChatsTileIconSvg';
import { useAnimatedValue } from '#/ui-kit/easing';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';

type FeatureType = 'pronunciation-feedback' | 'quick-chats' | 'grammar-guide' | 'sentence-grammar';

type Props = {
  type: FeatureType;
  heading: string;
  onPress: () => void;
  onDismiss: () => void;
};

/**
 * Functions rather than ready elements, so only the picture of the requested type is created. The
 * record type demands an entry for every feature type.
 */
const pictures: Record<FeatureType, () => ReactNode> = {
  'pronunciation-feedback': () => (
    <LottieAnimation animation="mic_listening" autoplay loop width={92} height={92} />
  ),
  'quick-chats': () => <QuickChatsTileIconSvg width={72} height={72} />,
  'grammar-guide': () => <GrammarGuideIconSvg width={72} height={72} />,
  'sentence-grammar': () => <GrammarGuideIconSvg width={72} height={72} />,
};

/**
 * The close button is a sibling of the touchable card, not its child, so dismissing does not also
 * trigger onPress.
 */
export const HomeNewFeatureBanner = ({ type, heading, onPress, onDismiss }: Props) => {
  // Set on the outer view, so card and close button fade together over 1.2 seconds.
  const opacity = useAnimatedValue({ duration: 1200 });

  return (
    <Animated.View style={[styles.banner, { opacity }]}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.85} onPress={onPress}>
        <Gradient colors={GRADIENT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={cardStyle}>
          {pictures[type]()}
          <Text style={headingStyle}>{heading}</Text>
        </Gradient>
      </TouchableOpacity>
      <RoundCloseButton
        label={t('DISMISS')}
        crossSize={10}
        onPress={onDismiss}
        size={26}
        style={styles.cross}
      />
    </Animated.View>
  );
};

/**
 * Declared below the component, as the styles are, which works because they are read only when it
 * renders, after the module has loaded.
 */
const GRADIENT = ['#E8590C', '#D6336C'];

/**
 * In the smallPhone entry the more specific paddingBottom wins over paddingVertical, giving 4
 * above and 12 below.
 */
const cardStyle = createResponsiveStylesheet<ViewStyle>({
  all: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 28,
    paddingVertical: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  smallPhone: { paddingVertical: 4, paddingBottom: 12 },
});
const headingStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    color: palette.white,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  smallPhone: { fontSize: 14, lineHeight: 19 },
});
/**
 * The width leaves 10 on either side, so 390 gives a banner of 370. The cross hangs over the
 * corner by its negative offsets; inside the card, overflow hidden would cut it off.
 */
const styles = StyleSheet.create({
  banner: { width: config.device_width - 20, alignSelf: 'center', marginTop: 12, marginBottom: 6 },
  cross: {
    position: 'absolute',
    top: -6,
    right: -4,
    borderWidth: 1,
    borderColor: palette.grey_200,
    backgroundColor: palette.white,
  },
});
