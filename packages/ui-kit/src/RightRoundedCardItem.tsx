/*
 * Supplies the card with React Native's own TouchableOpacity and a padding of 16.
 */
import { TouchableOpacity } from 'react-native';
import { RightRoundedCard, type RightRoundedCardItemProps } from './RightRoundedCard';

export const RightRoundedCardItem = (props: RightRoundedCardItemProps) => (
  <RightRoundedCard {...props} Touchable={TouchableOpacity} padding={16} />
);
