/*
 * Wraps Plaid's library in the steps of a try: create a link from a token, open it, and close it
 * on success, exit or abandonment. `isOpen` belongs to the module and so is shared by its callers:
 * a second open is ignored until `closePlaidLink` clears it.
 */
import {
  isPlaidLinkAvailable,
  type LinkOpenProps,
  type LinkTokenConfiguration,
  plaidLink,
} from '@frontend/plaid';

let isOpen = false;

export const createLinkTokenConfiguration = (
  token: string,
  noLoadingState = false,
): LinkTokenConfiguration => ({ token, noLoadingState });

export const submitPhoneNumber = (phoneNumber: string) => plaidLink.submit({ phoneNumber });

/** With a phone number, the token is one for Layer. */
export function createPlaidLink(
  token: string | undefined,
  phoneNumber?: string,
): Error | undefined {
  // Returned rather than thrown, so the caller can choose another path.
  if (!isPlaidLinkAvailable) return new Error('This build lacks Plaid’s library');
  if (!token) return new Error('No Plaid link token');
  const product = phoneNumber ? 'layer' : 'identity';
  plaidLink.create({ ...createLinkTokenConfiguration(token, true), product });
  if (phoneNumber) submitPhoneNumber(phoneNumber);
  return undefined;
}

export function __resetPlaidOpenState(): void {
  isOpen = false;
}

export function closePlaidLink(): void {
  plaidLink.dismiss();
  __resetPlaidOpenState();
}

type Callbacks = [onSuccess: LinkOpenProps['onSuccess'], onExit: LinkOpenProps['onExit']];

export const createLinkOpenProps = (...[onSuccess, onExit]: Callbacks): LinkOpenProps => ({
  onSuccess(success) {
    // Closes before calling back, so the flag is already clear if the callback leads to another
    // open.
    closePlaidLink();
    onSuccess(success);
  },
  onExit(exit) {
    closePlaidLink();
    onExit(exit);
  },
  iOSPresentationStyle: 'MODAL',
  logLevel: 'error',
});

export function openPlaidLink(...callbacks: Callbacks): void {
  if (isOpen) return;
  isOpen = true;
  plaidLink.open(createLinkOpenProps(...callbacks));
}

/**
 * Checks the prefix alone: "+15550100" passes, "+445550100" doesn't, and a missing number gives
 * false.
 */
export const isLayerPhoneSupported = (phoneNumber?: string) =>
  phoneNumber?.startsWith('+1') ?? false;
