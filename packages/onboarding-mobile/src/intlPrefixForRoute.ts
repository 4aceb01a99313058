/**
 * Turns a route name into the prefix of its translation keys and remembers the result for each
 * pair of prefix and route. The map lives as long as the module and is not emptied, which suits a
 * limited set of route names.
 */
const known = new Map<string, string>();

function derive(route: string, prefix: string): string {
  // The prefix is cut off only where the route really begins with it. Any other route keeps its
  // full name behind the prefix.
  const name = route.startsWith(prefix) ? route.slice(prefix.length) : route;
  // The prefix is split before each capital and joined with dots, while the rest of the name gets
  // underscores. Prefix "KycFlow" with route "KycFlowUploadDocument" gives
  // "KYC.FLOW.UPLOAD_DOCUMENT". A run of capitals gets a single underscore in front of it, so
  // "UploadUSDocument" becomes "UPLOAD_USDOCUMENT".
  return [...prefix.split(/(?=[A-Z])/), name.replace(/([a-z])([A-Z]+)/g, '$1_$2')]
    .join('.')
    .toUpperCase();
}

/** The texts of "OnboardingUploadDocument" begin with "ONBOARDING.UPLOAD_DOCUMENT". */
export function intlPrefixForRoute(route: string, prefix = 'Onboarding'): string {
  // The prefix is part of the key because one route gives different results under different
  // prefixes. The slash keeps the two apart, so "A" with "BC" is not mistaken for "AB" with "C".
  const key = `${prefix}/${route}`;
  const intlPrefix = known.get(key) ?? derive(route, prefix);
  known.set(key, intlPrefix);
  return intlPrefix;
}
