/*
 * Fetches the customer's account details and documents into `futuresStore$`, and starts both loads
 * side by side with those of the instruments and balances. The combined promise rejects with the
 * first load that rejects, while the others still run on and store what they get.
 */
import { getFuturesAccountDetails, getFuturesDocuments } from '@frontend/futures-handlers';
import { futuresStore$ } from '../../../markets/futures';
import { fetchFuturesBalances } from '../balances/fetchFuturesBalances';
import { loadFuturesInstruments } from '../instruments/loadFuturesInstruments';

export async function loadFuturesAccountDetails(): Promise<void> {
  const { data } = await getFuturesAccountDetails();
  futuresStore$.accountDetails.set(data);
}

export async function loadFuturesDocuments(): Promise<void> {
  const { data } = await getFuturesDocuments();
  // An answer without documents is stored as an empty list.
  futuresStore$.documents.set(data.documents ?? []);
}

/** What the app holds of a customer who has just been signed in at the venue. */
export const loadFuturesAccount = () =>
  Promise.all([
    loadFuturesAccountDetails(),
    loadFuturesDocuments(),
    loadFuturesInstruments(),
    fetchFuturesBalances(),
  ]);
