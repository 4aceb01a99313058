/*
 * Draws one plan interval as a list row: label, savings badge and annual price on the left,
 * monthly price and trial note on the right. It holds no state and does no arithmetic, so the
 * caller supplies amounts that are ready to print and the texts only place them. While loading,
 * the badge and both prices turn into skeletons, but the label and the trial note are drawn as
 * they are.
 */
import { Badge, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { Trans, useTranslation } from '../texts';

interface SubscriptionPlansIntervalListItemProps {
  label: string;
  /** The amounts are formatted. */
  monthlyAmount: string;
  annualAmount: string;
  /**
   * Undefined or empty leaves the badge out, its skeleton included, so a caller that wants the
   * placeholder while loading must already pass some text.
   */
  savePercentage?: string;
  /**
   * False adds the trial note at once, even while isLoading is true.
   */
  hasEverHadSubscriptionPlan: boolean;
  isLoading: boolean;
}

export function SubscriptionPlansIntervalListItem({
  label,
  monthlyAmount,
  annualAmount,
  savePercentage,
  hasEverHadSubscriptionPlan,
  isLoading,
}: SubscriptionPlansIntervalListItemProps) {
  const { t } = useTranslation();
  return (
    <ListItem verticalPaddingSize="none">
      <ListItem.Left>
        <Layout align="center" gap={2} horizontal wrap>
          <Text type="label1">{label}</Text>
          {savePercentage && (
            <Badge
              emphasis="high"
              size="sm"
              skeleton={isLoading}
              text={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.SAVE_BADGE', {
                percentage: savePercentage,
              })}
              tone="primary"
            />
          )}
        </Layout>
        <Text skeleton={isLoading} skeletonWidth={90} tone="neutral" type="label3">
          {t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.ANNUAL_PRICING', { annualAmount })}
        </Text>
      </ListItem.Left>
      <ListItem.Right>
        <Text skeleton={isLoading} skeletonWidth={70} type="label1">
          <Trans
            components={{
              0: <Text tone="primary" type="label1" />,
              1: <Text tone="neutral" type="label1" />,
            }}
            i18nKey="SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.MONTHLY_PRICING"
            values={{ monthlyAmount }}
          />
        </Text>
        {!hasEverHadSubscriptionPlan && (
          <Text textAlign="right" tone="neutral" type="label3">
            {t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.TRIAL')}
          </Text>
        )}
      </ListItem.Right>
    </ListItem>
  );
}
