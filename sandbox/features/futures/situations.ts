/*
 * Declares the conditions that futures code asks about by name, each with a sentence on its
 * effect. Those that hold for everybody, such as futuresOffline, are asked of the world with
 * isAnybodyIn; futuresSessionEnded is asked of one customer with isIn.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn, isAnybodyIn } = defineSituations({
  futuresRestricted: 'May not use futures at all.',
  futuresCloseOnly: 'May close futures positions, and open none.',
  futuresContractsLeft: 'Is no longer offered the futures contracts that they have traded.',
  futuresMaintenance: 'The futures service is down for maintenance, for everybody.',
  futuresOffline: 'The futures service is offline, for everybody.',
  futuresDegraded: 'The futures service is slow, for everybody.',
  futuresPostOnly: 'Futures markets take no order that would trade at once, for everybody.',
  futuresSessionEnded: 'Each futures session ends as soon as it is used.',
  thinFuturesBook: 'Little is on offer in the futures order books.',
  unifiedFuturesBalance: 'The whole balance backs futures, and so no loan.',
});
