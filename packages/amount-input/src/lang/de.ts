export default {
  'amountInput.delete': 'Löschen',
};
