/*
 * Maps the names used in the rewards code to gate keys, so that callers pass a checked name and a
 * misspelt one fails to compile.
 */
import { type GateDefinition, useGate } from '@frontend/statsig';

/** The gates of the rewards screens. */
export const gatesDefinitions = {
  enableLoyalty: { kind: 'gate', key: 'enable_loyalty' },
  enableLoyaltyLeaderboard: { kind: 'gate', key: 'loyalty_leaderboard' },
  enableRevShareWeb: { kind: 'gate', key: 'revshare_web' },
} as const satisfies Record<string, GateDefinition>;

export const useRewardsGate = (name: keyof typeof gatesDefinitions) =>
  useGate(gatesDefinitions[name]);

export const useIsLoyaltyEnabled = (): boolean => useRewardsGate('enableLoyalty').value;
