import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { type ModalParams, modalApi, useModalApi } from '#/navigation/modalApi';
import { noop } from './noop';

const MAX_TRIES = 5;
const TRY_INTERVAL_MS = 200;
const HIDE_DELAY_MS = 300;

type Overlay = NonNullable<ModalParams<'HighlightedComponent'>[0]>;

type Props = {
  children: Overlay['targetComponent'];
  shouldHighlight?: boolean;
  /** The copy in the overlay then stands alone, where a see-through original would show below it. */
  hideOriginalOnHighlight?: boolean;
  /** Further parameters of the overlay. */
  modalProps?: Partial<Overlay>;
};

/** Lifts its children above the dimmed screen. */
export const HighlightedComponentWrapper = ({
  children,
  shouldHighlight = false,
  hideOriginalOnHighlight = false,
  modalProps,
}: Props) => {
  const view = useRef<View>(null);
  const [isHidden, setIsHidden] = useState(false);
  const { currentModal } = useModalApi();
  const latest = useRef({ children, hideOriginalOnHighlight, modalProps });
  latest.current = { children, hideOriginalOnHighlight, modalProps };

  useEffect(() => {
    if (!shouldHighlight) return undefined;
    let tryTimer: ReturnType<typeof setTimeout>;
    const tryToOpen = (triesLeft: number, lastPlace?: string) => {
      view.current?.measureInWindow((x, y, w, h) => {
        const place = [x, y, w, h].join();
        // A screen that still slides in would leave the copy beside its original.
        const isSettled = place === lastPlace || triesLeft === 1;
        if (w > 0 && h > 0 && isSettled) {
          modalApi.openModal('HighlightedComponent', {
            targetComponent: latest.current.children,
            transform: { x, y, w, h },
            ...latest.current.modalProps,
          });
        } else if (triesLeft > 1) {
          tryTimer = setTimeout(() => tryToOpen(triesLeft - 1, place), TRY_INTERVAL_MS);
        }
      });
    };
    tryToOpen(MAX_TRIES);
    const hideTimer = setTimeout(
      () => setIsHidden(latest.current.hideOriginalOnHighlight),
      HIDE_DELAY_MS,
    );
    return () => {
      clearTimeout(tryTimer);
      clearTimeout(hideTimer);
    };
  }, [shouldHighlight]);

  return (
    <View
      ref={view}
      // Without a handler, the phone merges the view with its parent and can't measure it.
      onLayout={noop}
      style={{ opacity: isHidden && currentModal === 'HighlightedComponent' ? 0 : 1 }}
    >
      {children}
    </View>
  );
};
