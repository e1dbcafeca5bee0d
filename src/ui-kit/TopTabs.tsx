/*
 * Draws a row of equally wide tabs and remembers which one is selected. A press passes through
 * onBeforeChange, then the selection, then onChanged. A parent can also move the selection through
 * currentKey, which skips both callbacks.
 */
import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from './config';
import { palette } from './palette';
import { scale, verticalScale } from './scaling';

export type TopTabItem = {
  /**
   * Must be unique within items, as it identifies the tab both to React and to the selection.
   */
  key: string;
  title: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type Props = {
  items: readonly TopTabItem[];
  initialKey: string;
  /**
   * Not full control: a press still moves the selection by itself, and this key takes over again
   * only when it changes.
   */
  currentKey?: string;
  /** False keeps the present tab. */
  onBeforeChange?: (key: string) => boolean | undefined;
  onChanged?: (key: string, previousKey: string) => void;
  style?: StyleProp<ViewStyle>;
};

export const TopTabs = ({
  items,
  initialKey,
  currentKey,
  onBeforeChange,
  onChanged,
  style,
}: Props) => {
  // An empty currentKey counts as absent, here and in the effect below.
  const [selectedKey, setSelectedKey] = useState(currentKey || initialKey);

  useEffect(() => {
    if (currentKey) setSelectedKey(currentKey);
  }, [currentKey]);

  const select = (key: string) => {
    // Only an explicit false stops the change, so a callback that returns nothing lets it through.
    if (onBeforeChange?.(key) === false) return;
    setSelectedKey(key);
    // The state setter does not alter selectedKey within this render, so it still holds the
    // previous tab. Pressing the selected tab again reports the same key twice.
    onChanged?.(key, selectedKey);
  };

  return (
    <View accessibilityRole="tablist" style={[styles.row, style]}>
      {items.map((item) => {
        const isSelected = item.key === selectedKey;
        return (
          <TouchableOpacity
            key={item.key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => select(item.key)}
            style={[styles.tab, isSelected && styles.selectedTab, item.style]}
          >
            <Text
              numberOfLines={1}
              style={[styles.title, isSelected && styles.selectedTitle, item.textStyle]}
            >
              {item.title}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

/**
 * The selected tab's top padding balances its bottom border, so the title stays about centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: verticalScale(40),
    paddingHorizontal: scale(20),
    backgroundColor: palette.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  selectedTab: {
    borderBottomColor: config.color_yellow,
    borderBottomWidth: scale(3),
    paddingTop: verticalScale(3),
  },
  title: {
    color: config.color_grey,
    fontFamily: config.font,
    fontSize: scale(14),
    fontStyle: 'normal',
    fontWeight: 'bold',
    letterSpacing: scale(0.2),
  },
  selectedTitle: { color: palette.darkest_grey },
});
