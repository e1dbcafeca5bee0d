/*
 * Draws the whole drawing screen from props: header, word, canvas, tools, colours and save button.
 * It has a full and a compact form, which differ in the height and type size of the word and in
 * where the slider sits. Four parts report their heights through onLayout; the caller picks the
 * form from them and hands it back as hasFullLayout. Until then a loading indicator is shown, with
 * everything mounted all the same, since only mounted parts can be measured.
 */
import type { Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DrawingCanvas, type DrawingCanvasHandle } from '#/platform/DrawingCanvas';
import { t } from '#/texts/i18n';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { DrawingToolButtons } from './DrawingToolButtons';
import { DrawingToolColorSelector } from './DrawingToolColorSelector';
import { DrawingToolSlideSelector } from './DrawingToolSlideSelector';
import type { DrawingToolEvent } from './drawingToolMachine';
import { StrokeWidthTrack } from './StrokeWidthTrack';

/**
 * The LAYOUT event without its type, that is element and height, so the view and the machine can't
 * drift apart on the names.
 */
type Layout = Omit<Extract<DrawingToolEvent, { type: 'LAYOUT' }>, 'type'>;

type Props = {
  canvasRef: Ref<DrawingCanvasHandle>;
  color: string;
  hasDrawn: boolean;
  hasFullLayout: boolean;
  isEraserSelected: boolean;
  /** The heights are still being measured. */
  isLoadingLayout: boolean;
  learnText: string;
  readingText?: string;
  shouldShowReadingText: boolean;
  /**
   * The slider's place from 0 to 1, not points: transformStrokeWidth turns it into points for the
   * canvas, 0.5 into 20.
   */
  strokeWidth: number;
  transformStrokeWidth: (strokeWidth: number) => number;
  goBack: () => void;
  onClear: () => void;
  onDraw: () => void;
  onLayout: (layout: Layout) => void;
  onSaveCompleted: (success: boolean, path?: string) => void;
  onSaveRequested: () => void;
  onSelectEraser: () => void;
  onSelectPen: () => void;
  onSetColor: (color: string) => void;
  onSetStrokeWidth: (value: number) => void;
  onUndoStroke: () => void;
};

/**
 * Fully transparent. The canvas is told of the eraser only through this stroke colour; it gets no
 * separate prop for it.
 */
const ERASING = '#00000000';
const MARGIN = 20;
/**
 * Fills the width between the side margins: a device 360 wide gives 360 - 2 * 20 = 320. It is
 * worked out once, when the module loads.
 */
const CANVAS_SIZE = config.device_width - 2 * MARGIN;

export const DrawingToolScreenContent = ({
  canvasRef,
  color,
  hasDrawn,
  hasFullLayout,
  isEraserSelected,
  isLoadingLayout,
  learnText,
  readingText,
  shouldShowReadingText,
  strokeWidth,
  transformStrokeWidth,
  goBack,
  onClear,
  onDraw,
  onLayout,
  onSaveCompleted,
  onSaveRequested,
  onSelectEraser,
  onSelectPen,
  onSetColor,
  onSetStrokeWidth,
  onUndoStroke,
}: Props) => {
  const insets = useSafeAreaInsets();
  // Makes a layout handler for one named part. The machine waits for all four names, wrapper,
  // header, canvasAndTools and button, so dropping one of these handlers would leave the loading
  // indicator up for good.
  const report =
    (element: Layout['element']) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      onLayout({ element, height: layout.height });
  const look = hasFullLayout ? fullStyles : compactStyles;
  // One element for two places: in a row of its own in the full form, between the eraser and undo
  // in the compact one, which saves the height of that row. Its thumb turns white while erasing.
  const slider = (
    <DrawingToolSlideSelector
      color={isEraserSelected ? '#FFFFFFFF' : color}
      displayedBar={<StrokeWidthTrack />}
      min={0}
      max={1}
      padding={10}
      value={strokeWidth}
      setValue={onSetStrokeWidth}
    />
  );

  return (
    <View onLayout={report('wrapper')} style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <MainHeader
        backgroundColor={palette.white}
        showCrossButton
        text={t('DRAWING_TOOL.header')}
        onBackOrCrossButtonPressed={goBack}
        onLayout={report('header')}
      />
      <View onLayout={report('canvasAndTools')} style={styles.canvasAndTools}>
        <View style={[styles.word, look.word]}>
          {shouldShowReadingText ? (
            <Text numberOfLines={1} style={[styles.reading, look.reading]}>
              {readingText}
            </Text>
          ) : null}
          <Text
            numberOfLines={hasFullLayout || shouldShowReadingText ? 2 : 1}
            style={[styles.learnText, look.learnText]}
          >
            {learnText}
          </Text>
        </View>
        <DrawingCanvas
          ref={canvasRef}
          strokeColor={isEraserSelected ? ERASING : color}
          strokeWidth={transformStrokeWidth(strokeWidth)}
          onSaved={onSaveCompleted}
          onStrokeStart={onDraw}
          style={styles.canvas}
        />
        <DrawingToolButtons
          hasDrawn={hasDrawn}
          isEraserSelected={isEraserSelected}
          onClear={onClear}
          onSelectEraser={onSelectEraser}
          onSelectPen={onSelectPen}
          onUndoStroke={onUndoStroke}
        >
          {hasFullLayout ? null : slider}
        </DrawingToolButtons>
        {hasFullLayout ? <View style={styles.sliderRow}>{slider}</View> : null}
        <DrawingToolColorSelector
          color={color}
          isEraserSelected={isEraserSelected}
          onColorSelected={onSetColor}
        />
      </View>
      <View style={styles.gap} />
      <View onLayout={report('button')} style={styles.footer}>
        <TavrelButton size="big" text={t('SAVE')} onPress={onSaveRequested} />
      </View>
      {isLoadingLayout ? <ActivityIndicatorModal /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  canvasAndTools: { paddingHorizontal: MARGIN },
  word: { alignItems: 'center', justifyContent: 'center' },
  reading: { color: palette.gunpowder, fontFamily: config.font, textAlign: 'center' },
  learnText: { color: palette.shark, fontFamily: config.font_bold, textAlign: 'center' },
  canvas: {
    width: CANVAS_SIZE,
    height: CANVAS_SIZE,
    borderColor: palette.grey_200,
    borderRadius: 10,
    borderWidth: 3,
  },
  sliderRow: { flexDirection: 'row', paddingVertical: 12 },
  gap: { flex: 1 },
  footer: { paddingHorizontal: 60, paddingVertical: 10 },
});

/**
 * The word's height is fixed, here and in compactStyles, so the measured height doesn't depend on
 * how long the word is or whether a reading is shown. The compact form gains 105 - 48 = 57 here.
 */
const fullStyles = StyleSheet.create({
  word: { height: 105 },
  reading: { fontSize: 22, lineHeight: 28 },
  learnText: { fontSize: 32 },
});
const compactStyles = StyleSheet.create({
  word: { height: 48 },
  reading: { fontSize: 16, lineHeight: 20 },
  learnText: { fontSize: 20 },
});
