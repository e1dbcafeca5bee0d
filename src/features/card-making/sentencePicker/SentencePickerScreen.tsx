import { useMachine } from '@xstate/react';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsLearnLanguageRTL } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { PickASentenceForTheWord } from './PickASentenceForTheWord';
import type { SentencePickerParams } from './sentencePickerContext';
import { sentencePickerMachine } from './sentencePickerMachine';

/** Runs the flow. It stays below the screens of all steps, until the flow is left. */
export const SentencePickerScreen = ({
  route: { params = {} },
}: {
  route: { params?: SentencePickerParams };
}) => {
  const { headerTitle, sentence, sentences, word, wordExactMatch = false } = params;
  const isRTLLanguage = useSelector(selectIsLearnLanguageRTL);
  const [, send, serviceRef] = useMachine(sentencePickerMachine, {
    input: {
      afterAddCallback: params.afterAddCallback,
      initialWord: word,
      onCloseCallback: params.onCloseCallback,
      sentence,
      sentences,
      wasOpenedFromReviewSession: params.wasOpenedFromReviewSession,
    },
  });

  // Before anything shows: with a sentence at hand, the flow begins at a later step.
  useLayoutEffect(() => {
    send({ type: 'INITIALIZE', send, serviceRef });
    if (sentence && word) send({ type: 'SET_PRELOADED_SENTENCE', sentence });
    else if (sentence) send({ type: 'SHOW_ADD_MORE' });
  }, []);

  const goBack = () => send({ type: 'GO_BACK' });
  useBackButton(() => {
    goBack();
    return true;
  });

  return (
    <View style={styles.screen}>
      {word && sentences ? (
        <PickASentenceForTheWord
          title={headerTitle ?? t('SENTENCE_PICKER_CHOOSE_SENTENCE')}
          word={word}
          sentences={sentences}
          wordExactMatch={wordExactMatch}
          isRTLLanguage={isRTLLanguage}
          onBack={goBack}
          selectSentence={(sentenceId) => send({ type: 'SELECT_SENTENCE', sentenceId })}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
