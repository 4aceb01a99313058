/*
 * Fills the screen with a centred message when something couldn't be loaded, above a footer button
 * that leaves the closing to the caller's `onClose`. Pro has a warning picture of its own; the
 * other apps share one.
 */
import { isPro } from '@frontend/design-system-core';
import { ProWarning, WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { PictureMessage } from './PictureMessage';
import { RewardsScreen } from './RewardsScreen';
import { useTranslation } from './texts';

export function GenericScreenError({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <RewardsScreen
      footer={
        <Layout spacingVertical={4}>
          <Button onPress={() => onClose()} size="xl" text={t('genericErrorScreen.button')} />
        </Layout>
      }
      hasSafeArea
    >
      <PictureMessage
        illustration={isPro ? ProWarning : WarningExclMark}
        title={t('genericErrorScreen.title')}
        body={t('genericErrorScreen.body')}
      />
    </RewardsScreen>
  );
}
