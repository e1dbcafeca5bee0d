/*
 * Shows a dialogue to read through before it is practised. The messages scroll by themselves, and
 * the button stays below them.
 */
import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { ScrollView, View } from 'react-native';
import { BottomOneButton } from '#/features/flashcards/quiz/bottomButtons';
import { t } from '#/texts/i18n';
import { practiceStyles } from './practiceStyles';
import { FOLLOWING_LINES } from './quickChatsScenarioInfo';
import { ScenarioMessages } from './ScenarioMessages';

type Props = { messages: readonly QuickChatsScenarioMessage[]; onPractice: () => void };

/**
 * A question takes a line and the three after it, so the button needs at least four messages: with
 * 3, 3 > 3 is false and no button is drawn.
 */
export const ScenarioIntro = ({ messages, onPractice }: Props) => (
  <View style={practiceStyles.view}>
    <ScrollView contentContainerStyle={practiceStyles.content}>
      <ScenarioMessages messages={messages} />
    </ScrollView>
    {messages.length > FOLLOWING_LINES ? (
      <BottomOneButton buttonText={t('PRACTICE')} onPressButton={onPractice} />
    ) : null}
  </View>
);
