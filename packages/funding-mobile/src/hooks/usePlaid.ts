import { ProviderUnavailableError } from '@frontend/linking';
import { isPlaidLinkAvailable, runPlaidLink } from '@frontend/plaid';
import { plaidUSModuleConfig } from '@frontend/plaid-us';
import { useState } from 'react';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from './hostHooks';

async function openPlaidAndGetPublicToken(token: string): Promise<string> {
  if (!isPlaidLinkAvailable) throw new ProviderUnavailableError();
  const outcome = await runPlaidLink(token);
  if (outcome.type === 'linked') return outcome.publicToken;
  return Promise.reject(
    outcome.type === 'failed'
      ? { event: outcome.error, metadata: outcome.metadata }
      : ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER,
  );
}

const createPlaid = () => ({
  createPlaidTokenParams: { android_package_name: plaidUSModuleConfig('androidPackageName') },
  openPlaidAndGetPublicToken,
});

export const usePlaid = () => useState(createPlaid)[0];
