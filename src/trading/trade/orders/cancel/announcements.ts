/*
 * Tells the customer how a cancellation ended: a toast for success or an unknown outcome, and an
 * info panel for a failure.
 */
import { OrderEndedError } from '@frontend/cts-core';
import { CheckCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { openRoute } from '../../../../base/navigation';
import { ORDER_ENDS } from '../../panels/infoPanelParams';
import { t } from './texts';

// A cancellation may end after its panel has closed, so these need no screen.

export const announceCancelled = (text: string) =>
  void ToastService.show({ icon: CheckCircle, text, direction: 'inline', tone: 'positive' });

/**
 * An order that had already ended gets the message for the way it ended. Any other error, or none,
 * gets the general failure message.
 */
export const announceNotCancelled = (error?: unknown) =>
  openRoute('InfoPanel', {
    message: error instanceof OrderEndedError ? ORDER_ENDS[error.end] : 'SCHEDULED_CANCEL_FAILED',
  });

export const announceUnknown = () =>
  void ToastService.show({ text: t('ORDERS.CANCEL.UNKNOWN'), tone: 'warning', onClose() {} });
