import {
  createDateTimeFormatter,
  type FormattingSettings,
  localeOf,
} from '@frontend/formatting-core';
import { t } from './texts';

const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/;
const MIDNIGHT_UTC = /T00:00:00(\.0+)?(Z|[+-]00:00)$/i;

type DateSettings = Pick<FormattingSettings, 'dateFormat' | 'timeZone' | 'hour12'>;

/** A text that is no date is shown as the agent wrote it. */
export function formatTradeReceiptDateTime(
  text: string,
  { dateFormat, ...clock }: DateSettings = { dateFormat: localeOf('system') },
): { display: string; label: string } {
  const written = text.trim();
  const date = new Date(written);
  const dateTimeLabel = t('ORVAX_CHAT.TRADE_RECEIPT.DATE_TIME');
  if (Number.isNaN(date.getTime())) return { display: text, label: dateTimeLabel };
  if (DATE_ONLY.test(written) || MIDNIGHT_UTC.test(written)) {
    // A date alone is one of UTC: in the time zones west of it, it would be the day before.
    const format = createDateTimeFormatter(dateFormat, 'date', 'medium', { timeZone: 'UTC' });
    return { display: format(date), label: t('ORVAX_CHAT.TRADE_RECEIPT.DATE') };
  }
  const format = createDateTimeFormatter(dateFormat, 'datetime', 'medium', clock);
  return { display: format(date), label: dateTimeLabel };
}
