import type { Query } from '@frontend/zweb-request';
import type { FuturesDocumentName } from '../constants';
import { AUTH, DERIVATIVES, key, operation, query, takes, trusted } from '../operation';
import * as records from './records';

export const { signFuturesTermsAndConditions, signFuturesTermsAndConditionsCacheKeys } = operation(
  'signFuturesTermsAndConditions',
  {
    id: 'SignFuturesTermsAndConditions',
    method: 'POST',
    path: DERIVATIVES,
    route: '/terms-and-conditions/{documentName}',
    isFilledRoute: true,
    key: (document?: unknown) => key('POST', `${DERIVATIVES}/terms-and-conditions`, document),
    takes: takes<{ documentName: FuturesDocumentName; body?: unknown }>(),
  },
);

export const { acceptMORQATermsAndConditions } = operation('acceptMORQATermsAndConditions', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/terms-and-conditions/valmere_crypto_terms_of_service',
  key: () => [],
  takes: takes<{ payload?: unknown }>(),
});

export const {
  setFuturesUkRetailPopup,
  setFuturesUkRetailPopupCacheKeys: getSetFuturesUkRetailPopupCacheKeys,
} = operation('setFuturesUkRetailPopup', {
  method: 'PUT',
  path: DERIVATIVES,
  route: '/uk-retail-popup',
  key: () => key('PUT', `${DERIVATIVES}/uk-retail-popup`),
  takes: takes<{ body: unknown }>(),
});

export const { activateFuturesVorlanTransfers, activateFuturesVorlanTransfersCacheKeys } =
  operation('activateFuturesVorlanTransfers', {
    method: 'POST',
    path: AUTH,
    route: '/account/activate-vorlan-transfers',
    key: () => key('POST', `${AUTH}/account/activate/vorlan/transfers`),
  });

/** Exchanges the internal API's futures session for a token of the venue. */
export const { startFuturesSession } = operation('startFuturesSession', {
  method: 'POST',
  path: AUTH,
  route: '/token',
  key: () => [],
  takes: takes<{ body: object }>(),
  shape: records.session,
});

export const { futuresLogout, futuresLogoutCacheKeys } = operation('futuresLogout', {
  method: 'DELETE',
  path: AUTH,
  route: '/token',
  key: () => key('DELETE', `${AUTH}/token`),
});

export const {
  getFuturesAccountProfile,
  getFuturesAccountProfileCacheKeys,
  createGetFuturesAccountProfileQueryOptions,
  useGetFuturesAccountProfile,
} = query('getFuturesAccountProfile', {
  method: 'GET',
  path: AUTH,
  route: '/account',
  key: () => key('GET', `${AUTH}/account`),
});

export const {
  getFuturesIsLoggedIn,
  getFuturesIsLoggedInCacheKeys,
  createGetFuturesIsLoggedInQueryOptions,
  useGetFuturesIsLoggedIn,
} = query('getFuturesIsLoggedIn', {
  method: 'GET',
  path: AUTH,
  route: '/isloggedin',
  key: () => key('GET', `${AUTH}/isloggedin`),
  shape: trusted<{ isLoggedIn: boolean }>(),
});

export const {
  getFuturesWhoami,
  getFuturesWhoamiCacheKeys,
  createGetFuturesWhoamiQueryOptions,
  useGetFuturesWhoami,
} = query('getFuturesWhoami', {
  method: 'GET',
  path: AUTH,
  route: '/who-am-i',
  key: () => key('GET', `${AUTH}/whoami`),
});

export const { migrateFuturesTradingPlatform } = operation('migrateFuturesTradingPlatform', {
  method: 'POST',
  path: AUTH,
  route: '/migrate-platform',
  key: () => [],
  takes: takes<{ payload?: unknown }>(),
});

export const {
  getFuturesAccountDetails,
  getFuturesAccountDetailsCacheKeys,
  createGetFuturesAccountDetailsQueryOptions,
  useGetFuturesAccountDetails,
} = query('getFuturesAccountDetails', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/accountdetails',
  key: () => key('GET', `${DERIVATIVES}/accountdetails`),
  shape: records.accountDetails,
});

export const {
  getFuturesDocuments,
  getFuturesDocumentsCacheKeys,
  createGetFuturesDocumentsQueryOptions,
  useGetFuturesDocuments,
} = query('getFuturesDocuments', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/documents',
  key: () => key('GET', `${DERIVATIVES}/documents`),
  shape: records.documents,
});

export const {
  getFuturesActivityStats,
  getFuturesActivityStatsCacheKeys,
  createGetFuturesActivityStatsQueryOptions,
  useGetFuturesActivityStats,
} = query('getFuturesActivityStats', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/activity-stats',
  key: () => key('GET', `${DERIVATIVES}/activity-stats`),
  shape: records.activityStats,
});

export const {
  getFuturesUnifiedBalanceSetting,
  getFuturesUnifiedBalanceSettingCacheKeys,
  createGetFuturesUnifiedBalanceSettingQueryOptions,
  useGetFuturesUnifiedBalanceSetting,
} = query('getFuturesUnifiedBalanceSetting', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/unified-balance',
  key: () => key('GET', `${DERIVATIVES}/unified-balance`),
  shape: records.unifiedBalance,
});

export const {
  setFuturesConsumerFlag,
  setFuturesConsumerFlagCacheKeys: getSetFuturesConsumerFlagCacheKeys,
} = operation('setFuturesConsumerFlag', {
  method: 'PUT',
  path: DERIVATIVES,
  route: '/consumer-flag',
  key: () => key('PUT', `${DERIVATIVES}/consumer-flag`),
  takes: takes<{ query: Query }>(),
});

export const { getFuturesPnLCurrencyPreferences, getFuturesPnLCurrencyPreferencesCacheKeys } =
  operation('getFuturesPnLCurrencyPreferences', {
    method: 'GET',
    path: DERIVATIVES,
    route: '/pnl-preferences',
    key: () => key('GET', `${AUTH}/pnl-preferences`),
  });

export const {
  setFuturesPnLCurrencyPreference,
  setFuturesPnLCurrencyPreferenceCacheKeys: getSetFuturesPnLCurrencyPreferenceCacheKeys,
} = operation('setFuturesPnLCurrencyPreference', {
  method: 'PUT',
  path: DERIVATIVES,
  route: '/pnl-preferences',
  key: getFuturesPnLCurrencyPreferencesCacheKeys,
  takes: takes<{ query?: Query }>(),
});
