/*
 * Draws one placeholder page for both screens and modals; the two differ only in how they are
 * left, by going back or by closing the modal.
 */
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { IdeaPersonSVG } from '#/ui-kit/drawings/IdeaPersonSVG';
import { MessagePage } from '#/ui-kit/MessagePage';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';

const Unbuilt = ({ onBack }: { onBack: () => void }) => (
  <MessagePage
    picture={<IdeaPersonSVG height={180} />}
    text="This page is still being made."
    button={<TavrelButton text={t('BACK')} containerStyle={{ width: 160 }} onPress={onBack} />}
  />
);

/** Stands where a screen is still to come; it goes when the last one is there. */
export const UnbuiltScreen = () => <Unbuilt onBack={navigationApi.goBack} />;

export const UnbuiltModal = () => {
  // Returning true marks the press as handled, so it closes the modal without also leaving the
  // screen beneath.
  useBackButton(() => {
    modalApi.closeModal();
    return true;
  });
  return <Unbuilt onBack={modalApi.closeModal} />;
};
