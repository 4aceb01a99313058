/*
 * Picks a strategy's display name by its kind. The checks run from the top and the first match
 * wins, so their order matters for a strategy that fits more than one.
 */
import {
  type EarnStrategy,
  isAutoEarnStrategy,
  isBondedRestakingStrategy,
  isHybridStrategy,
  isOnChainStrategy,
} from '@frontend/earn-sdk';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { getHybridVaultName } from '../../trading/transactions';

const { useTranslation } = defineTexts({
  'EARN.SELECT_STRATEGY.AUTO_EARN': 'Auto Earn',
  'EARN.SELECT_STRATEGY.BALANCED_VAULT': 'Balanced',
  'EARN.SELECT_STRATEGY.FRONTIER_HIGH_YIELD_VAULT': 'Frontier',
  'EARN.SELECT_STRATEGY.HIGH_YIELD_VAULT': 'High yield',
  'EARN.SELECT_STRATEGY.OPT_IN_REWARDS': 'Opt-in rewards',
  'EARN.SELECT_STRATEGY.RESTAKING': 'Restaking',
  'EARN.SELECT_STRATEGY.STAKING': 'Staking',
});

/** What a strategy is called wherever an asset has several. */
export function useStrategyTitle() {
  const { t } = useTranslation();
  return (strategy: EarnStrategy): string => {
    // The helper gets this hook's t, so the keys it looks up have to be among the texts above.
    if (isHybridStrategy(strategy)) return getHybridVaultName(strategy, t);
    if (isAutoEarnStrategy(strategy)) return t('EARN.SELECT_STRATEGY.AUTO_EARN');
    if (isBondedRestakingStrategy(strategy)) return t('EARN.SELECT_STRATEGY.RESTAKING');
    // The key is built here, so a search for the full name of either text finds only its
    // definition.
    return t(`EARN.SELECT_STRATEGY.${isOnChainStrategy(strategy) ? 'STAKING' : 'OPT_IN_REWARDS'}`);
  };
}
