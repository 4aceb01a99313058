import { createHash } from 'node:crypto';
import type { BrowserContext } from '@playwright/test';
import type { World } from '../../sandbox/core/world';
import { customersState, userHashOf } from '../../sandbox/seeds/customers';

function markAsSeen(owners: string[]): void {
  if (window !== top || location.protocol !== 'http:') return;
  for (const owner of owners) {
    localStorage[`persistent\\btc_vault_upsell_shown@${owner}`] ??= 'true';
  }
  localStorage['persistent\\FUTURES_FTUE_SEEN'] ??= 'true';
  localStorage['persistent\\trade-ai-spotlight-dismissed'] ??= 'true';
  localStorage['persistent\\persist:app'] ??= JSON.stringify({
    hasSeenIposIntroPanel: 'true',
    _persist: '{"version":7,"rehydrated":true}',
  });
}

/** By which the app keeps what it stores for each of the demo customers. */
const listOwners = (world: World) =>
  customersState(world).map((customer) =>
    createHash('sha256').update(userHashOf(customer)).digest('hex'),
  );

/** Their sheets would lie over the first portfolio or contract that a page opens. */
export const skipIntroductions = (context: BrowserContext, world: World) =>
  context.addInitScript(markAsSeen, listOwners(world));
