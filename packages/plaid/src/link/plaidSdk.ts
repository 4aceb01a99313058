import { getLeavingSheet } from '@frontend/hooks';
import { LONGEST_LOADING_MS } from '@frontend/zweb-request';
import type { LinkExit, LinkService, LinkSession } from './types';

/** A customer who just left comes with an empty error. */
const withRealError = ({ error, metadata }: LinkExit): LinkExit => ({
  error: error?.errorCode ? error : undefined,
  metadata,
});

/** The library waits for Link's page, and goes on waiting where that can't be loaded. */
async function withinLimit(loading: Promise<LinkSession>): Promise<LinkSession> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Link did not load')), LONGEST_LOADING_MS);
  });
  return Promise.race([loading, limit]).finally(() => clearTimeout(timer));
}

const createSession: LinkService = async ({ token, product }, { onExit, ...listeners }) => {
  const sdk = await import('react-native-plaid-link-sdk');
  await getLeavingSheet();
  const configuration = {
    token,
    ...listeners,
    onExit: (exit: LinkExit) => onExit(withRealError(exit)),
  };
  if (product === 'layer') return sdk.createPlaidLayerSession(configuration);
  if (product === 'identity') return sdk.createPlaidIdentityVerificationSession(configuration);
  return withinLimit(sdk.createPlaidLinkSession(configuration));
};

/** A link token knows its own environment: the setting only tells that this build has one. */
export const plaidSdk: LinkService | undefined = process.env.EXPO_PUBLIC_PLAID_ENVIRONMENT
  ? createSession
  : undefined;
