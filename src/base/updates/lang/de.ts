export default {
  'UPGRADE_PANEL.BUTTON': 'Im Store aktualisieren',
  'UPGRADE_PANEL.BUTTON_web': 'Neue Version laden',
  'UPGRADE_PANEL.SUBTITLE':
    'Diese Version funktioniert mit deinem Konto nicht mehr. Die neueste zu laden dauert nur einen Moment.',
  'UPGRADE_PANEL.TITLE': 'Zeit für eine neue Version',
};
