/*
 * Keeps the microphone permission in component state: it is checked once on mount, and asked for
 * when the caller runs requestPermission. The status is undefined until the first answer, and
 * again after a request that failed.
 */
import { getLogger } from '@frontend/logger';
import { useEffect, useState } from 'react';
import { checkMicrophone, requestMicrophone } from './microphone';

type Permission = Awaited<ReturnType<typeof requestMicrophone>>;

const logger = getLogger('useMicrophonePermission');

/** Never asks by itself. */
export function useMicrophonePermission() {
  const [permissionStatus, setPermissionStatus] = useState<Permission>();
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    checkMicrophone().then(setPermissionStatus, (error) =>
      logger.error('Error checking microphone permission', { error }),
    );
  }, []);

  async function requestPermission(): Promise<Permission | undefined> {
    setIsLoading(true);
    try {
      const present = await checkMicrophone();
      // Checks afresh, since the right may have changed since mount; when it is granted, no
      // recording has to be opened in a browser.
      const result = present === 'granted' ? present : await requestMicrophone();
      setPermissionStatus(result);
      return result;
    } catch (error) {
      logger.error('Error checking/requesting microphone permission', { error });
      setPermissionStatus(undefined);
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }

  return { permissionStatus, requestPermission, isLoading };
}
