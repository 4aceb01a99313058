import { ACCOUNT_DETAILS_BACKGROUND_CHECK_MS, SAFE_HOURS_TOKEN_REFRESH } from './auth/constants';
import { getFuturesTokenExpiry } from './auth/futuresApiService';
import { futuresStore$ } from './auth/futuresStore';
import { initializeFuturesSystem } from './auth/initializeFuturesSystem';
import { loadFuturesAccountDetails } from './auth/loadAccount';
import { renewFuturesSession } from './auth/session';
import { fetchFuturesBalances } from './balances/fetchFuturesBalances';
import { futuresBalances } from './balances/futuresBalances';
import { FuturesLogContext, getFuturesLogger } from './logger';
import { futuresStatus } from './status/futuresStatus';

const logger = getFuturesLogger(FuturesLogContext.AUTH);

async function checkSession(): Promise<void> {
  if (!futuresStore$.isSignedIn.peek()) return;
  const expiresAt = getFuturesTokenExpiry() ?? 0;
  if (expiresAt - Date.now() < SAFE_HOURS_TOKEN_REFRESH && !(await renewFuturesSession())) return;
  await loadFuturesAccountDetails();
}

/** Runs for one customer, or for a visitor, until the returned function is called. */
export function runFutures(): () => void {
  void initializeFuturesSystem();
  const ends = [futuresStatus.initialize(), futuresBalances.initialize(fetchFuturesBalances)];
  const checks = setInterval(() => {
    checkSession().catch((error) => logger.error('The futures account could not be read', error));
  }, ACCOUNT_DETAILS_BACKGROUND_CHECK_MS);
  return () => {
    clearInterval(checks);
    for (const end of ends) end();
  };
}
