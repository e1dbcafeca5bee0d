/*
 * Gives the bulging header the padding that onboarding steps share.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BubblyHeader } from './BubblyHeader';

type Props = {
  /**
   * Required here, so the default colour of BubblyHeader is never used.
   */
  backgroundColor: string;
  children?: ReactNode;
};

export const OnboardingHeader = ({ backgroundColor, children }: Props) => (
  <BubblyHeader style={[styles.header, { backgroundColor }]}>{children}</BubblyHeader>
);

const styles = StyleSheet.create({ header: { padding: 20, paddingBottom: 10 } });
