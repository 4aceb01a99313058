/*
 * Creates, changes and deletes a customer's withdrawal addresses, and decides when each may be
 * used. Creating and updating read the request through the same checks; a new destination then
 * passes through `admit`, which verifies it, leaves it waiting for approval or mails a link. Links
 * are kept by the saved object itself, so the object in the customer's list must be the very one
 * the link was made for. The confirmation page and the organization's approval later change that
 * object in place.
 */
import { isDeepStrictEqual } from 'node:util';
import * as api from '@frontend/zweb-internal-handlers';
import type { FastifyInstance } from 'fastify';
import { answer, type CustomerCall } from '../../core/answer';
import { countMailRequest, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { isDeviceTrusted } from '../security/deviceTrust';
import { requireStepUp } from '../security/stepUp';
import { findInvalidField, requireAddressInfo } from './addressChecks';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { NETWORKS } from './catalogue/networks';
import { HOUR_MS } from './movements';
import { savedAddressesOf } from './savedAddresses';
import { isIn } from './situations';

type Saved = api.WithdrawalAddress;
type Change = CustomerCall<api.WithdrawalAddressRequest>;

const CONFIRMATION_PAGE = '/sandbox/confirm-address';
const MAX_NAME_LENGTH = 64;

/** By the address as it was asked for, so that a link never confirms details that were changed since. */
const linksState = worldState(() => new Map<Saved, { secret: string; expiresAt: number }>());

/**
 * Setting the link replaces an earlier one for the same address, so only the newest secret works,
 * for an hour from now.
 */
function sendConfirmationMail({ world, customer, request }: Change, saved: Saved): void {
  const secret = newSecret();
  linksState(world).set(saved, { secret, expiresAt: world.now() + HOUR_MS });
  sendMail(world, {
    to: customer.email,
    subject: 'Confirm your withdrawal address',
    text: `Open this link to allow withdrawals of ${saved.asset} to ${Object.values(saved.info).join(', ')}.`,
    link: `${request.protocol}://${request.host}${CONFIRMATION_PAGE}?token=${secret}`,
  });
}

/** A new destination is usable once a second factor, a trusted device or an e-mail vouches for it. */
function admit(call: Change, { network }: FundingMethod, saved: Saved): Saved {
  const needsStepUp = isIn(call, 'addressStepUp');
  // This comes before anything is mailed or saved, so a refused step-up leaves no trace. One that
  // passes counts as verification further down.
  if (needsStepUp) requireStepUp(call, 'withdrawal-address', call.body.step_up)();
  // A request is paid once, by a withdrawal that has its own checks.
  if (network === NETWORKS.lightning) return { ...saved, verified: true };
  // Checked ahead of the device, so a trusted one doesn't spare a member the approval. A wallet
  // waits for the approval directly; a bank account first has to be confirmed by e-mail.
  if (isIn(call, 'organizationMember')) {
    const status = network ? 'pending_approval' : 'pending_email';
    const waiting: Saved = { ...saved, verified: false, approval_request: { status } };
    if (!network) sendConfirmationMail(call, waiting);
    return waiting;
  }
  // A bank account has no network, so a trusted device doesn't vouch for it: without a step-up it
  // gets a mail.
  const admitted = { ...saved, verified: needsStepUp || Boolean(network && isDeviceTrusted(call)) };
  if (!admitted.verified) sendConfirmationMail(call, admitted);
  return admitted;
}

/**
 * Nothing is changed here: `wanted` is not yet saved, and `namesake` is the saved address that
 * already has its name, if there is one. Names clash within one asset and regardless of case, so
 * 'New' and 'new' can't both be BTC addresses, but one may be BTC and the other ETH.
 */
function readRequest(call: Change) {
  const method = requireMethod(call, 'withdraw', call.body ?? {});
  const { name } = call.body;
  // A name of spaces alone is refused, but spaces around a name are kept and count towards the 64
  // characters.
  if (typeof name !== 'string' || !name.trim() || name.length > MAX_NAME_LENGTH)
    throw new Refusal('Invalid arguments', { field: 'name' });
  const wanted: Saved = {
    id: name,
    asset: method.asset.asset,
    method: method.name,
    network: method.network?.name,
    info: requireAddressInfo(method, call.body),
  };
  const namesake = savedAddressesOf(call).find(
    ({ id, asset }) => asset === wanted.asset && id.toLowerCase() === name.toLowerCase(),
  );
  return { method, wanted, namesake };
}

/**
 * The asset isn't compared, because the callers have already matched it.
 */
const isSameDestination = (one: Saved, other: Saved) =>
  one.method === other.method && isDeepStrictEqual(one.info, other.info);

const nameTaken = () => new Refusal('Address name taken', { field: 'name', msg: 'Address exists' });

const unknownAddress = () => new Refusal('Unknown address', { status: 404 });

/**
 * Without an asset, `saved.asset` is compared with itself, so the first address with the id is
 * taken. Case matters here, unlike in the search for a namesake.
 */
const indexOfSaved = (list: Saved[], id: unknown, asset: unknown) =>
  list.findIndex((saved) => saved.id === id && saved.asset === (asset ?? saved.asset));

export const addressChangeAnswers = [
  answer(api.validateWithdrawalAddress, (call) => {
    const invalid = findInvalidField(requireMethod(call, 'withdraw', call.body ?? {}), call.body);
    return invalid ? { invalid } : {};
  }),

  answer(api.createWithdrawalAddress, (call) => {
    const { method, wanted, namesake } = readRequest(call);
    if (!namesake) {
      const saved = admit(call, method, wanted);
      savedAddressesOf(call).push(saved);
      return saved;
    }
    // The same once more is a repeat, or asks for a new link.
    if (!isSameDestination(namesake, wanted)) throw nameTaken();
    // Only an address that still waits for its mail has a link, so repeating a confirmed one sends
    // nothing. An expired link is still in the map and can be renewed this way.
    if (linksState(call.world).has(namesake)) {
      countMailRequest(call.world, call.customer.email);
      sendConfirmationMail(call, namesake);
    }
    return namesake;
  }),

  answer(api.updateWithdrawalAddress, (call) => {
    const { method, wanted, namesake } = readRequest(call);
    const list = savedAddressesOf(call);
    const index = indexOfSaved(list, call.path.id, wanted.asset);
    const former = list[index];
    // This makes a repeated rename harmless: once 'New' has become 'Newer', the same request finds
    // no 'New', but a 'Newer' with the same details.
    if (!former && namesake && isSameDestination(namesake, wanted)) return namesake;
    if (!former) throw unknownAddress();
    // The namesake may be the address itself, when it keeps its name or changes only the case of
    // it.
    if (namesake && namesake !== former) throw nameTaken();
    // Changing the object in place keeps its verification and any link that is still open.
    if (isSameDestination(former, wanted)) return Object.assign(former, { id: wanted.id });
    // Admitting comes first: if it throws, the former address and its link stay as they were.
    const changed = admit(call, method, wanted);
    // Otherwise the old link would still open and confirm an object that is no longer in the list.
    linksState(call.world).delete(former);
    list[index] = changed;
    return changed;
  }),

  answer(api.deleteWithdrawalAddress, (call) => {
    const list = savedAddressesOf(call);
    const index = indexOfSaved(list, call.path.id, call.query.asset);
    if (index < 0) throw unknownAddress();
    // `splice` hands back what it removed, which is the key under which a link may be kept.
    for (const deleted of list.splice(index, 1)) linksState(call.world).delete(deleted);
    return true;
  }),
];

function confirm(world: World, token: unknown): boolean {
  const links = linksState(world);
  const [saved, link] = [...links].find(([, { secret }]) => secret === token) ?? [];
  // An expired link is left in the map, since its presence is what lets a repeated request send a
  // new one.
  if (!saved || !link || link.expiresAt < world.now()) return false;
  // A link works once; opening it again finds nothing and is answered with 410.
  links.delete(saved);
  // For a member of an organization the mail is only the first of two steps, so `verified` stays
  // false until the approval.
  if (saved.approval_request) saved.approval_request = { status: 'pending_approval' };
  else saved.verified = true;
  return true;
}

/** Stands in for the page of the web site that the e-mail links to. */
export function addAddressConfirmationPage(server: FastifyInstance, world: World): void {
  server.get<{ Querystring: { token?: string } }>(CONFIRMATION_PAGE, async ({ query }, reply) =>
    confirm(world, query.token)
      ? 'The address is confirmed. Go back to the app.'
      : reply.status(410).send('This link has expired. Ask for a new one in the app.'),
  );
}

export const addressControls = {
  /** Another member of the organization approves all that waits for it. */
  approveAddresses(world: World, { email }: { email: string }) {
    for (const saved of savedAddressesOf({ world, customer: requireCustomer(world, email) })) {
      // Addresses that still wait for their e-mail are passed over, and need another approval
      // after that.
      if (saved.approval_request?.status === 'pending_approval')
        Object.assign(saved, { verified: true, approval_request: undefined });
    }
  },
};
