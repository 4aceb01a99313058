import { type World, worldState } from '../../core/world';

const CRYPTO_FUNDING_GROUP = '8nh7rvvs6mjh';

/** By the component's name: the ticker in parentheses, and maybe " - " and a network. */
const statusesState = worldState(
  (): Record<string, string> => ({
    'Bitcoin (BTC)': 'operational',
    'Tether (USDT) - Tron': 'degraded_performance',
  }),
);

/** The funding components of the public status page. */
export const fundingComponentsOf = (world: World) =>
  Object.entries(statusesState(world)).map(([name, status], index) => ({
    id: `funding-${index}`,
    group_id: CRYPTO_FUNDING_GROUP,
    name,
    status,
  }));

export const networkStatusControls = {
  setFundingStatus(world: World, { name, status }: { name: string; status: string }) {
    statusesState(world)[name] = status;
  },
};
