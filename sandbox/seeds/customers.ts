import type { IdentityProviderLink } from '@frontend/zweb-internal-handlers';
import type { WebAuthnCredential } from '@simplewebauthn/server';
import { Refusal } from '../core/refusal';
import { type World, worldState } from '../core/world';

/** The demo customers' password, printed when the backend starts. */
export const DEMO_PASSWORD = 'correct-horse-battery';

/** Of the customer who signs in with Apple alone. */
export const APPLE_RELAY_ADDRESS = 'demo@privaterelay.appleid.com';

export const DEMO_CODE = '123456';
export const DEMO_AUTHENTICATOR_SECRET = 'KZHVETCBJYQEIRKNJ4QFGRKDKJCVIIJB';

/** Sign-in, master key, funding and trading. */
export type Slot = 'main' | 'secret' | 'funds' | 'trade';

export interface SecondFactor {
  id: string;
  slot: Slot;
  type: 'google_auth_totp' | 'yubikey' | 'password' | 'webauthn';
  name?: string;
  description?: string;
  /** An authenticator's key, a security key's id, or the password itself. */
  secret: string;
  /** The period of an authenticator's last accepted code. */
  counter?: number;
  /** Of a security key. */
  usedCodes?: string[];
  passkey?: WebAuthnCredential;
  /** A passkey that was added on a trusted device can vouch for another. */
  canVouch?: boolean;
}

export interface Identity extends Required<IdentityProviderLink> {
  /** The provider's id of the person, which outlasts a change of their address. */
  subject: string;
}

export interface Customer {
  accountId: string;
  email: string;
  username: string;
  legalName?: { first_name: string; middle_name?: string; last_name: string };
  taxId?: string;
  /** Empty until a new customer has named it. */
  country: string;
  province?: string;
  city: string;
  postalCode: string;
  currency: string;
  /** An account that was opened through an identity provider may have none. */
  password?: string;
  identityProviders?: Identity[];
  secondFactors: readonly SecondFactor[];
  /** Each of the customer's authenticators takes it, beside its real codes. */
  demoCode?: string;
  hasApprovedDevice: boolean;
  /** Credit-line customers have no transaction history. */
  hasCreditLine: boolean;
  /** Has signed up, and starts out with their identity still to be verified. */
  needsVerification?: boolean;
  /** Nobody signs in to it any more; its address stays taken. */
  isClosed?: boolean;
  /** In seconds since the epoch. */
  createdTime: number;
}

const base = {
  country: 'US',
  province: 'Wyoming',
  city: 'Cheyenne',
  postalCode: '82001',
  currency: 'USD',
  password: DEMO_PASSWORD,
  secondFactors: [],
  hasApprovedDevice: true,
  hasCreditLine: false,
  createdTime: 1_609_459_200,
};

/** They hold dollars, and move the currency of their country. */
const inLatinAmerica = { ...base, province: undefined };

const createCustomers = (): Customer[] => [
  {
    ...base,
    accountId: 'AA11 DEMO N84G 0001',
    email: 'demo@vorlan.test',
    username: 'demo',
    legalName: { first_name: 'Dana', last_name: 'Marsh' },
    demoCode: DEMO_CODE,
  },
  {
    ...base,
    accountId: 'AA22 TOTP N84G 0002',
    email: 'totp@vorlan.test',
    username: 'totp',
    country: 'DE',
    province: undefined,
    city: 'Leipzig',
    postalCode: '04109',
    currency: 'EUR',
    secondFactors: [
      { id: 'totp-app', slot: 'main', type: 'google_auth_totp', secret: DEMO_AUTHENTICATOR_SECRET },
      { id: 'master-key', slot: 'secret', type: 'password', secret: 'open-sesame' },
    ],
    demoCode: DEMO_CODE,
  },
  {
    ...base,
    accountId: 'AA33 DEVI N84G 0003',
    email: 'device@vorlan.test',
    username: 'device',
    country: 'GB',
    province: undefined,
    city: 'Leeds',
    postalCode: 'LS1 4AP',
    currency: 'GBP',
    hasApprovedDevice: false,
  },
  {
    ...base,
    accountId: 'AA13 YENS N84G 0013',
    email: 'yen@vorlan.test',
    username: 'yen',
    country: 'JP',
    province: undefined,
    city: 'Sendai',
    postalCode: '980-0811',
    currency: 'JPY',
  },
  {
    ...base,
    accountId: 'AA31 DUTC N84G 0031',
    email: 'dutch@vorlan.test',
    username: 'dutch',
    legalName: { first_name: 'Sanne', last_name: 'Visser' },
    country: 'NL',
    province: undefined,
    city: 'Utrecht',
    postalCode: '3511 AB',
    currency: 'EUR',
  },
  {
    ...base,
    accountId: 'AA45 BORR N84G 0045',
    email: 'borrower@vorlan.test',
    username: 'borrower',
  },
  {
    ...inLatinAmerica,
    accountId: 'AA32 BRAZ N84G 0032',
    email: 'brazilian@vorlan.test',
    username: 'brazilian',
    legalName: { first_name: 'Rafael', last_name: 'Moreira' },
    taxId: '111.444.777-35',
    country: 'BR',
    city: 'Curitiba',
    postalCode: '80010-000',
  },
  {
    ...inLatinAmerica,
    accountId: 'AA33 MEXI N84G 0033',
    email: 'mexican@vorlan.test',
    username: 'mexican',
    legalName: { first_name: 'Elena', last_name: 'Gómez' },
    taxId: 'GODE561231GR8',
    country: 'MX',
    city: 'Mérida',
    postalCode: '97000',
  },
  {
    ...inLatinAmerica,
    accountId: 'AA34 ARGE N84G 0034',
    email: 'argentinian@vorlan.test',
    username: 'argentinian',
    legalName: { first_name: 'Julieta', last_name: 'Ferreyra' },
    taxId: '20-12345678-6',
    country: 'AR',
    city: 'Rosario',
    postalCode: 'S2000',
  },
  {
    ...inLatinAmerica,
    accountId: 'AA35 COLO N84G 0035',
    email: 'colombian@vorlan.test',
    username: 'colombian',
    legalName: { first_name: 'Andrés', last_name: 'Quintero' },
    country: 'CO',
    city: 'Manizales',
    postalCode: '170001',
  },
  {
    ...base,
    accountId: 'AA36 POLI N84G 0036',
    email: 'polish@vorlan.test',
    username: 'polish',
    legalName: { first_name: 'Kasia', last_name: 'Wrona' },
    country: 'PL',
    province: undefined,
    city: 'Gdynia',
    postalCode: '81-300',
    currency: 'EUR',
  },
  {
    ...base,
    accountId: 'AA46 PERP N84G 0046',
    email: 'trader@vorlan.test',
    username: 'trader',
    legalName: { first_name: 'Noor', last_name: 'Haddad' },
  },
  {
    ...base,
    accountId: 'AA47 SHAR N84G 0047',
    email: 'inviter@vorlan.test',
    username: 'inviter',
    legalName: { first_name: 'Iris', last_name: 'Falk' },
  },
  {
    ...base,
    accountId: 'AA48 LUCK N84G 0048',
    email: 'lucky@vorlan.test',
    username: 'lucky',
    legalName: { first_name: 'Theo', last_name: 'Brandt' },
  },
  {
    ...base,
    accountId: 'AA49 COLL N84G 0049',
    email: 'collector@vorlan.test',
    username: 'collector',
    legalName: { first_name: 'Maya', last_name: 'Lindqvist' },
  },
  { ...base, accountId: 'AA44 EMPT N84G 0004', email: 'empty@vorlan.test', username: 'empty' },
  {
    ...base,
    accountId: 'AA55 CRED N84G 0005',
    email: 'credit@vorlan.test',
    username: 'credit',
    hasCreditLine: true,
  },
  { ...base, accountId: 'AA12 WAIT N84G 0012', email: 'waiting@vorlan.test', username: 'waiting' },
  { ...base, accountId: 'AA66 HIST N84G 0006', email: 'history@vorlan.test', username: 'history' },
  {
    ...base,
    accountId: 'AA14 NEWC N84G 0014',
    email: 'unverified@vorlan.test',
    username: 'unverified',
    needsVerification: true,
  },
  {
    ...base,
    accountId: 'AA21 APPL N84G 0021',
    email: APPLE_RELAY_ADDRESS,
    username: 'apple',
    password: undefined,
    identityProviders: [
      { provider: 'apple', subject: APPLE_RELAY_ADDRESS, email: APPLE_RELAY_ADDRESS },
    ],
  },
  { ...base, accountId: 'AA99 FORM N84G 0009', email: 'former@vorlan.test', username: 'former' },
];

export const customersState = worldState(createCustomers);

/** By which outside services know the customer. */
export const userHashOf = ({ username }: Customer) => `hash-${username}`;

export const findCustomer = (world: World, id: string | undefined) =>
  customersState(world).find(({ accountId }) => accountId === id);

/** The customer's own account comes first, then the one in the sibling pay app. */
export const accountIdsOf = ({ accountId }: Customer) => [accountId, `${accountId} PAY`];

/** Prop accounts are named after the customer's own, and hold none of the customer's money. */
export const ownsAccount = (customer: Customer, id: string) =>
  accountIdsOf(customer).includes(id) || id.startsWith(`${customer.accountId} PROP `);

/** The customer whom a control names. */
export function requireCustomer(world: World, email: string): Customer {
  const customer = customersState(world).find((each) => each.email === email);
  if (!customer) throw new Refusal('Unknown customer', { status: 404 });
  return customer;
}
