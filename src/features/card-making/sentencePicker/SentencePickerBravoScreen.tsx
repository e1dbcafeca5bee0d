/*
 * Congratulates the learner at the end of the sentence picker and offers two ways on: learn more
 * or finish.
 */
import { t } from '#/texts/i18n';
import { CardInner } from '#/ui-kit/CardInner';

/**
 * Both ways on are functions in the route params, so whoever opens the screen decides where they
 * lead.
 */
type Params = { complete: () => void; learnMore: () => void; wasOpenedFromReviewSession: boolean };

export const SentencePickerBravoScreen = ({
  route: {
    params: { complete, learnMore, wasOpenedFromReviewSession },
  },
}: {
  route: { params: Params };
}) => (
  <CardInner
    title={t('SENTENCE_PICKER_DONE_TITLE')}
    text={t('SENTENCE_PICKER_DONE_MESSAGE')}
    source="trophy"
    buttonText1={t('SENTENCE_PICKER_DONE_MORE')}
    onPress={learnMore}
    buttonText2={t('SENTENCE_PICKER_DONE_DONE')}
    onPress2={complete}
    wasOpenedFromReviewSession={wasOpenedFromReviewSession}
  />
);
