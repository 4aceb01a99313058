export default {
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.ENABLED':
    'Confirmo que soy un participante elegible en contratos («eligible contract participant»).',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.DISABLED':
    'No soy un participante elegible en contratos («eligible contract participant»).',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.ENABLED':
    'Confirmo que soy un cliente autorizado («permitted client»).',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.DISABLED':
    'No soy un cliente autorizado («permitted client»).',
};
