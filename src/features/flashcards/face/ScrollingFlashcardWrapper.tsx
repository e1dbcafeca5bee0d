import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { InitializedReviewSessionMachine } from '../card/FlashcardRendererProps';

const GAP_ABOVE_FLOATING_BUTTONS = 30;

type Props = {
  children: ReactNode;
  shouldResetScroll?: boolean;
  initializedReviewSessionMachine: InitializedReviewSessionMachine;
};

/** Its end can always be scrolled clear of the buttons that float over the card. */
export const ScrollingFlashcardWrapper = ({
  children,
  shouldResetScroll = false,
  initializedReviewSessionMachine: [{ context }],
}: Props) => {
  const scrollView = useRef<ScrollView>(null);

  useEffect(() => {
    if (shouldResetScroll) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [shouldResetScroll]);

  const paddingBottom = context.floatingButtonsHeight + GAP_ABOVE_FLOATING_BUTTONS;
  return (
    <ScrollView
      ref={scrollView}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.area}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // No higher than its content, so that what stands below it stays near.
  area: { flexGrow: 0, width: '100%' },
  content: { alignItems: 'center', paddingHorizontal: 15 },
});
