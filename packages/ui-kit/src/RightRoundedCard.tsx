/*
 * Lays out a card with a title, an optional subtitle, an icon and a dot for new content. The outer
 * view draws the white shape and shadow, and the touchable inside it holds the row. The caller
 * supplies the touchable component, so one layout can serve different press handling.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils';
import type { ComponentType, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fonts } from './fonts';
import { NewIndicator } from './NewIndicator';
import { palette } from './palette';
import { concatTestIds, type TestIdProps, testIdProps } from './testIds';

export type RightRoundedCardItemProps = {
  title: string;
  /**
   * An empty string counts as absent, so no empty line is rendered.
   */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  hasNewIndicator?: boolean;
  /**
   * Used here just for direction: a right-to-left learning language reverses the row.
   */
  langPairCode: LanguagePairCode;
  onPress?: () => void;
  /**
   * Applies to the outer card, not to the touchable row.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * With 'home' the test id is home.RightRoundedCardItem; without a prefix it is
   * RightRoundedCardItem.
   */
  testIdPrefix?: string;
};

/**
 * The component must pass on the test id props and the style, which carries the row layout.
 */
type Touchable = ComponentType<
  TestIdProps & { onPress?: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }
>;

/**
 * The padding goes on the touchable, so the padded area takes presses too.
 */
type Props = RightRoundedCardItemProps & { Touchable: Touchable; padding: number };

/** The card itself; what takes its presses depends on whether it lies among gestures. */
export const RightRoundedCard = ({
  title,
  subtitle,
  subtitleStyle,
  icon,
  hasNewIndicator = false,
  langPairCode,
  onPress,
  style,
  testIdPrefix,
  Touchable,
  padding,
}: Props) => (
  <View style={[styles.card, style]}>
    <Touchable
      onPress={onPress}
      style={[styles.row, { padding }, isLearnLanguageRTL(langPairCode) && styles.reversed]}
      {...testIdProps(concatTestIds([testIdPrefix, 'RightRoundedCardItem']))}
    >
      <NewIndicator visible={hasNewIndicator} style={styles.indicator} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subtitle ? <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text> : null}
      </View>
      <View style={styles.spacer} />
      <View style={styles.icon}>{icon}</View>
    </Touchable>
  </View>
);

/**
 * The indicator style comes after the dot's own and enlarges it from 9 to 14. The spacer takes the
 * free width and pushes the icon to the far end.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: palette.white,
    borderTopLeftRadius: 2,
    borderBottomLeftRadius: 2,
    borderTopRightRadius: 30,
    borderBottomRightRadius: 30,
    shadowColor: 'rgba(0, 0, 0, 0.05)',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 1,
    shadowRadius: 20,
  },
  row: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  indicator: { top: 16, right: 16, width: 14, height: 14, borderRadius: 7, zIndex: 1 },
  texts: { width: 223, flexShrink: 1, paddingHorizontal: 7, justifyContent: 'center' },
  title: {
    color: palette.shark,
    fontFamily: fonts.primary_bold,
    fontSize: 22,
    letterSpacing: 0.5,
    lineHeight: 33,
  },
  subtitle: {
    marginTop: 2,
    color: palette.shark,
    fontFamily: fonts.primary,
    fontSize: 17,
    letterSpacing: 0.2,
    lineHeight: 25.5,
  },
  spacer: { flex: 1 },
  icon: { justifyContent: 'center' },
});
