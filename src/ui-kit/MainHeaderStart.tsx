/*
 * Draws the start of the header as one touchable that holds an arrow or a flag together with the
 * title, so a tap on the title goes back as well. Without showBackButton the touchable is disabled
 * and loses its button role, and the flag takes the arrow's place.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from './config';
import { MinimalBackSVG } from './drawings/MinimalBackSVG';
import { Flag } from './Flag';
import { palette } from './palette';
import { deviceQueries } from './responsive';
import { moderateVerticalScale } from './scaling';

type Props = {
  /**
   * Also read out: the outer view carries it as a heading, and the touchable joins it to the word
   * for back. Without a text only that word remains, as filter drops the missing part.
   */
  text?: string;
  showBackButton: boolean;
  /**
   * Matters only while no arrow is shown, since the flag is its only use.
   */
  langPairCode?: LanguagePairCode;
  isCentered: boolean;
  onPress: () => void;
};

/**
 * Read once when the module loads: 16 on a small phone, 20 elsewhere.
 */
const ARROW_SIZE = deviceQueries.isSmallPhone ? 16 : 20;
const FLAG_SIZE = moderateVerticalScale(30);

/** The back arrow or the flag, and the title beside it. */
export const MainHeaderStart = ({
  text,
  showBackButton,
  langPairCode,
  isCentered,
  onPress,
}: Props) => (
  // The title is a heading also where it is part of the way back.
  <View
    accessibilityLabel={text}
    accessibilityRole={text ? 'header' : undefined}
    style={[styles.place, isCentered && styles.centered]}
  >
    <TouchableOpacity
      accessibilityLabel={showBackButton ? [t('BACK'), text].filter(Boolean).join(', ') : undefined}
      accessibilityRole={showBackButton ? 'button' : undefined}
      disabled={!showBackButton}
      hitSlop={12}
      onPress={onPress}
      style={[styles.touchable, isCentered && styles.centered]}
    >
      {showBackButton ? (
        <View style={isCentered && styles.arrowAtEdge}>
          <MinimalBackSVG stroke={palette.shark} width={ARROW_SIZE} height={ARROW_SIZE} />
        </View>
      ) : (
        <Flag langPairCode={langPairCode} width={FLAG_SIZE} height={FLAG_SIZE} />
      )}
      <Text numberOfLines={2} style={styles.title}>
        {text}
      </Text>
    </TouchableOpacity>
  </View>
);

/**
 * flexShrink on each level lets a long title wrap, up to its two lines, instead of pushing the end
 * of the header out. When centred, the arrow is taken out of the row, so its width does not shift
 * the title from the middle.
 */
const styles = StyleSheet.create({
  place: { flexDirection: 'row', flexShrink: 1 },
  touchable: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  centered: { flex: 1, justifyContent: 'center' },
  arrowAtEdge: { position: 'absolute', left: 0 },
  title: {
    flexShrink: 1,
    marginLeft: 15,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 20,
    opacity: 0.9,
    textAlignVertical: 'center',
  },
});
