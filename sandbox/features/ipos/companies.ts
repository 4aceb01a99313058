/*
 * Holds the companies that are about to be listed and derives everything that changes about them
 * from the time of their listing. The status follows from the days that are left, the final price
 * from the status, and the public record from both. Nothing is stored here, so moving a listing
 * changes all of them at once.
 */
import type { UpcomingIpoRecord } from '@frontend/zweb-internal-handlers';
import type { World } from '../../core/world';
import { type Asset, decimalsOf, underlyingOf } from '../../seeds/assets';
import { listedAt } from '../market/listings';
import { dollarPrice, requireAsset } from '../market/prices';

const DAY_MS = 86_400_000;
/** Before the listing. */
const LAST_ORDERS_DAYS = 7;
const LAST_CANCELLATIONS_DAYS = 5;
/** After it, a company is no longer among the coming ones. */
const SHOWN_DAYS = 7;

export interface Company {
  id: string;
  symbol: string;
  /**
   * Decimal text in dollars. The final price is held within these bounds, and a pre-order reckons
   * its shares at the upper one.
   */
  range: readonly [min: string, max: string];
  about: string;
}

export const COMPANIES: readonly Company[] = [
  {
    id: 'lumara',
    symbol: 'LUMR',
    range: ['24', '28'],
    about:
      'Builds arms and grippers for warehouses. Its machines sort some four million parcels a day.',
  },
  {
    id: 'northwell-wind',
    symbol: 'NWND',
    range: ['14.50', '17'],
    about: 'Plans, builds and runs wind farms off the coasts of northern Europe.',
  },
  {
    id: 'pellucid',
    symbol: 'PLCD',
    range: ['38', '42'],
    about: 'Makes blood tests that give their answer at the doctor’s, within a quarter of an hour.',
  },
];

/** A tokenized share has the code of the share, and an "x". */
export const shareOf = ({ symbol }: Company, assetClass: string): Asset =>
  requireAsset(assetClass === 'tokenized_asset' ? `${symbol}x` : symbol);

/**
 * Looked up by the plain symbol, so a share and its tokenized form are listed at the same moment.
 */
const listingOf = (world: World, company: Company) => listedAt(world, requireAsset(company.symbol));

/**
 * Ten days before the listing gives "open", six "cancel_only", three "awaiting_listing", and the
 * moment itself "closed". The bounds belong to the later state: exactly seven days left is already
 * "cancel_only".
 */
export function statusOf(world: World, company: Company): string {
  const daysLeft = (listingOf(world, company) - world.now()) / DAY_MS;
  if (daysLeft <= 0) return 'closed';
  if (daysLeft <= LAST_CANCELLATIONS_DAYS) return 'awaiting_listing';
  return daysLeft <= LAST_ORDERS_DAYS ? 'cancel_only' : 'open';
}

/** Known once the company is listed. */
export function finalPriceOf(world: World, company: Company): string | undefined {
  if (statusOf(world, company) !== 'closed') return undefined;
  const share = underlyingOf(requireAsset(company.symbol));
  const [min, max] = company.range;
  // The price at the moment of listing, not the present one. For a range of 24 to 28, a market
  // price of 31 gives 28, and one of 26 stays.
  return dollarPrice(world, share, listingOf(world, company))
    .clamp(min, max)
    .toFixed(decimalsOf(share.price));
}

/**
 * A listed company stays for another week, as "closed" and with its final price. A missing or
 * unknown asset class gives the plain share.
 */
export const listCompanies = (world: World, assetClass: unknown): UpcomingIpoRecord[] =>
  COMPANIES.filter((company) => listingOf(world, company) + SHOWN_DAYS * DAY_MS > world.now()).map(
    (company) => {
      const { id, range, about } = company;
      const share = shareOf(company, String(assetClass));
      return {
        id,
        symbol: share.asset,
        asset_class: share.assetClass,
        name: share.name,
        price_range: { min: range[0], max: range[1] },
        final_price: finalPriceOf(world, company),
        anticipated_date: new Date(listingOf(world, company)).toISOString().slice(0, 10),
        prospectus_url: `https://vorlan.example/ipos/${id}/prospectus`,
        about_description: about,
        status: statusOf(world, company),
      };
    },
  );
