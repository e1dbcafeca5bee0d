import type { QuickChatsScenarioListItem } from '#/state/quickChats';

/** What has been practised most comes first, what never was last; equals keep their order. */
export const sortPracticedScenarios = (
  scenarios: readonly QuickChatsScenarioListItem[],
): QuickChatsScenarioListItem[] =>
  [...scenarios].sort((left, right) => (right.practiced ?? -1) - (left.practiced ?? -1));
