import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy';
import { ASSETS } from '../../../core/constants';

/** Currencies that can be paid in, though values aren't first shown in them. */
const PAID_IN: Partial<Record<string, string>> = {
  AR: 'ARS',
  BR: 'BRL',
  CO: 'COP',
  JP: 'JPY',
  MX: 'MXN',
  PL: 'PLN',
};

export const getCountryCurrency = (country: string): string =>
  DEFAULT_QUOTES[country] ?? PAID_IN[country] ?? ASSETS.USD;
