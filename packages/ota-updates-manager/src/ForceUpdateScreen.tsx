/*
 * Fills the screen while a required update is fetched and applied, choosing one view by the
 * manager's status. 'pending' offers the restart, 'error' a retry and 'restarting' a notice, while
 * the remaining statuses show a download that turns into a message with ways out when it takes too
 * long. The buttons call the shared manager, whose next status then swaps the view.
 */
import { Pending, Warning } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  FullScreenMessage,
  Layout,
  OtaUpdateInstall,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openStore } from '@frontend/linking';
import { useEffect, useState } from 'react';
import { useTranslation } from './texts';
import { otaUpdates, useOtaUpdatesManager } from './useOtaUpdatesManager';

const PATIENCE_MS = 30_000;

const testID = 'ForceUpdateScreen';

function Ready() {
  const { t } = useTranslation();
  const { installUpdate } = useOtaUpdatesManager();
  return (
    <FullScreenMessage
      body={t('forceUpdate.pending.body')}
      illustration={Pending}
      testID={testID}
      title={t('forceUpdate.pending.title')}
    >
      <Button
        fullWidth
        size="xxl"
        text={t('forceUpdate.pending.install')}
        onPress={() => void installUpdate()}
      />
    </FullScreenMessage>
  );
}

/** Nobody is kept from their money by a download: they may go on, and the next start asks again. */
function WaysOut() {
  // Postponing turns a failed update into 'idle' and otherwise only marks it as suggested, so a
  // running download goes on.
  const { t } = useTranslation();
  return (
    <>
      <Button
        emphasis="medium"
        fullWidth
        size="xxl"
        text={t('forceUpdate.error.store')}
        onPress={() => void openStore('vorlan-consumer')}
      />
      <Layout align="center">
        <TextLink text={t('forceUpdate.error.postpone')} onPress={otaUpdates.postpone} />
      </Layout>
    </>
  );
}

function Failed() {
  const { t } = useTranslation();
  const { checkForUpdate } = useOtaUpdatesManager();
  // createUpdatesManager keeps a forced update at 'error' while it checks again, so this view
  // stays mounted and the button needs a busy flag of its own.
  const { withMutex, isExecuting } = useAsyncMutex();
  return (
    <FullScreenMessage
      body={t('forceUpdate.error.body')}
      illustration={Warning}
      testID={testID}
      title={t('forceUpdate.error.title')}
    >
      <Button
        fullWidth
        loading={isExecuting}
        size="xxl"
        text={t('forceUpdate.error.retry')}
        onPress={() => void withMutex(checkForUpdate)}
      />
      <WaysOut />
    </FullScreenMessage>
  );
}

/** A connection that only trickles never fails. */
function Loading() {
  const { t } = useTranslation();
  const [isSlow, setIsSlow] = useState(false);
  // The empty dependency list starts the timer once per mount. A change from 'available' to
  // 'downloading' keeps this view mounted, so the 30 seconds cover both.
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS);
    // Leaving earlier cancels the timer, so it can't fire after unmounting.
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return <OtaUpdateInstall statusUpdatingCopy={t('forceUpdate.downloading')} />;
  return (
    <FullScreenMessage
      body={t('forceUpdate.slow.body')}
      illustration={Pending}
      testID={testID}
      title={t('forceUpdate.slow.title')}
    >
      <WaysOut />
    </FullScreenMessage>
  );
}

/** Stands in the place of all screens until an update that can't wait has been applied. */
export function ForceUpdateScreen() {
  const { t } = useTranslation();
  const { status } = useOtaUpdatesManager().state;
  if (status === 'pending') return <Ready />;
  if (status === 'error') return <Failed />;
  // 'idle', 'checking', 'available' and 'downloading' all end up here.
  if (status !== 'restarting') return <Loading />;
  return <OtaUpdateInstall statusUpdatingCopy={t('forceUpdate.restarting')} />;
}
