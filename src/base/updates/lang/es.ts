export default {
  'UPGRADE_PANEL.BUTTON': 'Actualizar en la tienda',
  'UPGRADE_PANEL.BUTTON_web': 'Cargar la nueva versión',
  'UPGRADE_PANEL.SUBTITLE':
    'Esta versión ya no funciona con tu cuenta. Instalar la más reciente lleva un momento.',
  'UPGRADE_PANEL.TITLE': 'Toca actualizar la app',
};
