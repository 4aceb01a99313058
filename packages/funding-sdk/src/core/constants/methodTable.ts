/*
 * Ties each funding flow to its direction, the backend methods it runs, its icon and its help
 * article. Two small helpers, one for each direction, build the rows, and the look-up from flow to
 * mode is derived from the finished table. A separate list ranks the flows that may be
 * recommended. Because the table is a Record over the flow keys, a new key doesn't compile until
 * it has a row.
 */
import type { FundingFlowKey } from './fundingFlowKey';
import type { FundingMode } from './fundingMode';
import type { FundingSDKIcon } from './icon';
import { METHOD_NAMES_REGEXES as FAMILIES, METHOD_NAMES as NAMES } from './methodNames';

/**
 * A method's name alone doesn't identify a row: BITCOIN stands in both a deposit and a withdrawal
 * row, so a search by name needs the mode as well.
 */
export interface MethodRow {
  mode: FundingMode;
  /** The backend's names of its methods. The four standard flows also run every unlisted one. */
  names: readonly string[];
  /** Further methods, such as one for each currency, are known by this. */
  family?: RegExp;
  /** A crypto method has none here: its network stands for it. */
  icon?: FundingSDKIcon;
  /** The id of its help article. */
  article: string;
}

type Details = Pick<MethodRow, 'family' | 'icon'>;

/**
 * Takes the mode first, so that the table's lines state only what differs. Details that are left
 * out add no keys: the Lightning rows have just mode, article and names.
 */
const row =
  (mode: FundingMode) =>
  (article: string, names: readonly string[], details?: Details): MethodRow => ({
    mode,
    article,
    names,
    ...details,
  });
/**
 * The mode is given as plain text, but the parameter's type admits only 'deposit' and 'withdraw',
 * so a misspelt one doesn't compile.
 */
const deposit = row('deposit');
const withdrawal = row('withdraw');

/**
 * Shared by many rows. IvyDeposit spreads it into a new object to add a family, which leaves the
 * shared one as it is.
 */
const BANK: Details = { icon: { type: 'Bank' } };
/**
 * Used by the deposit and the withdrawal alike, so a change of icon or family reaches both
 * directions.
 */
const INTERAC: Details = { icon: { type: 'Interac' }, family: FAMILIES.INTERAC_E_TRANSFER };
/**
 * Has the same icon as the EtanaCustodyDeposit row, but a family of its own.
 */
const ETANA_CONNECT: Details = { icon: { type: 'EtanaCustody' }, family: FAMILIES.ETANA_CONNECT };

/**
 * Both standard fiat flows list these, so a name added here becomes a way to deposit and to
 * withdraw at once. Methods with a flow of their own, such as IDEAL or BILL_PAY_APAYLO, stay out.
 */
const BANK_TRANSFERS = [
  NAMES.ACH,
  NAMES.FEDWIRE,
  NAMES.BANK_TRANSFER_RTGS,
  NAMES.BANK_TRANSFER_SWIFT,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA_INSTANT,
  NAMES.BANK_TRANSFER_SWIFT_UK_EMI,
  NAMES.BANKING_CIRCLE_FPS,
  NAMES.BANKING_CIRCLE_FPS_UK,
  NAMES.BANKING_CIRCLE_FPS_UK_EMI,
  NAMES.BANKING_CIRCLE_SEPA,
  NAMES.BANKING_CIRCLE_SEPA_UK,
  NAMES.OPENPAYD_FPS,
  NAMES.OPENPAYD_SEPA,
];

/** Which flow runs which of the backend's methods. The development backend seeds from it too. */
export const METHOD_TABLE: Readonly<Record<FundingFlowKey, MethodRow>> = {
  StandardCryptoDeposit: deposit('depositing-crypto', [NAMES.BITCOIN]),
  BitcoinLightningDeposit: deposit('lightning', [NAMES.BITCOIN_LIGHTNING]),
  StandardFiatDeposit: deposit('bank-deposits', BANK_TRANSFERS, BANK),
  BillPayApayloDeposit: deposit('bill-pay', [NAMES.BILL_PAY_APAYLO], BANK),
  PlaidEUDeposit: deposit(
    'easy-bank-transfer',
    [NAMES.BANKING_CIRCLE_PLAID_EU_PLAID, NAMES.BANKING_CIRCLE_PLAID_EU_FPS],
    { icon: { type: 'PlaidEU' } },
  ),
  PlaidUSDeposit: deposit('linked-banks', [NAMES.PLAID_US_DEPOSIT], { icon: { type: 'PlaidUS' } }),
  IvyDeposit: deposit('easy-bank-transfer', [NAMES.IVY_DEPOSIT], { ...BANK, family: FAMILIES.IVY }),
  PayPalDeposit: deposit('paypal', [NAMES.PAYPAL], {
    icon: { type: 'PayPal' },
    family: FAMILIES.PAYPAL,
  }),
  IdealDeposit: deposit('ideal', [NAMES.IDEAL], {
    icon: { type: 'Ideal' },
    family: FAMILIES.IDEAL,
  }),
  InteracETransferDeposit: deposit('interac', [NAMES.INTERAC_E_TRANSFER], INTERAC),
  WalletPayDeposit: deposit('wallet-pay', [NAMES.WALLET_PAY_DEPOSIT], {
    icon: { type: 'ApplePay' },
    family: FAMILIES.WALLET_PAY_DEPOSITS,
  }),
  CardPayDeposit: deposit('card-deposits', [NAMES.CARD_PAY_DEPOSIT], {
    family: FAMILIES.CARD_PAY_DEPOSITS,
  }),
  EtanaCustodyDeposit: deposit('etana-custody', [NAMES.ETANA_CUSTODY], {
    icon: { type: 'EtanaCustody' },
    family: FAMILIES.ETANA_CUSTODY,
  }),
  EtanaConnectDeposit: deposit('etana-connect', [NAMES.ETANA_CONNECT], ETANA_CONNECT),
  PayAmigoPixDeposit: deposit('pix', [NAMES.PAYAMIGO_PIX], BANK),
  PayAmigoSpeiDeposit: deposit('spei', [NAMES.PAYAMIGO_SPEI], BANK),
  PayAmigoArObtDeposit: deposit('argentine-pesos', [NAMES.PAYAMIGO_AR_OBT], BANK),
  PayAmigoCopDeposit: deposit('colombian-pesos', [NAMES.PAYAMIGO_COP_DEPOSIT], BANK),
  AdyenPlnBlikDeposit: deposit('blik', [NAMES.ADYEN_BLIK], { icon: { type: 'Blik' } }),

  StandardCryptoWithdrawal: withdrawal('withdrawing-crypto', [NAMES.BITCOIN]),
  BitcoinLightningWithdrawal: withdrawal('lightning', [NAMES.BITCOIN_LIGHTNING]),
  StandardFiatWithdrawal: withdrawal('bank-withdrawals', BANK_TRANSFERS, BANK),
  InteracETransferWithdrawal: withdrawal('interac', [NAMES.INTERAC_E_TRANSFER], INTERAC),
  EtanaConnectWithdrawal: withdrawal('etana-connect', [NAMES.ETANA_CONNECT], ETANA_CONNECT),
  PayAmigoPixWithdrawal: withdrawal('pix', [NAMES.PAYAMIGO_PIX], BANK),
  PayAmigoSpeiWithdrawal: withdrawal('spei', [NAMES.PAYAMIGO_SPEI], BANK),
  PayAmigoCopWithdrawal: withdrawal('colombian-pesos', [NAMES.PAYAMIGO_COP], BANK),
  MoneyGramWithdrawal: withdrawal('cash-pickup', [NAMES.MONEYGRAM], {
    icon: { type: 'Moneygram' },
  }),
  PlaidUSWithdrawalRTP: withdrawal('instant-withdrawals', [NAMES.PLAID_US_WITHDRAWAL_RTP], {
    icon: { type: 'PlaidUS' },
  }),
};

/**
 * Derived from the table so that the two can't disagree: PlaidUSDeposit gives 'deposit' and
 * MoneyGramWithdrawal 'withdraw'. Object.fromEntries knows its keys only as strings, hence the
 * cast, which holds because the table has a row for every flow key.
 */
export const FLOW_KEY_TO_FUNDING_MODE = Object.fromEntries(
  Object.entries(METHOD_TABLE).map(([flowKey, { mode }]) => [flowKey, mode]),
) as Readonly<Record<FundingFlowKey, FundingMode>>;

/** The flows that may be recommended, the most preferred first. */
export const ORDERED_RECOMMENDED_FLOWS: readonly FundingFlowKey[] = [
  'PlaidUSDeposit',
  'PlaidUSWithdrawalRTP',
  'IdealDeposit',
  'AdyenPlnBlikDeposit',
  'InteracETransferDeposit',
  'InteracETransferWithdrawal',
  'PayAmigoPixDeposit',
  'PayAmigoSpeiDeposit',
  'PlaidEUDeposit',
  'IvyDeposit',
  'WalletPayDeposit',
  'PayPalDeposit',
];
