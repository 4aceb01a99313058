const en = {
  'messaging.connectivityStatus.offline': 'You’re offline',
  'messaging.connectivityStatus.connecting': 'Connecting…',
  'messaging.connectivityStatus.connected': 'Back online',
};

const de: typeof en = {
  'messaging.connectivityStatus.offline': 'Keine Internetverbindung',
  'messaging.connectivityStatus.connecting': 'Verbindung wird hergestellt …',
  'messaging.connectivityStatus.connected': 'Wieder online',
};

const es: typeof en = {
  'messaging.connectivityStatus.offline': 'Sin conexión',
  'messaging.connectivityStatus.connecting': 'Conectando…',
  'messaging.connectivityStatus.connected': 'Conexión restablecida',
};

const fr: typeof en = {
  'messaging.connectivityStatus.offline': 'Vous êtes hors ligne',
  'messaging.connectivityStatus.connecting': 'Connexion en cours…',
  'messaging.connectivityStatus.connected': 'Connexion rétablie',
};

export const messagingLanguages = { en, de, es, fr };
