/*
 * Joins a single-recording button to the `ListenPill` face and optionally floats it over its
 * parent.
 */
import { StyleSheet } from 'react-native';
import { AudioButtonWrapper, type AudioButtonWrapperProps } from './AudioButtonWrapper';
import { ListenPill } from './ListenPill';

/**
 * The two omitted props are fixed below, so callers can't set them.
 */
type Props = Omit<AudioButtonWrapperProps, 'gestureFriendly' | 'render'> & {
  /** Lies over the foot of its parent instead of standing beside its siblings. */
  floating?: boolean;
  title?: string;
};

/**
 * The caller's `style` comes last and can override the floating position.
 */
export const ListenButton = ({ floating = false, title, style, ...props }: Props) => (
  <AudioButtonWrapper
    {...props}
    gestureFriendly
    style={[floating && styles.floating, style]}
    render={(state) => <ListenPill {...state} title={title} />}
  />
);

const styles = StyleSheet.create({
  floating: { position: 'absolute', bottom: 10, alignSelf: 'center' },
});
