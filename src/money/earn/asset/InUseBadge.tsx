/*
 * Shows a small pressable badge when the strategy's allocation is marked as utilized, and opens an
 * explanatory panel for that strategy's asset.
 */
import { Badge, Touchable } from '@frontend/design-system-ui-kit-mobile';
import type { EarnStrategyWithAllocation } from '@frontend/earn-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

/** Marks what the maker is using in return for the rewards, and explains it. */
export function InUseBadge({ strategy }: { strategy: EarnStrategyWithAllocation }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset, allocation } = strategy;
  // A strategy without an allocation is treated like one that isn't in use. The hooks stay above
  // this return, so that they run on each render.
  if (!allocation?.is_utilized) return null;
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={12}
      onPress={() => navigation.navigate('EarnAssetUtilizedInfoPanel', { asset })}
    >
      <Badge size="sm" text={t('EARN.ASSET_EARNING.STRATEGY.IN_USE')} />
    </Touchable>
  );
}
