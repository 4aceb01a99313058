import type { UpcomingIpoRecord } from '@frontend/zweb-internal-handlers';
import type { World } from '../../core/world';

const DAY_MS = 86_400_000;

const COMPANIES = [
  {
    id: 'lumara',
    symbol: 'LUMR',
    name: 'Lumara Robotics',
    range: ['24', '28'],
    inDays: 12,
    status: 'open',
    about:
      'Builds arms and grippers for warehouses. Its machines sort some four million parcels a day.',
  },
  {
    id: 'northwell-wind',
    symbol: 'NWND',
    name: 'Northwell Wind',
    range: ['14.50', '17'],
    inDays: 26,
    status: 'open',
    about: 'Plans, builds and runs wind farms off the coasts of northern Europe.',
  },
  {
    id: 'pellucid',
    symbol: 'PLCD',
    name: 'Pellucid Labs',
    range: ['38', '42'],
    inDays: 4,
    status: 'awaiting_listing',
    about: 'Makes blood tests that give their answer at the doctor’s, within a quarter of an hour.',
  },
] as const;

/** A tokenized share has the code of the share, and an "x". */
export const listCompanies = (world: World, assetClass: unknown): UpcomingIpoRecord[] =>
  COMPANIES.map(({ symbol, range: [min, max], inDays, about, ...company }) => ({
    ...company,
    symbol: assetClass === 'tokenized_asset' ? `${symbol}x` : symbol,
    asset_class: String(assetClass),
    price_range: { min, max },
    anticipated_date: new Date(world.startedAt + inDays * DAY_MS).toISOString().slice(0, 10),
    prospectus_url: `https://vorlan.example/ipos/${company.id}/prospectus`,
    about_description: about,
  }));
