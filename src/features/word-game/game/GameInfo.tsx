/*
 * Explains the chosen version of the game in one paragraph, naming the language being learnt.
 */
import type { BotGameVersion } from '@tavrel/models';
import { Text } from 'react-native';
import { gameTextStyles } from './gameTextStyles';

type Props = { language: string; gameVersion: BotGameVersion };

/**
 * Anything other than 'get_clues' gets the give-clues text, so a further version would need its
 * own branch.
 */
export const GameInfo = ({ language, gameVersion }: Props) => (
  <Text style={gameTextStyles.paragraph}>
    {gameVersion === 'get_clues'
      ? `Zembo the Brain will give you clues in ${language} about a word. Can you guess the word before you run out of chances?`
      : `Give clues in English or ${language} about your word as Zembo the Brain tries to guess it. Can you do it before you run out of clues?`}
  </Text>
);
