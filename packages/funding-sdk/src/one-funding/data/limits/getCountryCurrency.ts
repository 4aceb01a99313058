import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy';
import { ASSETS } from '../../../core/constants';

export const getCountryCurrency = (country: string): string =>
  DEFAULT_QUOTES[country] ?? ASSETS.USD;
