/*
 * Opens what a schema's link names. `useOpenLink` looks among the app's actions first and hands
 * everything else to `openAddress`, which picks a named page, the in-app browser or an outside
 * one.
 */
import { loadKycAndProfileInfo, useFlowContext } from '@frontend/kyc-flows';
import {
  directOpenInAppBrowser,
  getDomain,
  type LinkKey,
  NAMED_LINKS,
  openAsHelpOr,
  openInAppBrowser,
  openUrlIfPossible,
  PUBLIC_WEB_DOMAIN,
} from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { useDispatch } from 'react-redux';
import { config } from '../../config';
import { useKycFlowsMachine } from '../../machine/machineContext';
import { useKycFlowCollectionContext } from '../collectionContext';
import { translateText } from '../texts/textKeys';

export const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && text.startsWith('https://');

export const openLinkInBrowser = (url: string) => openUrlIfPossible(url);

/**
 * The directive keeps React Compiler from memoizing this hook, whose inner hooks are read from
 * `config`.
 */
export function useLinkActions() {
  'use no memo';
  const { openTerms } = config.useOpenInAppBrowserWithTarsel();
  const { openSupport } = config.useOpenSupport();
  return { openTerms, openSupport };
}

export function useStartVerificationOnWeb() {
  const dispatch = useDispatch();
  const { refetchKycFlows } = useKycFlowsMachine();
  return async () => {
    const { type } = await openInAppBrowser('verify', undefined, { showInRecents: true });
    // For a result other than "opened", both the profile and the flows are loaded again, as the
    // visit may have changed them.
    if (type === 'opened') return;
    dispatch(loadKycAndProfileInfo());
    await refetchKycFlows?.();
  };
}

function openAddress(href: string, target: string | undefined) {
  // Looks at own keys, so an inherited name such as "toString" isn't mistaken for a page.
  if (Object.hasOwn(NAMED_LINKS, href)) return openInAppBrowser(href as LinkKey);
  const address = translateText(href);
  if (!isWebAddress(address))
    return getLogger('onboarding-kyc-flows').error('Unknown link', { extra: { href } });
  // Another site opens where the customer can see whose it is.
  const isInApp = target !== '_blank' && getDomain(address) === PUBLIC_WEB_DOMAIN;
  // An address on the public web domain stays in the app, unless its target is "_blank".
  return isInApp ? directOpenInAppBrowser(address) : openAsHelpOr(openLinkInBrowser, address);
}

/** Takes an action word, the name of one of the app's pages, a web address, or a text key for one. */
export function useOpenLink() {
  const { openSupport, openTerms } = useLinkActions();
  // The hooks inside run on every render, whichever link is pressed, which keeps their order
  // fixed.
  const actions = new Map<string, (() => unknown) | undefined>([
    ['support', openSupport],
    ['openZendesk', openSupport],
    ['terms', openTerms],
    ['verify', useStartVerificationOnWeb()],
    ['continue', useKycFlowCollectionContext().onContinue],
    ['sign-out', useFlowContext().signOut],
  ]);
  // `has` comes before `get` so that a known action without a handler, such as "continue" when
  // there's no `onContinue`, does nothing instead of being taken for an address and logged.
  return (href: string, target?: string): void =>
    void (actions.has(href) ? actions.get(href)?.() : openAddress(href, target));
}
