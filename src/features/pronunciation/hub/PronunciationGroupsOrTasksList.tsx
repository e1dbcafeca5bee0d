/*
 * Draws the entries of one hub section as a scrolling list of cards. The active section decides
 * which list is mounted and which select callback its cards call. Both kinds of list put
 * incomplete entries before completed ones, then derive the state of each card from its index and
 * its own completion, so the order of the entries decides what the learner can open.
 */
import type { BasicsOfSpellingTask, MinimalPairTask } from '@tavrel/models';
import type { PronunciationSectionsData, PronunciationVideoGroup } from '@tavrel/utils';
import { isPronunciationVideoItemCompleted } from '@tavrel/utils/pronunciationItems';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PronunciationTaskOrGroupCard } from './PronunciationTaskOrGroupCard';
import type { PronunciationSectionType } from './pronunciationSections';

export type PronunciationSelectCallbacks = {
  onSelectBasicsOfSpellingTask: (task: BasicsOfSpellingTask) => void;
  onSelectEarTrainingTask: (task: MinimalPairTask) => void;
  onSelectVideoGroup: (videoGroup: PronunciationVideoGroup) => void;
};

type Props = PronunciationSelectCallbacks & {
  activeSection: PronunciationSectionType;
  pronunciationScreenSectionsData: PronunciationSectionsData;
};

/**
 * An entry must be in one of the two only: they are joined into one list, where a duplicate would
 * repeat a React key.
 */
type Section<Item> = { completed: Item[]; incomplete: Item[] };

/** What is still to do comes first, and only the first of it is open. */
const listEntries = <Item,>({ completed, incomplete }: Section<Item>) => [
  ...incomplete,
  ...completed,
];

const VideoGroups = ({
  section,
  onSelect,
}: {
  section: Section<PronunciationVideoGroup>;
  onSelect: (group: PronunciationVideoGroup) => void;
}) =>
  listEntries(section).map((group, index) => {
    // A group without videos counts as done, since every returns true for an empty array.
    const isDone = group.videos.every(isPronunciationVideoItemCompleted);
    // Finished groups stay pressable wherever they stand. With A and B incomplete and C done, A is
    // open at index 0, B is locked at 1 and C is open at 2.
    const isLocked = index > 0 && !isDone;
    return (
      <PronunciationTaskOrGroupCard
        key={group.groupName}
        isDisabled={isLocked}
        isLocked={isLocked}
        onPress={() => onSelect(group)}
        progress={isDone ? 100 : 0}
        title={group.groupName}
        type="videos"
      />
    );
  });

/**
 * The type parameter ties the callback to the kind of task in the section.
 */
const Tasks = <Task extends BasicsOfSpellingTask | MinimalPairTask>({
  section,
  type,
  onSelect,
}: {
  section: Section<Task>;
  type: PronunciationSectionType;
  onSelect: (task: Task) => void;
}) =>
  listEntries(section).map((task, index) => {
    const isDone = Boolean(task.last_view);
    // Unlike a finished video group, a finished task can't be pressed again. With one task
    // incomplete and one done, index 0 is enabled and index 1 is disabled without a lock; once
    // both are done, index 0 is disabled too.
    return (
      <PronunciationTaskOrGroupCard
        key={task.id}
        isDisabled={index > 0 || isDone}
        isLocked={index > 0 && !isDone}
        onPress={() => onSelect(task)}
        progress={isDone ? 100 : 0}
        title={task.name}
        type={type}
      />
    );
  });

export const PronunciationGroupsOrTasksList = ({
  activeSection,
  pronunciationScreenSectionsData: { basicsOfSpellingTasks, earTrainingTasks, videoGroups },
  onSelectBasicsOfSpellingTask,
  onSelectEarTrainingTask,
  onSelectVideoGroup,
}: Props) => {
  const insets = useSafeAreaInsets();
  return (
    <ScrollView
      // Each section begins at its top.
      key={activeSection}
      contentContainerStyle={[styles.entries, { paddingBottom: 24 + insets.bottom }]}
      showsVerticalScrollIndicator={false}
    >
      {activeSection === 'videos' ? (
        <VideoGroups onSelect={onSelectVideoGroup} section={videoGroups} />
      ) : null}
      {activeSection === 'ear_training' ? (
        <Tasks onSelect={onSelectEarTrainingTask} section={earTrainingTasks} type="ear_training" />
      ) : null}
      {activeSection === 'pronunce' ? (
        <Tasks
          onSelect={onSelectBasicsOfSpellingTask}
          section={basicsOfSpellingTasks}
          type="pronunce"
        />
      ) : null}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  entries: { gap: 18, paddingHorizontal: 25, paddingTop: 22 },
});
