import { worldState } from '../core/world';

/** The demo customers' password, printed when the backend starts. */
export const DEMO_PASSWORD = 'correct-horse-battery';

export interface MfaOption {
  type: string;
  id: string;
  primary: boolean;
}

export interface Customer {
  accountId: string;
  email: string;
  username: string;
  firstName: string;
  country: string;
  password: string;
  /** Methods asked for at sign-in; empty for customers without a second factor. */
  signInMfa: MfaOption[];
  otp?: string;
  hasApprovedDevice: boolean;
  createdTime: number;
}

const base = {
  country: 'US',
  password: DEMO_PASSWORD,
  signInMfa: [],
  hasApprovedDevice: true,
  createdTime: 1_609_459_200,
};

const createCustomers = (): Customer[] => [
  {
    ...base,
    accountId: 'AA11 DEMO N84G 0001',
    email: 'demo@vorlan.test',
    username: 'demo',
    firstName: 'Dana',
  },
  {
    ...base,
    accountId: 'AA22 TOTP N84G 0002',
    email: 'totp@vorlan.test',
    username: 'totp',
    firstName: 'Tomas',
    country: 'DE',
    signInMfa: [{ type: 'google_auth_totp', id: 'totp-app', primary: true }],
    otp: '123456',
  },
  {
    ...base,
    accountId: 'AA33 DEVI N84G 0003',
    email: 'device@vorlan.test',
    username: 'device',
    firstName: 'Devi',
    country: 'GB',
    hasApprovedDevice: false,
  },
];

export const customersState = worldState(createCustomers);
