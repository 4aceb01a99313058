/*
 * Keeps, for each account, the assets it wants left out of its bundles. A write replaces the whole
 * list, and a visitor or an account without a list reads an empty one.
 */
import { getUserAssetBlacklist, setUserAssetBlacklist } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asTexts } from '../../core/input';
import { type World, worldState } from '../../core/world';
import { requireAsset } from '../market/prices';

const blacklistsState = worldState(() => new Map<string, string[]>());

export const blacklistOf = (world: World, accountId: string | undefined): readonly string[] =>
  (accountId && blacklistsState(world).get(accountId)) || [];

export const blacklistAnswers = [
  answer(getUserAssetBlacklist, ({ world, customer }) => ({
    assets: [...blacklistOf(world, customer.accountId)],
  })),
  answer(setUserAssetBlacklist, ({ world, customer, body }) => {
    const assets = asTexts(body.assets).map((code) => requireAsset(code).asset);
    // The codes are resolved first, then repeats are dropped: DOGE sent twice is stored once.
    blacklistsState(world).set(customer.accountId, [...new Set(assets)]);
    return {};
  }),
];
