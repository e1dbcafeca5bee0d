/*
 * Draws the form for a word or sentence of the learner's own and passes what happens in it to a
 * state machine. The screen stores no text itself: each field sends an event, the machine updates
 * its context, and the fields are drawn again from that. The translate button fills the
 * learn-language field by way of the machine. The add button first checks the chosen word against
 * its sentence, and only then lets the machine go on to speech and pictures.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage, getLearnLanguage, isLanguageRTL } from '@tavrel/utils/languages';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { showAddYourOwnContentUserGuidanceModalIfApplicable } from '#/modals/guidance/userGuidance';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { InfoTip } from '#/ui-kit/InfoTip';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TopTabs } from '#/ui-kit/TopTabs';
import { CustomSentenceInput } from './CustomSentenceInput';
import {
  type CustomSentenceContext,
  getWordAndSentenceFromCustomSentenceInput,
  isBlank,
} from './customSentenceContext';
import { customSentenceMachine } from './customSentenceMachine';

/** Why the word can't be learnt from its sentence, if it can't. */
const getProblem = (context: CustomSentenceContext) => {
  // The strings returned are the last part of a text key, which `add` completes with the prefix
  // CUSTOM_SENTENCE, so a new problem needs a text of the same name.
  const { knownWord, learnWord, selectedFlow } = context;
  // The word fields are hidden in the word flow but may still hold text typed under the other tab,
  // which must not block the learner.
  if (selectedFlow !== 'sentence') return undefined;
  // One word without its counterpart is refused: "dog" with an empty learn word gives false !==
  // true. Blanks alone count as empty.
  if (isBlank(knownWord) !== isBlank(learnWord)) return 'missing_word_text';
  // Both are blank at this point, since a mixed pair has already returned. The sentence is then
  // learnt as a whole, and there is no word to look for.
  if (isBlank(learnWord)) return undefined;
  // The same function later builds the records for the image selector, and that step throws if the
  // word is missing, so both must judge alike. The records made here are dropped. For "Mi perro es
  // grande." the word "Perro" is found, because case is ignored, while "gato" is not.
  const { word } = getWordAndSentenceFromCustomSentenceInput(context);
  return word ? undefined : 'word_not_found_in_sentence';
};

/** Makes flashcards of a word or a sentence that the learner has typed. */
export const CustomSentenceScreen = ({
  route: {
    params: { langPairCode },
  },
}: {
  /**
   * Settles the labels, the text direction and the tabs. The machine's requests don't use it: they
   * read the language pair from the store.
   */
  route: { params: { langPairCode: LanguagePairCode } };
}) => {
  // The machine lives as long as this mounted screen, and the typed texts go with it.
  const [state, send] = useMachine(customSentenceMachine);
  const { context } = state;
  // Leaving the sentence tab hides the word fields without clearing them, so their texts are back
  // when the learner returns to it.
  const isSentence = context.selectedFlow === 'sentence';
  const knownLanguage = getKnownLanguage(langPairCode);
  const learnLanguage = getLearnLanguage(langPairCode);
  const inKnownLanguage = { lang: t(`LANGUAGES.${knownLanguage}`) };
  const inLearnLanguage = { lang: t(`LANGUAGES.${learnLanguage}`) };
  // The machine takes changes of text in `idle` only. Typing during a request or while pictures
  // are being chosen would be lost, so the fields are locked then.
  const isEditable = state.matches('idle');
  const knownInput = { isEditable };
  // Only the learn-language fields are given a direction; the others keep the left-to-right
  // default of the input.
  const learnInput = { isEditable, isRTLLanguage: isLanguageRTL(learnLanguage) };
  // The known text is all that a translation needs, as its result replaces whatever stands in the
  // learn-language field.
  const canTranslate = context.knownSentence !== '';

  // Runs once per mount. What the call returns is handed to React as the effect's cleanup, so it
  // has to be a function or nothing.
  useEffect(() => showAddYourOwnContentUserGuidanceModalIfApplicable(), []);

  const add = () => {
    const problem = getProblem(context);
    if (!problem) {
      // Starts the way to the cards: speech first, then the image selector, which opens even if
      // the speech request fails.
      send({ type: 'FETCH_TTS' });
      return;
    }
    // Nothing is sent to the machine in this case, so it stays in `idle` and the learner can
    // correct the words and press the button again.
    void showNativeInfoAlert({
      title: 'Error',
      message: t(`CUSTOM_SENTENCE.${problem}`),
      buttonText: 'Ok',
    });
  };

  return (
    <NotchAwareFullView>
      <KeyboardAvoidingView behavior={config.isIos ? 'padding' : undefined} style={styles.screen}>
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityLabel="Cancel"
            accessibilityRole="button"
            hitSlop={12}
            onPress={navigationApi.goBack}
          >
            <CrossmarkSVG width={24} height={24} />
          </TouchableOpacity>
          <TavrelButton
            containerStyle={styles.addButton}
            disabled={!context.knownSentence || !context.learnSentence}
            palette="secondary"
            size="big"
            text={t('CUSTOM_SENTENCE.add_button')}
            onPress={add}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen}>
          {langPairCode === 'en-US_en-US' ? null : (
            <TopTabs
              initialKey={context.selectedFlow}
              items={[
                { key: 'word', title: t('CUSTOM_SENTENCE.word_tab_title') },
                { key: 'sentence', title: t('CUSTOM_SENTENCE.sentence_tab_title') },
              ]}
              onChanged={(key) =>
                send({ type: 'SET_SELECTED_FLOW', value: key === 'word' ? 'word' : 'sentence' })
              }
            />
          )}
          <View style={styles.fields}>
            <CustomSentenceInput
              {...knownInput}
              title={t('CUSTOM_SENTENCE.known_title', inKnownLanguage)}
              placeholder={t(`CUSTOM_SENTENCE.known_placeholder_${context.selectedFlow}`)}
              value={context.knownSentence}
              onChangeText={(value) => send({ type: 'SET_KNOWN_SENTENCE', value })}
            />
            <View>
              <CustomSentenceInput
                {...learnInput}
                title={t('CUSTOM_SENTENCE.learn_title', inLearnLanguage)}
                placeholder={t(`CUSTOM_SENTENCE.learn_placeholder_${context.selectedFlow}`)}
                value={context.learnSentence}
                onChangeText={(value) => send({ type: 'SET_LEARN_SENTENCE', value })}
              />
              <TouchableOpacity
                accessibilityRole="button"
                disabled={!canTranslate}
                onPress={() => send({ type: 'GENERATE_TRANSLATION' })}
                style={styles.translate}
              >
                <Text style={[styles.translateText, canTranslate && styles.canTranslate]}>
                  {t('CUSTOM_SENTENCE.translation_button')}
                </Text>
              </TouchableOpacity>
            </View>
          </View>
          {isSentence ? (
            <>
              <InfoTip
                containerStyle={styles.tip}
                text={t('CUSTOM_SENTENCE.info_tip_text')}
                textStyle={styles.tipText}
              />
              <View style={styles.fields}>
                <CustomSentenceInput
                  {...knownInput}
                  isOptional
                  title={t('CUSTOM_SENTENCE.known_word', inKnownLanguage)}
                  placeholder={t('CUSTOM_SENTENCE.known_placeholder_sentence_word')}
                  value={context.knownWord}
                  onChangeText={(value) => send({ type: 'SET_KNOWN_WORD', value })}
                />
                <CustomSentenceInput
                  {...learnInput}
                  isOptional
                  title={t('CUSTOM_SENTENCE.learn_word', inLearnLanguage)}
                  placeholder={t('CUSTOM_SENTENCE.learn_placeholder_sentence_word')}
                  value={context.learnWord}
                  onChangeText={(value) => send({ type: 'SET_LEARN_WORD', value })}
                />
                {context.learnWord ? (
                  <CustomSentenceInput
                    {...learnInput}
                    isOptional
                    title={t('CUSTOM_SENTENCE.dictionary_form')}
                    placeholder={t(
                      'CUSTOM_SENTENCE.learn_placeholder_sentence_word_dictionary_form',
                      inLearnLanguage,
                    )}
                    value={context.dictionaryFormForLearnWord}
                    onChangeText={(value) => send({ type: 'SET_LEARN_DICTIONARY_FORM', value })}
                  />
                ) : null}
              </View>
            </>
          ) : null}
        </ScrollView>
      </KeyboardAvoidingView>
    </NotchAwareFullView>
  );
};

/**
 * `translateText` carries the faded colour of the disabled button. `canTranslate` comes after it
 * in the style array, so its blue wins once there is text to translate.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  addButton: { width: 'auto', height: 44, paddingHorizontal: 28 },
  fields: { gap: 20, paddingHorizontal: 20, paddingVertical: 20 },
  translate: { alignSelf: 'flex-end', paddingVertical: 10 },
  translateText: {
    color: getColorWithAlpha(palette.black, 0.38),
    fontFamily: config.font_medium,
    fontSize: 15,
  },
  canTranslate: { color: palette.royal_blue },
  tip: { backgroundColor: getColorWithAlpha(palette.pastel_green, 0.2), borderBottomWidth: 0 },
  tipText: { fontSize: 15 },
});
