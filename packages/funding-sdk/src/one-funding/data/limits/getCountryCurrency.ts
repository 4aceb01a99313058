import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy';
import { ASSETS } from '../../../core/constants';

/** Currencies that can be paid in, though values aren't first shown in them. */
const PAID_IN: Partial<Record<string, string>> = {
  AR: 'ARS',
  BR: 'BRL',
  CO: 'COP',
  MX: 'MXN',
  PL: 'PLN',
};

/** Nothing for a country whose customers have dollars for want of their own currency. */
export const findCountryCurrency = (country: string): string | undefined =>
  DEFAULT_QUOTES[country] ?? PAID_IN[country];

export const getCountryCurrency = (country: string): string =>
  findCountryCurrency(country) ?? ASSETS.USD;
