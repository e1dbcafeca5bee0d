/*
 * Lays out one minimal pair over the whole device: a header with a cross, a tip, the question with
 * the two word tiles, and the button that accepts the card. It keeps no state of its own; the
 * tiles get autoplay, and both ways out are callbacks of the parent.
 */
import type { MinimalPairFlashcard } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MinimalPairWordTiles } from '#/features/flashcards/renderers/MinimalPairWordTiles';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { InfoTip } from '#/ui-kit/InfoTip';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * onExitOut is wired to the cross in the header, and onAddCards to the button at the bottom.
 */
type Props = { flashcard: MinimalPairFlashcard; onAddCards: () => void; onExitOut: () => void };

/** Both words of a pair, to listen to before the ear is tested on them. */
export const EarTrainerPreview = ({ flashcard, onAddCards, onExitOut }: Props) => {
  // Used as bottom padding, so that the button stays clear of the system's area at the lower edge.
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <MainHeader
        backgroundColor={palette.white}
        onBackOrCrossButtonPressed={onExitOut}
        showCrossButton
        text={t('PRONUNCIATION_PICKER_LISTEN_AND_ADD_CARD.header')}
      />
      <InfoTip text={t('PRONUNCIATION_PICKER_LISTEN_AND_ADD_CARD.info')} />
      <View style={styles.words}>
        <Text accessibilityRole="header" style={styles.question}>
          {t('PRONUNCIATION_PICKER_DO_YOU_NOTICE')}
        </Text>
        <MinimalPairWordTiles autoplay card={flashcard} />
      </View>
      <ElevatedContainer>
        <TavrelButton
          onPress={onAddCards}
          size="big"
          testId="AddCard"
          text={t('PRONUNCIATION_PICKER_ADD_CARD')}
        />
      </ElevatedContainer>
    </View>
  );
};

/**
 * The screen has a fixed size, and `words` takes the height that the header, tip and button leave
 * over. That keeps the button at the bottom and the tiles centred between.
 */
const styles = StyleSheet.create({
  screen: { width: config.device_width, height: config.device_height },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25 },
  question: {
    marginBottom: verticalScale(24),
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
});
