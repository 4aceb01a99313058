/**
 * Maps flat, dotted message keys to French wording for the futures screens, plus a few prediction
 * and payment alert texts; every value is a plain string, with no nesting or logic. Names in
 * double braces are slots for runtime values, so their spelling has to match what the caller
 * passes, while paired tags such as terms, max and Link1 mark the words to be wrapped and must
 * stay balanced. The leverage slot takes a bare number because the text supplies the sign: 10
 * gives "À 10×" and, later in the same sentence, "10 %" of the stake for a 1 % move.
 */
export default {
  'PERPS.LIST_ITEM.LEVERAGE': 'Levier jusqu’à {{leverage}}×',
  'FUTURES.POSITION.CARD.TITLE': 'Votre position en futures',
  'FUTURES.POSITION.CARD.CLOSE': 'Clôturer',
  'FUTURES.POSITION.CARD.HINT': 'Ouvre la position',
  'FUTURES.POSITION.CARD.TARGET': 'Cible : {{target}}',
  'FUTURES.PRICE_RISE': 'Le cours monte',
  'FUTURES.PRICE_FALL': 'Le cours baisse',
  'FUTURES.CONTRACTS.TITLE': 'Futures',
  'FUTURES.CONTRACTS.SEARCH': 'Rechercher un contrat',
  'FUTURES.CONTRACTS.HISTORY': 'Historique des futures',
  'FUTURES.CONTRACTS.HOW_IT_WORKS': 'Comment fonctionnent les futures',
  'FUTURES.INTRO.TITLE': 'Futures',
  'FUTURES.INTRO.PAGE': 'Page {{page}} sur {{pages}}',
  'FUTURES.INTRO.NEXT': 'Suivant',
  'FUTURES.INTRO.CHOOSE': 'Choisir un contrat',
  'FUTURES.INTRO.DIRECTION.TITLE': 'À la hausse ou à la baisse',
  'FUTURES.INTRO.DIRECTION.BODY':
    'Une position longue gagne quand le cours monte, une position courte quand il baisse. Vous ne possédez jamais l’actif lui-même.',
  'FUTURES.INTRO.LEVERAGE.TITLE': 'Plus que votre montant engagé',
  'FUTURES.INTRO.LEVERAGE.BODY':
    'Le levier rend une position plus grande que votre argent. À 10×, une variation de 1 % vous fait gagner ou perdre 10 % du montant engagé.',
  'FUTURES.INTRO.LIMITS.TITLE': 'Des limites dès le départ',
  'FUTURES.INTRO.LIMITS.BODY':
    'Chaque position a un stop-loss, qui la clôture avant que tout le montant engagé soit perdu. En cas de saut des cours, vous pouvez tout de même perdre plus que la limite indiquée.',
  'FUTURES.INTRO.COSTS.TITLE': 'Ce que ça coûte',
  'FUTURES.INTRO.COSTS.BODY':
    'Vous payez des frais à l’ouverture et à la clôture. Tant que la position est ouverte, un financement est payé ou reçu chaque heure.',
  'FUTURES.TERMS.TITLE': 'Avant de commencer',
  'FUTURES.TERMS.BODY':
    'Les futures sont complexes et comportent un risque élevé. La plupart des personnes qui négocient avec levier perdent de l’argent. N’utilisez que de l’argent que vous pouvez vous permettre de perdre.',
  'FUTURES.TERMS.POINT.LOSS': 'Vous pouvez perdre tout le montant engagé en quelques minutes.',
  'FUTURES.TERMS.POINT.ACCOUNT':
    'Nous ouvrons pour vous un compte futures, qui contient la marge de vos positions ouvertes.',
  'FUTURES.TERMS.POINT.BALANCE': 'Ce qui vous revient d’une position est ajouté à votre solde.',
  'FUTURES.TERMS.AGREEMENT':
    'En continuant, vous acceptez les <terms>conditions du trading de futures</terms>.',
  'FUTURES.TERMS.ACCEPT': 'Accepter et continuer',
  'FUTURES.TERMS.RESTRICTED.TITLE': 'Les futures ne vous sont pas accessibles',
  'FUTURES.TERMS.RESTRICTED.BODY':
    'Votre compte ne permet pas de négocier des futures pour le moment. Rien d’autre n’a changé.',
  'FUTURES.TERMS.FAILED': 'Impossible d’ouvrir votre compte futures. Rien n’a été débité.',
  'FUTURES.HISTORY.TITLE': 'Historique des futures',
  'FUTURES.HISTORY.opened_position.long': 'Ouverture long {{asset}}',
  'FUTURES.HISTORY.opened_position.short': 'Ouverture short {{asset}}',
  'FUTURES.HISTORY.closed_position.long': 'Clôture long {{asset}}',
  'FUTURES.HISTORY.closed_position.short': 'Clôture short {{asset}}',
  'FUTURES.HISTORY.liquidated_position.long': 'Liquidation long {{asset}}',
  'FUTURES.HISTORY.liquidated_position.short': 'Liquidation short {{asset}}',
  'FUTURES.HISTORY.FUNDING': 'Financement {{asset}}',
  'FUTURES.HISTORY.FROM_BALANCE': 'Depuis votre solde',
  'FUTURES.HISTORY.TO_BALANCE': 'Vers votre solde',
  'FUTURES.HISTORY.OTHER': 'Compte futures',
  'FUTURES.HISTORY.ONLY_FEE': 'Frais',
  'FUTURES.HISTORY.FEE': 'Frais : {{fee}}',
  'FUTURES.HISTORY.FAILED': 'Impossible de charger l’historique de vos futures.',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE': 'Taille de la position',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE_EXPLAINER':
    'Le montant engagé multiplié par le levier. À {{leverage}}×, engager 100 $ donne une position {{leverage}} fois plus grande, et les gains comme les pertes sont {{leverage}} fois plus grands.',
  'FUTURES.RISE_EXPLANATION_TITLE': 'Long : le cours monte',
  'FUTURES.RISE_EXPLANATION_BODY':
    'Vous gagnez quand le cours monte et perdez quand il baisse. À {{leverage}}×, une variation de 1 % vous fait gagner ou perdre {{leverage}} % du montant engagé.',
  'FUTURES.FALL_EXPLANATION_TITLE': 'Short : le cours baisse',
  'FUTURES.FALL_EXPLANATION_BODY':
    'Vous gagnez quand le cours baisse et perdez quand il monte. À {{leverage}}×, une variation de 1 % vous fait gagner ou perdre {{leverage}} % du montant engagé.',
  'FUTURES.AMOUNT_INPUT.FEE': 'Frais',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.OPEN':
    'Les frais d’ouverture de la position sont une part de sa taille, et non du montant engagé. La clôturer entraîne aussi des frais.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.CLOSE':
    'Les frais de clôture de la position sont une part de sa taille à ce moment-là. Ils sont déduits de ce que vous récupérez.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.OPEN':
    'Les frais pour faire la prévision sont une part de la position qu’elle représente. Y mettre fin entraîne aussi des frais.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.CLOSE':
    'Les frais pour mettre fin à la prévision sont une part de la position qu’elle représente. Ils sont déduits de ce que vous récupérez.',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.TITLE': 'Stop-loss',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.BODY':
    'La position se clôture automatiquement quand le cours a évolué d’autant contre vous. En cas de saut des cours, elle peut se clôturer à un cours moins bon, et vous perdez davantage.',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.TITLE': 'Take-profit',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.BODY':
    'La position se clôture automatiquement quand le cours a évolué d’autant en votre faveur. Sans take-profit, elle reste ouverte jusqu’à ce que vous ou le stop-loss la clôturiez.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.TITLE': 'Clôture automatique',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY1':
    'Chaque position a un stop-loss, qui limite ce que vous pouvez perdre. Un take-profit assure un gain, et reste facultatif.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY2':
    'Les deux suivent le prix de référence, une moyenne de plusieurs marchés, pour qu’une transaction isolée ne clôture rien.',
  'FUTURES.REVIEW.FUNDING_RATE_TITLE': 'Taux de financement',
  'FUTURES.FUNDING.FUNDING_RATE_DESCRIPTION':
    'Il maintient le contrat proche du cours de l’actif. Tant qu’il est supérieur à zéro, les positions longues paient les positions courtes chaque heure ; en dessous de zéro, c’est l’inverse.',
  'FUTURES.REVIEW.FUNDING_RATE_FEE': 'Financement payé',
  'FUTURES.FUNDING.FUNDING_RATE_FEE_DESCRIPTION':
    'Votre position le paie à l’autre côté, heure après heure, tant qu’elle est ouverte. Il est réglé à la clôture de la position.',
  'FUTURES.REVIEW.FUNDING_RATE_CREDIT': 'Financement reçu',
  'FUTURES.FUNDING.FUNDING_RATE_CREDIT_DESCRIPTION':
    'Votre position le reçoit de l’autre côté, heure après heure, tant qu’elle est ouverte. Il est réglé à la clôture de la position.',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.TITLE': 'Positions ouvertes du marché',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.DESCRIPTION':
    'La valeur de toutes les positions ouvertes sur ce contrat. Plus il y en a, plus il est facile d’en ouvrir et d’en clôturer une.',
  'FUTURES.COLLATERAL_INFO_SHEET.TITLE': 'Avec quoi vous payez',
  'FUTURES.COLLATERAL_INFO_SHEET.BODY':
    'Le montant engagé est prélevé sur vos {{asset}}. Si ce ne sont pas des dollars, nous les convertissons d’abord.',
  'FUTURES.COLLATERAL_INFO_SHEET.AVAILABLE_BALANCE': 'Solde disponible',
  'FUTURES.REVIEW.EEA_DISCLAIMER':
    'Les futures sont des produits complexes. Lisez d’abord les <Link1>documents d’informations clés</Link1>.',
  'FUTURES.LIMITS.TITLE': 'Clôture automatique',
  'FUTURES.LIMITS.HOW_IT_WORKS': 'Comment ça marche',
  'FUTURES.LIMITS.LEVERAGE': 'Levier {{leverage}}×',
  'FUTURES.LIMITS.TAKE_PROFIT': 'Take-profit',
  'FUTURES.LIMITS.STOP_LOSS': 'Stop-loss',
  'FUTURES.LIMITS.NONE': 'Non défini',
  'FUTURES.LIMITS.NO_TAKE_PROFIT': 'Pas de take-profit',
  'FUTURES.LIMITS.AT_PRICE': '{{move}} à {{price}}',
  'FUTURES.LIMITS.NEAREST': 'Le plus proche',
  'FUTURES.LIMITS.WIDEST': 'Le plus large',
  'FUTURES.LIMITS.SAVE': 'Enregistrer',
  'FUTURES.LIMITS.SAVED': 'Vos limites ont changé',
  'FUTURES.LIMITS.FAILED': 'Impossible de modifier vos limites. Les précédentes restent valables.',
  'FUTURES.LIMITS.UNKNOWN':
    'Nous ne savons pas encore si vos limites ont changé. Vérifiez votre position, puis réessayez.',
  'FUTURES.LIMITS.PARTLY':
    'Votre stop-loss a changé, mais le take-profit n’a pas pu être modifié. Veuillez réessayer.',
  'FUTURES.LIMITS.PASSED':
    'Le cours a dépassé l’une de ces limites entre-temps. Veuillez choisir à nouveau.',
  'FUTURES.LIMITS.GONE': 'Cette position est déjà terminée.',
  'FUTURES.LIMITS.NO_PRICE':
    'Il n’y a pas de cours actuel : les limites ne peuvent pas être modifiées pour l’instant.',
  'FUTURES.AMOUNT_INPUT.TITLE': 'Futures {{asset}}',
  'FUTURES.AMOUNT_INPUT.SIDE': 'Direction',
  'FUTURES.AMOUNT_INPUT.LONG': 'Long',
  'FUTURES.AMOUNT_INPUT.SHORT': 'Short',
  'FUTURES.AMOUNT_INPUT.MAX': 'Max',
  'FUTURES.AMOUNT_INPUT.MAX_AMOUNT':
    'Vous pouvez engager jusqu’à {{amount}}. <max>Utiliser le max</max>',
  'FUTURES.AMOUNT_INPUT.SUBMIT': 'Continuer',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD_HINT':
    'Ce solde est inférieur au minimum de {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD': 'Payer autrement',
  'FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM': 'Le minimum est de {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS': 'Déposer de l’argent',
  'FUTURES.AMOUNT_INPUT.ERROR.YOU_ARE_MISSING': 'Il vous manque {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.MAX_TRADE_SIZE': 'Le marché accepte jusqu’à {{amount}} en ce moment',
  'FUTURES.AMOUNT_INPUT.ERROR.MARKET_CLOSED': 'Paiement impossible quand la Bourse est fermée',
  'FUTURES.AMOUNT_INPUT.ERROR.NO_PRICE': 'Impossible d’obtenir un prix pour cela en ce moment',
  'FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT': 'si vous avez raison',
  'FUTURES.LEVERAGE.TITLE': 'Levier',
  'FUTURES.LEVERAGE.BODY':
    'Il multiplie les gains comme les pertes. Plus il est élevé, plus une petite variation suffit à clôturer votre position.',
  'FUTURES.LEVERAGE.WIDEST_LOSS': 'Stop-loss à {{move}} au plus',
  'FUTURES.LEVERAGE.CHANGE': 'Levier {{leverage}}× sur {{asset}}',
  'FUTURES.LEVERAGE.POSITION': 'Position {{size}}',
  'FUTURES.INSTANT_PAYMENT_METHOD': 'Paiement immédiat',
  'FUTURES.PAYMENT.NOT_LOADED': 'Impossible de charger vos moyens de paiement.',
  'FUTURES.PAYMENT.TITLE': 'Payer avec',
  'FUTURES.PAYMENT.WALLET.apple': 'Apple Pay',
  'FUTURES.PAYMENT.WALLET.google': 'Google Pay',
  'FUTURES.PAYMENT.GROUP.instant': 'Cartes et paiement mobile',
  'FUTURES.PAYMENT.GROUP.fiat': 'Argent',
  'FUTURES.PAYMENT.GROUP.stable_coin': 'Stablecoins',
  'FUTURES.PAYMENT.GROUP.crypto': 'Cryptomonnaies',
  'FUTURES.PAYMENT.GROUP.equity': 'Actions',
  'FUTURES.PAYMENT.GROUP.tokenized_asset': 'Actions tokenisées',
  'FUTURES.ADD_FUNDS.TITLE': 'Il vous manque un peu',
  'FUTURES.ADD_FUNDS.BODY': 'Déposez de l’argent sur ce compte, ou payez avec autre chose.',
  'FUTURES.ADD_FUNDS.DEPOSIT': 'Déposer {{asset}}',
  'FUTURES.REVIEW.TITLE.LONG': 'Long {{asset}} à {{leverage}}×',
  'FUTURES.REVIEW.TITLE.SHORT': 'Short {{asset}} à {{leverage}}×',
  'FUTURES.REVIEW.CONFIRM.LONG': 'Ouvrir une position longue',
  'FUTURES.REVIEW.CONFIRM.SHORT': 'Ouvrir une position courte',
  'FUTURES.REVIEW.AMOUNT': 'Vous payez',
  'FUTURES.REVIEW.CONVERSION_FEE': 'Frais de conversion',
  'FUTURES.REVIEW.CARD_FEE': 'Frais de carte',
  'FUTURES.REVIEW.STAKE': 'Montant engagé',
  'FUTURES.REVIEW.PREDICTION_PAYOUT': 'Gain si vous avez raison',
  'FUTURES.REVIEW.PAYMENT_METHOD': 'Payé avec',
  'FUTURES.REVIEW.PAYMENT_METHOD_BALANCE': 'Solde {{asset}}',
  'FUTURES.REVIEW.STOP_LOSS': 'Stop-loss',
  'FUTURES.REVIEW.TAKE_PROFIT': 'Take-profit',
  'FUTURES.REVIEW.NO_LIMIT': 'Non défini',
  'FUTURES.REVIEW.EDIT_LIMITS': 'Change le cours auquel la position se clôture automatiquement',
  'FUTURES.REVIEW.NO_PRICE': 'Impossible d’obtenir un prix',
  'FUTURES.REVIEW.ADDITION':
    'Ceci s’ajoute à votre position {{asset}}. Les limites ci-dessous valent alors pour l’ensemble.',
  'FUTURES.REVIEW.LIQUIDATION': 'Prix de liquidation',
  'FUTURES.REVIEW.FEW_OFFERS':
    'Il y a peu d’offres sur le marché en ce moment. À leurs prix, vous perdez aussitôt environ {{amount}} de votre mise. Un montant plus faible perd moins.',
  'FUTURES.REVIEW.STOP_TOO_FAR':
    'Votre position serait liquidée à {{price}}, avant d’atteindre votre stop-loss. Rapprochez le stop-loss.',
  'FUTURES.REVIEW.RISK':
    'Les frais sont déduits du montant engagé. Vous pouvez en perdre la plus grande partie en quelques minutes, et la totalité en cas de saut des cours.',
  'FUTURES.REVIEW.STEP.PAYING': 'Paiement par carte…',
  'FUTURES.REVIEW.STEP.CONVERTING': 'Conversion en dollars…',
  'FUTURES.REVIEW.STEP.OPENING': 'Ouverture de votre position…',
  'FUTURES.REVIEW.MOVED.TITLE': 'Votre position n’est pas encore ouverte',
  'FUTURES.REVIEW.MOVED.BODY':
    'Votre argent est sur votre compte, en {{asset}}. Réessayez pour reprendre à partir de là : vous ne paierez pas deux fois.',
  'FUTURES.REVIEW.ONLY_TRADED':
    'Votre dernier ordre était une transaction et n’a ouvert aucune position en futures. Choisissez un montant pour celui-ci.',
  'FUTURES.REVIEW.ERROR.TITLE': 'Votre position n’a pas été ouverte',
  'FUTURES.REVIEW.ERROR.BODY': 'Vous trouverez la raison au-dessus du bouton.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE_BALANCE': 'Pas assez d’argent',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY_BALANCE':
    'Essayez un montant plus petit ou un autre moyen de paiement.',
  'FUTURES.REVIEW.REASON.THIN_BOOK':
    'Il n’y a pas assez d’offres sur le marché pour cette taille. Essayez un montant plus petit.',
  'FUTURES.REVIEW.REASON.MAINTENANCE':
    'Le trading de futures est suspendu pour maintenance. Veuillez réessayer plus tard.',
  'FUTURES.REVIEW.REASON.PRICE_MOVED':
    'Le cours a déjà dépassé l’une de vos limites. Vérifiez-les, puis réessayez.',
  'FUTURES.REVIEW.REASON.TOO_LARGE':
    'La position serait plus grande que ce levier ne le permet. Réduisez le montant ou le levier.',
  'FUTURES.REVIEW.REASON.OPPOSITE':
    'Vous avez une position dans l’autre sens. Clôturez-la avant d’ouvrir celle-ci.',
  'FUTURES.REVIEW.REASON.TOO_SMALL': 'Le montant est inférieur au minimum.',
  'FUTURES.REVIEW.REASON.LEVERAGE': 'Ce levier n’est pas proposé pour ce contrat.',
  'FUTURES.REVIEW.REASON.RESTRICTED':
    'Vous pouvez clôturer des positions en futures, mais pas en ouvrir de nouvelles.',
  'FUTURES.REVIEW.REASON.FUNDS': 'Il n’y a pas assez d’argent pour cela.',
  'FUTURES.REVIEW.REASON.LOANS': 'Cet argent garantit vos prêts.',
  'FUTURES.REVIEW.REASON.TOO_OFTEN': 'Trop de tentatives. Attendez un instant.',
  'FUTURES.REVIEW.REASON.CARD':
    'Votre paiement par carte n’a pas abouti. Réessayez ou payez autrement.',
  'FUTURES.REVIEW.REASON.PRICE_EXPIRED': 'Le prix a expiré. Rien n’a été converti.',
  'FUTURES.REVIEW.REASON.UNCLEAR_PAYMENT':
    'Si votre paiement est passé, l’argent est sur votre compte : vérifiez-le avant de payer à nouveau.',
  'FUTURES.REVIEW.REASON.MARKET_CLOSED':
    'La Bourse a fermé. Vos actions seront vendues à l’ouverture, et vous recevrez alors les dollars.',
  'FUTURES.REVIEW.REASON.LATE':
    'Votre argent est encore en route vers votre compte. Réessayez dans un instant.',
  'FUTURES.REVIEW.REASON.SESSION':
    'Votre session de futures a pris fin, et nous n’avons pas pu en ouvrir une nouvelle. Réessayez dans un instant.',
  'FUTURES.REVIEW.REASON.OTHER': 'Une erreur s’est produite, et rien d’autre n’a été débité.',
  'FUTURES.EARLIER_ORDER.CHECKING': 'Vérification de votre dernier ordre…',
  'FUTURES.EARLIER_ORDER.CONTINUE': 'Continuer',
  'FUTURES.EARLIER_ORDER.DONE.TITLE': 'Votre dernier ordre a abouti',
  'FUTURES.EARLIER_ORDER.DONE.BODY':
    'Nous ne savions pas comment il s’était terminé. Vos positions le montrent désormais.',
  'FUTURES.EARLIER_ORDER.REFUSED.TITLE': 'Votre dernier ordre n’a pas été exécuté',
  'FUTURES.EARLIER_ORDER.REFUSED.BODY': 'Rien n’a été débité. Vous pouvez en passer un nouveau.',
  'FUTURES.EARLIER_ORDER.UNKNOWN.TITLE': 'Votre dernier ordre est introuvable',
  'FUTURES.EARLIER_ORDER.UNKNOWN.BODY':
    'Il n’a probablement jamais atteint le marché. Regardez vos positions avant de le passer à nouveau.',
  'FUTURES.UNKNOWN_CONTRACT.TITLE': 'Ce contrat n’est pas disponible',
  'FUTURES.UNKNOWN_CONTRACT.BODY':
    'Il n’est peut-être pas proposé dans votre région, ou ne l’est plus.',
  'FUTURES.PRO_POSITIONS.TITLE': 'Vous avez des positions sur Vorlan Pro',
  'FUTURES.PRO_POSITIONS.BODY':
    'Elles partagent leur marge avec tout votre compte futures. Clôturez-les là-bas avant de négocier {{asset}} ici.',
  'FUTURES.PRO_POSITIONS.OPEN': 'Ouvrir Vorlan Pro',
  'FUTURES.RESTRICTED.TITLE': 'Vous ne pouvez pas ouvrir de nouvelles positions',
  'FUTURES.RESTRICTED.BODY':
    'Votre compte ne peut pas ouvrir de positions en futures pour le moment. Celles qui sont ouvertes gardent leurs limites.',
  'FUTURES.CLOSE.TITLE': 'Clôturer votre position {{asset}}',
  'FUTURES.CLOSE.RESULT': 'Gain ou perte',
  'FUTURES.CLOSE.FUNDING': 'Financement',
  'FUTURES.CLOSE.YOU_GET': 'Vous récupérez',
  'FUTURES.CLOSE.BODY': 'Elle se clôture au cours du marché, qui peut encore bouger un peu.',
  'FUTURES.CLOSE.FEW_OFFERS':
    'Il y a peu d’offres sur le marché en ce moment, et vous recevez donc moins que ce que montre votre position.',
  'FUTURES.CLOSE.THIN_BOOK':
    'Il n’y a pas assez d’offres sur le marché pour la clôturer maintenant. Ses limites restent en place. Réessayez dans un instant.',
  'FUTURES.CLOSE.CONFIRM': 'Clôturer la position',
  'FUTURES.CLOSE.DONE.TITLE': 'Votre position {{asset}} est clôturée',
  'FUTURES.CLOSE.DONE.BACK': 'Votre compte a été crédité de {{amount}}, en USD.',
  'FUTURES.CLOSE.DONE.COMING':
    'Votre compte sera crédité de {{amount}}, en USD, dans quelques minutes.',
  'FUTURES.CLOSE.DONE.NOTHING': 'Il ne restait rien du montant engagé.',
  'FUTURES.CLOSE.DONE.UNKNOWN':
    'Ce qu’il reste du montant engagé sera de retour sur votre compte, en USD, dans quelques minutes.',
  'FUTURES.CLOSE.GONE.TITLE': 'Rien à clôturer',
  'FUTURES.CLOSE.GONE.BODY': 'Cette position est déjà terminée.',
  'FUTURES.HOLDINGS.LONG': 'Long',
  'FUTURES.HOLDINGS.SHORT': 'Short',
  'FUTURES.PNL': 'Gains et pertes',
  'FUTURES.POSITION_SIZE': 'Taille de la position',
  'FUTURES.FUNDING_RATE': 'Taux de financement',
  'FUTURES.OPEN_POSITION.YOUR_POSITION': 'Votre position',
  'FUTURES.OPEN_POSITION.LONG': 'Long',
  'FUTURES.OPEN_POSITION.SHORT': 'Short',
  'FUTURES.OPEN_POSITION.SHARE_HINT': 'Partage votre résultat en image',
  'FUTURES.OPEN_POSITION.DETAILS': 'Détails',
  'FUTURES.OPEN_POSITION.DIRECTION': 'Direction',
  'FUTURES.OPEN_POSITION.FUNDING': 'Financement à ce jour',
  'FUTURES.OPEN_POSITION.ENTRY': 'Prix d’entrée',
  'FUTURES.OPEN_POSITION.LIQUIDATION': 'Prix de liquidation',
  'FUTURES.OPEN_POSITION.MARGIN': 'Montant engagé',
  'FUTURES.OPEN_POSITION.LIMITS': 'Limites',
  'FUTURES.OPEN_POSITION.STOP_LOSS': 'Stop-loss',
  'FUTURES.OPEN_POSITION.TAKE_PROFIT': 'Take-profit',
  'FUTURES.OPEN_POSITION.NO_LIMIT': 'Non défini',
  'FUTURES.OPEN_POSITION.EDIT_LIMITS': 'Modifier les limites',
  'FUTURES.OPEN_POSITION.CLOSE': 'Clôturer la position',
  'FUTURES.OPEN_POSITION.ADD': 'Ajouter',
  'FUTURES.OPEN_NEW_POSITION.OPEN_INTEREST': 'Positions ouvertes du marché',
  'FUTURES.OPEN_NEW_POSITION.LONG': 'Long',
  'FUTURES.OPEN_NEW_POSITION.SHORT': 'Short',
  'FUTURES.DETAIL.TITLE': 'Futures {{asset}}',
  'FUTURES.DETAIL.DAY': 'dernières 24 heures',
  'FUTURES.DETAIL.HISTORY': 'Historique des futures',
  'FUTURES.DETAIL.ENDED':
    'Votre position est terminée. Ce qu’il en restait revient sur votre compte, en USD.',
  'FUTURES.DETAIL.LEFT':
    'Ce contrat ne vous est plus proposé. Vous pouvez y clôturer une position, mais pas en ouvrir.',
  'FUTURES.DETAIL.SEE_HISTORY': 'Voir ce qui s’est passé',
  'FUTURES.DETAIL.UNKNOWN.TITLE': 'Ce contrat n’est pas disponible',
  'FUTURES.DETAIL.UNKNOWN.BODY': 'Il est peut-être terminé, ou n’est pas proposé là où vous vivez.',
  'FUTURES.DETAIL.UNKNOWN.ACTION': 'Voir tous les contrats',
  'FUTURES.STATUS.DISABLED':
    'Le trading est suspendu pour le moment. Vos positions et leurs limites sont maintenues.',
  'FUTURES.STATUS.OFFLINE':
    'Le service de futures est hors ligne. Aucune position ne peut être ouverte ni clôturée pour l’instant.',
  'FUTURES.STATUS.CONNECT': 'Se reconnecter',
  'FUTURES.STATUS.RESTRICTED':
    'Vous ne pouvez pas ouvrir de positions en futures pour le moment. Celles qui sont ouvertes gardent leurs limites.',
  'FUTURES.STATUS.SESSION_ENDED':
    'Nous avons perdu la connexion à votre compte futures. Vos positions et leurs limites sont maintenues.',
  'FUTURES.STATUS.DEGRADED':
    'Le service de futures est lent en ce moment. Les ordres peuvent prendre plus de temps.',
  'FUTURES.CHART.SHOW_LINE': 'Afficher une courbe',
  'FUTURES.CHART.SHOW_CANDLES': 'Afficher des chandeliers',
  'FUTURES.CHART.LABEL': 'Cours {{asset}} dans le temps',
  'FUTURES.CHART.FAILED': 'Impossible de charger le graphique.',
  'FUTURES.CHART.ENTRY': 'Entrée',
  'FUTURES.CHART.STOP_LOSS': 'Stop',
  'FUTURES.CHART.TAKE_PROFIT': 'Cible',
  'EXPLORE.PREDICT.HINT': 'Ouvre l’ordre',
  'EXPLORE.PREDICT.RISK':
    'Avec un levier de {{leverage}}×. Si le cours va dans l’autre sens, tout le montant engagé peut être perdu.',
  'EXPLORE.PREDICT.TITLE': 'Où va {{asset}} ensuite ?',
};
