import { getUserAssetBlacklist, setUserAssetBlacklist } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asTexts } from '../../core/input';
import { worldState } from '../../core/world';
import { requireAsset } from '../market/prices';

const blacklistsOf = worldState(() => new Map<string, string[]>());

export const blacklistAnswers = [
  answer(getUserAssetBlacklist, ({ world, customer }) => ({
    assets: blacklistsOf(world).get(customer.accountId) ?? [],
  })),
  answer(setUserAssetBlacklist, ({ world, customer, body }) => {
    const assets = asTexts(body.assets).map((code) => requireAsset(code).asset);
    blacklistsOf(world).set(customer.accountId, [...new Set(assets)]);
    return {};
  }),
];
