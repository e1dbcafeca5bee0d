/*
 * Draws a search field with a button that empties it. It keeps no text of its own: each change
 * goes to the caller through onChange, and the field shows whatever query comes back. The button
 * appears only while there is text and reports an empty string by the same path as typing.
 */
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';

/**
 * The placeholder is also the field's accessibility label, so it should say what is searched.
 */
type Props = { query: string; onChange: (query: string) => void; placeholder?: string };

/**
 * A caller that does not store what onChange reports leaves the field stuck at the old query.
 * Capitals, correction and spelling marks are turned off, so the search gets what was typed. A
 * single space already counts as text and brings up the clear button.
 */
export const SearchBar = ({ query, onChange, placeholder = 'Search...' }: Props) => (
  <View style={styles.strip}>
    <View style={styles.field}>
      <TextInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={onChange}
        placeholder={placeholder}
        placeholderTextColor={palette.shark}
        returnKeyType="search"
        spellCheck={false}
        style={styles.input}
        value={query}
      />
      {query === '' ? null : (
        <TouchableOpacity
          accessibilityLabel="Clear"
          accessibilityRole="button"
          onPress={() => onChange('')}
          style={styles.clear}
        >
          <View style={[styles.bar, { transform: [{ rotate: '45deg' }] }]} />
          <View style={[styles.bar, { transform: [{ rotate: '-45deg' }] }]} />
        </TouchableOpacity>
      )}
    </View>
  </View>
);

/**
 * The two bars of the cross are absolute, so both land in the middle of the button and cross
 * there; in the normal flow they would stand one below the other. The button has no height of its
 * own: the row stretches it to the field's MVS(50), which makes it square. The input's minWidth of
 * 0 lets it shrink and leave the button its room.
 */
const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: scale(16),
    paddingVertical: MVS(6),
    backgroundColor: palette.white,
  },
  field: {
    ...globalStyles.shadowLight,
    flexDirection: 'row',
    height: MVS(50),
    borderRadius: 16,
    backgroundColor: palette.grey_200,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: scale(16),
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(16),
  },
  clear: { width: MVS(50), alignItems: 'center', justifyContent: 'center' },
  bar: {
    position: 'absolute',
    width: 16,
    height: 2,
    backgroundColor: getColorWithAlpha(palette.black, 0.5),
  },
});
