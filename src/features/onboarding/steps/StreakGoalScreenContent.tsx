/*
 * Lets the learner pick one of four streak lengths and hands the number of days to onNext. A press
 * on an option only changes local state, which marks that option and enables the bottom button;
 * the parent hears of the choice when that button is pressed. Without a language pair nothing is
 * drawn.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  /**
   * The title names the language being learnt, which is derived from this code, so the screen
   * stays blank until it is given.
   */
  langPairCode?: LanguagePairCode;
  onNext: (goalInDays: number) => void;
};

/**
 * key is the suffix of the translation keys, not the React key: the entry with 14 days has key 2
 * and reads options.2 and optionsTip.2. Changing days alters the value that is reported but leaves
 * those texts as they are, so the two must be kept in step by hand.
 */
const goals = [
  { days: 7, key: 1 },
  { days: 14, key: 2 },
  { days: 21, key: 3 },
  { days: 30, key: 4 },
] as const;

type OptionProps = {
  text: string;
  tip: string;
  isSelected: boolean;
  onPress: () => void;
};

/**
 * Keeps no selection itself: the parent compares days and passes isSelected, so one option at most
 * is marked. The selected style comes last in the array to win over the white background.
 */
const Option = ({ isSelected, onPress, text, tip }: OptionProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.option, isSelected && styles.selected]}
  >
    <Text style={styles.optionText}>{text}</Text>
    <Text style={styles.tip}>{tip}</Text>
  </TouchableOpacity>
);

/** Asks for how many days in a row the learner wants to study. */
export const StreakGoalScreenContent = ({ langPairCode, onNext }: Props) => {
  // Undefined means no choice yet and keeps the button disabled. Pressing the chosen option again
  // sets the same number, so a choice can be changed but not cleared.
  const [selectedDays, setSelectedDays] = useState<number>();
  const insets = useSafeAreaInsets();
  // Stays below both hooks, because React needs the same hooks in the same order on each render. A
  // choice already made also survives a render without a language pair.
  if (!langPairCode) return null;
  // The extra 16 keeps the button off the edge on devices without a bottom inset: an inset of 34
  // gives 50, and 0 still gives 16.
  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom + 16 }]}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('STREAK_GOALS_SCREEN.title', { language: getTranslatedLearnLanguage(langPairCode) })}
        </Text>
        <View style={styles.subtitleBox}>
          <Text style={styles.subtitle}>{t('STREAK_GOALS_SCREEN.subTitle')}</Text>
        </View>
        {goals.map(({ days, key }) => (
          <Option
            key={days}
            isSelected={days === selectedDays}
            onPress={() => setSelectedDays(days)}
            text={t(`STREAK_GOALS_SCREEN.options.${key}`)}
            tip={t(`STREAK_GOALS_SCREEN.optionsTip.${key}`)}
          />
        ))}
      </ScrollView>
      <TavrelButton
        containerStyle={styles.button}
        disabled={selectedDays === undefined}
        onPress={() => selectedDays !== undefined && onNext(selectedDays)}
        size="big"
        text={t('STREAK_GOALS_SCREEN.select')}
        textStyle={styles.buttonText}
      />
    </View>
  );
};

/**
 * flexGrow lets short content fill the scroll area, so that it can be centred, and lets tall
 * content grow past it and scroll. The small-phone spacing is chosen once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: palette.grey_50 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: deviceQueries.isSmallPhone ? 12 : 24,
    gap: deviceQueries.isSmallPhone ? 10 : 16,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 28,
    lineHeight: 38,
    textAlign: 'center',
  },
  subtitleBox: {
    marginBottom: 8,
    padding: 14,
    borderRadius: 14,
    backgroundColor: palette.grey_200,
  },
  subtitle: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 62,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderColor: palette.shark,
    borderWidth: 1,
    borderBottomWidth: 4,
    borderRightWidth: 4,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.green_300 },
  optionText: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  tip: { color: palette.boulder, fontFamily: config.font_bold, fontSize: 14 },
  button: { alignSelf: 'center', width: '90%', marginTop: 8 },
  buttonText: { fontFamily: config.font_bold },
});
