/*
 * Chooses what an ear training task shows: the introduction, the current pair inside the task
 * window, or nothing. It holds no state and passes the callbacks on, with the task's number read
 * from its name.
 */
import type { MinimalPairFlashcard, MinimalPairTask } from '@tavrel/models';
import { noRenderNull } from '@tavrel/models/constants';
import { TaskWindow } from '../tasks/TaskWindow';
import { EarTrainerPreview } from './EarTrainerPreview';
import { EarTrainingIntroduction } from './EarTrainingIntroduction';

type Props = {
  view?: 'onboarding' | 'earTraining';
  task: MinimalPairTask;
  /**
   * Undefined until the learner starts, as the index is then -1.
   */
  selectedItem?: MinimalPairFlashcard;
  onContinue: () => void;
  onBack: () => void;
  addCard: () => void;
};

/** The first number in it, or 0. */
export const getProgressFromPronunciationTaskName = (name: string): number =>
  Number(/\d+/.exec(name)?.[0] ?? 0);

export const PronunciationEarTrainingScreenContent = ({
  view,
  task,
  selectedItem,
  onContinue,
  onBack,
  addCard,
}: Props) => {
  if (view === 'onboarding') {
    return (
      <EarTrainingIntroduction
        onBack={onBack}
        onProceed={onContinue}
        taskNumber={getProgressFromPronunciationTaskName(task.name)}
      />
    );
  }
  // Also covers an index without a pair, so the preview can rely on having a flashcard.
  if (view !== 'earTraining' || !selectedItem) return noRenderNull;
  return (
    <TaskWindow>
      <EarTrainerPreview
        // Each pair plays by itself when it comes.
        key={selectedItem.id}
        flashcard={selectedItem}
        onAddCards={addCard}
        onExitOut={onBack}
      />
    </TaskWindow>
  );
};
