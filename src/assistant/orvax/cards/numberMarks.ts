import {
  createAssetFormatter,
  getNumberSeparators,
  type NumberSeparators,
  useFormattingSettings,
  usePercentSuffix,
} from '@frontend/formatting-core';

/** What stands between and around the digits, for texts that are written on the UI thread. */
export interface NumberMarks extends NumberSeparators {
  percent: string;
  beforeDollars: string;
  afterDollars: string;
}

export const ENGLISH_MARKS: NumberMarks = {
  decimalSeparator: '.',
  groupSeparator: ',',
  percent: '%',
  beforeDollars: '$',
  afterDollars: '',
};

/** Those of the customer's number format. */
export function useNumberMarks(): NumberMarks {
  const { numberFormat } = useFormattingSettings();
  const percent = usePercentSuffix();
  const sample = createAssetFormatter('USD', undefined, numberFormat, { decimals: 'none' })(0);
  const [beforeDollars = '', afterDollars = ''] = sample.split('0');
  return { ...getNumberSeparators(numberFormat), percent, beforeDollars, afterDollars };
}
