import { EVERY_KIND } from './everyKind';
import {
  at,
  cryptoDeposit,
  deposit,
  dividend,
  earnReward,
  every,
  type SeedEvent,
  shares,
  trade,
} from './seedEvents';

/** What each demo customer has done so far; every balance, value and chart follows from it. */
export const ACCOUNT_EVENTS: Record<string, readonly SeedEvent[]> = {
  demo: [
    at(426.2, deposit('USD', '25000')),
    at(425.8, trade('8000', 'USD', 'BTC')),
    at(425.6, trade('5000', 'USD', 'ETH')),
    at(420.4, trade('2000', 'USD', 'SOL')),
    at(410.1, trade('3000', 'USD', 'USDC')),
    at(380.3, { type: 'earn_allocation', spend: { asset: 'ETH', amount: '1.2' } }),
    ...every(30, 390.4, deposit('USD', '1200')),
    ...every(14, 364.5, {
      ...trade('150', 'USD', 'BTC'),
      type: 'recurring_simple_order',
      core: { scheduled_action: { id: 'SA-00001', trigger_type: 'time', interval: 'two_weeks' } },
    }),
    ...every(7, 373.1, earnReward('ETH', '0.0009')),
    at(310.7, shares('1800', 'ALDV')),
    at(290.2, shares('1500', 'QTRA')),
    at(204.6, shares('1000', 'WBRD')),
    // Too little to be traded.
    at(188.4, deposit('ALGO', '4.2071')),
    at(173.9, deposit('XLM', '6.35')),
    at(166.1, deposit('DOGE', '5.8')),
    at(151.3, trade('4', 'SOL', 'USD')),
    at(120.5, dividend('ALDV', '0.76', { asset: 'USD', amount: '6.84' })),
    at(96.8, { type: 'withdrawal', spend: { asset: 'USD', amount: '750' } }),
    at(61.2, cryptoDeposit('BTC', '0.015')),
    at(33.4, { ...trade('400', 'USD', 'XRP'), status: 'failed' }),
    at(21.9, trade('0.25', 'ETH', 'BTC')),
    at(8.6, trade('350', 'USD', 'LINK')),
    at(0.1, { ...deposit('USD', '500'), status: 'in_progress' }),
  ],
  totp: [
    at(250.3, deposit('EUR', '9000')),
    at(249.1, trade('3500', 'EUR', 'BTC')),
    at(240.7, trade('1500', 'EUR', 'ETH')),
    at(118.2, trade('800', 'EUR', 'ADA')),
    at(12.4, deposit('EUR', '600')),
  ],
  device: [at(92.6, deposit('GBP', '1500')), at(92.1, trade('700', 'GBP', 'BTC'))],
  yen: [at(61.4, deposit('JPY', '400000')), at(60.9, trade('150000', 'JPY', 'BTC'))],
  former: [
    at(210.5, deposit('USD', '800')),
    at(44.1, { type: 'withdrawal', spend: { asset: 'USD', amount: '800' } }),
  ],
  waiting: [at(0.2, { ...deposit('USD', '250'), status: 'in_progress' })],
  history: EVERY_KIND,
  credit: [at(180.2, deposit('USD', '40000'))],
};
