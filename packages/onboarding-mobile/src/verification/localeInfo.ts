import { getLogger } from '@frontend/logger';
import { type CountryInfo, useGetCountryInfoV2 } from '@frontend/zweb-internal-handlers';
import { keepPreviousData } from '@tanstack/react-query';
import { useMemo } from 'react';

const RETRY_MS = 2000;

/** Lengths of phone numbers that are in use, and that the backend's record may lack. */
const FURTHER_DIGITS: Record<string, number[] | undefined> = { IDN: [11, 12], MYS: [10] };

export function completePhoneLengths(info: CountryInfo): CountryInfo {
  const further = FURTHER_DIGITS[info.country_code];
  if (!further || !info.telephone_digits) return info;
  return { ...info, telephone_digits: [...new Set([...info.telephone_digits, ...further])] };
}

/** Asks until it has an answer. The former country's record stays until the new one is there. */
export function useLocaleInfo(countryCode: string | undefined) {
  const { data, failureCount } = useGetCountryInfoV2({
    params: { path: { countryCode: countryCode ?? '' } },
    options: {
      enabled: Boolean(countryCode),
      retry: true,
      retryDelay: RETRY_MS,
      placeholderData: keepPreviousData,
    },
  });
  const localeInfo = useMemo(
    () => (countryCode && data ? completePhoneLengths(data) : undefined),
    [countryCode, data],
  );
  return { localeInfo, isLoadingLocaleInfo: data === undefined, failureCount };
}

function toPostCodePattern(format: string | undefined): RegExp | undefined {
  try {
    return format ? new RegExp(`^(?:${format})$`, 'i') : undefined;
  } catch (error) {
    // A fault in the backend's record must not keep a customer from entering their address.
    getLogger('onboarding').error('Invalid post code format', { error, extra: { format } });
    return undefined;
  }
}

export function usePostCodeVerification(
  postCode: string,
  localeInfo: Pick<CountryInfo, 'zip_format'> | undefined,
): boolean {
  const format = localeInfo?.zip_format;
  const pattern = useMemo(() => toPostCodePattern(format), [format]);
  return pattern?.test(postCode.trim()) ?? true;
}
