/*
 * Decides whether a customer's device counts as trusted, and runs the three ways to make it so: a
 * passkey that can vouch, an identity inquiry or a manual review. Each way adds a process to a
 * list held in the world, and one completed process is enough. A passkey completes its process at
 * once, while the other two pass through a review that ends later on the world's clock. Situations
 * set for the customer steer where they start and how a review ends.
 */
import {
  beginDeviceTrust,
  checkDeviceTrust,
  createDeviceTrustProcess,
  type DeviceTrustOption,
  type DeviceTrustProcess,
  listDeviceTrustProcesses,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { later } from '../../core/clock';
import { sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { openInquiry } from '../identityService/inquiries';
import { checkAssertion, requestAssertion } from './passkeys';

type Caller = Pick<CustomerCall, 'world' | 'customer'>;

export const { situations: deviceTrustSituations, isIn } = defineSituations({
  untrustedDevice: 'The device has yet to gain trust, as that of device@vorlan.test has.',
  corporateAccount: 'The account is a company’s, with two beneficial owners.',
  deviceReviewFails: 'A review of the device ends in a refusal.',
});

export const isCorporate = (caller: Caller) => isIn(caller, 'corporateAccount');

const IDENTITY_REVIEW_MS = 2000;
const MANUAL_REVIEW_MS = 60 * 60 * 1000;

const OWNERS = [
  { id: 'ubo-1', name: 'Maren Holt' },
  { id: 'ubo-2', name: 'Idris Okafor' },
];

/** Each demo customer has one device. */
export const deviceIdOf = ({ username }: Customer) => `device-${username}`;

const processesState = worldState((): DeviceTrustProcess[] => []);

const processesOf = ({ world, customer }: Caller) =>
  processesState(world).filter(({ device_id }) => device_id === deviceIdOf(customer));

/**
 * Trust is the default. The user named 'device' and customers in the untrustedDevice situation
 * start without it, and a completed process of whatever type makes up for that.
 */
export const isDeviceTrusted = (caller: Caller) =>
  (caller.customer.username !== 'device' && !isIn(caller, 'untrustedDevice')) ||
  processesOf(caller).some(({ status }) => status === 'completed');

/** For what only a trusted device may do. */
export function requireTrustedDevice(caller: Caller): void {
  if (!isDeviceTrusted(caller)) throw new Refusal('Trusted device required', { status: 403 });
}

/**
 * The object returned is the one in the list, so a later write to its status shows in every
 * listing without another lookup.
 */
function addProcess(
  { world, customer }: Caller,
  type: string,
  status: DeviceTrustProcess['status'],
) {
  const process = { device_id: deviceIdOf(customer), process_type: { type }, status };
  processesState(world).push(process);
  return process;
}

/**
 * The process stays 'ready' while it waits. The situation and the mail address are read when the
 * time is up, not at the start, so a change made during the wait still counts.
 */
function review(caller: Caller, process: DeviceTrustProcess, durationMs: number): void {
  process.status = 'ready';
  later(caller.world, durationMs, () => {
    const isRefused = isIn(caller, 'deviceReviewFails');
    process.status = isRefused ? 'failed' : 'completed';
    sendMail(caller.world, {
      to: caller.customer.email,
      subject: isRefused ? 'We couldn’t verify your device' : 'Your device is verified',
      text: 'Our review of your device has ended.',
    });
  });
}

function startIdentityCheck(caller: Caller, ownerId: string | undefined) {
  // Only a company must say which owner the inquiry concerns: 'ubo-1' passes, while 'ubo-3' or
  // nothing is refused before a process is added. For others the value is ignored.
  if (isCorporate(caller) && !OWNERS.some(({ id }) => id === ownerId)) {
    throw new Refusal('Invalid arguments', { field: 'ubo_id' });
  }
  const process = addProcess(caller, 'persona', 'initialized');
  // A passed inquiry does not complete the process yet. It starts a review of two seconds, and
  // trust comes only if that ends well; a failed inquiry ends the process here.
  const inquiryId = openInquiry(caller.world, (verdict) => {
    if (verdict === 'passed') review(caller, process, IDENTITY_REVIEW_MS);
    else process.status = 'failed';
  });
  return { status: process.status, inquiry_id: inquiryId };
}

const vouchersOf = ({ secondFactors }: Customer) =>
  secondFactors.filter(({ canVouch }) => canVouch);

/**
 * Takes two calls. Without an assertion it hands out a challenge and records nothing; with one it
 * checks the signature and adds a process that is already completed. A bad signature throws before
 * the process is added.
 */
async function vouchWithPasskey(call: CustomerCall, assertion: string | undefined) {
  const secondFactors = vouchersOf(call.customer);
  if (assertion === undefined) {
    // The copy narrows the factors, from which requestAssertion takes the credentials it allows,
    // but keeps the account id that will own the challenge.
    const challenge = requestAssertion(call, { ...call.customer, secondFactors });
    return { status: 'initialized' as const, challenge };
  }
  await checkAssertion(call, secondFactors, assertion);
  return { status: addProcess(call, 'tfa', 'completed').status };
}

/** Asking twice, as after a lost answer, opens one review. */
function startManualReview(caller: Caller) {
  // Only a review still under way counts as open, so a customer whose manual review failed can ask
  // for another.
  const isOpen = processesOf(caller).some(
    ({ process_type, status }) => process_type.type === 'manual' && status === 'ready',
  );
  if (!isOpen) review(caller, addProcess(caller, 'manual', 'initialized'), MANUAL_REVIEW_MS);
  return { status: 'ready' as const };
}

/**
 * All three ways are offered whatever the customer has: without a vouching passkey the 'tfa'
 * option comes with an empty list of factors, and an account that is not a company's gets no
 * owners to choose from.
 */
export const deviceTrustAnswers = [
  answer(checkDeviceTrust, isDeviceTrusted),
  answer(beginDeviceTrust, (call): DeviceTrustOption[] => [
    {
      type: 'tfa',
      factors: vouchersOf(call.customer).map(({ id, type, description }) => ({
        id,
        type,
        description,
      })),
    },
    { type: 'persona', ubos: isCorporate(call) ? OWNERS : [] },
    { type: 'manual' },
  ]),
  answer(listDeviceTrustProcesses, (call) => ({
    current_device_id: deviceIdOf(call.customer),
    processes: processesOf(call),
  })),
  answer(createDeviceTrustProcess, (call) => {
    const { body } = call;
    if (body?.type === 'tfa') return vouchWithPasskey(call, body.assertion);
    if (body?.type === 'persona') return startIdentityCheck(call, body.ubo_id);
    if (body?.type === 'manual') return startManualReview(call);
    // An unknown type and a missing body both end here.
    throw new Refusal('Invalid arguments', { field: 'type' });
  }),
];
