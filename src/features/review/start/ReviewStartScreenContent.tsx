/*
 * Shows what comes before a review: a tip, the number of cards and the button to start. The tip is
 * picked by an index in the store, which moves on when the review screen loses the focus. Starting
 * is left to the caller through onStart, while going back and opening the controls are done here
 * directly.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import type { SwipeUpModalParams } from '#/modals/SwipeUpModal';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectNextReviewScreen } from '#/state/sequentialScreen';
import { t } from '#/texts/i18n';
import { ClearHeader } from '#/ui-kit/ClearHeader';
import { config } from '#/ui-kit/config';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { Icon } from '#/ui-kit/Icon';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { ReviewControlsModalContent } from './ReviewControlsModalContent';
import { reviewScreenImageAndTexts } from './reviewScreenImageAndTexts';

/**
 * It needs nothing from the screen, so it can stand outside the component: the content of the
 * modal reads the preferences from the store by itself.
 */
const openReviewControls = () => {
  const params: SwipeUpModalParams = {
    canBackOut: false,
    canScroll: true,
    content: <ReviewControlsModalContent />,
    fitContent: true,
    hasXButton: true,
    remainOpenOnBackgroundTap: true,
  };
  modalApi.openModal('SwipeUpModal', params);
};

// On a small phone the text below it must stay in sight.
const pictureSize = deviceQueries.isSmallPhone ? { height: config.device_height * 0.25 } : {};

const Tip = () => {
  const index = useSelector(selectNextReviewScreen);
  // An index beyond the list falls back to the first tip. The exclamation mark holds only as long
  // as the list has at least one.
  const tip = reviewScreenImageAndTexts[index] ?? reviewScreenImageAndTexts[0]!;
  // A tip's image is a plain function that returns an element, so it is called here and not used
  // as a component. On larger phones it gets an empty object, and so no height from this screen. A
  // tip without a title key leaves the heading out.
  return (
    <>
      {tip.image(pictureSize)}
      {tip.titleTextKey ? (
        <Text accessibilityRole="header" style={styles.tipTitle}>
          {t(tip.titleTextKey)}
        </Text>
      ) : null}
      <Text style={styles.tipBody}>{t(tip.bodyTextKey)}</Text>
    </>
  );
};

type Props = { cardCount: number; onStart: () => void };

/**
 * The count goes into the button's text: 2 cards give "Review 2 Flashcards". The tip scrolls on
 * its own between the header and the button, so a long text does not push the button away.
 */
export const ReviewStartScreenContent = ({ cardCount, onStart }: Props) => (
  <NotchAwareFullView>
    <ClearHeader title={t('BACK')} style={styles.header} onBack={navigationApi.goBack} />
    <TouchableOpacity
      accessibilityRole="button"
      onPress={openReviewControls}
      style={styles.options}
    >
      <Icon name="sliders" size={20} color={palette.royal_blue} />
      <Text style={styles.optionsText}>{t('REVIEW_SESSION_CONTROLS.TITLE')}</Text>
    </TouchableOpacity>
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.tip}
    >
      <Tip />
    </ScrollView>
    <ElevatedContainer noShadow>
      <TavrelButton
        size="big"
        testId="StartButton"
        text={t('PREREVIEW.REVIEW_N_FLASHCARDS', { count: cardCount })}
        onPress={onStart}
      />
    </ElevatedContainer>
  </NotchAwareFullView>
);

/**
 * In tip, flexGrow makes the content fill the scroll view at least, and flex-end then puts a short
 * tip at the bottom, near the button. A tip higher than the view simply scrolls. In options,
 * alignSelf keeps the touchable area as wide as its icon and text.
 */
const styles = StyleSheet.create({
  header: { width: '100%', paddingTop: 0, backgroundColor: palette.white },
  options: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginHorizontal: 20,
    paddingVertical: 8,
  },
  optionsText: { ...getMediumFontForSize(16), marginLeft: 10, color: palette.royal_blue },
  tip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 25,
    paddingVertical: deviceQueries.isSmallPhone ? 8 : 25,
  },
  tipTitle: {
    ...getBoldFontForSize(22),
    marginTop: 24,
    color: palette.shark,
    textAlign: 'center',
  },
  tipBody: {
    ...getMediumFontForSize(17),
    marginTop: 12,
    color: palette.gunpowder,
    textAlign: 'center',
  },
});
