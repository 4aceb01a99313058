export default {
  'messaging.connectivityStatus.offline': 'Sin conexión',
  'messaging.connectivityStatus.connecting': 'Conectando…',
  'messaging.connectivityStatus.connected': 'Conexión restablecida',
};
