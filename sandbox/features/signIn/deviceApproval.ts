/*
 * Holds back a sign-in from an unapproved device until the customer opens a mailed link. Two
 * tokens are at work: the app gets a check token, with which it can ask for the state or another
 * mail, while the mail carries a link token, which alone approves. Both the approval call and the
 * page go through the same function, which marks the customer as approved and drops the link.
 */
import {
  approveDevice,
  checkDeviceApproval,
  resendDeviceApproval,
} from '@frontend/zweb-internal-handlers';
import type { FastifyInstance } from 'fastify';
import { answer, type Call } from '../../core/answer';
import { dropLink, hasOpenLink, issueLink, readLink } from '../../core/links';
import { countMailRequest, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { type Customer, findCustomer } from '../../seeds/customers';

const APPROVAL_PAGE = '/sandbox/approve-device';

/** Whoever knows the password gets a check token, so it must not approve: only the e-mail does. */
const checkTokensState = worldState(() => new Map<string, Customer>());

function sendApprovalMail({ email, accountId }: Customer, { world, request }: Call): void {
  const token = issueLink(world, 'deviceApproval', accountId);
  sendMail(world, {
    to: email,
    subject: 'Approve your new device',
    text: 'Someone is signing in to your account on a new device. If it is you, open this link.',
    link: `${request.protocol}://${request.host}${APPROVAL_PAGE}?token=${token}`,
  });
}

/**
 * Throws last, once the token is stored and the mail is sent, because the refusal hands the app
 * the token it will ask with.
 */
export function checkDevice(customer: Customer, call: Call): void {
  if (customer.hasApprovedDevice) return;
  const checkToken = newSecret();
  checkTokensState(call.world).set(checkToken, customer);
  sendApprovalMail(customer, call);
  throw new Refusal('Unapproved device', { msg: checkToken });
}

/**
 * Takes the token from the mail. Gives false and changes nothing when it leads to no customer.
 */
function approve(world: World, token: unknown): boolean {
  const customer = findCustomer(world, readLink(world, 'deviceApproval', token));
  if (!customer) return false;
  customer.hasApprovedDevice = true;
  dropLink(world, 'deviceApproval', customer.accountId);
  return true;
}

export const deviceApprovalAnswers = [
  answer(checkDeviceApproval, ({ world, body }) => {
    const customer = checkTokensState(world).get(body?.token);
    // Looked at before the link, because approving drops the link: in the other order an approved
    // device would be reported as expired.
    if (customer?.hasApprovedDevice) return { status: 'approved' as const };
    // An unknown check token gives no customer, and so is answered as expired rather than refused.
    const isOpen = customer && hasOpenLink(world, 'deviceApproval', customer.accountId);
    return { status: isOpen ? ('pending' as const) : ('expired' as const) };
  }),
  answer(resendDeviceApproval, (call) => {
    const waiting = checkTokensState(call.world);
    // Without a known token, the username is looked up only among customers whose sign-in was held
    // back here, not among all accounts.
    const customer =
      waiting.get(call.body.token ?? '') ??
      [...waiting.values()].find(({ username }) => username === call.body?.username);
    if (!customer) throw new Refusal('Invalid token');
    // Counted before the mail goes out, so a refusal thrown by the count would stop the sending.
    countMailRequest(call.world, customer.email);
    sendApprovalMail(customer, call);
    return {};
  }),
  answer(approveDevice, ({ world, body }) => {
    if (!approve(world, body?.token)) throw new Refusal('Invalid token');
    return {};
  }),
];

/** Stands in for the page of the web site that the e-mail links to. */
export function addApprovalPage(server: FastifyInstance, world: World): void {
  server.get<{ Querystring: { token?: string } }>(APPROVAL_PAGE, async ({ query }, reply) =>
    approve(world, query.token)
      ? 'The device is approved. Go back to the app.'
      : reply.status(410).send('This link has expired. Sign in again to get a new one.'),
  );
}
