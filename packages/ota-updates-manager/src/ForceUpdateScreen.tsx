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
import type { ReactNode } from 'react';
import { useTranslation } from './texts';
import { otaUpdates, useOtaUpdatesManager } from './useOtaUpdatesManager';

const ILLUSTRATION_WIDTH = 180;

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
    spacingHorizontal={7}
    testID="ForceUpdateScreen"
  >
    <InfoContent
      accessibilityRole="alert"
      align="center"
      body={body}
      decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
      flex
      justify="center"
      title={title}
    />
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

/** Nobody is kept from their money by a download: they may go on, and the next check asks again. */
function Failed() {
  const { t } = useTranslation();
  const { checkForUpdate } = useOtaUpdatesManager();
  const { withMutex, isExecuting } = useAsyncMutex();
  const buttons = [
    <Button
      key="retry"
      fullWidth
      loading={isExecuting}
      size="xxl"
      text={t('forceUpdate.error.retry')}
      onPress={() => void withMutex(checkForUpdate)}
    />,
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
  return (
    <Message
      body={t('forceUpdate.error.body')}
      buttons={buttons}
      illustration={Warning}
      title={t('forceUpdate.error.title')}
    />
  );
}

/** Stands in the place of all screens until an update that can't wait has been applied. */
export function ForceUpdateScreen() {
  const { t } = useTranslation();
  const { status } = useOtaUpdatesManager().state;
  if (status === 'pending') return <Ready />;
  if (status === 'error') return <Failed />;
  const text = status === 'restarting' ? 'forceUpdate.restarting' : 'forceUpdate.downloading';
  return <OtaUpdateInstall statusUpdatingCopy={t(text)} />;
}
