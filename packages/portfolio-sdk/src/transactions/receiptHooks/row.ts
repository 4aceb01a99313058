import type { ExtendedConsolidatedTransaction } from '../records';

export interface ReceiptRow {
  label: string;
  value: string;
}

/** A field's input: the transaction, with the receipt's own labels and text functions. */
export type FieldInput<Texts> = Texts & { transaction: ExtendedConsolidatedTransaction };

export const rowIfAny = (label: string, value: string | undefined): ReceiptRow | undefined =>
  value ? { label, value } : undefined;
