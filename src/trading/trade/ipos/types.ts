import type { IpoAllotment } from '@frontend/zweb-internal-handlers';

export interface UpcomingIpo {
  id: string;
  /** Of the shares. */
  symbol: string;
  assetClass: string;
  /** Of the company. */
  name: string;
  /** In US dollars per share. */
  priceRange: { min: string; max: string };
  finalPrice?: string;
  /** The expected day of the listing, in ISO 8601. */
  anticipatedDate: string;
  prospectusUrl: string;
  aboutDescription: string;
  status: string;
}

export interface IpoPreOrder {
  id: string;
  ipoId: string;
  /** The symbol of the shares. */
  asset: string;
  assetClass: string;
  name: string;
  status: string;
  quoteAmount: string;
  quoteCurrency: string;
  /** ISO 8601. */
  createdAt: string;
  /** The shares that it has become, and what they cost. */
  allotment?: IpoAllotment;
}

export interface IpoPreOrderReference {
  ipoId: string;
  orderId: string;
}

export interface IpoPreOrderRequest {
  ipoId: string;
  /** Decimal text. */
  quoteAmount: string;
  quoteCurrency: string;
}

export interface IpoPreOrderResult {
  preOrderId: string;
  externalId: string;
}
