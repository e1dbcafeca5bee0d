/*
 * Takes the onClose callback out of the route's params for the content, so whoever navigates here
 * must supply it.
 */
import { LanguageProgressTrackerScreenContent } from './LanguageProgressTrackerScreenContent';

export const LanguageProgressTrackerScreen = ({
  route,
}: {
  route: { params: { onClose: () => void } };
}) => <LanguageProgressTrackerScreenContent onClose={route.params.onClose} />;
