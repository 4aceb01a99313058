/**
 * Supplies the French wording for the deposit, withdrawal, card and address-verification screens
 * as one flat object from message key to text. The dots in a key are part of its name, so a lookup
 * needs the whole string, not a walk through nested objects. Names in double braces are slots
 * filled at display time: with equation "1 %" and maxFee "5 €", Common.Fees.EquationFeeWithMax
 * reads "1 % de frais, au plus 5 €". Slot names, tags such as Bold or TermsLink, and key endings
 * such as _crypto and _fiat are identifiers, so they stay untranslated and keep their exact case
 * when the wording changes.
 */
export default {
  'ADD_CARD.TITLE': 'Ajouter une carte',
  'ADD_CARD.SUBMIT': 'Ajouter une carte',
  'ADD_CARD.SAFETY':
    'Votre numéro de carte va directement dans notre coffre-fort sécurisé. Cette app ne le voit jamais.',
  'ADD_CARD.ADDED': 'Carte ajoutée',
  'ADD_CARD.FORM.FAILED':
    'Impossible d’ouvrir le formulaire de carte. Vérifiez votre connexion, puis réessayez.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_BIN':
    'Nous ne pouvons pas accepter cette carte. Essayez-en une autre.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_CARD_TYPE': 'Utilisez une carte Visa ou Mastercard.',
  'ADD_CARD.FORM.PROBLEM.VAULT_TOKEN_ERROR':
    'Impossible de vérifier cette carte. Relisez ce que vous avez saisi, ou réessayez.',
  'ADD_CARD.ENDING.left':
    'Votre banque n’a pas encore confirmé cette carte. Ajoutez-la à nouveau pour terminer.',
  'ADD_CARD.ENDING.refused': 'Votre banque n’a pas confirmé cette carte. Elle n’a pas été ajoutée.',
  'ADD_CARD.ENDING.full':
    'Vous ne pouvez pas ajouter d’autre carte. Supprimez-en une pour lui faire de la place.',
  'ADD_CARD.ENDING.failed':
    'Nous ne savons pas si votre carte a été ajoutée. Réessayez : elle ne sera pas ajoutée deux fois.',
  'ADD_CARD.CHECK.TITLE': 'Vérification par votre banque',
  'ADD_CARD.BILLING_ADDRESS.TITLE': 'Adresse de facturation',
  'ADD_CARD.BILLING_ADDRESS.TEXT': 'Saisissez l’adresse que votre banque connaît pour cette carte.',
  'ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL': 'Adresse de facturation',
  'ADD_CARD.BILLING_ADDRESS.address1': 'Rue et numéro',
  'ADD_CARD.BILLING_ADDRESS.city': 'Ville',
  'ADD_CARD.BILLING_ADDRESS.postal_code': 'Code postal',
  'ADD_CARD.BILLING_ADDRESS.country': 'Pays',
  'ADD_CARD.BILLING_ADDRESS.SAVE': 'Enregistrer l’adresse',
  'ADD_CARD.BILLING_ADDRESS.MISSING': 'Remplissez ce champ.',
  'ADD_CARD.BILLING_ADDRESS.WRONG_POSTAL_CODE': 'Ce n’est pas un code postal de ce pays.',
  'Common.General.Fee': 'Frais',
  'Common.General.Close': 'Fermer',
  'Common.General.LearnMore': 'En savoir plus',
  'Common.Fees.NoFee': 'Sans frais',
  'Common.Fees.Free': 'Gratuit',
  'Common.Fees.FeeAndTaxesApply': 'Des frais et taxes s’appliquent',
  'Common.Fees.EquationFee': '{{equation}} de frais',
  'Common.Fees.EquationFeeWithMax': '{{equation}} de frais, au plus {{maxFee}}',
  'Common.Fees.FeeLabelMinFee': '{{minFee}} minimum',
  'Common.Fees.FeeLabelMaxFee': '{{maxFee}} maximum',
  'Common.Fees.EquationPartFeeMin': 'au moins <minFee></minFee>',
  'Common.Fees.EquationPartFeeMax': 'au plus <maxFee></maxFee>',
  'Common.Limits.NoMinimum': 'Sans minimum',
  'Common.Limits.XAmountMinimum': '{{amount}} minimum',
  'Common.Limits.UpToXAmount': 'Jusqu’à {{amount}}',
  'Common.Limits.UpToXAmountDaily': 'Jusqu’à {{amount}} par jour',
  'Common.Limits.UpToXAmountWeekly': 'Jusqu’à {{amount}} par semaine',
  'Common.Limits.UpToXAmountMonthly': 'Jusqu’à {{amount}} par mois',
  'Common.ProcessingTime.NearInstant': 'Quasi immédiat',
  'Common.ProcessingTime.WithinAnHour': 'En moins d’une heure',
  'Common.ProcessingTime.UpToOneDay': '0–1 jour ouvré',
  'Common.ProcessingTime.OneToThreeDays': '1–3 jours ouvrés',
  'Common.ProcessingTime.OneToFiveDays': '1–5 jours ouvrés',
  'Common.MethodGrouping.Domestic': 'National',
  'Common.MethodGrouping.International': 'International',
  'Common.MethodGrouping.Other': 'Autre',
  'Common.MethodGrouping.Recommended': 'Recommandé',
  'Common.MethodGrouping.OtherMethods': 'Autres méthodes',
  'Common.TransferTypes.ACHTransfer': 'Virement ACH',
  'Common.TransferTypes.WireTransfer': 'Virement (wire)',
  'Common.TransferTypes.BankTransfer': 'Virement bancaire',
  'Common.MethodNamesAndDescription.DisplayName.ApplePay': 'Apple Pay',
  'Common.MethodNamesAndDescription.DisplayName.GooglePay': 'Google Pay',
  'Common.MethodNamesAndDescription.DisplayName.BankTransfer': 'Virement bancaire',
  'Common.MethodNamesAndDescription.DisplayName.BillPay': 'Paiement de facture',
  'Common.MethodNamesAndDescription.DisplayName.Blik': 'BLIK',
  'Common.MethodNamesAndDescription.DisplayName.Card': 'Carte de débit',
  'Common.MethodNamesAndDescription.DisplayName.CashPickup': 'Retrait en espèces',
  'Common.MethodNamesAndDescription.DisplayName.EasyBankTransfer': 'Virement bancaire simple',
  'Common.MethodNamesAndDescription.DisplayName.InstantWithdrawal': 'Retrait immédiat',
  'Common.MethodNamesAndDescription.DisplayName.LinkedBank': 'Compte bancaire associé',
  'Common.MethodNamesAndDescription.DisplayName.Pix': 'PIX',
  'Common.MethodNamesAndDescription.DisplayName.Spei': 'SPEI',
  'Common.MethodNamesAndDescription.ViaManualTransferBankName': 'Via {{manualTransferBankName}}',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDeposit':
    'Payez avec une carte de débit ou de crédit de votre portefeuille mobile',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDebitOnlyDeposit':
    'Payez avec une carte de débit de votre portefeuille mobile',
  'Common.MethodNamesAndDescription.CardPayDescriptionDeposit': 'Payez avec une carte à votre nom',
  'Common.MethodNamesAndDescription.EasyBankTransferDescription':
    'Approuvez le paiement dans l’app de votre banque',
  'Common.MethodNamesAndDescription.BillPayApayloDescription':
    'Payez comme une facture dans votre banque en ligne',
  'Common.MethodNamesAndDescription.PlaidUSWithdrawalRTP.Description':
    'Vers un compte bancaire associé, à toute heure',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.Description':
    'Associez votre banque une fois, puis déposez en quelques secondes',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.DescriptionLinked':
    'Depuis votre compte bancaire associé',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidEu.Description':
    'Approuvez le paiement dans l’app de votre banque',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PayPal.Description':
    'Depuis votre compte PayPal',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.Ideal.Description':
    'Depuis votre compte bancaire néerlandais',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.InteracEtransfer.Description':
    'Approuvez notre demande auprès de votre banque canadienne',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.InteracEtransfer.Description':
    'Vers votre adresse e-mail, puis vers n’importe quelle banque canadienne',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.EtanaCustody.Description':
    'Depuis votre compte de conservation Etana',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.AdyenPlnBlik.Description':
    'Avec un code de l’app de votre banque',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.MoneyGram.Description':
    'Récupérez des espèces dans un point MoneyGram',
  'InfoItems.FirstDepositFree': 'Premier dépôt gratuit',
  'InfoItems.FundingStatus.NetworkDelays.Title': 'Retards sur {{network}}',
  'InfoItems.FundingStatus.NetworkDelays.Description':
    'Les transferts sur {{network}} peuvent prendre plus de temps que d’habitude en ce moment.',
  'InfoItems.Overview.Method': 'Méthode',
  'InfoItems.Overview.Network': 'Réseau',
  'InfoItems.Overview.Total': 'Total',
  'InfoItems.Overview.FromBalance': 'Prélevé sur votre solde',
  'InfoItems.Overview.ToBalance': 'Ajouté à votre solde',
  'InfoItems.Overview.YouReceive': 'Vous recevez',
  'InfoItems.Overview.RecipientReceives': 'Le destinataire reçoit',
  'InfoItems.WithdrawalInitial.TotalBalance': 'Solde total',
  'InfoItems.WithdrawalInitial.AvailableToWithdraw': 'Disponible au retrait',
  'InfoItems.WithdrawalInitial.AvailableNow': 'Disponible maintenant',
  'InfoItems.WithdrawalInitial.TransactionLimit': 'Plafond par opération',
  'InfoItems.WithdrawalInitial.PortfolioWideHolds': 'Blocages de retrait',
  'InfoItems.WithdrawalInitial.PortfolioWideHoldsDetails.HoldX': 'Blocage {{holdNumber}}',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MinimumWithdrawal': 'Retrait minimum',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.DailyLimit': 'Plafond journalier',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.WeeklyLimit': 'Plafond hebdomadaire',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MonthlyLimit': 'Plafond mensuel',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingDailyLimit':
    'Plafond journalier restant',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingWeeklyLimit':
    'Plafond hebdomadaire restant',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingMonthlyLimit':
    'Plafond mensuel restant',
  'Deposit.FlatDepositBankDetails.VorlanBankDetailsTitle': 'Coordonnées bancaires {{APP_TITLE}}',
  'Deposit.FlatDepositBankDetails.VirtualAccountDetailsTitle': 'Les informations de votre compte',
  'Deposit.FlatDepositBankDetails.ProcessingTime': 'Délai de traitement',
  'Deposit.FlatDepositBankDetails.MinimumDeposit': 'Dépôt minimum',
  'Deposit.FlatDepositBankDetails.MaximumDeposit': 'Dépôt maximum',
  'Deposit.FlatDepositBankDetails.OpenPaydText':
    'Ce compte {{asset}} vous est réservé : votre virement n’a donc pas besoin de référence.',
  'Deposit.FlatDepositBankDetails.SEPAText':
    'Faites un virement en {{asset}} uniquement par <Bold>SEPA</Bold>. Les autres sont renvoyés. <Link>En savoir plus</Link>',
  'Deposit.FlatDepositBankDetails.FPSText':
    'Faites un virement en {{asset}} uniquement par <Bold>Faster Payments</Bold>. Les autres sont renvoyés. <Link>En savoir plus</Link>',
  'Deposit.FlatDepositBankDetails.Fields.name_on_account': 'Bénéficiaire',
  'Deposit.FlatDepositBankDetails.Fields.address': 'Adresse du bénéficiaire',
  'Deposit.FlatDepositBankDetails.Fields.bank': 'Banque',
  'Deposit.FlatDepositBankDetails.Fields.bank_address': 'Adresse de la banque',
  'Deposit.FlatDepositBankDetails.Fields.account': 'Numéro de compte',
  'Deposit.FlatDepositBankDetails.Fields.routing': 'Numéro de routage',
  'Deposit.FlatDepositBankDetails.Fields.iban': 'IBAN',
  'Deposit.FlatDepositBankDetails.Fields.bic': 'BIC',
  'Deposit.FlatDepositBankDetails.Fields.swift': 'Code SWIFT',
  'Deposit.FlatDepositBankDetails.Fields.sort_code': 'Sort code',
  'Deposit.FlatDepositBankDetails.Fields.bsb': 'BSB',
  'Deposit.FlatDepositBankDetails.Fields.transit': 'Numéro de transit',
  'Deposit.FlatDepositBankDetails.Fields.reference': 'Référence',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsRequired':
    '{{fieldLabel}} : obligatoire',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsInvalid':
    '{{fieldLabel}} : saisie non valide. Vérifiez qu’il n’y a pas de faute de frappe.',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXDigits':
    '{{fieldLabel}} : au moins {{minimum}} chiffres',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXChars':
    '{{fieldLabel}} : au moins {{minimum}} caractères',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceedDigits':
    '{{fieldLabel}} : au plus {{maximum}} chiffres',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceed':
    '{{fieldLabel}} : au plus {{maximum}} caractères',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustMatch':
    '{{fieldLabel}} : format incorrect',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.label': 'Adresse',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.error':
    'Ce n’est pas une adresse du réseau que vous avez choisi',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.memo.label': 'Mémo',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.tag.label': 'Tag de destination',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.name_on_account.label':
    'Nom du titulaire du compte',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account.label': 'Numéro de compte',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_type.label': 'Type de compte',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount.label': 'Numéro de compte',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount_or_iban.label':
    'Numéro de compte ou IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank.label': 'Nom de la banque',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank_address.label': 'Adresse de la banque',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.address.label': 'Votre adresse',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.country.label': 'Pays',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.routing.label': 'Numéro de routage',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.iban.label': 'IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bic.label': 'BIC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.swift.label': 'Code SWIFT',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.sort_code.label': 'Sort code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bsb.label': 'BSB',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.transit.label': 'Numéro de transit',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.label': 'E-mail',
  'InfoItems.WithdrawalConfirmation.Network': 'Réseau',
  'InfoItems.WithdrawalConfirmation.Method': 'Méthode',
  'Common.General.DepositMethod': 'Méthode de dépôt',
  'OneFunding.AssetSelection.New': 'Nouveau',
  'OneFunding.SelectedItem.Address': 'Vers',
  'OneFunding.SecuresLoans':
    'Une partie de ce solde garantit vos prêts. Retirer le reste augmente le risque de liquidation.',
  'OneFunding.SecuresLoans_none': 'Ce solde garantit vos prêts.',
  'OneFunding.Plaid.YourBank': 'Votre banque',
  'OneFunding.Plaid.Schema.SEPA': 'SEPA',
  'OneFunding.Plaid.Schema.InstantSEPA': 'SEPA instantané',
  'OneFunding.Plaid.Schema.FPS': 'Faster Payments',
  'OneFunding.Plaid.BankAuthorizationExpiredForXBank': 'Votre connexion à {{bankName}} a expiré.',
  'OneFunding.Plaid.Reauthorize': 'Reconnecter',
  'OneFunding.Plaid.SomeAccountsInstantWithdrawalsNotAvailableForXBank':
    'Certains de vos comptes ne peuvent pas recevoir de retraits immédiats.',
  'OneFunding.Plaid.InstantWithdrawalNotSupportedByYourBank':
    'Votre banque n’accepte pas les retraits immédiats.',
  'OneFunding.Plaid.UseACHTransfer': 'Utiliser ACH',
  'Common.General.Review': 'Vérifier',
  'OneFunding.AmountInput.Title.deposit': 'Déposer {{asset}}',
  'OneFunding.AmountInput.Title.withdraw': 'Retirer {{asset}}',
  'OneFunding.AmountInput.SubmitButton.PayAmigoPixDeposit': 'Obtenir le code PIX',
  'OneFunding.AmountInput.SubmitButton.PayAmigoSpeiDeposit': 'Obtenir les infos SPEI',
  'OneFunding.AmountInput.Available': 'Disponible : {{amount}}',
  'OneFunding.AmountInput.Limit': 'Jusqu’à {{amount}}',
  'OneFunding.AmountInput.FeeOnTop': 'Des frais de {{fee}} sont ajoutés',
  'OneFunding.AmountInput.FeeIncluded': 'Des frais de {{fee}} sont déduits du montant',
  'OneFunding.AmountInput.ChooseAddress': 'Choisir une adresse',
  'OneFunding.AmountInput.ChooseCard': 'Choisir une carte',
  'OneFunding.AmountInput.ChooseAccount': 'Choisir un compte bancaire',
  'OneFunding.AmountInput.NotLoaded': 'Impossible de charger tout ce qu’il faut pour ce transfert.',
  'OneFunding.AmountInput.Error.tooPrecise': 'Utilisez au plus {{decimals}} décimales',
  'OneFunding.AmountInput.Error.belowMinimum': 'Le minimum est de {{amount}}',
  'OneFunding.AmountInput.Error.aboveBalance': 'Vous ne disposez que de {{amount}}',
  'OneFunding.AmountInput.Error.aboveLimit':
    'Vous pouvez transférer au maximum {{amount}} pour l’instant',
  'OneFunding.AmountInput.Error.aboveUnverifiedLimit':
    'Vérifiez votre identité pour retirer plus de {{amount}}',
  'OneFunding.AvailableBalance.Title': 'Ce que vous pouvez retirer',
  'OneFunding.AvailableBalance.FeeNote': 'Ces montants tiennent compte des frais.',
  'OneFunding.TravelRule.AmountInput.Notification.Title': 'Vérification en cours',
  'OneFunding.TravelRule.AmountInput.Notification.Description':
    'Nous attendons votre dépôt de test depuis {{address}}.',
  'OneFunding.TravelRule.AmountInput.Notification.Button': 'Voir',
  'OneFunding.Blik.CodeEntry.Title': 'Code BLIK',
  'OneFunding.Blik.CodeEntry.Text':
    'Créez un code BLIK dans l’app de votre banque, et saisissez-le ici. Il est valable deux minutes.',
  'OneFunding.Blik.CodeEntry.Continue': 'Continuer',
  'OneFunding.Blik.Confirmation.NewCode': 'Saisir un nouveau code',
  'OneFunding.Blik.Confirmation.Next':
    'Vous approuverez ensuite le paiement dans l’app de votre banque. Rien n’est prélevé avant.',
  'OneFunding.Blik.NotOpened':
    'Impossible d’ouvrir votre banque. Autorisez les fenêtres pop-up, puis réessayez.',
  'OneFunding.Blik.waiting.Title': 'Approuvez le paiement dans l’app de votre banque',
  'OneFunding.Blik.waiting.Text':
    'Votre dépôt arrive dès que vous avez approuvé le paiement. Sinon, rien n’est prélevé.',
  'OneFunding.Blik.waiting.Button': 'Ouvrir ma banque',
  'OneFunding.Blik.failed.Title': 'Le paiement n’a pas été approuvé',
  'OneFunding.Blik.failed.Text':
    'Il a été refusé ou a expiré. Rien n’a quitté votre compte bancaire.',
  'OneFunding.Blik.failed.Button': 'Terminé',
  'Common.General.Amount': 'Montant',
  'Common.General.ExpiresIn': 'Expire dans',
  'OneFunding.LightningWithdrawal.Title': 'Retirer des BTC',
  'OneFunding.LightningWithdrawal.Description':
    'Créez une demande dans le wallet qui doit recevoir les bitcoins, puis collez-la ou scannez-la.',
  'OneFunding.LightningWithdrawal.Request': 'Demande Lightning',
  'OneFunding.LightningWithdrawal.Paste': 'Coller',
  'OneFunding.LightningWithdrawal.Scan': 'Scanner',
  'OneFunding.LightningWithdrawal.UseLast': 'Utiliser votre dernière demande',
  'OneFunding.LightningWithdrawal.NotLoaded': 'Impossible de charger vos plafonds.',
  'OneFunding.LightningWithdrawal.Error.invalid': 'Ce n’est pas une demande Lightning',
  'OneFunding.LightningWithdrawal.Error.expired': 'Cette demande a expiré. Créez-en une nouvelle.',
  'OneFunding.LightningWithdrawal.Error.noAmount':
    'Cette demande n’indique pas de montant. Créez-en une avec un montant.',
  'OneFunding.LightningWithdrawal.Error.belowMinimum': 'Le minimum est de {{amount}}',
  'OneFunding.LightningWithdrawal.Error.aboveMaximum':
    'Le maximum que vous pouvez retirer maintenant est de {{amount}}',
  'OneFunding.LightningDeposit.Create': 'Créer une demande',
  'OneFunding.LightningDeposit.CreateFailed': 'Impossible de créer votre demande. Réessayez.',
  'OneFunding.LightningDeposit.Minimum': 'Le minimum est de {{amount}}',
  'OneFunding.LightningDeposit.Maximum': 'Le maximum est de {{amount}}',
  'OneFunding.LightningDeposit.Hint':
    'Scannez-la avec un wallet Lightning. Elle ne peut être payée qu’une fois.',
  'OneFunding.LightningDeposit.Request': 'Demande',
  'OneFunding.LightningDeposit.ExpiresIn': 'Expire dans',
  'OneFunding.LightningDeposit.Copy': 'Copier la demande',
  'OneFunding.LightningDeposit.Expired.Title': 'Cette demande a expiré',
  'OneFunding.LightningDeposit.Expired.Text': 'Elle ne peut plus être payée.',
  'OneFunding.LightningDeposit.Expired.Renew': 'Créer une nouvelle demande',
  'OneFunding.Confirmation.Title.deposit': 'Vérifiez le dépôt',
  'OneFunding.Confirmation.Title.withdraw': 'Vérifiez le retrait',
  'OneFunding.Confirmation.Button.deposit': 'Confirmer le dépôt',
  'OneFunding.Confirmation.Button.withdraw': 'Confirmer le retrait',
  'OneFunding.Confirmation.Checking': 'Nous vérifions si l’opération a abouti…',
  'OneFunding.Confirmation.FeeNotLoaded': 'Impossible de charger les frais. Rien n’a été envoyé.',
  'OneFunding.Confirmation.NotAsked':
    'Impossible de vérifier vos réglages de sécurité. Rien n’a été envoyé : réessayez.',
  'OneFunding.Confirmation.Problem.bankBalance':
    'Votre compte bancaire n’est pas assez approvisionné. Revenez en arrière pour changer le montant.',
  'OneFunding.Confirmation.Problem.cardCheckLeft':
    'Vous avez fermé la page avant l’approbation du paiement par votre banque. Rien n’a été payé.',
  'OneFunding.Confirmation.Problem.cardRefused':
    'Votre banque n’a pas approuvé le paiement. Réessayez, ou revenez en arrière pour utiliser une autre carte.',
  'OneFunding.Confirmation.Problem.declinesExceeded':
    'Vos cartes ont été refusées trop souvent. Réessayez demain, ou utilisez une autre méthode.',
  'OneFunding.Confirmation.Problem.walletRefused':
    'Cette carte de votre portefeuille mobile ne peut pas être utilisée ici. Réessayez avec une autre carte.',
  'OneFunding.Confirmation.Problem.codeRefused':
    'Votre banque n’a pas accepté ce code. Revenez en arrière pour en saisir un nouveau.',
  'OneFunding.Confirmation.Problem.linkLapsed':
    'Votre banque vous demande de vous reconnecter. Revenez en arrière pour rétablir la connexion.',
  'OneFunding.Confirmation.Problem.nameMismatch':
    'Ce compte bancaire n’est pas à votre nom. Revenez en arrière pour choisir un autre compte.',
  'OneFunding.Confirmation.Problem.outOfBounds':
    'Ce montant n’est pas compris dans vos limites de dépôt actuelles. Revenez en arrière pour le modifier.',
  'OneFunding.Confirmation.Problem.rateExpired':
    'Le taux de change a évolué : rien n’a donc été envoyé. Vérifiez-le, puis confirmez à nouveau.',
  'OneFunding.Confirmation.Ended.succeeded': 'Votre transfert a été transmis',
  'OneFunding.Confirmation.Ended.failed': 'Votre transfert n’a pas abouti',
  'OneFunding.Confirmation.Ended.unknown':
    'Nous ne savons pas encore si votre transfert a abouti. Consultez votre historique.',
  'OneFunding.CryptoDeposit.OnlyThisNetwork':
    'N’envoyez que des {{asset}} sur {{network}} à cette adresse. Tout autre envoi peut être perdu.',
  'OneFunding.CryptoDeposit.Copy': 'Copier',
  'OneFunding.CryptoDeposit.MemoBeside': '{{label}} (obligatoire) : {{value}}',
  'OneFunding.CryptoDeposit.CopyAddress': 'Copier l’adresse',
  'OneFunding.CryptoDeposit.EnlargeCode': 'Agrandir le code QR',
  'OneFunding.CryptoDeposit.FullAddress': 'Afficher en entier',
  'OneFunding.CryptoDeposit.YourAddress': 'Votre adresse {{asset}}',
  'OneFunding.CryptoDeposit.Addresses': 'Vos adresses',
  'OneFunding.CryptoDeposit.NewAddress': 'Créer une nouvelle adresse',
  'OneFunding.CryptoDeposit.NewAddressFailed':
    'Impossible de créer une nouvelle adresse. Réessayez.',
  'OneFunding.CryptoDeposit.AddressLimit':
    'Vous avez les {{count}} adresses que ce réseau autorise.',
  'OneFunding.CryptoDeposit.Unused': 'Inutilisée',
  'OneFunding.CryptoDeposit.Network': 'Réseau',
  'OneFunding.CryptoDeposit.ValidUntil': 'Valable jusqu’au',
  'OneFunding.CryptoDeposit.MemoNeeded':
    'Saisissez cette information en plus de l’adresse : {{label}}. Sans elle, nous ne pouvons pas savoir que le dépôt est à vous.',
  'OneFunding.CryptoDeposit.Instructions.Network.Title': 'Envoyez sur {{network}} uniquement',
  'OneFunding.CryptoDeposit.Instructions.Network.Text':
    'Choisissez le même réseau dans le wallet d’envoi. Les {{asset}} envoyés sur un autre peuvent être définitivement perdus.',
  'OneFunding.CryptoDeposit.Instructions.Minimum.Text':
    'Les dépôts plus petits ne peuvent pas être crédités.',
  'OneFunding.CryptoDeposit.Instructions.Time.Text':
    'C’est le temps que met en général le réseau à confirmer un dépôt.',
  'OneFunding.Etana.RiskCheck.due.Title': 'D’abord, un contrôle par Etana',
  'OneFunding.Etana.RiskCheck.due.Text':
    'Etana détient le compte qui reçoit vos virements. Elle évalue votre profil avant d’en ouvrir un. Vous ne le faites qu’une fois.',
  'OneFunding.Etana.RiskCheck.running.Title': 'Etana vérifie votre profil',
  'OneFunding.Etana.RiskCheck.running.Text': 'Cela prend en général moins d’une minute.',
  'OneFunding.Etana.RiskCheck.pending.Title': 'Etana n’a pas encore terminé',
  'OneFunding.Etana.RiskCheck.pending.Text':
    'Cela prend plus de temps que d’habitude. Vous pouvez fermer cette page et revenir plus tard.',
  'OneFunding.Etana.RiskCheck.Start': 'Partager mon profil avec Etana',
  'OneFunding.Etana.RiskCheck.CheckAgain': 'Vérifier à nouveau',
  'OneFunding.Etana.RiskCheck.Failed': 'Impossible de joindre Etana. Réessayez.',
  'OneFunding.Etana.Unavailable.Title': 'Etana Connect ne vous est pas accessible',
  'OneFunding.Etana.Unavailable.Text':
    'Etana n’a pas pu ouvrir de compte après son évaluation. Vous pouvez toujours faire un dépôt en {{asset}} autrement.',
  'OneFunding.Etana.Unavailable.OtherMethod': 'Choisir une autre méthode',
  'OneFunding.Etana.Custody.Text':
    'Chez Etana, choisissez combien nous verser. Nous vous préviendrons à l’arrivée de l’argent.',
  'OneFunding.Etana.Custody.Reference': 'Votre référence',
  'OneFunding.Etana.Custody.Continue': 'Continuer vers Etana',
  'OneFunding.Etana.Custody.approved': 'Etana envoie vos fonds.',
  'OneFunding.Etana.Custody.refused':
    'Aucun versement n’a été fait. Vos fonds sont toujours chez Etana.',
  'OneFunding.Etana.Custody.left':
    'Vous avez fermé Etana. Si vous avez bien versé des fonds, ils apparaîtront ici.',
  'OneFunding.Etana.Custody.blocked':
    'Impossible d’ouvrir Etana. Autorisez les fenêtres pop-up, puis réessayez.',
  'OneFunding.FiatDeposit.Limits': 'Voir vos plafonds',
  'OneFunding.FiatDeposit.ReferenceNeeded':
    'Indiquez la référence avec votre virement, pour que nous sachions que l’argent est à vous.',
  'OneFunding.FiatDeposit.Instructions.OwnName.Title': 'Envoyez depuis votre propre compte',
  'OneFunding.FiatDeposit.Instructions.OwnName.Text':
    'Le nom sur votre compte bancaire doit correspondre à votre nom chez nous. Les autres virements sont renvoyés.',
  'OneFunding.FiatDeposit.Instructions.Currency.Title': 'Virement en {{asset}} par {{method}}',
  'OneFunding.FiatDeposit.Instructions.Currency.Text':
    'Copiez les informations de l’écran suivant dans l’app de votre banque.',
  'OneFunding.FiatDeposit.Instructions.Time.Text':
    'C’est le temps que cela prend en général. Nous vous préviendrons à l’arrivée de l’argent.',
  'OneFunding.Activation.due.Title': 'Configurer {{method}}',
  'OneFunding.Activation.due.Text':
    'Nous ouvrirons un compte {{asset}} à votre nom pour recevoir vos virements. Vous ne le faites qu’une fois.',
  'OneFunding.Activation.running.Title': 'Ouverture de votre compte',
  'OneFunding.Activation.running.Text': 'Cela prend en général moins d’une minute.',
  'OneFunding.Activation.pending.Title': 'Votre compte n’est pas encore prêt',
  'OneFunding.Activation.pending.Text':
    'Cela prend plus de temps que d’habitude. Vous pouvez fermer cette page et revenir plus tard.',
  'OneFunding.Activation.rejected.Title': 'Ce compte ne peut pas être ouvert',
  'OneFunding.Activation.rejected.Text': 'Choisissez un autre moyen de dépôt en {{asset}}.',
  'OneFunding.Activation.Activate': 'Activer',
  'OneFunding.Activation.CheckAgain': 'Vérifier à nouveau',
  'OneFunding.Activation.Failed': 'Impossible d’activer cette méthode. Réessayez.',
  'OneFunding.FundingInputForm.EnterField': 'À saisir : {{field}}',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.label': 'CPF ou CNPJ',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.error':
    'Ce n’est pas un CPF ou un CNPJ valide. Vérifiez ses chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.pix_key_type.label': 'Type de clé',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.label': 'Numéro de téléphone',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.error':
    'Saisissez le numéro complet avec son indicatif, par exemple +55 41 98765 4321.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.error':
    'Ce n’est pas une adresse e-mail valide.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.label': 'Clé aléatoire',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.error':
    'Une clé aléatoire comporte 32 lettres et chiffres en cinq groupes. Copiez-la depuis l’app de votre banque.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.label': 'CUIT ou CUIL',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.error':
    'Ce n’est pas un CUIT ou un CUIL valide. Vérifiez ses 11 chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.label': 'CBU, CVU ou alias',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.error':
    'Ce n’est pas un CBU, un CVU ou un alias valide. Un CBU comporte 22 chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.label': 'CURP ou RFC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.error':
    'Ce n’est pas un CURP ou un RFC valide. Vérifiez ses lettres et ses chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.label': 'CLABE',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.error':
    'Ce n’est pas une CLABE valide. Vérifiez ses 18 chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_type.label': 'Document',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.label': 'Numéro du document',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.error':
    'Ce n’est pas un numéro valide pour ce document.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.label': 'Numéro de compte',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.error':
    'Un numéro de compte comporte jusqu’à 20 chiffres.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.label': 'Numéro de téléphone',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.error':
    'Saisissez le numéro complet avec son indicatif, par exemple +57 300 123 4567.',
  'OneFunding.PayAmigo.Continue': 'Continuer',
  'OneFunding.PayAmigo.PixKey.Title': 'Votre clé PIX',
  'OneFunding.PayAmigo.PixKey.cpf': 'CPF ou CNPJ',
  'OneFunding.PayAmigo.PixKey.phone': 'Numéro de téléphone',
  'OneFunding.PayAmigo.PixKey.email': 'E-mail',
  'OneFunding.PayAmigo.PixKey.random': 'Clé aléatoire',
  'OneFunding.PayAmigo.ArsAccount.Title': 'Votre compte bancaire',
  'OneFunding.PayAmigo.OwnAccount': 'Le compte doit être à votre nom.',
  'OneFunding.PayAmigo.CopIdentity.Title': 'Votre pièce d’identité',
  'OneFunding.PayAmigo.CopIdentity.CC': 'Cédula de ciudadanía',
  'OneFunding.PayAmigo.CopIdentity.CE': 'Cédula de extranjería',
  'OneFunding.PayAmigo.CopIdentity.TI': 'Tarjeta de identidad',
  'OneFunding.PayAmigo.CopIdentity.NIT': 'NIT',
  'OneFunding.PayAmigo.CopIdentity.PP': 'Passeport',
  'OneFunding.PayAmigo.CopIdentity.TE': 'Tarjeta de extranjería',
  'OneFunding.PayAmigo.CopIdentity.DIE': 'Pièce d’identité étrangère',
  'OneFunding.PayAmigo.CopBank.Title': 'Choisissez votre banque',
  'OneFunding.PayAmigo.CopBank.Search': 'Rechercher une banque',
  'OneFunding.PayAmigo.CopBank.Empty': 'Aucune banque de ce nom',
  'OneFunding.PayAmigo.CopAccount.Title': 'Votre compte bancaire',
  'OneFunding.PayAmigo.CopAccount.Note': 'Votre compte chez {{bank}}, à votre nom.',
  'OneFunding.PayAmigo.CopPhone.Title': 'Votre numéro de téléphone',
  'OneFunding.PayAmigo.CopAccount.savings': 'Épargne',
  'OneFunding.PayAmigo.CopAccount.checking': 'Courant',
  'OneFunding.PayAmigo.GeneratingBankDetails.Title': 'Obtention de vos coordonnées bancaires',
  'OneFunding.PayAmigo.GeneratingBankDetails.Subtitle': 'Cela ne prend qu’un instant.',
  'OneFunding.PayAmigo.GeneratingPIXCode.Title': 'Création de votre code PIX',
  'OneFunding.PayAmigo.GeneratingPIXCode.Subtitle': 'Cela ne prend qu’un instant.',
  'OneFunding.PayAmigo.Deposit.Credited': 'Ajouté à votre solde',
  'OneFunding.PayAmigo.Deposit.ExpiresIn': 'À payer dans les',
  'OneFunding.PayAmigo.Deposit.ExactAmount': 'Envoyez exactement ce montant, en un seul paiement.',
  'OneFunding.PayAmigo.Deposit.Paid.Button': 'Terminé',
  'OneFunding.PayAmigo.Deposit.Expired.Title': 'Ces coordonnées ont expiré',
  'OneFunding.PayAmigo.Deposit.Expired.Text':
    'N’y envoyez plus d’argent. Les nouvelles coordonnées tiennent compte du taux de change actuel.',
  'OneFunding.PayAmigo.Deposit.Expired.Button': 'Nouvelles coordonnées',
  'OneFunding.PayAmigo.Deposit.Refused.Title': 'Impossible de créer ce dépôt',
  'OneFunding.PayAmigo.Deposit.Refused.amount':
    'Ce montant n’est pas compris dans vos limites de dépôt actuelles. Revenez en arrière pour le modifier.',
  'OneFunding.PayAmigo.Deposit.Refused.details':
    'Une information saisie n’a pas été acceptée. Revenez en arrière pour la vérifier.',
  'OneFunding.PayAmigo.Deposit.Refused.Button': 'Retour',
  'OneFunding.PayAmigo.Pix.Hint':
    'Scannez ce code dans l’app de votre banque, ou copiez-le et collez-le dans l’app.',
  'OneFunding.PayAmigo.Pix.Copy': 'Copier le code PIX',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Cbu': 'CBU',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Beneficiary': 'Bénéficiaire',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.DestinationBank': 'Banque',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Reference': 'Référence',
  'Deposit.FlatDepositBankDetails.ARSDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Envoyez l’argent depuis ce compte uniquement',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Cbu': 'Numéro de compte',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Beneficiary': 'Bénéficiaire',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.DestinationBank': 'Banque',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Reference': 'Référence',
  'Deposit.FlatDepositBankDetails.COPDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Envoyez l’argent depuis votre compte chez',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Clabe': 'CLABE',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Beneficiary': 'Bénéficiaire',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.DestinationBank': 'Banque',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Reference': 'Référence',
  'OneFunding.PayAmigo.Destination.pix_key': 'Clé PIX',
  'OneFunding.PayAmigo.Destination.clabe': 'CLABE',
  'OneFunding.PayAmigo.Destination.cbu': 'CBU, CVU ou alias',
  'OneFunding.PayAmigo.Destination.account_number': 'Numéro de compte',
  'OneFunding.PayAmigo.Destination.bank': 'Banque',
  'OneFunding.Withdrawal.AboveMaximum.Text':
    'Le maximum que vous pouvez retirer maintenant est de {{amount}}, car un cours a évolué.',
  'OneFunding.Withdrawal.AboveMaximum.Button': 'Retirer {{amount}}',
  'OneFunding.PayAmigo.PayAmigoWithdrawalUSDConversionPostNote':
    'Nous convertissons vos dollars en reais pour ce paiement. <LearnMoreLink>En savoir plus</LearnMoreLink>',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteTitle':
    'Prélevé sur votre solde en USD',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteText':
    'Nous convertissons vos dollars en pesos pour ce paiement. <LearnMoreLink>En savoir plus</LearnMoreLink>',
  'OneFunding.PayAmigo.WithdrawalConfirmationDisclaimer':
    'PayAmigo effectue ce paiement. En confirmant, vous acceptez ses <TermsLink>conditions générales</TermsLink>.',
  'OneFunding.PayAmigo.Disclaimer':
    'PayAmigo gère ces paiements. En continuant, vous acceptez ses <TermsLink>conditions générales</TermsLink>.',
  'OneFunding.FxInstructions.Title': 'Comment ça marche',
  'OneFunding.FxInstructions.Deposit.ConversionTitle': 'Payez en {{asset}}, recevez en {{base}}',
  'OneFunding.FxInstructions.Deposit.ConversionText':
    'Vous voyez le taux de change avant de payer. Il est garanti jusqu’à votre paiement.',
  'OneFunding.FxInstructions.Withdrawal.ConversionTitle': 'De {{base}} vers {{asset}}',
  'OneFunding.FxInstructions.Withdrawal.ConversionText':
    'Vous voyez le taux de change et le total avant de confirmer.',
  'OneFunding.FxInstructions.OwnNameTitle': 'Utilisez un compte à votre nom',
  'OneFunding.FxInstructions.OwnNameText':
    'Les paiements d’un tiers ou vers un tiers sont renvoyés.',
  'OneFunding.FxInstructions.TimeText': 'C’est le temps que cela prend en général.',
  'OneFunding.FxInstructions.Deposit.NoFeeTitle': 'Sans frais',
  'OneFunding.FxInstructions.Deposit.NoFeeText': 'Tout ce que vous envoyez est converti.',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopTitle': 'Pas de frais en plus',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopText':
    'Le taux de change comprend une marge de {{margin}}.',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeTitle': 'Votre premier dépôt est gratuit',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeText': 'Ensuite, chacun coûte {{fee}}.',
  'OneFunding.FxInstructions.Deposit.FeeTitle': 'Frais de {{fee}}',
  'OneFunding.FxInstructions.Deposit.FeeText': 'Ils sont déduits de ce que vous envoyez.',
  'OneFunding.FxInstructions.Withdrawal.FeeTitle': 'Frais de {{fee}}',
  'OneFunding.FxInstructions.Withdrawal.FeeText': 'Ils sont déduits du montant que vous saisissez.',
  'OneFunding.StablecoinConversion.AmountInput.DepositTrigger': 'Vous recevez {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositTitle': 'Reçu en {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositDescription':
    'Nous convertissons vos {{fiatAssetName}} ({{fiatAssetCode}}) en {{stablecoinAssetName}} ({{stablecoinAssetCode}}) dès leur arrivée.',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTrigger': 'Prélevé en {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTitle':
    'Prélevé en {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalDescription':
    'Nous convertissons vos {{stablecoinAssetName}} ({{stablecoinAssetCode}}) en {{fiatAssetName}} ({{fiatAssetCode}}) avant leur départ.',
  'OneFunding.FxBalance.Title': 'Ce que vous pouvez retirer',
  'OneFunding.FxBalance.Balance': 'Solde {{asset}}',
  'OneFunding.FxBalance.Available': 'Disponible maintenant',
  'OneFunding.FxBalance.Worth': 'Au taux actuel',
  'OneFunding.NotSupported.Title': 'Non disponible ici',
  'OneFunding.NotSupported.Description':
    'Ce moyen de dépôt ou de retrait n’est pas disponible pour votre compte en ce moment.',
  'OneFunding.NotSupported.ChooseAnother': 'Choisir autre chose',
  'OneFunding.Ideal.NotAsked': 'Impossible de vérifier vos réglages de sécurité. Réessayez.',
  'OneFunding.Ideal.waiting.Title': 'Approuvez le paiement auprès de votre banque',
  'OneFunding.Ideal.waiting.Text':
    'Votre banque s’ouvre dans une autre fenêtre. Revenez ici quand vous avez terminé.',
  'OneFunding.Ideal.checking.Title': 'Finalisation de votre dépôt',
  'OneFunding.Ideal.checking.Text': 'Cela ne prend qu’un instant.',
  'OneFunding.Ideal.left.Title': 'Paiement non approuvé',
  'OneFunding.Ideal.left.Text':
    'Si vous avez bien approuvé le paiement auprès de votre banque, il apparaîtra dans votre historique.',
  'OneFunding.Ideal.refused.Title': 'Votre banque n’a pas approuvé le paiement',
  'OneFunding.Ideal.refused.Text': 'Réessayez, ou choisissez une autre méthode.',
  'OneFunding.Ideal.unavailable.Title': 'iDEAL n’est pas disponible ici',
  'OneFunding.Ideal.unavailable.Text':
    'Cette version de l’app ne peut pas l’ouvrir. Rien n’a été payé : choisissez une autre méthode.',
  'OneFunding.Ideal.code.Title': 'Ce code n’a pas été accepté',
  'OneFunding.Ideal.code.Text': 'Rien n’a été payé. Réessayez avec un nouveau code.',
  'OneFunding.Interac.Next':
    'Vous approuverez ensuite notre demande pour ce montant auprès de votre banque.',
  'OneFunding.Interac.NotOpened':
    'Impossible d’ouvrir Interac. Autorisez les fenêtres pop-up, puis réessayez.',
  'OneFunding.Interac.waiting.Title': 'Approuvez la demande auprès de votre banque',
  'OneFunding.Interac.waiting.Text':
    'Votre dépôt arrive dès que vous avez approuvé la demande. Sinon, elle expire et rien n’est prélevé.',
  'OneFunding.Interac.waiting.Button': 'Continuer avec Interac',
  'OneFunding.Interac.failed.Title': 'La demande n’a pas été approuvée',
  'OneFunding.Interac.failed.Text':
    'Elle a été refusée ou a expiré. Rien n’a quitté votre compte bancaire.',
  'OneFunding.Interac.failed.Button': 'Terminé',
  'OneFunding.Ivy.ConfirmDisclaimer':
    'Ivy vous redirige vers votre banque pour approuver ce virement. Utilisez un compte à votre nom.',
  'OneFunding.Ivy.blocked':
    'Impossible d’ouvrir votre banque. Autorisez les fenêtres pop-up, puis réessayez.',
  'OneFunding.Ivy.left':
    'Vous avez fermé la page avant d’approuver le virement. Si vous l’avez tout de même approuvé, il apparaîtra dans votre historique.',
  'OneFunding.Ivy.refused':
    'Votre banque n’a pas approuvé le virement. Réessayez, ou choisissez une autre méthode.',
  'Limits.Title': 'Plafonds de dépôt',
  'Limits.Intro': 'Les plafonds sont glissants : chaque dépôt compte jusqu’à la fin de sa période.',
  'Limits.None': 'Ces dépôts n’ont pas de plafond.',
  'Limits.LoadFailed': 'Impossible de charger vos plafonds.',
  'Limits.TryAgain': 'Réessayer',
  'Limits.Left': 'Reste : {{amount}}',
  'Limits.LimitLabels.Transaction': '{{amount}} par dépôt',
  'Limits.LimitLabels.Daily': '{{amount}} par jour',
  'Limits.LimitLabels.Weekly': '{{amount}} par semaine',
  'Limits.LimitLabels.Monthly': '{{amount}} par mois',
  'Limits.LimitLabels.Lifetime': '{{amount}} en tout',
  'Limits.Rails.cashDeposit': 'Tous les dépôts d’argent',
  'Limits.Rails.easyBankTransfer': 'Virement bancaire simple',
  'Limits.Rails.fps': 'Faster Payments',
  'Limits.Rails.sepa': 'SEPA',
  'Limits.Rails.wireDeposit': 'Virement (wire)',
  'OneFunding.MoneyGram.Instructions.Title': 'Retrait en espèces',
  'OneFunding.MoneyGram.Instructions.Send.Title': 'Envoyez-vous les espèces à vous-même',
  'OneFunding.MoneyGram.Instructions.Send.Text':
    'Vous voyez ce que cela coûte, et ce que vous récupérerez, avant de confirmer.',
  'OneFunding.MoneyGram.Instructions.Reference.Title': 'Gardez votre numéro de référence',
  'OneFunding.MoneyGram.Instructions.Reference.Text':
    'Vous le recevez dès que vous avez confirmé. Il est aussi dans votre historique. Ne le montrez à personne d’autre que l’agent.',
  'OneFunding.MoneyGram.Instructions.Collect.Title': 'Récupérez-les dans un point MoneyGram',
  'OneFunding.MoneyGram.Instructions.Collect.Text':
    'Apportez le numéro et une pièce d’identité officielle à votre nom. Personne d’autre ne peut les récupérer pour vous.',
  'OneFunding.MoneyGram.Instructions.Continue': 'Continuer',
  'OneFunding.MoneyGram.Confirmation.Title': 'Vérifiez le retrait en espèces',
  'OneFunding.MoneyGram.Confirmation.ReadyIn': 'Prêt à être récupéré',
  'OneFunding.MoneyGram.Confirmation.Fee': 'Frais',
  'OneFunding.MoneyGram.Confirmation.Rate': 'Taux de change',
  'OneFunding.MoneyGram.Confirmation.Collect': 'Vous récupérez',
  'OneFunding.MoneyGram.Confirmation.Total': 'Prélevé sur votre solde',
  'OneFunding.MoneyGram.Confirmation.ValidUntil': 'Offre valable jusqu’à',
  'OneFunding.MoneyGram.Confirmation.Renewed':
    'L’offre de MoneyGram avait expiré : rien n’a donc été envoyé. Voici les nouveaux montants.',
  'OneFunding.MoneyGram.Confirmation.NotLoaded': 'Impossible d’obtenir une offre de MoneyGram.',
  'OneFunding.MoneyGram.Confirmation.Continue': 'Continuer',
  'OneFunding.MoneyGram.Disclosures.Title': 'Avant d’envoyer',
  'OneFunding.MoneyGram.Disclosures.Intro':
    'MoneyGram effectue ce transfert. Vous envoyez {{total}}, et récupérez {{amount}} en espèces. Des taxes peuvent s’appliquer là où vous les récupérez.',
  'OneFunding.MoneyGram.Disclosures.Cancel':
    'Vous pouvez annuler depuis le reçu dans les 30 minutes et être intégralement remboursé, sauf si les espèces ont déjà été récupérées.',
  'OneFunding.MoneyGram.Disclosures.Unclaimed':
    'Les espèces non récupérées sous 45 jours reviennent sur votre compte.',
  'OneFunding.MoneyGram.Disclosures.Errors':
    'Si quelque chose ne va pas avec le transfert, dites-le-nous sous 180 jours et nous l’examinerons.',
  'OneFunding.MoneyGram.Disclosures.Sharing':
    'Nous communiquons votre nom, votre adresse et votre date de naissance à MoneyGram, pour que son agent puisse vérifier qui vous êtes.',
  'OneFunding.MoneyGram.Disclosures.Agree': 'J’accepte',
  'OneFunding.MoneyGram.FraudWarning.Title': 'Attention à la fraude',
  'OneFunding.MoneyGram.FraudWarning.USIntro':
    'Des espèces déjà remises ne peuvent pas vous être rendues, quelle que soit la personne qui les a récupérées.',
  'OneFunding.MoneyGram.FraudWarning.NeverTransferToStranger':
    'N’envoyez jamais d’argent à quelqu’un que vous n’avez pas rencontré en personne.',
  'OneFunding.MoneyGram.FraudWarning.NeverSendMoneyInFollowing':
    'N’envoyez jamais d’argent dans ces situations :',
  'OneFunding.MoneyGram.FraudWarning.Situation1':
    'pour toucher un prix, un gain de loterie ou un héritage',
  'OneFunding.MoneyGram.FraudWarning.Situation2': 'pour obtenir un prêt ou une carte de crédit',
  'OneFunding.MoneyGram.FraudWarning.Situation3': 'parce qu’un proche aurait des ennuis',
  'OneFunding.MoneyGram.FraudWarning.Situation4':
    'pour quelque chose que vous n’avez vu qu’en ligne',
  'OneFunding.MoneyGram.FraudWarning.Situation3US':
    'parce qu’un appelant dit que vous devez des impôts, une amende ou une caution',
  'OneFunding.MoneyGram.FraudWarning.Situation4US':
    'parce qu’un proche serait en situation d’urgence, sans que vous l’ayez joint vous-même',
  'OneFunding.MoneyGram.FraudWarning.Situation5US':
    'pour une location, un animal, un véhicule ou un emploi que vous n’avez vu qu’en ligne',
  'OneFunding.MoneyGram.FraudWarning.NeverSendWithoutChecking':
    'Ne donnez jamais votre numéro de référence à quelqu’un sans vérifier de qui il s’agit.',
  'OneFunding.MoneyGram.FraudWarning.TooGoodToBeTrue':
    'Si une offre semble trop belle pour être vraie, c’est une arnaque.',
  'OneFunding.MoneyGram.FraudWarning.Summary':
    'Vous envoyez {{total}}, et récupérez {{amount}} en espèces.',
  'OneFunding.MoneyGram.FraudWarning.Confirm': 'Confirmer et envoyer',
  'OneFunding.PayPal.Connect.Title': 'Connectez votre compte PayPal',
  'OneFunding.PayPal.Connect.Text':
    'Vous l’approuvez une fois avec PayPal. Ensuite, vos dépôts se font en un geste.',
  'OneFunding.PayPal.Connect.Button': 'Connecter PayPal',
  'OneFunding.PayPal.Connect.left':
    'Vous avez fermé PayPal avant la fin. Aucun compte n’a été connecté.',
  'OneFunding.PayPal.Connect.failed':
    'PayPal n’a pas connecté votre compte. Réessayez, ou choisissez une autre méthode.',
  'OneFunding.PayPal.Connect.unavailable':
    'PayPal n’est pas disponible dans cette version de l’app. Choisissez une autre méthode.',
  'OneFunding.PayPal.Connect.limit':
    'Vous ne pouvez pas connecter d’autre compte PayPal pour l’instant.',
  'OneFunding.PayPal.Hold':
    'Vous pouvez utiliser ce dépôt tout de suite pour acheter et vendre, et en retirer la valeur après {{days}} jours.',
  'OneFunding.PayPal.NotReached': 'Impossible de joindre PayPal. Rien n’a été payé : réessayez.',
  'OneFunding.PayPal.Accounts.Title': 'Comptes PayPal',
  'OneFunding.PayPal.Accounts.Empty': 'Aucun compte PayPal n’est connecté.',
  'OneFunding.PayPal.Accounts.Choose': 'Choisissez un compte PayPal',
  'OneFunding.PayPal.Accounts.From': 'Depuis PayPal',
  'OneFunding.PayPal.Accounts.Add': 'Connecter un compte',
  'OneFunding.PayPal.Remove.Button': 'Supprimer',
  'OneFunding.PayPal.Remove.Title': 'Supprimer ce compte PayPal ?',
  'OneFunding.PayPal.Remove.Text':
    'Pour déposer à nouveau depuis {{name}}, vous devrez le reconnecter.',
  'OneFunding.PayPal.Remove.Done': 'Compte PayPal supprimé',
  'OneFunding.PayPal.Remove.Failed': 'Impossible de supprimer le compte. Réessayez.',
  'OneFunding.PlaidEU.Banks.Title': 'Choisissez votre banque',
  'OneFunding.PlaidEU.Banks.Search': 'Rechercher une banque',
  'OneFunding.PlaidEU.Banks.UsedBefore': 'Déjà utilisée',
  'OneFunding.PlaidEU.Banks.Empty': 'Banque introuvable',
  'OneFunding.PlaidEU.Banks.NotLoaded': 'Impossible de charger les banques.',
  'OneFunding.PlaidEU.Consent':
    'Plaid vous redirige ensuite vers votre banque pour approuver ce paiement.',
  'OneFunding.PlaidEU.NotApproved':
    'Ce paiement n’a pas été approuvé : rien n’a donc quitté votre compte bancaire. Réessayez, ou choisissez une autre banque.',
  'OneFunding.PlaidEU.Unavailable':
    'Plaid n’est pas disponible dans cette version de l’app. Choisissez une autre méthode.',
  'OneFunding.PlaidUS.Connect.new.Title': 'Associez votre compte bancaire',
  'OneFunding.PlaidUS.Connect.new.Text':
    'Connectez-vous à votre banque avec Plaid. Nous ne voyons jamais votre mot de passe, et ne transférons de l’argent que si vous nous le demandez.',
  'OneFunding.PlaidUS.Connect.renewal.Title': 'Reconnecter {{bank}}',
  'OneFunding.PlaidUS.Connect.renewal.Text':
    'Reconnectez-vous à votre banque pour continuer d’utiliser ce compte.',
  'OneFunding.PlaidUS.Connect.full.Title': 'Vous ne pouvez pas associer d’autre banque',
  'OneFunding.PlaidUS.Connect.full.Text':
    'Supprimez l’une de vos banques associées pour faire de la place à une nouvelle.',
  'OneFunding.PlaidUS.Connect.Button': 'Continuer avec Plaid',
  'OneFunding.PlaidUS.Connect.Unavailable':
    'Plaid n’est pas disponible dans cette version de l’app. Choisissez une autre méthode.',
  'OneFunding.PlaidUS.Accounts.Title': 'Comptes associés',
  'OneFunding.PlaidUS.Accounts.Empty': 'Aucun compte associé',
  'OneFunding.PlaidUS.Accounts.Add': 'Associer une autre banque',
  'OneFunding.PlaidUS.Accounts.Reconnect': 'Reconnecter',
  'OneFunding.PlaidUS.Accounts.Remove': 'Supprimer',
  'OneFunding.PlaidUS.Accounts.NotYours': 'Pas à votre nom',
  'OneFunding.PlaidUS.Accounts.LinkLapsed': 'Connexion expirée',
  'OneFunding.PlaidUS.Accounts.NotInstant': 'Pas de retraits immédiats',
  'OneFunding.PlaidUS.Remove.Title': 'Supprimer ce compte ?',
  'OneFunding.PlaidUS.Remove.Account': 'Ce compte',
  'OneFunding.PlaidUS.Remove.Text':
    '{{account}} chez {{bank}} ne paiera plus vos dépôts ni vos ordres, y compris récurrents.',
  'OneFunding.PlaidUS.Remove.Failed': 'Impossible de supprimer ce compte. Réessayez.',
  'OneFunding.PlaidUS.NameMismatch.Title': 'Ce compte n’est pas à votre nom',
  'OneFunding.PlaidUS.NameMismatch.Text':
    'Le nom sur votre compte bancaire doit correspondre à votre nom chez nous.',
  'OneFunding.PlaidUS.NameMismatch.Choose': 'Choisir un autre compte',
  'OneFunding.PlaidUS.Hold':
    'Je comprends que je peux utiliser cet argent dès maintenant pour acheter et vendre, et le retirer après {{days}} jours.',
  'OneFunding.PlaidUS.AutoConvert': 'Nous le convertissons en {{asset}} à son arrivée.',
  'OneFunding.PlaidUS.Authorization':
    'En confirmant, vous autorisez {{entity}} à prélever ce montant une seule fois sur votre compte bancaire.',
  'Common.General.Clear': 'Effacer',
  'Common.General.Deposit': 'Déposer',
  'OneFunding.AssetSelection.Title.deposit': 'Déposer',
  'OneFunding.AssetSelection.Title.withdraw': 'Retirer',
  'OneFunding.AssetSelection.Search': 'Rechercher un actif',
  'OneFunding.AssetSelection.Kind.allAssets': 'Tout',
  'OneFunding.AssetSelection.Kind.cryptoAssets': 'Cryptomonnaies',
  'OneFunding.AssetSelection.Kind.fiatAssets': 'Devises',
  'OneFunding.AssetSelection.Kind.tokenizedAssets': 'Actions',
  'OneFunding.AssetSelection.NoAssetsSearchResults': 'Aucun actif trouvé',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawal': 'Rien à retirer pour l’instant',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawalInstructions':
    'C’est d’ici que vous retirerez ce que vous avez déposé ou acheté.',
  'OneFunding.NetworkSelection.Title': 'Choisissez un réseau',
  'OneFunding.NetworkSelection.Hint.deposit':
    'Choisissez le réseau sur lequel vous envoyez vos {{asset}}. Les cryptos envoyées sur un autre réseau peuvent être perdues.',
  'OneFunding.NetworkSelection.Hint.withdraw':
    'Choisissez un réseau pris en charge par le wallet de réception. Les {{asset}} envoyés sur un autre peuvent être perdus.',
  'OneFunding.NetworkSelection.Delays': 'Retards',
  'OneFunding.MethodSelection.Title': 'Choisissez une méthode',
  'OneFunding.MethodSelection.Limits': 'Voir vos plafonds',
  'OneFunding.AutoEarnDisclaimer.Title': 'Vos {{asset}} rapporteront des récompenses',
  'OneFunding.AutoEarnDisclaimer.Text':
    'Auto Earn est activé : ce que vous déposez commence automatiquement à rapporter. Vous pouvez toujours vendre ou retirer cet argent à tout moment.',
  'OneFunding.AutoEarnDisclaimer.Continue': 'Continuer',
  'Common.General.Date': 'Date',
  'Common.General.ViewRequest': 'Voir la demande',
  'Common.General.ViewTransaction': 'Voir le reçu',
  'Common.General.ViewTransactions': 'Voir l’historique',
  'Common.MethodNamesAndDescription.MoneyGramCashPickup': 'Retrait en espèces MoneyGram',
  'InfoItems.WithdrawalConfirmation.ReadyForPickup': 'Prêt à être récupéré',
  'OneFunding.MoneyGram.Success.FindLocations': 'Trouver un point',
  'OneFunding.MoneyGram.Success.Reference': 'Numéro de référence',
  'OneFunding.MoneyGram.Success.Receipt': 'Voir le reçu ou annuler',
  'OneFunding.MoneyGram.Success.Bring':
    'Présentez ce numéro et une pièce d’identité officielle à votre nom dans n’importe quel point MoneyGram.',
  'OneFunding.Success.BuyBitcoin': 'Acheter des bitcoins',
  'OneFunding.Success.BuyNow': 'Acheter maintenant',
  'OneFunding.Success.Convert': 'Convertir',
  'OneFunding.Success.ExploreAllFeatures': 'Explorer toutes les fonctions',
  'OneFunding.Success.ExploreMarkets': 'Explorer les marchés',
  'OneFunding.Success.arrived.Title': 'Dépôt reçu',
  'OneFunding.Success.arrived.Text': 'Votre portefeuille a été crédité de {{amount}}.',
  'OneFunding.Success.deposit.Title': 'Dépôt en route',
  'OneFunding.Success.deposit.Text': 'Nous vous préviendrons à l’arrivée de {{amount}}.',
  'OneFunding.Success.failed.Title': 'Votre dépôt n’a pas abouti',
  'OneFunding.Success.failed.Text':
    'Votre compte n’a pas été crédité de {{amount}}. Le reçu indique pourquoi.',
  'OneFunding.Success.withdraw.Title': 'Retrait en route',
  'OneFunding.Success.withdraw.Text': 'Le retrait de {{amount}} est parti.',
  'OneFunding.Success.cashPickup.Title': 'Vos espèces sont en route',
  'OneFunding.Success.cashPickup.Text': 'Vous pouvez aller chercher vos {{amount}}.',
  'OneFunding.Success.approval.Title': 'Envoyé pour approbation',
  'OneFunding.Success.approval.Text':
    'Le transfert de {{amount}} partira une fois votre demande approuvée.',
  'OneFunding.FundingTransactionError.Title.deposit': 'Déposer',
  'OneFunding.FundingTransactionError.Title.withdraw': 'Retirer',
  'OneFunding.FundingTransactionError.TryAgain': 'Réessayer',
  'OneFunding.FundingTransactionError.ChooseAnother.deposit': 'Choisir un autre moyen de paiement',
  'OneFunding.FundingTransactionError.ChooseAnother.withdraw': 'Choisir une autre destination',
  'OneFunding.FundingTransactionError.ContactSupport': 'Contacter l’assistance',
  'OneFunding.FundingTransactionError.Reference': 'Référence pour l’assistance : {{traceId}}',
  'OneFunding.FundingTransactionError.Unknown.Title': 'Une erreur s’est produite',
  'OneFunding.FundingTransactionError.Unknown.Message':
    'Impossible de terminer cette étape. Vérifiez votre connexion, puis réessayez.',
  'OneFunding.FundingTransactionError.Start.Title': 'Impossible de charger le nécessaire',
  'OneFunding.FundingTransactionError.Start.Message':
    'Dès que ce sera possible, l’opération reprendra automatiquement. Vous pouvez aussi réessayer.',
  'OneFunding.FundingTransactionError.Card.Title': 'Votre paiement par carte n’a pas abouti',
  'OneFunding.FundingTransactionError.Card.Message': 'Réessayez, ou choisissez une autre méthode.',
  'OneFunding.FundingTransactionError.Refused.deposit': 'Impossible de lancer ce dépôt',
  'OneFunding.FundingTransactionError.Refused.withdraw': 'Ce retrait n’a pas abouti',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Generic':
    'Réessayez, ou choisissez un autre moyen de paiement. Si cela se reproduit, l’assistance peut vous aider.',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Gone':
    'Ce moyen de paiement a été supprimé ou n’est plus disponible. Choisissez-en un autre.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.Generic':
    'Réessayez, ou contactez l’assistance si cela se reproduit.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.InsufficientFunds':
    'Votre solde disponible ne couvre pas ce montant et ses frais.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.TooManyRequests':
    'Vous avez essayé trop souvent. Attendez un instant, puis réessayez.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownBankAccount':
    'Ce compte n’est plus associé. Choisissez-en un autre.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownWithdrawalAddress':
    'Cette adresse n’est plus enregistrée. Choisissez-en une autre.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.VerificationRequired':
    'Vérifiez votre identité avant de retirer.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UserLocked':
    'Les retraits sont suspendus sur votre compte. L’assistance peut vous en dire plus.',
  'OneFunding.TravelRule.Common.OwnershipVerification': 'Vérifier l’adresse',
  'OneFunding.TravelRule.Common.Continue': 'Continuer',
  'OneFunding.TravelRule.Common.Done': 'Terminé',
  'OneFunding.TravelRule.Common.Failed': 'Cela n’a pas fonctionné. Veuillez réessayer.',
  'OneFunding.TravelRule.Common.NotAccepted':
    'Impossible d’accepter cette vérification. Essayez autrement.',
  'OneFunding.TravelRule.Common.LoadFailed': 'Impossible de charger cette vérification.',
  'OneFunding.TravelRule.AddressType.Title_withdraw': 'Quelle est la destination ?',
  'OneFunding.TravelRule.AddressType.Title_deposit': 'D’où vient ce dépôt ?',
  'OneFunding.TravelRule.AddressType.private': 'Mon propre wallet',
  'OneFunding.TravelRule.AddressType.privateText':
    'J’en détiens les clés, dans une app ou sur un appareil.',
  'OneFunding.TravelRule.AddressType.hosted': 'Un autre prestataire',
  'OneFunding.TravelRule.AddressType.hostedText':
    'Un compte sur une plateforme d’échange ou chez un dépositaire.',
  'OneFunding.TravelRule.Regulations.Link': 'Pourquoi cette question ?',
  'OneFunding.TravelRule.Regulations.Title': 'La « travel rule »',
  'OneFunding.TravelRule.Regulations.Text':
    'La loi nous oblige à savoir qui se trouve à l’autre bout d’un transfert important de cryptos, comme les banques pour les paiements. Vous vérifiez chaque adresse une fois, et nous ne demandons jamais ses clés ni sa phrase de récupération.',
  'OneFunding.TravelRule.Method.Title': 'Prouvez que l’adresse est à vous',
  'OneFunding.TravelRule.Method.None': 'Cette adresse ne peut pas être vérifiée dans l’app.',
  'OneFunding.TravelRule.Method.selfAttestation': 'Faire une déclaration',
  'OneFunding.TravelRule.Method.selfAttestationText':
    'Le plus rapide : confirmez qu’elle est à vous.',
  'OneFunding.TravelRule.Method.satoshiTest': 'Envoyer un dépôt de test',
  'OneFunding.TravelRule.Method.satoshiTestText': 'Un petit montant, crédité sur votre compte.',
  'OneFunding.TravelRule.Method.digitalSignature': 'Signer un message',
  'OneFunding.TravelRule.Method.digitalSignatureText': 'Avec votre wallet. Cela ne coûte rien.',
  'OneFunding.TravelRule.SelfAttestation.Title': 'Votre déclaration',
  'OneFunding.TravelRule.SelfAttestation.private':
    'Ce wallet est à moi, et personne d’autre ne le contrôle.',
  'OneFunding.TravelRule.SelfAttestation.hosted':
    'Cette adresse appartient à un compte chez un autre prestataire.',
  'OneFunding.TravelRule.SelfAttestation.Confirm': 'Confirmer',
  'OneFunding.TravelRule.SatoshiTest.Step1Title': 'Utilisez exactement ce wallet',
  'OneFunding.TravelRule.SatoshiTest.Step1Text': 'Le dépôt doit venir de {{address}}.',
  'OneFunding.TravelRule.SatoshiTest.Step2Title': 'Envoyez le montant exact',
  'OneFunding.TravelRule.SatoshiTest.Step2Text':
    'Nous indiquons un petit montant en {{asset}}. Envoyez-le sur {{network}}, frais du réseau en plus.',
  'OneFunding.TravelRule.SatoshiTest.Step3Title': 'Envoyez-le à temps',
  'OneFunding.TravelRule.SatoshiTest.Step3Text':
    'À son arrivée, le wallet est vérifié et le montant crédité sur votre compte.',
  'OneFunding.TravelRule.SatoshiTest.Start': 'Lancer le test',
  'OneFunding.TravelRule.SatoshiTest.Send': 'Envoyez exactement {{amount}}',
  'OneFunding.TravelRule.SatoshiTest.SendSome': 'Envoyez un petit montant en {{asset}}',
  'OneFunding.TravelRule.SatoshiTest.Amount': 'Montant',
  'OneFunding.TravelRule.SatoshiTest.Network': 'Réseau',
  'OneFunding.TravelRule.SatoshiTest.To': 'Envoyer à',
  'OneFunding.TravelRule.SatoshiTest.From': 'Envoyer depuis',
  'OneFunding.TravelRule.SatoshiTest.Memo': 'Mémo ou tag (obligatoire)',
  'OneFunding.TravelRule.SatoshiTest.TimeLeft': 'Temps restant',
  'OneFunding.TravelRule.SatoshiTest.HowItWorks': 'Comment ça marche',
  'OneFunding.TravelRule.SatoshiTest.Sent': 'C’est envoyé',
  'OneFunding.TravelRule.SatoshiTest.ConfirmTitle': 'Avez-vous envoyé {{amount}} ?',
  'OneFunding.TravelRule.SatoshiTest.ConfirmText':
    'Un autre montant, ou un montant d’un autre wallet, ne peut pas vérifier cette adresse.',
  'OneFunding.TravelRule.SatoshiTest.Yes': 'Oui, c’est envoyé',
  'OneFunding.TravelRule.SatoshiTest.NotYet': 'Pas encore',
  'OneFunding.TravelRule.SatoshiTest.PendingTitle': 'En attente de votre dépôt',
  'OneFunding.TravelRule.SatoshiTest.PendingText':
    'Le réseau peut mettre un moment à le confirmer. Vous pouvez fermer cette page et revenir plus tard.',
  'OneFunding.TravelRule.SatoshiTest.ShowDetails': 'Réafficher les détails',
  'OneFunding.TravelRule.SatoshiTest.Expired':
    'Le test a dépassé le délai. Vous pouvez en lancer un nouveau.',
  'OneFunding.TravelRule.Signature.Refused': 'Cette signature ne correspond pas à l’adresse.',
  'OneFunding.TravelRule.Signature.Step1Title': 'Copiez le message',
  'OneFunding.TravelRule.Signature.Step1Text': 'Il est créé pour votre compte et cette adresse.',
  'OneFunding.TravelRule.Signature.Step2Title': 'Signez-le dans votre wallet',
  'OneFunding.TravelRule.Signature.Step2Text':
    'Cherchez « Signer un message » (Sign message). Signer ne transfère pas d’argent et ne révèle aucune clé.',
  'OneFunding.TravelRule.Signature.Step3Title': 'Collez la signature',
  'OneFunding.TravelRule.Signature.Step3Text': 'Ou connectez votre wallet sur notre site Web.',
  'OneFunding.TravelRule.Signature.Message': 'Message',
  'OneFunding.TravelRule.Signature.Signature': 'Signature',
  'OneFunding.TravelRule.Signature.Paste': 'Coller',
  'OneFunding.TravelRule.Signature.Verify': 'Vérifier',
  'OneFunding.TravelRule.Signature.OnTheWeb': 'Terminer sur le Web',
  'OneFunding.TravelRule.Verified.Title': 'Adresse vérifiée',
  'OneFunding.TravelRule.Verified.Text_withdraw': 'Vous n’aurez pas à la vérifier à nouveau.',
  'OneFunding.TravelRule.Verified.Text_deposit': 'Votre dépôt n’est plus bloqué.',
  'OneFunding.WalletPay.NotAsked':
    'Impossible de joindre votre portefeuille mobile. Rien n’a été payé : réessayez, ou choisissez une autre méthode.',
  'OneFunding.Withdrawal.To': 'Vers',
  'OneFunding.Withdrawal.ToNamed': 'Vers {{name}}',
  'OneFunding.Withdrawal.memo': 'Mémo',
  'OneFunding.Withdrawal.tag': 'Tag de destination',
  'OneFunding.Withdrawal.Irreversible':
    'Un retrait de cryptos ne peut pas être annulé une fois envoyé.',
  'OneFunding.Withdrawal.NotLoaded': 'Impossible de charger le destinataire. Rien n’a été envoyé.',
  'OneFunding.Withdrawal.Problem.feeChanged':
    'Les frais ont changé : rien n’a donc été envoyé. Vérifiez le nouveau total, puis confirmez à nouveau.',
  'OneFunding.Withdrawal.Problem.outOfBounds':
    'Frais compris, ce montant n’est pas dans vos limites de retrait actuelles. Revenez en arrière pour le modifier.',
  'OneFunding.Withdrawal.Problem.addressNotApproved':
    'Cette adresse n’a pas encore été approuvée. Ouvrez le lien dans l’e-mail que nous vous avons envoyé.',
  'OneFunding.Withdrawal.Problem.addressNotVerified':
    'Pour ce montant, l’adresse doit d’abord être vérifiée. Revenez en arrière pour le faire.',
  'OneFunding.Withdrawal.Problem.quoteExpired':
    'L’offre a expiré : rien n’a donc été envoyé. Revenez en arrière pour voir les nouveaux montants.',
  'OneFunding.Withdrawal.Problem.requestExpired':
    'Cette demande Lightning a expiré. Demandez-en une nouvelle au destinataire.',
  'OneFunding.Withdrawal.Problem.requestPaid': 'Cette demande Lightning a déjà été payée.',
  'OneFunding.Withdrawal.Problem.rateExpired':
    'Le taux de change a expiré : rien n’a donc été envoyé. Vérifiez le nouveau total, puis confirmez à nouveau.',
  'OneFunding.Withdrawal.Problem.accountRestricted':
    'Votre compte est restreint : rien n’a donc été envoyé. Contactez l’assistance avant de réessayer.',
  'OneFunding.Withdrawal.Problem.notPermitted':
    'Votre organisation ne vous autorise pas à lancer des retraits.',
  'OneFunding.WithdrawalStatus.underWay.Title': 'Votre retrait est en route',
  'OneFunding.WithdrawalStatus.underWay.Description':
    'Nous envoyons {{amount}}. Vous pouvez le suivre dans votre historique.',
  'OneFunding.WithdrawalStatus.onHold.Title': 'Votre retrait est en attente',
  'OneFunding.WithdrawalStatus.onHold.Description':
    'Nous enverrons les {{amount}} dès que le retrait aura été approuvé.',
  'OneFunding.WithdrawalStatus.sent.Title': 'Retrait envoyé',
  'OneFunding.WithdrawalStatus.sent.Description': 'Nous avons envoyé {{amount}}.',
  'OneFunding.WithdrawalStatus.failed.Title': 'Votre retrait n’a pas abouti',
  'OneFunding.WithdrawalStatus.failed.Description':
    'Impossible d’envoyer les {{amount}}. L’argent est de nouveau sur votre compte, frais compris.',
  'OneFunding.WithdrawalStatus.Done': 'Terminé',
  'OneFunding.WithdrawalStatus.ViewReceipt': 'Voir le reçu',
  'OneFunding.Fail.SomethingWentWrong':
    'Cela n’a pas fonctionné. Vérifiez votre connexion, puis réessayez.',
  'OneFunding.GainTrust.Title': 'Vérifier cet appareil',
  'OneFunding.StepUpTfa.NotConfiguredTitle': 'Configurez d’abord la double authentification',
  'OneFunding.StepUpTfa.NotConfiguredText':
    'Nous demandons la double authentification avant tout envoi d’argent vers une nouvelle destination.',
  'OneFunding.StepUpTfa.GoToSecuritySettings': 'Réglages de sécurité',
  'OneFunding.ApprovalRequest.PendingApprovalTitle': 'En attente d’approbation',
  'OneFunding.ApprovalRequest.PendingApprovalDescription':
    'Un autre membre de votre organisation doit approuver cette adresse avant que vous puissiez y faire des retraits.',
  'OneFunding.ApprovalRequest.Submit': 'Demander l’approbation',
  'OneFunding.ApprovalRequest.NotAllowed':
    'Votre rôle dans cette organisation ne permet pas d’ajouter ni de modifier des adresses.',
  'OneFunding.FundingInputForm.EmailConfirmation.ConfirmAddressViaEmail': 'Confirmer par e-mail',
  'OneFunding.FundingInputForm.EmailConfirmation.WeHaveSentAnEmailWithLinkExpiringInOneHour':
    '<A>Nous avons envoyé un lien à <EmailWrapper>{{emailAddress}}</EmailWrapper>.</A><B>Ouvrez-le dans l’heure pour confirmer où vos retraits peuvent aller.</B>',
  'OneFunding.FundingInputForm.EmailConfirmation.Resend': 'Renvoyer l’e-mail',
  'OneFunding.FundingInputForm.EmailConfirmation.Resent': 'Nous avons envoyé un nouveau lien',
  'OneFunding.Addresses.Select_crypto': 'Choisir une adresse',
  'OneFunding.Addresses.Select_fiat': 'Choisir un compte',
  'OneFunding.Addresses.Add_crypto': 'Ajouter une adresse',
  'OneFunding.Addresses.Add_fiat': 'Ajouter un compte bancaire',
  'OneFunding.Addresses.Edit_crypto': 'Renommer',
  'OneFunding.Addresses.Edit_fiat': 'Modifier',
  'OneFunding.Addresses.EditTitle_crypto': 'Renommer l’adresse',
  'OneFunding.Addresses.EditTitle_fiat': 'Modifier le compte bancaire',
  'OneFunding.Addresses.Empty_crypto': 'Vous n’avez pas encore enregistré d’adresse sur ce réseau.',
  'OneFunding.Addresses.Empty_fiat':
    'Vous n’avez pas encore enregistré de compte bancaire pour cette devise.',
  'OneFunding.Addresses.Name_crypto': 'Nom de cette adresse',
  'OneFunding.Addresses.Name_fiat': 'Nom de ce compte',
  'OneFunding.Addresses.NameTaken': 'Vous utilisez déjà ce nom',
  'OneFunding.Addresses.TooMany': 'Trop de tentatives. Patientez quelques minutes, puis réessayez.',
  'OneFunding.Addresses.LoadFailed': 'Impossible de charger ce que vous avez enregistré.',
  'OneFunding.Addresses.Search': 'Rechercher',
  'OneFunding.Addresses.NoMatch': 'Rien ne correspond à « {{query}} ».',
  'OneFunding.Addresses.Waiting': 'Pas encore utilisable',
  'OneFunding.Addresses.NeedsEmail': 'Confirmer par e-mail',
  'OneFunding.Addresses.NeedsApproval': 'En attente d’approbation',
  'OneFunding.Addresses.Save': 'Enregistrer',
  'OneFunding.Addresses.Saving': 'Enregistrement de votre adresse',
  'OneFunding.Addresses.Continue': 'Continuer',
  'OneFunding.Addresses.Paste': 'Coller',
  'OneFunding.Addresses.Scan': 'Scanner un code QR',
  'OneFunding.Addresses.EditField': 'Modifier : {{label}}',
  'OneFunding.Addresses.CountryCode': 'Indicatif du pays',
  'OneFunding.Addresses.WrongNetwork': 'Ce n’est pas une adresse sur {{network}}',
  'OneFunding.Addresses.OnlyThisNetwork':
    'Le wallet doit accepter {{asset}} sur {{network}}. Ce qui est envoyé sur un autre réseau peut être perdu.',
  'OneFunding.Addresses.MemoForExchanges':
    '{{label}} : saisissez cette information si le destinataire vous l’a donnée, comme le font les plateformes d’échange. Sans elle, l’argent peut être perdu.',
  'OneFunding.Addresses.OwnAccountOnly': 'Le compte doit être à votre nom.',
  'OneFunding.Addresses.Step_1': 'Qui est titulaire du compte ?',
  'OneFunding.Addresses.Step_2': 'Saisissez les informations du compte',
  'OneFunding.Addresses.Step_3': 'Comment voulez-vous l’appeler ?',
  'OneFunding.Addresses.Delete': 'Supprimer',
  'OneFunding.Addresses.DeleteTitle': 'Supprimer {{name}} ?',
  'OneFunding.Addresses.DeleteText':
    'Les retraits en cours arriveront quand même. Pour l’utiliser à nouveau, vous devrez l’ajouter à nouveau.',
  'OneFunding.Addresses.Deleted': '{{name}} a été supprimé',
  'OneFunding.Addresses.LockedTitle': 'Vos réglages sont verrouillés',
  'OneFunding.Addresses.LockedText':
    'Tant que le verrouillage global des réglages est activé, les adresses, les comptes bancaires et les cartes ne peuvent être ni ajoutés, ni modifiés, ni supprimés. Vous pouvez toujours utiliser ceux que vous avez.',
  'OneFunding.WorldPay.Cards.Title': 'Choisir une carte',
  'OneFunding.WorldPay.Cards.Empty': 'Payez avec votre carte',
  'OneFunding.WorldPay.Cards.EmptyText': 'Ajoutez une carte Visa ou Mastercard à votre nom.',
  'OneFunding.WorldPay.Cards.Expired': 'Expirée',
  'OneFunding.WorldPay.Cards.Full':
    'Supprimez l’une de vos cartes pour faire de la place à une autre.',
  'OneFunding.WorldPay.Cards.NotLoaded': 'Impossible de charger vos cartes.',
  'OneFunding.WorldPay.Remove.Button': 'Supprimer',
  'OneFunding.WorldPay.Remove.Title': 'Supprimer cette carte ?',
  'OneFunding.WorldPay.Remove.Text':
    '{{card}} ne paiera plus vos dépôts ni vos ordres, y compris récurrents.',
  'OneFunding.WorldPay.Remove.Failed': 'Impossible de supprimer cette carte. Réessayez.',
  'OneFunding.WorldPay.Adding': 'Ajout de votre carte',
  'OneFunding.WorldPay.NotAdded': 'Impossible de terminer l’ajout de votre carte',
  'OneFunding.Deposit.Title': 'Déposer {{asset}}',
  'OneFunding.Deposit.Continue': 'J’ai compris',
  'OneFunding.Deposit.Copied': 'Copié',
  'OneFunding.Deposit.CopyFailed':
    'Impossible de copier. Sélectionnez le texte et copiez-le à la main.',
  'OneFunding.Deposit.Share': 'Partager',
  'OneFunding.Deposit.TryAgain': 'Réessayer',
  'OneFunding.Deposit.LoadFailed.Title': 'Impossible de charger les informations de votre dépôt',
  'OneFunding.Deposit.LoadFailed.Text': 'Vérifiez votre connexion, puis réessayez.',
  'OneFunding.Deposit.Pending.Title': 'Dépôt de {{amount}} en route',
  'OneFunding.Deposit.Pending.Text':
    'L’argent sera dans votre portefeuille dès la confirmation du dépôt.',
  'OneFunding.Deposit.Failed.Title': 'Dépôt de {{amount}} non reçu',
  'OneFunding.Deposit.Failed.Text': 'Rien n’a été ajouté à votre solde. Le reçu indique pourquoi.',
  'OneFunding.Deposit.Failed.Receipt': 'Voir le reçu',
  'OneFunding.Deposit.NotSeen.Title': 'Nous ne pouvons pas voir pour l’instant ce qui est arrivé',
  'OneFunding.Deposit.NotSeen.Text':
    'Nous continuons de vérifier. Si vous avez déjà envoyé votre argent, ne l’envoyez pas une seconde fois.',
  'OneFunding.Deposit.Staked.Title': 'Vos {{asset}} seront mis en staking pour vous',
  'OneFunding.Deposit.Staked.Text':
    'Auto Earn les met en staking à leur arrivée. Le staking comporte des risques, et les récompenses ne sont pas garanties. Vous pouvez désactiver Auto Earn dans ses réglages.',
  'OneFunding.WithdrawalHolds':
    'Vos dépôts récents ne peuvent pas encore être retirés : {{amount}}. Tout sera disponible le {{date}}.',
  'OneFunding.OtherMethod': 'Utiliser une autre méthode',
  'OneFunding.OtherAsset': 'Déposer autre chose',
  'OneFunding.NoFxRate': 'Impossible de charger le taux de change. Rien n’a été envoyé.',
  'OneFunding.FxMargin': 'avec une marge de {{margin}}',
  'OneFunding.NextFxRate': 'nouveau taux dans',
  'OneFunding.ShowInAsset': 'Afficher en {{asset}}',
  'OneFunding.TravelRule.IntendedBeneficiary.Warning':
    'Pour un montant de cette taille, nous devons transmettre votre nom au prestataire qui le reçoit.',
};
