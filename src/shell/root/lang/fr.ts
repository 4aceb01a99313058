export default {
  'CRASH.BODY': 'Cet écran n’a pas pu s’afficher. Votre compte n’est pas affecté.',
  'CRASH.RETRY': 'Réessayer',
  'CRASH.TITLE': 'Une erreur s’est produite',
  'DEVICE_OUTDATED_ANDROID.BODY':
    'Cette version d’Android est trop ancienne pour être bien prise en charge. Mettez votre appareil à jour pour que tout continue de fonctionner.',
  'DEVICE_OUTDATED_ANDROID.CONTINUE': 'Continuer',
  'MAINTENANCE.BODY':
    'Vorlan est en maintenance. L’app se rouvrira automatiquement dès que nous aurons terminé.',
  'MAINTENANCE.CHECK': 'Vérifier à nouveau',
  'MAINTENANCE.TITLE': 'Nous revenons très vite',
  'NEW_RELEASE.BODY':
    'Cette page est d’une version antérieure, où cela manque. Ce que vous avez saisi ici ne sera pas conservé.',
  'NEW_RELEASE.LOAD': 'Charger la nouvelle version',
  'NEW_RELEASE.TITLE': 'Une nouvelle version est disponible',
};
