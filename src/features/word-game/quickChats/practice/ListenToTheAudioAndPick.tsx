/*
 * Plays one line of the dialogue by itself and lets the learner pick between two answers. It runs
 * on the same hook and answer parts as the fill-in question and differs in giving sound where that
 * one gives text.
 */
import { ScrollView, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { t } from '#/texts/i18n';
import { ChoiceAnswers, ChoiceFeedback } from './ChoiceAnswers';
import { practiceStyles } from './practiceStyles';
import { QuestionHeadingText } from './QuestionHeadingText';
import type { QuestionProps } from './quickChatsScenarioInfo';
import { useChoiceQuestion } from './useChoiceQuestion';

export const ListenToTheAudioAndPick = ({ messages, usedPositions, onContinue }: QuestionProps) => {
  // The position has to be an index within messages: the audio URL is read from that line without
  // a check, and a position outside would throw.
  const question = useChoiceQuestion(messages, usedPositions);
  const { isRight, position } = question;
  return (
    <View style={practiceStyles.view}>
      <ScrollView contentContainerStyle={practiceStyles.content}>
        <View style={practiceStyles.centred}>
          <AudioButton autoPlay url={messages[position]!.audioUrl} />
        </View>
        <QuestionHeadingText text={t('QUICK_CHATS.listenToAudioAndPickCorrectResponseQuestion')} />
        <ChoiceAnswers {...question} />
      </ScrollView>
      <ChoiceFeedback isRight={isRight} onContinue={(answer) => onContinue(answer, position)} />
    </View>
  );
};
