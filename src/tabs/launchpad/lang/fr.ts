/**
 * French texts of the launchpad, with the keys of `texts.ts`. The checklist passes `done` and
 * `total` by name, so a translation may move these placeholders but not rename them.
 */
export default {
  'LAUNCHPAD.CHECKLIST.ADD_WATCHLIST_ITEMS_COMPLETED': 'Liste de suivi créée',
  'LAUNCHPAD.CHECKLIST.DEPOSIT_COMPLETED': 'Premier dépôt effectué',
  'LAUNCHPAD.CHECKLIST.ENABLE_EARN_COMPLETED': 'Auto Earn est activé',
  'LAUNCHPAD.CHECKLIST.ENABLE_NOTIFICATIONS_COMPLETED': 'Notifications activées',
  'LAUNCHPAD.CHECKLIST.PROGRESS': '{{done}} sur {{total}} terminées',
  'LAUNCHPAD.CHECKLIST.TITLE': 'Pour commencer',
  'LAUNCHPAD.EXPLORER.STEPS.DEPOSIT': 'Faire un dépôt',
  'LAUNCHPAD.EXPLORER.STEPS.EARN': 'Activer Auto Earn',
  'LAUNCHPAD.EXPLORER.STEPS.NOTIFICATIONS': 'Activer les notifications',
  'LAUNCHPAD.EXPLORER.STEPS.WATCHLIST': 'Créer une liste de suivi',
};
