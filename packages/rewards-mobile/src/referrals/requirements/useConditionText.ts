/*
 * Turns a condition into one translated sentence, testing the types with wording of their own
 * first and leaving trades to a lookup table.
 */
import {
  type ReferralCondition,
  useGetTradeConditionAmount,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useTranslation } from './texts';

const TRADE_TEXTS: Readonly<Record<string, 'crypto' | 'futures' | 'stocks'>> = {
  trade: 'crypto',
  instantTrade: 'crypto',
  futuresTrade: 'futures',
  equityTrade: 'stocks',
};

/** What a friend has to do, in one sentence. */
export function useConditionText(condition: ReferralCondition): string {
  const { t } = useTranslation();
  // The hooks run before the first return, so their order stays the same whatever the type.
  const volume = useGetTradeConditionAmount(condition) ?? condition.deposit;
  const value = useRewardAmountFormatted(volume?.asset, volume?.amount ?? 0);
  const { type, bixoTransfer } = condition;
  if (type === 'verifyAccount') return t('referralConditionsPanel.condition.verify');
  if (type === 'deposit') return t('referralConditionsPanel.condition.deposit', { value });
  if (type === 'bixoTransfer') {
    return t('referralConditionsPanel.condition.bixoTransfer', { count: bixoTransfer?.count ?? 1 });
  }
  // A futuresTrade with an amount uses referralConditionsPanel.condition.futures, and one without
  // it the same key ending in .any; a type outside the table gets the unknown text.
  const trade = TRADE_TEXTS[type];
  if (!trade) return t('refereeScreen.conditions.unknown.title');
  return volume?.amount
    ? t(`referralConditionsPanel.condition.${trade}`, { value })
    : t(`referralConditionsPanel.condition.${trade}.any`);
}
