export default {
  'LOAN_CENTRE.MARGIN_CALL.ADD_MONEY': 'Geld einzahlen',
  'LOAN_CENTRE.MARGIN_CALL.BODY':
    'Deine Sicherheiten decken den Kredit nicht mehr ausreichend. Zahle einen Kredit zurück oder zahle Geld ein, sonst müssen wir womöglich Bestände verkaufen.',
  'LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN': 'Kredit zurückzahlen',
  'LOAN_CENTRE.MARGIN_CALL.TITLE': 'Margin Call für deinen Kredit',
};
