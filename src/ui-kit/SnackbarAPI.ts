/*
 * Holds the state of the one snackbar in a module variable and tells its subscribers about each
 * change. There is no queue: a new message replaces the one on show.
 */
import { colorNames } from './colorNames';

export type SnackbarState = {
  message?: string;
  visible: boolean;
  /** Milliseconds until the bar hides itself. */
  duration: number;
  backgroundColor: string;
  /** Distance above the bottom safe-area inset. */
  marginBottom: number;
};

type SnackbarOptions = Partial<
  Pick<SnackbarState, 'backgroundColor' | 'duration' | 'marginBottom'>
>;

type Listener = (state: SnackbarState) => void;

export const defaultSnackbarState: SnackbarState = {
  backgroundColor: colorNames.mine_shaft,
  duration: 1500,
  marginBottom: 0,
  visible: false,
};

let state: SnackbarState = { ...defaultSnackbarState };
/**
 * As a set it holds a listener once, however often it is added, and one unsubscribe removes it.
 */
const listeners = new Set<Listener>();

const setState = (next: SnackbarState) => {
  state = next;
  for (const listener of listeners) listener(next);
};

/** Shows short messages from anywhere, components or not. */
export const SnackbarAPI = {
  showSnackbar: (message: string, options: SnackbarOptions = {}): void => {
    const { backgroundColor, duration, marginBottom } = defaultSnackbarState;
    // Builds a whole new object from the options and the defaults, so nothing is left over from
    // the last message. `??` keeps a given 0, which `||` would replace.
    setState({
      message,
      visible: true,
      backgroundColor: options.backgroundColor ?? backgroundColor,
      duration: options.duration ?? duration,
      marginBottom: options.marginBottom ?? marginBottom,
    });
  },
  // Keeps the message and its colour, so the bar still has its text while it fades out.
  hideSnackbar: (): void => setState({ ...state, visible: false }),
  subscribe: (listener: Listener): { unsubscribe: () => void } => {
    listeners.add(listener);
    // A late subscriber gets the current state right away, before `subscribe` returns.
    listener(state);
    return {
      unsubscribe: () => {
        listeners.delete(listener);
      },
    };
  },
};
