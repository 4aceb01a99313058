export default {
  'UPGRADE_PANEL.BUTTON': 'Mettre à jour l’app',
  'UPGRADE_PANEL.BUTTON_web': 'Charger la nouvelle version',
  'UPGRADE_PANEL.SUBTITLE':
    'Cette version ne fonctionne plus avec votre compte. Obtenir la plus récente prend un instant.',
  'UPGRADE_PANEL.TITLE': 'Il est temps de passer à une nouvelle version',
};
