/*
 * Decides whether a failed action deserves a toast and picks its words.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import type { OrvaxActionOutcome } from '../tools/actionOutcomes';
import { t } from './texts';

export interface ActionResult {
  outcome: OrvaxActionOutcome;
  /** A code that says why it ended so. */
  detail?: string;
}

/**
 * Functions rather than strings, so each text is looked up when the toast is shown and not when
 * the module loads.
 */
const AUTO_EARN_ACTION_ERROR_MESSAGES = new Map<string | undefined, () => string>([
  ['not_delivered', () => t('ORVAX_CHAT.CARD.NOT_SENT')],
]);

/** What the customer chose themselves is no error. */
export const shouldShowActionErrorToast = (result: ActionResult | undefined): boolean =>
  result !== undefined && !['completed', 'cancelled', 'declined'].includes(result.outcome);

/**
 * A detail that is missing or not listed gives the fallback.
 */
export function showActionErrorToast({ detail }: ActionResult, fallback: string): void {
  const text = AUTO_EARN_ACTION_ERROR_MESSAGES.get(detail)?.() ?? fallback;
  ToastService.show({ tone: 'negative', text });
}
