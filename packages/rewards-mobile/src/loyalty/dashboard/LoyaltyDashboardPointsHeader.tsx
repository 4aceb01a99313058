/*
 * Shows the loyalty icon, a title and the customer's points at the top of the dashboard.
 */
import { Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedNumber } from '@frontend/formatting-core';
import { LoyaltyTitleText } from '../components/LoyaltyGradientText';
import { useTranslation } from '../texts';

/**
 * LoyaltyDashboardScreen passes undefined while it has no status data. The value goes to the
 * formatter as it is, so what appears then is up to useFormattedNumber.
 */
export function LoyaltyDashboardPointsHeader({ currentPoints }: { currentPoints?: number }) {
  const { t } = useTranslation();
  const points = useFormattedNumber(currentPoints, { type: 'integer' });
  return (
    <Layout align="start" alignSelf="stretch" spacingHorizontal={5} spacingVertical={3}>
      <LoyaltyPoints size="lg" tone="primary" />
      <LoyaltyTitleText accessibilityRole="header" spacingTop={2} type="editorial3">
        {t('loyalty.dashboard.totalPointsTitle')}
      </LoyaltyTitleText>
      <Text tone="primary" type="heading3">
        {points}
      </Text>
    </Layout>
  );
}
