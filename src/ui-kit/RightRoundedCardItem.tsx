/*
 * Binds the shared card to this app's touchable and a fixed padding, which callers can't override
 * because both come after the spread props.
 */
import {
  RightRoundedCard,
  type RightRoundedCardItemProps,
} from '@tavrel/ui-kit/src/RightRoundedCard';
import { TouchableOpacity } from './TouchableOpacity';

export const RightRoundedCardItem = (props: RightRoundedCardItemProps) => (
  <RightRoundedCard {...props} Touchable={TouchableOpacity} padding={14} />
);
