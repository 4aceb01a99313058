import { isPro } from '@frontend/design-system-core';
import { ProWarning, WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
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
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
        <Illustration source={isPro ? ProWarning : WarningExclMark} width={192} />
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t('genericErrorScreen.title')}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t('genericErrorScreen.body')}
        </Text>
      </Layout>
    </RewardsScreen>
  );
}
