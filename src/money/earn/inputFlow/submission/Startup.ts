import { openOverTabs } from '../../../../base/navigation';
import { useOncePerCustomer } from '../../../../tabs/home/startup/useOncePerCustomer';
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
