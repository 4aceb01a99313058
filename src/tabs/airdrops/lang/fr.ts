/**
 * Supplies the French texts of the airdrop feature under the keys that texts.ts uses for English.
 * Unlike the German and Spanish sets, it addresses the user formally, with 'vous'. Apostrophes are
 * the curved kind, which can stand inside single quotes; a straight one would end the string
 * unless escaped. French also puts a space before a colon, as in 'Objectif : {{formattedAmount}}'.
 * Placeholders in double braces keep their English names, since the values are filled in by name.
 * 'Tâches jusqu’au' and 'Transactions dès le' lead up to a date and can't stand alone.
 */
export default {
  'AIRDROP.BADGE.QUALIFIED': 'Conditions remplies',
  'AIRDROP.BOTTOM_SHEET.DISCLAIMER':
    'Ce que vous recevez dépend du nombre de participants. Des conditions s’appliquent.',
  'AIRDROP.COUNTDOWN.DAYS': 'jours',
  'AIRDROP.COUNTDOWN.HOURS': 'heures',
  'AIRDROP.COUNTDOWN.MINUTES': 'min',
  'AIRDROP.COUNTDOWN.SECONDS': 's',
  'AIRDROP.DETAILS.DEADLINE': 'Tâches jusqu’au',
  'AIRDROP.DETAILS.DROP_DATE': 'Date du drop',
  'AIRDROP.DETAILS.REWARD': 'Vous recevez',
  'AIRDROP.DETAILS.START': 'Transactions dès le',
  'AIRDROP.DETAILS.TITLE': 'Détails',
  'AIRDROP.EMPTY.BODY':
    'Aucun drop pour {{asset}} en ce moment. Le prochain apparaîtra sur l’accueil.',
  'AIRDROP.EMPTY.TITLE': 'Ce drop est terminé',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION':
    'Les tâches de ce drop {{asset}} n’ont pas toutes été accomplies à temps.',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION_NO_SUBSCRIPTION':
    'La plupart des drops sont réservés aux membres. Abonnez-vous maintenant pour participer au prochain.',
  'AIRDROP.FAILED_BOTTOM_SHEET.TITLE': 'Vous avez manqué le drop {{asset}}',
  'AIRDROP.HOW_DROPS_WORK.BODY':
    'Accomplissez les tâches avant l’échéance. À la date du drop, nous répartissons les cryptos entre tous ceux qui l’ont fait. Votre part arrive automatiquement dans votre portefeuille.',
  'AIRDROP.HOW_DROPS_WORK.TITLE': 'Comment fonctionnent les drops',
  'AIRDROP.PROGRESS.ERROR.BODY': 'Impossible de vérifier ce que vous avez déjà fait.',
  'AIRDROP.BUY': 'Acheter {{asset}}',
  'AIRDROP.SECTION.HOW_IT_WORKS.TITLE': 'Comment ça marche',
  'AIRDROP.TASK_DONE': 'Terminé',
  'AIRDROP.TIMER_CARD.DROP_DATE.SUBTITLE':
    'Vous avez acheté ou vendu pour {{formattedAmount}} dans les délais.',
  'AIRDROP.TIMER_CARD.DROP_DATE.TITLE': 'Vos cryptos arrivent le {{date}}',
  'AIRDROP.TIMER_CARD.STARTS': 'avant que vos transactions comptent',
  'AIRDROP.TIMER_CARD.SUBTITLE.QUALIFIED': 'Objectif : {{formattedAmount}}',
  'AIRDROP.TIMER_CARD.TITLE': 'Temps restant :',
  'AIRDROP.TIMER_CARD.TITLE.QUALIFIED': 'Vos transactions {{asset}}',
  'AIRDROP.TIMER_CARD.WARNING.RESUBSCRIBE':
    'Votre abonnement a pris fin. Réabonnez-vous avant l’échéance pour participer.',
  'AIRDROP.TITLE': 'Drop',
};
