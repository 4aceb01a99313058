export default {
  'LOCAL_PLAID.BODY':
    'Ceci remplace Plaid, où vous vous connecteriez à votre banque ou confirmeriez qui vous êtes. Choisissez comment cela se termine.',
  'LOCAL_PLAID.FAIL': 'Échouer',
  'LOCAL_PLAID.LEAVE': 'Quitter',
  'LOCAL_PLAID.PASS': 'Réussir',
  'LOCAL_PLAID.TITLE': 'Plaid',
};
