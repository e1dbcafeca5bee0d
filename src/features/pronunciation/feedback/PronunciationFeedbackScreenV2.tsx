/*
 * Lets a learner record a phrase and send it off for feedback on the pronunciation. The phrase is
 * optional and comes from a flashcard, from typing or from a fetched example; the form keeps these
 * sources and the take in its state and gives them to the hook, which does the requests and opens
 * the result. The hook in turn tells the screen when to cover the form with a tip and when to
 * replace it with an error. Submitting needs a take, and it can happen with no phrase at all.
 */
import type { FeedbackExampleResponsePayload, LanguagePairCode } from '@tavrel/models';
import { languagePairNamesMap } from '@tavrel/utils/languages';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { PracticePhraseInfo } from '#/features/flashcards/face/PronunciationInvocationIcon';
import { dismissKeyboard } from '#/platform/keyboard';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { CloseButton } from '#/ui-kit/CloseButton';
import { config } from '#/ui-kit/config';
import { LoadingCover } from '#/ui-kit/LoadingCover';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { AudioRecordingForPronunciation, type Take } from './AudioRecordingForPronunciation';
import { ExamplePhrase, ExampleSentence } from './PhraseCards';
import { NeedAnExample, TextInputPrompt } from './phrasePrompts';
import { trackProununciationFeedbackUserRecorded } from './pronunciationFeedbackTrackers';
import { usePronunciationFeedback } from './usePronunciationFeedback';

type Params = {
  /** What to practise, when a flashcard has asked for it. */
  practicePhraseInfo?: PracticePhraseInfo;
  /**
   * Decides the workflow that goes with the tracking events, and is sent to the service only for a
   * review.
   */
  isReviewSessionFlashcard?: boolean;
};

const LONGEST_PHRASE = 256;

/**
 * Works with a language pair that is known to exist, so that neither the hook nor the texts have
 * to deal with a missing one.
 */
const FeedbackForm = ({
  langPairCode,
  practicePhraseInfo,
  isReviewSessionFlashcard = false,
}: Params & { langPairCode: LanguagePairCode }) => {
  const language = languagePairNamesMap[langPairCode];
  const workflow = isReviewSessionFlashcard ? 'review' : 'default';
  // Undefined while there is nothing to send, which keeps the submit button disabled.
  const [take, setTake] = useState<Take>();
  const [isFieldOpen, setIsFieldOpen] = useState(false);
  // Kept apart from the example, because a typed phrase wins over an example when both are present
  // at submission.
  const [userInputPhrase, setUserInputPhrase] = useState('');
  const [feedbackExample, setFeedbackExample] = useState<FeedbackExampleResponsePayload>();
  const { coverText, hasFailed, getExample, goBack, processSubmission } = usePronunciationFeedback(
    langPairCode,
    workflow,
  );
  // A given phrase hides the text field, the prompt to open it and the offer of an example. With a
  // card for "gato", only the card, the recorder and the submit button are left below the heading.
  const hasPhrase = Boolean(feedbackExample || practicePhraseInfo);

  // Tracks each new take, a repeated recording included, and skips the moments when the take is
  // cleared. The workflow is not a dependency, so a change of it alone sends no event.
  useEffect(() => {
    if (take) trackProununciationFeedbackUserRecorded(workflow);
  }, [take]);

  // The keyboard goes first, so that it does not stay open over the tip or the sheet. The check
  // for a take repeats the button's disabled state and also narrows the type.
  const submit = () => {
    dismissKeyboard();
    if (take) {
      void processSubmission({ take, feedbackExample, practicePhraseInfo, userInputPhrase });
    }
  };
  // Swaps whatever was typed for a fetched example. The typed text is kept until the example has
  // arrived, so a request that brings nothing loses no input.
  const showExample = async () => {
    const example = await getExample();
    // Nothing comes back after a failure or when the result is no longer wanted, and an example
    // without a text to say is of no use here.
    if (!example?.learnText) return;
    setFeedbackExample(example);
    setIsFieldOpen(false);
    // Needed for the right phrase to be sent: if "Adiós" stayed here, it would be submitted while
    // the card shows "Hola, amigo."
    setUserInputPhrase('');
  };

  // Called as a plain function and not used as a component. A component defined in here would be a
  // new type on every render, and React would remount the field and the recorder each time, losing
  // focus and state.
  const renderForm = () => (
    <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          Pronunciation feedback
        </Text>
        <Text style={styles.subtitle}>
          {`Get personalized help from our AI-powered tutor on your ${language} pronunciation.`}
        </Text>
      </View>
      {isFieldOpen && !hasPhrase ? (
        <TextInput
          accessibilityLabel="Enter a phrase"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
          maxLength={LONGEST_PHRASE}
          multiline
          numberOfLines={3}
          onChangeText={setUserInputPhrase}
          placeholder="Enter a phrase"
          placeholderTextColor={palette.boulder}
          returnKeyType="done"
          spellCheck={false}
          style={styles.field}
          submitBehavior="blurAndSubmit"
          value={userInputPhrase}
        />
      ) : null}
      {feedbackExample ? <ExampleSentence item={feedbackExample} /> : null}
      {practicePhraseInfo ? <ExamplePhrase practicePhraseInfo={practicePhraseInfo} /> : null}
      <AudioRecordingForPronunciation onTakeChange={setTake} />
      {isFieldOpen || hasPhrase ? null : <TextInputPrompt onPress={() => setIsFieldOpen(true)} />}
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!take}
        onPress={submit}
        style={[styles.submit, take ? styles.submitEnabled : styles.submitDisabled]}
      >
        <Text style={styles.submitText}>Get Feedback</Text>
      </TouchableOpacity>
      {hasPhrase ? null : <NeedAnExample language={language} onPress={showExample} />}
    </ScrollView>
  );

  // The cover comes last and so lies over the form, which stays mounted beneath it and keeps its
  // take and text. A failure replaces the form instead, and as the hook never resets that flag,
  // the way on is to go back and open the screen anew.
  return (
    <NotchAwareFullView>
      <CloseButton onClose={goBack} size={20} style={styles.close} />
      {hasFailed ? (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{t('UNEXPECTED_ERROR_MESSAGE_TRY_AGAIN')}</Text>
          <TavrelButton
            containerStyle={styles.failureButton}
            onPress={goBack}
            size="medium"
            text={t('GO_BACK')}
          />
        </View>
      ) : (
        renderForm()
      )}
      {coverText ? <LoadingCover text={coverText} /> : null}
    </NotchAwareFullView>
  );
};

/** Learners say a phrase of their choice and hear how it compares. */
export const PronunciationFeedbackScreenV2 = ({ route }: { route: { params?: Params } }) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Spreading missing route params adds no props, so the screen also opens without a flashcard.
  return langPairCode ? <FeedbackForm langPairCode={langPairCode} {...route.params} /> : null;
};

/**
 * The submit style holds the size and shape, and the enabled or disabled style is laid over it, so
 * the button does not move when a take arrives.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 16 },
  form: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingBottom: 30 },
  heading: { gap: 10 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 24,
    textAlign: 'center',
  },
  subtitle: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  field: {
    alignSelf: 'stretch',
    minHeight: 84,
    padding: 12,
    borderWidth: 1,
    borderColor: palette.grey_400,
    borderRadius: 12,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  submit: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 0.78 * config.device_width,
    height: 50,
    borderRadius: 25,
  },
  submitEnabled: {
    backgroundColor: palette.pastel_green,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.2)',
  },
  submitDisabled: { backgroundColor: palette.grey_200, opacity: 0.6 },
  submitText: { color: palette.shark, fontFamily: config.font_bold, fontSize: 17 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 30 },
  failureText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  failureButton: { width: config.device_width / 2 },
});
