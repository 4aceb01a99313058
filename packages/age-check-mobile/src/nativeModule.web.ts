import { VORLAN_IAPI_URL } from '@frontend/app-core';
import type { PlayAgeRangeDeclarationModule } from './types';

/** A browser has no store to ask; in development, the backend answers in its place. */
async function askStore(): Promise<{ isEligible: boolean } | undefined> {
  if (process.env.EXPO_PUBLIC_CATALOGUE !== '1') return { isEligible: false };
  const response = await fetch(`${VORLAN_IAPI_URL}/sandbox/store/age`);
  if (!response.ok) throw new Error(`The store answered with status ${response.status}`);
  return (await response.json()) ?? undefined;
}

export const playAgeRangeDeclaration: PlayAgeRangeDeclarationModule = {
  getPlayAgeRangeDeclaration: askStore,
  requestDeclaredAgeRange: async () => ({ isEligible: false }),
};
