/*
 * Ends a practice: it reports once that it was reached, shows words that depend on the score, and
 * offers another round or the way back to the scenarios. What the buttons lead to is decided by
 * the caller.
 */
import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { BottomTwoColumnButtons } from '#/features/flashcards/quiz/bottomButtons';
import { t } from '#/texts/i18n';
import { PracticeCompleteMessage } from './PracticeCompleteMessage';
import { practiceStyles } from './practiceStyles';
import { ScenarioMessages } from './ScenarioMessages';

type Props = {
  /**
   * Two or more bring the celebration. With 0 or 1 the learner gets other words and the dialogue
   * to read again.
   */
  correctlyAnswered: number;
  messages: readonly QuickChatsScenarioMessage[];
  onShown: () => void;
  onPracticeAgain: () => void;
  onBackToQuickChats: () => void;
};

export const PracticeCompletedView = ({
  correctlyAnswered,
  messages,
  onShown,
  onPracticeAgain,
  onBackToQuickChats,
}: Props) => {
  // Runs once per mount. The practice screen passes a new function at every render, so naming it
  // as a dependency would report the completion again and again. It must return nothing, as React
  // would take a returned function for the cleanup.
  useEffect(onShown, []);

  return (
    <View style={practiceStyles.view}>
      <ScrollView contentContainerStyle={practiceStyles.content}>
        {correctlyAnswered > 1 ? (
          <PracticeCompleteMessage
            isCelebration
            heading={t('QUICK_CHATS.wayToGo')}
            message={t('QUICK_CHATS.goodProgressMessage')}
          />
        ) : (
          <>
            <PracticeCompleteMessage
              heading={t('QUICK_CHATS.badProgressHeading')}
              message={t('QUICK_CHATS.badProgressMessage')}
            />
            <ScenarioMessages messages={messages} />
          </>
        )}
      </ScrollView>
      <BottomTwoColumnButtons
        button1Text={t('PRACTICE_AGAIN')}
        button2Text={t('QUICK_CHATS.backToQuickChats')}
        onPressButton1={onPracticeAgain}
        onPressButton2={onBackToQuickChats}
      />
    </View>
  );
};
