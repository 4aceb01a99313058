import type { AssetUses } from '../../../markets/markets';

export type FooterVariant = 'dynamic' | 'unauthenticated';
export type FooterAction =
  'BUY' | 'SELL' | 'OPEN_BUNDLE' | 'TARGET_PRICE' | 'TRANSFER_IN' | 'APPLICATION_PENDING';

export interface FooterFacts extends Pick<AssetUses, 'canBuy' | 'canSell'> {
  variant: FooterVariant;
  isHeld: boolean;
  /** All of it belongs to a bundle. */
  isInBundle: boolean;
  isStock: boolean;
  isApplicationPending: boolean;
  canTransferIn: boolean;
  offersTargetPrice: boolean;
}

/**
 * The main action first. A visitor's Buy leads to signing in. There is none for an asset with which
 * nothing can be done any more: its page says why.
 */
export function getFooterActions(facts: FooterFacts): FooterAction[] {
  const actions: FooterAction[] = facts.canBuy ? ['BUY'] : [];
  if (facts.variant === 'unauthenticated') return actions;
  if (facts.isStock && facts.isApplicationPending) return ['APPLICATION_PENDING'];
  if (facts.offersTargetPrice && facts.canBuy) actions.push('TARGET_PRICE');
  if (facts.isHeld && facts.isInBundle) actions.push('OPEN_BUNDLE');
  else if (facts.isHeld && facts.canSell) actions.push('SELL');
  else if (!facts.isHeld && facts.isStock && facts.canTransferIn) actions.push('TRANSFER_IN');
  return actions;
}
