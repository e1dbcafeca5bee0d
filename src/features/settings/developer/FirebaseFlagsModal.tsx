/*
 * Edits a draft of the Firebase flags: taps change local state, Apply writes the draft to the
 * store and closes, and Cancel closes without writing.
 */
import { useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { selectFirebaseFlags, updateFirebaseFlags } from '#/state/firebaseState';
import { store } from '#/state/store';
import { Palette } from '#/ui-kit/TavrelButton';
import { Checklist } from './Checklist';
import { FlagsCard } from './FlagsCard';

/**
 * Flags offered for editing; one missing from the store counts as off.
 */
const firebaseFlags = [{ id: 'testMode', name: 'Test Mode' }];

export const FirebaseFlagsModal = ({ modal }: ModalProps) => {
  // Read once, on mount, so later changes in the store do not overwrite the draft.
  const [items, setItems] = useState(() => {
    const flags = selectFirebaseFlags(store.getState());
    return firebaseFlags.map((flag) => ({ ...flag, selected: flags[flag.id] ?? false }));
  });

  const flip = (id: string) =>
    setItems(items.map((item) => (item.id === id ? { ...item, selected: !item.selected } : item)));
  const apply = () => {
    const changes = Object.fromEntries(items.map(({ id, selected }) => [id, selected]));
    // Reads the store again, so flags that are not listed keep their current values, while the
    // draft wins for testMode.
    store.dispatch(updateFirebaseFlags({ ...selectFirebaseFlags(store.getState()), ...changes }));
    modal.closeModal();
  };

  return (
    <FlagsCard
      title="Firebase Flags"
      buttons={[
        { text: 'Apply', onPress: apply },
        { text: 'Cancel', palette: Palette.SECONDARY, onPress: () => modal.closeModal() },
      ]}
    >
      <Checklist items={items} onSelectItem={flip} />
    </FlagsCard>
  );
};
