/*
 * Draws the panels that take the place of play while a clue is processed or after something has
 * failed. The three message views each fix a text and a button label and share one layout; what a
 * press does is left to the caller. The indicator has no button, since it offers nothing to do but
 * wait.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { BrainRocketSvg } from '#/ui-kit/drawings/BrainRocketSvg';
import { palette } from '#/ui-kit/palette';
import { GamePanel, UserActionOnGuessButton } from './GamePanel';

type MessageProps = { text: string; buttonText: string; onPress: () => void };
type OnPress = Pick<MessageProps, 'onPress'>;

const MessagePanel = ({ text, buttonText, onPress }: MessageProps) => (
  <GamePanel isMessage>
    <Text style={styles.text}>{text}</Text>
    <UserActionOnGuessButton text={buttonText} onPress={onPress} />
  </GamePanel>
);

export const CloseGameView = ({ onPress }: OnPress) => (
  <MessagePanel
    text="Something went wrong! Check back tomorrow to play again."
    buttonText={t('CONTINUE')}
    onPress={onPress}
  />
);

/**
 * Asks for a different clue, as the failed one is spent; a bot's clue that didn't come can simply
 * be fetched again, hence "Try again" in the next view.
 */
export const ProcessedClueWithErrorView = ({ onPress }: OnPress) => (
  <MessagePanel
    text="Oops, it looks like I'm having a bit of trouble guessing the word from that clue. Try giving another clue with some more details."
    buttonText={t('CONTINUE')}
    onPress={onPress}
  />
);

export const GettingClueErroredView = ({ onPress }: OnPress) => (
  <MessagePanel
    text="Oops, it looks like I'm having a bit of trouble fetching clue."
    buttonText="Try again"
    onPress={onPress}
  />
);

export const ProcessingClueIndicator = () => (
  <GamePanel>
    <BrainRocketSvg width={150} height={150} />
    <Dots color={palette.pastel_green} />
  </GamePanel>
);

/**
 * Can stand below the components that use it, because they read it only when they render.
 */
const styles = StyleSheet.create({
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
});
