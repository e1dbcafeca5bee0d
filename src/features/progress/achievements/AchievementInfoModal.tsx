/*
 * Shows one badge with its title and message, and offers sharing when the badge is earned and the
 * remote flag allows it. The ref from usePictureSharing sits on the view around the icon and the
 * texts, so the buttons stay outside of it. The round button and the lower one leave by the same
 * dismiss function.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { getIsSharingAchievementsEnabled } from '#/services/remoteConfigFlags';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { scale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { usePictureSharing } from '../usePictureSharing';
import { trackAchievementShared } from './achievementTrackers';

/**
 * What onPressAchievementBadge passes to openModal has to fit this shape.
 */
type Params = {
  Icon: ComponentType<PictureDrawingProps>;
  earned: boolean;
  id: string;
  /**
   * When empty, its Text is left out altogether, so no gap is kept for it under the title.
   */
  message: string;
  title: string;
  onDismiss?: () => void;
};

/**
 * Reads the store at the moment of the call without subscribing, so a change of language does not
 * render the modal again. With no active language it gives an empty string.
 */
const getLearnLanguage = () => selectActiveLanguage(store.getState())?.learn_lang ?? '';

/** One badge, large, and what it is for. */
export const AchievementInfoModal = ({ modal }: ModalProps<Params>) => {
  // The exclamation mark only quiets the type check: opened without params, the modal throws here.
  const { Icon, earned, id, message, title, onDismiss } = modal.params!;
  // Both arguments are functions, so the text and its language are worked out when the hook calls
  // the first one, not on each render. The outcome is spread after the id and joins it in one
  // tracking call.
  const { ref, onShare } = usePictureSharing(
    () => ({ message: t('SHARING.achievement', { title, language: getLearnLanguage() }) }),
    (outcome) => trackAchievementShared({ achievementId: id, ...outcome }),
  );
  return (
    <TavrelModalWrapper>
      {({ closeModal }) => {
        // The caller's callback runs while the modal is still open; if it throws, closeModal is
        // not reached.
        const dismiss = () => {
          onDismiss?.();
          closeModal();
        };
        // Marking the picture's view as not collapsable keeps it a native view of its own, which
        // React Native might otherwise flatten away together with what the ref points to.
        return (
          <View style={styles.card}>
            <RoundCloseButton testId="DismissAchievementInfoButton" onPress={dismiss} />
            <View ref={ref} collapsable={false} style={styles.picture}>
              <Icon width={119} height={119} />
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
              {message ? <Text style={styles.message}>{message}</Text> : null}
            </View>
            <View style={styles.buttons}>
              {earned && getIsSharingAchievementsEnabled() ? (
                <TavrelButton text={t('SHARE')} onPress={onShare} />
              ) : null}
              <TavrelButton text={t('DISMISS')} palette="secondary" onPress={dismiss} />
            </View>
          </View>
        );
      }}
    </TavrelModalWrapper>
  );
};

/**
 * The picture repeats the card's white background and has its own padding, because the card around
 * it is not part of the view that holds the ref.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(360),
    maxWidth: 360,
    alignItems: 'center',
    paddingTop: 36,
    paddingBottom: 28,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  picture: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 28,
    paddingVertical: 20,
    backgroundColor: palette.white,
    borderRadius: 20,
  },
  title: {
    marginTop: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
  },
  message: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
  buttons: { width: '100%', maxWidth: 240, gap: 12, marginTop: 8 },
});
