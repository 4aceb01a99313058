const en = {
  'designSystem.back': 'Back',
  'designSystem.chart':
    'Chart from {{first}} to {{last}}, {{change}}. Lowest: {{lowest}}. Highest: {{highest}}.',
  'designSystem.chartEmpty': 'Chart without data',
  'designSystem.clear': 'Clear',
  'designSystem.close': 'Close',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Delete',
  'designSystem.depthChart':
    'Order book around {{midPrice}}. Buy orders: {{bids}}. Sell orders: {{asks}}.',
  'designSystem.failure.offline': 'You’re offline. This will load once you’re connected.',
  'designSystem.failure.retry': 'Try again',
  'designSystem.failure.screen': 'We couldn’t load this page. Please try again.',
  'designSystem.failure.section': 'We couldn’t load this.',
  'designSystem.failure.title': 'Something went wrong',
  'designSystem.hidePassword': 'Hide password',
  'designSystem.loading': 'Loading',
  'designSystem.options': 'Options',
  'designSystem.page': 'Page {{page}} of {{count}}',
  'designSystem.qrCode': 'QR code',
  'designSystem.ruleMet': '{{rule}}: met',
  'designSystem.ruleNotMet': '{{rule}}: not met',
  'designSystem.search': 'Search',
  'designSystem.showPassword': 'Show password',
  'designSystem.spread': 'Spread {{spread}}',
  'designSystem.swipeArea': 'Swipe to Confirm Area',
  'designSystem.takePhoto': 'Take photo',
};

/** A text that the design system brings itself: mostly names of buttons that show only an icon. */
export type KitTextKey = keyof typeof en;
type Texts = Record<KitTextKey, string>;

const de: Texts = {
  'designSystem.back': 'Zurück',
  'designSystem.chart':
    'Diagramm von {{first}} bis {{last}}, {{change}}. Tiefster Wert: {{lowest}}. Höchster Wert: {{highest}}.',
  'designSystem.chartEmpty': 'Diagramm ohne Daten',
  'designSystem.clear': 'Leeren',
  'designSystem.close': 'Schließen',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Löschen',
  'designSystem.depthChart':
    'Orderbuch um {{midPrice}}. Kauforders: {{bids}}. Verkaufsorders: {{asks}}.',
  'designSystem.failure.offline': 'Du bist offline. Es wird geladen, sobald du verbunden bist.',
  'designSystem.failure.retry': 'Erneut versuchen',
  'designSystem.failure.screen': 'Diese Seite konnte nicht geladen werden.',
  'designSystem.failure.section': 'Das konnte nicht geladen werden.',
  'designSystem.failure.title': 'Etwas ist schiefgelaufen',
  'designSystem.hidePassword': 'Passwort verbergen',
  'designSystem.loading': 'Wird geladen',
  'designSystem.options': 'Optionen',
  'designSystem.page': 'Seite {{page}} von {{count}}',
  'designSystem.qrCode': 'QR-Code',
  'designSystem.ruleMet': '{{rule}}: erfüllt',
  'designSystem.ruleNotMet': '{{rule}}: nicht erfüllt',
  'designSystem.search': 'Suchen',
  'designSystem.showPassword': 'Passwort anzeigen',
  'designSystem.spread': 'Spread {{spread}}',
  'designSystem.swipeArea': 'Zum Bestätigen wischen',
  'designSystem.takePhoto': 'Foto aufnehmen',
};

const es: Texts = {
  'designSystem.back': 'Atrás',
  'designSystem.chart':
    'Gráfico desde {{first}} hasta {{last}}, {{change}}. Mínimo: {{lowest}}. Máximo: {{highest}}.',
  'designSystem.chartEmpty': 'Gráfico sin datos',
  'designSystem.clear': 'Borrar',
  'designSystem.close': 'Cerrar',
  'designSystem.code': 'Código',
  'designSystem.delete': 'Eliminar',
  'designSystem.depthChart':
    'Libro de órdenes en torno a {{midPrice}}. Órdenes de compra: {{bids}}. Órdenes de venta: {{asks}}.',
  'designSystem.failure.offline': 'No tienes conexión. Se cargará cuando vuelvas a conectarte.',
  'designSystem.failure.retry': 'Reintentar',
  'designSystem.failure.screen': 'No hemos podido cargar esta página.',
  'designSystem.failure.section': 'No hemos podido cargar esto.',
  'designSystem.failure.title': 'Algo ha salido mal',
  'designSystem.hidePassword': 'Ocultar contraseña',
  'designSystem.loading': 'Cargando',
  'designSystem.options': 'Opciones',
  'designSystem.page': 'Página {{page}} de {{count}}',
  'designSystem.qrCode': 'Código QR',
  'designSystem.ruleMet': '{{rule}}: se cumple',
  'designSystem.ruleNotMet': '{{rule}}: no se cumple',
  'designSystem.search': 'Buscar',
  'designSystem.showPassword': 'Mostrar contraseña',
  'designSystem.spread': 'Diferencial {{spread}}',
  'designSystem.swipeArea': 'Desliza para confirmar',
  'designSystem.takePhoto': 'Tomar foto',
};

const fr: Texts = {
  'designSystem.back': 'Retour',
  'designSystem.chart':
    'Graphique de {{first}} à {{last}}, {{change}}. Minimum : {{lowest}}. Maximum : {{highest}}.',
  'designSystem.chartEmpty': 'Graphique sans données',
  'designSystem.clear': 'Effacer',
  'designSystem.close': 'Fermer',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Supprimer',
  'designSystem.depthChart':
    'Carnet d’ordres autour de {{midPrice}}. Ordres d’achat : {{bids}}. Ordres de vente : {{asks}}.',
  'designSystem.failure.offline':
    'Vous êtes hors ligne. Le chargement reprendra une fois la connexion rétablie.',
  'designSystem.failure.retry': 'Réessayer',
  'designSystem.failure.screen': 'Impossible de charger cette page.',
  'designSystem.failure.section': 'Impossible de charger ce contenu.',
  'designSystem.failure.title': 'Une erreur est survenue',
  'designSystem.hidePassword': 'Masquer le mot de passe',
  'designSystem.loading': 'Chargement',
  'designSystem.options': 'Options',
  'designSystem.page': 'Page {{page}} sur {{count}}',
  'designSystem.qrCode': 'Code QR',
  'designSystem.ruleMet': '{{rule}} : respecté',
  'designSystem.ruleNotMet': '{{rule}} : non respecté',
  'designSystem.search': 'Rechercher',
  'designSystem.showPassword': 'Afficher le mot de passe',
  'designSystem.spread': 'Écart {{spread}}',
  'designSystem.swipeArea': 'Faites glisser pour confirmer',
  'designSystem.takePhoto': 'Prendre une photo',
};

export const kitLanguages = { en, de, es, fr };
