/**
 * An undefined country is skipped too; just Canada and the US use a region.
 */
export const isRegionSkipped = (countryCode: string | undefined): boolean =>
  countryCode !== 'CA' && countryCode !== 'US';
