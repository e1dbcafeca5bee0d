/*
 * Draws a field with the selected option's label and opens a menu of all options beneath the same
 * component's control. The selection belongs to the parent, which passes it in and learns of a
 * choice through onSelect; only whether the menu is open is kept here.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { ThinArrowSVG } from '#/ui-kit/drawings/ThinArrowSVG';
import { PopupMenu } from '#/ui-kit/PopupMenu';
import { PopupMenuItem } from '#/ui-kit/PopupMenuItem';
import { palette } from '#/ui-kit/palette';

type Props = {
  /**
   * Values serve as React keys and identify the selection, so they must be unique.
   */
  options: readonly { label: string; value: number }[];
  selectedOption: number;
  onSelect: (value: number) => void;
};

export const LanguageProgressTrackerActivitySelection = ({
  options,
  selectedOption,
  onSelect,
}: Props) => {
  // The menu is positioned by this view. Its collapsable={false} keeps Android from flattening the
  // view away, which would leave the ref without a native view to measure.
  const anchor = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // The parent must pass a value that occurs in the options, even for "nothing chosen", as the
  // visible text and the accessibility label both come from this entry.
  const selected = options.find(({ value }) => value === selectedOption);
  return (
    <View ref={anchor} collapsable={false}>
      <TouchableOpacity
        accessibilityLabel={`Activity: ${selected?.label}`}
        accessibilityRole="combobox"
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <Text style={styles.text}>{selected?.label}</Text>
        <ThinArrowSVG stroke={palette.shark} style={styles.arrow} />
      </TouchableOpacity>
      <PopupMenu anchor={anchor} visible={isOpen} onDismiss={() => setIsOpen(false)}>
        {options.map(({ label, value }) => (
          <PopupMenuItem
            key={value}
            title={label}
            onPress={() => {
              // Choosing the option already selected closes the menu and reports it again; there
              // is no check for a change.
              setIsOpen(false);
              onSelect(value);
            }}
          />
        ))}
      </PopupMenu>
    </View>
  );
};

/**
 * The text takes the free width, so the arrow stays at the end of the row however short the label
 * is.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.grey_300,
    backgroundColor: palette.white,
  },
  text: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  arrow: { transform: [{ rotate: '180deg' }] },
});
