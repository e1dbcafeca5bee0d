/*
 * Provides the sheet that slides over nothing but simply lies at the bottom of a game page, along
 * with the button used inside it. The children scroll once the sheet reaches 90% of its parent's
 * height. A celebration is laid over them but takes no touches, so the buttons beneath it can
 * still be pressed.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';

type Props = {
  children: ReactNode;
  /** Above all other panels, with more room around a short message. */
  isMessage?: boolean;
  /**
   * Plays the animation over the panel's content from the moment it is shown.
   */
  isCelebration?: boolean;
};

/** Covers the foot of the game's page. On a small phone it scrolls, and leaves the page's cross free. */
export const GamePanel = ({ children, isMessage = false, isCelebration = false }: Props) => (
  <View style={[styles.panel, isMessage && styles.messagePanel]}>
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.content, isMessage && styles.message]}
    >
      {children}
    </ScrollView>
    {isCelebration ? (
      <View pointerEvents="none" style={styles.celebration}>
        <LottieAnimation
          animation="progress_bar_celebration"
          autoplay
          width={200}
          height={200}
          containerStyle={styles.enlarged}
        />
      </View>
    ) : null}
  </View>
);

type ButtonProps = { text: string; onPress: () => void };

/**
 * Stretches across the panel, whose content otherwise centres its children at their own width.
 */
export const UserActionOnGuessButton = ({ text, onPress }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

/**
 * A message panel's zIndex of 999,999 puts it over ordinary panels at 9,999. Its vertical padding
 * of 60 replaces the general 30, which still holds at the sides. The celebration is laid out at
 * 200 by 200 but drawn three times as large, 600 by 600, without moving anything else.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxHeight: '90%',
    zIndex: 9999,
    borderTopWidth: 1,
    borderColor: palette.grey_300,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.catskill_white,
    ...globalStyles.shadowMedium,
  },
  messagePanel: { zIndex: 999_999 },
  content: { alignItems: 'center', gap: 14, padding: 30 },
  message: { gap: 24, paddingVertical: 60 },
  celebration: { ...globalStyles.absoluteFill, width: '100%', height: '100%' },
  enlarged: { transform: [{ scale: 3 }] },
  button: {
    alignSelf: 'stretch',
    marginHorizontal: 30,
    paddingHorizontal: 12,
    paddingVertical: 12,
    backgroundColor: palette.pastel_green,
    borderRadius: 20,
  },
  buttonText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 20,
    textAlign: 'center',
  },
});
