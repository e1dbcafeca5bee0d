/*
 * Shows a scrolling page of text with a close button at its top, in front of a blur. The text
 * comes from markdown or from a component that the opener supplies. `TavrelModalWrapper` runs the
 * opening and closing: it hands out the opacity that the blur follows and the `closeModal` that
 * the button calls, and it is given `onClose` to report the end.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { FadingBlur } from '#/platform/Blur';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { Markdown } from '#/ui-kit/Markdown';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { theme } from '#/ui-kit/theme';

type InfoTextModalParams = {
  /** A markdown text; it wins over `ModalContent`. */
  body?: string;
  /**
   * Drawn without properties, so it has to bring its own data.
   */
  ModalContent?: ComponentType;
  onClose?: () => void;
};

/** A page of text over the blurred app. */
export const InfoTextModal = ({ modal }: ModalProps<InfoTextModalParams>) => {
  const { body, ModalContent, onClose } = modal.params ?? {};
  // Missing params end here too, because they are read as an empty object. The test is for
  // undefined, so a `body` without any characters is accepted and still wins over `ModalContent`.
  if (body === undefined && !ModalContent) throw new Error('Modal is missing required props.');

  return (
    <TavrelModalWrapper
      disableTransformAnimation
      isBackButtonEnabled
      onModalClosed={onClose}
      renderBehind={(opacity) => (
        <FadingBlur dark amount={5} style={[StyleSheet.absoluteFill, { opacity }]} />
      )}
    >
      {({ closeModal }) => (
        <View style={styles.page}>
          <View style={[StyleSheet.absoluteFill, styles.tint]} />
          <View style={styles.header}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('CLOSE')}
              hitSlop={16}
              onPress={closeModal}
            >
              <CrossmarkSVG width={24} height={24} stroke={theme.colors.grey} strokeWidth={30} />
            </TouchableOpacity>
          </View>
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={styles.content}
            indicatorStyle="white"
          >
            {body === undefined && ModalContent ? (
              <ModalContent />
            ) : (
              <Markdown styles={markdownStyles}>{body ?? ''}</Markdown>
            )}
          </ScrollView>
        </View>
      )}
    </TavrelModalWrapper>
  );
};

/**
 * The second heading has the same size as the body and stands out by its bold font and underline
 * alone.
 */
const markdownStyles = StyleSheet.create({
  body: {
    marginBottom: 32,
    backgroundColor: 'transparent',
    color: '#ffffff',
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 30,
    textAlign: 'left',
  },
  heading1: {
    marginBottom: 12,
    marginTop: 24,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 38,
  },
  heading2: { fontFamily: config.font_bold, fontSize: 16, textDecorationLine: 'underline' },
});

/**
 * The tint appends `73` to the colour as a hexadecimal alpha, 115 of 255 or about 45%, which
 * requires `theme.colors.shark` to be a six-digit hex colour. The header's `zIndex` keeps the
 * close button above the scroll view that follows it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  tint: { backgroundColor: `${theme.colors.shark}73` },
  header: {
    width: '100%',
    height: 112,
    paddingHorizontal: 24,
    paddingBottom: 24,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    zIndex: 1,
  },
  content: { paddingHorizontal: 24 },
});
