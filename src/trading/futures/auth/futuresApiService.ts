import { droplet$ } from '@frontend/app-core';
import * as venue from '@frontend/futures-handlers';
import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';

/** In memory only, so that no other start of the app finds it. */
export const futuresToken$ = droplet$<{ text: string; expiresAt?: number } | undefined>(undefined);

export const readFuturesToken = (): string | undefined => futuresToken$.peek()?.text;
export const getFuturesTokenExpiry = (): number | undefined => futuresToken$.peek()?.expiresAt;

const logOut = (text: string) =>
  venue.futuresLogout({ options: { headers: { Authorization: `Bearer ${text}` } } });

/** What the app asks of the futures venue. Each rejects with an error that has a message. */
export const futuresApiService = {
  /** Takes the internal API's futures session, and opens one at the venue. */
  async sso(grant: object): Promise<void> {
    const account = getAccountMark();
    const { data } = await venue.startFuturesSession({ body: grant });
    if (account !== getAccountMark()) {
      void logOut(data.token).catch(() => undefined);
      throw new Error('Another customer is here by now');
    }
    const earlier = readFuturesToken();
    const expiresAt = data.expires === undefined ? undefined : Date.parse(data.expires);
    futuresToken$.set({ text: data.token, expiresAt });
    // Signing out ends only the newest session.
    if (earlier) void logOut(earlier).catch(() => undefined);
  },
  async activateVorlanTransfers(): Promise<void> {
    await venue.activateFuturesVorlanTransfers();
  },
  async signOut(): Promise<void> {
    const text = readFuturesToken();
    futuresToken$.set(undefined);
    if (text) await logOut(text);
  },
  getFuturesInstruments: async () => (await venue.getFuturesInstruments()).data.instruments,
  getAccessibleInstruments: async () =>
    (await venue.getFuturesAccessibleInstruments()).data.instruments,
  async setPnlPreference(symbol: string, pnlPreference: string): Promise<void> {
    await venue.setFuturesPnLCurrencyPreference({ query: { symbol, pnlPreference } });
  },
  /** The newest entries first. Times are in ISO 8601. */
  async getLedger(
    contract?: string,
    since?: string,
    before?: string,
    count?: number,
    info?: readonly string[],
  ): Promise<venue.FuturesLogEntry[]> {
    const query = { contract, since, before, count, info };
    return (await venue.getFuturesAccountLog({ query })).data.logs;
  },
  getOpenOrders: async () => (await venue.getFuturesOpenOrders()).data,
  getOrderBook: async (symbol: string) =>
    (await venue.getFuturesOrderBook({ path: { symbol } })).data,
};
