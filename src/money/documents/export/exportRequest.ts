/*
 * Turns the choices of the export screen into a request payload and a file name. The fields follow
 * from report and format, and a time range is added unless the period is 'all'. The current time
 * is passed in, so the result depends on the arguments and the device's time zone.
 */
import {
  type EXPORT_FORMATS_SUPPORTED_SUBSET,
  EXPORT_LEDGER_FIELDS,
  EXPORT_LEDGER_FIELDS_PDF_SUBSET,
  EXPORT_TRADE_FIELDS,
  EXPORT_TRADE_FIELDS_PDF_SUBSET,
} from '@frontend/portfolio-sdk';
import type { HistoryExportRequest } from '@frontend/zweb-internal-handlers';
import { formatISO } from 'date-fns/formatISO';
import { getUnixTime } from 'date-fns/getUnixTime';

export const EXPORT_REPORTS = ['ledgers', 'trades'] as const;
export const EXPORT_PERIODS = ['all', 'thisYear', 'lastYear'] as const;

export interface ExportChoice {
  report: (typeof EXPORT_REPORTS)[number];
  period: (typeof EXPORT_PERIODS)[number];
  format: (typeof EXPORT_FORMATS_SUPPORTED_SUBSET)[number];
}

/**
 * Indexed by report and then format, so a new one of either needs an entry here.
 */
const FIELDS = {
  ledgers: { CSV: EXPORT_LEDGER_FIELDS, PDF: EXPORT_LEDGER_FIELDS_PDF_SUBSET },
  trades: { CSV: EXPORT_TRADE_FIELDS, PDF: EXPORT_TRADE_FIELDS_PDF_SUBSET },
};

/** What to ask the backend for, and what to call the file. Years are the customer's own. */
export function planExport({ report, period, format }: ExportChoice, now: Date) {
  const payload: HistoryExportRequest = { report, format, fields: FIELDS[report][format] };
  // Without a year to name, the file carries the day: ledgers-2025-03-09.
  if (period === 'all')
    return { payload, name: `${report}-${formatISO(now, { representation: 'date' })}` };
  // In March 2025, 'lastYear' gives 2024: from local midnight on 1 January 2024 to the same on 1
  // January 2025, in seconds.
  const year = now.getFullYear() - (period === 'lastYear' ? 1 : 0);
  const range = {
    start_time: getUnixTime(new Date(year, 0)),
    end_time: getUnixTime(new Date(year + 1, 0)),
  };
  return { payload: { ...payload, ...range }, name: `${report}-${year}` };
}
