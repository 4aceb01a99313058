/*
 * Finds a deposit method by trying an ordered list of names against a map of methods, and tells
 * whether a name belongs to the FPS or the SEPA list. The order within a list is its priority, so
 * moving a name can change which method is found.
 */
import { ASSETS, METHOD_NAMES as NAMES } from '../../../core/constants';

export type MethodsByName<Method> = ReadonlyMap<string, Method>;

const MANUAL = [
  NAMES.BANK_TRANSFER_RTGS,
  NAMES.BANK_TRANSFER_SWIFT,
  NAMES.BANK_TRANSFER_SWIFT_UK_EMI,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA_INSTANT,
];

const FPS: string[] = [
  NAMES.BANKING_CIRCLE_FPS,
  NAMES.BANKING_CIRCLE_FPS_UK,
  NAMES.BANKING_CIRCLE_FPS_UK_EMI,
  NAMES.BANKING_CIRCLE_PLAID_EU_FPS,
];

const SEPA: string[] = [
  NAMES.BANKING_CIRCLE_SEPA,
  NAMES.BANKING_CIRCLE_SEPA_UK,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA,
  NAMES.BANK_TRANSFER_SWIFT_EUROPE_SEPA_INSTANT,
];

const EASY_BY_CURRENCY: Record<string, string[]> = {
  [ASSETS.GBP]: [NAMES.BANKING_CIRCLE_PLAID_EU_FPS],
  [ASSETS.EUR]: [NAMES.BANKING_CIRCLE_PLAID_EU_PLAID],
};
const EASY_ELSEWHERE = [
  NAMES.IVY_DEPOSIT,
  NAMES.BANKING_CIRCLE_PLAID_EU_FPS,
  NAMES.BANKING_CIRCLE_PLAID_EU_PLAID,
];

/**
 * Walks the names and not the map, so the map's own order has no effect. The result is undefined
 * when no name is present.
 */
const findFirst = <Method>(methods: MethodsByName<Method>, names: readonly string[]) =>
  names.map((name) => methods.get(name)).find(Boolean);

export const findManualDepositMethod = <Method>(
  methods: MethodsByName<Method>,
  currency: string,
) => (currency === ASSETS.CAD ? undefined : findFirst(methods, MANUAL));

/**
 * A currency with its own list never falls back to the general one: GBP without its single name
 * gives undefined.
 */
export const findEasyBankTransferMethod = <Method>(
  methods: MethodsByName<Method>,
  currency: string,
) => findFirst(methods, EASY_BY_CURRENCY[currency] ?? EASY_ELSEWHERE);

export const findFpsMethod = <Method>(methods: MethodsByName<Method>) => findFirst(methods, FPS);
export const findSepaMethod = <Method>(methods: MethodsByName<Method>) => findFirst(methods, SEPA);

export const isFpsMethod = (name: string) => FPS.includes(name);
export const isSepaMethod = (name: string) => SEPA.includes(name);
