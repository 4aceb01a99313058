/*
 * Centred alert with the loyalty icon, the caller's title and a fixed subtitle.
 */
import { Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import { CircleIcon, Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/**
 * The remaining props are spread last, so a caller can override defaults such as flex or justify.
 * The title is taken out first to keep it from reaching Layout.
 */
export function LoyaltyError({ title, ...layout }: { title: string } & LayoutProps) {
  const { t } = useTranslation();
  return (
    <Layout accessibilityRole="alert" align="center" flex gap={3} justify="center" {...layout}>
      <CircleIcon emphasis="low" icon={LoyaltyPoints} size="md" tone="neutral" />
      <Layout align="center" gap={1}>
        <Text textAlign="center" tone="primary" type="label1">
          {title}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t('loyalty.error.subtitle')}
        </Text>
      </Layout>
    </Layout>
  );
}
