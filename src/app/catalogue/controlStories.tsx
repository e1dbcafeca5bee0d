/*
 * Builds three story groups, for buttons, pickers and cards, from fixed sample data and callbacks
 * that do nothing. Two helpers return the render functions: one centres a ready element, the other
 * puts a given picker component on a bright ground.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { WatchVideoCard } from '#/features/pronunciation/methodVideos/WatchVideoCard';
import { RemindersTimePickerDialog } from '#/features/reminders/RemindersTimePickerDialog';
import { RemindersTimePickerDialogWithCoolGuy } from '#/features/reminders/RemindersTimePickerDialogWithCoolGuy';
import { CreateWordOnlyFlashcardButton } from '#/features/vocabulary/translations/creationButtons';
import { CloseButton } from '#/ui-kit/CloseButton';
import { colorNames } from '#/ui-kit/colorNames';
import { noop } from '#/ui-kit/noop';
import { verticalScale } from '#/ui-kit/scaling';
import { TextButton } from '#/ui-kit/TextButton';
import { CenteredView } from './CenteredView';
import { storyGroup } from './storyGroup';

/**
 * The element is created once, when the module loads, but it is only a description: the
 * component's state still starts afresh on each mount.
 */
const centered = (content: ReactNode) => () => <CenteredView>{content}</CenteredView>;

export const buttonStories = storyGroup('Buttons', {
  'Close Button': centered(<CloseButton size={verticalScale(24)} onClose={noop} />),
  'Text Button': centered(
    <TextButton text="Close" disabled={false} fontStyle={{ fontSize: verticalScale(18) }} />,
  ),
  'Create word-only flashcard Button': centered(<CreateWordOnlyFlashcardButton onPress={noop} />),
});

/**
 * Takes the component rather than an element, so that both dialogs get the same props; the type
 * admits only components that accept what RemindersTimePickerDialog does. styles must be read
 * inside the returned function, because timePicker is called before styles is initialised.
 */
const timePicker = (Picker: typeof RemindersTimePickerDialog) => () => (
  <CenteredView style={styles.bright}>
    <Picker initialTime="10:00" onConfirm={noop} onCancel={noop} style={styles.wide} />
  </CenteredView>
);

export const pickerStories = storyGroup('Pickers', {
  RemindersTimePickerDialog: timePicker(RemindersTimePickerDialog),
  RemindersTimePickerDialogWithCoolGuy: timePicker(RemindersTimePickerDialogWithCoolGuy),
});

const video = {
  duration: 3,
  id: 'example',
  title: 'Tavrel Ombrin in a Minute',
  url: 'https://media.example.com/minute.mp4',
};

export const cardStories = storyGroup('Cards', {
  'Watch Video Card': centered(<WatchVideoCard video={video} onPress={noop} onClose={noop} />),
});

const styles = StyleSheet.create({
  bright: { backgroundColor: colorNames.ghost_white },
  wide: { width: '100%' },
});
