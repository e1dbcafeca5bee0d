/*
 * Draws the three faces of the image upload modal: the preview to confirm, the upload with its
 * possible error, and the question about a duplicate. The views hold no state of their own; they
 * get texts and callbacks as props and report presses back, while the caller decides which view
 * comes next. The last two share a dimmed backdrop and a white card. Sizes are mostly scaled to
 * the device.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';

type ConfirmationProps = {
  uri: string;
  /**
   * Changes the preview alone: the picture is shown round, but the file at the uri stays as it is.
   */
  isCircle: boolean;
  /**
   * A drawing is fitted whole into the square, while a photo fills it and may lose its edges.
   */
  isDrawing: boolean;
  /**
   * Undefined when the caller knows no source; the button is still drawn then.
   */
  pickAnotherText?: string;
  onConfirm: () => void;
  onPickAnother: () => void;
};

export const ImageConfirmationView = ({
  uri,
  isCircle,
  isDrawing,
  pickAnotherText,
  onConfirm,
  onPickAnother,
}: ConfirmationProps) => {
  // The insets become padding, so the picture and the buttons keep clear of a notch or a home
  // indicator while the white background reaches the edges.
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.confirmation, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.spaceAbove} />
      <Image
        source={{ uri }}
        resizeMode={isDrawing ? 'contain' : 'cover'}
        style={[styles.picture, isCircle && styles.circle]}
      />
      <View style={styles.spaceBelow} />
      <View style={styles.buttons}>
        <TavrelButton
          size="big"
          text={t('IMAGE_PICKER_IMAGE_CONFIRMATION_OK')}
          onPress={onConfirm}
        />
        <TavrelButton
          size="big"
          palette={Palette.TERTIARY}
          text={pickAnotherText}
          onPress={onPickAnother}
        />
      </View>
    </View>
  );
};

/**
 * Fills the space it is given and centres its child over a black of 0.6 opacity.
 */
const DimmedScreen = ({ children }: { children: ReactNode }) => (
  <View style={styles.dimmed}>{children}</View>
);

/**
 * The message alone decides what is shown: undefined means that the upload is running, and any
 * string, even an empty one, brings up the error card. The close button exists only on that card,
 * so a running upload offers no button here.
 */
type UploadProps = { errorMessage?: string; onClose: () => void };

/** The upload under way, or what has become of it. */
export const ImageUploadView = ({ errorMessage, onClose }: UploadProps) => (
  <DimmedScreen>
    {errorMessage === undefined ? (
      <LottieAnimation animation="image_upload" autoplay loop width={ANIMATION_WIDTH} />
    ) : (
      <View style={[styles.card, styles.errorCard]}>
        <Text accessibilityRole="header" style={styles.header}>
          {t('IMAGE_PICKER_ERROR_HEADER')}
        </Text>
        <Text style={styles.message}>{errorMessage}</Text>
        <TavrelButton size="big" text={t('CLOSE')} onPress={onClose} />
      </View>
    )}
  </DimmedScreen>
);

type DuplicateProps = { onUseAnyway: () => void; onCancel: () => void };

/**
 * Asks before a picture that is already in use is taken again. Both answers are left to the
 * caller: this view neither closes itself nor stores anything.
 */
export const DuplicateImageView = ({ onUseAnyway, onCancel }: DuplicateProps) => (
  <DimmedScreen>
    <View style={[styles.card, styles.duplicateCard]}>
      <ImgLoader
        source="image_upload_duplicate_error"
        width={scale(97)}
        height={scale(128)}
        resizeMode="contain"
      />
      <Text accessibilityRole="header" style={styles.header}>
        {t('IMAGE_PICKER_ERROR_HEADER')}
      </Text>
      <Text style={styles.message}>{t('IMAGE_PICKER_DUPLICATE_IMAGE_MESSAGE')}</Text>
      <View style={styles.cardButtons}>
        <TavrelButton
          size="big"
          text={t('IMAGE_PICKER_DUPLICATE_IMAGE_CONFIRMATION_BUTTON')}
          onPress={onUseAnyway}
        />
        <TavrelButton size="big" palette={Palette.TERTIARY} text={t('CANCEL')} onPress={onCancel} />
      </View>
    </View>
  </DimmedScreen>
);

/**
 * Shared by the picture, the circle and the column of buttons, so the buttons are as wide as the
 * picture and half of it gives a full circle.
 */
const PICTURE_SIZE = scale(270);
/**
 * Six tenths of the device width, kept between 20 and 200: a width of 320 gives 192, and 375 would
 * give 225 but is held at 200. The views above can use this constant and the styles because they
 * read them when rendering, after the module has loaded.
 */
const ANIMATION_WIDTH = Math.max(20, Math.min(200, 0.6 * config.device_width));

/**
 * The cards have a minimum height, not a fixed one, so a long translated message makes them grow
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  confirmation: { flex: 1, alignItems: 'center', backgroundColor: palette.white },
  // Both give way where the phone is too low for them.
  spaceAbove: { flexShrink: 1, height: verticalScale(138) },
  spaceBelow: { flexShrink: 1, height: verticalScale(165) },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 6 },
  circle: { borderRadius: PICTURE_SIZE / 2 },
  buttons: { gap: 12, width: PICTURE_SIZE, paddingBottom: 16 },
  dimmed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getColorWithAlpha(palette.black, 0.6),
  },
  card: {
    ...globalStyles.whiteRoundedCard,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(24),
    paddingVertical: scale(28),
  },
  errorCard: { width: scale(325), minHeight: scale(261) },
  duplicateCard: { width: scale(335), minHeight: scale(460) },
  header: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(24),
    textAlign: 'center',
  },
  message: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  cardButtons: { gap: 12, width: '100%' },
});
