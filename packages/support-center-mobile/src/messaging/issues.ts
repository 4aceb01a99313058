import NetInfo from '@react-native-community/netinfo';

type ZendeskIssue = 'jwt-expired' | 'network' | 'dns' | 'unknown';

const ISSUES = new Map<unknown, ZendeskIssue>([
  ['zendesk/jwt-expired', 'jwt-expired'],
  ['zendesk/network-lost', 'network'],
  ['zendesk/dns-failure', 'dns'],
]);

export function identifyZendeskIssue(error: unknown): ZendeskIssue {
  const hasCode = typeof error === 'object' && error !== null && 'code' in error;
  return (hasCode && ISSUES.get(error.code)) || 'unknown';
}

export function isTransientError(error: unknown): boolean {
  try {
    return identifyZendeskIssue(error) !== 'unknown';
  } catch {
    return false;
  }
}

/** A connection that is not known to be bad is worth a try. */
export async function isDeviceOnline(): Promise<boolean> {
  try {
    const { isConnected, isInternetReachable } = await NetInfo.fetch();
    return isConnected === true && isInternetReachable !== false;
  } catch {
    return true;
  }
}
