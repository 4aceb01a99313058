import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';

export interface SignUp {
  password: string;
  code: string;
  expiresAt: number;
  attemptsLeft: number;
}

/** By address. These are no customers yet, so the address is still free for its real owner. */
export const signUpsState = worldState(() => new Map<string, SignUp>());

export const isAwaitingActivation = (world: World, email: unknown, password: unknown): boolean =>
  password !== undefined &&
  signUpsState(world).get(String(email).toLowerCase())?.password === password;

/** A customer who owns nothing, and has neither a country nor a verified identity. */
export function addCustomer(
  world: World,
  details: Pick<Customer, 'email' | 'password' | 'identityProviders'>,
): Customer {
  const customers = customersState(world);
  const number = String(1000 + customers.length);
  const customer: Customer = {
    ...details,
    accountId: `AA20 JOIN N84G ${number}`,
    username: `${details.email.split('@')[0]?.replace(/\W/g, '')}${number}`,
    country: '',
    city: '',
    postalCode: '',
    currency: 'USD',
    secondFactors: [],
    hasApprovedDevice: true,
    hasCreditLine: false,
    needsVerification: true,
    createdTime: Math.floor(world.now() / 1000),
  };
  customers.push(customer);
  signUpsState(world).delete(customer.email);
  return customer;
}
