import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, selectData, withoutContent } from '../selectors';
import * as shape from '../shape';

export interface HistoryExportRequest {
  report: 'ledgers' | 'trades';
  format: 'PDF' | 'CSV' | 'TSV';
  /** The columns, in their order. Each row also begins with its transaction's id. */
  fields: readonly string[];
  /** All of them when left out. */
  types?: readonly string[];
  /** In seconds since the epoch; the whole history when left out. */
  start_time?: number;
  end_time?: number;
}

export interface OtcExportRequest {
  /** In seconds since the epoch. */
  start_date: number;
  end_date: number;
  domain: 'spot' | 'options';
}

export const { downloadReport } = operation('downloadReport', {
  module: 'reports',
  method: 'GET',
  route: '/reports/{id}/download',
  send: 'custom',
  select: selectData<Blob>,
});

export const { createHistoryExports } = operation('createHistoryExports', {
  module: 'historyExports',
  method: 'POST',
  route: '/history-exports',
  body: payload<HistoryExportRequest>(),
  select: resultOf(shape.record({ id: shape.text })),
});

export const { downloadHistoryExports } = operation('downloadHistoryExports', {
  module: 'historyExports',
  method: 'GET',
  route: '/history-exports/{exportId}/download',
  send: 'custom',
  select: selectData<Blob>,
});

export const { requestOtcEmailExport } = operation('requestOtcEmailExport', {
  module: 'historyExports',
  method: 'POST',
  route: '/history-exports/otc-email',
  body: payload<OtcExportRequest>(),
  select: withoutContent,
});
