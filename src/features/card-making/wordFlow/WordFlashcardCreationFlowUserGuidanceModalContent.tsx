/*
 * Explains in two pages how words are learned. Both pages share one layout, a heading over
 * bulleted points; the first adds a button that swaps in the second, which fades in. Nothing here
 * records that the pages were seen: that is left to whoever opens the sheet.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { useAnimatedValue } from '#/ui-kit/easing';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';

type SubViewProps = {
  title: string;
  /**
   * Each text is also its own React key, so no two points of a page may be the same.
   */
  points: readonly string[];
  buttonText?: string;
  /**
   * Decides whether there is a button at all; buttonText without it is never shown.
   */
  onPressButton?: () => void;
};

const SubView = ({ title, points, buttonText, onPressButton }: SubViewProps) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.points}>
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <View style={styles.bullet} />
          <Text style={styles.text}>{point}</Text>
        </View>
      ))}
    </View>
    {onPressButton ? (
      <TouchableOpacity accessibilityRole="button" onPress={onPressButton} style={styles.button}>
        <Text style={styles.buttonText}>{buttonText}</Text>
      </TouchableOpacity>
    ) : null}
  </View>
);

const FADE_MS = 1000;

/**
 * Mounts only when the first page is left, so its fade runs then. It passes no handler and thus
 * has no button.
 */
const SecondPage = () => {
  const opacity = useAnimatedValue({ fromValue: 0, toValue: 1, duration: FADE_MS });
  return (
    <Animated.View style={{ opacity }}>
      <SubView
        title={t('WORD_FLASHCARD_CREATION_FLOW.userGuidance2Heading')}
        points={[
          t('WORD_FLASHCARD_CREATION_FLOW.userGuidance2Point1'),
          t('WORD_FLASHCARD_CREATION_FLOW.userGuidance2Point2'),
          t('WORD_FLASHCARD_CREATION_FLOW.userGuidance2Point3'),
        ]}
      />
    </Animated.View>
  );
};

export const WordFlashcardCreationFlowUserGuidanceModalContent = () => {
  // Kept only while the content is mounted, so a sheet opened again starts at the first page.
  // There is no way back from the second.
  const [isFirstPage, setIsFirstPage] = useState(true);
  if (!isFirstPage) return <SecondPage />;
  return (
    <SubView
      title={t('WORD_FLASHCARD_CREATION_FLOW.userGuidance1Heading')}
      points={[
        t('WORD_FLASHCARD_CREATION_FLOW.userGuidance1Point1'),
        t('WORD_FLASHCARD_CREATION_FLOW.userGuidance1Point2'),
        t('WORD_FLASHCARD_CREATION_FLOW.userGuidance1Point3'),
      ]}
      buttonText={t('CONTINUE')}
      onPressButton={() => setIsFirstPage(false)}
    />
  );
};

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: 20,
    marginVertical: verticalScale(10),
    paddingHorizontal: 12,
    backgroundColor: palette.white,
  },
  title: {
    // The sheet's cross stands beside it.
    paddingHorizontal: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(22),
    textAlign: 'center',
  },
  points: { gap: 14, width: '100%' },
  point: { flexDirection: 'row' },
  bullet: {
    width: 8,
    height: 8,
    marginRight: 12,
    marginTop: scale(7),
    backgroundColor: colorNames.gray,
    borderRadius: 4,
  },
  text: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(16),
    lineHeight: scale(22),
  },
  button: {
    paddingHorizontal: 32,
    paddingVertical: 12,
    backgroundColor: '#007BFF',
    borderRadius: 12,
  },
  buttonText: { color: palette.white, fontFamily: config.font_medium, fontSize: scale(16) },
});
