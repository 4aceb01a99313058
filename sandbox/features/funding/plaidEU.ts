/*
 * Takes deposits by open banking in two steps. Creating a consent checks method, scheme, bank and
 * amount, and stores the terms under a random purpose that its link token carries. Executing the
 * payment turns the public token back into that purpose, finds the consent and books the deposit
 * from the stored terms, not from the body. SEPA deposits settle later on the world's clock, the
 * others at once.
 */
import { METHOD_TABLE, PLAID_EU_DEPOSIT_CUSTOM_CONFIG } from '@frontend/funding-sdk/constants';
import * as api from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { worldState } from '../../core/world';
import { linkTokenFor, purposeProvenBy } from '../plaid/links';
import { requireSlotCode } from '../security/secondFactors';
import { CONFIRMED_AFTER_MS } from './arrivals';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { bookDeposit, findEarlierDeposit, requireDepositAmount } from './depositOrders';
import { isIn } from './situations';
import { settleEntry } from './traces';

const BANKS: Record<string, string[]> = {
  EUR: [
    'Alpenbank',
    'Banque du Littoral',
    'Hanse Direkt - Personal',
    'Hanse Direkt - Business',
    'Polder Bank',
    'Rheintal Sparbank',
  ],
  GBP: ['Albion Bank', 'Cairn Building Society', 'Pennine Bank', 'Thames & Vale'],
};

/**
 * The id is made from the name, so "Hanse Direkt - Personal" becomes ins_hanse_direkt_personal. An
 * asset without banks gives an empty list, and no institution then passes for it.
 */
const institutionsOf = (asset: unknown): api.PlaidInstitution[] =>
  (BANKS[String(asset)] ?? []).map((name) => ({
    institution_id: `ins_${name.toLowerCase().replace(/\W+/g, '_')}`,
    name,
  }));

interface Consent {
  method: FundingMethod;
  amount: string;
  scheme: string;
  requestId: string;
}

/** By the purpose of its link token. */
const consentsState = worldState(() => new Map<string | undefined, Consent>());

export const plaidEUAnswers = [
  answer(api.listPlaidInstitutions, ({ query }) => institutionsOf(query.asset)),

  answer(api.createPlaidPaymentConsent, (call) => {
    const { asset, amount, scheme, institution_id, request_id } = call.body;
    const method = requireMethod(call, 'deposit', call.body);
    const schemes = Object.entries(PLAID_EU_DEPOSIT_CUSTOM_CONFIG[asset] ?? {});
    // Searching the entries finds only the config's own keys, never an inherited one such as
    // "constructor".
    const terms = schemes.find(([name]) => name === scheme)?.[1];
    if (!terms || !METHOD_TABLE.PlaidEUDeposit.names.includes(method.name))
      throw new Refusal('Invalid arguments', { field: 'scheme' });
    if (!institutionsOf(asset).some((each) => each.institution_id === institution_id))
      throw new Refusal('Invalid arguments', { field: 'institution_id' });
    // A deposit of exactly the maximum passes, and a scheme without a maximum has no cap here.
    if (requireDepositAmount(call, method, amount).gt(terms.maximum ?? Infinity))
      throw new Refusal('Deposit limit exceeded');
    const purpose = `payment ${newSecret(6)}`;
    // With no request id the purpose serves as one, so executing the same consent twice still
    // finds the first deposit.
    consentsState(call.world).set(purpose, {
      method,
      amount,
      scheme,
      requestId: request_id || purpose,
    });
    return { link_token: linkTokenFor(call, purpose) };
  }),

  answer(api.executePlaidPayment, (call) => {
    const { world, body } = call;
    const consent = consentsState(world).get(purposeProvenBy(call, body.public_token));
    if (!consent) throw new Refusal('Invalid arguments', { field: 'public_token' });
    const { method, scheme, requestId } = consent;
    // Comes before the amount and the second factor, so a retry gets its deposit back without
    // passing them again.
    const earlier = findEarlierDeposit(call, requestId);
    if (earlier) return earlier;
    // Checked anew, since other deposits may have been made after the consent.
    const amount = requireDepositAmount(call, method, consent.amount);
    requireSlotCode(call, 'funds', body);
    if (scheme !== 'SEPA')
      return bookDeposit(call, method, amount, { status: 'successful', requestId });
    const deposit = bookDeposit(call, method, amount, { status: 'in_progress', requestId });
    // The situation is read when the time is up, not when the deposit is booked.
    later(world, CONFIRMED_AFTER_MS, () =>
      settleEntry(
        call,
        deposit.id,
        isIn(call, 'failingDeposits')
          ? { status: 'failed', reason: 'returned' }
          : { status: 'successful' },
      ),
    );
    return deposit;
  }),
];
