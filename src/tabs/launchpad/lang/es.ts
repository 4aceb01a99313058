/**
 * Spanish texts of the launchpad, under the same keys as the English ones in `texts.ts`.
 * `{{done}}` and `{{total}}` are filled in by the checklist, so their names must stay
 * untranslated.
 */
export default {
  'LAUNCHPAD.CHECKLIST.ADD_WATCHLIST_ITEMS_COMPLETED': 'Lista de seguimiento creada',
  'LAUNCHPAD.CHECKLIST.DEPOSIT_COMPLETED': 'Primer depósito hecho',
  'LAUNCHPAD.CHECKLIST.ENABLE_EARN_COMPLETED': 'Auto Earn está activado',
  'LAUNCHPAD.CHECKLIST.ENABLE_NOTIFICATIONS_COMPLETED': 'Las notificaciones están activadas',
  'LAUNCHPAD.CHECKLIST.PROGRESS': '{{done}} de {{total}} hechos',
  'LAUNCHPAD.CHECKLIST.TITLE': 'Primeros pasos',
  'LAUNCHPAD.EXPLORER.STEPS.DEPOSIT': 'Haz un depósito',
  'LAUNCHPAD.EXPLORER.STEPS.EARN': 'Activa Auto Earn',
  'LAUNCHPAD.EXPLORER.STEPS.NOTIFICATIONS': 'Activa las notificaciones',
  'LAUNCHPAD.EXPLORER.STEPS.WATCHLIST': 'Sigue tus activos',
};
