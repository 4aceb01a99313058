export default {
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.ENABLED':
    'Je confirme être un participant admissible à un contrat (« eligible contract participant »).',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.DISABLED':
    'Je ne suis pas un participant admissible à un contrat (« eligible contract participant »).',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.ENABLED': 'Je confirme être un client autorisé.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.DISABLED': 'Je ne suis pas un client autorisé.',
};
