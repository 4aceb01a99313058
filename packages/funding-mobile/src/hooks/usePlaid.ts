import { appStoreIds } from '@frontend/linking';
import { runPlaidLink } from '@frontend/plaid';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from './hostHooks';

const plaid = {
  createPlaidTokenParams: { android_package_name: appStoreIds['vorlan-consumer'].googleId },
  async openPlaidAndGetPublicToken(token: string): Promise<string> {
    const outcome = await runPlaidLink(token);
    if (outcome.type === 'linked') return outcome.publicToken;
    return Promise.reject(
      outcome.type === 'failed'
        ? { event: outcome.error, metadata: outcome.metadata }
        : ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER,
    );
  },
};

export const usePlaid = () => plaid;
