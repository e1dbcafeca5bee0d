/*
 * Opens the support pages in the browser. For the contact form, the learner, app and device
 * details are packed as JSON, then base64, into one query parameter.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { openUrl } from '#/platform/appLifecycle';
import { t } from '#/texts/i18n';
import { config, deviceCompleteModel } from '#/ui-kit/config';

type Learner = {
  langPairCode: LanguagePairCode;
  userEmail: string;
  userId?: string;
};

export const osNameAndVersion = `${config.platform_os} ${config.os_version}`;

const toBase64 = (text: string) => {
  // btoa rejects characters above U+00FF, so the text is first split into UTF-8 bytes and each
  // byte becomes one character: "ö" turns into two bytes and then "w7Y=".
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
};

/** Opens the support form, which reads who asks, and with which phone, from the address. */
export const goToCreateTicketPage = async ({
  langPairCode,
  userEmail,
  userId = '',
}: Learner): Promise<void> => {
  const request = {
    app_version: config.app_full_version,
    device: await deviceCompleteModel(),
    email: userEmail,
    id: userId,
    language: langPairCode,
    os: osNameAndVersion,
  };
  await openUrl(encodeURI(`${t('LINK_ZENDESK')}?app=${toBase64(JSON.stringify(request))}`));
};

export const openFAQ = (): Promise<void> => openUrl(t('LINK_FAQ'));
