/*
 * Shows a form for an activity, the minutes spent and a topic, and submits it to the server. A
 * hook holds the fields and the submission, and the component only binds them to the inputs. The
 * button needs all fields filled, but real validation happens on submitting, when the form is
 * turned into a survey entry. The result is announced in a snackbar, and the fields are cleared on
 * success only, so a failed entry can be sent again.
 */
import type { LanguageProgressTrackerSurvey } from '@tavrel/models';
import { isLanguageProgressTrackerSurvey } from '@tavrel/models/surveys';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import {
  showLanguageProgressTrackerInitialUserGuidanceModalIfApplicable,
  showLanguageProgressTrackerWhyDoThisUserGuidanceModal,
} from '#/modals/guidance/userGuidance';
import { dismissKeyboard } from '#/platform/keyboard';
import { submitLanguageProgressTrackerData } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectUserAppData } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useIsShown } from '#/ui-kit/useIsShown';
import { LanguageProgressTrackerActivitySelection } from './LanguageProgressTrackerActivitySelection';
import { readMinutes } from './readMinutes';

/**
 * Also the value of an entry in the options, so that the field finds a label to show before
 * anything is chosen. Choosing that entry again makes the form incomplete.
 */
const NOTHING_SELECTED = 0;

/**
 * The numbers are used only within the form; what is submitted is the label, so rewording one
 * changes the data sent.
 */
const options = [
  { label: 'Learned a new word/phrase', value: 1 },
  { label: 'Listened to something', value: 2 },
  { label: 'Read something', value: 3 },
  { label: 'Spoke out loud', value: 4 },
  { label: 'Select an activity ...', value: NOTHING_SELECTED },
  { label: 'Tutor session', value: 5 },
  { label: 'Used another app', value: 6 },
  { label: 'Watched something', value: 7 },
];

const emptyForm = { activity: NOTHING_SELECTED, minutes: '', topic: '' };

/**
 * Converts the texts of the form and lets the type guard judge the whole. Undefined means invalid,
 * and the caller must not submit then.
 */
const readEntry = ({
  activity,
  minutes,
  topic,
}: typeof emptyForm): LanguageProgressTrackerSurvey | undefined => {
  const label = options.find(({ value }) => value === activity)?.label;
  const entry = { activity: label, time: readMinutes(minutes), topic };
  return isLanguageProgressTrackerSurvey(entry) ? entry : undefined;
};

const useTrackerForm = () => {
  const [form, setForm] = useState(emptyForm);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // A ref, so that reading it after the request tells whether the screen is shown at that moment,
  // not when the submission began.
  const isShown = useIsShown();

  const submit = async () => {
    dismissKeyboard();
    const entry = readEntry(form);
    // Reached with minutes such as "abc", which count as filled in but need not convert to a valid
    // time. The form keeps its contents for correction, and the submitting state has not been set
    // yet.
    if (!entry) {
      await showNativeInfoAlert({
        title: 'Error',
        message: 'Invalid input, Please correct the data and resubmit.',
        buttonText: 'Ok',
      });
      return;
    }
    // Begun before the request, so that both snackbars can be withheld if the result is no longer
    // wanted. This is asked separately from whether the screen is shown, which guards the form's
    // state.
    const isWanted = beginErrand();
    setIsSubmitting(true);
    try {
      await submitLanguageProgressTrackerData(entry);
      if (isWanted()) SnackbarAPI.showSnackbar('Your submission has been published.');
      if (isShown.current) setForm(emptyForm);
    } catch (error) {
      console.error(error);
      if (isWanted()) SnackbarAPI.showSnackbar(t('GENERIC_SERVER_ERROR'));
    } finally {
      // Runs after success and failure alike; without it the button would stay disabled and
      // loading after an error.
      if (isShown.current) setIsSubmitting(false);
    }
  };

  return {
    ...form,
    // Merges into the latest form instead of the one from this render, so changes in quick
    // succession do not overwrite each other's fields.
    change: (changed: Partial<typeof emptyForm>) => setForm((old) => ({ ...old, ...changed })),
    isComplete: Boolean(form.minutes && form.topic && form.activity !== NOTHING_SELECTED),
    isSubmitting,
    submit,
  };
};

const Field = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * Without "as const" the 'none' would widen to string and no longer fit the input's autoCapitalize
 * type.
 */
const plainInput = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;

/**
 * Separate from the exported component so that its hooks run only while a language pair is set. If
 * the pair goes away, this unmounts and the unsent input is lost.
 */
const Tracker = ({ onClose }: { onClose: () => void }) => {
  const { top, bottom } = useSafeAreaInsets();
  const knowsWhy = useSelector(selectUserAppData).hasShownLanguageProgressTrackerWhyDoThisTip;
  const { activity, minutes, topic, change, isComplete, isSubmitting, submit } = useTrackerForm();
  // Submitting counts as disabled too, which removes the press handler and prevents sending the
  // same entry twice.
  const isDisabled = !isComplete || isSubmitting;

  useBackButton(() => true);
  // The guidance is offered once per mount. The returned function runs on unmounting, so the
  // keyboard does not remain open over the next screen.
  useEffect(() => {
    showLanguageProgressTrackerInitialUserGuidanceModalIfApplicable();
    return dismissKeyboard;
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.head}>
        {knowsWhy ? null : (
          <Text
            accessibilityRole="button"
            onPress={showLanguageProgressTrackerWhyDoThisUserGuidanceModal}
            style={styles.link}
          >
            How does this help me?
          </Text>
        )}
        <RoundCloseButton onPress={onClose} />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 24 }]}
      >
        <Field title="Activity">
          <LanguageProgressTrackerActivitySelection
            options={options}
            selectedOption={activity}
            onSelect={(selected) => change({ activity: selected })}
          />
        </Field>
        <Field title="Time Spent">
          <TextInput
            {...plainInput}
            maxLength={10}
            placeholder="in minutes"
            placeholderTextColor={palette.grey_400}
            value={minutes}
            onChangeText={(text) => change({ minutes: text })}
            style={styles.input}
          />
        </Field>
        <Field title="Topic">
          <TextInput
            {...plainInput}
            maxLength={256}
            multiline
            numberOfLines={3}
            placeholder="What was it about"
            placeholderTextColor={palette.grey_400}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            value={topic}
            onChangeText={(text) => change({ topic: text })}
            style={[styles.input, styles.topic]}
          />
        </Field>
        <View style={isDisabled && styles.disabled}>
          <TavrelButton
            text={t('SUBMIT')}
            // It fades instead of turning grey.
            aria-disabled={isDisabled}
            loading={isSubmitting}
            onPress={isDisabled ? undefined : submit}
          />
        </View>
      </ScrollView>
    </View>
  );
};

/** Where the learner notes what they did for the language outside the app. */
export const LanguageProgressTrackerScreenContent = (props: { onClose: () => void }) =>
  useSelector(selectUserLanguagePairCode) ? <Tracker {...props} /> : null;

/**
 * The topic style follows the input style in its array, so it adds to the shared look, and its
 * height of 92 exceeds the common minimum of 52. The disabled style sits on the view around the
 * button and fades it as a whole.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  head: { height: 60, justifyContent: 'center', paddingLeft: 18, paddingRight: 60 },
  link: {
    alignSelf: 'flex-start',
    paddingVertical: 8,
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 24,
    textDecorationLine: 'underline',
  },
  form: { gap: 24, padding: 24 },
  field: { gap: 10 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
  input: {
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.grey_300,
    backgroundColor: palette.white,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    textAlign: 'center',
  },
  topic: { height: 92, paddingVertical: 12, lineHeight: 24 },
  disabled: { opacity: 0.4 },
});
