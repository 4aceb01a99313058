/*
 * Defines the info sheets that explain a borrowing figure or loan health.
 */
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import type { LoanInfoSheetVariant } from '../params';
import { t } from './texts';

/**
 * Maps a variant to the middle of its text key: 'limit' leads to
 * LOAN_CENTRE.TOOLTIP.BORROWING_LIMIT.TITLE. The `satisfies` makes a variant without an entry a
 * type error.
 */
export const FIGURES = {
  available: 'AVAILABLE_TO_BORROW',
  limit: 'BORROWING_LIMIT',
  interest: 'DAILY_INTEREST',
} as const satisfies Record<LoanInfoSheetVariant, string>;

export const loanInfoSheets = infoSheets({
  LoanInfoSheet: ({ variant }: { variant: LoanInfoSheetVariant }) => ({
    title: t(`LOAN_CENTRE.TOOLTIP.${FIGURES[variant]}.TITLE`),
    body: t(`LOAN_CENTRE.TOOLTIP.${FIGURES[variant]}.BODY`),
  }),
  LoanHealthSheet: () => ({
    title: t('LOAN_CENTRE.HEALTH.TITLE'),
    body: t('LOAN_CENTRE.HEALTH.BODY'),
  }),
});
