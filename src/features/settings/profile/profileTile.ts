import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ProfileTileStat = {
  descriptor: string;
  value?: number | string;
  unit?: string;
  /** Fills the box behind the stat. */
  accentColor?: string;
};

export type ProfileTileItem = {
  title: string;
  icon?: ReactNode;
  /** Takes the icon's place while the tile has no values to show. */
  iconDisabled?: ReactNode;
  stats?: readonly ProfileTileStat[];
  /** Drawn in place of the stats. */
  content?: ComponentType;
};

export type ProfileTileData = {
  item: ProfileTileItem;
  /** Markdown */
  infoTextBody: string;
  isLoading: boolean;
  isError: boolean;
  /** For whoever lists the tiles. */
  isVisible: boolean;
  onInfoTapped?: () => void;
  shouldHideInfo?: boolean;
  style?: StyleProp<ViewStyle>;
};
