export default {
  'messaging.connectivityStatus.offline': 'Keine Internetverbindung',
  'messaging.connectivityStatus.connecting': 'Verbindung wird hergestellt …',
  'messaging.connectivityStatus.connected': 'Wieder online',
};
