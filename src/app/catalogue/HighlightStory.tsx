/*
 * Fills a three-column grid with 30 buttons, each of which can be highlighted together with modal
 * content. Every cell keeps its own flag: a press sets it, the wrapper receives it as
 * shouldHighlight, and onDismiss clears it. The same button thus stands at the left, in the
 * middle, at the right and at many heights.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { config } from '#/ui-kit/config';
import { HighlightedComponentWrapper } from '#/ui-kit/HighlightedComponentWrapper';
import { verticalScale } from '#/ui-kit/scaling';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * The caption's zero top margin comes after descriptionText in the array and replaces the scaled
 * 10, so only the image's own margin separates the two.
 */
const ModalExampleContent = () => (
  <View style={styles.column}>
    <Text style={styles.titleText}>This is an example title.</Text>
    <Text style={styles.descriptionText}>And this is an example text.</Text>
    <ImgLoader
      source="bear_on_fire"
      width={verticalScale(60)}
      height={verticalScale(60)}
      style={styles.bear}
    />
    <Text style={[styles.descriptionText, styles.caption]}>
      And that's an example bear catching fire.
    </Text>
  </View>
);

const HighlightComponentExampleButton = () => {
  const [shouldHighlight, setShouldHighlight] = useState(false);
  return (
    <View style={styles.cell}>
      <HighlightedComponentWrapper
        shouldHighlight={shouldHighlight}
        modalProps={{
          // Without this reset the flag would stay true, and a second press would change nothing.
          onDismiss: () => setShouldHighlight(false),
          renderModal: () => <ModalExampleContent />,
        }}
      >
        <TavrelButton
          palette={Palette.TERTIARY}
          size="big"
          text="Open"
          onPress={() => setShouldHighlight(true)}
        />
      </HighlightedComponentWrapper>
    </View>
  );
};

/** A tip finds its place beside a component wherever that stands. */
export const HighlightStory = () => (
  <FlatList
    data={Array.from({ length: 30 }, (_, position) => String(position))}
    keyExtractor={(position) => position}
    numColumns={3}
    renderItem={() => <HighlightComponentExampleButton />}
    style={styles.list}
  />
);

/**
 * A height of a third of the device width makes the cells about square: on a device 390 wide each
 * is 130 high, and the ten rows take 1300.
 */
const styles = StyleSheet.create({
  list: { flex: 1, width: '100%', backgroundColor: config.color_green },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: config.device_width / 3,
  },
  column: { alignItems: 'center' },
  titleText: {
    width: '100%',
    color: config.color_darkest_grey_text,
    fontFamily: config.font_bold,
    fontSize: verticalScale(22),
  },
  descriptionText: {
    width: '100%',
    marginTop: verticalScale(10),
    color: config.color_darkest_grey_text,
    fontFamily: config.font,
    fontSize: verticalScale(14),
  },
  bear: { margin: verticalScale(10) },
  caption: { marginTop: 0 },
});
