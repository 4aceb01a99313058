/*
 * Supplies the portfolio builder's starting values for the playground, one for each state id. The
 * ids are a constant list, which gives both the segments of the control and the type that STATES
 * must cover in full.
 */
import type {
  PortfolioBuilderAllocation,
  PortfolioBuilderValue,
} from '../cards/portfolioBuilder/types';

export const BUILDER_STATES = ['proposed', 'selected', 'collapsed', 'many', 'single'] as const;
export type BuilderStateId = (typeof BUILDER_STATES)[number];

const allocate = (
  asset: string,
  name: string,
  percentage: number,
  color?: string,
): PortfolioBuilderAllocation => ({
  id: asset,
  asset,
  name,
  percentage,
  color,
  assetClass: 'currency',
});

const THREE = [
  allocate('BTC', 'Bitcoin', 50, '#F28A1A'),
  allocate('ETH', 'Ethereum', 30, '#5B6BE1'),
  allocate('SOL', 'Solana', 20, '#12A594'),
];
/**
 * The shares add up to 100, as in THREE: 34.5 + 25 + 15 + 12 + 8 + 4.5 + 1. VERYLONG has no
 * colour, so the card gets `undefined` there.
 */
const MANY = [
  allocate('BTC', 'Bitcoin', 34.5, '#F28A1A'),
  allocate('ETH', 'Ethereum', 25, '#5B6BE1'),
  allocate('SOL', 'Solana', 15, '#12A594'),
  allocate('LINK', 'Chainlink', 12, '#2A5ADA'),
  allocate('DOT', 'Polkadot', 8, '#D6197D'),
  allocate('VERYLONG', 'An asset with quite a long name', 4.5),
  allocate('DOGE', 'Dogecoin', 1, '#B08D28'),
];

const STATES: Record<BuilderStateId, PortfolioBuilderValue> = {
  proposed: { allocations: THREE, assetsExpanded: true },
  selected: { allocations: THREE, selectedAllocationId: 'ETH', assetsExpanded: true },
  collapsed: { allocations: THREE, assetsExpanded: false },
  many: { allocations: MANY, selectedAllocationId: 'VERYLONG', assetsExpanded: true },
  single: { allocations: [allocate('BTC', 'Bitcoin', 100, '#F28A1A')], assetsExpanded: true },
};

/**
 * The stored object itself is returned, and three states share THREE, so a caller must replace the
 * value rather than change it in place.
 */
export const createPortfolioBuilderPlaygroundValue = (
  stateId: BuilderStateId,
): PortfolioBuilderValue => STATES[stateId];
