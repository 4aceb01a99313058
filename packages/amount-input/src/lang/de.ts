/**
 * The keypad's accessibility labels in German, under the keys of `texts.ts`.
 */
export default {
  'amountInput.decimalSeparator': 'Dezimaltrennzeichen',
  'amountInput.delete': 'Löschen',
};
