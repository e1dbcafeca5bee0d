/*
 * Lays out a row with the pen, the eraser, a middle slot for the caller's children, undo and
 * clear. It holds no state: the chosen tool and whether anything was drawn come in as props, and
 * each press goes straight out through a callback.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { EraserSVG } from '#/ui-kit/drawings/EraserSVG';
import { PenSVG } from '#/ui-kit/drawings/PenSVG';
import { TrashSVG } from '#/ui-kit/drawings/TrashSVG';
import { UndoSVG } from '#/ui-kit/drawings/UndoSVG';

type ToolProps = {
  Picture: ComponentType<SvgProps>;
  name: string;
  /**
   * Dims the picture only. The pen or eraser that isn't chosen is faded yet can still be pressed,
   * whereas undo and clear are faded and disabled together.
   */
  isFaded: boolean;
  isDisabled?: boolean;
  onPress: () => void;
};

const Tool = ({ Picture, name, isFaded, isDisabled = false, onPress }: ToolProps) => (
  <TouchableOpacity
    accessibilityLabel={name}
    accessibilityRole="button"
    disabled={isDisabled}
    onPress={onPress}
    style={styles.tool}
  >
    <View style={isFaded && styles.faded}>
      <Picture />
    </View>
  </TouchableOpacity>
);

export const DrawingToolButtons = ({
  children,
  hasDrawn,
  isEraserSelected,
  onClear,
  onSelectEraser,
  onSelectPen,
  onUndoStroke,
}: {
  /** Between what draws and what takes back. */
  children: ReactNode;
  /**
   * Turns true with the first stroke. The machine doesn't reset it after an undo or a clear, so
   * both buttons stay enabled from then on.
   */
  hasDrawn: boolean;
  isEraserSelected: boolean;
  onClear: () => void;
  onSelectEraser: () => void;
  onSelectPen: () => void;
  onUndoStroke: () => void;
}) => (
  <View style={styles.row}>
    <Tool Picture={PenSVG} name="Pen" isFaded={isEraserSelected} onPress={onSelectPen} />
    <Tool Picture={EraserSVG} name="Eraser" isFaded={!isEraserSelected} onPress={onSelectEraser} />
    <View style={styles.middle}>{children}</View>
    <Tool
      Picture={UndoSVG}
      name="Undo"
      isDisabled={!hasDrawn}
      isFaded={!hasDrawn}
      onPress={onUndoStroke}
    />
    <Tool
      Picture={TrashSVG}
      name="Clear"
      isDisabled={!hasDrawn}
      isFaded={!hasDrawn}
      onPress={onClear}
    />
  </View>
);

/**
 * The middle takes the spare width even when children is null, which keeps undo and clear at the
 * right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 10 },
  tool: { padding: 6 },
  faded: { opacity: 0.4 },
  middle: { flex: 1, flexDirection: 'row', paddingHorizontal: 6 },
});
