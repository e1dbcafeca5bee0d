/*
 * Frames the outcome of a game as a scrolling page with a close button, a fixed picture and
 * whatever children the caller passes.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BrainBookFlySvg } from '#/ui-kit/drawings/BrainBookFlySvg';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { GameCloseButton } from './GameCloseButton';

type Props = { children: ReactNode; onClose: () => void };

export const GameResultPage = ({ children, onClose }: Props) => {
  const { top } = useSafeAreaInsets();
  // The extra top padding of 20 applies only where the safe area has no top inset, so the cross
  // does not touch the screen's edge.
  return (
    <NotchAwareFullView>
      <ScrollView contentContainerStyle={[styles.content, top === 0 && styles.belowNoInset]}>
        <GameCloseButton onPress={onClose} />
        <BrainBookFlySvg width={200} height={200} />
        {children}
      </ScrollView>
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingBottom: 24 },
  belowNoInset: { paddingTop: 20 },
});
