import { ArrowDown, ArrowTop } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { parseDecimal } from '@frontend/formatting-core';
import { openRoute } from '../../../../base/navigation';
import { useFundingWays } from '../../../../markets/markets';
import type { PageAsset } from '../../params';
import { sectionTexts } from '../texts';

import { useBalanceSectionData } from './useBalanceSectionData';

const { useTranslation } = sectionTexts;

/**
 * For a customer, on the page of a coin or a currency. Only what is held can be withdrawn, and what
 * earns or is in a bundle not before it is free.
 */
export function TransferButtons({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const { total, availableToTrade } = useBalanceSectionData({ asset });
  const isHeld = Number(total) > 0;
  const { canDeposit, canWithdraw } = useFundingWays(asset);
  const isLocked = parseDecimal(availableToTrade)?.isZero() === true;
  if (asset.asset_class !== 'currency') return null;

  const button = (screen: 'DeeplinkFunding' | 'Withdraw', text: string, icon: typeof ArrowTop) => (
    <Layout flex>
      <Button
        disabled={screen === 'Withdraw' && isLocked}
        emphasis="medium"
        iconStart={icon}
        onPress={() => openRoute('FundingModal', { screen, params: { assetName: asset.asset } })}
        size="lg"
        text={text}
      />
    </Layout>
  );
  return (
    <Layout gap={3} horizontal>
      {canDeposit && button('DeeplinkFunding', t('ASSET_DETAIL.BALANCE.DEPOSIT'), ArrowDown)}
      {isHeld && canWithdraw && button('Withdraw', t('ASSET_DETAIL.BALANCE.WITHDRAW'), ArrowTop)}
    </Layout>
  );
}
