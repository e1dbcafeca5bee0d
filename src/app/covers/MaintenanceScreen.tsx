import { Maintenance } from './Maintenance';
import { useCloseAllModals } from './useCloseAllModals';

/** Shown while no language is enabled; the live configuration brings the app back. */
export const MaintenanceScreen = () => {
  useCloseAllModals();
  return <Maintenance />;
};
