/*
 * Gathers the futures venue into one feature for the sandbox: its answers and routes, two sockets,
 * the situations it can be put in, a control that pauses a contract, and the job that supervises
 * it.
 */
import { defineFeature } from '../../core/feature';
import { accountOf, idleCashOf, openPositionsOf } from './account';
import { futuresAnswers, venueRoutes } from './answers';
import { pauseContract } from './markets';
import { situations } from './situations';
import { serveFutures, serveHealth } from './socket';
import { superviseFutures } from './supervise';

export const futures = defineFeature({
  answers: futuresAnswers,
  // The venue has a host of its own, which the development backend plays as well.
  routes: (server, world) => {
    for (const add of venueRoutes) add(server, world);
  },
  sockets: { '/ws/v1': serveFutures, '/ws/health': serveHealth },
  situations,
  controls: { pauseFuturesContract: pauseContract },
  jobs: [superviseFutures],
  claims(trader) {
    const account = accountOf(trader);
    const open = openPositionsOf(account);
    // With nothing open the count is 0 and the id undefined; `pending` tells whether cash lies
    // idle, not how much.
    return [
      { type: 'futures', count: open.length, id: open[0]?.symbol },
      // It returns by itself.
      { type: 'pending', count: idleCashOf(account).gt(0) ? 1 : 0 },
    ];
  },
});
