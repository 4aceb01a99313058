export default {
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.ENABLED':
    'Ich bestätige, dass ich ein „Eligible Contract Participant“ bin.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.DISABLED': 'Ich bin kein „Eligible Contract Participant“.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.ENABLED':
    'Ich bestätige, dass ich ein „Permitted Client“ bin.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.DISABLED': 'Ich bin kein „Permitted Client“.',
};
