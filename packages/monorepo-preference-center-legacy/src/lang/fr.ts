export default {
  'advancedSettings.channels.email': 'E-mail',
  'advancedSettings.preferenceGroups.priceAlerts': 'Alertes de cours',
  'bundles.title': 'Nos messages',
  'errorState.body': 'Vérifiez votre connexion, puis réessayez.',
  'notificationPermissionPromo.allow': 'Activer les notifications',
};
