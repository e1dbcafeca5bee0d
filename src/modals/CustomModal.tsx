/*
 * Centres a card on a full-screen layer and lets the opener draw its content, handing it a
 * function that closes the modal. The back button and a tap beside the card share one handler,
 * which obeys canBackOut; the function given to the content does not. For scrollable content the
 * measured height is kept in state and decides whether scrolling is on.
 */
import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { useBackButton } from '#/ui-kit/useBackButton';

type CustomModalParams = {
  customData: {
    /**
     * Called as a plain function on each render, not mounted as a component, so hooks used
     * directly inside it would count as this modal's own.
     */
    renderChild: (close: () => void) => ReactNode;
    scrollable?: boolean;
    /** Whether the back button and a tap beside the card close it; they do unless this is false. */
    canBackOut?: boolean;
  };
};

/**
 * Lies below the card's 85% limit, so scrolling is on before content gets cut off: on a screen 800
 * high it starts above 600, while the card may grow to 680.
 */
const SCROLLS_FROM = 0.75 * config.device_height;

/** A white card around whatever the opener draws. */
export const CustomModal = ({ modal }: ModalProps<CustomModalParams>) => {
  const [contentHeight, setContentHeight] = useState(0);
  const { renderChild, scrollable = false, canBackOut = true } = modal.params!.customData;
  const close = () => modal.closeModal();
  const backOut = () => {
    if (canBackOut) close();
    return true;
  };
  useBackButton(backOut);

  return (
    <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={-20} style={styles.layer}>
      <Pressable accessible={false} onPress={backOut} style={styles.beside} />
      {scrollable ? (
        <ScrollView
          nestedScrollEnabled
          scrollEnabled={contentHeight > SCROLLS_FROM}
          onContentSizeChange={(_width, height) => setContentHeight(height)}
          style={[globalStyles.whiteRoundedCard, styles.card, styles.scrolling]}
        >
          {renderChild(close)}
        </ScrollView>
      ) : (
        <View style={[globalStyles.whiteRoundedCard, styles.card]}>{renderChild(close)}</View>
      )}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  layer: {
    width: config.device_width,
    height: config.device_height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  beside: { ...StyleSheet.absoluteFill },
  card: { maxHeight: '85%', maxWidth: '85%' },
  scrolling: { flexGrow: 0 },
});
