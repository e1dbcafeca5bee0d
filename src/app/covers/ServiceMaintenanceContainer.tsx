/*
 * Shows the maintenance screen and polls the service with two alternating timers until it answers
 * with 200. A failed check keeps the loading state for a further five seconds, then the minute's
 * wait begins again. Success clears the maintenance flag before navigating home.
 */
import { useEffect, useState } from 'react';
import { navigationApi } from '#/navigation/navigationApi';
import { bug } from '#/services/debugTrace';
import { getStatus } from '#/services/olderServiceClient';
import { updateServiceMaintenance } from '#/state/cover';
import { store } from '#/state/store';
import { Maintenance } from './Maintenance';

const WAIT_MS = 60_000;
const PAUSE_MS = 5_000;

const isServiceUp = async () => {
  // Another status is thrown into the same catch as a failed request, so both count as down.
  try {
    if ((await getStatus()) === 200) return true;
    throw new Error("Service didn't respond with OK response");
  } catch {
    bug('Maintenance check: Service still down');
    return false;
  }
};

/** Asks for the service once a minute and leads home when it is back. */
export const ServiceMaintenanceContainer = () => {
  const [isChecking, setIsChecking] = useState(false);

  useEffect(() => {
    let isGone = false;
    let timer: ReturnType<typeof setTimeout>;

    const wait = () => {
      setIsChecking(false);
      // With the pause, failed checks start 65 seconds apart plus the time of the request.
      timer = setTimeout(check, WAIT_MS);
    };
    const check = async () => {
      setIsChecking(true);
      const isUp = await isServiceUp();
      // Clearing the timer can't stop a request under way; without this check its answer could
      // still navigate or set a new timer after unmounting.
      if (isGone) return;
      if (isUp) {
        store.dispatch(updateServiceMaintenance(false));
        navigationApi.navigate('Home');
      } else {
        timer = setTimeout(wait, PAUSE_MS);
      }
    };

    wait();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);

  return <Maintenance loading={isChecking} />;
};
