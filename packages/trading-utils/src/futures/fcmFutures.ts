import { fromFcmFuturesSymbol, toFcmFuturesSymbol } from '../symbols/symbolWrapper';

export const FCM_MONTH_CODE_TO_NUMBER: Readonly<Record<string, number>> = {
  F: 1,
  G: 2,
  H: 3,
  J: 4,
  K: 5,
  M: 6,
  N: 7,
  Q: 8,
  U: 9,
  V: 10,
  X: 11,
  Z: 12,
};

export const FCM_QUARTERLY_MONTH_CODES = ['H', 'M', 'U', 'Z'] as const;

export interface ParsedFcmFuturesSymbol {
  contractName: string;
  exchange: string;
  base: string;
  month: number;
  /** The digits as written, so 6 or 31 and never a whole year. */
  year: number;
}

const monthOf = (date: Date) => date.getMonth() + 1;

export const getFcmFuturesQuarterlyMonthCode = (date = new Date()) =>
  FCM_QUARTERLY_MONTH_CODES.find(
    (code) => (FCM_MONTH_CODE_TO_NUMBER[code] ?? 0) >= monthOf(date),
  ) ?? 'H';

/** Contract names had room for one digit of the year until 2030. */
export function generateDefaultFcmFuturesMarketSymbol(date = new Date()): string {
  const year = date.getFullYear();
  const digits = year < 2030 ? year % 10 : year % 100;
  return toFcmFuturesSymbol(`MNQ${getFcmFuturesQuarterlyMonthCode(date)}${digits}.CME`);
}

export function parseFcmFuturesSymbol(symbol: string): ParsedFcmFuturesSymbol | undefined {
  const [contractName, exchange] = fromFcmFuturesSymbol(symbol)?.toUpperCase().split('.') ?? [];
  const [, base, code = '', year] = /^(.+)([A-Z])(\d+)$/.exec(contractName ?? '') ?? [];
  const month = FCM_MONTH_CODE_TO_NUMBER[code];
  if (!contractName || !exchange || !base || !month) return undefined;
  return { contractName, exchange, base, month, year: Number(year) };
}

/** A contract still trades in the month in which it expires. */
export function isFcmFuturesSymbolExpired(symbol: string, now = new Date()): boolean {
  const contract = parseFcmFuturesSymbol(symbol);
  if (!contract) return false;
  const year = now.getFullYear() % (contract.year < 10 ? 10 : 100);
  return contract.year === year ? contract.month < monthOf(now) : contract.year < year;
}
