import type { SecondFactorProof, TwoFactorConfiguration } from '@frontend/zweb-internal-handlers';
import { TOTP } from 'otpauth';
import type { Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Customer, SecondFactor, Slot } from '../../seeds/customers';
import { checkAssertion } from './passkeys';

export interface Holder {
  world: World;
  customer: Customer;
}

export const CODE_PERIOD_S = 30;
/** A phone's clock may be off by a period. */
const ACCEPTED_PERIODS = 1;
/** A code of the last minutes is told apart from a wrong one. */
const RECOGNISED_PERIODS = 10;
const MAX_FAILURES = 5;
const FAILURE_WINDOW_MS = 5 * 60 * 1000;
/** A security key types its twelve-letter id, then 32 letters that never repeat. */
const SECURITY_KEY_OTP = /^([b-lnrt-v]{12})[b-lnrt-v]{32}$/;

export const factorsIn = ({ secondFactors }: Customer, wanted: Slot) =>
  secondFactors.filter(({ slot }) => slot === wanted);

export const toConfigurations = (factors: SecondFactor[]): TwoFactorConfiguration[] =>
  factors.map(({ id, type, slot, name, description }, place) => ({
    id,
    type,
    primary: place === 0 && slot !== 'secret',
    name,
    description,
  }));

export const slotsOf = (customer: Customer) => ({
  main: toConfigurations(factorsIn(customer, 'main')),
  secret: toConfigurations(factorsIn(customer, 'secret')),
  funds: toConfigurations(factorsIn(customer, 'funds')),
  trade: toConfigurations(factorsIn(customer, 'trade')),
});

const failuresState = worldState(() => new Map<string, number[]>());

/** Six digits are soon guessed, so a few failures end all attempts for a while. */
export function limitGuesses({ world, customer }: Holder, check: () => string | undefined): void {
  const failures = failuresState(world);
  const since = world.now() - FAILURE_WINDOW_MS;
  const recent = (failures.get(customer.accountId) ?? []).filter((time) => time > since);
  if (recent.length >= MAX_FAILURES) throw new Refusal('Too many requests', { status: 429 });
  const problem = check();
  if (!problem) return;
  failures.set(customer.accountId, [...recent, world.now()]);
  throw new Refusal(problem);
}

const INVALID = 'Invalid two-factor code';
const USED = 'Used two-factor code';

function spendTimeCode({ world, customer }: Holder, factor: SecondFactor, token: string) {
  if (token === customer.demoCode) return undefined;
  const timing = { period: CODE_PERIOD_S, timestamp: world.now() };
  const generator = new TOTP({ secret: factor.secret, period: CODE_PERIOD_S });
  const drift = generator.validate({ token, ...timing, window: RECOGNISED_PERIODS });
  if (drift === null || drift > ACCEPTED_PERIODS) return INVALID;
  if (drift < -ACCEPTED_PERIODS) return 'Expired two-factor code';
  const counter = TOTP.counter(timing) + drift;
  if (counter <= (factor.counter ?? 0)) return USED;
  factor.counter = counter;
  return undefined;
}

function spendSecurityKeyCode(factor: SecondFactor, code: string) {
  if (SECURITY_KEY_OTP.exec(code)?.[1] !== factor.secret) return INVALID;
  if (factor.usedCodes?.includes(code)) return USED;
  factor.usedCodes = [...(factor.usedCodes ?? []), code];
  return undefined;
}

/** Accepts what was typed for a method, or refuses it. A one-time code is spent by this. */
export function checkCode(holder: Holder, factor: SecondFactor | undefined, code: unknown): void {
  limitGuesses(holder, () => {
    if (typeof code !== 'string') return INVALID;
    if (factor?.type === 'google_auth_totp') return spendTimeCode(holder, factor, code);
    if (factor?.type === 'yubikey') return spendSecurityKeyCode(factor, code);
    return factor?.type === 'password' && code === factor.secret ? undefined : INVALID;
  });
}

/** Checks the proof of one of `factors`, passkeys among them. Gives the one that vouched. */
export async function checkProof(
  call: Call & Holder,
  factors: SecondFactor[],
  { otp, otp_id }: Partial<SecondFactorProof>,
): Promise<SecondFactor | undefined> {
  const factor = factors.find(({ id }) => id === otp_id);
  if (factor?.type === 'webauthn') return checkAssertion(call, factors, otp);
  checkCode(call, factor, otp);
  return factor;
}

/** For a route that the funding or the trading code guards. It passes where the slot is empty. */
export function requireSlotCode(
  holder: Holder,
  slot: 'funds' | 'trade',
  { otp, otp_id }: { otp?: unknown; otp_id?: unknown } = {},
): void {
  const factors = factorsIn(holder.customer, slot);
  if (factors.length === 0) return;
  if (!otp) throw new Refusal('Two-factor required', { status: 403, field: 'otp' });
  checkCode(holder, otp_id ? factors.find(({ id }) => id === otp_id) : factors[0], otp);
}
