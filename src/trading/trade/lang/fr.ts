/**
 * Supplies the French wording for the trading screens as one flat map from message key to text;
 * dots belong to the key and create no nesting. Names in double braces are filled in by the
 * caller, and tags such as Link or numbered pairs mark spans it renders, so both must survive
 * rewording exactly. Key endings select variants in the i18next manner: for BALANCE_MISSING.TEXT,
 * count 0 takes _zero, 1 takes _one ("demain"), and 3 takes _other, giving "dans 3 jours". Other
 * endings, such as _none or _closed, name a situation instead of a number. Key case matters: both
 * BUY and buy occur as segments.
 */
export default {
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.BUY': 'Vous recevez',
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.SELL': 'Vous vendez',
  'BUNDLES.DEFINE.ASSETS_COUNT_one': '{{count}} actif',
  'BUNDLES.DEFINE.ASSETS_COUNT_other': '{{count}} actifs',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.BUY': '{{name}} pour {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.SELL': '{{name}} pour {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.ORDER_DETAILS': 'Votre ordre {{symbol}}',
  'BUNDLES_V2.QUOTE_DETAILS.RECURRING_BUY_DISCLAIMER':
    'Une estimation : chaque achat se fait aux cours du jour.',
  'BUNDLES_V2.QUOTE_DETAILS.INSTANT_BUY_DISCLAIMER':
    'Tout est exécuté d’un coup, ou rien. Chaque ligne est affichée hors frais.',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_BUY': 'Frais : {{amount}}',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_SELL': 'Frais réglementaires estimés : {{amount}}',
  'PTL.TRADE_ASSISTANT.NOTE':
    'Votre ordre s’exécute au cours du marché une fois la cible atteinte : vous pouvez donc recevoir un peu plus ou un peu moins.',
  'PTL.TRADE_ASSISTANT.PAID': 'Vous avez payé {{price}} par {{asset}}, frais compris.',
  'PTL.TRADE_ASSISTANT.TITLE': 'Vendre automatiquement',
  'PTL.TRADE_ASSISTANT.sl.OFFER': 'Limitez vos pertes',
  'PTL.TRADE_ASSISTANT.sl.OFFER_BODY': 'Vendre automatiquement si {{asset}} baisse',
  'PTL.TRADE_ASSISTANT.sl.QUESTION': 'Vendre si le cours baisse à',
  'PTL.TRADE_ASSISTANT.sl.TITLE': 'Stop-loss',
  'PTL.TRADE_ASSISTANT.tp.OFFER': 'Assurez votre bénéfice',
  'PTL.TRADE_ASSISTANT.tp.OFFER_BODY': 'Vendre automatiquement si {{asset}} monte',
  'PTL.TRADE_ASSISTANT.tp.QUESTION': 'Vendre si le cours monte à',
  'PTL.TRADE_ASSISTANT.tp.TITLE': 'Take-profit',
  'EQUITIES.HOLDEX_INFO.BODY':
    'Un Holdex est un jeton qui suit le cours d’une action. Il se négocie aussi la nuit en semaine, mais ce n’est pas l’action elle-même, et il ne donne aucun droit de vote.',
  'EQUITIES.HOLDEX_INFO.TITLE': 'À propos de Holdex',
  'EQUITIES.HOLDEX_INFO.TRIGGER': 'Action tokenisée',
  'EQUITIES.HOLDEX_INFO.TRIGGER_ACCESSIBILITY': 'En savoir plus sur les actions tokenisées',
  'EQUITIES.TRADITIONAL_STOCKS.BODY':
    'Vous possédez l’action elle-même, détenue pour vous sur un compte-titres. Elle se négocie quand la Bourse américaine est ouverte ; un ordre passé à un autre moment attend l’ouverture.',
  'EQUITIES.TRADITIONAL_STOCKS.TITLE': 'À propos des actions classiques',
  'EQUITIES.TRADITIONAL_STOCKS.TRIGGER': 'Action classique',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_HINT': 'Change votre moyen de paiement',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.QUICK_AMOUNT_HINT': 'Saisit ce montant',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_HINT':
    'Change la fréquence de vos achats',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_LABEL':
    'Fréquence : {{recurringIntervalText}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.TOGGLE_HINT': 'Passe à la saisie en {{asset}}',
  'EQUITIES.MARKET_NOTICE.CLOSED': 'Le marché est fermé',
  'EQUITIES.MARKET_NOTICE.HALTED': 'La cotation est suspendue',
  'EQUITIES.MARKET_NOTICE.HOLIDAY': 'Fermé pour un jour férié',
  'EQUITIES.MARKET_NOTICE.NOT_OFFERED': 'Votre compte ne permet pas de négocier cette action',
  'EQUITIES.MARKET_NOTICE.QUEUED': 'Votre ordre attend la reprise.',
  'EQUITIES.MARKET_NOTICE.QUEUED_UNTIL': 'Votre ordre attend jusqu’au {{date}}.',
  'EQUITIES.MARKET_NOTICE.SELL_ONLY': 'Cette action ne peut être que vendue',
  'EQUITIES.MARKET_NOTICE.TRY_LATER': 'Vous pourrez à nouveau passer un ordre à la reprise.',
  'EQUITIES.PDT_WARNING.BODY_BUY':
    'Vous avez utilisé tous les allers-retours permis sur cinq jours de Bourse. Vous pouvez acheter, mais pas vendre d’actions jusqu’à ce que l’un d’eux ne compte plus.',
  'EQUITIES.PDT_WARNING.BODY_SELL':
    'Vendre des actions achetées aujourd’hui compte comme un aller-retour, et vous avez atteint la limite permise sur cinq jours de Bourse.',
  'EQUITIES.PDT_WARNING.CONTINUE': 'J’ai compris',
  'EQUITIES.PDT_WARNING.TITLE': 'Attention à la limite d’allers-retours',
  'PTL.CUSTOM.INPUTS.OPEN_CHART': 'Choisir le cours sur un graphique',
  'PTL.CUSTOM.INPUTS.TITLE.BUY': 'Acheter quand 1 {{asset}} coûte',
  'PTL.CUSTOM.INPUTS.TITLE.CONVERT': 'Convertir quand 1 {{asset}} vaut',
  'PTL.CUSTOM.INPUTS.TITLE.SELL': 'Vendre quand 1 {{asset}} vaut',
  'PTL.INPUT.AVAILABLE': 'Disponible : {{amount}}',
  'PTL.INPUT.CHOOSE_PAYMENT': 'Choisissez comment payer',
  'PTL.INPUT.CONVERT.CHOOSE': 'un autre actif',
  'PTL.INPUT.CONVERT.FROM': 'De {{name}}',
  'PTL.INPUT.CONVERT.REVERSE': 'Inverser les deux actifs',
  'PTL.INPUT.CONVERT.TO': 'Vers {{name}}',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE': 'Vous n’avez que {{amount}}',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE_none': 'Ce solde est vide',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE_result': 'Ce solde ne couvre que {{amount}}',
  'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT': 'Il vous reste {{amount}} de votre plafond',
  'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT_none': 'Vous avez utilisé tout votre plafond',
  'PTL.INPUT.ERRORS.ABOVE_MAXIMUM': 'Le maximum est de {{amount}}',
  'PTL.INPUT.ERRORS.ASSET_UNAVAILABLE': 'Cet actif ne peut pas être négocié pour l’instant',
  'PTL.INPUT.ERRORS.BELOW_MINIMUM': 'Le minimum est de {{amount}}',
  'PTL.INPUT.ERRORS.LIMITS_FAILED': 'Impossible de charger vos plafonds',
  'PTL.INPUT.ERRORS.ON_HOLD': 'Hors {{amount}}, ce solde est bloqué quelques jours',
  'PTL.INPUT.ERRORS.ON_HOLD_none': 'Ce solde est bloqué quelques jours',
  'PTL.INPUT.ERRORS.ONLY_DUST': 'Ce solde est trop petit pour être échangé seul',
  'PTL.INPUT.ERRORS.PAIR_UNAVAILABLE': 'Ces deux actifs ne peuvent pas être échangés',
  'PTL.INPUT.ERRORS.QUOTE_FAILED': 'Impossible d’obtenir un prix à l’instant',
  'PTL.INPUT.ERRORS.SECURES_LOANS': 'Hors garantie de vos prêts : {{amount}}',
  'PTL.INPUT.ERRORS.SECURES_LOANS_none': 'Ce solde garantit vos prêts',
  'PTL.INPUT.ERRORS.TOO_LARGE': 'Le marché ne peut pas absorber autant d’un coup',
  'PTL.INPUT.ERRORS.TOO_OFTEN': 'Trop de demandes. Attendez un instant.',
  'PTL.INPUT.ERRORS.TOO_PRECISE': 'Utilisez au plus {{decimals}} décimales',
  'PTL.INPUT.ERRORS.TOO_SMALL': 'Ce montant est trop petit pour une transaction',
  'PTL.INPUT.INFO.DEPOSIT': 'Déposer {{asset}}',
  'PTL.INPUT.INFO.BALANCE_UNKNOWN':
    'Impossible de charger votre solde. Vous pouvez quand même passer un ordre.',
  'PTL.INPUT.INFO.BANK_TRANSFER': 'Pour un montant plus élevé, déposez de l’argent par virement.',
  'PTL.INPUT.INFO.GET_HIGHER_LIMT': 'Relever les plafonds',
  'PTL.INPUT.INFO.NO_RECURRING': 'Cet ordre ne peut pas se répéter : il est passé une seule fois',
  'PTL.INPUT.INFO.NO_TARGET_PRICE': 'Pas de cours cible : il s’exécute au marché',
  'PTL.INPUT.INFO.NOT_FUNDED_YET': 'Approvisionnez votre compte avant l’exécution de cet ordre',
  'PTL.INPUT.INFO.PAID_OUT': 'Versé en {{currency}}',
  'PTL.INPUT.INFO.SECURES_LOANS_NOW':
    'Hors garantie de vos prêts : {{amount}}. Cet ordre ne peut pas encore être exécuté.',
  'PTL.INPUT.INFO.SECURES_LOANS_NOW_none':
    'Ce solde garantit vos prêts. Cet ordre ne peut pas encore être exécuté.',
  'PTL.INPUT.INFO.SWEEP_DUST': 'Convertir les petits soldes',
  'PTL.INPUT.INFO.WHOLE_SHARES': 'Actions entières uniquement',
  'PTL.INPUT.LIMIT_LEFT': 'Jusqu’à {{amount}}',
  'PTL.INPUT.ORDER_TYPE.CUSTOM': 'À un cours cible',
  'PTL.INPUT.ORDER_TYPE.INSTANT': 'Une fois, tout de suite',
  'PTL.INPUT.ORDER_TYPE.RECURRING': 'À intervalles réguliers',
  'PTL.INPUT.ORDER_TYPE.TITLE': 'Type d’ordre',
  'PTL.INPUT.RELINK_BANK': 'Doit être associé à nouveau',
  'PTL.INPUT.REVIEW_ORDER': 'Vérifier l’ordre',
  'PTL.INPUT.TITLE.BUY': 'Acheter {{name}}',
  'PTL.INPUT.TITLE.CONVERT': 'Convertir',
  'PTL.INPUT.TITLE.SELL': 'Vendre {{name}}',
  'PTL.RECURRING.FREQUENCY.DAY': 'Chaque jour',
  'PTL.RECURRING.FREQUENCY.MONTH': 'Chaque mois',
  'PTL.RECURRING.FREQUENCY.ONE_TIME': 'Une fois',
  'PTL.RECURRING.FREQUENCY.OTHER': 'Régulièrement',
  'PTL.RECURRING.FREQUENCY.TWO_WEEKS': 'Toutes les deux semaines',
  'PTL.RECURRING.FREQUENCY.WEEK': 'Chaque semaine',
  'PTL.RECURRING.PANEL.DONE': 'Terminé',
  'PTL.RECURRING.PANEL.NEXT': 'Prochain achat',
  'PTL.RECURRING.PANEL.NOTE': 'Vous pouvez le modifier ou l’arrêter à tout moment.',
  'PTL.RECURRING.PANEL.NOTE_STOCKS':
    'Un achat prévu hors des horaires du marché attend l’ouverture. Vous pouvez l’arrêter à tout moment.',
  'PTL.RECURRING.PANEL.START': 'Premier achat',
  'PTL.RECURRING.PANEL.TITLE': 'À quelle fréquence ?',
  'PTL.RECURRING.PANEL.TODAY': 'Aujourd’hui',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BODY':
    'Vous avez atteint le nombre maximal d’ordres programmés. Annulez-en un pour faire de la place à celui-ci.',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON': 'Pas maintenant',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON_MANAGE': 'Gérer les ordres',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.TITLE': 'Limite d’ordres atteinte',
  'DUST.TITLE': 'Petits soldes',
  'DUST.ENTRY_one': '1 solde est trop petit pour être négocié',
  'DUST.ENTRY_other': '{{count}} soldes sont trop petits pour être négociés',
  'DUST.PICK.BODY':
    'Ils sont trop petits pour être négociés. Une fois par jour, vous pouvez les transformer en {{asset}}.',
  'DUST.PICK.TOTAL': 'Avant frais',
  'DUST.PICK.REVIEW': 'Vérifier',
  'DUST.PICK.COOLDOWN': 'Vous pouvez convertir une fois par jour. Revenez après le {{date}}.',
  'DUST.EMPTY.TITLE': 'Aucun petit solde',
  'DUST.EMPTY.BODY': 'Les soldes trop petits pour être négociés apparaîtront ici.',
  'DUST.REVIEW.TITLE': 'Vérifiez la conversion',
  'DUST.REVIEW.SUBTITLE_one': 'pour 1 petit solde',
  'DUST.REVIEW.SUBTITLE_other': 'pour {{count}} petits soldes',
  'DUST.REVIEW.FEE': 'Frais',
  'DUST.REVIEW.RECEIVE': 'Vous recevez',
  'DUST.REVIEW.CONFIRM': 'Confirmer la conversion',
  'DUST.REVIEW.NEW_QUOTE': 'Obtenir un nouveau prix',
  'DUST.REVIEW.CHANGE': 'Choisir à nouveau',
  'DUST.ERROR.EXPIRED': 'Ce prix a expiré. Rien n’a été converti.',
  'DUST.ERROR.COOLDOWN':
    'Vous pouvez convertir les petits soldes une fois par jour. Veuillez réessayer demain.',
  'DUST.ERROR.NOTHING': 'Ces soldes ont changé, ou valent moins que les frais.',
  'DUST.ERROR.NO_QUOTE': 'Impossible d’obtenir un prix. Vérifiez votre connexion, puis réessayez.',
  'DUST.ERROR.FAILED': 'Cela n’a pas abouti. Rien n’a été converti.',
  'DUST.CHECKING': 'Vérification de votre dernière conversion…',
  'DUST.DONE.TITLE': 'Vos petits soldes sont convertis',
  'DUST.DONE.BODY': 'Votre compte a été crédité de {{amount}}.',
  'DUST.DONE.RECEIPT_PENDING': 'Préparation de votre reçu…',
  'DUST.DONE.RECEIPT_LATE': 'Votre reçu n’est pas encore prêt',
  'DUST.DONE.RECEIPT_LATE_BODY': 'Vous le trouverez bientôt dans votre historique',
  'IPO_ORDER.AMOUNT': 'Montant',
  'IPO_ORDER.CLOSED.BODY':
    'Vous pourrez acheter les actions une fois la société introduite en Bourse.',
  'IPO_ORDER.CLOSED.TITLE': 'Les souscriptions sont closes',
  'IPO_ORDER.CONFIRM':
    'Je peux recevoir moins d’actions que demandé, ou aucune, et ne paie que celles reçues.',
  'IPO_ORDER.CONFIRM_ERROR': 'Veuillez d’abord confirmer ceci',
  'IPO_ORDER.ERRORS.ABOVE_BALANCE': 'Vous n’avez que {{amount}}',
  'IPO_ORDER.ERRORS.BELOW_MINIMUM': 'Le minimum est de {{amount}}',
  'IPO_ORDER.ERRORS.NO_DOLLARS':
    'Les souscriptions se paient en dollars américains, et vous n’en avez pas',
  'IPO_ORDER.FAILED':
    'Votre souscription n’a pas pu être enregistrée. Aucun montant n’a été réservé.',
  'IPO_ORDER.FAILED_closed': 'Les souscriptions viennent de fermer. Aucun montant n’a été réservé.',
  'IPO_ORDER.FAILED_exists': 'Vous avez déjà souscrit ces actions.',
  'IPO_ORDER.FAILED_funds': 'Votre solde ne suffit plus. Aucun montant n’a été réservé.',
  'IPO_ORDER.HELD':
    'Cet argent est réservé jusqu’à l’introduction. Vous pouvez annuler tant que le prix n’est pas fixé.',
  'IPO_ORDER.LISTING': 'Introduction prévue',
  'IPO_ORDER.PAY_WITH': 'Payer avec',
  'IPO_ORDER.PRICE_RANGE': 'Fourchette de prix',
  'IPO_ORDER.REVIEW': 'Vérifier la souscription',
  'IPO_ORDER.SHARES': 'Actions',
  'IPO_ORDER.SHARES_ABOUT_one': 'Environ {{shares}} action',
  'IPO_ORDER.SHARES_ABOUT_other': 'Environ {{shares}} actions',
  'IPO_ORDER.SHARES_PART': 'Une partie d’une action',
  'IPO_ORDER.SUBMIT': 'Souscrire',
  'IPO_ORDER.TITLE': 'Souscription {{name}}',
  'PTL.LOSS_PROTECTION.ADD_FUNDS': 'Déposer de l’argent',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE':
    'L’offre ne couvre que votre première transaction.',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE_WITH_COUNTDOWN':
    'Couvre votre première transaction, si vous la faites sous {{timeLeft}}. <Color>Soumis à conditions</Color>',
  'PTL.LOSS_PROTECTION.BULLET.DAY31':
    'S’il vaut moins au 31e jour, nous vous versons la différence. Tout gain est pour vous.',
  'PTL.LOSS_PROTECTION.BULLET.FIRST_BUY': 'Votre premier achat est protégé pendant 30 jours.',
  'PTL.LOSS_PROTECTION.BUY': 'Acheter des {{asset}} pour {{amount}}',
  'PTL.LOSS_PROTECTION.COVERED': 'Couvert jusqu’à {{amount}}',
  'PTL.LOSS_PROTECTION.GONE.ACTION': 'Acheter sans protection',
  'PTL.LOSS_PROTECTION.GONE.BODY': 'Elle a expiré, ou votre première transaction est déjà faite.',
  'PTL.LOSS_PROTECTION.GONE.TITLE': 'Cette offre est terminée',
  'PTL.LOSS_PROTECTION.TITLE': 'Protection contre les pertes',
  'PTL.LOSS_PROTECTION.TOO_LITTLE':
    'Votre solde est inférieur à {{amount}}. Choisissez un autre moyen de paiement.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY':
    'Vous ne recevrez aucune action de cette offre, sauf si vous souscrivez à nouveau avant sa clôture.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY_final':
    'Vous ne recevrez aucune action de cette offre, et ne pourrez pas souscrire à nouveau.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_TITLE': 'Annuler cette souscription ?',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST': 'Souscription annulée',
  'ORDERS.CANCEL.QUEUED_EQUITY_BODY':
    'Votre ordre {{symbol}} ne sera pas passé, et le montant réservé est de nouveau disponible.',
  'ORDERS.CANCEL.RECURRING_BODY':
    'Il ne s’exécutera plus. Les transactions déjà faites restent inchangées.',
  'ORDERS.CANCEL.RECURRING_CONFIRM': 'Oui, l’annuler',
  'ORDERS.CANCEL.RECURRING_KEEP': 'Garder l’ordre',
  'ORDERS.CANCEL.RECURRING_SUCCESS_TOAST': 'Ordre récurrent annulé',
  'ORDERS.CANCEL.RECURRING_TITLE': 'Annuler cet ordre récurrent ?',
  'ORDERS.CANCEL.UNKNOWN':
    'Nous ne savons pas encore si votre ordre a été annulé. Consultez vos ordres dans un instant.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.BODY': 'Il ne s’exécutera pas, et rien ne sera débité.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.CANCEL_CONFIRM': 'Oui, l’annuler',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.NO': 'Garder l’ordre',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Annuler cet ordre ?',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Ordre annulé',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Annuler cet ordre en attente ?',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Ordre en attente annulé',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.MARKET_OPEN_IN': 'Le marché ouvre dans <TimeLeft/>',
  'ORDER_DETAILS.AVERAGE_PRICE': 'Prix moyen',
  'ORDER_DETAILS.CANCEL': 'Annuler l’ordre',
  'ORDER_DETAILS.CANCEL_RECURRING': 'Annuler l’ordre',
  'ORDER_DETAILS.CREATED': 'Passé le',
  'ORDER_DETAILS.CURRENT_PRICE': 'Cours actuel',
  'ORDER_DETAILS.EDIT': 'Modifier l’ordre',
  'ORDER_DETAILS.ESTIMATE': 'Vous recevez environ',
  'ORDER_DETAILS.FOLLOWING': 'Ensuite',
  'ORDER_DETAILS.HISTORY.EMPTY': 'Cet ordre ne s’est pas encore exécuté.',
  'ORDER_DETAILS.HISTORY.FAILED': 'N’a pas abouti',
  'ORDER_DETAILS.HISTORY.FAILED_balanceMissing': 'Fonds insuffisants',
  'ORDER_DETAILS.HISTORY.FAILED_missingPaymentMethod': 'Aucun moyen de paiement',
  'ORDER_DETAILS.HISTORY.FAILED_refusedByProcessor': 'Paiement refusé',
  'ORDER_DETAILS.HISTORY.FAILED_securesLoans': 'Solde en garantie',
  'ORDER_DETAILS.HISTORY.TITLE': 'Historique',
  'ORDER_DETAILS.HISTORY.buy': 'Acheté',
  'ORDER_DETAILS.HISTORY.convert': 'Converti',
  'ORDER_DETAILS.HISTORY.sell': 'Vendu',
  'ORDER_DETAILS.KIND.market_open': 'Ordre en attente',
  'ORDER_DETAILS.KIND.price': 'Ordre à cours cible',
  'ORDER_DETAILS.KIND.time': 'Ordre récurrent',
  'ORDER_DETAILS.LEFT_QUEUE': 'N’attend plus',
  'ORDER_DETAILS.LEFT_QUEUE_NOTE': 'Votre historique montre ce qu’est devenu cet ordre.',
  'ORDER_DETAILS.MARKET_CLOSED':
    'Le marché est alors fermé : l’ordre s’exécute à la prochaine ouverture.',
  'ORDER_DETAILS.NEXT': 'Prochain ordre',
  'ORDER_DETAILS.PAYMENT': 'Payé avec',
  'ORDER_DETAILS.PROTECTS': 'Prix d’achat hors frais',
  'ORDER_DETAILS.QUEUED_NOTE':
    'Il s’exécute au cours d’ouverture, qui peut différer du dernier. D’ici là, le montant est réservé.',
  'ORDER_DETAILS.RECEIVE_IN': 'Vous recevez',
  'ORDER_DETAILS.RESUME': 'Modifier et reprendre',
  'ORDER_DETAILS.TITLE.buy': 'Acheter {{name}}',
  'ORDER_DETAILS.TITLE.convert': 'Convertir {{name}}',
  'ORDER_DETAILS.TITLE.sell': 'Vendre {{name}}',
  'ORDER_DETAILS.TOTAL_BOUGHT': 'Total acheté',
  'ORDER_DETAILS.TOTAL_RECEIVED': 'Total reçu',
  'ORDER_DETAILS.TOTAL_SOLD': 'Total vendu',
  'ORDER_DETAILS.TOTAL_SPENT': 'Total dépensé',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.ADD_FUNDS': 'Déposer de l’argent',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_zero':
    'Nous réessaierons bientôt. Veillez à disposer de {{amount}}.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_one':
    'Nous réessaierons demain. Veillez à disposer de {{amount}} d’ici là.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_other':
    'Nous réessaierons dans {{count}} jours. Veillez à disposer de {{amount}} d’ici là.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TITLE':
    'Votre dernier ordre n’a pas été exécuté',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.BUTTON': 'Choisir une banque',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TEXT':
    'Nous ne pouvons plus y faire de prélèvement. Choisissez-en un autre pour continuer d’acheter {{assetName}}.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TITLE': 'Votre compte bancaire est indisponible',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.COVER_NEXT':
    'Veillez à ce que votre solde en {{asset}} couvre le prochain ordre.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TEXT':
    'Choisissez un autre moyen de paiement pour continuer d’acheter {{assetName}}.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TITLE': 'Votre paiement n’a pas abouti',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TEXT':
    'Votre solde était trop bas plusieurs fois de suite. Reprenez l’ordre dès que vous disposez de {{amount}}.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TITLE': 'Nous avons suspendu cet ordre',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TEXT':
    'Cet ordre n’a pas pu l’utiliser. Remboursez un prêt ou déposez de l’argent, puis reprenez l’ordre.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TITLE': 'Votre solde garantit vos prêts',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.BUTTON': 'Contacter l’assistance',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TEXT':
    'Un point concernant votre compte a empêché l’exécution de cet ordre. Notre équipe peut vous aider.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TITLE': 'Impossible d’exécuter cet ordre',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TEXT':
    'Nous avons suspendu cet ordre. Annulez-le, ou reprenez-le si {{assetName}} est de nouveau négociable.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TITLE':
    '{{assetName}} n’est pas négociable',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TEXT':
    'Nous avons donc suspendu cet ordre. Vous pourrez le reprendre dès que vous pourrez de nouveau acheter et vendre.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TITLE':
    'Votre compte ne pouvait pas passer d’ordres',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.BUTTON': 'Changer de paiement',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TEXT':
    'Nous ne pouvons pas débiter celui que vous avez choisi. Prenez-en un autre pour que cet ordre puisse s’exécuter.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TITLE':
    'Cet ordre a besoin d’un moyen de paiement',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.BUTTON':
    'Reconnecter la banque',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TEXT':
    'Votre banque vous demande de vous reconnecter avant tout nouveau prélèvement.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TITLE':
    'Le lien avec votre banque a expiré',
  'ORDERS.EMPTY.BODY': 'Achetez à intervalles réguliers, ou au cours de votre choix.',
  'ORDERS.EMPTY.TITLE': 'Aucun ordre en cours',
  'ORDERS.ERROR.TITLE': 'Impossible de charger vos ordres',
  'ORDERS.INTERVAL.day': 'Chaque jour',
  'ORDERS.INTERVAL.month': 'Chaque mois',
  'ORDERS.INTERVAL.other': 'Régulièrement',
  'ORDERS.INTERVAL.two_weeks': 'Toutes les deux semaines',
  'ORDERS.INTERVAL.week': 'Chaque semaine',
  'ORDERS.IPO_PRE_ORDER': 'Souscription IPO',
  'ORDERS.LEFT_SHORT':
    'Il resterait trop peu à vendre pour cet ordre : il s’arrêterait le moment venu.',
  'ORDERS.LEFT_SHORT_TITLE': 'Votre ordre en attente : {{when}} · {{amount}}',
  'ORDERS.MARKET_OPEN': 'À l’ouverture du marché',
  'ORDERS.NEEDS_ATTENTION': 'Requiert votre attention',
  'ORDERS.NEW': 'Nouvel ordre',
  'ORDERS.NEW_RECURRING_BUY': 'Créer un achat récurrent',
  'ORDERS.NEXT': 'Prochain le {{date}}',
  'ORDERS.NO_PAYMENT_METHOD': 'Aucun moyen de paiement',
  'ORDERS.PAIR': '{{spend}} en {{receive}}',
  'ORDERS.SHOW_ALL': 'Afficher tous les ordres',
  'ORDERS.STATUS.active': 'Actif',
  'ORDERS.STATUS.cancelled': 'Annulé',
  'ORDERS.STATUS.completed': 'Terminé',
  'ORDERS.STATUS.paused': 'En pause',
  'ORDERS.STATUS.queued': 'En attente',
  'ORDERS.TARGET.gte': 'À {{price}} ou plus',
  'ORDERS.TARGET.lte': 'À {{price}} ou moins',
  'ORDERS.TARGET.gte_protecting': 'Take-profit à {{price}}',
  'ORDERS.TARGET.lte_protecting': 'Stop-loss à {{price}}',
  'ORDERS.TITLE': 'Ordres',
  'PTL.PAYMENT_METHOD.ACH': 'Compte bancaire',
  'PTL.PAYMENT_METHOD.SEPA_DIRECT_DEBIT': 'Prélèvement SEPA',
  'PTL.SCHEDULED.MANAGE.LIMIT.GOT_IT': 'Compris',
  'PTL.SCHEDULED.MANAGE.LIMIT.TEXT':
    'Vous avez atteint le nombre d’ordres actifs autorisé par votre compte. Annulez-en un pour faire de la place à un autre.',
  'PTL.SCHEDULED.MANAGE.LIMIT.TITLE': 'Vous avez atteint votre limite d’ordres',
  'PTL.SCHEDULED.PAYMENT_METHOD.APPLE': 'Apple Pay',
  'PTL.SCHEDULED.PAYMENT_METHOD.BALANCE': 'Solde {{asset}}',
  'PTL.SCHEDULED.PAYMENT_METHOD.CREDIT_CARD': 'Carte',
  'PTL.SCHEDULED.PAYMENT_METHOD.GOOGLE': 'Google Pay',
  'TRANSACTIONS.TYPES.BUY': 'Acheter',
  'TRANSACTIONS.TYPES.CONVERT': 'Convertir',
  'TRANSACTIONS.TYPES.SELL': 'Vendre',
  'PTL.ALERTS.FAILED.TITLE': 'Votre ordre n’a pas abouti',
  'PTL.ALERTS.FAILED.BODY':
    'Rien n’a été acheté ni vendu, et rien n’a été payé. Réessayez, ou contactez-nous si cela se reproduit.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.TITLE':
    'Nous ne savons toujours pas comment votre ordre s’est terminé',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BODY':
    'Il a peut-être abouti : consultez votre historique avant d’en passer un autre. Nous vérifierons encore une fois avant votre prochain ordre.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BUTTON': 'Retour',
  'API_ERROR.PTL.PLAID.GENERIC':
    'Votre banque n’a pas accepté le paiement, et rien n’a été payé. Essayez un autre moyen de paiement.',
  'API_ERROR.PTL.PLAID.INSUFFICIENT_FUNDS':
    'Votre compte bancaire n’est pas assez approvisionné pour cet ordre. Essayez un montant plus petit ou un autre moyen de paiement.',
  'API_ERROR.PTL.PLAID.ITEM_LOGIN_REQUIRED':
    'Le lien avec votre banque a expiré. Associez-la à nouveau, ou choisissez un autre moyen de paiement.',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.TITLE': 'Votre paiement est arrivé trop tard pour ce prix',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.BODY':
    'Rien n’a été acheté. L’argent est sur votre compte, et vous pouvez l’utiliser pour acheter au cours actuel.',
  'PTL.ALERTS.UNCLEAR_PAYMENT.TITLE': 'Votre ordre n’a pas abouti',
  'PTL.ALERTS.UNCLEAR_PAYMENT.BODY':
    'Rien n’a été acheté. Si votre paiement est passé, l’argent est sur votre compte : vérifiez-le avant de payer à nouveau.',
  'PTL.ALERTS.QUOTE_EXPIRED.TITLE': 'Ce prix a expiré',
  'PTL.ALERTS.QUOTE_EXPIRED.BODY':
    'Il a expiré avant que votre ordre nous parvienne. Rien n’a été acheté ni vendu, et rien n’a été payé.',
  'PTL.ALERTS.QUOTE_EXPIRED.BUTTON': 'Commencer un nouvel ordre',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.TITLE': 'Cela dépasse votre plafond annuel',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.BODY':
    'Les règles canadiennes limitent la quantité de certains cryptoactifs que vous pouvez acheter en douze mois. Essayez un montant plus petit.',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.TITLE': 'Cet argent garantit vos prêts',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.BODY':
    'Choisissez un montant plus petit, ou remboursez d’abord un prêt.',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.TITLE': 'Votre solde est trop bas',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.BODY':
    'Il ne couvre plus cet ordre : aucune transaction n’a donc eu lieu. Essayez un montant plus petit.',
  'PTL.ALERTS.USER_LOCKED.TITLE': 'Les ordres sont bloqués sur votre compte',
  'PTL.ALERTS.USER_LOCKED.BODY':
    'Aucune transaction n’a eu lieu. Notre assistance peut vous aider à lever ce blocage.',
  'PTL.ALERTS.USER_LOCKED.BUTTON': 'Contacter l’assistance',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.TITLE': 'Vous n’avez plus d’allers-retours',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.BODY':
    'Cet ordre ferait classer votre compte comme celui d’un day trader régulier : nous ne l’avons donc pas passé. Vous pourrez le passer dès que l’un de vos allers-retours ne comptera plus, sous cinq jours de Bourse au plus.',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.TITLE': 'Vous avez un ordre opposé en cours',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.BODY':
    'Vous ne pouvez pas acheter et vendre la même action en même temps. Annulez l’autre ordre ou attendez son exécution.',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.TITLE': 'Google Pay n’a pas pu payer',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.BODY':
    'Rien n’a été payé. Vérifiez la carte dans votre portefeuille mobile, ou choisissez un autre moyen de paiement.',
  'PTL.ALERTS.WALLET_PAY.APPLE.TITLE': 'Apple Pay n’a pas pu payer',
  'PTL.ALERTS.WALLET_PAY.APPLE.BODY':
    'Rien n’a été payé. Vérifiez la carte dans votre portefeuille mobile, ou choisissez un autre moyen de paiement.',
  'PTL.ALERTS.WALLET_PAY.OPEN_SETTINGS': 'Ouvrir le wallet',
  'PTL.ALERTS.DECLINES_EXCEEDED.TITLE': 'Trop de paiements refusés',
  'PTL.ALERTS.DECLINES_EXCEEDED.BODY':
    'Pour votre sécurité, ce moyen de paiement est suspendu pendant un jour. Rien n’a été payé.',
  'PTL.ALERTS.DECLINES_EXCEEDED.BUTTON': 'Choisir un autre moyen de paiement',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.TITLE': 'Vous avez atteint votre plafond d’achat',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BODY':
    'Cet ordre dépasse ce qu’il reste du plafond de ce moyen de paiement sur sept jours. Rien n’a été payé.',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BUTTON': 'Choisir un autre moyen de paiement',
  'PTL.ALERTS.METHOD_GONE.TITLE': 'Vous ne pouvez pas payer ainsi',
  'PTL.ALERTS.METHOD_GONE.BODY':
    'Ce moyen de paiement a été supprimé, ou ne convient pas à cet ordre. Rien n’a été payé.',
  'PTL.ALERTS.GENERIC_ERROR.TITLE': 'Cette transaction n’est pas disponible pour l’instant',
  'PTL.ALERTS.GENERIC_ERROR.BODY':
    'Réessayez dans quelques minutes, ou passez votre ordre sur <0>notre site Web</0>.',
  'PTL.ALERTS.GENERIC_ERROR.FOOTER.TITLE': 'Cela se reproduit ?',
  'PTL.AVAILABLE_BALANCE.HEADING': 'Solde disponible',
  'PTL.AVAILABLE_BALANCE.TOTAL': 'Total',
  'PTL.AVAILABLE_BALANCE.ON_HOLD': 'Bloqué',
  'PTL.AVAILABLE_BALANCE.AVAILABLE': 'Disponible',
  'PTL.BUYING_LIMIT.HEADING': 'Plafond d’achat',
  'PTL.BUYING_LIMIT.SUBHEADING_CARD':
    'Ce que vous pouvez acheter par carte sur sept jours glissants.',
  'PTL.BUYING_LIMIT.SUBHEADING_GOOGLE':
    'Ce que vous pouvez acheter par paiement mobile sur sept jours glissants.',
  'PTL.BUYING_LIMIT.SUBHEADING_ACH_PLAID':
    'Ce que vous pouvez acheter depuis votre banque sur sept jours glissants.',
  'PTL.BUYING_LIMIT.FOOTER': 'Envie d’acheter plus ?',
  'PTL.BUYING_LIMIT.FOOTER_CTA': 'Déposer de l’argent',
  'PTL.BUYING_LIMIT.LIMIT': 'Plafond',
  'PTL.BUYING_LIMIT.USED': 'Utilisé',
  'PTL.BUYING_LIMIT.AVAILABLE': 'Disponible',
  'PTL.MAXIMUM_LIMIT.BUY.HEADING': 'Le maximum que vous pouvez acheter d’un coup',
  'PTL.MAXIMUM_LIMIT.BUY.BODY':
    'Un ordre plus grand pourrait faire monter le cours à votre détriment. Pour acheter plus, passez plusieurs ordres plus petits.',
  'PTL.MAXIMUM_LIMIT.SELL.HEADING': 'Le maximum que vous pouvez vendre d’un coup',
  'PTL.MAXIMUM_LIMIT.SELL.BODY':
    'Un ordre plus grand pourrait faire baisser le cours à votre détriment. Pour vendre plus, passez plusieurs ordres plus petits.',
  'PTL.MAXIMUM_LIMIT.FOOTER.ACTION': 'À propos de la protection du prix',
  'AVAILABLE_TO_TRADE.PANEL.HEADING': 'Disponible pour investir',
  'AVAILABLE_TO_TRADE.PANEL.BODY':
    'Votre solde, moins ce qui est placé ou dans un panier, et ce qui est réservé pour les ordres en cours, les retraits et les dépôts pas encore réglés.',
  'AVAILABLE_TO_TRADE.PANEL.LOAN_BODY':
    'Votre solde, moins ce qui garantit vos prêts et ce qui est réservé pour les ordres en cours et les retraits.',
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TITLE': 'Non disponible',
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TEXT': 'Cet actif ne peut pas être négocié depuis votre compte.',
  'INFO_PANEL.COMING_SOON.TITLE': '{{asset}} n’est pas encore négociable',
  'INFO_PANEL.COMING_SOON.TEXT':
    'Il est coté, et vous pourrez l’acheter ici dès le début des échanges.',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TITLE': 'Les échanges sont suspendus',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TEXT':
    'Cet actif ne peut pas être négocié pour le moment. Ce que vous en détenez est en sécurité. Veuillez réessayer plus tard.',
  'INFO_PANEL.NO_BALANCE.TITLE': 'Votre solde est vide',
  'INFO_PANEL.NO_BALANCE.TEXT': 'Commencez par acheter ou déposer quelque chose.',
  'INFO_PANEL.SELL_LOCKED.TITLE': 'Rien n’est libre pour l’instant',
  'INFO_PANEL.SELL_LOCKED.TEXT':
    'Tout ce que vous en détenez est placé, dans un panier ou réservé pour un ordre. Vous pourrez le vendre dès son retour dans votre solde.',
  'INFO_PANEL.SELL_NO_BALANCE.TITLE': 'Rien à vendre',
  'INFO_PANEL.SELL_NO_BALANCE.TEXT':
    'Vous ne pouvez vendre que ce qui est disponible dans votre portefeuille.',
  'INFO_PANEL.CONVERT_NO_BALANCE.TITLE': 'Rien à convertir',
  'INFO_PANEL.CONVERT_NO_BALANCE.TEXT':
    'Une conversion échange ce que vous possédez contre un autre actif. Commencez par acheter ou déposer quelque chose.',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TITLE': 'Impossible d’annuler votre ordre',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TEXT':
    'Il est peut-être toujours actif, ou vient d’être exécuté. Consultez vos ordres, puis réessayez.',
  'INFO_PANEL.ORDER_FILLED.TITLE': 'Cet ordre a déjà été exécuté',
  'INFO_PANEL.ORDER_FILLED.TEXT':
    'Il a été exécuté avant votre modification et reste donc inchangé. Vous le trouverez dans votre historique.',
  'INFO_PANEL.ORDER_CANCELLED.TITLE': 'Cet ordre a déjà été annulé',
  'INFO_PANEL.ORDER_CANCELLED.TEXT': 'Il ne sera pas exécuté, et rien n’y a été modifié.',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TITLE': 'Impossible de reprendre votre ordre',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TEXT': 'Vérifiez son moyen de paiement, puis réessayez.',
  'INFO_PANEL.NOT_KNOWN_YET.TITLE': 'Chargement en cours',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.verification':
    'Nous ne savons pas encore ce qu’il reste à vérifier sur votre compte. Dès que nous le saurons, la suite s’ouvrira automatiquement.',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.tradableAssets':
    'Nous ne savons pas encore ce que vous pouvez acheter et vendre. Dès que nous le saurons, la suite s’ouvrira automatiquement.',
  'INFO_PANEL.NOT_KNOWN_YET.RETRY': 'Réessayer',
  'INFO_PANEL.NOT_SET_UP.TITLE': 'Votre compte n’est pas configuré pour cela',
  'INFO_PANEL.NOT_SET_UP.TEXT':
    'Les actifs de ce type doivent être activés avant que vous puissiez les acheter ou les vendre.',
  'INFO_PANEL.LOCKED.TITLE': 'Votre compte ne permet pas cela pour le moment',
  'INFO_PANEL.LOCKED.TEXT':
    'Rien n’a bougé. Notre assistance peut vous dire pourquoi, et vous aider.',
  'INFO_PANEL.BUY': 'Acheter un actif',
  'INFO_PANEL.HELP.TITLE': 'Besoin d’un coup de main ?',
  'INFO_PANEL.HELP.BUTTON': 'Contacter l’assistance',
  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.PRICE': 'À propos de ce prix',
  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.RATE': 'À propos de ce taux',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER':
    'C’est une estimation. Le prix est celui du marché au moment où votre ordre est exécuté.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER_WITH_SPREAD':
    'C’est une estimation. Le prix est celui du moment où votre ordre est exécuté. Il comprend un écart de {{formattedSpreadPercent}} par rapport au cours du marché.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE':
    'Le prix suit le marché. Nous le maintenons un court moment, pour que vous obteniez bien ce que vous confirmez.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE_WITH_SPREAD':
    'Le prix comprend un écart de {{formattedSpreadPercent}} par rapport au cours du marché. Il nous permet de maintenir le prix pendant que vous confirmez.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE':
    'Le taux suit le marché. Nous le maintenons un court moment, pour que vous obteniez bien ce que vous confirmez.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE_WITH_SPREAD':
    'Le taux comprend un écart de {{formattedSpreadPercent}} par rapport au taux du marché. Il nous permet de maintenir le taux pendant que vous confirmez.',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_TITLE': 'Frais de carte',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY':
    'Ces frais couvrent ce que les réseaux de cartes facturent pour un paiement. Il n’y en a pas quand vous payez avec votre solde ou votre banque.',
  'PTL.QUEUED_ORDER_INFO_PANEL.TITLE': 'Votre ordre de {{amount}} attendra',
  'PTL.QUEUED_ORDER_INFO_PANEL.TEXT':
    'Votre ordre de {{amount}} attend la reprise des échanges, et s’exécute au cours du moment. Vous pouvez l’annuler jusque-là.',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.TITLE': 'Fractions d’actions',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.DESCRIPTION':
    'La plupart des actions se négocient par fractions, certaines uniquement entières. Une fraction donne droit à sa part des dividendes, mais ne peut pas être transférée chez un autre courtier.',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.NOTE':
    '{{spendAsset}} peut évoluer d’ici l’ouverture du marché',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.TITLE': 'Hors horaires du marché',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.BODY':
    'Votre ordre attend l’ouverture du marché. D’ici là, la valeur de vos {{spendAsset}} peut changer, et avec elle ce que vous recevez en {{receiveAsset}}.',
  'EQUITIES.PDT_RESTRICTED_PANEL.TITLE': 'Vous avez utilisé vos allers-retours',
  'EQUITIES.PDT_RESTRICTED_PANEL.BODY':
    'Les comptes de moins de 25 000 $ peuvent faire trois allers-retours sur cinq jours de Bourse. Pour éviter que le vôtre soit classé comme celui d’un day trader régulier, la vente d’actions est suspendue jusqu’à ce que l’un d’eux ne compte plus.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY1':
    'Les règles canadiennes sur les valeurs mobilières nous demandent de confirmer quel type de client vous êtes. <Link>En savoir plus sur la certification des clients</Link>.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY2':
    'Votre réponse détermine les plafonds annuels qui s’appliquent à vos achats de cryptoactifs.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.CONTINUE': 'Continuer',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.NAME': 'Certification du client',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.NAME': 'Avertissement d’adéquation',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BODY':
    'Cet achat dépasse le plafond que nous recommandons pour vous. <Link>Pourquoi ce message ?</Link>',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.CANCEL': 'Annuler',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BUY_ANYWAY': 'Continuer quand même',
  'PTL.INPUT.INFO.ACH_PAY_WITH': '<Link>Payer plutôt avec votre banque</Link>',
  'PTL.INPUT.INFO.ACH_LINK_BANK': '<Link>Associer un compte bancaire</Link>',
  'PTL.INPUT.INFO.MORE': 'En savoir plus à ce sujet',
  'RECURRING_BANK.TITLE': 'Payez depuis votre banque',
  'RECURRING_BANK.BODY':
    'Un achat récurrent a besoin d’argent à chaque fois. Il peut être payé depuis votre compte bancaire, sans dépôt préalable.',
  'RECURRING_BANK.BALANCE.TITLE': 'Votre solde peut être vide',
  'RECURRING_BANK.BALANCE.BODY':
    'Choisissez votre banque comme moyen de paiement, et elle paiera chaque ordre.',
  'RECURRING_BANK.CONTROL.TITLE': 'Vous gardez la main',
  'RECURRING_BANK.CONTROL.BODY': 'Modifiez ou arrêtez votre achat récurrent quand vous voulez.',
  'RECURRING_BANK.SAFETY.TITLE': 'Votre mot de passe reste le vôtre',
  'RECURRING_BANK.SAFETY.BODY':
    'Vous vous connectez auprès de votre banque. Nous n’y voyons jamais votre mot de passe.',
  'RECURRING_BANK.LINK': 'Associer un compte bancaire',
  'RECURRING_BANK.SKIP': 'Pas maintenant',
  'PAYMENT_METHOD.TITLE': 'Payer avec',
  'PAYMENT_METHOD.SECTION.BALANCES': 'Vos soldes',
  'PAYMENT_METHOD.SECTION.CARDS': 'Cartes et paiement mobile',
  'PAYMENT_METHOD.SECTION.BANKS': 'Comptes bancaires',
  'PAYMENT_METHOD.BALANCE': 'Solde {{name}}',
  'PAYMENT_METHOD.CARD': 'Carte',
  'PAYMENT_METHOD.BANK': 'Compte bancaire',
  'PAYMENT_METHOD.APPLE_PAY': 'Apple Pay',
  'PAYMENT_METHOD.GOOGLE_PAY': 'Google Pay',
  'PAYMENT_METHOD.LIMIT_LEFT': 'Plafond restant',
  'PAYMENT_METHOD.EXPIRED': 'Expirée',
  'PAYMENT_METHOD.ADD': 'Ajouter un moyen de paiement',
  'PAYMENT_METHOD.ADD_CARD': 'Ajouter une carte',
  'PAYMENT_METHOD.ADD_BANK': 'Associer un compte bancaire',
  'PAYMENT_METHOD.NO_BANK_LINK':
    'Aucun compte bancaire ne peut être associé ici. Continuez dans la dernière version de l’app sur votre téléphone.',
  'PAYMENT_METHOD.ONLY_BALANCE': 'Seul votre solde en {{assets}} peut payer cet achat.',
  'PAYMENT_METHOD.WALLET_NOT_ASKED':
    'Impossible de joindre votre portefeuille mobile. Rien n’a été payé : réessayez, ou choisissez une autre méthode.',
  'PAYMENT_METHOD.PARTLY_LOADED': 'Impossible de charger certains de vos moyens de paiement.',
  'PAYMENT_METHOD.CHOOSE_BANK.TITLE': 'Choisissez votre banque',
  'PAYMENT_METHOD.CHOOSE_BANK.BODY': 'Elle paiera les {{spendAsset}} pour vos {{receiveAsset}}.',
  'PAYMENT_METHOD.CHOOSE_BANK.OTHER_METHOD': 'Payer autrement',
  'PLAID_DEPOSIT_METHODS.ACCOUNTS.RELINK': 'Reconnecter',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_HINT':
    'Paie avec votre solde {{assetName}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_LABEL':
    '{{assetName}}, disponible : {{amount}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_HINT':
    'Paie depuis votre compte {{institutionName}} se terminant par {{accountNumber}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_LABEL':
    '{{institutionName}}, se terminant par {{accountNumber}}, plafond {{limit}}',
  'ADD_CARD.ALERTS.MAX_CARDS.TITLE': 'Vous ne pouvez pas ajouter d’autre carte',
  'ADD_CARD.ALERTS.MAX_CARDS.BODY':
    'Supprimez l’une de vos cartes pour faire de la place à une nouvelle.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.TITLE': 'Configurer votre portefeuille mobile',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY':
    'Ajoutez une carte à votre portefeuille mobile pour payer avec.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY':
    'Ajoutez une carte de débit ou de crédit à Apple Pay pour payer avec.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY_NO_CREDIT_CARD':
    'Ajoutez une carte de débit à Apple Pay pour payer avec.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY':
    'Ajoutez une carte de débit ou de crédit à Google Pay pour payer avec.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY_NO_CREDIT_CARD':
    'Ajoutez une carte de débit à Google Pay pour payer avec.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CANCEL': 'Pas maintenant',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CONTINUE': 'Ouvrir le wallet',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.TITLE':
    'Votre portefeuille mobile ne peut pas encore payer',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY':
    'Nous n’y avons trouvé aucune carte que nous acceptons.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_APPLE_PAY':
    'Nous n’avons trouvé dans Apple Pay aucune carte que nous acceptons.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_GOOGLE_PAY':
    'Nous n’avons trouvé dans Google Pay aucune carte que nous acceptons.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.CONTINUE': 'Réessayer',
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.INSTANT':
    'Vous nous autorisez à prélever ce montant une fois sur votre compte bancaire, selon nos <TermsOfService>conditions d’utilisation</TermsOfService>.',
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.RECURRING':
    'Vous nous autorisez à prélever chacun de ces achats sur votre compte bancaire jusqu’à annulation de votre part, selon nos <TermsOfService>conditions d’utilisation</TermsOfService>.',
  'PTL.CONFIRM.DISCLAIMER.TERMS':
    'En continuant, vous acceptez nos <terms>conditions d’utilisation</terms>.',
  'PTL.CONFIRM.DISCLAIMER.recurring':
    'Chaque achat se fait au cours du jour. Vous pouvez annuler à tout moment.',
  'PTL.CONFIRM.DISCLAIMER.custom':
    'Votre ordre s’exécute quand le cours atteint votre cible. Aucun montant n’est réservé d’ici là.',
  'PTL.CONFIRM.DISCLAIMER.custom_sl':
    'Nous vendons si le cours baisse jusqu’à votre stop. Sur un marché rapide, vous pouvez recevoir moins.',
  'PTL.CONFIRM.DISCLAIMER.custom_tp': 'Nous vendons quand le cours monte jusqu’à votre cible.',
  'PTL.CONFIRM.DISCLAIMER.queued':
    'Cet actif ne peut pas être négocié pour l’instant. Votre ordre attend la reprise des échanges, et vous pouvez l’annuler d’ici là.',
  'PTL.CONFIRM.DISCLAIMER.TOKENIZED':
    'Une action tokenisée suit le cours d’une action, et ne donne aucun des droits d’un actionnaire.',
  'AUTOEARN.FORCED_ENROLLMENT.EU_MUVT_REGULATORY_NOTICE':
    'Les récompenses ne sont pas un service réglementé dans votre pays, et aucune garantie des dépôts ne les couvre.',
  'AUTOEARN.FORCED_ENROLLMENT.TERMS_AND_CONDITIONS':
    '<0>Ce que vous achetez rapporte automatiquement des récompenses, selon nos</0> <1>conditions</1> et les <2>règles des récompenses</2>.',
  'AUTOEARN.FORCED_ENROLLMENT.STAKING_DISCLAIMER':
    'Le staking comporte des risques, et les récompenses ne sont pas garanties.',
  'EARN.DISCLOSURES.CA.AUTO_EARN_STAKING_DISCLAIMER':
    'Les actifs éligibles sont mis en staking pour vous. Le staking comporte des risques, et les récompenses ne sont pas garanties. <0>En savoir plus</0>',
  'TARGET_PRICE_DISCLAIMER.UPDATED_HEADING': 'À propos de votre cours cible',
  'TARGET_PRICE_DISCLAIMER.UPDATED_DESCRIPTION':
    'Votre ordre est passé quand le marché atteint votre cible. Le prix que vous obtenez comprend un écart, et peut en différer un peu.',
  'INFO_PANEL.SPREAD_CA_MORE_INFO_DISCLAIMER':
    'Nos <Link>conditions d’utilisation</Link> en disent plus sur les écarts.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.TITLE': 'Êtes-vous un client autorisé ?',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.BODY':
    'Les règles canadiennes limitent la quantité de certains cryptoactifs que vous pouvez acheter en un an, sauf si vous en êtes un. La plupart des gens ne le sont pas.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.PERMITTED': 'Je suis un client autorisé',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CONFIRM_ERROR': 'Cochez la case si c’est votre cas.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CERTIFY': 'Certifier',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.DECLINE': 'Je n’en suis pas un',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.ERROR':
    'Votre réponse n’a pas pu être enregistrée. Réessayez.',
  'PTL.CONFIRM.TITLE': 'Vérifier l’ordre',
  'PTL.CONFIRM.FOR': 'pour {{amount}}',
  'PTL.CONFIRM.BUNDLE.OF': 'dans {{name}}',
  'PTL.CONFIRM.BUNDLE.FROM': 'depuis {{name}}',
  'PTL.CONFIRM.BUNDLE.WORTH': 'Valeur de marché',
  'PTL.CONFIRM.BUNDLE.SPREAD': 'Écart ({{percent}})',
  'PTL.CONFIRM.SUBMIT.buy': 'Acheter maintenant',
  'PTL.CONFIRM.SUBMIT.sell': 'Vendre maintenant',
  'PTL.CONFIRM.SUBMIT.convert': 'Convertir maintenant',
  'PTL.CONFIRM.SUBMIT.recurring': 'Lancer l’achat récurrent',
  'PTL.CONFIRM.SUBMIT.custom': 'Passer l’ordre',
  'PTL.CONFIRM.SUBMIT.queued': 'Mettre en attente',
  'PTL.CONFIRM.SUBMIT.edit': 'Enregistrer',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.SUBMIT_BUTTON_HINT': 'Passe votre ordre',
  'PTL.CONFIRM.PRICE_HOLDS': 'Prix garanti pendant <time>{{seconds}} s</time>.',
  'PTL.CONFIRM.PLACING': 'Envoi de votre ordre…',
  'PTL.CONFIRM.CONFIRMING': 'En attente du résultat de votre ordre…',
  'PTL.CONFIRM.NO_QUOTE.TITLE': 'Impossible d’obtenir un prix',
  'PTL.CONFIRM.NO_QUOTE.BODY':
    'Aucun ordre n’a été passé. Réessayez, ou revenez en arrière pour modifier votre ordre.',
  'PTL.CONFIRM.NO_QUOTE.BODY_QuantityTooSmallError':
    'Le montant est inférieur au minimum. Revenez en arrière et saisissez-en un plus élevé.',
  'PTL.CONFIRM.NO_QUOTE.BODY_IllegalOrderTypeAfterMarketHoursError':
    'Ce marché est fermé pour l’instant : aucun ordre n’a été passé.',
  'PTL.CONFIRM.NO_METHOD.TITLE': 'Choisissez comment payer',
  'PTL.CONFIRM.NO_METHOD.BUTTON': 'Moyens de paiement',
  'PTL.CONFIRM.EXPIRED_QUOTE.TITLE': 'Ce prix a expiré',
  'PTL.CONFIRM.EXPIRED_QUOTE.DESCRIPTION': 'Obtenez un nouveau prix pour poursuivre votre ordre.',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_BUTTON': 'Obtenir un nouveau prix',
  'PTL.CONFIRM.EXPIRED_QUOTE.ACCESSIBILITY_HINT': 'Affiche votre ordre au prix actuel',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESHED': 'Vous avez un nouveau prix',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_ERROR': 'Impossible d’obtenir un nouveau prix. Réessayez.',
  'PTL.CONFIRM.CODE.ASK': 'Saisissez votre code de double authentification pour les ordres.',
  'PTL.CONFIRM.CODE.ASK_password': 'Saisissez votre mot de passe pour les ordres.',
  'PTL.CONFIRM.CODE.LABEL': 'Code',
  'PTL.CONFIRM.CODE.EXPIRED': 'Ce code a expiré. Saisissez celui qui s’affiche maintenant.',
  'PTL.CONFIRM.CODE.USED': 'Ce code a déjà été utilisé. Attendez le suivant.',
  'PTL.CONFIRM.CODE.WRONG': 'Ce code est incorrect. Réessayez.',
  'PTL.CONFIRM.INFO.AMOUNT': 'Quantité',
  'PTL.CONFIRM.INFO.SHARES': 'Actions',
  'PTL.CONFIRM.INFO.PRICE': 'Prix',
  'PTL.CONFIRM.INFO.RATE': 'Taux',
  'PTL.CONFIRM.INFO.TARGET_PRICE': 'Cours cible',
  'PTL.CONFIRM.INFO.TARGET_PRICE_sl': 'Stop-loss à',
  'PTL.CONFIRM.INFO.TARGET_PRICE_tp': 'Take-profit à',
  'PTL.CONFIRM.INFO.LIVE_PRICE': 'Dernier cours',
  'PTL.CONFIRM.INFO.FEE': 'Frais',
  'PTL.CONFIRM.INFO.NO_FEE': 'Gratuit',
  'PTL.CONFIRM.INFO.MEMBERSHIP_SAVING': 'Économisé avec {{APP_TITLE}}+',
  'PTL.CONFIRM.INFO.PROCESSING_FEE': 'Frais de carte',
  'PTL.CONFIRM.INFO.FEE_BODY': 'Les frais font déjà partie du total. Rien n’est ajouté ensuite.',
  'PTL.CONFIRM.INFO.REGULATORY_FEES':
    'Les autorités américaines facturent ces frais sur chaque vente d’actions. Ils sont arrondis au cent supérieur, et font déjà partie du total.',
  'PTL.CONFIRM.INFO.PAY_WITH': 'Payer avec',
  'PTL.CONFIRM.INFO.TOTAL': 'Total',
  'PTL.CONFIRM.INFO.TOTAL_sell': 'Vous recevez',
  'PTL.CONFIRM.INFO.REPEATS': 'Répétition',
  'PTL.CONFIRM.INFO.STARTS': 'Premier achat',
  'PTL.CONFIRM.INFO.NEXT': 'Prochain achat',
  'PTL.CONFIRM.INFO.RUNS': 'Exécution',
  'PTL.CONFIRM.INFO.RUNS_AT_OPEN': 'À l’ouverture du marché',
  'PTL.CONFIRM.INFO.RUNS_QUEUED': 'À la reprise des échanges',
  'PTL.CONFIRM.INFO.REWARDS_RATE': 'Taux de récompense',
  'PTL.CONFIRM.INFO.APR': '{{apr}} APR',
  'PTL.CONFIRM.INFO.APY': '{{apr}} APY',
  'PTL.CONFIRM.CARD_CHECK.TITLE': 'Confirmez auprès de votre banque',
  'API_ERROR.3DS.CONNECTION': 'Impossible de joindre votre banque.',
  'API_ERROR.3DS.INVALID_RESPONSE': 'La réponse de votre banque n’a pas pu être lue.',
  'PTL.ALERTS.ISSUER_CANCELED_3DS.TITLE': 'Paiement annulé',
  'PTL.ALERTS.ISSUER_CANCELED_3DS.BODY':
    'Vous avez quitté la vérification de votre banque avant la fin. Rien n’a été acheté, et votre carte n’a pas été débitée.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE': 'Pas assez d’argent sur votre carte',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY':
    'Votre carte n’a pas été débitée. Essayez un montant plus petit ou un autre moyen de paiement.',
  'PTL.ALERTS.ISSUER_LIMIT_EXCEEDED.TITLE': 'Cela dépasse le plafond de votre carte',
  'PTL.ALERTS.ISSUER_LIMIT_EXCEEDED.BODY':
    'Votre carte n’a pas été débitée. Essayez un montant plus petit, ou demandez à votre banque de relever le plafond.',
  'PTL.ALERTS.ERROR.TITLE': 'Votre paiement par carte a échoué',
  'PTL.ALERTS.ERROR.BODY':
    'Rien n’a été acheté, et votre carte n’a pas été débitée. Réessayez, ou choisissez un autre moyen de paiement.',
  'PTL.UNSETTLED.CHECKING.TITLE': 'Vérification de votre dernier ordre',
  'PTL.UNSETTLED.CHECKING.BODY':
    'Nous ne savions pas comment il s’était terminé. Cela prend un instant.',
  'PTL.UNSETTLED.SUCCEEDED.TITLE': 'Votre dernier ordre a abouti',
  'PTL.UNSETTLED.SUCCEEDED.BODY': 'Il a été passé une fois : inutile de le passer à nouveau.',
  'PTL.UNSETTLED.FAILED.TITLE': 'Votre dernier ordre n’a pas abouti',
  'PTL.UNSETTLED.FAILED.BODY': 'Rien n’a été acheté ni vendu, et rien n’a été payé.',
  'PTL.UNSETTLED.DEPOSITED.TITLE': 'Votre dernier ordre n’a pas abouti',
  'PTL.UNSETTLED.DEPOSITED.BODY':
    'Votre paiement est arrivé trop tard pour ce prix. L’argent est sur votre compte.',
  'PTL.UNSETTLED.UNCLEAR.TITLE': 'Votre dernier ordre n’a pas abouti',
  'PTL.UNSETTLED.UNCLEAR.BODY':
    'Rien n’a été acheté ni vendu. Si vous avez payé par carte ou depuis votre banque, vérifiez si l’argent est sur votre compte avant de payer à nouveau.',
  'PTL.UNSETTLED.HISTORY': 'Voir',
  'ACCESSIBILITY.TRADE.ROW_BUY_HINT': 'Choisit {{assetName}}',
  'SEARCH.BUY.TITLE': 'Acheter',
  'SEARCH.CONVERT_FROM.EMPTY': 'Rien à convertir pour l’instant',
  'SEARCH.CONVERT_FROM.TITLE': 'Convertir depuis',
  'SEARCH.CONVERT_TO.TITLE': 'Convertir en',
  'SEARCH.HOLDINGS.EMPTY_ACTION': 'Acheter un actif',
  'SEARCH.HOLDINGS.EMPTY_BODY': 'Ce que vous achetez ou déposez apparaît ici.',
  'SEARCH.SELL.DAY_TRADES':
    'Vous n’avez plus d’allers-retours : vos actions ne peuvent donc pas être vendues pour le moment.',
  'SEARCH.SELL.EMPTY': 'Rien à vendre pour l’instant',
  'SEARCH.SELL.EMPTY_AT_PRICE': 'Rien à vendre à un cours cible pour l’instant',
  'SEARCH.SELL.TITLE': 'Vendre',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SPEND': 'Vous avez acheté des {{receiveName}} pour {{spend}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.RECEIVE': 'Vous avez acheté {{receive}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SHARES': 'Vous avez acheté {{shares}} {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SPEND': 'Vous avez vendu {{spend}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.RECEIVE': 'Vous avez vendu des {{spendName}} pour {{receive}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SHARES': 'Vous avez vendu {{shares}} {{spendName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.SPEND': 'Vous avez converti {{spend}} en {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.RECEIVE':
    'Vous avez converti des {{spendName}} en {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SPEND': 'Vous achèterez des {{receiveName}} pour {{spend}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.RECEIVE': 'Vous achèterez {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SHARES': 'Vous achèterez {{shares}} {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SPEND': 'Vous vendrez {{spend}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.RECEIVE': 'Vous vendrez des {{spendName}} pour {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SHARES': 'Vous vendrez {{shares}} {{spendName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.SPEND': 'Vous convertirez {{spend}} en {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.RECEIVE':
    'Vous convertirez des {{spendName}} en {{receive}}',
  'PTL.SUCCESS.SHARES_one': '{{amount}} action',
  'PTL.SUCCESS.SHARES_other': '{{amount}} actions',
  'PTL.SUCCESS.CLOSE_ACTION': 'Fermer',
  'PTL.SUCCESS.DONE': 'Terminé',
  'PTL.SUCCESS.CONTINUE': 'Continuer',
  'PTL.SUCCESS.NOT_NOW': 'Pas maintenant',
  'PTL.SUCCESS.RECURRING_BODY':
    '<Interval>{{interval}}</Interval>, à partir du <StartDate>{{date}}</StartDate>',
  'PTL.SUCCESS.RECURRING_BODY_NOW': '<Interval>{{interval}}</Interval>, dès maintenant',
  'PTL.SUCCESS.CUSTOM_BODY': 'Quand le cours atteint <TargetPrice>{{price}}</TargetPrice>',
  'PTL.SUCCESS.QUEUED_BODY': 'À l’ouverture du marché',
  'PTL.SUCCESS.AUTO_CONVERT.BODY':
    'Avec Auto Earn activé, l’USDG rapporte <Rate>{{apr}} par an</Rate> de récompenses',
  'PTL.SUCCESS.LOSS_PROTECTION_BODY':
    'Cette transaction est couverte par la protection contre les pertes.',
  'PTL.SUCCESS.SPIN_TO_WIN.TITLE': 'Vous avez un tour de roue gratuit',
  'PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION': 'Tournez la roue pour tenter de gagner jusqu’à {{amount}}',
  'PTL.SUCCESS.SPIN_TO_WIN.PLAY': 'Tourner la roue',
  'PTL.SUCCESS.AUTO_EARN.TITLE': 'Faites fructifier vos {{asset}}',
  'PTL.SUCCESS.AUTO_EARN.RATE': 'Environ {{apr}} par an sur {{asset}}. Vendez quand vous voulez.',
  'PTL.SUCCESS.AUTO_EARN.BODY':
    'Beaucoup d’actifs rapportent tant que vous les détenez. Vendez-les quand vous voulez.',
  'PTL.SUCCESS.AUTO_EARN.DISCLAIMER': 'Les taux peuvent changer. Le staking comporte des risques.',
  'PTL.SUCCESS.AUTO_EARN.TURN_ON': 'Activer Auto Earn',
  'PTL.SUCCESS.AUTO_EARN.IS_ON': 'Auto Earn est activé',
  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.SUCCESS': 'Auto Earn est activé',
  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.FAILED':
    'Impossible d’activer Auto Earn. Veuillez réessayer.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.TITLE': 'Prenez l’habitude',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.BODY':
    'Acheter un peu chaque semaine lisse le prix que vous payez. Arrêtez quand vous voulez.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.TITLE':
    'Si vous aviez acheté des {{asset}} pour {{amount}} chaque semaine pendant un an',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.INVESTED': 'Total versé',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.VALUE': 'Vos {{asset}} aujourd’hui',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.DISCLAIMER':
    'D’après les cours {{asset}} passés, hors frais. Les performances passées ne préjugent pas des performances futures.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.BUTTON': 'Créer un achat hebdomadaire',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.TOAST': 'Votre ordre est créé',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.TITLE': 'Venez avec un ami',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY':
    'Partagez votre lien, et il pourra s’inscrire en quelques minutes.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY_REWARD':
    'Recevez {{amount}} pour chaque ami qui s’inscrit avec votre lien et investit.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BUTTON.INVITE': 'Inviter des amis',
  'APP_RATER.TITLE': '{{APP_TITLE}} vous plaît ?',
  'APP_RATER.BODY': 'Une note prend un instant, et aide les autres à nous trouver.',
  'APP_RATER.CTA': 'Noter l’app',
  'APP_RATER.THANK_YOU.TITLE': 'Merci',
  'APP_RATER.THANK_YOU.BODY': 'Ce que vous nous dites aide à améliorer {{APP_TITLE}}.',
  'APP_RATER.THANK_YOU.CTA': 'Terminé',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.BONDING':
    'L’immobilisation dure jusqu’au {{date}}, puis vos avoirs rapportent.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TERM': 'La durée fixe court jusqu’au {{date}}.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.LOCKED_FOR_A_WHILE':
    'Nous vous préviendrons dès que ce sera de retour sur votre compte.',
};
