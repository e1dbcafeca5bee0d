/*
 * Loads the explanation of a sentence and shows dots, an error with a way back, or the page.
 * `getGrammarInfo` turns an unusable answer into a rejection, so the hook knows one kind of
 * failure and the page can read the response without further checks. The page puts the sentence
 * and its translation in a coloured band above the word-by-word part.
 */
import type { SentenceGrammarExplanationResponse } from '@tavrel/models';
import { isSentenceGrammarExplanationResponse } from '@tavrel/models/sentenceGrammar';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { logFailure } from '#/services/logFailure';
import { getSentenceGrammar } from '#/services/olderServiceClient';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { bandColors } from '../bandColors';
import { SentenceGrammar } from './SentenceGrammar';

const getGrammarInfo = async (id: string) => {
  const response = await getSentenceGrammar({ id });
  // Besides refusing a missing or malformed answer, the check narrows the type, so what is
  // returned has the shape that the page draws.
  if (!isSentenceGrammarExplanationResponse(response)) {
    throw new Error(`The service has no explanation of sentence ${id}`);
  }
  return response;
};

/**
 * The result starts as 'loading' and becomes the response or 'failed' when the request settles.
 * The two words and the object share one state, so they can't contradict each other.
 */
const useSentenceGrammar = (sentenceId: string) => {
  const [result, setResult] = useState<SentenceGrammarExplanationResponse | 'loading' | 'failed'>(
    'loading',
  );

  useEffect(() => {
    // Belongs to this run of the effect. The request isn't cancelled when the screen closes; its
    // late answer is just not put into state.
    let isShown = true;
    // Both handlers go to one `then`, so the second hears of a failed request or a refused answer,
    // but not of an error thrown in the first.
    getGrammarInfo(sentenceId).then(
      (response) => {
        if (isShown) setResult(response);
      },
      (error) => {
        // Logged before the check, so a failure is recorded even if the learner has already left.
        logFailure('The explanation did not load', error);
        if (isShown) setResult('failed');
      },
    );
    return () => {
      isShown = false;
    };
  }, []);

  return result;
};

/**
 * Here `onLeave` is used by the error view alone; the loading view and the page have no button of
 * their own to leave by.
 */
type Props = { sentenceId: string; onLeave: () => void };

export const SentenceGrammarContent = ({ sentenceId, onLeave }: Props) => {
  const result = useSentenceGrammar(sentenceId);

  // The two early returns rule out the words, which leaves the response as the type of `result`
  // below.
  if (result === 'loading') {
    return (
      <View style={styles.loading}>
        <Dots color={palette.pastel_green} />
      </View>
    );
  }
  if (result === 'failed') {
    return (
      <View style={styles.error}>
        <Text style={styles.errorText}>{t('UNEXPECTED_ERROR_MESSAGE_TRY_AGAIN')}</Text>
        <TavrelButton
          containerStyle={styles.button}
          size="medium"
          text={t('GO_BACK')}
          onPress={onLeave}
        />
      </View>
    );
  }
  return (
    <ScrollView style={styles.page}>
      <Gradient colors={bandColors} style={styles.band}>
        <Text style={styles.learnText}>{result.learnText}</Text>
        <Text style={styles.knownText}>{result.knownText}</Text>
      </Gradient>
      <SentenceGrammar sentence={result.grammar} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: {
    width: '100%',
    marginTop: verticalScale(80),
    alignItems: 'center',
    backgroundColor: palette.white,
  },
  error: { alignItems: 'center', marginVertical: verticalScale(60), paddingHorizontal: 24 },
  errorText: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: verticalScale(18),
    lineHeight: verticalScale(24),
    textAlign: 'center',
  },
  button: { width: '50%', marginTop: verticalScale(30) },
  band: { padding: verticalScale(16) },
  learnText: {
    color: palette.white,
    fontFamily: config.font_medium,
    fontSize: verticalScale(16),
    lineHeight: verticalScale(22),
    textAlign: 'center',
  },
  knownText: {
    color: palette.grey_200,
    fontFamily: config.font_lato,
    fontSize: verticalScale(14),
    textAlign: 'center',
  },
});
