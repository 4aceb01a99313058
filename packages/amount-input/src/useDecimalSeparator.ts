/*
 * Derives the decimal mark from the number format in the formatting settings.
 */
import { getNumberSeparators, useFormattingSettings } from '@frontend/formatting-core';

export const useDecimalSeparator = () =>
  getNumberSeparators(useFormattingSettings().numberFormat).decimalSeparator;
