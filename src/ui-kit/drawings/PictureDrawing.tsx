import type { DimensionValue, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { Picture } from '#/platform/Picture';

export type PictureDrawingProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  /** Both sides at once, for the drawings that are asked for so. */
  size?: number;
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

type Props = PictureDrawingProps & {
  source: ImageSourcePropType;
  ownWidth: number;
  ownHeight: number;
};

/** A rich illustration that is used like a vector drawing: it keeps its proportions when only one side is given. */
export const PictureDrawing = ({
  source,
  ownWidth,
  ownHeight,
  size,
  style,
  testID,
  ...sides
}: Props) => {
  const width = sides.width ?? size;
  const height = sides.height ?? size;
  const hasBoth = width !== undefined && height !== undefined;
  const hasNone = width === undefined && height === undefined;
  return (
    <Picture
      source={source}
      resizeMode="contain"
      testID={testID}
      style={[
        hasNone
          ? { width: ownWidth, height: ownHeight }
          : {
              // A side that is left open would take the picture's own size in the browser.
              width: width ?? 'auto',
              height: height ?? 'auto',
              aspectRatio: hasBoth ? undefined : ownWidth / ownHeight,
            },
        style,
      ]}
    />
  );
};
