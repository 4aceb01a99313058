import { METHOD_NAMES as NAMES } from './methodNames';

/** The wildcards of a configuration document, at any of its three levels. */
export const FALLBACK = '_';
export const FALLBACK_OBSOLETE = '*';
export const ANY_PLATFORM = FALLBACK;
export const ANY_PLATFORM_OBSOLETE = FALLBACK_OBSOLETE;

export const LEGACY_TO_MODERN_ASSET_MAP: Readonly<Record<string, string>> = {
  XBT: 'BTC',
  XDG: 'DOGE',
};

/** The backend says nothing on how long money takes through a bank. */
const METHODS_BY_PROCESSING_TIME = {
  NearInstant: [
    NAMES.ADYEN_BLIK,
    NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA_INSTANT,
    NAMES.BANKING_CIRCLE_FPS,
    NAMES.BANKING_CIRCLE_FPS_UK,
    NAMES.BANKING_CIRCLE_FPS_UK_EMI,
    NAMES.BANKING_CIRCLE_PLAID_EU_FPS,
    NAMES.BANKING_CIRCLE_PLAID_EU_PLAID,
    NAMES.CARD_PAY_DEPOSIT,
    NAMES.IDEAL,
    NAMES.IVY_DEPOSIT,
    NAMES.OPENPAYD_FPS,
    NAMES.PAYAMIGO_PIX,
    NAMES.PAYAMIGO_SPEI,
    NAMES.PAYPAL,
    NAMES.PLAID_US_DEPOSIT,
    NAMES.PLAID_US_WITHDRAWAL_RTP,
    NAMES.WALLET_PAY_DEPOSIT,
  ],
  WithinAnHour: [NAMES.INTERAC_E_TRANSFER, NAMES.MONEYGRAM],
  UpToOneDay: [
    NAMES.BANK_TRANSFER_RTGS,
    NAMES.FEDWIRE,
    NAMES.PAYAMIGO_AR_OBT,
    NAMES.PAYAMIGO_COP,
    NAMES.PAYAMIGO_COP_DEPOSIT,
  ],
  OneToThreeDays: [
    NAMES.ACH,
    NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA,
    NAMES.BANKING_CIRCLE_SEPA,
    NAMES.BANKING_CIRCLE_SEPA_UK,
    NAMES.BILL_PAY_APAYLO,
    NAMES.OPENPAYD_SEPA,
  ],
  OneToFiveDays: [
    NAMES.BANK_TRANSFER_SWIFT,
    NAMES.BANK_TRANSFER_SWIFT_EUROPE,
    NAMES.BANK_TRANSFER_SWIFT_UK_EMI,
    NAMES.ETANA_CONNECT,
    NAMES.ETANA_CUSTODY,
  ],
};

/** Its processing times are keys of the SDK's texts; those of a flag are shown as they come. */
export const METHODS_CONFIG_STATIC: MethodsConfigDocument = {
  [FALLBACK]: {
    [FALLBACK]: Object.fromEntries(
      Object.entries(METHODS_BY_PROCESSING_TIME).flatMap(([time, names]) =>
        names.map((name) => [name, { processingTime: `Common.ProcessingTime.${time}` }]),
      ),
    ),
  },
};

export interface MethodConfig {
  disabled?: boolean;
  /** Takes the place of the network's confirmation time. */
  processingTime?: string;
  [member: string]: unknown;
}

type Levels<Leaf> = Record<string, Record<string, Record<string, Leaf>>>;

/** By mode, then asset, then method name; each may be a wildcard. */
export type MethodsConfigDocument = Levels<MethodConfig>;

export interface MethodRollout {
  gate?: string;
  experiment?: string;
  enabledVariants?: string[];
}

export type FundingMethodsConfigs = Levels<MethodRollout>;
