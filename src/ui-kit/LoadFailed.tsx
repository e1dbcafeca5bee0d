import { ErrorImage } from '#/images/ErrorImage';
import { t } from '#/texts/i18n';
import { MessagePage } from './MessagePage';
import { TavrelButton } from './TavrelButton';

/** Stands in for a part of the app that the browser could not fetch. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <MessagePage
    picture={<ErrorImage width={150} />}
    text={t('GENERIC_SERVER_ERROR')}
    button={<TavrelButton text={t('ALERT_TO_CRITICAL_PRIMARY_ACTION_TEXT')} onPress={onRetry} />}
  />
);
