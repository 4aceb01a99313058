/*
 * Answers what the app asks about a customer's account: settings, profile, wallet accounts and the
 * declaration that some countries ask for. Settings and profile are put together at each request
 * from the customer and the situations it is in, so a changed situation shows in the next answer.
 * Declarations are the one thing stored here, by account id in the world's state. Which one
 * applies follows from countryOf, both when it is read and when it is made.
 */
import {
  createUserDeclaration,
  getUserDeclaration,
  listWalletAccounts,
  readProfile,
  readSettings,
  type UserDeclaration,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { accountIdsOf, userHashOf } from '../../seeds/customers';
import { findProvince } from '../meta/answers';
import { isCorporate } from '../security/deviceTrust';
import { factorsIn } from '../security/secondFactors';
import { areSettingsLocked } from '../security/settingsLock';
import { standingOf } from '../verification/standing';
import { isIn } from './situations';

const declarationsState = worldState(() => new Map<string, UserDeclaration>());

/** The one declaration that the customer's country asks for. */
const DECLARATIONS: Record<string, keyof UserDeclaration> = {
  US: 'eligible_contract_participant',
  CA: 'permitted_client_canada',
};

type Resident = Pick<CustomerCall, 'world' | 'customer'>;

/**
 * The situation wins over the customer's own country. A customer from "US" who is put into
 * "canadian" is asked for permitted_client_canada instead of eligible_contract_participant.
 */
export const countryOf = (call: Resident) =>
  isIn(call, 'canadian') ? 'CA' : call.customer.country;

/**
 * What is told until the customer declares something: one entry, unset and pending, or an empty
 * record for a country that asks for none.
 */
const undeclared = (call: Resident): UserDeclaration => {
  const name = DECLARATIONS[countryOf(call)];
  return name ? { [name]: { declaration: 'unset', status: 'pending' } } : {};
};

/**
 * In the profile, an empty country turns into undefined, a missing province is left out, and a
 * missing tax id gives an empty list. What standingOf returns is spread in between: a field of the
 * same name would replace those above it and give way to those below.
 */
export const accountAnswers = [
  answer(readSettings, ({ customer, world }) => ({
    account_id: customer.accountId,
    email: customer.email,
    country: countryOf({ customer, world }),
    domain_id: isIn({ customer, world }, 'tarselCustomer')
      ? 'tarsel-de'
      : `vorlan-${countryOf({ customer, world }).toLowerCase()}`,
    is_vip: isIn({ customer, world }, 'vip'),
    vorlan_labs_eligible: true,
    settings_lock: areSettingsLocked({ customer, world }),
    has_password: customer.password !== undefined,
    analytics_cookie: userHashOf(customer),
    account_closure_initiated: isIn({ customer, world }, 'accountClosing'),
    access_flags: {
      tfa_funds_add: factorsIn(customer, 'funds').length > 0,
      tfa_funds_withdraw: factorsIn(customer, 'funds').length > 0,
    },
    account_tags: { user_kyc: { is_corporate: isCorporate({ customer, world }) } },
  })),
  answer(readProfile, ({ customer, world }) => ({
    country: countryOf({ customer, world }) || undefined,
    ...(customer.province && {
      province: {
        name: customer.province,
        id: findProvince(customer.country, customer.province)?.id,
      },
    }),
    legal_name: customer.legalName,
    city: customer.city,
    postal_code: customer.postalCode,
    created_time: customer.createdTime,
    ...standingOf({ world, customer }),
    purpose_of_account: [
      isIn({ world, customer }, 'marginTrader') ? 'margin_trading' : 'investing',
    ],
    tax_id: customer.taxId ? [{ country: customer.country, value: customer.taxId }] : [],
  })),
  answer(listWalletAccounts, ({ customer }) => {
    // The order of the ids counts: the first is the main account, the second the pay account. A
    // missing id becomes an empty text.
    const [main = '', pay = ''] = accountIdsOf(customer);
    return {
      accounts: [
        { account_id: main, type: 'main' },
        { account_id: pay, type: 'pay' },
      ],
    };
  }),
  answer(
    getUserDeclaration,
    ({ world, customer }) =>
      declarationsState(world).get(customer.accountId) ?? undeclared({ world, customer }),
  ),
  answer(createUserDeclaration, ({ world, customer, body }) => {
    // Looked up as in undeclared, so only the declaration of the customer's country is read; other
    // names in the body are ignored.
    const name = DECLARATIONS[countryOf({ world, customer })];
    const declared = name && asRecord(body)[name];
    // Takes both { [name]: "enabled" } and { [name]: { selection: "enabled" } }. A plain text has
    // no selection, since asRecord makes an empty record of it, and so stands for itself.
    const declaration = asRecord(declared).selection ?? declared;
    // A country without a declaration is refused whatever the body says, and the error then names
    // no field.
    if (!name || (declaration !== 'enabled' && declaration !== 'disabled')) {
      throw new Refusal('Invalid arguments', { field: name });
    }
    // Approved at once, and in place of any earlier one: the next read gives this instead of the
    // pending entry.
    declarationsState(world).set(customer.accountId, {
      [name]: { declaration, status: 'approved' },
    });
    return {};
  }),
];
