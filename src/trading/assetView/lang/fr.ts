/**
 * Maps text keys to French wording for the asset page, addressing the reader as "vous".
 * Placeholders in {{…}} and tags such as <ProspectusLink> keep their spelling, since they are
 * matched by name. AUTO_REWARDS has one entry per plural form: by the CLDR rules French puts 0 and
 * 1 under _one ("1 actif") and 2 under _other ("2 actifs"). Apostrophes are the curly kind,
 * because a straight one would end the single-quoted string. USDG.GB_BODY says the coin aims at a
 * dollar and has no compensation scheme, where USDG.BODY says it always is worth one, so keep them
 * apart.
 */
export default {
  'ASSET_DETAIL.ABOUT.TITLE': 'À propos de {{name}}',
  'ASSETS.DOGE.BODY':
    'Dogecoin est né d’une plaisanterie en 2013 et a gardé sa communauté bon enfant. De nouvelles unités sont créées sans fin : on le dépense plus qu’on ne l’épargne.',
  'ASSETS.USDG.BODY':
    'Global Dollar vaut toujours un dollar américain. Il est adossé à des dollars et à des obligations d’État à court terme, et s’échange contre des dollars à tout moment.',
  'ASSETS.USDG.GB_BODY':
    'Global Dollar vise à valoir un dollar américain. Il est adossé à des dollars et à des obligations d’État à court terme. Aucun système d’indemnisation ne le couvre.',
  'ADP.EARN': 'Gagner',
  'ASSET_DETAIL.INFO_PANEL.CURRENT_PRICE': 'Maintenant',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_DESCRIPTION':
    'Le cours le plus bas et le plus haut des dernières 24 heures. La partie marquée va du cours d’il y a un jour au cours actuel.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_HIGH': 'Plus haut sur 24 h',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_LOW': 'Plus bas sur 24 h',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_OPEN': 'Il y a un jour',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_TITLE': 'Fourchette sur 24 h',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_DESCRIPTION':
    'Le cours de clôture le plus bas et le plus haut des 52 dernières semaines. La partie marquée va du cours d’il y a un an au cours actuel.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_HIGH': 'Plus haut sur 52 sem.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_LOW': 'Plus bas sur 52 sem.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_OPEN': 'Il y a un an',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_TITLE': 'Fourchette sur 52 semaines',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_DESCRIPTION':
    'Ce que les autres achètent et vendent sur {{APP_TITLE}}, en direct. Cela montre l’humeur du marché, mais ne dit rien de l’évolution du cours.',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_TITLE': 'Activité de trading',
  'ASSET_DETAIL.MARKET_HOURS.AFTER_MARKET': 'Après clôture',
  'ASSET_DETAIL.MARKET_HOURS.CLOSED': 'Fermé',
  'ASSET_DETAIL.MARKET_HOURS.NOTE': 'Les jours ouvrés à New York, à votre heure.',
  'ASSET_DETAIL.MARKET_HOURS.OPEN': 'Ouvert',
  'ASSET_DETAIL.MARKET_HOURS.OVERNIGHT': 'Nuit',
  'ASSET_DETAIL.MARKET_HOURS.PRE_MARKET': 'Avant ouverture',
  'AVERAGE_BUY_PRICE.PANEL.BODY':
    'Ce que vous avez payé en moyenne par unité, pour tout ce que vous détenez encore.',
  'AVERAGE_BUY_PRICE.PANEL.HEADING': 'Prix d’achat moyen',
  'AVERAGE_BUY_PRICE.PANEL.LEARN_MORE': 'En savoir plus',
  'COST_BASIS.LABEL': 'Coût d’acquisition',
  'COST_BASIS.PANEL.BODY':
    'Ce que vous avez payé pour tout ce que vous détenez : la quantité multipliée par votre prix d’achat moyen.',
  'COST_BASIS.PANEL.LEARN_MORE': 'En savoir plus',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.BODY':
    'Une position est garantie dans la devise dans laquelle elle est réglée. Ce avec quoi vous payez est d’abord converti dans cette devise.',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.TITLE': 'Pourquoi votre argent est converti',
  'PAYMENT_METHODS.FEE_PANEL.TITLE': 'Frais',
  'UNREALIZED_RETURN.PANEL.BODY':
    'Ce que vous gagneriez ou perdriez en vendant tout au cours du jour, avant frais. Ce montant évolue avec le marché jusqu’à la vente.',
  'UNREALIZED_RETURN.PANEL.HEADING': 'Performance latente',
  'UNREALIZED_RETURN.PANEL.LEARN_MORE': 'En savoir plus',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER_DETAIL':
    '{{cash}} et {{shares}} nouvelles actions pour chacune',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER_DETAIL': '{{cash}} par action',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND': 'Dividende',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND_DETAIL': '{{cash}} par action',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL': 'Présentation des résultats',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL_DETAIL': 'La société présente ses résultats',
  'ASSET_DETAIL.CORPORATE_ACTIONS.ERROR': 'Impossible de charger les événements à venir',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT': 'Division d’actions',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT_DETAIL': 'Chaque action devient {{ratio}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT': 'Regroupement d’actions',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT_DETAIL':
    'Moins d’actions, chacune de plus grande valeur',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF': 'Scission',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF_DETAIL':
    'Les actionnaires reçoivent des actions {{symbol}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER_DETAIL': '{{shares}} nouvelles actions pour chacune',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE': 'Nouveau symbole',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE_DETAIL': 'Sera négociée sous {{symbol}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.TITLE': 'À venir',
  'ASSET_DETAIL.ETF_DISCLAIMER.LEVERAGED':
    'Les fonds à effet de levier et les fonds inverses suivent leur indice au jour le jour, et peuvent perdre beaucoup sur une durée plus longue. Lisez le <ProspectusLink>prospectus</ProspectusLink> d’un fonds pour connaître ses objectifs, ses risques et ses coûts avant d’investir.',
  'ASSET_DETAIL.ETF_DISCLAIMER.TITLE': 'Avant d’investir dans un fonds',
  'ASSET_DETAIL.EU_STOCKS_DISCLAIMER':
    'Les actions tokenisées suivent le cours d’une action et ne donnent aucun droit d’actionnaire. Vous pouvez perdre ce que vous investissez. Lisez le prospectus et les informations clés sur <Link>la page produits de l’émetteur</Link>.',
  'ASSET_DETAIL.TOKENIZED_ASSET_DISCLAIMER':
    '{{asset}} suit le cours de {{underlyingAsset}}. Ce n’est pas l’action elle-même, et il ne donne aucun droit d’actionnaire. <0>Découvrir les risques</0>.',
  'DELISTINGS.CTA': 'Lire la suite',
  'DELISTINGS.DELISTED':
    '{{asset}} a été retiré de la cote le {{date}} et ne peut plus être négocié.',
  'DELISTINGS.SELL_ONLY':
    '{{asset}} sera retiré de la cote le {{date}}. D’ici là, il ne peut être que vendu.',
  'DELISTINGS.TITLE': '{{asset}} ne peut pas être acheté',
  'ASSET_DETAIL.BALANCE.AMOUNT': 'Quantité',
  'ASSET_DETAIL.BALANCE.ERROR': 'Impossible de charger votre solde',
  'ASSET_DETAIL.BALANCE.NOT_AVAILABLE': 'Non disponible',
  'ASSET_DETAIL.BALANCE.DEPOSIT': 'Déposer',
  'ASSET_DETAIL.BALANCE.WITHDRAW': 'Retirer',
  'ASSET_DETAIL.BALANCE.TITLE': 'Vous détenez',
  'ASSET_DETAIL.BALANCE.VALUE': 'Valeur',
  'ASSET_DETAIL.EARN.ALLOCATE': 'Commencer à gagner',
  'ASSET_DETAIL.EARN.ALLOCATED': '{{amount}} en staking',
  'ASSET_DETAIL.EARN.AVAILABLE': '{{amount}} disponible',
  'ASSET_DETAIL.EARN.DEALLOCATE': 'Arrêter de gagner',
  'ASSET_DETAIL.EARN.DETAILS': 'Voir ce que ça rapporte',
  'ASSET_DETAIL.EARN.UTILIZED':
    'Une partie sert de garantie et ne rapporte pas de récompenses optionnelles pendant ce temps.',
  'ASSET_DETAIL.STATS.AVERAGE_VOLUME': 'Volume moyen',
  'ASSET_DETAIL.STATS.AVERAGE_VOLUME_INFO': 'Le nombre d’actions échangées un jour ordinaire.',
  'ASSET_DETAIL.STATS.DIVIDEND_YIELD': 'Rendement du dividende',
  'ASSET_DETAIL.STATS.DIVIDEND_YIELD_INFO':
    'Les dividendes de l’année écoulée, rapportés au cours du jour.',
  'ASSET_DETAIL.STATS.EARNINGS': 'Bénéfice par action',
  'ASSET_DETAIL.STATS.EARNINGS_INFO':
    'Le bénéfice de la société sur l’année écoulée, divisé par le nombre de ses actions.',
  'ASSET_DETAIL.STATS.ERROR': 'Impossible de charger ces chiffres',
  'ASSET_DETAIL.STATS.EXPENSE_RATIO': 'Frais courants',
  'ASSET_DETAIL.STATS.EXPENSE_RATIO_INFO':
    'Ce que le fonds prélève chaque année pour ses frais de fonctionnement. C’est compris dans le cours, et ne vous est pas facturé à part.',
  'ASSET_DETAIL.STATS.MARKET_CAP': 'Capitalisation',
  'ASSET_DETAIL.STATS.MARKET_CAP_INFO':
    'Le cours multiplié par toutes les unités en circulation : ce que l’ensemble vaut aux yeux du marché.',
  'ASSET_DETAIL.STATS.NET_ASSETS': 'Actif net',
  'ASSET_DETAIL.STATS.NET_ASSETS_INFO':
    'La valeur de tout ce que le fonds détient, moins ce qu’il doit.',
  'ASSET_DETAIL.STATS.PE_RATIO': 'PER',
  'ASSET_DETAIL.STATS.PE_RATIO_INFO':
    'Le cours divisé par le bénéfice par action. Plus il est élevé, plus les acheteurs attendent de croissance.',
  'ASSET_DETAIL.STATS.RANK': 'Rang',
  'ASSET_DETAIL.STATS.RANK_INFO': 'Sa place parmi tous les cryptoactifs, par capitalisation.',
  'ASSET_DETAIL.STATS.SUPPLY': 'Offre en circulation',
  'ASSET_DETAIL.STATS.SUPPLY_INFO': 'Le nombre d’unités qui existent et peuvent être échangées.',
  'ASSET_DETAIL.STATS.TITLE': 'Chiffres clés',
  'ASSET_DETAIL.STATS.VOLUME': 'Volume sur 24 h',
  'ASSET_DETAIL.STATS.VOLUME_INFO': 'La valeur de tous les échanges des dernières 24 heures.',
  'ASSET_DETAIL.TRADING_ACTIVITY.EXPLAIN': 'À propos de l’activité de trading',
  'ASSET_DETAIL.TRADING_ACTIVITY.FEED': 'Transactions en direct',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.AUTO_REWARDS_one':
    'Récompenses automatiques sur {{count}} actif',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.AUTO_REWARDS_other':
    'Récompenses automatiques sur {{count}} actifs',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.NO_LOCKUP': 'Rien n’est bloqué.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.PAID_DIRECTLY': 'Versées directement sur votre compte.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.START_EARNING': 'Tant qu’Auto Earn est activé.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.TRADE_ANYTIME': 'Tradez à tout moment',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.WEEKLY_PAYOUTS': 'Versements hebdomadaires',
  'ASSET_DETAIL.ACTIVITY.EMPTY_BODY':
    'Vos achats, ventes et mouvements de {{asset}} apparaîtront ici.',
  'ASSET_DETAIL.ACTIVITY.EMPTY_TITLE': 'Aucune activité pour l’instant',
  'ASSET_DETAIL.ACTIVITY.ERROR': 'Impossible de charger votre activité',
  'ASSET_DETAIL.ACTIVITY.TITLE': 'Activité récente',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.DESCRIPTION':
    'Choisissez le cours auquel vous voulez acheter ou vendre : votre ordre s’exécute quand le marché l’atteint.',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.TITLE': 'Tradez à votre prix',
  'ASSET_DETAIL.ORDERS.EMPTY_BODY':
    'Achetez {{asset}} à intervalles réguliers, ou tradez au cours de votre choix.',
  'ASSET_DETAIL.ORDERS.EMPTY_TITLE': 'Aucun ordre en cours',
  'ASSET_DETAIL.ORDERS.ERROR': 'Impossible de charger vos ordres',
  'ASSET_DETAIL.ORDERS.NEW_price': 'Fixer un cours cible',
  'ASSET_DETAIL.ORDERS.NEW_time': 'Créer un achat récurrent',
  'ASSET_DETAIL.ALERTS.ADD': 'Créer une alerte de cours',
  'ASSET_DETAIL.ALERTS.MANAGE': 'Vos alertes de cours',
  'ASSET_DETAIL.CHART.ALERT_AT': 'Créer une alerte à {{price}}',
  'ASSET_DETAIL.CHART.DATA_PROVIDER':
    'Données de marché de notre fournisseur. Elles peuvent être différées.',
  'ASSET_DETAIL.CHART.LABEL': 'Cours de {{asset}}',
  'ASSET_DETAIL.DISPLAY_CURRENCY':
    'Les cours sont affichés en {{asset}}, qui n’a donc pas de cours propre.',
  'ASSET_DETAIL.ERROR_NOTIFICATION': 'Certains détails n’ont pas pu être chargés.',
  'ASSET_DETAIL.ERROR_NOTIFICATION_RELOAD': 'Recharger',
  'ASSET_DETAIL.FOOTER.APPLICATION_PENDING': 'Votre demande est en cours d’examen',
  'ASSET_DETAIL.FOOTER.BUY': 'Acheter',
  'ASSET_DETAIL.FOOTER.OPEN_BUNDLE': 'Voir le panier',
  'ASSET_DETAIL.FOOTER.SELL': 'Vendre',
  'ASSET_DETAIL.FOOTER.TARGET_PRICE': 'Fixer le cours',
  'ASSET_DETAIL.FOOTER.TRANSFER_IN': 'Transférer ici',
  'ASSET_DETAIL.MARKET.CLOSED': 'Marché fermé',
  'ASSET_DETAIL.MARKET.CLOSED_DESCRIPTION':
    'Vous pouvez quand même passer un ordre. Il attend l’ouverture du marché pour s’exécuter.',
  'ASSET_DETAIL.MARKET.HALTED': 'Cotation suspendue',
  'ASSET_DETAIL.MARKET.HALTED_DESCRIPTION':
    'La Bourse a suspendu les échanges sur cette action pour l’instant, comme elle le fait lors de nouvelles importantes ou après un mouvement brusque.',
  'ASSET_DETAIL.MARKET.HOLIDAY': 'Jour férié',
  'ASSET_DETAIL.MARKET.HOLIDAY_DESCRIPTION':
    'La Bourse est fermée pour un jour férié. Un ordre passé maintenant s’exécutera à sa réouverture.',
  'ASSET_DETAIL.MARKET.OPEN': 'Marché ouvert',
  'ASSET_DETAIL.MARKET.OPEN_DESCRIPTION': 'Un ordre passé maintenant s’exécute aussitôt.',
  'ASSET_DETAIL.NOT_FOUND.BODY': 'Rien n’est coté sous « {{asset}} ».',
  'ASSET_DETAIL.NOT_FOUND.TITLE': 'Nous ne connaissons pas cet actif',
  'ASSET_DETAIL.PERFORMANCE_INDICATOR.USDG': 'Vaut toujours <Bold>un dollar américain</Bold>',
  'ASSET_DETAIL.SHARE': 'Partager',
  'ASSET_DETAIL.TABS.activity': 'Activité',
  'ASSET_DETAIL.TABS.orders': 'Ordres',
  'ASSET_DETAIL.TABS.overview': 'Aperçu',
  'ASSET_DETAIL.WATCHLIST.ADD': 'Ajouter à la liste de suivi',
  'ASSET_DETAIL.WATCHLIST.REMOVE': 'Retirer de la liste de suivi',
  'EQUITIES.HOLDEX_INFO.POWERED_BY_LABEL': 'Fourni par',
};
