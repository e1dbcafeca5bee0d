/*
 * Asks whether the learner wants to go on with more words of the same sentence. The sentence is
 * shown with the words that remain, and the two buttons pass the answer to the callbacks from the
 * route params. The screen stores nothing and does no navigation of its own.
 */
import type { AnySentence } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import type { CategorizedSentenceWord } from './categorizedSentenceWords';
import { SentencePreview } from './SentencePreview';

/**
 * remainingWords is a plain list handed over when the screen is opened. It isn't tied to the
 * picker's state, so it changes only if the params do.
 */
type Params = {
  isRTLLanguage: boolean;
  onNo: () => void;
  onYes: () => void;
  remainingWords: CategorizedSentenceWord[];
  sentence: AnySentence;
};

export const SentencePickerPickAnotherWordConfirmationScreen = ({
  route: {
    params: { isRTLLanguage, onNo, onYes, remainingWords, sentence },
  },
}: {
  route: { params: Params };
}) => {
  // The inset pads the whole screen, which keeps the footer buttons clear of the system area at
  // the bottom. The footer stands outside the ScrollView, so both answers stay in view however
  // long the sentence is.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <MainHeader backgroundColor={palette.white} text={t('SENTENCE_PICKER_PICK_WORD.header')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.question}>
          {t('SENTENCE_PICKER_LEARN_MORE')}
        </Text>
        <SentencePreview
          hasExplanation
          isRTLLanguage={isRTLLanguage}
          remainingWords={remainingWords}
          sentence={sentence}
          learnTextStyle={styles.learnText}
        />
      </ScrollView>
      <View style={styles.footer}>
        <TavrelButton size="big" text={t('YES_LETS_GO')} onPress={onYes} />
        <TavrelButton size="big" palette={Palette.TERTIARY} text={t('NO_I_DONT')} onPress={onNo} />
      </View>
    </View>
  );
};

/**
 * The sizes are worked out once, when the module loads. With flexGrow the content fills the screen
 * and a short sentence sits in the middle, while a long one makes it scroll. Where the font size
 * changes, the line height changes with it: 24 goes with 32, and 20 with 27 on small phones.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: responsiveValue({ all: 40, smallPhone: 24 }),
    padding: 25,
  },
  question: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: responsiveValue({ all: 24, smallPhone: 20 }),
    lineHeight: responsiveValue({ all: 32, smallPhone: 27 }),
    textAlign: 'center',
  },
  learnText: { fontSize: 24, lineHeight: 34 },
  footer: { gap: 12, paddingHorizontal: 25, paddingVertical: 16 },
});
