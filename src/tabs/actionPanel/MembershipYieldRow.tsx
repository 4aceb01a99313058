/*
 * Advertises a higher yield on one asset as a row of the action panel. A chain of hooks finds the
 * offered benefits, picks the one for the asset and formats its rate; the row shows only when both
 * a benefit and a rate come out.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import {
  useBoostedYieldByAssetName,
  useFormattedBoostedYieldBenefit,
  useIsSubscriptionPlansEnabled,
  useOfferedBenefits,
  useUserHasSubscription,
} from '../../customer/membershipStatus';

import { ActionRow } from './ActionRow';
import { ACTION_ICON } from './actions';
import { Trans, useTranslation } from './texts';

interface MembershipYieldRowProps {
  asset: string | undefined;
  onPress: () => void;
}

/** Offers the membership to somebody without one, where it would raise the asset's yield. */
export const MembershipYieldRow = memo(function MembershipYieldRow({
  asset,
  onPress,
}: MembershipYieldRowProps) {
  const { t } = useTranslation();
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  // The hook stands first in the chain on purpose: behind another `&&` it would be skipped on some
  // renders, which React forbids. The result is false without an asset or with an active plan.
  const enabled = useIsSubscriptionPlansEnabled() && !hasActiveSubscriptionPlan && Boolean(asset);
  const { boostedYieldByAssetName: benefit } = useBoostedYieldByAssetName({
    assetName: asset,
    benefits: useOfferedBenefits({ enabled }),
  });
  const percent = useFormattedBoostedYieldBenefit({ boostedYieldBenefit: benefit });
  // Comes after the last hook, so that each render calls the same ones.
  if (!benefit || !percent) return null;

  const values = { percent, asset: benefit.asset_name };
  return (
    <ActionRow
      accessibilityHint={t('ACTION_PANEL.SUBSCRIPTION.HINT')}
      icon={ACTION_ICON.subscribe}
      onPress={onPress}
      subtitle={t('ACTION_PANEL.SUBSCRIPTION.SUBTITLE')}
      title={
        <Trans
          components={{ rate: <Text tone="positive" type="label1" /> }}
          i18nKey="ACTION_PANEL.SUBSCRIPTION.TITLE"
          values={values}
        />
      }
      wrapsTitle
    />
  );
});
