/**
 * The keypad's accessibility labels in French, under the keys of `texts.ts`.
 */
export default {
  'amountInput.decimalSeparator': 'Séparateur décimal',
  'amountInput.delete': 'Supprimer',
};
