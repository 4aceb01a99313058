export default {
  'LOCAL_IDENTITY_CHECK.BODY':
    'Das steht für den Identitätsdienst, der nach einem Dokument und einem Selfie fragen würde. Wähle, wie es ausgeht.',
  'LOCAL_IDENTITY_CHECK.FAIL': 'Nicht bestehen',
  'LOCAL_IDENTITY_CHECK.LEAVE': 'Verlassen',
  'LOCAL_IDENTITY_CHECK.PASS': 'Bestehen',
  'LOCAL_IDENTITY_CHECK.TITLE': 'Identitätsprüfung',
};
