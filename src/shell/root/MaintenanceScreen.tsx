import { Pending } from '@frontend/design-system-mobile-illustrations';
import { Button, FullScreenMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAppStatus } from '../gates';
import { useTranslation } from './texts';

/** The gate does not ask again by itself, and nobody should have to restart the app to get in. */
const CHECK_INTERVAL_MS = 30_000;

export function MaintenanceScreen() {
  const { t } = useTranslation();
  const { isEnabled, isFetching, refetch } = useAppStatus({ refetchInterval: CHECK_INTERVAL_MS });
  return (
    <FullScreenMessage
      body={t('MAINTENANCE.BODY')}
      illustration={Pending}
      testID="MaintenanceScreen"
      title={t('MAINTENANCE.TITLE')}
    >
      {isEnabled && (
        <Button
          fullWidth
          loading={isFetching}
          size="xxl"
          text={t('MAINTENANCE.CHECK')}
          onPress={() => void refetch()}
        />
      )}
    </FullScreenMessage>
  );
}
