import { openOverTabs, useOncePerCustomer } from '../../../../base/navigation';

import { findUnsettledMove } from './unsettledMoves';

function tellOfUnsettledMove() {
  const strategyId = findUnsettledMove()?.strategyId;
  return !strategyId || openOverTabs('UnsettledMoveSheet', { strategyId });
}

/** Tells a customer, once after a launch or a sign-in, of a move that was not seen to end. */
export function Startup() {
  useOncePerCustomer(tellOfUnsettledMove);
  return null;
}
