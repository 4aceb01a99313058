/**
 * Tells tip cards apart by a string: the id alone, or the id with its detail, as in 'article -
 * security'. An article id goes before a coin, and an empty detail counts as none.
 */
export type TipCardId =
  | 'endGame'
  | 'sponsorshipCoin'
  | 'vorlanPlus'
  | 'referFriend'
  | 'recurringBuy'
  | 'twoFa'
  | 'vorlanPay'
  | 'customOrder'
  | 'watchlist'
  | 'dustsweeper'
  | 'priceAlert'
  | 'article';

export interface TipCardChoice {
  id: TipCardId;
  articleId?: string;
  sponsorshipCoinAsset?: string;
}

/** By which a card is told from others, also in analytics. */
export function getTipCardName(tipCard: TipCardChoice | undefined): string | undefined {
  if (!tipCard) return undefined;
  const { id, articleId, sponsorshipCoinAsset } = tipCard;
  const detail = articleId || sponsorshipCoinAsset;
  return detail ? `${id} - ${detail}` : id;
}
