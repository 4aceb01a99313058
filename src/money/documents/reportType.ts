export const ReportType = {
  statement: 'statement',
  taxForm: 'tax-form',
  document: 'document',
} as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];

const TEXTS: Partial<Record<ReportType, 'ACCOUNT_STATEMENTS' | 'OTHER_DOCUMENTS'>> = {
  statement: 'ACCOUNT_STATEMENTS',
  document: 'OTHER_DOCUMENTS',
};

/** What the keys of a type's texts begin with. */
export const textsOf = (type: ReportType) => `DOCUMENTS.${TEXTS[type] ?? 'TAX_DOCUMENTS'}` as const;
