/**
 * The keypad's accessibility labels in Spanish, under the keys of `texts.ts`.
 */
export default {
  'amountInput.decimalSeparator': 'Separador decimal',
  'amountInput.delete': 'Eliminar',
};
