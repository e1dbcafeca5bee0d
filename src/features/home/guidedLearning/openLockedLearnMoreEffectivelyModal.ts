/*
 * Opens an explanatory modal about the locked method videos, using the shared info modal.
 */
import { modalApi } from '#/navigation/modalApi';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { VideoTileSVG } from '#/ui-kit/drawings/VideoTileSVG';

/** Tells why the videos about the method are still closed. */
export const openLockedLearnMoreEffectivelyModal = (): void => {
  const language = selectActiveLanguage(store.getState())?.learn_lang;
  // Without an active language no modal opens, though the texts themselves don't use the language.
  if (!language) return;
  modalApi.openModal('DismissibleInfoModal', {
    IconComponent: VideoTileSVG,
    extraIconProps: { height: 80 },
    title: t('HOME_LEARN_ON_YOUR_OWN.locked_modals.method.title'),
    description: t('HOME_LEARN_ON_YOUR_OWN.locked_modals.method.description'),
  });
};
