import type { AnyFlashcard, LanguageModule } from '@tavrel/models';
import { t } from '#/texts/i18n';
import type { LocalPushNotification } from './localPushNotifications';

type Reminded = { message: string; type: string };

/** Every answer has the whole queue described anew: that may cost no checks of whole records. */
const describe = (card: AnyFlashcard): Reminded | undefined => {
  if (card.type === 'WORD_TO_ANY') {
    return {
      message: t('NOTIFICATIONS.WORD_TO_ANY.message', { word: card.word_learn_txt }),
      type: 'word_to_any',
    };
  }
  if (card.type === 'ALPHABET') {
    return {
      message: t('NOTIFICATIONS.ALPHABET.message', { word: card.word_learn_txt }),
      type: 'alphabet',
    };
  }
  if (card.type === 'MINIMAL_PAIR') {
    const { word1_txt: word1, word2_txt: word2 } = card;
    return {
      message: t('NOTIFICATIONS.MINIMAL_PAIR.message', { word1, word2 }),
      type: 'minimal_pair',
    };
  }
  return undefined;
};

/** A reminder for each card that one sentence can bring to mind; the others have none. */
export const createCardReminders = (
  { code, learn_code }: Pick<LanguageModule, 'code' | 'learn_code'>,
  cards: readonly AnyFlashcard[],
): LocalPushNotification[] =>
  cards.flatMap((card) => {
    const reminded = describe(card);
    if (!reminded) return [];
    const { message, type } = reminded;
    const title = t(`LANGUAGES.${learn_code}`) ?? '';
    return [{ title, message, metadata: { language: code, type } }];
  });
