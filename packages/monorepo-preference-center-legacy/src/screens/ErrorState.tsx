import { isPro } from '@frontend/design-system-core';
import { WarningCircle } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

export function ErrorState() {
  const { t } = useTranslation();
  return (
    <Layout align="center" flex gap={4} spacingTop={10}>
      <CircleIcon emphasis="low" icon={WarningCircle} size="md" tone="warning" />
      <Text textAlign="center" tone="primary" type={isPro ? 'label1' : 'heading6'}>
        {t('errorState.title')}
      </Text>
      <Text textAlign="center" tone="neutral" type="body2">
        {t('errorState.body')}
      </Text>
    </Layout>
  );
}
