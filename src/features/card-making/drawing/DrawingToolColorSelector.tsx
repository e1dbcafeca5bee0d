/*
 * Shows the pen colours as a row of round swatches that act as one radio group. The caller owns
 * the chosen colour: a press only reports the swatch's colour, and the mark moves when the new
 * props arrive.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { DrawingToolSelectedSwatchSVG } from '#/ui-kit/drawings/DrawingToolSelectedSwatchSVG';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { drawingToolColors } from './drawingToolColors';

const SIZE = scale(40);

/**
 * Labels for screen readers. The Record over the colour list makes it a type error to add a colour
 * there without a name here.
 */
const colorNames: Record<(typeof drawingToolColors)[number], string> = {
  '#000000FF': 'Black',
  '#FF3820FF': 'Red',
  '#EB00FFFF': 'Purple',
  '#137FFFFF': 'Blue',
  '#43CD2CFF': 'Green',
  '#FFD600FF': 'Yellow',
  '#FF9141FF': 'Orange',
  '#AF6B50FF': 'Brown',
};

/**
 * The view box stays at 40 units whatever SIZE is, so the circle scales with the swatch.
 */
const Swatch = ({ color }: { color: string }) => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={14.5} fill={color} stroke={palette.alto} />
  </Svg>
);

export const DrawingToolColorSelector = ({
  color,
  isEraserSelected,
  onColorSelected,
}: {
  color: string;
  isEraserSelected: boolean;
  onColorSelected: (color: string) => void;
}) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {drawingToolColors.map((each) => {
      // While erasing no swatch is marked, though color still holds the last one. The match is by
      // exact string, so '#ff3820ff' wouldn't mark '#FF3820FF'.
      const isSelected = each === color && !isEraserSelected;
      return (
        <TouchableOpacity
          key={each}
          accessibilityLabel={colorNames[each]}
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onColorSelected(each)}
          style={[styles.swatch, isSelected && styles.selected]}
        >
          {isSelected ? (
            <DrawingToolSelectedSwatchSVG backgroundColor={each} width={SIZE} height={SIZE} />
          ) : (
            <Swatch color={each} />
          )}
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  swatch: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  selected: {
    elevation: 4,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.5,
    shadowRadius: scale(4),
  },
});
