/*
 * Chooses which new feature the home screen announces and supplies each banner's text, target and
 * dismissal. The chooser walks through the accessed flags in a fixed order and returns the first
 * banner that is due, while the banners themselves may still render nothing for a language or a
 * switch. Opening and dismissing both mark the feature, and the changed user data then moves the
 * chooser on to the next.
 */
import type { LanguagePairCode, UserAppData } from '@tavrel/models';
import { QuickChatsEnabledLanguages } from '@tavrel/models/quickChats';
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openGrammarGuide } from '#/features/grammar/openGrammarGuide';
import { navigationApi } from '#/navigation/navigationApi';
import { trackQuickChatsBannerHomeLoaded } from '#/services/homeTrackers';
import { getTestQuickChatsFeatureWithHomeBanner } from '#/services/remoteConfigFlags';
import { selectUserAppData } from '#/state/userAppData';
import {
  updateHasAccessedOrDismissedGrammarGuideFeature,
  updateHasAccessedOrDismissedPronunciationFeedbackFeature,
  updateHasAccessedOrDismissedQuickChatsFeature,
  updateHasAccessedOrDismissedSentenceFeature,
} from '#/state/userAppDataMarks';
import { t } from '#/texts/i18n';
import { HomeNewFeatureBanner } from './HomeNewFeatureBanner';

type OfPair = {
  langPairCode: LanguagePairCode;
};

/**
 * Has no language check of its own and relies on the chooser to show it only where pronunciation
 * feedback can be used.
 */
export const PronunciationFeedbackFeatureBanner = ({ langPairCode }: OfPair) => (
  <HomeNewFeatureBanner
    type="pronunciation-feedback"
    heading={t('PRONUNCIATION_FEEDBACK.homeBannerText', {
      language: languagePairNamesMap[langPairCode],
    })}
    onPress={() => {
      // Opening counts as accessed just like dismissing, so the announcement does not wait on the
      // home screen when the learner returns.
      navigationApi.navigate('PronunciationFeedback');
      updateHasAccessedOrDismissedPronunciationFeedbackFeature();
    }}
    onDismiss={updateHasAccessedOrDismissedPronunciationFeedbackFeature}
  />
);

export const QuickChatsFeatureBanner = ({ langPairCode }: OfPair) => {
  const wasAccessed = useSelector(selectUserAppData).hasAccessedQuickChatsFeature;
  // Two conditions are kept apart from the remote switch below, because tracking needs to know who
  // would have been offered the banner regardless of it.
  const isOffered = QuickChatsEnabledLanguages.includes(langPairCode) && !wasAccessed;

  // The empty list limits this to one event per mount, judged by the values at that moment; a
  // later change of language or flag does not count again.
  useEffect(() => {
    // Counts also those whom the switch keeps from seeing it, for comparison.
    if (isOffered) trackQuickChatsBannerHomeLoaded();
  }, []);

  // Comes after the effect, so the hook order stays fixed and the event is sent even when the
  // switch hides the banner.
  if (!isOffered || !getTestQuickChatsFeatureWithHomeBanner()) return null;
  return (
    <HomeNewFeatureBanner
      type="quick-chats"
      heading={t('QUICK_CHATS.homeBannerText')}
      onPress={() => {
        navigationApi.navigate('QuickChats', { langPairCode });
        updateHasAccessedOrDismissedQuickChatsFeature();
      }}
      onDismiss={updateHasAccessedOrDismissedQuickChatsFeature}
    />
  );
};

export const GrammarGuideFeatureBanner = ({ langPairCode }: OfPair) =>
  isSupportedGrammarGuideLanguage(langPairCode) ? (
    <HomeNewFeatureBanner
      type="grammar-guide"
      heading={t('GRAMMAR_GUIDE_FEATURE.homeBannerText', {
        language: languagePairNamesMap[langPairCode],
      })}
      onPress={() => {
        openGrammarGuide(langPairCode);
        updateHasAccessedOrDismissedGrammarGuideFeature();
      }}
      onDismiss={updateHasAccessedOrDismissedGrammarGuideFeature}
    />
  ) : null;

/**
 * Uses the same language check as the grammar guide, so both appear in the same languages, but
 * this one leads to the vocab and grammar screen.
 */
export const SentenceGrammarFeatureBanner = ({ langPairCode }: OfPair) =>
  isSupportedGrammarGuideLanguage(langPairCode) ? (
    <HomeNewFeatureBanner
      type="sentence-grammar"
      heading={t('SENTENCE_GRAMMAR.homeBannerText')}
      onPress={() => {
        navigationApi.navigate('VocabAndGrammar');
        updateHasAccessedOrDismissedSentenceFeature();
      }}
      onDismiss={updateHasAccessedOrDismissedSentenceFeature}
    />
  ) : null;

type Props = OfPair & {
  userAppData: UserAppData;
  canUsePronunciationFeedback: boolean;
};

/** One at a time: a feature that waits for its turn holds up those after it, even in a language without it. */
export const ShowNewFeatureBannersIfApplicable = ({
  langPairCode,
  userAppData,
  canUsePronunciationFeedback,
}: Props) => {
  // The only step that checks the language here: where pronunciation feedback cannot be used, its
  // unset flag is passed over instead of holding up the rest.
  if (canUsePronunciationFeedback && !userAppData.hasAccessedPronunciationFeedbackFeature) {
    return <PronunciationFeedbackFeatureBanner langPairCode={langPairCode} />;
  }
  // Returns whether or not the banner draws anything. For German with this flag unset the banner
  // gives null, and the two grammar banners below are not reached.
  if (!userAppData.hasAccessedQuickChatsFeature) {
    return <QuickChatsFeatureBanner langPairCode={langPairCode} />;
  }
  if (!userAppData.hasAccessedGrammarGuideFeature) {
    return <GrammarGuideFeatureBanner langPairCode={langPairCode} />;
  }
  if (!userAppData.hasAccessedSentenceGrammarFeature) {
    return <SentenceGrammarFeatureBanner langPairCode={langPairCode} />;
  }
  return null;
};
