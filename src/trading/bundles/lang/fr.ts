/**
 * Holds the French wording under the keys shared with the German and Spanish tables, addressing
 * the reader as "vous". A bundle is a "panier", so adjectives and participles about it are
 * masculine, as in "Rééquilibré" and "défait". Apostrophes in the texts are typographic (’), which
 * also lets them sit inside single-quoted strings; a straight one would end the string unless
 * escaped. The rebalancing notes differ by the interval in their key, with DEFAULT naming no fixed
 * period and TOKENIZED describing market hours instead. Slots and paired tags must survive edits
 * unchanged, as must the space that ends BULLET_4_SUBTITLE.
 */
export default {
  'BUNDLES.AUTHOR.AUDIENCE': '{{count}} abonnés',
  'BUNDLES.AUTHOR.SINCE': 'depuis {{year}}',
  'BUNDLES.AUTHOR.TITLE': 'Composé par',
  'BUNDLES.AUTHOR.VERIFIED': 'Vérifié',
  'BUNDLES.AUTHOR.WEBSITE': 'Site web',
  'BUNDLES.BALANCE.ACTIONS.UNBUNDLE': 'Défaire',
  'BUNDLES.BALANCE.TITLE': 'Vous détenez',
  'BUNDLES.DEFINE.ASSETS': 'Ce qu’il contient',
  'BUNDLES.DEFINE.MARKET_CLOSED.BUY':
    'La Bourse est fermée. Achetez ce panier à l’ouverture, ou choisissez un achat récurrent ci-dessus.',
  'BUNDLES.DEFINE.MARKET_CLOSED.SELL':
    'La Bourse est fermée. Vous pourrez vendre ce panier à l’ouverture.',
  'BUNDLES.DEFINE.NOTHING_LEFT':
    'Vous avez exclu tous les actifs de ce panier : il ne reste rien à acheter.',
  'BUNDLES.DEFINE.NOTHING_LEFT.CHANGE': 'Modifier les exclusions',
  'BUNDLES.DEFINE.TITLE.BUY': 'Acheter {{name}}',
  'BUNDLES.DEFINE.TITLE.SELL': 'Vendre {{name}}',
  'BUNDLES.DEFINE.DELISTED':
    'Vous gardez ce qui ne peut plus être vendu : {{assets}}. Pour le retirer, défaites le panier.',
  'BUNDLES.DEFINE.TOO_SMALL_TO_SELL':
    'Ce qu’il reste est trop petit pour être vendu. Défaites le panier pour en récupérer les actifs.',
  'BUNDLES.LEAVE_OUT.TITLE': 'Exclure des actifs',
  'BUNDLES.LEAVE_OUT.BODY': 'Vos prochains achats peuvent en ignorer certains.',
  'BUNDLES.LEAVE_OUT.BODY_some': 'Exclus de vos prochains achats : {{assets}}',
  'BUNDLES.ORDERS.ANOTHER': 'En créer un autre',
  'BUNDLES.ORDERS.ERROR': 'Impossible de charger vos achats récurrents',
  'BUNDLES.ORDERS.NEXT': 'Prochain achat le {{date}}',
  'BUNDLES.ORDERS.NONE.BODY':
    'Investissez la même somme chaque semaine ou chaque mois, quels que soient les cours. Arrêtez à tout moment.',
  'BUNDLES.ORDERS.NONE.TITLE': 'Achat récurrent',
  'BUNDLES.ORDERS.PAUSED': 'Suspendu : voir pourquoi',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DAILY_INFO':
    'Rééquilibré chaque jour. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DEFAULT_INFO':
    'Rééquilibré de temps en temps. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_MONTHLY_INFO':
    'Rééquilibré chaque mois. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_QUARTERLY_INFO':
    'Rééquilibré tous les trois mois. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_TOKENIZED_INFO':
    'Contient des actions tokenisées, négociables quand leur marché est ouvert. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_WEEKLY_INFO':
    'Rééquilibré chaque semaine. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_YEARLY_INFO':
    'Rééquilibré chaque année. <Link>En savoir plus</Link>',
  'BUNDLES.TRANSACTION.RISK_RATING.HIGHER_RISK_BUNDLE':
    'Ce panier comporte plus de risque que vos réponses ne le suggèrent pour vous.',
  'BUNDLES.TRANSACTION.RISK_RATING.LOWER_RISK_BUNDLE':
    'Ce panier comporte moins de risque que vos réponses ne le suggèrent pour vous.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.DESCRIPTION':
    'Ses actifs passent à la nouvelle version. Vous pourrez à nouveau l’acheter et le vendre dans un instant.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.TITLE': 'Ce panier est en cours de mise à jour',
  'BUNDLES_V2.COMPOSITION_DETAILS.DISCLAIMER':
    'Votre argent est réparti selon ces pondérations. Les montants exacts dépendent des cours au moment de l’achat.',
  'BUNDLES_V2.COMPOSITION_DETAILS.TITLE': 'Ce que contient {{name}}',
  'BUNDLES_V2.DELISTED_NOTIFICATION.BUTTON': 'Défaire {{bundleName}}',
  'BUNDLES_V2.DELISTED_NOTIFICATION.DESCRIPTION':
    'Vous gardez ce que vous avez. Pour vendre ou retirer ses actifs un par un, défaites le panier.',
  'BUNDLES_V2.DELISTED_NOTIFICATION.TITLE':
    'Un actif du panier {{bundleName}} ne peut plus être acheté',
  'BUNDLES_V2.DETAILS.ALLOCATION': 'Ce qu’il contient',
  'BUNDLES_V2.DETAILS.ALLOCATION.BALANCE': 'Valeur',
  'BUNDLES_V2.DETAILS.ALLOCATION.DRIFT': 'Hors cible',
  'BUNDLES_V2.DETAILS.ALLOCATION_HINT': 'Cible / actuel',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR': 'Certains détails n’ont pas pu être chargés.',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR_RELOAD': 'Recharger',
  'BUNDLES_V2.DETAILS.CHART_LABEL': 'Si vous aviez investi {{amount}}',
  'BUNDLES_V2.DETAILS.NOT_FOUND': 'Ce panier n’est plus proposé.',
  'BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER':
    'Les performances passées ne garantissent rien pour l’avenir. <Link>Lire la suite</Link>',
  'BUNDLES_V2.DETAILS.RISK': 'Risques',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_BODY':
    'La cible est la part que chaque actif devrait avoir. L’évolution des cours en écarte la part réelle, jusqu’à ce que le panier soit rééquilibré.',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER': 'Part cible et part réelle',
  'BUNDLES_V2.QUOTE_DETAILS.FEE': 'Frais : {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.RECEIVES': 'Acheté',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.SPENDS': 'Vendu',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.TITLE': 'Rééquilibrage {{name}}',
  'BUNDLES_V2.RISK_SHEET.BODY':
    '<Paragraph>Un panier répartit votre argent sur plusieurs actifs. Ils peuvent tous baisser en même temps, et vous pouvez perdre ce que vous avez investi.</Paragraph><Paragraph>Découvrez chaque actif dans nos <Link>fiches d’information</Link>.</Paragraph>',
  'BUNDLES_V2.RISK_SHEET.TITLE': 'Ce qui peut mal tourner',
  'BUNDLES_V2.UNBUNDLE.CONFIRM': 'Défaire',
  'BUNDLES_V2.UNBUNDLE.BODY':
    'Ces actifs restent sur votre compte, et vous pouvez vendre chacun séparément. Rien n’est vendu, et il n’y a pas de frais.',
  'BUNDLES_V2.UNBUNDLE.DONE.BODY':
    'Ses actifs sont dans votre portefeuille, et librement négociables.',
  'BUNDLES_V2.UNBUNDLE.DONE.PORTFOLIO': 'Voir le portefeuille',
  'BUNDLES_V2.UNBUNDLE.DONE.TITLE': '{{name}} est défait',
  'BUNDLES_V2.UNBUNDLE.EMPTY': 'Il ne reste rien dans ce panier.',
  'BUNDLES_V2.UNBUNDLE.FAILED': 'Le panier n’a pas été défait, et rien n’a changé. Réessayez.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.BUTTON': 'Compris',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.DESCRIPTION':
    'Votre panier est inchangé. Réessayez dans un petit moment.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.TITLE':
    'Les paniers ne peuvent pas être défaits pour l’instant',
  'BUNDLES_V2.UNBUNDLE.TITLE': 'Défaire {{name}}',
  'BUNDLES_V2.UNBUNDLE.TOTAL': 'Ensemble',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TEXT':
    'Vous détenez une part de chaque société, et ses dividendes sont à vous.',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TITLE': 'De vraies actions',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TEXT':
    'Tout s’achète d’un coup : l’ordre attend donc quand la Bourse est fermée.',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TITLE': 'Horaires du marché',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TEXT':
    'Chaque panier a un niveau de risque. Nous vous signalons quand il ne correspond pas au vôtre.',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TITLE': 'Un risque qui vous convient',
  'BUNDLES.INTRO.STOCKS.RECOMMENDED': 'Adapté à votre risque',
  'BUNDLES.INTRO.STOCKS.TEXT': 'Un seul achat répartit votre argent sur plusieurs sociétés.',
  'BUNDLES.INTRO.STOCKS.TITLE': 'Paniers d’actions',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT':
    'Un jeton suit le cours d’une action, détenue pour vous. Il ne donne aucun droit de vote.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE': 'Qu’est-ce qu’une action tokenisée',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT':
    'Tout s’achète d’un coup : l’ordre attend donc quand le marché est fermé.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE': 'Horaires du marché',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION': 'Commencer',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT':
    'Ce panier contient des actions tokenisées. Avant que vous puissiez l’acheter, nous devons vous poser quelques questions à leur sujet.',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE': 'Une étape avant d’acheter',
  'BUNDLES.INTRO.TOKENIZED.TEXT': 'Ce panier contient des sociétés sous forme de jetons.',
  'BUNDLES.INTRO.TOKENIZED.TITLE': 'Paniers d’actions tokenisées',
  'CRYPTO_BUNDLES.INTRO.CONTINUE': 'Continuer',
  'CRYPTO_BUNDLES.INTRO.NEXT': 'Suivant',
  'CRYPTO_BUNDLES.INTRO.SEE_BUNDLES': 'Voir les paniers',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_SUBTITLE':
    'Un seul achat répartit votre argent selon des pondérations fixes.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_TITLE': 'Beaucoup d’actifs, une décision',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_SUBTITLE':
    'Vendez-en la part que vous voulez, quand vous voulez.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_TITLE': 'Achetez et vendez à tout moment',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_SUBTITLE':
    'Un rééquilibrage régulier évite qu’un actif prenne le pas sur les autres.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_TITLE': 'Toujours équilibré',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE':
    'Les actifs d’un panier sont à vous. Défaites-le pour détenir chacun séparément. ',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK': 'Comment le prix d’un panier est-il fixé ?',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_BODY':
    'Un panier n’a pas de prix propre. Il vaut ce que ses actifs valent ensemble, à leurs cours actuels.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_TITLE': 'Le prix d’un panier',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_TITLE': 'Il reste à vous',
  'CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE':
    'Un ensemble d’actifs que vous achetez et vendez d’un seul geste.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.TITLE': 'Découvrez les paniers',
  'CRYPTO_BUNDLES.INTRO.FAQ': 'Questions et réponses',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.SUBTITLE':
    'Nous en ajoutons de temps en temps. En attendant, tous les paniers sont dans la recherche.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.TITLE':
    'Aucun panier ne correspond encore à votre risque',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.SUBTITLE': 'Tous les paniers sont dans la recherche.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.TITLE': 'Impossible de charger nos suggestions',
};
