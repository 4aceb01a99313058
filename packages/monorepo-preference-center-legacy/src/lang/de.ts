export default {
  'advancedSettings.channels.email': 'E-Mail',
  'advancedSettings.preferenceGroups.priceAlerts': 'Kursalarme',
  'bundles.title': 'Nachrichten von uns',
  'errorState.body': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'notificationPermissionPromo.allow': 'Mitteilungen einschalten',
};
