import { VORLAN_IAPI_URL } from '@frontend/app-core';

/** A browser has no store; in development, the backend answers in its place. */
export async function getStorefrontCountry(): Promise<string | null | undefined> {
  if (process.env.EXPO_PUBLIC_CATALOGUE !== '1') return undefined;
  const response = await fetch(`${VORLAN_IAPI_URL}/sandbox/store/country`);
  if (!response.ok) throw new Error(`The store answered with status ${response.status}`);
  return response.text();
}
