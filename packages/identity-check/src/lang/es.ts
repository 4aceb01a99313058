export default {
  'LOCAL_IDENTITY_CHECK.BODY':
    'Esto sustituye al servicio de identidad, que pediría un documento y un selfi. Elige cómo termina.',
  'LOCAL_IDENTITY_CHECK.FAIL': 'No superar la comprobación',
  'LOCAL_IDENTITY_CHECK.LEAVE': 'Salir',
  'LOCAL_IDENTITY_CHECK.PASS': 'Superar la comprobación',
  'LOCAL_IDENTITY_CHECK.TITLE': 'Comprobación de identidad',
};
