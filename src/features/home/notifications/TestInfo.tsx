/*
 * Provides a small button that opens a modal with named values, used in test mode to look behind a
 * part of a screen. The modal's content is built from the props the button had when it was
 * pressed, so it is a snapshot: later changes to those props do not reach a modal already open.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * Names in `info` serve as React keys and must differ within one list. Values are plain text, so
 * callers turn objects and booleans into strings first.
 */
type Props = {
  title: string;
  info: readonly { name: string; value: string }[];
  scrollable?: boolean;
};

const QuestionMark = () => (
  <View style={styles.ring}>
    <Text style={styles.questionMark}>?</Text>
  </View>
);

/** A button that shows testers what stands behind a part of a screen. */
export const TestInfo = ({ title, info, scrollable }: Props) => {
  const open = () =>
    modalApi.openModal('Custom', {
      customData: {
        scrollable,
        // The modal supplies `close`, so the content can dismiss itself without knowing how it was
        // opened.
        renderChild: (close: () => void) => (
          <View style={styles.content}>
            <Text style={styles.title}>{title}</Text>
            <ScrollView nestedScrollEnabled style={styles.entries}>
              {info.map(({ name, value }) => (
                <View key={name}>
                  <Text style={styles.name}>{name}</Text>
                  <ScrollView nestedScrollEnabled style={styles.value}>
                    <Text style={styles.valueText}>{value}</Text>
                  </ScrollView>
                </View>
              ))}
            </ScrollView>
            <TavrelButton size="medium" text="Okay" onPress={close} />
          </View>
        ),
      },
    });
  return (
    <TavrelButton
      size="small"
      palette={Palette.TERTIARY}
      text={title}
      prepend={QuestionMark}
      onPress={open}
    />
  );
};

/**
 * The two height limits work together: the list takes at most 40% of the device height and a
 * single value 20%, so one long JSON text scrolls within itself and leaves room for the other
 * entries and the button.
 */
const styles = StyleSheet.create({
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 1.5,
    borderColor: palette.white,
    backgroundColor: palette.shark,
  },
  questionMark: { color: palette.white, fontFamily: config.font_bold, fontSize: 11 },
  content: { gap: 14, padding: 20 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18, textAlign: 'center' },
  entries: { maxHeight: 0.4 * config.device_height },
  name: { marginTop: 8, color: palette.shark, fontFamily: config.font_medium, fontSize: 15 },
  value: { maxHeight: 0.2 * config.device_height },
  valueText: { color: palette.grey_600, fontFamily: config.font, fontSize: 13, lineHeight: 18 },
});
