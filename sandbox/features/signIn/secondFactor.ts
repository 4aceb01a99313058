import {
  getTwoFactorConfigurations,
  listTwoFactorConfigurations,
  type TwoFactorConfiguration,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { Customer } from '../../seeds/customers';

interface Proof {
  otp?: string;
  otp_id?: string;
}

const MASTER_KEY: TwoFactorConfiguration = { type: 'password', id: 'master-key', primary: false };

export const slotsOf = ({ signInMfa, masterKey }: Customer) => ({
  main: signInMfa,
  secret: masterKey ? [MASTER_KEY] : [],
  funds: [],
});

export const isMasterKeyOf = ({ masterKey }: Customer, proof: Proof | undefined) =>
  masterKey !== undefined && proof?.otp_id === MASTER_KEY.id && proof.otp === masterKey;

export function checkSecondFactor(customer: Customer, proof: Proof | undefined): void {
  const { main, secret } = slotsOf(customer);
  if (main.length === 0) return;
  if (!proof) {
    throw new Refusal('Two-factor required', {
      result: { tfa_options: { main: { options: main }, secret: { options: secret } } },
    });
  }
  const isCode = main.some(({ id }) => id === proof.otp_id) && proof.otp === customer.otp;
  if (!isCode && !isMasterKeyOf(customer, proof)) throw new Refusal('Invalid two-factor code');
}

export const secondFactorAnswers = [
  answer(listTwoFactorConfigurations, ({ customer }) => slotsOf(customer)),
  answer(getTwoFactorConfigurations, ({ customer, path }) => ({
    options: findIn(slotsOf(customer), path.id) ?? [],
  })),
];
