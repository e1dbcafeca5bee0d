/*
 * Lists the boolean preferences as a checklist. A tap dispatches at once and the new value returns
 * through the selector, so Done merely closes the modal and there is nothing to cancel.
 */
import type { UserPreferences } from '@tavrel/models';
import { useSelector } from 'react-redux';
import type { ModalProps } from '#/navigation/modalApi';
import { togglePreferenceFlag } from '#/state/preferences';
import { selectUserPreferences } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { Checklist } from './Checklist';
import { FlagsCard } from './FlagsCard';

/** Whatever is on or off in the learner's preferences: a change stays on this phone. */
export const AppFlags = ({ modal }: ModalProps) => {
  const preferences = useSelector(selectUserPreferences);
  // Picks entries by the type of their value, so a new boolean preference appears by itself: b:
  // true, n: 3, a: false gives the rows a and b.
  const items = Object.entries(preferences)
    .flatMap(([key, value]) =>
      typeof value === 'boolean' ? [{ id: key, name: key, selected: value }] : [],
    )
    .sort((a, b) => (a.id < b.id ? -1 : 1));

  return (
    <FlagsCard
      title="Application Flags"
      buttons={[{ text: 'Done', onPress: () => modal.closeModal() }]}
    >
      <Checklist
        items={items}
        onSelectItem={(id) => store.dispatch(togglePreferenceFlag(id as keyof UserPreferences))}
      />
    </FlagsCard>
  );
};
