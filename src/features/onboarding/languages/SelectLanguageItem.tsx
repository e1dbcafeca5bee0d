/*
 * Draws one language as a row: flag, name with its variant below, and a badge when it is the
 * selected one. A press hands the whole language object back through onPress. The row holds no
 * state, so the parent decides both selected and disabled.
 */
import type { LanguageModule } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Flag } from '#/ui-kit/Flag';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { testIdProps } from '#/ui-kit/testIds';
import { CurrentLanguageBadge } from './CurrentLanguageBadge';

type Props = {
  language: LanguageModule;
  selected: boolean;
  /**
   * Stops presses but changes no style here.
   */
  disabled?: boolean;
  onPress?: (language: LanguageModule) => void;
};

export const SelectLanguageItem = ({ language, selected, disabled = false, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={() => onPress?.(language)}
    style={styles.row}
    {...testIdProps(`LanguageList.${language.code}`)}
  >
    <View style={styles.plate}>
      <Flag langPairCode={language.code} width={45} height={45} />
    </View>
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.language}>
        {language.learn_lang}
      </Text>
      <Text numberOfLines={1} style={styles.variant}>
        {language.learn_variant}
      </Text>
    </View>
    {selected ? <CurrentLanguageBadge /> : null}
  </TouchableOpacity>
);

/** The longest name still has to fit beside the badge. */
const SPACE = responsiveValue({ all: 20, smallPhone: 12 });

/**
 * The plate is a circle, its radius being half of 48, and leaves 1.5 around the flag of 45. The
 * names take the width that is left, which pushes the badge to the right and cuts a long name
 * short instead of wrapping it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE,
    // In line with the header's title.
    paddingLeft: 35,
    paddingRight: SPACE,
    paddingVertical: 12,
  },
  plate: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: palette.silver,
  },
  names: { flex: 1 },
  language: { color: palette.shark, fontFamily: config.font_bold, fontSize: 22, lineHeight: 28 },
  variant: { color: palette.gunpowder, fontFamily: config.font, fontSize: 18, lineHeight: 24 },
});
