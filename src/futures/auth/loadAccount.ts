/*
 * Fetches the account's details and documents into the futures store. A failed request rejects to
 * the caller and leaves the earlier value standing.
 */
import { getFuturesAccountDetails, getFuturesDocuments } from '@frontend/futures-handlers';
import { futuresStore$ } from './futuresStore';

export async function loadFuturesAccountDetails(): Promise<void> {
  const { data } = await getFuturesAccountDetails();
  futuresStore$.accountDetails.set(data);
}

export async function loadFuturesDocuments(): Promise<void> {
  const { data } = await getFuturesDocuments();
  futuresStore$.documents.set(data.documents);
}
