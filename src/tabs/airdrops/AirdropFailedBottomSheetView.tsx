/*
 * Tells the customer that a drop was missed, naming the asset from the route's parameters. Where
 * joining the membership is possible, one flag adds both a sentence about it and the button, so
 * the two come and go together.
 */
import { Airdrop } from '@frontend/design-system-icons';
import { InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams } from '../../base/navigation';
import { useOpenSubscriptionPlan } from '../../customer/membershipStatus';

import { useTranslation } from './texts';

export function AirdropFailedBottomSheetView() {
  const { t } = useTranslation();
  const { asset } = useRouteParams<'AirdropFailedBottomSheet'>();
  const { openSubscriptionPlan, ...membership } = useOpenSubscriptionPlan();
  const { hasActiveSubscriptionPlan, hasNoSubscriptionOffer, isLoading } = membership;
  // Needs a loaded membership, so nobody is offered a plan they may already have. `AirdropActions`
  // weighs the same three facts but also asks for a subscription task; this sheet gets an asset
  // and no campaign to look at.
  const mayJoin = !hasActiveSubscriptionPlan && !hasNoSubscriptionOffer && !isLoading;
  return (
    <InfoSheet
      actions={
        mayJoin
          ? [{ text: t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA'), onPress: openSubscriptionPlan }]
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
