/*
 * Turns a text that the form posts into at most one callback. It is parsed, logged without its
 * token, checked against the keys of `HANDLERS` and given to the handler of its type. Broken JSON
 * becomes `JSON_PARSE_ERROR`; a readable message of another type is logged and dropped.
 */
import type { CreditCardPciVaultIframeProps } from '@frontend/funding-sdk';
import { WorldPayErrorType } from '@frontend/funding-sdk/constants';
import { isObject } from '@frontend/guards';
import { getLogger } from '@frontend/logger';

const logger = getLogger('credit-card-pci-vault-iframe');

type Callbacks = Omit<CreditCardPciVaultIframeProps, 'auth'>;

/**
 * Matched to the letter: "Unsupported bin" with a capital isn't found and ends as
 * `VAULT_TOKEN_ERROR`.
 */
const TOKEN_ERRORS = new Map<unknown, WorldPayErrorType>([
  ['unsupported bin', WorldPayErrorType.UNSUPPORTED_BIN],
  ['unsupported card brand', WorldPayErrorType.UNSUPPORTED_CARD_TYPE],
]);

/**
 * `satisfies` keeps the literal keys, from which `AcceptedMessage` takes its types, so a handler
 * added here is accepted without another change.
 */
const HANDLERS = {
  'iframe-loaded': ({ onIframeLoaded }) => onIframeLoaded(),
  'iframe-error': ({ onError }, message) => onError(WorldPayErrorType.IFRAME_ERROR, message),
  'vault-token-fetching': ({ onVaultTokenFetching }) => onVaultTokenFetching(),
  'vault-token-error': ({ onError }, message) =>
    onError(TOKEN_ERRORS.get(message.errorMessage) ?? WorldPayErrorType.VAULT_TOKEN_ERROR, message),
  'vault-token-ready': ({ onVaultTokenReady }, { vaultToken = '' }) =>
    onVaultTokenReady(vaultToken),
} satisfies Record<string, (callbacks: Callbacks, message: VaultMessage) => void>;

interface VaultMessage {
  type: string;
  errorMessage?: string;
  vaultToken?: string;
}

type AcceptedMessage = VaultMessage & { type: keyof typeof HANDLERS };

/**
 * `Object.hasOwn` refuses inherited names, such as "constructor", which `in` would find.
 */
export const isApplicationAcceptedMessage = (message: unknown): message is AcceptedMessage =>
  isObject(message) && typeof message.type === 'string' && Object.hasOwn(HANDLERS, message.type);

/** Takes what the vault's form posts, once it is known to come from there. */
export function onWebViewMessage(data: string, callbacks: Callbacks): void {
  const log = (webViewData?: unknown) =>
    logger.debug('CreditCardPciVaultIframe <- onWebViewMessage:', { extra: { webViewData } });
  let message: unknown;
  try {
    message = JSON.parse(data);
  } catch (error) {
    // Half a message may still hold the token, so none of it is logged.
    log();
    const detail = { type: 'webViewMessageJSONparse', error };
    callbacks.onError(WorldPayErrorType.JSON_PARSE_ERROR, detail);
    return;
  }
  // The token is blanked in a copy, since the handler still needs it from `message`.
  log(isObject(message) ? { ...message, vaultToken: undefined } : message);
  if (isApplicationAcceptedMessage(message)) HANDLERS[message.type](callbacks, message);
}
