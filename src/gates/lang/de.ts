export default {
  'AGE_GATE.CHECK': 'Erneut prüfen',
};
