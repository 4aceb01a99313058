export default {
  'advancedSettings.channels.email': 'E-Mail',
  'bundles.title': 'Nachrichten von uns',
  'errorState.body': 'Prüfe deine Verbindung und versuche es noch einmal.',
};
