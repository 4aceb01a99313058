import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { SupportTier } from '../features/useSupportFeatures';
import { useTranslation } from '../texts';

const TITLES = {
  vip: 'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.VIP_SUPPORT.TITLE',
  xl: 'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.TIER_TITLE.XL',
  s: 'INAPP_SUPPORT_CENTER.SUPPORT_TITLE',
} as const;

interface TierHeaderProps {
  tier: SupportTier;
  userName?: string;
  showGreeting?: boolean;
}

export function TierHeader({ tier, userName, showGreeting = true }: TierHeaderProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={1}>
      <Text accessibilityRole="header" type="heading3">
        {t(TITLES[tier])}
      </Text>
      {showGreeting && (
        <Text tone="neutral" type="heading2">
          {userName
            ? t('INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.GREETING_WITH_NAME', { name: userName })
            : t('INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.GREETING_QUESTION')}
        </Text>
      )}
    </Layout>
  );
}
