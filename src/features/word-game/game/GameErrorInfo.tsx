import { Text } from 'react-native';
import { gameTextStyles } from './gameTextStyles';

/** Sends the learner off until tomorrow. */
export const GameErrorInfo = ({ text = '' }: { text?: string }) => (
  <Text style={gameTextStyles.paragraph}>{`${text} \n Check back tomorrow to play again.`}</Text>
);
