import { Pending, Warning } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ButtonGroup,
  Illustration,
  InfoContent,
  Layout,
  OtaUpdateInstall,
  PlainScreen,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openStore } from '@frontend/linking';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from './texts';
import { otaUpdates, useOtaUpdatesManager } from './useOtaUpdatesManager';

const ILLUSTRATION_WIDTH = 180;
const PATIENCE_MS = 30_000;

interface MessageProps {
  illustration: typeof Pending;
  title: string;
  body: string;
  buttons: readonly ReactNode[];
}

const Message = ({ illustration, title, body, buttons }: MessageProps) => (
  <PlainScreen
    footer={<ButtonGroup buttons={buttons} gap={3} spacingHorizontal={5} />}
    hasSafeArea
    scrollable
    spacingHorizontal={7}
    testID="ForceUpdateScreen"
  >
    <PlainScreen.CentredBody>
      <InfoContent
        accessibilityRole="alert"
        align="center"
        body={body}
        decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
        title={title}
      />
    </PlainScreen.CentredBody>
  </PlainScreen>
);

function Ready() {
  const { t } = useTranslation();
  const { installUpdate } = useOtaUpdatesManager();
  const install = (
    <Button
      key="install"
      fullWidth
      size="xxl"
      text={t('forceUpdate.pending.install')}
      onPress={() => void installUpdate()}
    />
  );
  return (
    <Message
      body={t('forceUpdate.pending.body')}
      buttons={[install]}
      illustration={Pending}
      title={t('forceUpdate.pending.title')}
    />
  );
}

/** Nobody is kept from their money by a download: they may go on, and the next start asks again. */
function useWaysOut(): readonly ReactNode[] {
  const { t } = useTranslation();
  return [
    <Button
      key="store"
      emphasis="medium"
      fullWidth
      size="xxl"
      text={t('forceUpdate.error.store')}
      onPress={() => void openStore('vorlan-consumer')}
    />,
    <Layout key="postpone" align="center">
      <TextLink text={t('forceUpdate.error.postpone')} onPress={otaUpdates.postpone} />
    </Layout>,
  ];
}

function Failed() {
  const { t } = useTranslation();
  const { checkForUpdate } = useOtaUpdatesManager();
  const { withMutex, isExecuting } = useAsyncMutex();
  const retry = (
    <Button
      key="retry"
      fullWidth
      loading={isExecuting}
      size="xxl"
      text={t('forceUpdate.error.retry')}
      onPress={() => void withMutex(checkForUpdate)}
    />
  );
  return (
    <Message
      body={t('forceUpdate.error.body')}
      buttons={[retry, ...useWaysOut()]}
      illustration={Warning}
      title={t('forceUpdate.error.title')}
    />
  );
}

/** A connection that only trickles never fails. */
function Loading() {
  const { t } = useTranslation();
  const [isSlow, setIsSlow] = useState(false);
  const waysOut = useWaysOut();
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return <OtaUpdateInstall statusUpdatingCopy={t('forceUpdate.downloading')} />;
  return (
    <Message
      body={t('forceUpdate.slow.body')}
      buttons={waysOut}
      illustration={Pending}
      title={t('forceUpdate.slow.title')}
    />
  );
}

/** Stands in the place of all screens until an update that can't wait has been applied. */
export function ForceUpdateScreen() {
  const { t } = useTranslation();
  const { status } = useOtaUpdatesManager().state;
  if (status === 'pending') return <Ready />;
  if (status === 'error') return <Failed />;
  if (status !== 'restarting') return <Loading />;
  return <OtaUpdateInstall statusUpdatingCopy={t('forceUpdate.restarting')} />;
}
