/*
 * Lists the sources of a personal picture as rows with an icon and a label, and tells the caller
 * which one was pressed. The rows come from one fixed list of source names, and each name also
 * selects the icon, the translated label and the value handed to onPickOption. Opening the camera,
 * the library or the drawing tool is left to that callback.
 */
import type { PersonalizedImageSource } from '@tavrel/models';
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { PersonalCameraSVG } from '#/ui-kit/drawings/PersonalCameraSVG';
import { PersonalDrawingSVG } from '#/ui-kit/drawings/PersonalDrawingSVG';
import { PersonalImageSVG } from '#/ui-kit/drawings/PersonalImageSVG';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';

type Props = {
  onPickOption: (source: PersonalizedImageSource) => void;
  /**
   * Drops the drawing row and leaves the other two; it is shown by default.
   */
  hideDrawing?: boolean;
  /** Given by the sheet. */
  queueClose?: () => void;
};

/**
 * The Record type demands an icon for each source, so a new one fails to compile until it is added
 * here. It also has to join the list below to get a row.
 */
const icons: Record<PersonalizedImageSource, ComponentType<SvgProps>> = {
  camera: PersonalCameraSVG,
  library: PersonalImageSVG,
  drawing: PersonalDrawingSVG,
};

/** Where a learner's own picture comes from. */
export const PersonalizedImageMenuContent = ({
  onPickOption,
  hideDrawing = false,
  queueClose = noop,
}: Props) => (
  <View style={styles.column}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('PERSONALIZED_IMAGE.title')}
    </Text>
    <Text style={styles.subtitle}>{t('PERSONALIZED_IMAGE.subtitle')}</Text>
    {(['camera', 'library', 'drawing'] as const)
      .filter((source) => source !== 'drawing' || !hideDrawing)
      .map((source) => {
        // The name needs its capital letter: JSX takes a lowercase tag for a built-in element, not
        // for a component held in a variable.
        const Icon = icons[source];
        return (
          <TouchableOpacity
            key={source}
            accessibilityRole="button"
            onPress={() => {
              // Closing is asked for before the choice is passed on, so whatever the callback
              // opens comes after that request. Outside a sheet this is a noop and the caller has
              // to hide the menu.
              queueClose();
              onPickOption(source);
            }}
            style={styles.option}
          >
            <Icon />
            <Text style={styles.label}>{t(`PERSONALIZED_IMAGE.${source}`)}</Text>
          </TouchableOpacity>
        );
      })}
  </View>
);

/**
 * Rows have a minimum height and the label takes the width left by the icon, so long translations
 * wrap and the row grows.
 */
const styles = StyleSheet.create({
  column: { paddingTop: 8, paddingBottom: 12 },
  title: {
    paddingHorizontal: 30,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
  },
  subtitle: {
    marginTop: 6,
    marginBottom: 16,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingHorizontal: 8 },
  label: {
    flex: 1,
    marginLeft: 16,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
  },
});
