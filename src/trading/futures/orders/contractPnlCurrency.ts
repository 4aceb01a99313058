import { futuresApiService } from '../auth/futuresApiService';

/** In what the venue counts the profit or loss of a contract. */
export async function setContractPnlCurrency(contract: string, currency: string): Promise<void> {
  await futuresApiService.setPnlPreference(contract, currency);
}
