import { useMemo } from 'react';
import {
  createIntegerFormatter,
  createNumberFormatter,
  createPercentFormatter,
  createPercentIntervalFormatter,
  type FormatNumber,
  type FormattableValue,
  getPercentSuffix,
  type NumberFormatterOptions,
  type PercentFormatterOptions,
} from '../core';
import { byValue } from './byValue';
import { useFormattingSettings } from './settings';

/** Builds a formatter again only when the number format or the contents of the options change. */
function useFormatter<Options, Formatter>(
  create: (numberFormat: string, options?: Options) => Formatter,
  options: Options | undefined,
): Formatter {
  const { numberFormat } = useFormattingSettings();
  const stableOptions = byValue(options);
  return useMemo(() => create(numberFormat, stableOptions), [create, numberFormat, stableOptions]);
}

export function useNumberFormatter(options?: NumberFormatterOptions): FormatNumber {
  const { language } = useFormattingSettings();
  return useFormatter(
    createNumberFormatter,
    options?.language ? options : { ...options, language },
  );
}

export const useFormattedNumber = (value: FormattableValue, options?: NumberFormatterOptions) =>
  useNumberFormatter(options)(value);

export const useIntegerFormatter = (options?: NumberFormatterOptions): FormatNumber =>
  useFormatter(createIntegerFormatter, options);

export const useFormattedInteger = (value: FormattableValue, options?: NumberFormatterOptions) =>
  useFormattedNumber(value, { type: 'integer', ...options });

export const usePercentFormatter = (options?: PercentFormatterOptions): FormatNumber =>
  useFormatter(createPercentFormatter, options);

export const useFormattedPercent = (
  fraction: FormattableValue,
  options?: PercentFormatterOptions,
) => usePercentFormatter(options)(fraction);

export const usePercentIntervalFormatter = (options?: PercentFormatterOptions) =>
  useFormatter(createPercentIntervalFormatter, options);

export const usePercentSuffix = (): string =>
  getPercentSuffix(useFormattingSettings().numberFormat);
