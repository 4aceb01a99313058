/*
 * Issues Lightning payment requests for deposits and keeps each one open until it is taken or
 * expires. The answer checks the amount against the method's bounds, stores the request and
 * returns its encoded text. `takeLightningRequest` later removes the customer's newest live
 * request from the same list and hands it to its caller.
 */
import { randomBytes } from 'node:crypto';
import { encodeDepositRequest } from '@frontend/zweb-internal-handlers';
import { bech32 } from '@scure/base';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { requireMethod } from './catalogue';
import { NETWORKS } from './catalogue/networks';
import type { Caller } from './situations';

const LIFETIME_SECONDS = 3600;
const TAGS = { paymentHash: 1, expiry: 6, description: 13, paymentSecret: 16 };
const SIGNATURE_BYTES = 65;

/** Big-endian, in words of five bits. */
const toWords = (value: number, length: number) =>
  Array.from({ length }, (_, index) => Math.floor(value / 32 ** (length - 1 - index)) % 32);

/**
 * A field is its tag, its length in two words, then its data. For example, 32 bytes take 52 words,
 * so the length is written 1, 20; the expiry of 3600 becomes 3, 16, 16.
 */
const tagged = (tag: number, words: number[]) => [tag, ...toWords(words.length, 2), ...words];

/** Well formed, but signed by no node: no real wallet would pay it. */
export function encodeLightningRequest(bitcoin: Decimal, createdAtMs: number): string {
  // The time comes first, in whole seconds, and the signature last, here 65 zero bytes.
  const words = [
    ...toWords(Math.floor(createdAtMs / 1000), 7),
    ...tagged(TAGS.paymentHash, bech32.toWords(randomBytes(32))),
    ...tagged(TAGS.paymentSecret, bech32.toWords(randomBytes(32))),
    ...tagged(TAGS.description, bech32.toWords(Buffer.from('Deposit'))),
    ...tagged(TAGS.expiry, toWords(LIFETIME_SECONDS, 3)),
    ...bech32.toWords(new Uint8Array(SIGNATURE_BYTES)),
  ];
  // The amount is in billionths of a bitcoin: 0.001 becomes `1000000n`. Passing `false` lifts
  // bech32's limit of 90 characters, which this text exceeds.
  return bech32.encode(`lnbc${bitcoin.mul(1e9).toFixed()}n`, words, false);
}

interface OpenRequest {
  accountId: string;
  amount: Decimal;
  expiresAt: number;
}

const requestsState = worldState((): OpenRequest[] => []);

/** The customer's newest request that can still be paid. It can be paid once. */
export function takeLightningRequest({ world, customer }: Caller): OpenRequest {
  const requests = requestsState(world);
  const index = requests.findLastIndex(
    ({ accountId, expiresAt }) => accountId === customer.accountId && expiresAt > world.now(),
  );
  // A missing index must not reach `splice`, where -1 would remove the last request, perhaps
  // another customer's.
  const [request] = index < 0 ? [] : requests.splice(index, 1);
  if (!request) throw new Refusal('No open request');
  return request;
}

export const lightningRequestAnswers = [
  answer(encodeDepositRequest, (call) => {
    const { world, customer, body } = call;
    const { network, minimum, maximum = Infinity } = requireMethod(call, 'deposit', body ?? {});
    if (network !== NETWORKS.lightning) throw new Refusal('Invalid arguments', { field: 'method' });
    const text = String(body?.amount);
    // Signs, exponents and more than eight decimals are refused, as is a missing amount, which
    // arrives here as the text `undefined`.
    const amount = /^\d+(\.\d{1,8})?$/.test(text) ? new Decimal(text) : undefined;
    if (!amount || amount.lt(minimum) || amount.gt(maximum)) {
      throw new Refusal('Invalid arguments', { field: 'amount' });
    }
    const expiresAt = world.now() + LIFETIME_SECONDS * 1000;
    requestsState(world).push({ accountId: customer.accountId, amount, expiresAt });
    return { deposit_request: encodeLightningRequest(amount, world.now()) };
  }),
];
