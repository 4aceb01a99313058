/** The word for a contract without an end. */
export const PERPETUAL = 'Perp';

interface MaturityParts {
  /** Two digits of this century. */
  year: string;
  month: string;
  day: string;
}

export const fromMaturityString = ({ year, month, day }: MaturityParts): Date =>
  new Date(`20${year}-${month}-${day}`);

export const isValidDate = (date: Date): boolean => !Number.isNaN(date.getTime());

const MONTH = new Intl.DateTimeFormat('en-US', { month: 'short', timeZone: 'UTC' });
const twoDigits = (value: number) => String(value % 100).padStart(2, '0');

/** The short form "27Jun25". */
export const toMaturityUiString = (date: Date): string =>
  twoDigits(date.getUTCDate()) + MONTH.format(date) + twoDigits(date.getUTCFullYear());

interface Derivative {
  perpetual?: boolean;
  maturity?: { date: Date };
  inverse?: boolean;
  inversePrefix?: 'inv' | 'coin-m';
}

export function getSymbolDescription({
  perpetual,
  maturity,
  inverse,
  inversePrefix = 'inv',
}: Derivative): string {
  const inverseMark = inversePrefix === 'coin-m' ? 'CM-' : 'Inv ';
  const prefix = inverse ? inverseMark : '';
  if (perpetual) return prefix + PERPETUAL;
  return maturity && isValidDate(maturity.date) ? prefix + toMaturityUiString(maturity.date) : '';
}
