import {
  getNumberSeparators,
  type NumberSeparators,
  useFormattingSettings,
  usePercentSuffix,
} from '@frontend/formatting-core';

/** What stands between and behind the digits, for texts that are written on the UI thread. */
export interface NumberMarks extends NumberSeparators {
  percent: string;
}

export const ENGLISH_MARKS: NumberMarks = {
  decimalSeparator: '.',
  groupSeparator: ',',
  percent: '%',
};

/** Those of the customer's number format. */
export function useNumberMarks(): NumberMarks {
  const percent = usePercentSuffix();
  return { ...getNumberSeparators(useFormattingSettings().numberFormat), percent };
}
