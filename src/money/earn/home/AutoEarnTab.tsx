/*
 * Shows what earns by itself, followed by the payouts and a further section. The tab reads the
 * flexible allocations; once these are known and none is above zero, it adds an empty state. That
 * state looks at the idle holdings and at whether automatic earning is active, and picks its text
 * and its button from them.
 */
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAssetAutoEarn, useAutoEarnAssets, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { usePortfolioDetail } from '../../../markets/markets';

import { useToEarnAsset } from '../useEarnAsset';
import { EarningAssets } from './EarningAssets';
import { EarnVorlanPlusSection } from './EarnVorlanPlusSection';
import { PayoutHistory } from './PayoutHistory';
import { useTranslation } from './texts';
import {
  type RewardAllocationInfo,
  useAssetsRewardAllocationInfo,
} from './useAssetsRewardAllocationInfo';

/** What the customer holds and could let earn by itself. */
function useIdleHoldings(): RewardAllocationInfo[] {
  const { assets } = useAutoEarnAssets();
  const toEarnAsset = useToEarnAsset();
  const { data: detail } = usePortfolioDetail({ refetchInterval: null });
  // A holding without a class counts as currency. The class has to match that of the earn asset,
  // so the same ticker held in another class is left out.
  return (detail?.assets ?? [])
    .filter(
      ({ asset, class: heldClass = 'currency' }) =>
        assets.has(asset) && toEarnAsset(asset).asset_class === heldClass,
    )
    .map(({ asset, avail_trade = 0, avail_trade_value = 0 }) => ({
      asset,
      amountAllocated: { native: Number(avail_trade), converted: Number(avail_trade_value) },
      amountRewarded: { native: 0, converted: 0 },
    }));
}

function NothingEarns() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { isAutoEarnActive } = useAutoEarnMetadata();
  const autoEarnOf = useAssetAutoEarn();
  const idle = useIdleHoldings();
  // An entry at 0 stays in the idle list but does not count here; some of the asset must be
  // available.
  const couldEarn = idle.some(
    ({ asset, amountAllocated }) => amountAllocated.native > 0 && autoEarnOf(asset) === 'possible',
  );
  // One holding that could earn is enough for "off", even while automatic earning is active. Only
  // when it is active and nothing more could earn does the customer get 'NOTHING_HELD' and the way
  // to buy.
  const isOff = couldEarn || !isAutoEarnActive;
  const reason = isOff ? 'OFF' : 'NOTHING_HELD';
  const remedy = isOff ? 'EarnHomeAutoEarnPanel' : 'BuyAndEarn';
  return (
    <>
      <StateMessage
        action={{
          text: t(`AUTOEARN.HOME.EMPTY.${reason}.CTA`),
          onPress: () => navigation.navigate(remedy),
        }}
        body={t(`AUTOEARN.HOME.EMPTY.${reason}.BODY`)}
        title={t('AUTOEARN.HOME.EMPTY.TITLE')}
      />
      <EarningAssets infos={idle} isAutoEarn title={t('AUTOEARN.HOME.IDLE')} />
    </>
  );
}

export function AutoEarnTab() {
  const { t } = useTranslation();
  const { strategiesMap, isKnown } = useAssetsRewardAllocationInfo({ type: 'flex' });
  const infos = [...strategiesMap.values()];
  // Zero amounts also come from allocations that have not loaded, which is why the empty state
  // below waits for isKnown as well.
  const isEarning = infos.some(({ amountAllocated }) => amountAllocated.native > 0);
  return (
    <>
      <EarningAssets infos={infos} isAutoEarn title={t('AUTOEARN.HOME.EARNING')} />
      {!isEarning && isKnown && <NothingEarns />}
      <PayoutHistory />
      <EarnVorlanPlusSection />
    </>
  );
}
