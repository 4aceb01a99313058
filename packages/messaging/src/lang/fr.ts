export default {
  'messaging.connectivityStatus.offline': 'Vous êtes hors ligne',
  'messaging.connectivityStatus.connecting': 'Connexion en cours…',
  'messaging.connectivityStatus.connected': 'Connexion rétablie',
};
