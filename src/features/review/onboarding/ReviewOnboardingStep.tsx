/*
 * Renders one illustrated onboarding page from top to bottom: title, bordered box, optional extra
 * text and picture. The picture's size follows from the page's width and its own proportion, while
 * text sizes and gaps step down on small phones. The text style is exported so that a body made of
 * a component can look like the plain ones.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';

type Props = {
  title: string;
  /**
   * Fills the box only; the border has the same colour on each page.
   */
  boxColor: string;
  /** A text, or what stands in its place. */
  children: ReactNode;
  /** Stands below the box. */
  extra?: string;
  Picture: ComponentType<PictureDrawingProps>;
  /** Of the picture: its height for a width of 1. */
  proportion: number;
  width: number;
};

/** A title, a boxed text and a picture as wide as the page, or smaller where the phone is short. */
export const ReviewOnboardingStep = ({
  title,
  boxColor,
  children,
  extra,
  Picture,
  proportion,
  width,
}: Props) => (
  <View style={styles.step}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={[styles.box, { backgroundColor: boxColor }]}>
      {typeof children === 'string' ? (
        <Text style={reviewOnboardingText}>{children}</Text>
      ) : (
        children
      )}
    </View>
    {extra ? <Text style={styles.extra}>{extra}</Text> : null}
    <Picture width={width} height={proportion * width} style={styles.picture} />
  </View>
);

/**
 * The const assertion keeps 'center' a literal, as the style types require. It may stand below the
 * component, which reads it only when rendering.
 */
export const reviewOnboardingText = {
  ...getMediumFontForSize(responsiveValue({ all: 19, smallPhone: 16 })),
  color: palette.shark,
  textAlign: 'center',
} as const;

/**
 * Both the step and its picture may shrink, so where height is short the picture gives way instead
 * of overflowing the page.
 */
const styles = StyleSheet.create({
  step: { flexShrink: 1, alignItems: 'center' },
  title: {
    ...getBoldFontForSize(responsiveValue({ all: 26, smallPhone: 21 })),
    marginBottom: responsiveValue({ all: 24, smallPhone: 12 }),
    color: palette.shark,
    textAlign: 'center',
  },
  box: {
    width: '100%',
    paddingHorizontal: 18,
    paddingVertical: responsiveValue({ all: 20, smallPhone: 12 }),
    borderColor: palette.shark,
    borderWidth: 1.5,
    borderRightWidth: 4,
    borderBottomWidth: 4,
    borderRadius: 12,
  },
  extra: {
    ...getMediumFontForSize(responsiveValue({ all: 16, smallPhone: 14 })),
    marginTop: 14,
    color: palette.gunpowder,
    textAlign: 'center',
  },
  picture: { flexShrink: 1, marginTop: 16 },
});
