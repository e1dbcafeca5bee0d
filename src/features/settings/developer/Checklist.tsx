/*
 * Draws a scrolling list of named checkboxes. It holds no state: a press reports the id of its
 * row, and the tick changes when the owner passes new items.
 */
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import { CheckmarkSVG } from '#/ui-kit/drawings/CheckmarkSVG';
import { MVS } from '#/ui-kit/scaling';

/**
 * The id is both the React key and what a press reports, so it must be unique within a list. The
 * name is for display.
 */
export type ChecklistItem = { id: string; name: string; selected: boolean };

type Props = {
  items: readonly ChecklistItem[];
  onSelectItem: (id: string) => void;
  /**
   * Goes to the content inside the scroll view, after the default padding, and can therefore
   * override it.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

export const Checklist = ({ items, onSelectItem, containerStyle }: Props) => (
  <ScrollView
    showsVerticalScrollIndicator
    style={styles.list}
    contentContainerStyle={[styles.content, containerStyle]}
  >
    {items.map(({ id, name, selected }) => (
      <TouchableOpacity
        key={id}
        accessibilityRole="checkbox"
        aria-checked={selected}
        onPress={() => onSelectItem(id)}
        style={styles.item}
      >
        <Text style={styles.name}>{name}</Text>
        <View style={styles.box}>
          {selected ? (
            <CheckmarkSVG
              width={22}
              height={22}
              stroke="rgb(155, 155, 155)"
              strokeWidth={3.5}
              style={styles.mark}
            />
          ) : null}
        </View>
      </TouchableOpacity>
    ))}
  </ScrollView>
);

/**
 * Without flexGrow the list is as tall as its rows, up to 40 percent of the device height, and
 * scrolls beyond that: 320 on a height of 800. A long name shrinks instead of pushing the box out.
 * The mark is positioned absolutely, so it can overhang the box without changing its size.
 */
const styles = StyleSheet.create({
  list: { width: '100%', maxHeight: 0.4 * config.device_height, flexGrow: 0 },
  content: { padding: 15 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    marginBottom: 10,
  },
  name: {
    flexShrink: 1,
    minWidth: 0,
    paddingRight: 15,
    color: '#424242',
    fontFamily: config.font,
    fontSize: MVS(16),
  },
  box: { width: 20, height: 20, borderColor: '#e0e0e0', borderRadius: 5, borderWidth: 2 },
  mark: { position: 'absolute', top: -5, left: 5 },
});
