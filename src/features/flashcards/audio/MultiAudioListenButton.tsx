/*
 * Gives a button for a list of recordings the `ListenPill` face.
 */
import type { ComponentProps } from 'react';
import { ListenPill } from './ListenPill';
import { MultiAudioButtonWrapper } from './MultiAudioButtonWrapper';

/**
 * Without `filePlayer`, analytics gets the whole list of addresses, the wrapper's default.
 */
type Props = Omit<
  ComponentProps<typeof MultiAudioButtonWrapper>,
  'filePlayer' | 'gestureFriendly' | 'render'
> & { title?: string };

/** Plays several recordings, one after another. */
export const MultiAudioListenButton = ({ title, ...props }: Props) => (
  <MultiAudioButtonWrapper
    {...props}
    gestureFriendly
    render={(state) => <ListenPill {...state} title={title} />}
  />
);
