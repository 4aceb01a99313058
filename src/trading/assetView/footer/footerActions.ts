export type FooterVariant = 'dynamic' | 'unauthenticated';
export type FooterAction =
  'BUY' | 'SELL' | 'OPEN_BUNDLE' | 'TARGET_PRICE' | 'TRANSFER_IN' | 'APPLICATION_PENDING';

export interface FooterFacts {
  variant: FooterVariant;
  isHeld: boolean;
  /** All of it belongs to a bundle. */
  isInBundle: boolean;
  isStock: boolean;
  isApplicationPending: boolean;
  canTransferIn: boolean;
  offersTargetPrice: boolean;
  isSellOnly: boolean;
}

/** The main action first. A visitor's Buy leads to signing in. */
export function getFooterActions(facts: FooterFacts): FooterAction[] {
  if (facts.variant === 'unauthenticated') return ['BUY'];
  if (facts.isStock && facts.isApplicationPending) return ['APPLICATION_PENDING'];
  // With nothing to sell, a press on Buy tells why there is nothing to do.
  const canBuy = !facts.isSellOnly || !facts.isHeld;
  const actions: FooterAction[] = canBuy ? ['BUY'] : [];
  if (facts.offersTargetPrice && !facts.isSellOnly) actions.push('TARGET_PRICE');
  if (facts.isHeld) actions.push(facts.isInBundle ? 'OPEN_BUNDLE' : 'SELL');
  else if (facts.isStock && facts.canTransferIn) actions.push('TRANSFER_IN');
  return actions;
}
