import type { LinkService } from './types';

const createSession: LinkService = async ({ token, product }, listeners) => {
  const sdk = await import('react-native-plaid-link-sdk');
  const configuration = { token, ...listeners };
  if (product === 'layer') return sdk.createPlaidLayerSession(configuration);
  if (product === 'identity') return sdk.createPlaidIdentityVerificationSession(configuration);
  return sdk.createPlaidLinkSession(configuration);
};

/** A link token knows its own environment: the setting only tells that this build has one. */
export const plaidSdk: LinkService | undefined = process.env.EXPO_PUBLIC_PLAID_ENVIRONMENT
  ? createSession
  : undefined;
