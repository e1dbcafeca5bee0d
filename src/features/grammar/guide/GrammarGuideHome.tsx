/*
 * Shows the grammar guide of one language pair, from loading its texts to handing a tapped topic
 * back to the caller. A single state value is the loading mark, the failure mark or the guide
 * itself, and the screen draws one of three bodies by it under a header that stays. The route
 * supplies both the language pair and the function that receives the chosen topic, so this screen
 * does not decide what opens next.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { leaveRoute } from '#/navigation/leaveRoute';
import { logFailure } from '#/services/logFailure';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { LoadFailed } from '#/ui-kit/LoadFailed';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { GrammarGuideHomeContent } from './GrammarGuideHomeContent';
import { getGrammarGuideDataForLanguage } from './getGrammarGuideDataForLanguage';
import type { GrammarData, GrammarTopic } from './grammarTopic';

/** The guide's texts, which the browser fetches now; a failure waits for the learner's word. */
const useGuide = (langPairCode: LanguagePairCode) => {
  // One value instead of separate flags, so that a guide and a failure can't be held at once.
  const [guide, setGuide] = useState<GrammarData | 'loading' | 'failed'>('loading');

  // Runs again whenever the state changes, but fetches only in the loading state. That is what
  // makes a retry work, and what keeps a loaded guide or a failure from starting another fetch.
  useEffect(() => {
    if (guide !== 'loading') return;
    // Belongs to this run of the effect alone. The cleanup clears it, so an answer that comes
    // after the screen has closed or the language pair has changed during loading is dropped.
    let isShown = true;
    getGrammarGuideDataForLanguage(langPairCode).then(
      (data) => {
        if (isShown) setGuide(data);
      },
      (failure) => {
        // Logged before the check, so a failure is recorded even when the learner has already
        // left.
        logFailure(`The grammar guide of ${langPairCode} could not be loaded`, failure);
        if (isShown) setGuide('failed');
      },
    );
    return () => {
      isShown = false;
    };
  }, [guide, langPairCode]);

  // Retrying just sets the state back to loading; the effect depends on it and fetches again.
  return { guide, retry: () => setGuide('loading') };
};

type Props = {
  route: {
    params: { langPairCode: LanguagePairCode; onTopicSelect: (topic: GrammarTopic) => void };
  };
};

export const GrammarGuideHome = ({
  route: {
    params: { langPairCode, onTopicSelect },
  },
}: Props) => {
  const { guide, retry } = useGuide(langPairCode);
  const lang = getTranslatedLearnLanguage(langPairCode);

  // Both marks are ruled out before the last branch, so there the value is a guide and its three
  // lists can be spread into props.
  return (
    <NotchAwareFullView>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="GrammarGuide"
        text={t('SENTENCE_GRAMMAR.screenHeading', { lang })}
        useInsets={false}
        onBackOrCrossButtonPressed={() => {
          // The same name as the header's routeName; keep the two alike.
          leaveRoute('GrammarGuide');
        }}
      />
      {guide === 'loading' ? (
        <LoadingScreen style={{ flex: 1 }} />
      ) : guide === 'failed' ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <GrammarGuideHomeContent {...guide} onTopicSelect={onTopicSelect} />
      )}
    </NotchAwareFullView>
  );
};
