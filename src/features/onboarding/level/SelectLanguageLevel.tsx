/*
 * Asks two questions one after the other on the same page. chooseLevel takes the first answer,
 * marks it for a moment, reports it, and then swaps in the pronunciation question unless the
 * answer was Beginner. The stored level serves twice: it marks the option and is handed over again
 * with the pronunciation answer. After Beginner the page stays as it is, and moving on is up to
 * the parent.
 */
import type { LanguageModule } from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { MVS, verticalScale } from '#/ui-kit/scaling';
import { GeneralMultipleSelection } from './GeneralMultipleSelection';

type Props = {
  userLanguage: LanguageModule;
  onUserLanguageLevelSelected: (level: Level) => void;
  onUserPronunciationLevelSelected: (pronunciationLevel: PronunciationLevel, level: Level) => void;
};

/**
 * These texts are looked up once, when the module loads, so t has to be ready by then; the titles
 * are looked up on render instead.
 */
const levelOptions = [
  { text: t('ONBOARDING_SELECTIONS.LANGUAGE.options.beginner'), value: Level.Beginner },
  { text: t('ONBOARDING_SELECTIONS.LANGUAGE.options.intermediate'), value: Level.Intermediate },
  { text: t('ONBOARDING_SELECTIONS.LANGUAGE.options.advanced'), value: Level.Advanced },
];
/**
 * Runs from weakest to strongest, because showIcon gives the first option one bar and the last one
 * three.
 */
const pronunciationOptions = [
  {
    text: t('ONBOARDING_SELECTIONS.PRONUNCIATION.options.beginner'),
    value: PronunciationLevel.Beginner,
  },
  {
    text: t('ONBOARDING_SELECTIONS.PRONUNCIATION.options.intermediate'),
    value: PronunciationLevel.Intermediate,
  },
  {
    text: t('ONBOARDING_SELECTIONS.PRONUNCIATION.options.advanced'),
    value: PronunciationLevel.Advanced,
  },
];

/** Long enough to see what was chosen. */
const MARKED_MS = 100;

/** Asks how much of a language the learner knows, then how well they speak it. */
export const SelectLanguageLevel = ({
  userLanguage: { learn_lang: language },
  onUserLanguageLevelSelected,
  onUserPronunciationLevelSelected,
}: Props) => {
  const [isAskingForPronunciation, setIsAskingForPronunciation] = useState(false);
  const [level, setLevel] = useState(Level.Unknown);
  // A ref changes at once, without waiting for a render, so a second quick tap already finds it
  // set. It is not reset: one mounted component takes one level.
  const isChosen = useRef(false);

  const chooseLevel = (chosen: Level) => {
    if (isChosen.current) return;
    isChosen.current = true;
    setLevel(chosen);
    // Uses chosen, because level would still be the value from the render in which the tap
    // happened. Tapping Intermediate, for example, marks it at 0 ms; at 100 ms it is reported and
    // the second question appears, where Advanced then reports (Advanced, Intermediate).
    setTimeout(() => {
      onUserLanguageLevelSelected(chosen);
      if (chosen !== Level.Beginner) setIsAskingForPronunciation(true);
    }, MARKED_MS);
  };

  return (
    <NotchAwareFullView>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          {isAskingForPronunciation
            ? t('ONBOARDING_SELECTIONS.PRONUNCIATION.title', { language })
            : t('ONBOARDING_SELECTIONS.LANGUAGE.title', { language })}
        </Text>
        <Text style={styles.tip}>{t('ONBOARDING_SELECTIONS.TIP')}</Text>
        {isAskingForPronunciation ? (
          <GeneralMultipleSelection
            options={pronunciationOptions}
            onSelect={(pronunciationLevel) =>
              onUserPronunciationLevelSelected(pronunciationLevel, level)
            }
            showIcon
          />
        ) : (
          <GeneralMultipleSelection
            options={levelOptions}
            onSelect={chooseLevel}
            selectedOption={level}
          />
        )}
      </ScrollView>
    </NotchAwareFullView>
  );
};

/**
 * flexGrow lets the content fill the screen so that it can be centred, and still grow past it and
 * scroll when it is taller.
 */
const styles = StyleSheet.create({
  // A little above the middle.
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingTop: 24,
    paddingBottom: verticalScale(90),
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(28),
    lineHeight: MVS(36),
    textAlign: 'center',
  },
  tip: {
    marginTop: 12,
    marginBottom: MVS(40),
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(23),
    textAlign: 'center',
  },
});
