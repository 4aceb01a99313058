import { queryClient } from '@frontend/app-core';
import {
  type BaselRisk,
  createGetCountryInfoV2QueryOptions,
  getBaselRisk,
} from '@frontend/zweb-internal-handlers';
import { isNotFound } from '@frontend/zweb-request';
import { requestOptions } from '../requestOptions';
import type { StoredAccountProfile } from './types';

/** A region that the backend does not know is no risk; any other failure is the caller's. */
export async function getBaselRiskWithFallback(
  country: string,
  subdivision?: string,
): Promise<BaselRisk> {
  const region = subdivision ? `${country}_${subdivision}` : country;
  try {
    const { data } = await getBaselRisk({ path: { region }, options: requestOptions });
    return data.result;
  } catch (error) {
    if (isNotFound(error)) {
      return { code: 'green', restricted: false };
    }
    throw error;
  }
}

async function getStateCode(stateName: string | undefined): Promise<string | undefined> {
  if (!stateName) return undefined;
  const { data } = await queryClient.fetchQuery(
    createGetCountryInfoV2QueryOptions({
      params: { path: { countryCode: 'US' }, options: requestOptions },
    }),
  );
  return Object.values(data.result.provinces).find(({ name }) => name === stateName)?.abbr;
}

/** The United States are rated by state, of which the profile holds only the name. */
export async function getAccountBaselRisk({
  country,
  province,
}: Pick<StoredAccountProfile, 'country' | 'province'>): Promise<BaselRisk | undefined> {
  if (!country) return undefined;
  if (country !== 'US') return getBaselRiskWithFallback(country);
  const stateCode = await getStateCode(province?.name);
  return stateCode ? getBaselRiskWithFallback(country, stateCode) : undefined;
}
