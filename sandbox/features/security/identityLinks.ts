/*
 * Lists, adds and removes the outside identities linked to a customer. Both changes check the
 * step-up first and spend it last, so a refused one does not use it up.
 */
import {
  linkIdentityProvider,
  listIdentityProviderLinks,
  unlinkIdentityProvider,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { findIdentityOwner } from '../signIn/identityProviders';
import { spendIdToken } from '../signIn/identityTokens';
import { guardSettings } from './stepUp';

export const identityLinkAnswers = [
  answer(listIdentityProviderLinks, ({ customer: { identityProviders = [] } }) =>
    identityProviders.map(({ provider, email }) => ({ provider, email })),
  ),
  answer(linkIdentityProvider, (call) => {
    const { world, customer, body } = call;
    const spendStepUp = guardSettings(call);
    const identity = spendIdToken(world, body);
    const links = customer.identityProviders ?? [];
    // An identity that has an owner is refused, even if that is this very customer, and an account
    // holds at most one identity of each provider.
    if (
      findIdentityOwner(world, identity) ||
      links.some((link) => link.provider === body.provider)
    ) {
      throw new Refusal('Identity already linked');
    }
    customer.identityProviders = [...links, identity];
    spendStepUp();
    return {};
  }),
  answer(unlinkIdentityProvider, (call) => {
    const { customer, path } = call;
    const spendStepUp = guardSettings(call);
    // The password leaves the customer a way to sign in once the link is gone.
    if (customer.password === undefined) throw new Refusal('Password required');
    // Unlinking a provider that was not linked changes nothing, yet succeeds.
    customer.identityProviders = customer.identityProviders?.filter(
      ({ provider }) => provider !== path.provider,
    );
    spendStepUp();
    return {};
  }),
];
