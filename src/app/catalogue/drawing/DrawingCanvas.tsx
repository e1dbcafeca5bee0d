/*
 * Puts a drawing surface above controls for the colour and width of its stroke, with buttons to
 * clear and to save. Hue, saturation and lightness are fractions from 0 to 1; each slider sets one
 * of them, and the colour made from all three goes to the surface and to the sliders' thumbs.
 * Clearing and saving go through the surface's ref, and the outcome of a save comes back through
 * onSaved, which opens a popup.
 */
import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useModalApi } from '#/navigation/modalApi';
import { type DrawingCanvasHandle, DrawingCanvas as Surface } from '#/platform/DrawingCanvas';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { GradientSelector } from './GradientSelector';
import { StrokeSelector } from './StrokeSelector';

const SIDE = 0.6 * config.device_width;
/**
 * Red stands at both ends because hue is a circle. The stops are 60 degrees apart, in step with
 * toColor: green is two sixths of the way along, and a hue of 1/3 gives 120 degrees.
 */
const RAINBOW = ['#ff0000', '#ffff00', '#00ff00', '#00ffff', '#0000ff', '#ff00ff', '#ff0000'];

/** "Tue Mar 05 2024 14:30:00 GMT+0100" */
const getTimeStamp = () => DateTime.local().toFormat("ccc LLL dd yyyy HH:mm:ss 'GMT'ZZZ");

/**
 * For example, 0.5, 1 and 0.5 give "hsl(180, 100%, 50%)", which is cyan.
 */
const toColor = (hue: number, saturation: number, lightness: number) =>
  `hsl(${360 * hue}, ${100 * saturation}%, ${100 * lightness}%)`;

/** A pad to try the drawing surface on. */
export const DrawingCanvas = () => {
  const surface = useRef<DrawingCanvasHandle>(null);
  const { openModal } = useModalApi();
  const [hue, setHue] = useState(0);
  const [saturation, setSaturation] = useState(1);
  const [lightness, setLightness] = useState(0.5);
  const [strokeWidth, setStrokeWidth] = useState(2);
  const color = toColor(hue, saturation, lightness);

  // The ref is null while no surface is mounted; clearing and saving then do nothing.
  const clearCanvas = () => surface.current?.clear();
  const saveCanvas = () =>
    surface.current?.save({
      type: 'png',
      folder: 'tq-drawings',
      fileName: `${getTimeStamp()}_drawing`,
    });
  const reportSaved = (isSaved: boolean) =>
    openModal('Popup', {
      popupData: {
        buttons: [{ text: 'ok' }],
        subtitle: isSaved ? 'saved! (i hope)' : 'not saved',
        subtitleStyle: { textAlign: 'center' },
      },
    });

  // The saturation and lightness tracks are rebuilt from the other two values, so they show what
  // the thumb would pick. Lightness needs its middle stop: 0 is black and 1 is white for any hue,
  // and between those two alone the track would be grey.
  return (
    <View>
      <Surface
        ref={surface}
        strokeColor={color}
        strokeWidth={strokeWidth}
        onSaved={reportSaved}
        style={styles.pad}
      />
      <GradientSelector
        size={SIDE}
        gradients={RAINBOW}
        color={color}
        value={hue}
        setValue={setHue}
      />
      <GradientSelector
        size={SIDE}
        gradients={[toColor(hue, 0, lightness), toColor(hue, 1, lightness)]}
        color={color}
        value={saturation}
        setValue={setSaturation}
      />
      <GradientSelector
        size={SIDE}
        gradients={[0, 0.5, 1].map((stop) => toColor(hue, saturation, stop))}
        color={color}
        value={lightness}
        setValue={setLightness}
      />
      <View style={styles.row}>
        <StrokeSelector
          strokeOptions={[2, 4, 6, 8]}
          value={strokeWidth}
          setValue={setStrokeWidth}
        />
        <View style={styles.clear}>
          <TavrelButton palette={Palette.PRIMARY} size="small" text="Clear" onPress={clearCanvas} />
        </View>
      </View>
      <TavrelButton
        containerStyle={styles.save}
        palette={Palette.TERTIARY}
        text="Save Drawing (test)"
        onPress={saveCanvas}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  pad: { width: SIDE, height: SIDE, backgroundColor: palette.white },
  row: { flexDirection: 'row' },
  clear: { flex: 1, paddingLeft: 10 },
  save: { marginTop: 10 },
});
