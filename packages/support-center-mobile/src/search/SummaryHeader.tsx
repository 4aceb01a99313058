import { Sparkle2 } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/** Above the short answer to a search. */
export function SummaryHeader() {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3} horizontal>
      <Sparkle2 size="sm" tone="brand" />
      <Text accessibilityRole="header" tone="brand" type="label2">
        {t('INAPP_SUPPORT_CENTER.SEARCH.SUMMARY')}
      </Text>
    </Layout>
  );
}
