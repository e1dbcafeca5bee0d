/*
 * Renders the section with the request to open the reminder settings and lets the permission
 * arrive late. The mocked hook first returns undefined, then "denied", then "granted".
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useNotificationsPermissions } from '#/features/reminders/useNotificationsPermissions';
import { modalApi } from '#/navigation/modalApi';
import { startAppStore } from '#/state/testStore';
import { SettingsPreferencesSection } from './SettingsPreferencesSection';

jest.mock('#/services/analytics');
jest.mock('#/features/reminders/useNotificationsPermissions', () => ({
  useNotificationsPermissions: jest.fn(),
}));

test('whoever comes for the reminders is led to them once, when the permission is known', () => {
  const { store } = startAppStore();
  const open = jest.spyOn(modalApi, 'openModal').mockImplementation();
  const section = () => (
    <Provider store={store}>
      <SettingsPreferencesSection openLocalPushNotificationTimeModal />
    </Provider>
  );
  const { rerender } = render(section());
  expect(open).not.toHaveBeenCalled();
  // The second value is there to show that a later change of the permission doesn't open the
  // picker again.
  for (const permission of ['denied', 'granted'] as const) {
    jest.mocked(useNotificationsPermissions).mockReturnValue(permission);
    act(() => rerender(section()));
  }
  // Comparing the whole list of calls proves both the number of openings and the permission passed
  // along.
  expect(open.mock.calls).toEqual([
    ['NotificationTimePicker', { initialPermissionState: 'denied' }],
  ]);
});
