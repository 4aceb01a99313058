export default {
  'LOAN_CENTRE.MARGIN_CALL.ADD_MONEY': 'Añadir dinero',
  'LOAN_CENTRE.MARGIN_CALL.BODY':
    'Tu garantía ya no cubre el préstamo con seguridad. Devuelve un préstamo o añade dinero, o podríamos tener que vender algunos de tus activos.',
  'LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN': 'Devolver préstamo',
  'LOAN_CENTRE.MARGIN_CALL.TITLE': 'Tu préstamo necesita más garantía',
};
