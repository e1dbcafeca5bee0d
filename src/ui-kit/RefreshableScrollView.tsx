/*
 * Gives a scroll view the platform's own pull to refresh, in the app's green.
 */
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';
import { palette } from './palette';

export type RefreshableScrollViewProps = Omit<ScrollViewProps, 'refreshControl'> & {
  /**
   * The owner has to set this to true when `onRefresh` is called and to false when the work is
   * done, as the control shows only what it is told.
   */
  isRefreshing: boolean;
  onRefresh: () => void;
};

/** Pulling its content down from the top asks for what is new. */
export const RefreshableScrollView = ({
  isRefreshing,
  onRefresh,
  ...props
}: RefreshableScrollViewProps) => (
  <ScrollView
    {...props}
    refreshControl={
      <RefreshControl
        colors={[palette.pastel_green]}
        tintColor={palette.pastel_green}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
      />
    }
  />
);
