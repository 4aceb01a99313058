/*
 * Introduces an asset's vaults before money goes into one: the rate, the time a withdrawal takes
 * and the risk. It has two modes, told apart by whether the route carries an entry point. As a
 * gate it hands control back to the waiting allocation and can be skipped for good; opened by
 * itself, it works out the next screen from the open vaults.
 */
import { Percentage, Repeat, Warning } from '@frontend/design-system-icons';
import { Staking } from '@frontend/design-system-mobile-illustrations';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { isHybridStrategy, useEarnStrategies } from '@frontend/earn-sdk';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import {
  getHighestRate,
  getStrategyLockPeriod,
  useEarnStrategyDisplayInfo,
  useIsAprToApyEnabled,
} from '../../../markets/earnRates';
import { useBuyCryptoCallback } from '../../../trading/trade';

import { useTranslation } from './texts';
import { useOpenTarget } from './useOpenAllocation';
import { executeOnConfirmCallback, saveVaultIntroDismissalPreference } from './useVaultIntroScreen';

/** Opened before an allocation, which it then leads on to, or by itself from a card or a link. */
export function VaultIntroScreen() {
  const { t } = useTranslation();
  const params = useRouteParams<'VaultIntroScreen'>();
  const { asset, convertAssets = [], showBuyAssetOption = false } = params;
  const preferApy = useIsAprToApyEnabled();
  const formatPercent = usePercentFormatter();
  // Only vaults that still take money count, for the rate and the withdrawal time as well as for
  // the way on.
  const vaults = useEarnStrategies({ forcedLockTypes: ['hybrid'] }).strategies.filter(
    (strategy) => strategy.asset === asset && strategy.can_allocate,
  );
  const { getDisplayInfo } = useEarnStrategyDisplayInfo();
  // Sorted from the longest period down, so the first one left is the slowest: periods of 0, 1 and
  // 7 give the 7. It is undefined when every vault is instant or there is none, and the text then
  // names no period.
  const [slowest] = vaults
    .toSorted((one, other) => getStrategyLockPeriod(other) - getStrategyLockPeriod(one))
    .map(getDisplayInfo)
    .filter(({ isInstant }) => !isInstant);
  const openTarget = useOpenTarget();
  // Called even when the button isn't shown, because hooks must run on every render.
  const { buy } = useBuyCryptoCallback({ asset });
  const rate = params.apr ?? getHighestRate(vaults.filter(isHybridStrategy), preferApy);
  const others = convertAssets.filter((held) => held.asset !== asset).map((held) => held.asset);
  // Decides both what confirming does and whether skipping for good is offered.
  const isGate = params.entryPoint !== undefined;
  return (
    <IntroScreen
      illustration={Staking}
      body={t('EARN.VAULT_INTRO.BODY', { asset })}
      confirmText={t('EARN.VAULT_INTRO.CTA')}
      onConfirm={() => (isGate ? executeOnConfirmCallback() : openTarget(asset, vaults))}
      onSkipForGood={
        isGate
          ? () =>
              saveVaultIntroDismissalPreference({
                asset,
                hasConvertingAssets: convertAssets.length > 0,
              })
          : undefined
      }
      otherAction={
        showBuyAssetOption
          ? { text: t('EARN.VAULT_INTRO.BUY', { asset }), onPress: buy }
          : undefined
      }
      points={[
        {
          icon: Percentage,
          heading: t('EARN.VAULT_INTRO.REWARDS.HEADING'),
          body: t('EARN.VAULT_INTRO.REWARDS.BODY'),
        },
        {
          icon: Repeat,
          heading: t('EARN.VAULT_INTRO.WITHDRAW.HEADING'),
          body: slowest
            ? t('EARN.VAULT_INTRO.WITHDRAW.BODY_PERIOD', { period: slowest.unbondingTime })
            : t('EARN.VAULT_INTRO.WITHDRAW.BODY'),
        },
        {
          icon: Warning,
          heading: t('EARN.VAULT_INTRO.RISK.HEADING'),
          body: t('EARN.VAULT_INTRO.RISK.BODY'),
        },
      ]}
      testID="VaultIntroScreen"
      title={
        rate > 0
          ? t('EARN.VAULT_INTRO.TITLE_WITH_RATE', { asset, rate: formatPercent(rate / 100) })
          : t('EARN.VAULT_INTRO.TITLE', { asset })
      }
    >
      {others.length > 0 && (
        <Notification
          icon={Repeat}
          text={t('EARN.VAULT_INTRO.CONVERT', { assets: others.join(', ') })}
        />
      )}
    </IntroScreen>
  );
}
