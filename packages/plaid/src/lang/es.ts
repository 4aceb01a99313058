export default {
  'LOCAL_PLAID.BODY':
    'Esto sustituye a Plaid, donde iniciarías sesión en tu banco o confirmarías quién eres. Elige cómo termina.',
  'LOCAL_PLAID.FAIL': 'Fallar',
  'LOCAL_PLAID.LEAVE': 'Salir',
  'LOCAL_PLAID.PASS': 'Completar',
  'LOCAL_PLAID.TITLE': 'Plaid',
};
