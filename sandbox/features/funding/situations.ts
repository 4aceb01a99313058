/*
 * Names the special conditions a customer can be put in, each with a description of its effect.
 * The features ask isIn where such a condition changes their answer.
 */
import type { CustomerCall } from '../../core/answer';
import { defineSituations } from '../../core/situations';

/**
 * Leaves out the request, so code that runs later or outside a call can pass one too.
 */
export type Caller = Pick<CustomerCall, 'world' | 'customer'>;

export const { situations, isIn } = defineSituations({
  lowFundingLimits: 'May move only $1,000 a day and $5,000 a month, in either direction.',
  withdrawalHolds: 'Has two recent card deposits, whose value may not leave the account yet.',
  failingDeposits: 'Has each deposit by open banking fail after it was accepted.',
  failingWithdrawals: 'Has each withdrawal fail after it was accepted.',
  travelRule: 'Has to verify a wallet before a larger withdrawal, as customers in Europe do.',
  foreignBankAccount: 'Has linked a bank account that is in somebody else’s name.',
  etanaRefusal: 'Is turned away by Etana’s risk assessment.',
  expiringAddresses: 'Gets deposit addresses that are valid for 30 days only.',
  addressStepUp: 'Has to give a second factor to add a withdrawal address.',
  organizationMember: 'Belongs to an organization, and may start a withdrawal but not approve it.',
});
