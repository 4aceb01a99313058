import { addressManagement } from './addressManagement';
import { blik } from './blik';
import { cardPay } from './cardPay';
import { cryptoDeposit } from './cryptoDeposit';
import { etana } from './etana';
import { fiatDeposit } from './fiatDeposit';
import { frame } from './frame';
import { ideal } from './ideal';
import { interac } from './interac';
import { ivy } from './ivy';
import { latamDeposits, latamWithdrawals } from './latam';
import { moneyGram } from './moneyGram';
import { payPal } from './payPal';
import { plaidEU } from './plaidEU';
import { plaidUS } from './plaidUS';
import { selection } from './selection';
import { travelRule } from './travelRule';
import type { Road } from './types';
import { walletPay } from './walletPay';
import { withdrawal } from './withdrawal';

/** A list item goes to the first road that takes it. */
export const ROADS: readonly Road[] = [
  frame,
  selection,

  latamDeposits,
  latamWithdrawals,
  payPal,
  cardPay,
  walletPay,
  ideal,
  ivy,
  blik,
  cryptoDeposit,
  fiatDeposit,
  etana,

  withdrawal,
  moneyGram,
  addressManagement,
  travelRule,

  plaidUS,
  plaidEU,
  interac,
];
