/*
 * Builds the request bodies for MoneyGram rates and quotes, and finds the country code they need.
 * A caller turns a country or a currency into a code, puts that into a transfer config, and passes
 * the config to a payload builder. Nothing here sends a request or keeps state.
 */
import type {
  MoneyGramFxRateRequest,
  MoneyGramQuoteRequest,
  MoneyGramReceiver,
} from '@frontend/zweb-internal-handlers';
import {
  MONEYGRAM_COUNTRY_CODES,
  MoneyGramFundingMethod,
  MoneyGramTransferDirection,
} from '../../constants/moneyGram';
import type { FundingSDKMethod } from '../../types';

export interface MoneyGramTransferConfig {
  direction: MoneyGramTransferDirection;
  fundingMethod: MoneyGramFundingMethod;
  receive: MoneyGramReceiver;
}

/**
 * The own-key check keeps out inherited names: "constructor" gives `undefined`, not a function of
 * the prototype.
 */
export const getMoneyGramCountryCode = (country: string | undefined): string | undefined =>
  country && Object.hasOwn(MONEYGRAM_COUNTRY_CODES, country)
    ? MONEYGRAM_COUNTRY_CODES[country]
    : undefined;

/**
 * Cash is collected in the customer's own country. Where the settings don't tell it, the currency
 * does: its code begins with that of its country.
 */
export const getPickupCountryCode = ({
  asset,
  models,
}: Pick<FundingSDKMethod, 'asset' | 'models'>): string | undefined =>
  getMoneyGramCountryCode(models.readSettings?.country ?? asset.slice(0, 2));

export const getDefaultMoneyGramConfig = ({
  countryCode,
  receiveCurrency,
  state,
}: {
  countryCode: string;
  receiveCurrency: string;
  state?: string;
}): MoneyGramTransferConfig => ({
  direction: MoneyGramTransferDirection.SEND,
  fundingMethod: MoneyGramFundingMethod.CASH_PICKUP_USD,
  receive: { country: countryCode, currency: receiveCurrency, stateName: state },
});

/**
 * The payload takes no direction or funding method from the caller, so a whole
 * `MoneyGramTransferConfig` fits here, but only its `receive` is read.
 */
export const buildMoneyGramFxRatePayload = (
  asset: string,
  method: string,
  { receive }: { receive: Pick<MoneyGramReceiver, 'country' | 'currency'> },
): MoneyGramFxRateRequest => ({
  asset,
  method,
  direction: 'Withdraw',
  payload: { fundingMethod: MoneyGramFundingMethod.CASH_PICKUP_USD, receive },
});

/**
 * The outer `direction` is the fixed text 'Withdraw', while the one in the payload comes from the
 * config.
 */
export const buildMoneyGramQuotePayload = (
  asset: string,
  method: string,
  amount: string,
  { direction, fundingMethod, receive }: MoneyGramTransferConfig,
  dryRun = false,
): MoneyGramQuoteRequest => ({
  asset,
  method,
  direction: 'Withdraw',
  payload: { amount, direction, dryRun, fundingMethod, receive },
});
