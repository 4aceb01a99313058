import {
  deleteAllSessions,
  getPowChallenge,
  initSession,
  loginV2,
  logout,
  sessionActivity,
  sessionExpiration,
  sessionStatus,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { setSessionCookie } from '../../core/cookies';
import { Refusal } from '../../core/refusal';
import {
  closeSession,
  closeSessionsOf,
  extendSession,
  newChallenge,
  openCustomerSession,
  openSession,
  sessionTimes,
} from '../../core/sessions';
import { customersState } from '../../seeds/customers';
import { checkDevice } from './deviceApproval';
import { checkProofOfWork } from './proofOfWork';
import { checkSecondFactor } from './secondFactor';

export const sessionAnswers = [
  answer(initSession, ({ world, reply }) => {
    const session = openSession(world, { challenge: newChallenge() });
    setSessionCookie(reply, session.id);
    return { challenge2: session.challenge };
  }),
  answer(getPowChallenge, newChallenge),
  answer(loginV2, (call) => {
    const { world, session, body, reply } = call;
    checkProofOfWork(call);
    const { user_identifier: identifier, password } = body?.credentials ?? {};
    const customer = customersState(world).find(
      ({ email, username }) =>
        String(identifier).toLowerCase() === email || identifier === username,
    );
    if (!customer || customer.password !== password) throw new Refusal('Invalid sign-in');
    checkSecondFactor(customer, body.tfa);
    checkDevice(customer, call);

    if (session) closeSession(world, session);
    const { id, csrfToken } = openCustomerSession(world, customer.accountId);
    setSessionCookie(reply, id);
    reply.header('x-csrf-token', csrfToken);
    reply.header('x-fdt-id', `fdt-${customer.username}`);
    return {};
  }),
  answer(sessionStatus, ({ session }) => ({ authenticated: session?.accountId !== undefined })),
  answer(sessionExpiration, ({ session }) => sessionTimes(session)),
  answer(sessionActivity, ({ session }) => extendSession(session)),
  answer(logout, ({ world, session, reply }) => {
    closeSession(world, session);
    setSessionCookie(reply, null);
    return {};
  }),
  answer(deleteAllSessions, ({ world, customer, reply }) => {
    closeSessionsOf(world, customer.accountId);
    setSessionCookie(reply, null);
    return {};
  }),
];
