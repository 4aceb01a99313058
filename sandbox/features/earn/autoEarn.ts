/*
 * Answers for the list of strategies and for the switches of automatic earning, out of fixed lists
 * and a map of settings for each world. A change is checked against the customer's present
 * settings, merged into them and stored, and sourcesOf reads it back for the answer.
 */
import {
  type AutoEarnSources,
  type EarnStrategy,
  getAutoAllocateStatus,
  listStrategies,
  type RewardType,
  setAutoAllocate,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { BONDED_STRATEGIES } from './allocations';

const flexible = (asset: string, type: RewardType, low: string, high: string): EarnStrategy => ({
  id: `flex-${asset}`,
  asset,
  apr_estimate: { low, high },
  lock_type: { type: 'flex' },
  yield_source: { type },
});

/**
 * The id and the lock type come after the spread, so they replace the flexible ones.
 */
const VAULTS: EarnStrategy[] = [
  {
    ...flexible('USDC', 'defi', '4', '6'),
    id: 'vault-balanced',
    lock_type: { type: 'hybrid', vault_type: 'balanced' },
  },
];

const STRATEGIES = [
  flexible('ETH', 'staking', '2', '3'),
  flexible('SOL', 'staking', '3', '5'),
  flexible('DOT', 'staking', '4', '7'),
  flexible('AAVE', 'staking', '2', '4'),
  flexible('USDG', 'base_rewards', '2', '4'),
];

const settingsState = worldState(() => new Map<string, AutoEarnSources>());

/**
 * A customer who never switched anything has both off. These two keys are also all that a change
 * may name, so defi is refused.
 */
const sourcesOf = ({ world, customer }: CustomerCall): AutoEarnSources =>
  settingsState(world).get(customer.email) ?? { staking: false, base_rewards: false };

export const autoEarnAnswers = [
  answer(listStrategies, ({ query }) => ({
    items: asTexts(query.lock_type).includes('hybrid')
      ? VAULTS
      : [...STRATEGIES, ...BONDED_STRATEGIES],
  })),
  answer(getAutoAllocateStatus, sourcesOf),
  answer(setAutoAllocate, (call) => {
    const sources = sourcesOf(call);
    const isValid = Object.entries(call.body).every(
      ([type, isOn]) => Object.hasOwn(sources, type) && typeof isOn === 'boolean',
    );
    if (!isValid) throw new Refusal('Invalid arguments');
    // Sources that the body doesn't name keep their setting: { staking: true } leaves base_rewards
    // as it was.
    settingsState(call.world).set(call.customer.email, { ...sources, ...call.body });
    return sourcesOf(call);
  }),
];
