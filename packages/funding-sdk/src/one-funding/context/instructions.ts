/*
 * Remembers on the device which instructions were acknowledged, in one stored record for each
 * kind, under ids built from the current selections.
 */
import type { FundingSDKPublicState } from '../../core/types';
import type { FundingSDKLocalStorage } from './FundingSDKLocalStorage';

export type InstructionsKind = 'methodInstructions' | 'networkInstructions';

/**
 * A network's instructions fall back to the method where no network is set: mode M, asset A and
 * method X then give "M/A/X" for both kinds.
 */
const getInstructionsId = (
  { mode, asset, network, method }: FundingSDKPublicState,
  kind: InstructionsKind,
) => [mode, asset, kind === 'networkInstructions' ? (network ?? method) : method].join('/');

export const isInstructionsAcknowledged = (
  state: FundingSDKPublicState,
  storage: FundingSDKLocalStorage,
  kind: InstructionsKind,
): boolean => storage.getItem(kind)?.[getInstructionsId(state, kind)] === true;

/** From now on, the flow of this method or network passes over its instructions. */
export const acknowledgeInstructions = (
  state: FundingSDKPublicState,
  storage: FundingSDKLocalStorage,
  kind: InstructionsKind,
): void =>
  storage.setItem(kind, { ...storage.getItem(kind), [getInstructionsId(state, kind)]: true });
