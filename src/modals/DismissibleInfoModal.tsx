/*
 * Shows a picture with an optional title, a description and one button along the bottom edge, plus
 * a cross in the corner. Both controls close the modal, but only the bottom button runs the
 * opener's callback first. Texts and picture come from the modal's params, and without params
 * nothing is drawn.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { MVS } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';

type DismissibleInfoModalParams = {
  // A vector drawing, or a rich picture that is used like one.
  IconComponent: ComponentType<{
    width?: `${number}%`;
    height?: number;
    preserveAspectRatio?: string;
  }>;
  title?: string;
  description?: string;
  /**
   * Read through modal.getParam further down, with the translated DISMISS as its default.
   */
  buttonText?: string;
  onPrimaryButtonPress?: () => void;
  /**
   * Spread after the standard picture props, so it can replace them: { height: 90 } wins over
   * DRAWING_HEIGHT.
   */
  extraIconProps?: Record<string, unknown>;
};

export const DismissibleInfoModal = ({ modal }: ModalProps<DismissibleInfoModalParams>) => {
  // No hooks are used here, which is what allows this early return; a hook added later has to go
  // above it.
  if (!modal.params) return null;
  const { IconComponent, title, description, onPrimaryButtonPress, extraIconProps } = modal.params;
  const close = () => modal.closeModal();

  // An empty title is left out together with its space, whereas the description's Text is always
  // rendered and keeps its margins even when there is nothing to say.
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('CLOSE')}
        onPress={close}
        style={styles.cross}
        {...testIdProps('dismissable-modal-cross')}
      >
        <CrossmarkSVG width={10} height={10} strokeWidth={60} />
      </TouchableOpacity>
      <View style={styles.drawing}>
        <IconComponent
          width="100%"
          height={DRAWING_HEIGHT}
          preserveAspectRatio="xMidYMid meet"
          {...extraIconProps}
        />
      </View>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={styles.description}>{description}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => {
          // The result is not awaited, so an asynchronous action goes on after the modal has
          // closed. If the callback throws, close is not reached.
          onPrimaryButtonPress?.();
          close();
        }}
        style={styles.button}
        {...testIdProps('dismissable-modal-dismiss')}
      >
        <Text style={styles.buttonText}>{modal.getParam('buttonText', t('DISMISS'))}</Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * Declared below the component that uses it, which works because it is read only at render, after
 * the module has finished loading.
 */
const DRAWING_HEIGHT = responsiveValue({ all: 130, smallPhone: 116 });

/**
 * The card leaves 20 of the screen's width free, up to a limit of 460: 390 gives 370, 800 gives
 * 460. The cross measures 10 + 2 × 12 = 34, so a radius of 20, more than half of that, makes it a
 * circle; its zIndex keeps it above the drawing, which comes later in the tree.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(460, config.device_width - 20),
    backgroundColor: palette.white,
    borderColor: palette.gunpowder,
    borderRadius: 12,
    borderWidth: 2,
  },
  cross: {
    position: 'absolute',
    top: 10,
    right: 10,
    zIndex: 1,
    padding: 12,
    borderRadius: 20,
    backgroundColor: getColorWithAlpha(palette.black, 0.1),
  },
  drawing: {
    width: '100%',
    alignItems: 'center',
    marginVertical: responsiveValue({ all: 20, smallPhone: 16 }),
  },
  title: {
    marginHorizontal: 12,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 19,
    letterSpacing: 0.2,
    lineHeight: 30,
    textAlign: 'center',
  },
  description: {
    marginHorizontal: 14,
    marginVertical: 16,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 26,
    textAlign: 'center',
  },
  button: {
    width: '100%',
    paddingVertical: 15,
    borderTopColor: getColorWithAlpha(palette.boulder, 0.4),
    borderTopWidth: 0.5,
  },
  buttonText: {
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: MVS(20),
    textAlign: 'center',
  },
});
