/**
 * Holds the French texts for the deposit match offer, its notices and the suggested next steps,
 * under the same keys as the other languages. Apostrophes are typographic ones, which also keeps
 * them from ending the single-quoted strings; a straight one would have to be escaped. USDG and
 * USDG_PLUS share their title and differ in the description, which speaks of members in the
 * second, so a change to one title usually concerns both. Promotion and date are filled into the
 * notices, where the quotation marks around the promotion belong to the text and not to the value.
 * Customers are addressed as "vous".
 */
export default {
  'DEPOSIT_MATCH_EXPERIMENT.BODY':
    'Participez maintenant, et nous ajoutons au moins {{percentage}} à ce que vous déposez.',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT': 'Déposer',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW': 'Participer',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS': 'Ce qui compte',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY':
    'À partir de maintenant, vos dépôts comptent s’ils remplissent les conditions.',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE': 'Vous participez',
  'DEPOSIT_MATCH_EXPERIMENT.TITLE': 'Votre identité est vérifiée. Commencez avec une récompense',
  'DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW': 'Pour aller plus loin',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.DESCRIPTION': 'Possédez tout un thème en un seul achat.',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.TITLE': 'Acheter un panier',
  'NEXT_BEST_ACTION.ITEM.CONVERT.DESCRIPTION': 'Changez un actif en un autre en quelques secondes.',
  'NEXT_BEST_ACTION.ITEM.CONVERT.TITLE': 'Convertir des cryptos',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.DESCRIPTION':
    'Nous achetons ou vendons pour vous dès que le cours est bon.',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.TITLE': 'Fixer un cours cible',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.DESCRIPTION':
    'Des actions de sociétés que vous connaissez, 24 heures sur 24.',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.TITLE': 'Négocier des actions tokenisées',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.DESCRIPTION':
    'Prenez position à la hausse comme à la baisse.',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.TITLE': 'Découvrir les futures',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.DESCRIPTION':
    'Investissez un peu à la fois, automatiquement.',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.TITLE': 'Lancer un achat récurrent',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.DESCRIPTION':
    'Une récompense pour vous et pour chaque ami qui investit.',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.TITLE': 'Invitez vos amis',
  'NEXT_BEST_ACTION.ITEM.TRADE.DESCRIPTION': 'Choisissez parmi des centaines d’actifs.',
  'NEXT_BEST_ACTION.ITEM.TRADE.TITLE': 'Acheter des cryptos',
  'NEXT_BEST_ACTION.ITEM.USDG.DESCRIPTION':
    'Avec Auto Earn activé, les dollars numériques rapportent chaque semaine.',
  'NEXT_BEST_ACTION.ITEM.USDG.TITLE': 'Recevez {{rate}} par an sur l’USDG',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.DESCRIPTION':
    'Avec Auto Earn activé, les dollars numériques rapportent plus aux membres.',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.TITLE': 'Recevez {{rate}} par an sur l’USDG',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.DESCRIPTION':
    'Des frais plus bas et des récompenses plus élevées, pour les membres.',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.TITLE': 'Plus d’avantages avec {{APP_TITLE}}+',
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Vos dépôts nets sont restés inférieurs à ce qu’exige « {{promotion}} » pendant la période de conservation.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Votre récompense a été reprise',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Déposer de l’argent',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Vos dépôts nets sont inférieurs à ce qu’exige « {{promotion}} ». Redéposez l’argent avant le {{date}} pour garder votre récompense.',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY.STOCKS':
    'Les actions que vous détenez ici sont passées sous ce que « {{promotion}} » exige. Transférez des actions ici avant le {{date}} pour garder votre récompense.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Vous risquez de perdre votre récompense',
  'DEPOSIT_MATCH.GRACE_PERIOD.TRANSFER': 'Transférer des actions',
  'DEPOSIT_MATCH.NAME': 'Bonus de dépôt',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_ACTIVE':
    'Votre abonnement {{APP_TITLE}}+ ajoute <Color>{{percentage}}</Color> à votre bonus',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_INACTIVE':
    'Recevez un bonus de <Color>{{percentage}}</Color> avec {{APP_TITLE}}+',
};
