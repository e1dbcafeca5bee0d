/*
 * The step of the sentence picker in which the learner chooses a sentence for a known word. It
 * shows the word above a list of sentences and passes the choice up by id. It keeps no state of
 * its own, so the caller supplies the sentences and moves on to the next step.
 */
import type { AnySentence } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { InfoTip } from '#/ui-kit/InfoTip';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { SentencesWithTargetWordList } from '../cardSelector/SentencesWithTargetWordList';
import { SentencePickerWordInfo } from './SentencePickerWordInfo';
import type { PickerWord } from './sentencePickerContext';

/**
 * The sentences come ready to show, and nothing is filtered in this component. wordExactMatch and
 * isRTLLanguage are merely passed on to the parts that use them.
 */
type Props = {
  title: string;
  word: PickerWord;
  sentences: AnySentence[];
  wordExactMatch: boolean;
  isRTLLanguage: boolean;
  onBack: () => void;
  selectSentence: (sentenceId: string) => void;
};

/** Offers the sentences that contain the word. */
export const PickASentenceForTheWord = ({
  title,
  word,
  sentences,
  wordExactMatch,
  isRTLLanguage,
  onBack,
  selectSentence,
}: Props) => {
  // The bottom inset is added as padding so that the list ends above the system's home indicator.
  // Going back is left to onBack, whereas a grammar explanation is opened from here directly, as
  // it doesn't change the step.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.step, { paddingBottom: bottom }]}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        text={title}
        routeName="SentencePicker"
        onBackOrCrossButtonPressed={onBack}
      />
      <InfoTip text={t('SENTENCE_PICKER_CHOOSE_SENTENCE_INFO_TIP')} />
      <SentencePickerWordInfo word={word} isRTLLanguage={isRTLLanguage} />
      <SentencesWithTargetWordList
        sentences={sentences}
        word={word}
        wordExactMatch={wordExactMatch}
        isRTLLanguage={isRTLLanguage}
        selectSentence={selectSentence}
        selectSentenceGrammarExplanation={(sentenceId) =>
          navigationApi.navigate('SentenceGrammarExplanation', { sentenceId })
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({ step: { flex: 1 } });
