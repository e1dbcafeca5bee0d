/*
 * Lists the rules of the game, either for one version or in general, with a footnote where there
 * is one. The texts come from a table of functions that take the language's name.
 */
import type { BotGameVersion } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Rules = { rules: readonly string[]; footnote?: string };

/**
 * The Record type demands an entry for every BotGameVersion, so adding a version fails to compile
 * until its rules are written. The six chances are spelled out in these texts and do not follow
 * GAME_CHANCES.
 */
const getRules: Record<BotGameVersion | 'general', (language: string) => Rules> = {
  get_clues: (language) => ({
    rules: [
      `All clues are given in ${language}`,
      `Must guess the word in ${language}`,
      'Six (6) chances to guess the word',
      'Get help with the translation icon',
    ],
    footnote:
      '* Use what you learn - try to use the translation icon less and less over time in this game as you learn new words.',
  }),
  // Here the language appears in the footnote only.
  give_clues: (language) => ({
    rules: ['Six (6) chances to give clues', 'Cannot use the word being guessed'],
    footnote: `* Use what you learn - try to use more and more ${language} over time in this game as you learn new words.`,
  }),
  // Ignores the language it is called with and has no footnote.
  general: () => ({
    rules: [
      'One (1) play per day',
      'Six (6) chances per game',
      'If you leave the game early, you lose',
    ],
  }),
};

type Props = { language: string; gameVersion?: BotGameVersion };

export const GameRules = ({ language, gameVersion }: Props) => {
  // A missing version falls back to 'general', as on the screen where the version is still to be
  // chosen.
  const { rules, footnote } = getRules[gameVersion ?? 'general'](language);
  // Each rule's text is also its React key, so no two rules of one set may read the same.
  return (
    <View style={styles.box}>
      <Text style={styles.heading}>Rules:</Text>
      {rules.map((rule) => (
        <Text key={rule} style={styles.rule}>{`-  ${rule}`}</Text>
      ))}
      {footnote ? <Text style={styles.footnote}>{footnote}</Text> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 4,
    padding: 18,
    backgroundColor: palette.light_grey,
    borderRadius: 16,
  },
  heading: { color: palette.shark, fontFamily: config.font_bold, fontSize: 17, lineHeight: 26 },
  rule: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 24 },
  footnote: {
    marginTop: 6,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 13,
    lineHeight: 19,
  },
});
