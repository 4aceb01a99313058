/**
 * Holds the French texts under the same keys and with the same placeholders as the German table,
 * so an entry added to one belongs in the other too. Customers are addressed with "vous".
 * Apostrophes are typographic, which also keeps them from ending the single-quoted strings. Titles
 * and descriptions are read together: "Convertissez-les" in both USDG_CONVERT descriptions refers
 * to the plural "vos {{asset}}" of their title, and "Placez-les" to the bitcoins in the vault
 * title, so rewording a title can break the sentence below it. With BTC as asset, the qualified
 * text ends in "du drop BTC".
 */
export default {
  'AIRDROP.CARD.NOT_STARTED': 'Commence bientôt. Découvrez comment participer.',
  'AIRDROP.CARD.WINDOW_OPEN': 'Accomplissez les tâches pour recevoir {{asset}}.',
  'AIRDROP.CARD.PARTIALLY_COMPLETED': 'Terminez les tâches pour recevoir {{asset}}.',
  'AIRDROP.CARD.QUALIFIED': 'Vous remplissez les conditions du drop {{asset}}.',
  'AIRDROP.CARD.FAILED': 'Ce drop est terminé.',
  'AIRDROP.TASK.TRADE_MIN.TITLE': 'Achetez ou vendez des {{asset}} pour {{amount}}',
  'AIRDROP.TASK.TRADE_MIN.BODY': 'Les achats, ventes et conversions comptent, hors frais.',
  'AIRDROP.TASK.TRADE_MAX.TITLE': 'Achetez ou vendez des {{asset}} jusqu’à {{amount}}',
  'AIRDROP.TASK.TRADE_MAX.BODY':
    'Facultatif : plus vous achetez et vendez, plus votre part est grande.',
  'AIRDROP.TASK.HOLD.TITLE': 'Détenez {{amount}}',
  'AIRDROP.TASK.HOLD.BODY': 'Gardez-les sur votre compte jusqu’à l’échéance.',
  'AIRDROP.TASK.SUBSCRIPTION.TITLE': 'Rejoignez {{APP_TITLE}}',
  'AIRDROP.TASK.SUBSCRIPTION.BODY': 'Devenez membre avant l’échéance.',
  'DISCOVERABILITY_CARD.CLOSE': 'Masquer « {{title}} »',
  'HOME.DISCOVERABILITY.AUTO_EARN.TITLE': 'Activer Auto Earn',
  'HOME.DISCOVERABILITY.AUTO_EARN.DESCRIPTION':
    'Beaucoup de cryptos rapportent tant que vous les détenez, sans blocage.',
  'HOME.DISCOVERABILITY.BONDED.TITLE': 'Immobilisez pour recevoir plus',
  'HOME.DISCOVERABILITY.BONDED.DESCRIPTION': 'Bloquez des cryptos un temps, à un taux plus élevé.',
  'HOME.DISCOVERABILITY.BONDED_ASSET.TITLE': 'Immobilisez vos {{asset}}',
  'HOME.DISCOVERABILITY.BONDED_ASSET.DESCRIPTION': 'Jusqu’à {{rate}} de récompenses par an.',
  'HOME.DISCOVERABILITY.BTC_VAULT.TITLE': 'Faites travailler vos bitcoins',
  'HOME.DISCOVERABILITY.BTC_VAULT.DESCRIPTION': 'Placez-les dans le coffre bitcoin.',
  'HOME.DISCOVERABILITY.BUNDLES.TITLE': 'Découvrez les paniers',
  'HOME.DISCOVERABILITY.BUNDLES.DESCRIPTION': 'Achetez tout un thème d’un coup.',
  'HOME.DISCOVERABILITY.DEFI_EARN.TITLE': 'Placements on-chain',
  'HOME.DISCOVERABILITY.DEFI_EARN.DESCRIPTION': 'Prêtez des dollars numériques via un coffre.',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.TITLE': 'Vous avez payé {{amount}} de frais',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.DESCRIPTION':
    'En 30 jours. Les membres ne paient pas nos frais, jusqu’à un plafond.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.TITLE':
    'Protection jusqu’à {{maxReimbursementAmount}}',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.DESCRIPTION':
    'Achetez pour {{spendAmount}}. En cas de baisse, nous couvrons la perte.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.TITLE': 'Votre achat est protégé',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.DESCRIPTION':
    'Nous couvrons une perte allant jusqu’à {{amount}}.',
  'HOME.DISCOVERABILITY.MARGIN.TITLE': 'Négociez sur marge',
  'HOME.DISCOVERABILITY.MARGIN.DESCRIPTION':
    'Prenez des positions longues ou courtes avec levier dans l’app Pro.',
  'HOME.DISCOVERABILITY.PERPS.TITLE': 'Essayez les futures',
  'HOME.DISCOVERABILITY.PERPS.DESCRIPTION': 'Prenez position à la hausse ou à la baisse.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_TITLE_V2': 'Investissez régulièrement',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_DESCRIPTION_V2':
    'Achetez un peu chaque semaine. Arrêtez quand vous voulez.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_TITLE': 'Achetez {{asset}} chaque semaine',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_DESCRIPTION':
    'Faites de votre dernier achat une habitude.',
  'HOME.DISCOVERABILITY.REFERRALS.ENDS': '{{description}} Se termine le {{date}}.',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.TITLE': 'Tournez et gagnez',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.DESCRIPTION':
    'Votre première transaction vous offre un tour de roue.',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.TITLE': 'Transférez vos actions ici',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.DESCRIPTION': 'Découvrez comment obtenir un bonus.',
  'HOME.DISCOVERABILITY.USDG.TITLE': 'Placez des dollars numériques',
  'HOME.DISCOVERABILITY.USDG.DESCRIPTION':
    'L’USDG suit le dollar et verse des récompenses avec Auto Earn activé.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.TITLE': 'Faites fructifier vos {{asset}}',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION':
    'Convertissez-les en USDG, qui verse des récompenses avec Auto Earn activé.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION_FREE':
    'Convertissez-les sans frais en USDG, qui rapporte avec Auto Earn activé.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.TITLE': 'Achetez et vendez sans nos frais',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.DESCRIPTION':
    'Rejoignez {{APP_TITLE}}+ et voyez ce que vous économisez.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.TITLE': 'Encore {{amount}} sans nos frais',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.DESCRIPTION': 'Inclus dans votre abonnement ce mois-ci.',
  'HOME.ENTRY_POINTS.BORROW.TITLE': 'Emprunter',
  'HOME.ENTRY_POINTS.BORROW.DESCRIPTION': 'Obtenez un prêt sans vendre vos cryptos.',
  'HOME.ENTRY_POINTS.CARD_HUB.TITLE': 'Votre carte',
  'HOME.ENTRY_POINTS.CARD_HUB.DESCRIPTION': 'Consultez vos dépenses et gérez la carte.',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.TITLE': 'Obtenez la carte {{APP_TITLE}}',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.DESCRIPTION': 'Dépensez votre solde partout.',
  'HOME.ENTRY_POINTS.PAY.TITLE': 'Payez vos amis avec Bixo',
  'HOME.ENTRY_POINTS.PAY.DESCRIPTION':
    'Envoyez et demandez de l’argent dans notre app de paiement.',
};
