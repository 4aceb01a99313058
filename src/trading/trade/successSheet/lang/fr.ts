/**
 * Gives the French wording for the sheets shown after trades, bundles, futures, share offerings,
 * DEX orders and earning. Texts are found by key, so the keys and the names in double braces have
 * to match what the callers pass, while the words around them may change order. The Positive tags
 * enclose a stretch that the caller renders, and both must survive an edit. Scheduled titles end
 * in the kind of order or in "edited", written in lower case, unlike the rest of the key.
 * Apostrophes are typographic, since a straight one would end the quoted string.
 */
export default {
  'SUCCESS.SHEET.BUY.TITLE': 'Achat {{receiveName}} effectué',
  'SUCCESS.SHEET.BUY.DESCRIPTION': 'Votre portefeuille a été crédité de {{receive}}.',
  'SUCCESS.SHEET.SELL.TITLE': 'Vente {{spendName}} effectuée',
  'SUCCESS.SHEET.SELL.DESCRIPTION': 'Votre compte a été crédité de {{receive}}.',
  'SUCCESS.SHEET.CONVERT.TITLE': 'Vous avez converti des {{spendName}} en {{receiveName}}',
  'SUCCESS.SHEET.CONVERT.DESCRIPTION': 'Votre portefeuille a été crédité de {{receive}}.',
  'SUCCESS.SHEET.SHARES.BUY.DESCRIPTION': '{{shares}} pour {{spend}}.',
  'SUCCESS.SHEET.SHARES.SELL.DESCRIPTION': '{{shares}} pour {{receive}}.',
  'SUCCESS.SHEET.SCHEDULED.TITLE.recurring': 'Votre ordre récurrent est créé',
  'SUCCESS.SHEET.SCHEDULED.TITLE.custom': 'Votre cours cible est fixé',
  'SUCCESS.SHEET.SCHEDULED.TITLE.queued': 'Votre ordre est en file d’attente',
  'SUCCESS.SHEET.SCHEDULED.TITLE.edited': 'Votre ordre est modifié',
  'SUCCESS.SHEET.WHEN.PRICE': 'Quand le cours atteint {{price}}',
  'SUCCESS.SHEET.WHEN.OPEN': 'À l’ouverture du marché',
  'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.DAY': 'Chaque jour',
  'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.WEEK': 'Chaque semaine',
  'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.TWO_WEEKS': 'Toutes les deux semaines',
  'PTL.CONFIRM.HERO.RECURRING.FREQUENCY.MONTH': 'Chaque mois',
  'SUCCESS.SHEET.BUY.INVITE.FRIENDS.TITLE': 'Vous avez acheté des {{asset}} pour {{amount}}',
  'SUCCESS.SHEET.SELL.INVITE.FRIENDS.TITLE':
    'Vous avez vendu des {{asset}} pour {{amount}}, avec un bénéfice',
  'BUNDLES.SUCCESS_SHEET.REVAMP.TITLE.BUY': 'Vous avez acheté {{amount}} du panier {{bundleName}}',
  'BUNDLES.SUCCESS_SHEET.REVAMP.TITLE.SELL': 'Vous avez vendu {{amount}} du panier {{bundleName}}',
  'SUCCESS.SHEET.BUY.ACTION.ASSISTANT.TITLE': 'Vendre automatiquement',
  'SUCCESS.SHEET.BUY.ACTION.ASSISTANT.DESCRIPTION': 'Prenez un bénéfice, ou limitez une perte',
  'SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.TITLE': 'Voir l’ordre',
  'SUCCESS.SHEET.SCHEDULED.ACTION.VIEW_ORDER.DESCRIPTION': 'Suivez-le, ou annulez-le à tout moment',
  'SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.TITLE': 'Me prévenir quand le cours bouge',
  'SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.DESCRIPTION': 'Créer une alerte de cours',
  'SUCCESS.SHEET.BUY.ACTION.TWO.TITLE': 'Racheter chaque semaine',
  'SUCCESS.SHEET.BUY.ACTION.TWO.DESCRIPTION': 'Le même montant, arrêt à tout moment',
  'SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.TITLE': 'Voir le reçu',
  'SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.DESCRIPTION': 'Prix, frais et total',
  'SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.TITLE': 'Voir le portefeuille',
  'SUCCESS.SHEET.SHARED.ACTION.VIEW_PORTFOLIO.DESCRIPTION': 'Consultez vos nouveaux soldes',
  'SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.TITLE': 'Inviter des amis',
  'SUCCESS.SHEET.SHARED.ACTION.INVITE_FRIENDS.DESCRIPTION':
    'Recevez <Positive>{{perUserRewardAmount}}</Positive> pour chaque ami qui s’inscrit et investit',
  'SUCCESS.SHEET.SELL.FUTURES.TITLE.A': '{{asset}} va baisser, selon vous ?',
  'SUCCESS.SHEET.SELL.FUTURES.TITLE.B': 'Prenez position sur {{asset}} dans les deux sens',
  'SUCCESS.SHEET.SELL.FUTURES.TITLE.C': 'Essayer les futures {{asset}}',
  'SUCCESS.SHEET.SELL.FUTURES.DESCRIPTION':
    'Les futures utilisent un levier. Vous pouvez perdre tout le montant engagé.',
  'FUTURES.SUCCESS_SHEET.REVAMP.TITLE_WITH_USD':
    'Vous avez ouvert une position {{asset}} de {{usdAmount}}',
  'FUTURES.SUCCESS_SHEET.REVAMP.TITLE':
    'Vous avez ouvert une position {{asset}} de {{usdAmount}} avec {{paymentAsset}}',
  'FUTURES.SUCCESS_SHEET.BUTTON': 'Voir la position',
  'FUTURES.PRICE_PREDICTION.SUCCESS.SHOW_POSITION_SUBTITLE': 'Suivez ses gains et ses pertes',
  'FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_TITLE': 'Ouvrir une autre position',
  'FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_SUBTITLE': 'Revenez aux marchés',
  'EQUITIES.IPO.SUCCESS_HEADING_INTERPOLATED':
    'Vous avez souscrit des actions {{receiveAsset}} pour {{amount}}',
  'SUCCESS.SHEET.DEX.BUY.TITLE': 'Votre ordre d’achat {{asset}} de {{amount}} est passé',
  'SUCCESS.SHEET.DEX.SELL.TITLE': 'Votre ordre de vente {{asset}} de {{amount}} est passé',
  'SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.TITLE': 'Voir l’ordre',
  'SUCCESS.SHEET.DEX.VIEW_ORDER.ACTION.DESCRIPTION': 'Suivez-le sur le réseau',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.ALLOCATE': 'Vous avez placé {{amount}}',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.DEALLOCATE':
    'Vous avez retiré {{amount}} de vos placements',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.PENDING_ALLOCATE': '{{amount}} en cours de placement',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.PENDING_DEALLOCATE':
    '{{amount}} en cours de retrait de vos placements',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.PENDING':
    'Cela prend plus de temps que d’habitude. Tout continue sans vous : vous pouvez quitter l’app.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.LOCKED':
    'Ce montant reste bloqué jusqu’au {{date}}, puis est de nouveau sur votre compte.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.BUY_AND_EARN':
    'Vous avez acheté des {{asset}} pour {{spendAmount}} et les avez placés',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.HYBRID_BUY_ONLY':
    'Vous avez acheté des {{asset}} pour {{spendAmount}}',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.NOT_EARNING': 'Vos {{asset}} ne rapportent pas encore',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.ALLOCATION_FAILED':
    'L’achat est dans votre portefeuille, mais nous n’avons pas pu le placer.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.RETRY_ALLOCATION': 'Réessayer',
};
