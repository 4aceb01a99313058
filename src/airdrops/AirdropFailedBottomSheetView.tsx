/*
 * Tells the customer that the airdrop of the asset named in the route has failed, and points those
 * without a subscription to the plans.
 */
import { Airdrop } from '@frontend/design-system-icons';
import { InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { useUserHasSubscription } from '../membership';
import { useOptionalRoute, useRouteParams } from '../navigation';
import { useTranslation } from './texts';

export function AirdropFailedBottomSheetView() {
  const { t } = useTranslation();
  const { asset } = useRouteParams<'AirdropFailedBottomSheet'>();
  const { hasActiveSubscriptionPlan, isLoading } = useUserHasSubscription();
  const openPlans = useOptionalRoute('SubscriptionPlans');
  // Holds back the offer while the subscription is still loading, so that a member does not see it
  // flash up. It also needs openPlans, so without that route both the button and the extra text
  // are left out.
  const mayJoin = !hasActiveSubscriptionPlan && !isLoading && openPlans;
  return (
    <InfoSheet
      actions={
        mayJoin
          ? [{ text: t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA'), onPress: () => openPlans(undefined) }]
          : []
      }
      body={t('AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION', { asset })}
      icon={Airdrop}
      testID="AirdropFailedSheet"
      title={t('AIRDROP.FAILED_BOTTOM_SHEET.TITLE', { asset })}
      tone="neutral"
    >
      {mayJoin && (
        <Text textAlign="center" tone="neutral" type="body2">
          {t('AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION_NO_SUBSCRIPTION')}
        </Text>
      )}
    </InfoSheet>
  );
}
