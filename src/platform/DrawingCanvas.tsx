/*
 * Lets the user draw strokes on a white area and turns them into a picture file on request. A
 * transparent layer above the drawing takes the touches: a new touch appends a stroke to the
 * state, and each move extends it through `addPoint`. The strokes are rendered as SVG paths in the
 * order they were drawn. Saving hands the drawing's view, the strokes and the last measured size
 * to `drawPicture`, then moves the result into the documents folder.
 */
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { PictureType } from './canvasToBlob';
import { addPoint, type Stroke, startStroke } from './drawingStrokes';
import { drawPicture } from './drawPicture';
import { documentsDirectory, fileNameOnly, moveFile } from './files';

type DrawingSaveOptions = {
  type: PictureType;
  /** Within the documents folder. */
  folder: string;
  /** Without extension. */
  fileName: string;
};

export type DrawingCanvasHandle = {
  clear: () => void;
  /** Takes back the last stroke, of pen or eraser. */
  undo: () => void;
  /** Writes the picture on white and reports through `onSaved`. */
  save: (options: DrawingSaveOptions) => Promise<void>;
};

type DrawingCanvasProps = {
  ref?: Ref<DrawingCanvasHandle>;
  /** A colour without any opacity ("#00000000") erases. */
  strokeColor: string;
  strokeWidth: number;
  onStrokeStart?: () => void;
  onSaved?: (isSuccess: boolean, path?: string) => void;
  style?: StyleProp<ViewStyle>;
};

export const DrawingCanvas = ({
  ref,
  strokeColor,
  strokeWidth,
  onStrokeStart,
  onSaved,
  style,
}: DrawingCanvasProps) => {
  const [strokes, setStrokes] = useState<Stroke[]>([]);
  const picture = useRef<View>(null);
  // Filled by `onLayout` and 0 by 0 until then. A ref is enough, as only `save` reads it and no
  // rendering depends on it.
  const size = useRef({ width: 0, height: 0 });
  // The pan responder is made once, so its handlers would keep the props of the first render. They
  // read the current colour, width and callback through this ref instead.
  const latest = useRef({ strokeColor, strokeWidth, onStrokeStart });
  latest.current = { strokeColor, strokeWidth, onStrokeStart };

  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        onMoveShouldSetPanResponder: () => true,
        // Keeps the touch when another responder asks for it, such as a list that wants to scroll;
        // the stroke would break off otherwise.
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant: ({ nativeEvent: { locationX, locationY } }) => {
          const { strokeColor: color, strokeWidth: width } = latest.current;
          const stroke = startStroke(color, width, locationX, locationY);
          setStrokes((drawn) => [...drawn, stroke]);
          latest.current.onStrokeStart?.();
        },
        onPanResponderMove: ({ nativeEvent: { locationX, locationY } }) =>
          setStrokes((drawn) => addPoint(drawn, locationX, locationY)),
      }),
    [],
  );

  // Without a dependency list the handle is rebuilt on every render, so `save` sees the strokes of
  // the latest one.
  useImperativeHandle(ref, () => ({
    clear: () => setStrokes([]),
    // With nothing drawn, the slice of the empty list is empty too, so no check is needed.
    undo: () => setStrokes((drawn) => drawn.slice(0, -1)),
    async save({ type, folder, fileName }) {
      try {
        const drawn = await drawPicture({ view: picture, strokes, type, ...size.current });
        // The picture type doubles as the file extension.
        const path = `${documentsDirectory}/${fileNameOnly(folder)}/${fileNameOnly(fileName)}.${type}`;
        await moveFile(drawn, path);
        onSaved?.(true, path);
      } catch (error) {
        // A failed drawing or move ends here instead of rejecting the promise: the caller learns
        // of it through `onSaved`, which then gets no path.
        console.warn('The drawing could not be saved', error);
        onSaved?.(false);
      }
    },
  }));

  return (
    <View style={[styles.canvas, style]}>
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => {
          size.current = nativeEvent.layout;
        }}
        ref={picture}
        style={styles.layer}
      >
        <Svg height="100%" width="100%">
          {strokes.map((stroke, index) => (
            <Path
              d={stroke.path}
              fill="none"
              // biome-ignore lint/suspicious/noArrayIndexKey: strokes only come and go at the end
              key={index}
              stroke={stroke.color}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeWidth={stroke.width}
            />
          ))}
        </Svg>
      </View>
      {/* Takes the touches, so that their places are those of the canvas, not of a stroke. */}
      <View style={StyleSheet.absoluteFill} {...panHandlers} />
    </View>
  );
};

const styles = StyleSheet.create({
  canvas: { backgroundColor: '#fff', overflow: 'hidden' },
  layer: { flex: 1, backgroundColor: '#fff' },
});
