/*
 * Offers transfers in the local currencies of Brazil, Mexico, Argentina and Colombia, a deposit
 * and a withdrawal for each. The country constants hold what both directions share, and each entry
 * adds its bounds, fees and details. The details map a field of the request to the check that it
 * must pass, mostly validators from the funding SDK.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk/constants';
import * as valid from '@frontend/funding-sdk/latam';
import { requireAsset } from '../../market/prices';
import type { FundingMethod } from './method';
import { livesIn } from './regions';

const [USD, USDC] = [requireAsset('USD'), requireAsset('USDC')];

/**
 * The bounds and fees of an entry are in the local currency given here, while heldIn names what
 * the customer's balance is kept in.
 */
const moving = (currency: string, country: string) => ({
  asset: requireAsset(currency),
  heldIn: [USD, USDC],
  isOfferedTo: livesIn(country),
  sortWeight: 90,
});
const BRAZIL = moving('BRL', 'BR');
const MEXICO = moving('MXN', 'MX');
const ARGENTINA = moving('ARS', 'AR');
/**
 * Spread into both directions, so the deposit and the withdrawal offer the same banks.
 */
const COLOMBIA = {
  ...moving('COP', 'CO'),
  record: () => ({
    bank_codes: [
      { code: '0104', name: 'Banco de la Sabana' },
      { code: '0107', name: 'Banco del Páramo' },
      { code: '0109', name: 'Banco Guajiro' },
      { code: '0113', name: 'Banco Quindiano' },
      { code: '0131', name: 'Cooperativa Tayrona' },
      { code: '0140', name: 'Crédito Llanero' },
      { code: '0152', name: 'Financiera Magdalena' },
    ],
  }),
};

/**
 * A missing text takes the default, which fails the comparison, so an absent field counts as not
 * given. Nothing beyond presence is checked.
 */
const isGiven = (text = '') => text !== '';
const ARGENTINE_ACCOUNT = { cuit: valid.isValidCuit, cbu: valid.isValidCbuCvuAlias };
/**
 * Asked for in both directions. The deposit adds a phone number, the withdrawal the account to pay
 * into. Their fees differ in kind: the deposit takes 1 percent, which is 200 on the minimum of
 * 20000, and the withdrawal a fixed 4500.
 */
const COLOMBIAN_PERSON = {
  document_type: isGiven,
  document_number: (text?: string) => valid.isValidCopDocumentNumber(text),
  bank_code: isGiven,
};

/** The customer holds dollars: each amount is converted as it comes or goes. */
export const LATAM_METHODS: readonly FundingMethod[] = [
  {
    ...BRAZIL,
    direction: 'deposit',
    name: NAMES.PAYAMIGO_PIX,
    minimum: '20',
    maximum: '50000',
    details: { cpf: valid.isValidCpfOrCnpj },
  },
  {
    ...BRAZIL,
    direction: 'withdraw',
    name: NAMES.PAYAMIGO_PIX,
    minimum: '50',
    maximum: '50000',
    fee: '2',
    details: { cpf: valid.isValidCpfOrCnpj, pix_key: valid.isValidPixKey },
  },
  {
    ...MEXICO,
    direction: 'deposit',
    name: NAMES.PAYAMIGO_SPEI,
    minimum: '100',
    maximum: '200000',
    details: { curp: valid.isValidCurpOrRfc },
  },
  {
    ...MEXICO,
    direction: 'withdraw',
    name: NAMES.PAYAMIGO_SPEI,
    minimum: '200',
    maximum: '200000',
    fee: '12',
    details: { curp: valid.isValidCurpOrRfc, clabe: valid.isValidClabe },
  },
  {
    ...ARGENTINA,
    direction: 'deposit',
    name: NAMES.PAYAMIGO_AR_OBT,
    minimum: '5000',
    maximum: '20000000',
    details: ARGENTINE_ACCOUNT,
  },
  {
    ...ARGENTINA,
    direction: 'withdraw',
    name: NAMES.PAYAMIGO_AR_OBT,
    minimum: '10000',
    maximum: '20000000',
    details: ARGENTINE_ACCOUNT,
  },
  {
    ...COLOMBIA,
    direction: 'deposit',
    name: NAMES.PAYAMIGO_COP_DEPOSIT,
    minimum: '20000',
    maximum: '50000000',
    feePercentage: '1',
    details: { ...COLOMBIAN_PERSON, phone_number: valid.isValidCopPhoneNumber },
  },
  {
    ...COLOMBIA,
    direction: 'withdraw',
    name: NAMES.PAYAMIGO_COP,
    minimum: '50000',
    maximum: '50000000',
    fee: '4500',
    details: {
      ...COLOMBIAN_PERSON,
      account_type: isGiven,
      account_number: valid.isValidCopAccountNumber,
    },
  },
];
