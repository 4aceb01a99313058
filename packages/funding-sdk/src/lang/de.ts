export default {
  'ADD_CARD.TITLE': 'Karte hinzufügen',
  'ADD_CARD.SUBMIT': 'Karte hinzufügen',
  'ADD_CARD.SAFETY':
    'Deine Kartennummer wird direkt in unserem gesicherten Kartenspeicher abgelegt. Diese App sieht sie nie.',
  'ADD_CARD.ADDED': 'Karte hinzugefügt',
  'ADD_CARD.FORM.FAILED':
    'Das Kartenformular konnte nicht geöffnet werden. Prüfe deine Verbindung und versuche es noch einmal.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_BIN':
    'Diese Karte können wir nicht annehmen. Versuche es mit einer anderen.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_CARD_TYPE': 'Nimm eine Visa oder Mastercard.',
  'ADD_CARD.FORM.PROBLEM.VAULT_TOKEN_ERROR':
    'Diese Karte konnte nicht geprüft werden. Sieh dir deine Eingaben noch einmal an oder versuche es erneut.',
  'ADD_CARD.ENDING.left':
    'Deine Bank hat diese Karte noch nicht bestätigt. Füge sie noch einmal hinzu, um es abzuschließen.',
  'ADD_CARD.ENDING.refused':
    'Deine Bank hat diese Karte nicht bestätigt. Sie wurde nicht hinzugefügt.',
  'ADD_CARD.ENDING.full':
    'Du kannst keine weitere Karte hinzufügen. Entferne eine, um Platz dafür zu schaffen.',
  'ADD_CARD.ENDING.failed':
    'Wir wissen nicht, ob deine Karte hinzugefügt wurde. Versuche es noch einmal: Sie wird nicht doppelt hinzugefügt.',
  'ADD_CARD.CHECK.TITLE': 'Prüfung der Bank',
  'ADD_CARD.BILLING_ADDRESS.TITLE': 'Rechnungsadresse',
  'ADD_CARD.BILLING_ADDRESS.TEXT': 'Gib die Adresse ein, die deine Bank für diese Karte hat.',
  'ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL': 'Rechnungsadresse',
  'ADD_CARD.BILLING_ADDRESS.address1': 'Straße und Hausnummer',
  'ADD_CARD.BILLING_ADDRESS.city': 'Ort',
  'ADD_CARD.BILLING_ADDRESS.postal_code': 'Postleitzahl',
  'ADD_CARD.BILLING_ADDRESS.country': 'Land',
  'ADD_CARD.BILLING_ADDRESS.SAVE': 'Adresse speichern',
  'ADD_CARD.BILLING_ADDRESS.MISSING': 'Fülle dieses Feld aus.',
  'ADD_CARD.BILLING_ADDRESS.WRONG_POSTAL_CODE': 'Das ist keine Postleitzahl dieses Landes.',
  'Common.General.Fee': 'Gebühr',
  'Common.General.Close': 'Schließen',
  'Common.General.LearnMore': 'Mehr erfahren',
  'Common.Fees.NoFee': 'Keine Gebühr',
  'Common.Fees.Free': 'Kostenlos',
  'Common.Fees.FeeAndTaxesApply': 'Es fallen Gebühren und Steuern an',
  'Common.Fees.EquationFee': '{{equation}} Gebühr',
  'Common.Fees.EquationFeeWithMax': '{{equation}} Gebühr, höchstens {{maxFee}}',
  'Common.Fees.FeeLabelMinFee': 'mindestens {{minFee}}',
  'Common.Fees.FeeLabelMaxFee': 'höchstens {{maxFee}}',
  'Common.Fees.EquationPartFeeMin': 'mindestens <minFee></minFee>',
  'Common.Fees.EquationPartFeeMax': 'höchstens <maxFee></maxFee>',
  'Common.Limits.NoMinimum': 'Kein Mindestbetrag',
  'Common.Limits.XAmountMinimum': 'Mindestens {{amount}}',
  'Common.Limits.UpToXAmount': 'Bis zu {{amount}}',
  'Common.Limits.UpToXAmountDaily': 'Bis zu {{amount}} pro Tag',
  'Common.Limits.UpToXAmountWeekly': 'Bis zu {{amount}} pro Woche',
  'Common.Limits.UpToXAmountMonthly': 'Bis zu {{amount}} pro Monat',
  'Common.ProcessingTime.NearInstant': 'Fast sofort',
  'Common.ProcessingTime.WithinAnHour': 'Innerhalb einer Stunde',
  'Common.ProcessingTime.UpToOneDay': '0–1 Werktage',
  'Common.ProcessingTime.OneToThreeDays': '1–3 Werktage',
  'Common.ProcessingTime.OneToFiveDays': '1–5 Werktage',
  'Common.MethodGrouping.Domestic': 'Inland',
  'Common.MethodGrouping.International': 'International',
  'Common.MethodGrouping.Other': 'Andere',
  'Common.MethodGrouping.Recommended': 'Empfohlen',
  'Common.MethodGrouping.OtherMethods': 'Andere Methoden',
  'Common.TransferTypes.ACHTransfer': 'ACH-Überweisung',
  'Common.TransferTypes.WireTransfer': 'Wire-Überweisung',
  'Common.TransferTypes.BankTransfer': 'Überweisung',
  'Common.MethodNamesAndDescription.DisplayName.ApplePay': 'Apple Pay',
  'Common.MethodNamesAndDescription.DisplayName.GooglePay': 'Google Pay',
  'Common.MethodNamesAndDescription.DisplayName.BankTransfer': 'Überweisung',
  'Common.MethodNamesAndDescription.DisplayName.BillPay': 'Rechnungszahlung',
  'Common.MethodNamesAndDescription.DisplayName.Blik': 'BLIK',
  'Common.MethodNamesAndDescription.DisplayName.Card': 'Debitkarte',
  'Common.MethodNamesAndDescription.DisplayName.CashPickup': 'Bargeldabholung',
  'Common.MethodNamesAndDescription.DisplayName.EasyBankTransfer': 'Einfache Überweisung',
  'Common.MethodNamesAndDescription.DisplayName.InstantWithdrawal': 'Sofortauszahlung',
  'Common.MethodNamesAndDescription.DisplayName.LinkedBank': 'Verknüpftes Bankkonto',
  'Common.MethodNamesAndDescription.DisplayName.Pix': 'PIX',
  'Common.MethodNamesAndDescription.DisplayName.Spei': 'SPEI',
  'Common.MethodNamesAndDescription.ViaManualTransferBankName': 'Über {{manualTransferBankName}}',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDeposit':
    'Zahle mit einer Debit- oder Kreditkarte in deiner Wallet',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDebitOnlyDeposit':
    'Zahle mit einer Debitkarte in deiner Wallet',
  'Common.MethodNamesAndDescription.CardPayDescriptionDeposit':
    'Zahle mit einer Karte auf deinen Namen',
  'Common.MethodNamesAndDescription.EasyBankTransferDescription':
    'Gib die Zahlung in der App deiner Bank frei',
  'Common.MethodNamesAndDescription.BillPayApayloDescription':
    'Zahle es als Rechnung in deinem Onlinebanking',
  'Common.MethodNamesAndDescription.PlaidUSWithdrawalRTP.Description':
    'Auf ein verknüpftes Bankkonto, rund um die Uhr',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.Description':
    'Verknüpfe deine Bank einmal und zahle dann in Sekunden ein',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.DescriptionLinked':
    'Von deinem verknüpften Bankkonto',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidEu.Description':
    'Gib die Zahlung in der App deiner Bank frei',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PayPal.Description':
    'Von deinem PayPal-Konto',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.Ideal.Description':
    'Von deinem niederländischen Bankkonto',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.InteracEtransfer.Description':
    'Gib unsere Anfrage bei deiner kanadischen Bank frei',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.InteracEtransfer.Description':
    'An deine E-Mail-Adresse und von dort zu jeder kanadischen Bank',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.EtanaCustody.Description':
    'Von deinem eigenen Etana-Verwahrkonto',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.AdyenPlnBlik.Description':
    'Mit einem Code aus der App deiner Bank',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.MoneyGram.Description':
    'Hol Bargeld an einem MoneyGram-Standort ab',
  'InfoItems.FirstDepositFree': 'Erste Einzahlung kostenlos',
  'InfoItems.FundingStatus.NetworkDelays.Title': 'Verzögerungen bei {{network}}',
  'InfoItems.FundingStatus.NetworkDelays.Description':
    'Transaktionen über {{network}} können gerade länger dauern als sonst.',
  'InfoItems.Overview.Method': 'Methode',
  'InfoItems.Overview.Network': 'Netzwerk',
  'InfoItems.Overview.Total': 'Gesamt',
  'InfoItems.Overview.FromBalance': 'Geht von deinem Guthaben ab',
  'InfoItems.Overview.ToBalance': 'Wird dir gutgeschrieben',
  'InfoItems.Overview.YouReceive': 'Du bekommst',
  'InfoItems.Overview.RecipientReceives': 'Empfänger bekommt',
  'InfoItems.WithdrawalInitial.TotalBalance': 'Gesamtguthaben',
  'InfoItems.WithdrawalInitial.AvailableToWithdraw': 'Zum Auszahlen verfügbar',
  'InfoItems.WithdrawalInitial.AvailableNow': 'Jetzt verfügbar',
  'InfoItems.WithdrawalInitial.TransactionLimit': 'Transaktionslimit',
  'InfoItems.WithdrawalInitial.PortfolioWideHolds': 'Zurückgehaltene Beträge',
  'InfoItems.WithdrawalInitial.PortfolioWideHoldsDetails.HoldX': 'Betrag {{holdNumber}}',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MinimumWithdrawal': 'Mindestauszahlung',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.DailyLimit': 'Tageslimit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.WeeklyLimit': 'Wochenlimit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MonthlyLimit': 'Monatslimit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingDailyLimit':
    'Restliches Tageslimit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingWeeklyLimit':
    'Restliches Wochenlimit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingMonthlyLimit':
    'Restliches Monatslimit',
  'Deposit.FlatDepositBankDetails.VorlanBankDetailsTitle': '{{APP_TITLE}}-Bankdaten',
  'Deposit.FlatDepositBankDetails.VirtualAccountDetailsTitle': 'Deine Kontodaten',
  'Deposit.FlatDepositBankDetails.ProcessingTime': 'Bearbeitungszeit',
  'Deposit.FlatDepositBankDetails.MinimumDeposit': 'Mindestbetrag',
  'Deposit.FlatDepositBankDetails.MaximumDeposit': 'Höchstbetrag',
  'Deposit.FlatDepositBankDetails.OpenPaydText':
    'Dieses {{asset}}-Konto gehört nur dir, deshalb braucht deine Überweisung keinen Verwendungszweck.',
  'Deposit.FlatDepositBankDetails.SEPAText':
    'Sende {{asset}} nur per <Bold>SEPA</Bold>. Andere Überweisungen werden zurückgesendet. <Link>Mehr erfahren</Link>',
  'Deposit.FlatDepositBankDetails.FPSText':
    'Sende {{asset}} nur per <Bold>Faster Payments</Bold>. Andere Überweisungen werden zurückgesendet. <Link>Mehr erfahren</Link>',
  'Deposit.FlatDepositBankDetails.Fields.name_on_account': 'Empfänger',
  'Deposit.FlatDepositBankDetails.Fields.address': 'Adresse des Empfängers',
  'Deposit.FlatDepositBankDetails.Fields.bank': 'Bank',
  'Deposit.FlatDepositBankDetails.Fields.bank_address': 'Adresse der Bank',
  'Deposit.FlatDepositBankDetails.Fields.account': 'Kontonummer',
  'Deposit.FlatDepositBankDetails.Fields.routing': 'Routing-Nummer',
  'Deposit.FlatDepositBankDetails.Fields.iban': 'IBAN',
  'Deposit.FlatDepositBankDetails.Fields.bic': 'BIC',
  'Deposit.FlatDepositBankDetails.Fields.swift': 'SWIFT-Code',
  'Deposit.FlatDepositBankDetails.Fields.sort_code': 'Sort Code',
  'Deposit.FlatDepositBankDetails.Fields.bsb': 'BSB',
  'Deposit.FlatDepositBankDetails.Fields.transit': 'Transitnummer',
  'Deposit.FlatDepositBankDetails.Fields.reference': 'Verwendungszweck',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsRequired':
    '{{fieldLabel}} ist erforderlich',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsInvalid':
    '{{fieldLabel}} ist ungültig. Prüfe, ob du dich vertippt hast.',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXDigits':
    '{{fieldLabel}} braucht mindestens {{minimum}} Ziffern',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXChars':
    '{{fieldLabel}} braucht mindestens {{minimum}} Zeichen',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceedDigits':
    '{{fieldLabel}} darf höchstens {{maximum}} Ziffern haben',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceed':
    '{{fieldLabel}} darf höchstens {{maximum}} Zeichen haben',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustMatch':
    '{{fieldLabel}} hat nicht das richtige Format',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.label': 'Adresse',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.error':
    'Das ist keine Adresse im gewählten Netzwerk',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.memo.label': 'Memo',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.tag.label': 'Destination Tag',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.name_on_account.label': 'Kontoinhaber',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account.label': 'Kontonummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_type.label': 'Kontoart',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount.label': 'Kontonummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount_or_iban.label':
    'Kontonummer oder IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank.label': 'Name der Bank',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank_address.label': 'Adresse der Bank',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.address.label': 'Deine Adresse',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.country.label': 'Land',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.routing.label': 'Routing-Nummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.iban.label': 'IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bic.label': 'BIC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.swift.label': 'SWIFT-Code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.sort_code.label': 'Sort Code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bsb.label': 'BSB',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.transit.label': 'Transitnummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.label': 'E-Mail',
  'InfoItems.WithdrawalConfirmation.Network': 'Netzwerk',
  'InfoItems.WithdrawalConfirmation.Method': 'Methode',
  'Common.General.DepositMethod': 'Einzahlungsmethode',
  'OneFunding.AssetSelection.New': 'Neu',
  'OneFunding.SelectedItem.Address': 'An',
  'OneFunding.SecuresLoans':
    'Ein Teil dieses Guthabens sichert deine Kredite. Eine Auszahlung des Rests erhöht das Risiko einer Liquidation.',
  'OneFunding.SecuresLoans_none': 'Dieses Guthaben sichert deine Kredite.',
  'OneFunding.Plaid.YourBank': 'Deine Bank',
  'OneFunding.Plaid.Schema.SEPA': 'SEPA',
  'OneFunding.Plaid.Schema.InstantSEPA': 'SEPA-Echtzeit',
  'OneFunding.Plaid.Schema.FPS': 'Faster Payments',
  'OneFunding.Plaid.BankAuthorizationExpiredForXBank':
    'Deine Verbindung zu {{bankName}} ist abgelaufen.',
  'OneFunding.Plaid.Reauthorize': 'Neu verbinden',
  'OneFunding.Plaid.SomeAccountsInstantWithdrawalsNotAvailableForXBank':
    'Einige deiner Konten können keine Sofortauszahlungen empfangen.',
  'OneFunding.Plaid.InstantWithdrawalNotSupportedByYourBank':
    'Deine Bank nimmt keine Sofortauszahlungen an.',
  'OneFunding.Plaid.UseACHTransfer': 'ACH nutzen',
  'Common.General.Review': 'Prüfen',
  'OneFunding.AmountInput.Title.deposit': '{{asset}} einzahlen',
  'OneFunding.AmountInput.Title.withdraw': '{{asset}} auszahlen',
  'OneFunding.AmountInput.SubmitButton.PayAmigoPixDeposit': 'PIX-Code erstellen',
  'OneFunding.AmountInput.SubmitButton.PayAmigoSpeiDeposit': 'SPEI-Daten anzeigen',
  'OneFunding.AmountInput.Available': '{{amount}} verfügbar',
  'OneFunding.AmountInput.Limit': 'Bis zu {{amount}}',
  'OneFunding.AmountInput.FeeOnTop': 'Es kommt eine Gebühr von {{fee}} dazu',
  'OneFunding.AmountInput.FeeIncluded': 'Eine Gebühr von {{fee}} wird vom Betrag abgezogen',
  'OneFunding.AmountInput.ChooseAddress': 'Adresse wählen',
  'OneFunding.AmountInput.ChooseCard': 'Karte wählen',
  'OneFunding.AmountInput.ChooseAccount': 'Bankkonto wählen',
  'OneFunding.AmountInput.NotLoaded':
    'Es konnte nicht alles geladen werden, was wir dafür brauchen.',
  'OneFunding.AmountInput.Error.tooPrecise': 'Höchstens {{decimals}} Nachkommastellen',
  'OneFunding.AmountInput.Error.belowMinimum': 'Der Mindestbetrag ist {{amount}}',
  'OneFunding.AmountInput.Error.aboveBalance': 'Du hast nur {{amount}} verfügbar',
  'OneFunding.AmountInput.Error.aboveLimit': 'Jetzt sind höchstens {{amount}} möglich',
  'OneFunding.AmountInput.Error.aboveUnverifiedLimit':
    'Verifiziere deine Identität für Auszahlungen von mehr als {{amount}}',
  'OneFunding.AvailableBalance.Title': 'Zum Auszahlen verfügbar',
  'OneFunding.AvailableBalance.FeeNote': 'Die Gebühr ist in diesen Beträgen schon berücksichtigt.',
  'OneFunding.TravelRule.AmountInput.Notification.Title': 'Verifizierung läuft',
  'OneFunding.TravelRule.AmountInput.Notification.Description':
    'Wir warten auf deine Testeinzahlung von {{address}}.',
  'OneFunding.TravelRule.AmountInput.Notification.Button': 'Anzeigen',
  'OneFunding.Blik.CodeEntry.Title': 'BLIK-Code',
  'OneFunding.Blik.CodeEntry.Text':
    'Erstelle in der App deiner Bank einen BLIK-Code und gib ihn hier ein. Er gilt zwei Minuten.',
  'OneFunding.Blik.CodeEntry.Continue': 'Weiter',
  'OneFunding.Blik.Confirmation.NewCode': 'Neuen Code eingeben',
  'OneFunding.Blik.Confirmation.Next':
    'Danach gibst du die Zahlung in der App deiner Bank frei. Vorher wird nichts abgebucht.',
  'OneFunding.Blik.NotOpened':
    'Deine Bank konnte nicht geöffnet werden. Erlaube Pop-ups und versuche es noch einmal.',
  'OneFunding.Blik.waiting.Title': 'Gib die Zahlung in der App deiner Bank frei',
  'OneFunding.Blik.waiting.Text':
    'Deine Einzahlung kommt an, sobald du sie freigegeben hast. Sonst wird nichts abgebucht.',
  'OneFunding.Blik.waiting.Button': 'Meine Bank öffnen',
  'OneFunding.Blik.failed.Title': 'Die Zahlung wurde nicht freigegeben',
  'OneFunding.Blik.failed.Text':
    'Sie wurde abgelehnt oder ist abgelaufen. Von deinem Bankkonto ist nichts abgegangen.',
  'OneFunding.Blik.failed.Button': 'Fertig',
  'Common.General.Amount': 'Betrag',
  'Common.General.ExpiresIn': 'Läuft ab in',
  'OneFunding.LightningWithdrawal.Title': 'BTC auszahlen',
  'OneFunding.LightningWithdrawal.Description':
    'Erstelle eine Anforderung in der Wallet, die die Bitcoin bekommen soll, und füge sie ein oder scanne sie.',
  'OneFunding.LightningWithdrawal.Request': 'Lightning-Anforderung',
  'OneFunding.LightningWithdrawal.Paste': 'Einfügen',
  'OneFunding.LightningWithdrawal.Scan': 'Scannen',
  'OneFunding.LightningWithdrawal.UseLast': 'Letzte Anforderung nutzen',
  'OneFunding.LightningWithdrawal.NotLoaded': 'Deine Limits konnten nicht geladen werden.',
  'OneFunding.LightningWithdrawal.Error.invalid': 'Das ist keine Lightning-Anforderung',
  'OneFunding.LightningWithdrawal.Error.expired':
    'Diese Anforderung ist abgelaufen. Erstelle eine neue.',
  'OneFunding.LightningWithdrawal.Error.noAmount':
    'Diese Anforderung hat keinen Betrag. Erstelle eine mit Betrag.',
  'OneFunding.LightningWithdrawal.Error.belowMinimum': 'Der Mindestbetrag ist {{amount}}',
  'OneFunding.LightningWithdrawal.Error.aboveMaximum': 'Jetzt sind höchstens {{amount}} möglich',
  'OneFunding.LightningDeposit.Create': 'Anforderung erstellen',
  'OneFunding.LightningDeposit.CreateFailed':
    'Deine Anforderung konnte nicht erstellt werden. Versuche es noch einmal.',
  'OneFunding.LightningDeposit.Minimum': 'Der Mindestbetrag ist {{amount}}',
  'OneFunding.LightningDeposit.Maximum': 'Höchstens {{amount}} sind möglich',
  'OneFunding.LightningDeposit.Hint':
    'Scanne sie mit einer Lightning-Wallet. Sie kann einmal bezahlt werden.',
  'OneFunding.LightningDeposit.Request': 'Anforderung',
  'OneFunding.LightningDeposit.ExpiresIn': 'Läuft ab in',
  'OneFunding.LightningDeposit.Copy': 'Anforderung kopieren',
  'OneFunding.LightningDeposit.Expired.Title': 'Diese Anforderung ist abgelaufen',
  'OneFunding.LightningDeposit.Expired.Text': 'Sie kann nicht mehr bezahlt werden.',
  'OneFunding.LightningDeposit.Expired.Renew': 'Neue Anforderung erstellen',
  'OneFunding.Confirmation.Title.deposit': 'Einzahlung prüfen',
  'OneFunding.Confirmation.Title.withdraw': 'Auszahlung prüfen',
  'OneFunding.Confirmation.Button.deposit': 'Einzahlung bestätigen',
  'OneFunding.Confirmation.Button.withdraw': 'Auszahlung bestätigen',
  'OneFunding.Confirmation.Checking': 'Wir prüfen, ob dein Auftrag ausgeführt wurde …',
  'OneFunding.Confirmation.FeeNotLoaded':
    'Die Gebühr konnte nicht geladen werden. Es wurde nichts gesendet.',
  'OneFunding.Confirmation.NotAsked':
    'Deine Sicherheitseinstellungen konnten nicht geprüft werden. Es wurde nichts gesendet: Versuche es noch einmal.',
  'OneFunding.Confirmation.Problem.bankBalance':
    'Auf deinem Bankkonto ist nicht so viel. Geh zurück, um den Betrag zu ändern.',
  'OneFunding.Confirmation.Problem.cardCheckLeft':
    'Du hast die Zahlung nicht bei deiner Bank freigegeben. Es wurde nichts bezahlt.',
  'OneFunding.Confirmation.Problem.cardRefused':
    'Deine Bank hat die Zahlung nicht freigegeben. Versuche es noch einmal oder geh zurück, um eine andere Karte zu nutzen.',
  'OneFunding.Confirmation.Problem.declinesExceeded':
    'Deine Karten wurden zu oft abgelehnt. Versuche es morgen noch einmal oder nutze eine andere Methode.',
  'OneFunding.Confirmation.Problem.walletRefused':
    'Diese Karte in deiner Wallet kann hier nicht genutzt werden. Versuche es mit einer anderen.',
  'OneFunding.Confirmation.Problem.codeRefused':
    'Deine Bank hat diesen Code nicht angenommen. Geh zurück und gib einen neuen ein.',
  'OneFunding.Confirmation.Problem.linkLapsed':
    'Deine Bank möchte, dass du dich noch einmal anmeldest. Geh zurück, um sie neu zu verbinden.',
  'OneFunding.Confirmation.Problem.nameMismatch':
    'Dieses Bankkonto läuft nicht auf deinen Namen. Geh zurück und wähle ein anderes.',
  'OneFunding.Confirmation.Problem.outOfBounds':
    'Diesen Betrag kannst du jetzt nicht einzahlen. Geh zurück, um ihn zu ändern.',
  'OneFunding.Confirmation.Problem.rateExpired':
    'Der Wechselkurs hat sich geändert, deshalb wurde nichts gesendet. Prüfe ihn und bestätige noch einmal.',
  'OneFunding.Confirmation.Ended.succeeded': 'Dein Auftrag wurde übermittelt',
  'OneFunding.Confirmation.Ended.failed': 'Dein Auftrag ist fehlgeschlagen',
  'OneFunding.Confirmation.Ended.unknown':
    'Wir wissen noch nicht, ob dein Auftrag ausgeführt wurde. Sieh in deinem Verlauf nach.',
  'OneFunding.CryptoDeposit.OnlyThisNetwork':
    'Sende nur {{asset}} über {{network}} an diese Adresse. Alles andere kann verloren gehen.',
  'OneFunding.CryptoDeposit.Copy': 'Kopieren',
  'OneFunding.CryptoDeposit.MemoBeside': '{{label}} (erforderlich): {{value}}',
  'OneFunding.CryptoDeposit.CopyAddress': 'Adresse kopieren',
  'OneFunding.CryptoDeposit.EnlargeCode': 'QR-Code vergrößern',
  'OneFunding.CryptoDeposit.FullAddress': 'Vollständig anzeigen',
  'OneFunding.CryptoDeposit.YourAddress': 'Deine {{asset}}-Adresse',
  'OneFunding.CryptoDeposit.Addresses': 'Deine Adressen',
  'OneFunding.CryptoDeposit.NewAddress': 'Neue Adresse erstellen',
  'OneFunding.CryptoDeposit.NewAddressFailed':
    'Es konnte keine neue Adresse erstellt werden. Versuche es noch einmal.',
  'OneFunding.CryptoDeposit.AddressLimit':
    'Du hast alle {{count}} Adressen, die dieses Netzwerk erlaubt.',
  'OneFunding.CryptoDeposit.Unused': 'Unbenutzt',
  'OneFunding.CryptoDeposit.Network': 'Netzwerk',
  'OneFunding.CryptoDeposit.ValidUntil': 'Gültig bis',
  'OneFunding.CryptoDeposit.MemoNeeded':
    'Gib außer der Adresse auch {{label}} an. Ohne diese Angabe erkennen wir nicht, dass die Einzahlung von dir ist.',
  'OneFunding.CryptoDeposit.Instructions.Network.Title': 'Nur über {{network}} senden',
  'OneFunding.CryptoDeposit.Instructions.Network.Text':
    'Wähle dasselbe Netzwerk in der Wallet, aus der du sendest. {{asset}} über ein anderes kann für immer verloren gehen.',
  'OneFunding.CryptoDeposit.Instructions.Minimum.Text':
    'Kleinere Einzahlungen können nicht gutgeschrieben werden.',
  'OneFunding.CryptoDeposit.Instructions.Time.Text':
    'So lange braucht das Netzwerk meist, um eine Einzahlung zu bestätigen.',
  'OneFunding.Etana.RiskCheck.due.Title': 'Zuerst eine Prüfung durch Etana',
  'OneFunding.Etana.RiskCheck.due.Text':
    'Etana führt das Konto, auf dem deine Überweisungen ankommen. Bevor es eröffnet wird, prüft Etana dein Profil. Das machst du nur einmal.',
  'OneFunding.Etana.RiskCheck.running.Title': 'Etana prüft dein Profil',
  'OneFunding.Etana.RiskCheck.running.Text': 'Das dauert meist weniger als eine Minute.',
  'OneFunding.Etana.RiskCheck.pending.Title': 'Etana ist noch nicht fertig',
  'OneFunding.Etana.RiskCheck.pending.Text':
    'Es dauert länger als sonst. Du kannst den Vorgang schließen und später zurückkommen.',
  'OneFunding.Etana.RiskCheck.Start': 'Mein Profil mit Etana teilen',
  'OneFunding.Etana.RiskCheck.CheckAgain': 'Erneut prüfen',
  'OneFunding.Etana.RiskCheck.Failed': 'Etana ist nicht erreichbar. Versuche es noch einmal.',
  'OneFunding.Etana.Unavailable.Title': 'Etana Connect ist für dich nicht verfügbar',
  'OneFunding.Etana.Unavailable.Text':
    'Etana konnte nach der Prüfung kein Konto eröffnen. Du kannst {{asset}} weiterhin auf anderen Wegen einzahlen.',
  'OneFunding.Etana.Unavailable.OtherMethod': 'Andere Methode wählen',
  'OneFunding.Etana.Custody.Text':
    'Wähle bei Etana, wie viel du an uns freigibst. Wir sagen dir Bescheid, wenn es da ist.',
  'OneFunding.Etana.Custody.Reference': 'Deine Referenz',
  'OneFunding.Etana.Custody.Continue': 'Weiter zu Etana',
  'OneFunding.Etana.Custody.approved': 'Etana sendet dein Geld.',
  'OneFunding.Etana.Custody.refused': 'Es wurde nichts freigegeben. Dein Geld ist noch bei Etana.',
  'OneFunding.Etana.Custody.left':
    'Du hast Etana geschlossen. Falls du Geld freigegeben hast, erscheint es hier.',
  'OneFunding.Etana.Custody.blocked':
    'Etana konnte nicht geöffnet werden. Erlaube Pop-ups und versuche es noch einmal.',
  'OneFunding.FiatDeposit.Limits': 'Limits ansehen',
  'OneFunding.FiatDeposit.ReferenceNeeded':
    'Gib den Verwendungszweck bei deiner Überweisung an, damit wir wissen, dass das Geld von dir ist.',
  'OneFunding.FiatDeposit.Instructions.OwnName.Title': 'Sende von deinem eigenen Konto',
  'OneFunding.FiatDeposit.Instructions.OwnName.Text':
    'Der Name auf deinem Bankkonto muss mit deinem Namen bei uns übereinstimmen. Andere Überweisungen werden zurückgesendet.',
  'OneFunding.FiatDeposit.Instructions.Currency.Title': '{{asset}} per {{method}} senden',
  'OneFunding.FiatDeposit.Instructions.Currency.Text':
    'Übernimm die Angaben auf der nächsten Seite in die App deiner Bank.',
  'OneFunding.FiatDeposit.Instructions.Time.Text':
    'So lange dauert es meist. Wir sagen dir Bescheid, wenn das Geld da ist.',
  'OneFunding.Activation.due.Title': '{{method}} einrichten',
  'OneFunding.Activation.due.Text':
    'Wir eröffnen ein {{asset}}-Konto auf deinen Namen, auf dem deine Überweisungen ankommen. Das machst du nur einmal.',
  'OneFunding.Activation.running.Title': 'Dein Konto wird eröffnet',
  'OneFunding.Activation.running.Text': 'Das dauert meist weniger als eine Minute.',
  'OneFunding.Activation.pending.Title': 'Dein Konto ist noch nicht bereit',
  'OneFunding.Activation.pending.Text':
    'Es dauert länger als sonst. Du kannst den Vorgang schließen und später zurückkommen.',
  'OneFunding.Activation.rejected.Title': 'Dieses Konto kann nicht eröffnet werden',
  'OneFunding.Activation.rejected.Text': 'Wähle einen anderen Weg, {{asset}} einzuzahlen.',
  'OneFunding.Activation.Activate': 'Aktivieren',
  'OneFunding.Activation.CheckAgain': 'Erneut prüfen',
  'OneFunding.Activation.Failed':
    'Diese Methode konnte nicht aktiviert werden. Versuche es noch einmal.',
  'OneFunding.FundingInputForm.EnterField': '{{field}}',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.label': 'CPF oder CNPJ',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.error':
    'Das ist keine gültige CPF oder CNPJ. Prüfe die Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.pix_key_type.label': 'Art des Schlüssels',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.label': 'Telefonnummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.error':
    'Gib die ganze Nummer mit Ländervorwahl ein, zum Beispiel +55 41 98765 4321.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.error':
    'Das ist keine gültige E-Mail-Adresse.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.label': 'Zufallsschlüssel',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.error':
    'Ein Zufallsschlüssel hat 32 Buchstaben und Ziffern in fünf Gruppen. Kopiere ihn aus der App deiner Bank.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.label': 'CUIT oder CUIL',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.error':
    'Das ist keine gültige CUIT oder CUIL. Prüfe die 11 Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.label': 'CBU, CVU oder Alias',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.error':
    'Das ist keine gültige CBU, keine CVU und kein Alias. Eine CBU hat 22 Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.label': 'CURP oder RFC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.error':
    'Das ist keine gültige CURP oder RFC. Prüfe Buchstaben und Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.label': 'CLABE',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.error':
    'Das ist keine gültige CLABE. Prüfe die 18 Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_type.label': 'Dokument',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.label': 'Dokumentnummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.error':
    'Das ist keine gültige Nummer für dieses Dokument.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.label': 'Kontonummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.error':
    'Eine Kontonummer hat bis zu 20 Ziffern.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.label': 'Telefonnummer',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.error':
    'Gib die ganze Nummer mit Ländervorwahl ein, zum Beispiel +57 300 123 4567.',
  'OneFunding.PayAmigo.Continue': 'Weiter',
  'OneFunding.PayAmigo.PixKey.Title': 'Dein PIX-Schlüssel',
  'OneFunding.PayAmigo.PixKey.cpf': 'CPF oder CNPJ',
  'OneFunding.PayAmigo.PixKey.phone': 'Telefonnummer',
  'OneFunding.PayAmigo.PixKey.email': 'E-Mail',
  'OneFunding.PayAmigo.PixKey.random': 'Zufallsschlüssel',
  'OneFunding.PayAmigo.ArsAccount.Title': 'Dein Bankkonto',
  'OneFunding.PayAmigo.OwnAccount': 'Das Konto muss auf deinen eigenen Namen laufen.',
  'OneFunding.PayAmigo.CopIdentity.Title': 'Dein Ausweis',
  'OneFunding.PayAmigo.CopIdentity.CC': 'Cédula de ciudadanía',
  'OneFunding.PayAmigo.CopIdentity.CE': 'Cédula de extranjería',
  'OneFunding.PayAmigo.CopIdentity.TI': 'Tarjeta de identidad',
  'OneFunding.PayAmigo.CopIdentity.NIT': 'NIT',
  'OneFunding.PayAmigo.CopIdentity.PP': 'Reisepass',
  'OneFunding.PayAmigo.CopIdentity.TE': 'Tarjeta de extranjería',
  'OneFunding.PayAmigo.CopIdentity.DIE': 'Ausländisches Ausweisdokument',
  'OneFunding.PayAmigo.CopBank.Title': 'Wähle deine Bank',
  'OneFunding.PayAmigo.CopBank.Search': 'Banken suchen',
  'OneFunding.PayAmigo.CopBank.Empty': 'Keine Bank heißt so',
  'OneFunding.PayAmigo.CopAccount.Title': 'Dein Bankkonto',
  'OneFunding.PayAmigo.CopAccount.Note': 'Dein Konto bei {{bank}}, auf deinen eigenen Namen.',
  'OneFunding.PayAmigo.CopPhone.Title': 'Deine Telefonnummer',
  'OneFunding.PayAmigo.CopAccount.savings': 'Sparkonto',
  'OneFunding.PayAmigo.CopAccount.checking': 'Girokonto',
  'OneFunding.PayAmigo.GeneratingBankDetails.Title': 'Deine Bankdaten werden geholt',
  'OneFunding.PayAmigo.GeneratingBankDetails.Subtitle': 'Das dauert nur einen Moment.',
  'OneFunding.PayAmigo.GeneratingPIXCode.Title': 'Dein PIX-Code wird erstellt',
  'OneFunding.PayAmigo.GeneratingPIXCode.Subtitle': 'Das dauert nur einen Moment.',
  'OneFunding.PayAmigo.Deposit.Credited': 'Wird dir gutgeschrieben',
  'OneFunding.PayAmigo.Deposit.ExpiresIn': 'Zahle innerhalb von',
  'OneFunding.PayAmigo.Deposit.ExactAmount': 'Sende genau diesen Betrag in einer Zahlung.',
  'OneFunding.PayAmigo.Deposit.Paid.Button': 'Fertig',
  'OneFunding.PayAmigo.Deposit.Expired.Title': 'Diese Daten sind abgelaufen',
  'OneFunding.PayAmigo.Deposit.Expired.Text':
    'Nutze sie nicht mehr. Neue Daten gelten zum aktuellen Wechselkurs.',
  'OneFunding.PayAmigo.Deposit.Expired.Button': 'Neue Daten anfordern',
  'OneFunding.PayAmigo.Deposit.Refused.Title': 'Diese Einzahlung konnte nicht erstellt werden',
  'OneFunding.PayAmigo.Deposit.Refused.amount':
    'Diesen Betrag kannst du jetzt nicht einzahlen. Geh zurück, um ihn zu ändern.',
  'OneFunding.PayAmigo.Deposit.Refused.details':
    'Etwas, das du eingegeben hast, wurde nicht angenommen. Geh zurück, um es zu prüfen.',
  'OneFunding.PayAmigo.Deposit.Refused.Button': 'Zurück',
  'OneFunding.PayAmigo.Pix.Hint':
    'Scanne das in der App deiner Bank oder kopiere den Code und füge ihn dort ein.',
  'OneFunding.PayAmigo.Pix.Copy': 'PIX-Code kopieren',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Cbu': 'CBU',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Beneficiary': 'Empfänger',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.DestinationBank': 'Bank',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Reference': 'Verwendungszweck',
  'Deposit.FlatDepositBankDetails.ARSDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Sende das Geld nur von diesem Konto',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Cbu': 'Kontonummer',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Beneficiary': 'Empfänger',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.DestinationBank': 'Bank',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Reference': 'Verwendungszweck',
  'Deposit.FlatDepositBankDetails.COPDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Sende das Geld von deinem Konto bei',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Clabe': 'CLABE',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Beneficiary': 'Empfänger',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.DestinationBank': 'Bank',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Reference': 'Verwendungszweck',
  'OneFunding.PayAmigo.Destination.pix_key': 'PIX-Schlüssel',
  'OneFunding.PayAmigo.Destination.clabe': 'CLABE',
  'OneFunding.PayAmigo.Destination.cbu': 'CBU, CVU oder Alias',
  'OneFunding.PayAmigo.Destination.account_number': 'Kontonummer',
  'OneFunding.PayAmigo.Destination.bank': 'Bank',
  'OneFunding.Withdrawal.AboveMaximum.Text':
    'Weil sich ein Kurs geändert hat, sind jetzt höchstens {{amount}} auszahlbar.',
  'OneFunding.Withdrawal.AboveMaximum.Button': '{{amount}} auszahlen',
  'OneFunding.PayAmigo.PayAmigoWithdrawalUSDConversionPostNote':
    'Für diese Zahlung tauschen wir deine Dollar in Reais. <LearnMoreLink>Mehr erfahren</LearnMoreLink>',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteTitle':
    'Abgebucht von deinem USD-Guthaben',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteText':
    'Für diese Zahlung tauschen wir deine Dollar in Pesos. <LearnMoreLink>Mehr erfahren</LearnMoreLink>',
  'OneFunding.PayAmigo.WithdrawalConfirmationDisclaimer':
    'PayAmigo führt diese Zahlung aus. Mit der Bestätigung akzeptierst du die <TermsLink>Geschäftsbedingungen</TermsLink> von PayAmigo.',
  'OneFunding.PayAmigo.Disclaimer':
    'PayAmigo wickelt diese Zahlungen ab. Wenn du fortfährst, akzeptierst du die <TermsLink>Geschäftsbedingungen</TermsLink> von PayAmigo.',
  'OneFunding.FxInstructions.Title': 'So funktioniert es',
  'OneFunding.FxInstructions.Deposit.ConversionTitle': 'In {{asset}} zahlen, {{base}} bekommen',
  'OneFunding.FxInstructions.Deposit.ConversionText':
    'Du siehst den Wechselkurs, bevor du zahlst, und er gilt, bis du gezahlt hast.',
  'OneFunding.FxInstructions.Withdrawal.ConversionTitle': 'Von {{base}} in {{asset}}',
  'OneFunding.FxInstructions.Withdrawal.ConversionText':
    'Du siehst den Wechselkurs und die Summe, bevor du bestätigst.',
  'OneFunding.FxInstructions.OwnNameTitle': 'Nimm ein Konto auf deinen eigenen Namen',
  'OneFunding.FxInstructions.OwnNameText':
    'Zahlungen von anderen oder an andere werden zurückgesendet.',
  'OneFunding.FxInstructions.TimeText': 'So lange dauert es meist.',
  'OneFunding.FxInstructions.Deposit.NoFeeTitle': 'Keine Gebühr',
  'OneFunding.FxInstructions.Deposit.NoFeeText': 'Alles, was du sendest, wird getauscht.',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopTitle': 'Keine zusätzliche Gebühr',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopText': 'Der Kurs enthält eine Marge von {{margin}}.',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeTitle': 'Deine erste Einzahlung ist kostenlos',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeText': 'Danach kostet jede {{fee}}.',
  'OneFunding.FxInstructions.Deposit.FeeTitle': 'Gebühr von {{fee}}',
  'OneFunding.FxInstructions.Deposit.FeeText': 'Sie wird von dem abgezogen, was du sendest.',
  'OneFunding.FxInstructions.Withdrawal.FeeTitle': 'Gebühr von {{fee}}',
  'OneFunding.FxInstructions.Withdrawal.FeeText':
    'Sie wird von dem Betrag abgezogen, den du eingibst.',
  'OneFunding.StablecoinConversion.AmountInput.DepositTrigger': 'Du bekommst {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositTitle':
    'Gutschrift in {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositDescription':
    'Wir tauschen {{fiatAssetName}} ({{fiatAssetCode}}) in {{stablecoinAssetName}} ({{stablecoinAssetCode}}), sobald das Geld da ist.',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTrigger':
    'Abgebucht von {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTitle':
    'Abgebucht von {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalDescription':
    'Wir tauschen {{stablecoinAssetName}} ({{stablecoinAssetCode}}) in {{fiatAssetName}} ({{fiatAssetCode}}), bevor wir auszahlen.',
  'OneFunding.FxBalance.Title': 'Zum Auszahlen verfügbar',
  'OneFunding.FxBalance.Balance': '{{asset}}-Guthaben',
  'OneFunding.FxBalance.Available': 'Jetzt verfügbar',
  'OneFunding.FxBalance.Worth': 'Zum aktuellen Kurs',
  'OneFunding.NotSupported.Title': 'Hier nicht verfügbar',
  'OneFunding.NotSupported.Description':
    'Dieser Zahlungsweg ist für dein Konto gerade nicht verfügbar.',
  'OneFunding.NotSupported.ChooseAnother': 'Etwas anderes wählen',
  'OneFunding.Ideal.NotAsked':
    'Deine Sicherheitseinstellungen konnten nicht geprüft werden. Versuche es noch einmal.',
  'OneFunding.Ideal.waiting.Title': 'Gib die Zahlung bei deiner Bank frei',
  'OneFunding.Ideal.waiting.Text':
    'Deine Bank öffnet sich in einem eigenen Fenster. Komm hierher zurück, wenn du fertig bist.',
  'OneFunding.Ideal.checking.Title': 'Deine Einzahlung wird abgeschlossen',
  'OneFunding.Ideal.checking.Text': 'Das dauert nur einen Moment.',
  'OneFunding.Ideal.left.Title': 'Zahlung nicht freigegeben',
  'OneFunding.Ideal.left.Text':
    'Falls du die Zahlung bei deiner Bank freigegeben hast, erscheint sie noch in deinem Verlauf.',
  'OneFunding.Ideal.refused.Title': 'Deine Bank hat die Zahlung nicht freigegeben',
  'OneFunding.Ideal.refused.Text': 'Versuche es noch einmal oder wähle eine andere Methode.',
  'OneFunding.Ideal.unavailable.Title': 'iDEAL ist hier nicht verfügbar',
  'OneFunding.Ideal.unavailable.Text':
    'Diese Version der App kann es nicht öffnen. Es wurde nichts bezahlt: Wähle eine andere Methode.',
  'OneFunding.Ideal.code.Title': 'Dieser Code wurde nicht angenommen',
  'OneFunding.Ideal.code.Text': 'Es wurde nichts bezahlt. Versuche es mit einem neuen Code.',
  'OneFunding.Interac.Next':
    'Danach gibst du unsere Anfrage über diesen Betrag bei deiner Bank frei.',
  'OneFunding.Interac.NotOpened':
    'Interac konnte nicht geöffnet werden. Erlaube Pop-ups und versuche es noch einmal.',
  'OneFunding.Interac.waiting.Title': 'Gib die Anfrage bei deiner Bank frei',
  'OneFunding.Interac.waiting.Text':
    'Deine Einzahlung kommt an, sobald du sie freigegeben hast. Sonst läuft die Anfrage ab, und es wird nichts abgebucht.',
  'OneFunding.Interac.waiting.Button': 'Weiter mit Interac',
  'OneFunding.Interac.failed.Title': 'Die Anfrage wurde nicht freigegeben',
  'OneFunding.Interac.failed.Text':
    'Sie wurde abgelehnt oder ist abgelaufen. Von deinem Bankkonto ist nichts abgegangen.',
  'OneFunding.Interac.failed.Button': 'Fertig',
  'OneFunding.Ivy.ConfirmDisclaimer':
    'Ivy bringt dich zu deiner Bank, um diese Überweisung freizugeben. Nimm ein Konto auf deinen eigenen Namen.',
  'OneFunding.Ivy.blocked':
    'Deine Bank konnte nicht geöffnet werden. Erlaube Pop-ups und versuche es noch einmal.',
  'OneFunding.Ivy.left':
    'Du hast die Überweisung nicht freigegeben. Falls doch, erscheint sie noch in deinem Verlauf.',
  'OneFunding.Ivy.refused':
    'Deine Bank hat die Überweisung nicht freigegeben. Versuche es noch einmal oder wähle eine andere Methode.',
  'Limits.Title': 'Einzahlungslimits',
  'Limits.Intro': 'Limits sind fortlaufend: Jede Einzahlung zählt, bis ihr Zeitraum vorbei ist.',
  'Limits.None': 'Für diese Einzahlungen gibt es kein Limit.',
  'Limits.LoadFailed': 'Deine Limits konnten nicht geladen werden.',
  'Limits.TryAgain': 'Erneut versuchen',
  'Limits.Left': 'Noch {{amount}}',
  'Limits.LimitLabels.Transaction': '{{amount}} pro Einzahlung',
  'Limits.LimitLabels.Daily': '{{amount}} pro Tag',
  'Limits.LimitLabels.Weekly': '{{amount}} pro Woche',
  'Limits.LimitLabels.Monthly': '{{amount}} pro Monat',
  'Limits.LimitLabels.Lifetime': '{{amount}} insgesamt',
  'Limits.Rails.cashDeposit': 'Alle Geldeinzahlungen',
  'Limits.Rails.easyBankTransfer': 'Einfache Überweisung',
  'Limits.Rails.fps': 'Faster Payments',
  'Limits.Rails.sepa': 'SEPA',
  'Limits.Rails.wireDeposit': 'Wire-Überweisung',
  'OneFunding.MoneyGram.Instructions.Title': 'Bargeldabholung',
  'OneFunding.MoneyGram.Instructions.Send.Title': 'Sende das Bargeld an dich selbst',
  'OneFunding.MoneyGram.Instructions.Send.Text':
    'Du siehst, was es kostet und was du abholst, bevor du bestätigst.',
  'OneFunding.MoneyGram.Instructions.Reference.Title': 'Bewahre deine Referenznummer auf',
  'OneFunding.MoneyGram.Instructions.Reference.Text':
    'Du bekommst sie, sobald du bestätigt hast. Sie steht auch in deinem Verlauf. Zeig sie nur am Schalter.',
  'OneFunding.MoneyGram.Instructions.Collect.Title': 'Hol es an einem MoneyGram-Standort ab',
  'OneFunding.MoneyGram.Instructions.Collect.Text':
    'Bring die Nummer und einen amtlichen Ausweis auf deinen Namen mit. Niemand sonst kann es für dich abholen.',
  'OneFunding.MoneyGram.Instructions.Continue': 'Weiter',
  'OneFunding.MoneyGram.Confirmation.Title': 'Abholung prüfen',
  'OneFunding.MoneyGram.Confirmation.ReadyIn': 'Zur Abholung bereit',
  'OneFunding.MoneyGram.Confirmation.Fee': 'Gebühr',
  'OneFunding.MoneyGram.Confirmation.Rate': 'Wechselkurs',
  'OneFunding.MoneyGram.Confirmation.Collect': 'Du holst ab',
  'OneFunding.MoneyGram.Confirmation.Total': 'Geht von deinem Guthaben ab',
  'OneFunding.MoneyGram.Confirmation.ValidUntil': 'Angebot gilt bis',
  'OneFunding.MoneyGram.Confirmation.Renewed':
    'Dein Angebot war abgelaufen, deshalb wurde nichts gesendet. Das sind die neuen Beträge.',
  'OneFunding.MoneyGram.Confirmation.NotLoaded': 'Wir haben von MoneyGram kein Angebot bekommen.',
  'OneFunding.MoneyGram.Confirmation.Continue': 'Weiter',
  'OneFunding.MoneyGram.Disclosures.Title': 'Bevor du sendest',
  'OneFunding.MoneyGram.Disclosures.Intro':
    'MoneyGram führt diese Überweisung aus. Du sendest {{total}} und holst {{amount}} in bar ab. Am Ort der Abholung können Steuern anfallen.',
  'OneFunding.MoneyGram.Disclosures.Cancel':
    'Du kannst auf dem Beleg innerhalb von 30 Minuten stornieren und bekommst alles zurück, außer das Bargeld wurde schon abgeholt.',
  'OneFunding.MoneyGram.Disclosures.Unclaimed':
    'Bargeld, das nicht innerhalb von 45 Tagen abgeholt wird, schreiben wir deinem Guthaben wieder gut.',
  'OneFunding.MoneyGram.Disclosures.Errors':
    'Wenn mit der Überweisung etwas nicht stimmt, melde es uns innerhalb von 180 Tagen. Wir prüfen es dann.',
  'OneFunding.MoneyGram.Disclosures.Sharing':
    'Wir geben deinen Namen, deine Adresse und dein Geburtsdatum an MoneyGram weiter, damit am Schalter geprüft werden kann, wer du bist.',
  'OneFunding.MoneyGram.Disclosures.Agree': 'Ich stimme zu',
  'OneFunding.MoneyGram.FraudWarning.Title': 'Vorsicht vor Betrug',
  'OneFunding.MoneyGram.FraudWarning.USIntro':
    'Abgeholtes Bargeld kann nicht zurückgeholt werden, egal wer es abgeholt hat.',
  'OneFunding.MoneyGram.FraudWarning.NeverTransferToStranger':
    'Sende nie Geld an jemanden, den du nicht persönlich getroffen hast.',
  'OneFunding.MoneyGram.FraudWarning.NeverSendMoneyInFollowing':
    'Sende in diesen Situationen nie Geld:',
  'OneFunding.MoneyGram.FraudWarning.Situation1':
    'um einen Preis, einen Lotteriegewinn oder ein Erbe zu bekommen',
  'OneFunding.MoneyGram.FraudWarning.Situation2':
    'um einen Kredit oder eine Kreditkarte zu bekommen',
  'OneFunding.MoneyGram.FraudWarning.Situation3':
    'weil angeblich Verwandte in Schwierigkeiten sind',
  'OneFunding.MoneyGram.FraudWarning.Situation4': 'für etwas, das du nur online gesehen hast',
  'OneFunding.MoneyGram.FraudWarning.Situation3US':
    'weil dir am Telefon gesagt wird, du schuldest Steuern, ein Bußgeld oder eine Kaution',
  'OneFunding.MoneyGram.FraudWarning.Situation4US':
    'weil angeblich Verwandte in Not sind und du sie nicht selbst erreicht hast',
  'OneFunding.MoneyGram.FraudWarning.Situation5US':
    'für eine Mietwohnung, ein Haustier, ein Fahrzeug oder eine Stelle, die du nur online gesehen hast',
  'OneFunding.MoneyGram.FraudWarning.NeverSendWithoutChecking':
    'Nenne niemandem deine Referenznummer, ohne zu prüfen, wer es ist.',
  'OneFunding.MoneyGram.FraudWarning.TooGoodToBeTrue':
    'Klingt ein Angebot zu schön, um wahr zu sein, dann ist es auch nicht wahr.',
  'OneFunding.MoneyGram.FraudWarning.Summary':
    'Du sendest {{total}} und holst {{amount}} in bar ab.',
  'OneFunding.MoneyGram.FraudWarning.Confirm': 'Bestätigen und senden',
  'OneFunding.PayPal.Connect.Title': 'PayPal-Konto verbinden',
  'OneFunding.PayPal.Connect.Text':
    'Du gibst es einmal bei PayPal frei. Danach reicht für deine Einzahlungen ein Tippen.',
  'OneFunding.PayPal.Connect.Button': 'PayPal verbinden',
  'OneFunding.PayPal.Connect.left':
    'Du hast PayPal vorzeitig geschlossen. Es wurde kein Konto verbunden.',
  'OneFunding.PayPal.Connect.failed':
    'PayPal hat dein Konto nicht verbunden. Versuche es noch einmal oder wähle eine andere Methode.',
  'OneFunding.PayPal.Connect.unavailable':
    'PayPal ist in dieser Version der App nicht verfügbar. Wähle eine andere Methode.',
  'OneFunding.PayPal.Connect.limit': 'Du kannst gerade kein weiteres PayPal-Konto verbinden.',
  'OneFunding.PayPal.Hold':
    'Mit dieser Einzahlung kannst du sofort handeln. Auszahlen lassen kannst du dir ihren Wert erst nach {{days}} Tagen.',
  'OneFunding.PayPal.NotReached':
    'PayPal ist nicht erreichbar. Es wurde nichts bezahlt: Versuche es noch einmal.',
  'OneFunding.PayPal.Accounts.Title': 'PayPal-Konten',
  'OneFunding.PayPal.Accounts.Empty': 'Es ist kein PayPal-Konto verbunden.',
  'OneFunding.PayPal.Accounts.Choose': 'PayPal-Konto wählen',
  'OneFunding.PayPal.Accounts.From': 'Von PayPal',
  'OneFunding.PayPal.Accounts.Add': 'Konto verbinden',
  'OneFunding.PayPal.Remove.Button': 'Entfernen',
  'OneFunding.PayPal.Remove.Title': 'Dieses PayPal-Konto entfernen?',
  'OneFunding.PayPal.Remove.Text': 'Um wieder von {{name}} einzuzahlen, musst du es neu verbinden.',
  'OneFunding.PayPal.Remove.Done': 'PayPal-Konto entfernt',
  'OneFunding.PayPal.Remove.Failed':
    'Das Konto konnte nicht entfernt werden. Versuche es noch einmal.',
  'OneFunding.PlaidEU.Banks.Title': 'Wähle deine Bank',
  'OneFunding.PlaidEU.Banks.Search': 'Banken suchen',
  'OneFunding.PlaidEU.Banks.UsedBefore': 'Schon genutzt',
  'OneFunding.PlaidEU.Banks.Empty': 'Diese Bank finden wir nicht',
  'OneFunding.PlaidEU.Banks.NotLoaded': 'Die Banken konnten nicht geladen werden.',
  'OneFunding.PlaidEU.Consent':
    'Danach bringt dich Plaid zu deiner Bank, um diese Zahlung freizugeben.',
  'OneFunding.PlaidEU.NotApproved':
    'Diese Zahlung wurde nicht freigegeben, deshalb ist von deinem Bankkonto nichts abgegangen. Versuche es noch einmal oder wähle eine andere Bank.',
  'OneFunding.PlaidEU.Unavailable':
    'Plaid ist in dieser Version der App nicht verfügbar. Wähle eine andere Methode.',
  'OneFunding.PlaidUS.Connect.new.Title': 'Verknüpfe dein Bankkonto',
  'OneFunding.PlaidUS.Connect.new.Text':
    'Melde dich mit Plaid bei deiner Bank an. Wir sehen dein Passwort nie und bewegen Geld nur in deinem Auftrag.',
  'OneFunding.PlaidUS.Connect.renewal.Title': '{{bank}} neu verbinden',
  'OneFunding.PlaidUS.Connect.renewal.Text':
    'Melde dich noch einmal bei deiner Bank an, um dieses Konto weiter zu nutzen.',
  'OneFunding.PlaidUS.Connect.full.Title': 'Du kannst keine weitere Bank verknüpfen',
  'OneFunding.PlaidUS.Connect.full.Text':
    'Entferne eine deiner verknüpften Banken, um Platz für eine neue zu schaffen.',
  'OneFunding.PlaidUS.Connect.Button': 'Weiter mit Plaid',
  'OneFunding.PlaidUS.Connect.Unavailable':
    'Plaid ist in dieser Version der App nicht verfügbar. Wähle eine andere Methode.',
  'OneFunding.PlaidUS.Accounts.Title': 'Verknüpfte Konten',
  'OneFunding.PlaidUS.Accounts.Empty': 'Keine verknüpften Konten',
  'OneFunding.PlaidUS.Accounts.Add': 'Weitere Bank verknüpfen',
  'OneFunding.PlaidUS.Accounts.Reconnect': 'Neu verbinden',
  'OneFunding.PlaidUS.Accounts.Remove': 'Entfernen',
  'OneFunding.PlaidUS.Accounts.NotYours': 'Nicht auf deinen Namen',
  'OneFunding.PlaidUS.Accounts.LinkLapsed': 'Verknüpfung abgelaufen',
  'OneFunding.PlaidUS.Accounts.NotInstant': 'Keine Sofortauszahlungen',
  'OneFunding.PlaidUS.Remove.Title': 'Dieses Konto entfernen?',
  'OneFunding.PlaidUS.Remove.Account': 'Dieses Konto',
  'OneFunding.PlaidUS.Remove.Text':
    '{{account}} bei {{bank}} wird nicht mehr für Einzahlungen oder Orders genutzt, auch nicht für Sparpläne.',
  'OneFunding.PlaidUS.Remove.Failed':
    'Dieses Konto konnte nicht entfernt werden. Versuche es noch einmal.',
  'OneFunding.PlaidUS.NameMismatch.Title': 'Dieses Konto läuft nicht auf deinen Namen',
  'OneFunding.PlaidUS.NameMismatch.Text':
    'Der Name auf deinem Bankkonto muss mit deinem Namen bei uns übereinstimmen.',
  'OneFunding.PlaidUS.NameMismatch.Choose': 'Anderes Konto wählen',
  'OneFunding.PlaidUS.Hold':
    'Ich verstehe, dass ich mit diesem Geld jetzt handeln, es mir aber erst nach {{days}} Tagen auszahlen lassen kann.',
  'OneFunding.PlaidUS.AutoConvert': 'Wir tauschen es in {{asset}}, sobald es ankommt.',
  'OneFunding.PlaidUS.Authorization':
    'Mit der Bestätigung erlaubst du {{entity}}, diesen Betrag einmal von deinem Bankkonto abzubuchen.',
  'Common.General.Clear': 'Leeren',
  'Common.General.Deposit': 'Einzahlen',
  'OneFunding.AssetSelection.Title.deposit': 'Einzahlen',
  'OneFunding.AssetSelection.Title.withdraw': 'Auszahlen',
  'OneFunding.AssetSelection.Search': 'Assets suchen',
  'OneFunding.AssetSelection.Kind.allAssets': 'Alle',
  'OneFunding.AssetSelection.Kind.cryptoAssets': 'Krypto',
  'OneFunding.AssetSelection.Kind.fiatAssets': 'Währungen',
  'OneFunding.AssetSelection.Kind.tokenizedAssets': 'Aktien',
  'OneFunding.AssetSelection.NoAssetsSearchResults': 'Keine Assets gefunden',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawal': 'Noch nichts zum Auszahlen',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawalInstructions':
    'Was du einzahlst oder kaufst, kannst du dir hier auszahlen lassen.',
  'OneFunding.NetworkSelection.Title': 'Netzwerk wählen',
  'OneFunding.NetworkSelection.Hint.deposit':
    'Wähle das Netzwerk, über das du {{asset}} sendest. Coins über ein anderes Netzwerk können verloren gehen.',
  'OneFunding.NetworkSelection.Hint.withdraw':
    'Wähle ein Netzwerk, das die empfangende Wallet unterstützt. {{asset}} über ein anderes kann verloren gehen.',
  'OneFunding.NetworkSelection.Delays': 'Verzögerungen',
  'OneFunding.MethodSelection.Title': 'Methode wählen',
  'OneFunding.MethodSelection.Limits': 'Limits ansehen',
  'OneFunding.AutoEarnDisclaimer.Title': '{{asset}} bringt dir Erträge',
  'OneFunding.AutoEarnDisclaimer.Text':
    'Auto Earn ist an, deshalb bringt deine Einzahlung automatisch Erträge. Du kannst trotzdem jederzeit damit handeln oder sie dir auszahlen lassen.',
  'OneFunding.AutoEarnDisclaimer.Continue': 'Weiter',
  'Common.General.Date': 'Datum',
  'Common.General.ViewRequest': 'Anforderung ansehen',
  'Common.General.ViewTransaction': 'Beleg ansehen',
  'Common.General.ViewTransactions': 'Verlauf ansehen',
  'Common.MethodNamesAndDescription.MoneyGramCashPickup': 'MoneyGram-Bargeldabholung',
  'InfoItems.WithdrawalConfirmation.ReadyForPickup': 'Zur Abholung bereit',
  'OneFunding.MoneyGram.Success.FindLocations': 'Standort finden',
  'OneFunding.MoneyGram.Success.Reference': 'Referenznummer',
  'OneFunding.MoneyGram.Success.Receipt': 'Beleg ansehen oder stornieren',
  'OneFunding.MoneyGram.Success.Bring':
    'Zeig diese Nummer und einen amtlichen Ausweis auf deinen Namen an einem beliebigen MoneyGram-Standort.',
  'OneFunding.Success.BuyBitcoin': 'Bitcoin kaufen',
  'OneFunding.Success.BuyNow': 'Jetzt kaufen',
  'OneFunding.Success.Convert': 'Tauschen',
  'OneFunding.Success.ExploreAllFeatures': 'Alle Funktionen entdecken',
  'OneFunding.Success.ExploreMarkets': 'Märkte entdecken',
  'OneFunding.Success.arrived.Title': 'Einzahlung erhalten',
  'OneFunding.Success.arrived.Text': '{{amount}} sind in deinem Portfolio.',
  'OneFunding.Success.deposit.Title': 'Einzahlung unterwegs',
  'OneFunding.Success.deposit.Text': 'Wir sagen dir Bescheid, wenn {{amount}} da sind.',
  'OneFunding.Success.failed.Title': 'Deine Einzahlung ist fehlgeschlagen',
  'OneFunding.Success.failed.Text':
    '{{amount}} wurden deinem Guthaben nicht gutgeschrieben. Warum, steht auf dem Beleg.',
  'OneFunding.Success.withdraw.Title': 'Auszahlung unterwegs',
  'OneFunding.Success.withdraw.Text': '{{amount}} wurden von deinem Portfolio abgebucht.',
  'OneFunding.Success.cashPickup.Title': 'Dein Bargeld ist unterwegs',
  'OneFunding.Success.cashPickup.Text': 'Du kannst {{amount}} abholen.',
  'OneFunding.Success.approval.Title': 'Zur Freigabe gesendet',
  'OneFunding.Success.approval.Text':
    '{{amount}} werden gesendet, sobald dein Antrag freigegeben ist.',
  'OneFunding.FundingTransactionError.Title.deposit': 'Einzahlen',
  'OneFunding.FundingTransactionError.Title.withdraw': 'Auszahlen',
  'OneFunding.FundingTransactionError.TryAgain': 'Erneut versuchen',
  'OneFunding.FundingTransactionError.ChooseAnother.deposit': 'Andere Zahlungsart wählen',
  'OneFunding.FundingTransactionError.ChooseAnother.withdraw': 'Anderes Ziel wählen',
  'OneFunding.FundingTransactionError.ContactSupport': 'Support kontaktieren',
  'OneFunding.FundingTransactionError.Reference': 'Referenz für den Support: {{traceId}}',
  'OneFunding.FundingTransactionError.Unknown.Title': 'Etwas ist schiefgelaufen',
  'OneFunding.FundingTransactionError.Unknown.Message':
    'Dieser Schritt konnte nicht abgeschlossen werden. Prüfe deine Verbindung und versuche es noch einmal.',
  'OneFunding.FundingTransactionError.Start.Title': 'Es konnte nicht alles geladen werden',
  'OneFunding.FundingTransactionError.Start.Message':
    'Sobald alles geladen ist, geht es automatisch weiter. Du kannst es auch gleich noch einmal versuchen.',
  'OneFunding.FundingTransactionError.Card.Title': 'Deine Kartenzahlung ist fehlgeschlagen',
  'OneFunding.FundingTransactionError.Card.Message':
    'Versuche es noch einmal oder wähle eine andere Methode.',
  'OneFunding.FundingTransactionError.Refused.deposit':
    'Diese Einzahlung konnte nicht gestartet werden',
  'OneFunding.FundingTransactionError.Refused.withdraw': 'Diese Auszahlung ist fehlgeschlagen',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Generic':
    'Versuche es noch einmal oder wähle eine andere Zahlungsart. Passiert es wieder, hilft dir der Support.',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Gone':
    'Diese Zahlungsart wurde entfernt oder ist nicht mehr verfügbar. Wähle eine andere.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.Generic':
    'Versuche es noch einmal oder kontaktiere den Support, wenn es wieder passiert.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.InsufficientFunds':
    'Dein verfügbares Guthaben deckt diesen Betrag und die Gebühr nicht.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.TooManyRequests':
    'Du hast es zu oft versucht. Warte einen Moment und versuche es dann noch einmal.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownBankAccount':
    'Dieses Konto ist nicht mehr verknüpft. Wähle ein anderes.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownWithdrawalAddress':
    'Diese Adresse ist nicht mehr gespeichert. Wähle eine andere.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.VerificationRequired':
    'Verifiziere vor der Auszahlung deine Identität.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UserLocked':
    'Auszahlungen sind für dein Konto pausiert. Der Support kann dir mehr sagen.',
  'OneFunding.TravelRule.Common.OwnershipVerification': 'Adresse verifizieren',
  'OneFunding.TravelRule.Common.Continue': 'Weiter',
  'OneFunding.TravelRule.Common.Done': 'Fertig',
  'OneFunding.TravelRule.Common.Failed': 'Das hat nicht funktioniert. Versuche es noch einmal.',
  'OneFunding.TravelRule.Common.NotAccepted':
    'Das konnten wir nicht annehmen. Versuche es auf einem anderen Weg.',
  'OneFunding.TravelRule.Common.LoadFailed': 'Diese Verifizierung konnte nicht geladen werden.',
  'OneFunding.TravelRule.AddressType.Title_withdraw': 'Wohin geht die Auszahlung?',
  'OneFunding.TravelRule.AddressType.Title_deposit': 'Woher kam die Einzahlung?',
  'OneFunding.TravelRule.AddressType.private': 'Meine eigene Wallet',
  'OneFunding.TravelRule.AddressType.privateText':
    'Ich habe ihre Schlüssel, in einer App oder auf einem Gerät.',
  'OneFunding.TravelRule.AddressType.hosted': 'Ein anderer Anbieter',
  'OneFunding.TravelRule.AddressType.hostedText': 'Ein Konto bei einer Börse oder einem Verwahrer.',
  'OneFunding.TravelRule.Regulations.Link': 'Warum fragen wir das?',
  'OneFunding.TravelRule.Regulations.Title': 'Die Travel Rule',
  'OneFunding.TravelRule.Regulations.Text':
    'Das Gesetz verlangt, dass wir bei größeren Krypto-Transaktionen wissen, wer am anderen Ende ist, so wie Banken bei Zahlungen. Du verifizierst jede Adresse einmal, und wir fragen nie nach ihren Schlüsseln oder ihrer Wiederherstellungsphrase.',
  'OneFunding.TravelRule.Method.Title': 'Weise nach, dass sie dir gehört',
  'OneFunding.TravelRule.Method.None': 'Diese Adresse kann in der App nicht verifiziert werden.',
  'OneFunding.TravelRule.Method.selfAttestation': 'Erklärung abgeben',
  'OneFunding.TravelRule.Method.selfAttestationText':
    'Am schnellsten: Bestätige, dass sie dir gehört.',
  'OneFunding.TravelRule.Method.satoshiTest': 'Testeinzahlung senden',
  'OneFunding.TravelRule.Method.satoshiTestText':
    'Ein kleiner Betrag, der dir gutgeschrieben wird.',
  'OneFunding.TravelRule.Method.digitalSignature': 'Nachricht signieren',
  'OneFunding.TravelRule.Method.digitalSignatureText': 'Mit deiner Wallet. Das kostet nichts.',
  'OneFunding.TravelRule.SelfAttestation.Title': 'Deine Erklärung',
  'OneFunding.TravelRule.SelfAttestation.private':
    'Diese Wallet gehört mir, und nur ich habe die Kontrolle darüber.',
  'OneFunding.TravelRule.SelfAttestation.hosted':
    'Diese Adresse gehört zu einem Konto bei einem anderen Anbieter.',
  'OneFunding.TravelRule.SelfAttestation.Confirm': 'Bestätigen',
  'OneFunding.TravelRule.SatoshiTest.Step1Title': 'Nutze genau diese Wallet',
  'OneFunding.TravelRule.SatoshiTest.Step1Text': 'Die Einzahlung muss von {{address}} kommen.',
  'OneFunding.TravelRule.SatoshiTest.Step2Title': 'Sende den genauen Betrag',
  'OneFunding.TravelRule.SatoshiTest.Step2Text':
    'Wir nennen dir einen kleinen Betrag in {{asset}}. Sende ihn über {{network}}, die Netzwerkgebühr kommt dazu.',
  'OneFunding.TravelRule.SatoshiTest.Step3Title': 'Sende ihn rechtzeitig',
  'OneFunding.TravelRule.SatoshiTest.Step3Text':
    'Sobald er ankommt, ist die Wallet verifiziert, und der Betrag wird dir gutgeschrieben.',
  'OneFunding.TravelRule.SatoshiTest.Start': 'Test starten',
  'OneFunding.TravelRule.SatoshiTest.Send': 'Sende genau {{amount}}',
  'OneFunding.TravelRule.SatoshiTest.SendSome': 'Sende einen kleinen Betrag in {{asset}}',
  'OneFunding.TravelRule.SatoshiTest.Amount': 'Betrag',
  'OneFunding.TravelRule.SatoshiTest.Network': 'Netzwerk',
  'OneFunding.TravelRule.SatoshiTest.To': 'Senden an',
  'OneFunding.TravelRule.SatoshiTest.From': 'Senden von',
  'OneFunding.TravelRule.SatoshiTest.Memo': 'Memo oder Tag (erforderlich)',
  'OneFunding.TravelRule.SatoshiTest.TimeLeft': 'Verbleibende Zeit',
  'OneFunding.TravelRule.SatoshiTest.HowItWorks': 'So funktioniert es',
  'OneFunding.TravelRule.SatoshiTest.Sent': 'Betrag gesendet',
  'OneFunding.TravelRule.SatoshiTest.ConfirmTitle': 'Hast du {{amount}} gesendet?',
  'OneFunding.TravelRule.SatoshiTest.ConfirmText':
    'Ein anderer Betrag oder einer aus einer anderen Wallet kann diese Adresse nicht verifizieren.',
  'OneFunding.TravelRule.SatoshiTest.Yes': 'Ja, gesendet',
  'OneFunding.TravelRule.SatoshiTest.NotYet': 'Noch nicht',
  'OneFunding.TravelRule.SatoshiTest.PendingTitle': 'Wir warten auf deine Einzahlung',
  'OneFunding.TravelRule.SatoshiTest.PendingText':
    'Das Netzwerk braucht vielleicht eine Weile, um sie zu bestätigen. Du kannst das schließen und später zurückkommen.',
  'OneFunding.TravelRule.SatoshiTest.ShowDetails': 'Angaben noch einmal zeigen',
  'OneFunding.TravelRule.SatoshiTest.Expired':
    'Die Zeit für den Test ist abgelaufen. Du kannst einen neuen starten.',
  'OneFunding.TravelRule.Signature.Refused': 'Diese Signatur passt nicht zur Adresse.',
  'OneFunding.TravelRule.Signature.Step1Title': 'Kopiere die Nachricht',
  'OneFunding.TravelRule.Signature.Step1Text': 'Sie gilt für dein Konto und diese Adresse.',
  'OneFunding.TravelRule.Signature.Step2Title': 'Signiere sie in deiner Wallet',
  'OneFunding.TravelRule.Signature.Step2Text':
    'Suche nach „Sign message“ oder „Nachricht signieren“. Beim Signieren wird kein Geld bewegt und kein Schlüssel gezeigt.',
  'OneFunding.TravelRule.Signature.Step3Title': 'Füge die Signatur ein',
  'OneFunding.TravelRule.Signature.Step3Text': 'Oder verbinde deine Wallet auf unserer Website.',
  'OneFunding.TravelRule.Signature.Message': 'Nachricht',
  'OneFunding.TravelRule.Signature.Signature': 'Signatur',
  'OneFunding.TravelRule.Signature.Paste': 'Einfügen',
  'OneFunding.TravelRule.Signature.Verify': 'Verifizieren',
  'OneFunding.TravelRule.Signature.OnTheWeb': 'Im Web abschließen',
  'OneFunding.TravelRule.Verified.Title': 'Adresse verifiziert',
  'OneFunding.TravelRule.Verified.Text_withdraw': 'Du musst sie nicht noch einmal verifizieren.',
  'OneFunding.TravelRule.Verified.Text_deposit': 'Deine Einzahlung wird nicht mehr zurückgehalten.',
  'OneFunding.WalletPay.NotAsked':
    'Deine Wallet ist nicht erreichbar. Es wurde nichts bezahlt: Versuche es noch einmal oder wähle eine andere Methode.',
  'OneFunding.Withdrawal.To': 'An',
  'OneFunding.Withdrawal.ToNamed': 'An {{name}}',
  'OneFunding.Withdrawal.memo': 'Memo',
  'OneFunding.Withdrawal.tag': 'Destination Tag',
  'OneFunding.Withdrawal.Irreversible':
    'Eine Krypto-Auszahlung lässt sich nicht rückgängig machen, sobald sie gesendet ist.',
  'OneFunding.Withdrawal.NotLoaded':
    'Der Empfänger konnte nicht geladen werden. Es wurde nichts gesendet.',
  'OneFunding.Withdrawal.Problem.feeChanged':
    'Die Gebühr hat sich geändert, deshalb wurde nichts gesendet. Prüfe die neue Summe und bestätige noch einmal.',
  'OneFunding.Withdrawal.Problem.outOfBounds':
    'Mit der Gebühr liegt dieser Betrag außerhalb dessen, was jetzt auszahlbar ist. Geh zurück, um ihn zu ändern.',
  'OneFunding.Withdrawal.Problem.addressNotApproved':
    'Diese Adresse ist noch nicht freigegeben. Öffne den Link in der E-Mail, die wir dir gesendet haben.',
  'OneFunding.Withdrawal.Problem.addressNotVerified':
    'Für diesen Betrag muss die Adresse zuerst verifiziert werden. Geh dafür zurück.',
  'OneFunding.Withdrawal.Problem.quoteExpired':
    'Das Angebot ist abgelaufen, deshalb wurde nichts gesendet. Geh zurück, um die neuen Beträge zu sehen.',
  'OneFunding.Withdrawal.Problem.requestExpired':
    'Diese Lightning-Anforderung ist abgelaufen. Bitte den Empfänger um eine neue.',
  'OneFunding.Withdrawal.Problem.requestPaid': 'Diese Lightning-Anforderung ist schon bezahlt.',
  'OneFunding.Withdrawal.Problem.rateExpired':
    'Der Wechselkurs ist abgelaufen, deshalb wurde nichts gesendet. Prüfe die neue Summe und bestätige noch einmal.',
  'OneFunding.Withdrawal.Problem.accountRestricted':
    'Dein Konto ist eingeschränkt, deshalb wurde nichts gesendet. Sprich mit dem Support, bevor du es noch einmal versuchst.',
  'OneFunding.Withdrawal.Problem.notPermitted':
    'Deine Organisation erlaubt dir keine Auszahlungen.',
  'OneFunding.WithdrawalStatus.underWay.Title': 'Deine Auszahlung ist unterwegs',
  'OneFunding.WithdrawalStatus.underWay.Description':
    'Wir senden {{amount}}. Du kannst es in deinem Verlauf verfolgen.',
  'OneFunding.WithdrawalStatus.onHold.Title': 'Deine Auszahlung wird zurückgehalten',
  'OneFunding.WithdrawalStatus.onHold.Description':
    'Wir senden {{amount}}, sobald die Auszahlung freigegeben ist.',
  'OneFunding.WithdrawalStatus.sent.Title': 'Auszahlung gesendet',
  'OneFunding.WithdrawalStatus.sent.Description': 'Wir haben {{amount}} gesendet.',
  'OneFunding.WithdrawalStatus.failed.Title': 'Deine Auszahlung ist fehlgeschlagen',
  'OneFunding.WithdrawalStatus.failed.Description':
    '{{amount}} konnten nicht gesendet werden. Der Betrag wurde dir samt Gebühr wieder gutgeschrieben.',
  'OneFunding.WithdrawalStatus.Done': 'Fertig',
  'OneFunding.WithdrawalStatus.ViewReceipt': 'Beleg ansehen',
  'OneFunding.Fail.SomethingWentWrong':
    'Das hat nicht funktioniert. Prüfe deine Verbindung und versuche es noch einmal.',
  'OneFunding.GainTrust.Title': 'Dieses Gerät verifizieren',
  'OneFunding.StepUpTfa.NotConfiguredTitle': 'Richte zuerst die Zwei-Faktor-Authentifizierung ein',
  'OneFunding.StepUpTfa.NotConfiguredText':
    'Bevor Geld an ein neues Ziel gesendet wird, brauchen wir einen zweiten Faktor.',
  'OneFunding.StepUpTfa.GoToSecuritySettings': 'Zu den Sicherheitseinstellungen',
  'OneFunding.ApprovalRequest.PendingApprovalTitle': 'Wartet auf Freigabe',
  'OneFunding.ApprovalRequest.PendingApprovalDescription':
    'Ein anderes Mitglied deiner Organisation muss diese Adresse freigeben, bevor Auszahlungen an sie möglich sind.',
  'OneFunding.ApprovalRequest.Submit': 'Freigabe anfordern',
  'OneFunding.ApprovalRequest.NotAllowed':
    'Deine Rolle in dieser Organisation erlaubt es nicht, Adressen hinzuzufügen oder zu ändern.',
  'OneFunding.FundingInputForm.EmailConfirmation.ConfirmAddressViaEmail': 'Per E-Mail bestätigen',
  'OneFunding.FundingInputForm.EmailConfirmation.WeHaveSentAnEmailWithLinkExpiringInOneHour':
    '<A>Wir haben einen Link an <EmailWrapper>{{emailAddress}}</EmailWrapper> gesendet.</A><B>Öffne ihn innerhalb einer Stunde, um zu bestätigen, wohin deine Auszahlungen gehen dürfen.</B>',
  'OneFunding.FundingInputForm.EmailConfirmation.Resend': 'E-Mail noch einmal senden',
  'OneFunding.FundingInputForm.EmailConfirmation.Resent': 'Wir haben einen neuen Link gesendet',
  'OneFunding.Addresses.Select_crypto': 'Adresse wählen',
  'OneFunding.Addresses.Select_fiat': 'Konto wählen',
  'OneFunding.Addresses.Add_crypto': 'Adresse hinzufügen',
  'OneFunding.Addresses.Add_fiat': 'Bankkonto hinzufügen',
  'OneFunding.Addresses.Edit_crypto': 'Umbenennen',
  'OneFunding.Addresses.Edit_fiat': 'Ändern',
  'OneFunding.Addresses.EditTitle_crypto': 'Adresse umbenennen',
  'OneFunding.Addresses.EditTitle_fiat': 'Bankkonto ändern',
  'OneFunding.Addresses.Empty_crypto': 'Du hast in diesem Netzwerk noch keine Adresse gespeichert.',
  'OneFunding.Addresses.Empty_fiat': 'Du hast für diese Währung noch kein Bankkonto gespeichert.',
  'OneFunding.Addresses.Name_crypto': 'Name für diese Adresse',
  'OneFunding.Addresses.Name_fiat': 'Name für dieses Konto',
  'OneFunding.Addresses.NameTaken': 'Diesen Namen verwendest du schon',
  'OneFunding.Addresses.TooMany':
    'Zu viele Versuche. Warte ein paar Minuten und versuche es dann noch einmal.',
  'OneFunding.Addresses.LoadFailed': 'Deine gespeicherten Angaben konnten nicht geladen werden.',
  'OneFunding.Addresses.Search': 'Suchen',
  'OneFunding.Addresses.NoMatch': 'Nichts passt zu „{{query}}“.',
  'OneFunding.Addresses.Waiting': 'Noch nicht nutzbar',
  'OneFunding.Addresses.NeedsEmail': 'Per E-Mail bestätigen',
  'OneFunding.Addresses.NeedsApproval': 'Wartet auf Freigabe',
  'OneFunding.Addresses.Save': 'Speichern',
  'OneFunding.Addresses.Saving': 'Deine Adresse wird gespeichert',
  'OneFunding.Addresses.Continue': 'Weiter',
  'OneFunding.Addresses.Paste': 'Einfügen',
  'OneFunding.Addresses.Scan': 'QR-Code scannen',
  'OneFunding.Addresses.EditField': '{{label}} ändern',
  'OneFunding.Addresses.CountryCode': 'Ländercode',
  'OneFunding.Addresses.WrongNetwork': 'Das ist keine Adresse im Netzwerk {{network}}',
  'OneFunding.Addresses.OnlyThisNetwork':
    'Die Wallet muss {{asset}} über {{network}} annehmen. Was über ein anderes Netzwerk gesendet wird, kann verloren gehen.',
  'OneFunding.Addresses.MemoForExchanges':
    '{{label}}: Gib das an, wenn du es vom Empfänger bekommen hast, wie bei Börsen üblich. Sonst kann das Geld verloren gehen.',
  'OneFunding.Addresses.OwnAccountOnly': 'Das Konto muss auf deinen eigenen Namen laufen.',
  'OneFunding.Addresses.Step_1': 'Wem gehört das Konto?',
  'OneFunding.Addresses.Step_2': 'Gib die Kontodaten ein',
  'OneFunding.Addresses.Step_3': 'Wie möchtest du es nennen?',
  'OneFunding.Addresses.Delete': 'Löschen',
  'OneFunding.Addresses.DeleteTitle': '{{name}} löschen?',
  'OneFunding.Addresses.DeleteText':
    'Laufende Auszahlungen kommen noch an. Um es wieder zu nutzen, musst du es neu hinzufügen.',
  'OneFunding.Addresses.Deleted': '{{name}} wurde gelöscht',
  'OneFunding.Addresses.LockedTitle': 'Deine Einstellungen sind gesperrt',
  'OneFunding.Addresses.LockedText':
    'Solange die globale Einstellungssperre an ist, können Adressen, Bankkonten und Karten nicht hinzugefügt, geändert oder gelöscht werden. Die vorhandenen kannst du weiter nutzen.',
  'OneFunding.WorldPay.Cards.Title': 'Karte wählen',
  'OneFunding.WorldPay.Cards.Empty': 'Bezahle mit deiner Karte',
  'OneFunding.WorldPay.Cards.EmptyText':
    'Füge eine Visa oder Mastercard auf deinen eigenen Namen hinzu.',
  'OneFunding.WorldPay.Cards.Expired': 'Abgelaufen',
  'OneFunding.WorldPay.Cards.Full':
    'Entferne eine deiner Karten, um Platz für eine neue zu schaffen.',
  'OneFunding.WorldPay.Cards.NotLoaded': 'Deine Karten konnten nicht geladen werden.',
  'OneFunding.WorldPay.Remove.Button': 'Entfernen',
  'OneFunding.WorldPay.Remove.Title': 'Diese Karte entfernen?',
  'OneFunding.WorldPay.Remove.Text':
    '{{card}} wird nicht mehr für Einzahlungen oder Orders genutzt, auch nicht für Sparpläne.',
  'OneFunding.WorldPay.Remove.Failed':
    'Diese Karte konnte nicht entfernt werden. Versuche es noch einmal.',
  'OneFunding.WorldPay.Adding': 'Deine Karte wird hinzugefügt',
  'OneFunding.WorldPay.NotAdded': 'Deine Karte konnte nicht fertig hinzugefügt werden',
  'OneFunding.Deposit.Title': '{{asset}} einzahlen',
  'OneFunding.Deposit.Continue': 'Ich habe verstanden',
  'OneFunding.Deposit.Copied': 'Kopiert',
  'OneFunding.Deposit.CopyFailed':
    'Das konnte nicht kopiert werden. Markiere den Text und kopiere ihn von Hand.',
  'OneFunding.Deposit.Share': 'Teilen',
  'OneFunding.Deposit.TryAgain': 'Erneut versuchen',
  'OneFunding.Deposit.LoadFailed.Title': 'Deine Einzahlungsdaten konnten nicht geladen werden',
  'OneFunding.Deposit.LoadFailed.Text': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'OneFunding.Deposit.Pending.Title': '{{amount}} sind unterwegs',
  'OneFunding.Deposit.Pending.Text':
    'Sobald die Einzahlung bestätigt ist, ist sie in deinem Portfolio.',
  'OneFunding.Deposit.Failed.Title': '{{amount}} sind nicht angekommen',
  'OneFunding.Deposit.Failed.Text':
    'Deinem Guthaben wurde nichts gutgeschrieben. Warum, steht auf dem Beleg.',
  'OneFunding.Deposit.Failed.Receipt': 'Beleg ansehen',
  'OneFunding.Deposit.NotSeen.Title': 'Wir können gerade nicht sehen, was eingegangen ist',
  'OneFunding.Deposit.NotSeen.Text':
    'Wir sehen weiter nach. Wenn du dein Geld schon gesendet hast, sende es nicht noch einmal.',
  'OneFunding.Deposit.Staked.Title': 'Dein {{asset}} wird für dich gestakt',
  'OneFunding.Deposit.Staked.Text':
    'Auto Earn stakt es, sobald es ankommt. Staking hat Risiken, und Erträge sind nicht garantiert. Du kannst es in deinen Auto-Earn-Einstellungen ausschalten.',
  'OneFunding.WithdrawalHolds':
    '{{amount}} aus letzten Einzahlungen können noch nicht ausgezahlt werden. Am {{date}} ist alles frei.',
  'OneFunding.OtherMethod': 'Andere Methode verwenden',
  'OneFunding.OtherAsset': 'Etwas anderes einzahlen',
  'OneFunding.NoFxRate': 'Der Wechselkurs konnte nicht geladen werden. Es wurde nichts gesendet.',
  'OneFunding.FxMargin': 'mit einer Marge von {{margin}}',
  'OneFunding.NextFxRate': 'neuer Kurs in',
  'OneFunding.ShowInAsset': 'In {{asset}} anzeigen',
  'OneFunding.TravelRule.IntendedBeneficiary.Warning':
    'Bei einem Betrag dieser Größe müssen wir deinen Namen an den empfangenden Anbieter weitergeben.',
};
