/*
 * Checks how `toWalletsMap` names accounts and settles two of one type.
 */
import { toWalletsMap } from './useWalletsMap';

test('accounts get the name of their app, and the later of a type stands for it', () => {
  const { byId, byType } = toWalletsMap([
    { account_id: 'a', type: 'main' },
    { account_id: 'b', type: 'pay', name: 'Travel' },
    { account_id: 'c', type: 'pay' },
    { account_id: 'd', type: 'vault' },
  ]);
  const names = Object.values(byId).map((entry) => entry?.normalizedName);
  // An account's own name wins over its app's; `vault` has neither and gets an empty name.
  expect(names).toEqual(['Vorlan', 'Travel', 'Bixo', '']);
  expect(byType.pay?.account_id).toBe('c');
});
