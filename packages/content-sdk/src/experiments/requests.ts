export interface ExperimentationUserInfo {
  experimentationUserId: string;
  userAttributes?: { authenticated?: boolean; country?: string; isMobile?: boolean };
}

export const EXPERIMENTATION_PATH = '/api/cms/experimentation-decisions';

interface DecisionsRequest {
  baseUrl: string;
  sdkKey: string;
  userInfo: ExperimentationUserInfo;
  /** What an earlier run received, so that the service need not decide anew. */
  revision?: string;
  decisionsString?: string;
}

export function buildExperimentationDecisionsUrl({
  baseUrl,
  sdkKey,
  userInfo: { experimentationUserId, userAttributes = {} },
  revision,
  decisionsString,
}: DecisionsRequest): string {
  const { authenticated, country, isMobile } = userAttributes;
  const url = new URL(EXPERIMENTATION_PATH, baseUrl);
  url.searchParams.append('optimizely_sdk_key', sdkKey);
  url.searchParams.append('experimentation_user_id', experimentationUserId);
  if (revision) url.searchParams.append('optimizely_revision', revision);
  if (decisionsString) url.searchParams.append('decisions_string', decisionsString);
  if (authenticated !== undefined) url.searchParams.append('authenticated', String(authenticated));
  if (country) url.searchParams.append('country', country);
  if (isMobile !== undefined) url.searchParams.append('is_mobile', String(isMobile));
  return url.href;
}

interface ImpressionEvent {
  flagKey: string;
  forcedVariationKey?: string;
  sdkKey: string;
  userInfo: ExperimentationUserInfo;
}

export function buildImpressionEventBody({
  flagKey,
  forcedVariationKey,
  sdkKey,
  userInfo: { experimentationUserId, userAttributes = {} },
}: ImpressionEvent): string {
  const { authenticated, country, isMobile } = userAttributes;
  return JSON.stringify({
    optimizely_sdk_key: sdkKey,
    experimentation_user_id: experimentationUserId,
    flag_key: flagKey,
    forced_variation_key: forcedVariationKey || undefined,
    authenticated,
    country: country || undefined,
    is_mobile: isMobile,
  });
}
