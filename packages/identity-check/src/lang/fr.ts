export default {
  'LOCAL_IDENTITY_CHECK.BODY':
    'Ceci remplace le service d’identité, qui demanderait un document et un selfie. Choisissez comment cela se termine.',
  'LOCAL_IDENTITY_CHECK.FAIL': 'Échouer au contrôle',
  'LOCAL_IDENTITY_CHECK.LEAVE': 'Quitter',
  'LOCAL_IDENTITY_CHECK.PASS': 'Réussir le contrôle',
  'LOCAL_IDENTITY_CHECK.TITLE': 'Contrôle d’identité',
};
