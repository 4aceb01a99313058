/*
 * Decides whether a request may go on to its handler, and returns the session and customer found
 * for it. Both are looked up on every route, but a missing one is refused only where `security`
 * isn't false. The checks run in order, and the first that fails throws a `Refusal`.
 */
import type { FastifyRequest } from 'fastify';
import { findCustomer, ownsAccount } from '../seeds/customers';
import type { CustomerCall, Route } from './answer';
import { readSessionCookie } from './cookies';
import { Refusal } from './refusal';
import { findSession } from './sessions';
import type { World } from './world';

export function checkAccess(
  { security, method, csrf }: Route,
  world: World,
  request: FastifyRequest,
  query: Record<string, unknown>,
): Pick<CustomerCall, 'session' | 'customer'> {
  const session = findSession(world, readSessionCookie(request));
  const customer = findCustomer(world, session?.accountId);
  if (security !== false) {
    if (!session || !customer) throw new Refusal('Invalid session', { status: 401 });
    // GET skips only this check: a route's `csrf` context is asked of every method.
    if (method !== 'GET' && request.headers['x-csrf-token'] !== session.csrfToken) {
      throw new Refusal('Invalid CSRF token', { status: 403 });
    }
    if (csrf && request.headers['x-csrf-context'] !== csrf) {
      throw new Refusal('Invalid CSRF context', { status: 403 });
    }
    if (query.account_id && !ownsAccount(customer, String(query.account_id))) {
      throw new Refusal('Permission denied', { status: 403, field: 'account_id' });
    }
  }
  // Handlers of public operations are typed to expect that either may be missing.
  return { session, customer } as CustomerCall;
}
