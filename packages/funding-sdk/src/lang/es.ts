/**
 * Maps flat, dotted message keys to the Spanish text shown for deposits, withdrawals, saved cards
 * and addresses; the dots are part of each key, not nesting. Names in double braces are slots
 * filled by the caller, so they must stay spelled as they are: with equation "1 %" and maxFee "5
 * €", EquationFeeWithMax reads "1 % de comisión, como máximo 5 €". Paired tags such as <Bold> or
 * <TermsLink> mark spans to render and must stay balanced. Endings such as _crypto and _fiat hold
 * variants of one message. Field errors put {{fieldLabel}} before a colon, so the wording needn't
 * agree with the label's gender.
 */
export default {
  'ADD_CARD.TITLE': 'Añadir una tarjeta',
  'ADD_CARD.SUBMIT': 'Añadir tarjeta',
  'ADD_CARD.SAFETY':
    'El número de tu tarjeta va directamente a nuestro sistema seguro de tarjetas. Esta app nunca lo ve.',
  'ADD_CARD.ADDED': 'Tarjeta añadida',
  'ADD_CARD.FORM.FAILED':
    'No hemos podido abrir el formulario de la tarjeta. Revisa tu conexión e inténtalo de nuevo.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_BIN': 'No podemos aceptar esta tarjeta. Prueba con otra.',
  'ADD_CARD.FORM.PROBLEM.UNSUPPORTED_CARD_TYPE': 'Usa una Visa o una Mastercard.',
  'ADD_CARD.FORM.PROBLEM.VAULT_TOKEN_ERROR':
    'No hemos podido comprobar esta tarjeta. Revisa lo que has escrito o inténtalo de nuevo.',
  'ADD_CARD.ENDING.left':
    'Tu banco aún no ha confirmado esta tarjeta. Añádela de nuevo para terminar.',
  'ADD_CARD.ENDING.refused': 'Tu banco no ha confirmado esta tarjeta. No se ha añadido.',
  'ADD_CARD.ENDING.full': 'No puedes añadir otra tarjeta. Quita una para dejarle sitio.',
  'ADD_CARD.ENDING.failed':
    'No sabemos si tu tarjeta se ha añadido. Inténtalo de nuevo: no se añadirá dos veces.',
  'ADD_CARD.CHECK.TITLE': 'Comprobación de tu banco',
  'ADD_CARD.BILLING_ADDRESS.TITLE': 'Dirección de facturación',
  'ADD_CARD.BILLING_ADDRESS.TEXT': 'Escribe la dirección que tu banco tiene para esta tarjeta.',
  'ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL': 'Dirección de facturación',
  'ADD_CARD.BILLING_ADDRESS.address1': 'Calle y número',
  'ADD_CARD.BILLING_ADDRESS.city': 'Ciudad',
  'ADD_CARD.BILLING_ADDRESS.postal_code': 'Código postal',
  'ADD_CARD.BILLING_ADDRESS.country': 'País',
  'ADD_CARD.BILLING_ADDRESS.SAVE': 'Guardar dirección',
  'ADD_CARD.BILLING_ADDRESS.MISSING': 'Rellena este campo.',
  'ADD_CARD.BILLING_ADDRESS.WRONG_POSTAL_CODE': 'No es un código postal de ese país.',
  'Common.General.Fee': 'Comisión',
  'Common.General.Close': 'Cerrar',
  'Common.General.LearnMore': 'Más información',
  'Common.Fees.NoFee': 'Sin comisión',
  'Common.Fees.Free': 'Gratis',
  'Common.Fees.FeeAndTaxesApply': 'Se aplican comisiones e impuestos',
  'Common.Fees.EquationFee': '{{equation}} de comisión',
  'Common.Fees.EquationFeeWithMax': '{{equation}} de comisión, como máximo {{maxFee}}',
  'Common.Fees.FeeLabelMinFee': '{{minFee}} como mínimo',
  'Common.Fees.FeeLabelMaxFee': '{{maxFee}} como máximo',
  'Common.Fees.EquationPartFeeMin': 'al menos <minFee></minFee>',
  'Common.Fees.EquationPartFeeMax': 'como máximo <maxFee></maxFee>',
  'Common.Limits.NoMinimum': 'Sin mínimo',
  'Common.Limits.XAmountMinimum': '{{amount}} como mínimo',
  'Common.Limits.UpToXAmount': 'Hasta {{amount}}',
  'Common.Limits.UpToXAmountDaily': 'Hasta {{amount}} al día',
  'Common.Limits.UpToXAmountWeekly': 'Hasta {{amount}} a la semana',
  'Common.Limits.UpToXAmountMonthly': 'Hasta {{amount}} al mes',
  'Common.ProcessingTime.NearInstant': 'Casi inmediato',
  'Common.ProcessingTime.WithinAnHour': 'En menos de una hora',
  'Common.ProcessingTime.UpToOneDay': '0–1 días hábiles',
  'Common.ProcessingTime.OneToThreeDays': '1–3 días hábiles',
  'Common.ProcessingTime.OneToFiveDays': '1–5 días hábiles',
  'Common.MethodGrouping.Domestic': 'Nacional',
  'Common.MethodGrouping.International': 'Internacional',
  'Common.MethodGrouping.Other': 'Otro',
  'Common.MethodGrouping.Recommended': 'Recomendado',
  'Common.MethodGrouping.OtherMethods': 'Otros métodos',
  'Common.TransferTypes.ACHTransfer': 'Transferencia ACH',
  'Common.TransferTypes.WireTransfer': 'Transferencia wire',
  'Common.TransferTypes.BankTransfer': 'Transferencia bancaria',
  'Common.MethodNamesAndDescription.DisplayName.ApplePay': 'Apple Pay',
  'Common.MethodNamesAndDescription.DisplayName.GooglePay': 'Google Pay',
  'Common.MethodNamesAndDescription.DisplayName.BankTransfer': 'Transferencia bancaria',
  'Common.MethodNamesAndDescription.DisplayName.BillPay': 'Pago de facturas',
  'Common.MethodNamesAndDescription.DisplayName.Blik': 'BLIK',
  'Common.MethodNamesAndDescription.DisplayName.Card': 'Tarjeta de débito',
  'Common.MethodNamesAndDescription.DisplayName.CashPickup': 'Recogida de efectivo',
  'Common.MethodNamesAndDescription.DisplayName.EasyBankTransfer': 'Transferencia bancaria fácil',
  'Common.MethodNamesAndDescription.DisplayName.InstantWithdrawal': 'Retirada inmediata',
  'Common.MethodNamesAndDescription.DisplayName.LinkedBank': 'Cuenta bancaria vinculada',
  'Common.MethodNamesAndDescription.DisplayName.Pix': 'PIX',
  'Common.MethodNamesAndDescription.DisplayName.Spei': 'SPEI',
  'Common.MethodNamesAndDescription.ViaManualTransferBankName':
    'A través de {{manualTransferBankName}}',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDeposit':
    'Paga con una tarjeta de débito o crédito de tu monedero',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDebitOnlyDeposit':
    'Paga con una tarjeta de débito de tu monedero',
  'Common.MethodNamesAndDescription.CardPayDescriptionDeposit': 'Paga con una tarjeta a tu nombre',
  'Common.MethodNamesAndDescription.EasyBankTransferDescription':
    'Aprueba el pago en la app de tu banco',
  'Common.MethodNamesAndDescription.BillPayApayloDescription':
    'Págalo como una factura en tu banca en línea',
  'Common.MethodNamesAndDescription.PlaidUSWithdrawalRTP.Description':
    'A una cuenta bancaria vinculada, a cualquier hora',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.Description':
    'Vincula tu banco una vez y deposita en segundos',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.DescriptionLinked':
    'Desde tu cuenta bancaria vinculada',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidEu.Description':
    'Aprueba el pago en la app de tu banco',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PayPal.Description':
    'Desde tu cuenta de PayPal',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.Ideal.Description':
    'Desde tu cuenta bancaria de los Países Bajos',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.InteracEtransfer.Description':
    'Aprueba nuestra solicitud en tu banco canadiense',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.InteracEtransfer.Description':
    'A tu correo electrónico y, desde ahí, a cualquier banco canadiense',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.EtanaCustody.Description':
    'Desde tu propia cuenta de custodia en Etana',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.AdyenPlnBlik.Description':
    'Con un código de la app de tu banco',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.MoneyGram.Description':
    'Recoge efectivo en un punto de MoneyGram',
  'InfoItems.FirstDepositFree': 'Primer depósito gratis',
  'InfoItems.FundingStatus.NetworkDelays.Title': 'Retrasos en {{network}}',
  'InfoItems.FundingStatus.NetworkDelays.Description':
    'Ahora las transferencias en {{network}} pueden tardar más de lo normal.',
  'InfoItems.Overview.Method': 'Método',
  'InfoItems.Overview.Network': 'Red',
  'InfoItems.Overview.Total': 'Total',
  'InfoItems.Overview.FromBalance': 'Se descuenta de tu saldo',
  'InfoItems.Overview.ToBalance': 'Se abona en tu saldo',
  'InfoItems.Overview.YouReceive': 'Recibes',
  'InfoItems.Overview.RecipientReceives': 'El destinatario recibe',
  'InfoItems.WithdrawalInitial.TotalBalance': 'Saldo total',
  'InfoItems.WithdrawalInitial.AvailableToWithdraw': 'Disponible para retirar',
  'InfoItems.WithdrawalInitial.AvailableNow': 'Disponible ahora',
  'InfoItems.WithdrawalInitial.TransactionLimit': 'Límite por transacción',
  'InfoItems.WithdrawalInitial.PortfolioWideHolds': 'Retenciones de retirada',
  'InfoItems.WithdrawalInitial.PortfolioWideHoldsDetails.HoldX': 'Retención {{holdNumber}}',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MinimumWithdrawal': 'Retirada mínima',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.DailyLimit': 'Límite diario',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.WeeklyLimit': 'Límite semanal',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MonthlyLimit': 'Límite mensual',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingDailyLimit':
    'Límite diario restante',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingWeeklyLimit':
    'Límite semanal restante',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingMonthlyLimit':
    'Límite mensual restante',
  'Deposit.FlatDepositBankDetails.VorlanBankDetailsTitle': 'Datos bancarios de {{APP_TITLE}}',
  'Deposit.FlatDepositBankDetails.VirtualAccountDetailsTitle': 'Los datos de tu cuenta',
  'Deposit.FlatDepositBankDetails.ProcessingTime': 'Plazo',
  'Deposit.FlatDepositBankDetails.MinimumDeposit': 'Depósito mínimo',
  'Deposit.FlatDepositBankDetails.MaximumDeposit': 'Depósito máximo',
  'Deposit.FlatDepositBankDetails.OpenPaydText':
    'Esta cuenta en {{asset}} es solo tuya, así que tu transferencia no necesita referencia.',
  'Deposit.FlatDepositBankDetails.SEPAText':
    'Envía {{asset}} solo por <Bold>SEPA</Bold>. Las demás transferencias se devuelven. <Link>Más información</Link>',
  'Deposit.FlatDepositBankDetails.FPSText':
    'Envía {{asset}} solo por <Bold>Faster Payments</Bold>. Las demás transferencias se devuelven. <Link>Más información</Link>',
  'Deposit.FlatDepositBankDetails.Fields.name_on_account': 'Beneficiario',
  'Deposit.FlatDepositBankDetails.Fields.address': 'Dirección del beneficiario',
  'Deposit.FlatDepositBankDetails.Fields.bank': 'Banco',
  'Deposit.FlatDepositBankDetails.Fields.bank_address': 'Dirección del banco',
  'Deposit.FlatDepositBankDetails.Fields.account': 'Número de cuenta',
  'Deposit.FlatDepositBankDetails.Fields.routing': 'Número de ruta (ABA)',
  'Deposit.FlatDepositBankDetails.Fields.iban': 'IBAN',
  'Deposit.FlatDepositBankDetails.Fields.bic': 'BIC',
  'Deposit.FlatDepositBankDetails.Fields.swift': 'Código SWIFT',
  'Deposit.FlatDepositBankDetails.Fields.sort_code': 'Sort code',
  'Deposit.FlatDepositBankDetails.Fields.bsb': 'BSB',
  'Deposit.FlatDepositBankDetails.Fields.transit': 'Número de tránsito',
  'Deposit.FlatDepositBankDetails.Fields.reference': 'Referencia',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsRequired':
    '{{fieldLabel}}: dato obligatorio',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsInvalid':
    '{{fieldLabel}}: revisa que no haya ningún error',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXDigits':
    '{{fieldLabel}}: al menos {{minimum}} cifras',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXChars':
    '{{fieldLabel}}: al menos {{minimum}} caracteres',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceedDigits':
    '{{fieldLabel}}: como máximo {{maximum}} cifras',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceed':
    '{{fieldLabel}}: como máximo {{maximum}} caracteres',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustMatch':
    '{{fieldLabel}}: el formato no es correcto',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.label': 'Dirección',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.error':
    'No es una dirección de la red que has elegido',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.memo.label': 'Memo',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.tag.label': 'Etiqueta de destino',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.name_on_account.label':
    'Titular de la cuenta',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account.label': 'Número de cuenta',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_type.label': 'Tipo de cuenta',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount.label': 'Número de cuenta',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount_or_iban.label':
    'Número de cuenta o IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank.label': 'Nombre del banco',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank_address.label': 'Dirección del banco',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.address.label': 'Tu dirección',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.country.label': 'País',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.routing.label': 'Número de ruta (ABA)',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.iban.label': 'IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bic.label': 'BIC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.swift.label': 'Código SWIFT',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.sort_code.label': 'Sort code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bsb.label': 'BSB',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.transit.label': 'Número de tránsito',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.label': 'Correo electrónico',
  'InfoItems.WithdrawalConfirmation.Network': 'Red',
  'InfoItems.WithdrawalConfirmation.Method': 'Método',
  'Common.General.DepositMethod': 'Método de depósito',
  'OneFunding.AssetSelection.New': 'Nuevo',
  'OneFunding.SelectedItem.Address': 'Destino',
  'OneFunding.SecuresLoans':
    'Parte de este saldo garantiza tus préstamos. Si retiras el resto, aumenta el riesgo de liquidación.',
  'OneFunding.SecuresLoans_none': 'Este saldo garantiza tus préstamos.',
  'OneFunding.Plaid.YourBank': 'Tu banco',
  'OneFunding.Plaid.Schema.SEPA': 'SEPA',
  'OneFunding.Plaid.Schema.InstantSEPA': 'SEPA inmediata',
  'OneFunding.Plaid.Schema.FPS': 'Faster Payments',
  'OneFunding.Plaid.BankAuthorizationExpiredForXBank': 'Tu conexión con {{bankName}} ha caducado.',
  'OneFunding.Plaid.Reauthorize': 'Reconectar',
  'OneFunding.Plaid.SomeAccountsInstantWithdrawalsNotAvailableForXBank':
    'Algunas de tus cuentas no pueden recibir retiradas inmediatas.',
  'OneFunding.Plaid.InstantWithdrawalNotSupportedByYourBank':
    'Tu banco no acepta retiradas inmediatas.',
  'OneFunding.Plaid.UseACHTransfer': 'Usar ACH',
  'Common.General.Review': 'Revisar',
  'OneFunding.AmountInput.Title.deposit': 'Depositar {{asset}}',
  'OneFunding.AmountInput.Title.withdraw': 'Retirar {{asset}}',
  'OneFunding.AmountInput.SubmitButton.PayAmigoPixDeposit': 'Obtener código PIX',
  'OneFunding.AmountInput.SubmitButton.PayAmigoSpeiDeposit': 'Obtener datos SPEI',
  'OneFunding.AmountInput.Available': 'Disponible: {{amount}}',
  'OneFunding.AmountInput.Limit': 'Hasta {{amount}}',
  'OneFunding.AmountInput.FeeOnTop': 'Se añade una comisión de {{fee}}',
  'OneFunding.AmountInput.FeeIncluded': 'Se descuenta del importe una comisión de {{fee}}',
  'OneFunding.AmountInput.ChooseAddress': 'Elige una dirección',
  'OneFunding.AmountInput.ChooseCard': 'Elige una tarjeta',
  'OneFunding.AmountInput.ChooseAccount': 'Elige una cuenta bancaria',
  'OneFunding.AmountInput.NotLoaded':
    'No hemos podido cargar todo lo que necesita esta transferencia.',
  'OneFunding.AmountInput.Error.tooPrecise': 'Usa como máximo {{decimals}} decimales',
  'OneFunding.AmountInput.Error.belowMinimum': 'El mínimo es {{amount}}',
  'OneFunding.AmountInput.Error.aboveBalance': 'Solo puedes usar {{amount}}',
  'OneFunding.AmountInput.Error.aboveLimit': 'Lo máximo que puedes mover ahora es {{amount}}',
  'OneFunding.AmountInput.Error.aboveUnverifiedLimit':
    'Verifica tu identidad para retirar más de {{amount}}',
  'OneFunding.AvailableBalance.Title': 'Lo que puedes retirar',
  'OneFunding.AvailableBalance.FeeNote': 'Estos importes dejan margen para la comisión.',
  'OneFunding.TravelRule.AmountInput.Notification.Title': 'Verificación en curso',
  'OneFunding.TravelRule.AmountInput.Notification.Description':
    'Esperamos tu depósito de prueba desde {{address}}.',
  'OneFunding.TravelRule.AmountInput.Notification.Button': 'Ver',
  'OneFunding.Blik.CodeEntry.Title': 'Código BLIK',
  'OneFunding.Blik.CodeEntry.Text':
    'Crea un código BLIK en la app de tu banco y escríbelo aquí. Vale durante dos minutos.',
  'OneFunding.Blik.CodeEntry.Continue': 'Continuar',
  'OneFunding.Blik.Confirmation.NewCode': 'Introducir un código nuevo',
  'OneFunding.Blik.Confirmation.Next':
    'Después apruebas el pago en la app de tu banco. Antes no se cobra nada.',
  'OneFunding.Blik.NotOpened':
    'No hemos podido abrir tu banco. Permite las ventanas emergentes e inténtalo de nuevo.',
  'OneFunding.Blik.waiting.Title': 'Aprueba el pago en la app de tu banco',
  'OneFunding.Blik.waiting.Text':
    'Tu depósito llega en cuanto lo hagas. Si no lo haces, no se cobra nada.',
  'OneFunding.Blik.waiting.Button': 'Abrir mi banco',
  'OneFunding.Blik.failed.Title': 'El pago no se ha aprobado',
  'OneFunding.Blik.failed.Text':
    'Se ha rechazado o ha caducado. No ha salido nada de tu cuenta bancaria.',
  'OneFunding.Blik.failed.Button': 'Listo',
  'Common.General.Amount': 'Importe',
  'Common.General.ExpiresIn': 'Caduca en',
  'OneFunding.LightningWithdrawal.Title': 'Retirar BTC',
  'OneFunding.LightningWithdrawal.Description':
    'Crea una solicitud en el monedero que debe recibir el bitcoin y después pégala o escanéala.',
  'OneFunding.LightningWithdrawal.Request': 'Solicitud Lightning',
  'OneFunding.LightningWithdrawal.Paste': 'Pegar',
  'OneFunding.LightningWithdrawal.Scan': 'Escanear',
  'OneFunding.LightningWithdrawal.UseLast': 'Usar tu última solicitud',
  'OneFunding.LightningWithdrawal.NotLoaded': 'No hemos podido cargar tus límites.',
  'OneFunding.LightningWithdrawal.Error.invalid': 'No es una solicitud Lightning',
  'OneFunding.LightningWithdrawal.Error.expired': 'Esta solicitud ha caducado. Crea otra.',
  'OneFunding.LightningWithdrawal.Error.noAmount':
    'Esta solicitud no tiene importe. Crea una con importe.',
  'OneFunding.LightningWithdrawal.Error.belowMinimum': 'El mínimo es {{amount}}',
  'OneFunding.LightningWithdrawal.Error.aboveMaximum':
    'Lo máximo que puedes retirar ahora es {{amount}}',
  'OneFunding.LightningDeposit.Create': 'Crear solicitud',
  'OneFunding.LightningDeposit.CreateFailed':
    'No hemos podido crear tu solicitud. Inténtalo de nuevo.',
  'OneFunding.LightningDeposit.Minimum': 'El mínimo es {{amount}}',
  'OneFunding.LightningDeposit.Maximum': 'El máximo es {{amount}}',
  'OneFunding.LightningDeposit.Hint':
    'Escanéala con un monedero Lightning. Se puede pagar una vez.',
  'OneFunding.LightningDeposit.Request': 'Solicitud',
  'OneFunding.LightningDeposit.ExpiresIn': 'Caduca en',
  'OneFunding.LightningDeposit.Copy': 'Copiar solicitud',
  'OneFunding.LightningDeposit.Expired.Title': 'Esta solicitud ha caducado',
  'OneFunding.LightningDeposit.Expired.Text': 'Ya no se puede pagar.',
  'OneFunding.LightningDeposit.Expired.Renew': 'Crear otra solicitud',
  'OneFunding.Confirmation.Title.deposit': 'Revisar depósito',
  'OneFunding.Confirmation.Title.withdraw': 'Revisar retirada',
  'OneFunding.Confirmation.Button.deposit': 'Confirmar depósito',
  'OneFunding.Confirmation.Button.withdraw': 'Confirmar retirada',
  'OneFunding.Confirmation.Checking': 'Comprobando si se ha realizado…',
  'OneFunding.Confirmation.FeeNotLoaded':
    'No hemos podido cargar la comisión. No se ha enviado nada.',
  'OneFunding.Confirmation.NotAsked':
    'No hemos podido comprobar tus ajustes de seguridad. No se ha enviado nada: inténtalo de nuevo.',
  'OneFunding.Confirmation.Problem.bankBalance':
    'Tu cuenta bancaria no tiene tanto. Vuelve atrás para cambiar el importe.',
  'OneFunding.Confirmation.Problem.cardCheckLeft':
    'Saliste antes de que tu banco pudiera aprobar el pago. No se ha pagado nada.',
  'OneFunding.Confirmation.Problem.cardRefused':
    'Tu banco no ha aprobado el pago. Inténtalo de nuevo o vuelve atrás para usar otra tarjeta.',
  'OneFunding.Confirmation.Problem.declinesExceeded':
    'Tus tarjetas se han rechazado demasiadas veces. Inténtalo mañana o usa otro método.',
  'OneFunding.Confirmation.Problem.walletRefused':
    'Esta tarjeta de tu monedero no se puede usar aquí. Inténtalo con otra.',
  'OneFunding.Confirmation.Problem.codeRefused':
    'Tu banco no ha aceptado este código. Vuelve atrás para escribir otro.',
  'OneFunding.Confirmation.Problem.linkLapsed':
    'Tu banco te pide que inicies sesión de nuevo. Vuelve atrás para reconectarlo.',
  'OneFunding.Confirmation.Problem.nameMismatch':
    'Esta cuenta bancaria no está a tu nombre. Vuelve atrás para elegir otra.',
  'OneFunding.Confirmation.Problem.outOfBounds':
    'Este importe está fuera de lo que puedes depositar ahora. Vuelve atrás para cambiarlo.',
  'OneFunding.Confirmation.Problem.rateExpired':
    'El tipo de cambio ha cambiado, así que no se ha enviado nada. Revísalo y confirma de nuevo.',
  'OneFunding.Confirmation.Ended.succeeded': 'Tu transferencia se ha enviado',
  'OneFunding.Confirmation.Ended.failed': 'Tu transferencia no se ha realizado',
  'OneFunding.Confirmation.Ended.unknown':
    'Aún no sabemos si tu transferencia se ha realizado. Consulta tu historial.',
  'OneFunding.CryptoDeposit.OnlyThisNetwork':
    'Envía solo {{asset}} por {{network}} a esta dirección. Cualquier otra cosa se puede perder.',
  'OneFunding.CryptoDeposit.Copy': 'Copiar',
  'OneFunding.CryptoDeposit.MemoBeside': '{{label}} (obligatorio): {{value}}',
  'OneFunding.CryptoDeposit.CopyAddress': 'Copiar dirección',
  'OneFunding.CryptoDeposit.EnlargeCode': 'Ampliar el código QR',
  'OneFunding.CryptoDeposit.FullAddress': 'Mostrar completa',
  'OneFunding.CryptoDeposit.YourAddress': 'Tu dirección de {{asset}}',
  'OneFunding.CryptoDeposit.Addresses': 'Tus direcciones',
  'OneFunding.CryptoDeposit.NewAddress': 'Crear otra dirección',
  'OneFunding.CryptoDeposit.NewAddressFailed':
    'No hemos podido crear otra dirección. Inténtalo de nuevo.',
  'OneFunding.CryptoDeposit.AddressLimit': 'Tienes las {{count}} direcciones que permite esta red.',
  'OneFunding.CryptoDeposit.Unused': 'Sin usar',
  'OneFunding.CryptoDeposit.Network': 'Red',
  'OneFunding.CryptoDeposit.ValidUntil': 'Válida hasta',
  'OneFunding.CryptoDeposit.MemoNeeded':
    'Introduce este dato además de la dirección: {{label}}. Sin él, no podemos saber que el depósito es tuyo.',
  'OneFunding.CryptoDeposit.Instructions.Network.Title': 'Envía solo por {{network}}',
  'OneFunding.CryptoDeposit.Instructions.Network.Text':
    'Elige la misma red en el monedero desde el que envías. Si envías {{asset}} por otra, puedes perderlo para siempre.',
  'OneFunding.CryptoDeposit.Instructions.Minimum.Text':
    'Los depósitos más pequeños no se pueden abonar.',
  'OneFunding.CryptoDeposit.Instructions.Time.Text':
    'Es lo que suele tardar la red en confirmar un depósito.',
  'OneFunding.Etana.RiskCheck.due.Title': 'Primero, una comprobación de Etana',
  'OneFunding.Etana.RiskCheck.due.Text':
    'Etana tiene la cuenta que recibe tus transferencias. Evalúa tu perfil antes de abrir una. Solo lo haces una vez.',
  'OneFunding.Etana.RiskCheck.running.Title': 'Etana está comprobando tu perfil',
  'OneFunding.Etana.RiskCheck.running.Text': 'Suele tardar menos de un minuto.',
  'OneFunding.Etana.RiskCheck.pending.Title': 'Etana aún no ha terminado',
  'OneFunding.Etana.RiskCheck.pending.Text':
    'Está tardando más de lo normal. Puedes salir y volver más tarde.',
  'OneFunding.Etana.RiskCheck.Start': 'Compartir mi perfil con Etana',
  'OneFunding.Etana.RiskCheck.CheckAgain': 'Volver a comprobar',
  'OneFunding.Etana.RiskCheck.Failed': 'No hemos podido conectar con Etana. Inténtalo de nuevo.',
  'OneFunding.Etana.Unavailable.Title': 'Etana Connect no está disponible para ti',
  'OneFunding.Etana.Unavailable.Text':
    'Etana no ha podido abrir una cuenta tras su evaluación. Aún puedes depositar {{asset}} de otras formas.',
  'OneFunding.Etana.Unavailable.OtherMethod': 'Elegir otro método',
  'OneFunding.Etana.Custody.Text':
    'En Etana, elige cuánto quieres enviarnos. Te avisaremos cuando llegue.',
  'OneFunding.Etana.Custody.Reference': 'Tu referencia',
  'OneFunding.Etana.Custody.Continue': 'Seguir en Etana',
  'OneFunding.Etana.Custody.approved': 'Etana está enviando tus fondos.',
  'OneFunding.Etana.Custody.refused': 'No se ha enviado nada. Tus fondos siguen en Etana.',
  'OneFunding.Etana.Custody.left':
    'Has cerrado Etana. Si llegaste a enviar fondos, aparecerán aquí.',
  'OneFunding.Etana.Custody.blocked':
    'No hemos podido abrir Etana. Permite las ventanas emergentes e inténtalo de nuevo.',
  'OneFunding.FiatDeposit.Limits': 'Ver tus límites',
  'OneFunding.FiatDeposit.ReferenceNeeded':
    'Pon la referencia en tu transferencia, para que sepamos que el dinero es tuyo.',
  'OneFunding.FiatDeposit.Instructions.OwnName.Title': 'Envía desde tu propia cuenta',
  'OneFunding.FiatDeposit.Instructions.OwnName.Text':
    'El nombre de tu cuenta bancaria tiene que coincidir con el que tenemos. Las demás transferencias se devuelven.',
  'OneFunding.FiatDeposit.Instructions.Currency.Title': 'Envía {{asset}} por {{method}}',
  'OneFunding.FiatDeposit.Instructions.Currency.Text':
    'Copia los datos de la pantalla siguiente en la app de tu banco.',
  'OneFunding.FiatDeposit.Instructions.Time.Text':
    'Es lo que suele tardar. Te avisaremos cuando llegue el dinero.',
  'OneFunding.Activation.due.Title': 'Configurar {{method}}',
  'OneFunding.Activation.due.Text':
    'Abriremos una cuenta en {{asset}} a tu nombre para recibir tus transferencias. Solo lo haces una vez.',
  'OneFunding.Activation.running.Title': 'Abriendo tu cuenta',
  'OneFunding.Activation.running.Text': 'Suele tardar menos de un minuto.',
  'OneFunding.Activation.pending.Title': 'Tu cuenta aún no está lista',
  'OneFunding.Activation.pending.Text':
    'Está tardando más de lo normal. Puedes salir y volver más tarde.',
  'OneFunding.Activation.rejected.Title': 'Esta cuenta no se puede abrir',
  'OneFunding.Activation.rejected.Text': 'Elige otra forma de depositar {{asset}}.',
  'OneFunding.Activation.Activate': 'Activar',
  'OneFunding.Activation.CheckAgain': 'Volver a comprobar',
  'OneFunding.Activation.Failed': 'No hemos podido activar este método. Inténtalo de nuevo.',
  'OneFunding.FundingInputForm.EnterField': '{{field}}',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.label': 'CPF o CNPJ',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.error':
    'No es un CPF o CNPJ válido. Revisa sus cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.pix_key_type.label': 'Tipo de clave',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.label': 'Número de teléfono',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.error':
    'Escribe el número completo con el prefijo del país, como +55 41 98765 4321.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.error':
    'No es un correo electrónico válido.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.label': 'Clave aleatoria',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.error':
    'Una clave aleatoria tiene 32 letras y cifras en cinco grupos. Cópiala desde la app de tu banco.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.label': 'CUIT o CUIL',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.error':
    'No es un CUIT o CUIL válido. Revisa sus 11 cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.label': 'CBU, CVU o alias',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.error':
    'No es un CBU, CVU o alias válido. Un CBU tiene 22 cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.label': 'CURP o RFC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.error':
    'No es una CURP o un RFC válido. Revisa sus letras y cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.label': 'CLABE',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.error':
    'No es una CLABE válida. Revisa sus 18 cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_type.label': 'Documento',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.label':
    'Número de documento',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.error':
    'No es un número válido para este documento.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.label': 'Número de cuenta',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.error':
    'Un número de cuenta tiene hasta 20 cifras.',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.label': 'Número de teléfono',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.error':
    'Escribe el número completo con el prefijo del país, como +57 300 123 4567.',
  'OneFunding.PayAmigo.Continue': 'Continuar',
  'OneFunding.PayAmigo.PixKey.Title': 'Tu clave PIX',
  'OneFunding.PayAmigo.PixKey.cpf': 'CPF o CNPJ',
  'OneFunding.PayAmigo.PixKey.phone': 'Número de teléfono',
  'OneFunding.PayAmigo.PixKey.email': 'Correo electrónico',
  'OneFunding.PayAmigo.PixKey.random': 'Clave aleatoria',
  'OneFunding.PayAmigo.ArsAccount.Title': 'Tu cuenta bancaria',
  'OneFunding.PayAmigo.OwnAccount': 'La cuenta tiene que estar a tu nombre.',
  'OneFunding.PayAmigo.CopIdentity.Title': 'Tu documento de identidad',
  'OneFunding.PayAmigo.CopIdentity.CC': 'Cédula de ciudadanía',
  'OneFunding.PayAmigo.CopIdentity.CE': 'Cédula de extranjería',
  'OneFunding.PayAmigo.CopIdentity.TI': 'Tarjeta de identidad',
  'OneFunding.PayAmigo.CopIdentity.NIT': 'NIT',
  'OneFunding.PayAmigo.CopIdentity.PP': 'Pasaporte',
  'OneFunding.PayAmigo.CopIdentity.TE': 'Tarjeta de extranjería',
  'OneFunding.PayAmigo.CopIdentity.DIE': 'Documento de identidad extranjero',
  'OneFunding.PayAmigo.CopBank.Title': 'Elige tu banco',
  'OneFunding.PayAmigo.CopBank.Search': 'Buscar bancos',
  'OneFunding.PayAmigo.CopBank.Empty': 'No hay ningún banco con ese nombre',
  'OneFunding.PayAmigo.CopAccount.Title': 'Tu cuenta bancaria',
  'OneFunding.PayAmigo.CopAccount.Note': 'Tu cuenta en {{bank}}, a tu nombre.',
  'OneFunding.PayAmigo.CopPhone.Title': 'Tu número de teléfono',
  'OneFunding.PayAmigo.CopAccount.savings': 'Ahorros',
  'OneFunding.PayAmigo.CopAccount.checking': 'Corriente',
  'OneFunding.PayAmigo.GeneratingBankDetails.Title': 'Obteniendo tus datos bancarios',
  'OneFunding.PayAmigo.GeneratingBankDetails.Subtitle': 'Es solo un momento.',
  'OneFunding.PayAmigo.GeneratingPIXCode.Title': 'Creando tu código PIX',
  'OneFunding.PayAmigo.GeneratingPIXCode.Subtitle': 'Es solo un momento.',
  'OneFunding.PayAmigo.Deposit.Credited': 'Se abona en tu saldo',
  'OneFunding.PayAmigo.Deposit.ExpiresIn': 'Paga en',
  'OneFunding.PayAmigo.Deposit.ExactAmount': 'Envía exactamente este importe, en un solo pago.',
  'OneFunding.PayAmigo.Deposit.Paid.Button': 'Listo',
  'OneFunding.PayAmigo.Deposit.Expired.Title': 'Estos datos han caducado',
  'OneFunding.PayAmigo.Deposit.Expired.Text':
    'No pagues más a estos datos. Los nuevos llegan con el tipo de cambio actual.',
  'OneFunding.PayAmigo.Deposit.Expired.Button': 'Obtener datos nuevos',
  'OneFunding.PayAmigo.Deposit.Refused.Title': 'No hemos podido crear este depósito',
  'OneFunding.PayAmigo.Deposit.Refused.amount':
    'El importe está fuera de lo que puedes depositar ahora. Vuelve atrás para cambiarlo.',
  'OneFunding.PayAmigo.Deposit.Refused.details':
    'Algo de lo que has escrito no se ha aceptado. Vuelve atrás para revisarlo.',
  'OneFunding.PayAmigo.Deposit.Refused.Button': 'Volver',
  'OneFunding.PayAmigo.Pix.Hint':
    'Escanéalo en la app de tu banco, o copia el código y pégalo allí.',
  'OneFunding.PayAmigo.Pix.Copy': 'Copiar código PIX',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Cbu': 'CBU',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Beneficiary': 'Beneficiario',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.DestinationBank': 'Banco',
  'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Reference': 'Referencia',
  'Deposit.FlatDepositBankDetails.ARSDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Envía el dinero solo desde esta cuenta',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Alias': 'Alias',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Cbu': 'Número de cuenta',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Beneficiary': 'Beneficiario',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.DestinationBank': 'Banco',
  'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Reference': 'Referencia',
  'Deposit.FlatDepositBankDetails.COPDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
    'Envía el dinero desde tu cuenta en',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Clabe': 'CLABE',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Beneficiary': 'Beneficiario',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.DestinationBank': 'Banco',
  'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Reference': 'Referencia',
  'OneFunding.PayAmigo.Destination.pix_key': 'Clave PIX',
  'OneFunding.PayAmigo.Destination.clabe': 'CLABE',
  'OneFunding.PayAmigo.Destination.cbu': 'CBU, CVU o alias',
  'OneFunding.PayAmigo.Destination.account_number': 'Número de cuenta',
  'OneFunding.PayAmigo.Destination.bank': 'Banco',
  'OneFunding.Withdrawal.AboveMaximum.Text':
    'Lo máximo que puedes retirar ahora es {{amount}}, porque ha cambiado un precio.',
  'OneFunding.Withdrawal.AboveMaximum.Button': 'Retirar {{amount}}',
  'OneFunding.PayAmigo.PayAmigoWithdrawalUSDConversionPostNote':
    'Convertimos tus dólares a reales para este pago. <LearnMoreLink>Más información</LearnMoreLink>',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteTitle':
    'Pagado con tu saldo en USD',
  'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteText':
    'Convertimos tus dólares a pesos para este pago. <LearnMoreLink>Más información</LearnMoreLink>',
  'OneFunding.PayAmigo.WithdrawalConfirmationDisclaimer':
    'PayAmigo realiza este pago. Al confirmar, aceptas sus <TermsLink>términos y condiciones</TermsLink>.',
  'OneFunding.PayAmigo.Disclaimer':
    'PayAmigo gestiona estos pagos. Al continuar, aceptas sus <TermsLink>términos y condiciones</TermsLink>.',
  'OneFunding.FxInstructions.Title': 'Cómo funciona',
  'OneFunding.FxInstructions.Deposit.ConversionTitle': 'Paga en {{asset}}, recibe {{base}}',
  'OneFunding.FxInstructions.Deposit.ConversionText':
    'Ves el tipo de cambio antes de pagar, y se mantiene hasta que lo hagas.',
  'OneFunding.FxInstructions.Withdrawal.ConversionTitle': 'De {{base}} a {{asset}}',
  'OneFunding.FxInstructions.Withdrawal.ConversionText':
    'Ves el tipo de cambio y el total antes de confirmar.',
  'OneFunding.FxInstructions.OwnNameTitle': 'Usa una cuenta a tu nombre',
  'OneFunding.FxInstructions.OwnNameText':
    'Los pagos de otra persona o para otra persona se devuelven.',
  'OneFunding.FxInstructions.TimeText': 'Es lo que suele tardar.',
  'OneFunding.FxInstructions.Deposit.NoFeeTitle': 'Sin comisión',
  'OneFunding.FxInstructions.Deposit.NoFeeText': 'Se convierte todo lo que envías.',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopTitle': 'Sin comisión adicional',
  'OneFunding.FxInstructions.Deposit.NoFeeOnTopText':
    'El tipo de cambio incluye un margen del {{margin}}.',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeTitle': 'Tu primer depósito es gratis',
  'OneFunding.FxInstructions.Deposit.FeeFirstFreeText': 'Después, cada uno cuesta {{fee}}.',
  'OneFunding.FxInstructions.Deposit.FeeTitle': 'Comisión de {{fee}}',
  'OneFunding.FxInstructions.Deposit.FeeText': 'Se descuenta de lo que envías.',
  'OneFunding.FxInstructions.Withdrawal.FeeTitle': 'Comisión de {{fee}}',
  'OneFunding.FxInstructions.Withdrawal.FeeText': 'Se descuenta del importe que escribes.',
  'OneFunding.StablecoinConversion.AmountInput.DepositTrigger': 'Recibes {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositTitle':
    'Se recibe en {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.DepositDescription':
    'Convertimos tu {{fiatAssetName}} ({{fiatAssetCode}}) a {{stablecoinAssetName}} ({{stablecoinAssetCode}}) en cuanto llega.',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTrigger': 'Pagado con {{stablecoinAsset}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalTitle':
    'Pagado con {{stablecoinAssetCode}}',
  'OneFunding.StablecoinConversion.AmountInput.WithdrawalDescription':
    'Convertimos tu {{stablecoinAssetName}} ({{stablecoinAssetCode}}) a {{fiatAssetName}} ({{fiatAssetCode}}) antes de que salga.',
  'OneFunding.FxBalance.Title': 'Lo que puedes retirar',
  'OneFunding.FxBalance.Balance': 'Saldo en {{asset}}',
  'OneFunding.FxBalance.Available': 'Disponible ahora',
  'OneFunding.FxBalance.Worth': 'Al tipo de cambio actual',
  'OneFunding.NotSupported.Title': 'No disponible aquí',
  'OneFunding.NotSupported.Description':
    'Esta forma de mover dinero no está disponible ahora para tu cuenta.',
  'OneFunding.NotSupported.ChooseAnother': 'Elegir otra',
  'OneFunding.Ideal.NotAsked':
    'No hemos podido comprobar tus ajustes de seguridad. Inténtalo de nuevo.',
  'OneFunding.Ideal.waiting.Title': 'Aprueba el pago en tu banco',
  'OneFunding.Ideal.waiting.Text':
    'Tu banco se abre en su propia ventana. Vuelve aquí cuando termines.',
  'OneFunding.Ideal.checking.Title': 'Completando tu depósito',
  'OneFunding.Ideal.checking.Text': 'Es solo un momento.',
  'OneFunding.Ideal.left.Title': 'Pago no aprobado',
  'OneFunding.Ideal.left.Text':
    'Si llegaste a aprobar el pago en tu banco, aparecerá igualmente en tu historial.',
  'OneFunding.Ideal.refused.Title': 'Tu banco no ha aprobado el pago',
  'OneFunding.Ideal.refused.Text': 'Inténtalo de nuevo o elige otro método.',
  'OneFunding.Ideal.unavailable.Title': 'iDEAL no está disponible aquí',
  'OneFunding.Ideal.unavailable.Text':
    'Esta versión de la app no puede abrirlo. No se ha pagado nada: elige otro método.',
  'OneFunding.Ideal.code.Title': 'Ese código no se ha aceptado',
  'OneFunding.Ideal.code.Text': 'No se ha pagado nada. Inténtalo de nuevo con otro código.',
  'OneFunding.Interac.Next': 'Después apruebas en tu banco nuestra solicitud por este importe.',
  'OneFunding.Interac.NotOpened':
    'No hemos podido abrir Interac. Permite las ventanas emergentes e inténtalo de nuevo.',
  'OneFunding.Interac.waiting.Title': 'Aprueba la solicitud en tu banco',
  'OneFunding.Interac.waiting.Text':
    'Tu depósito llega en cuanto lo hagas. Si no lo haces, la solicitud caduca y no se cobra nada.',
  'OneFunding.Interac.waiting.Button': 'Seguir con Interac',
  'OneFunding.Interac.failed.Title': 'La solicitud no se ha aprobado',
  'OneFunding.Interac.failed.Text':
    'Se ha rechazado o ha caducado. No ha salido nada de tu cuenta bancaria.',
  'OneFunding.Interac.failed.Button': 'Listo',
  'OneFunding.Ivy.ConfirmDisclaimer':
    'Ivy te lleva a tu banco para aprobar esta transferencia. Usa una cuenta a tu nombre.',
  'OneFunding.Ivy.blocked':
    'No hemos podido abrir tu banco. Permite las ventanas emergentes e inténtalo de nuevo.',
  'OneFunding.Ivy.left':
    'Has salido antes de aprobar. Si llegaste a aprobar la transferencia, aparecerá igualmente en tu historial.',
  'OneFunding.Ivy.refused':
    'Tu banco no ha aprobado la transferencia. Inténtalo de nuevo o elige otro método.',
  'Limits.Title': 'Límites de depósito',
  'Limits.Intro': 'Los límites son móviles: cada depósito cuenta hasta que pasa su periodo.',
  'Limits.None': 'Estos depósitos no tienen límite.',
  'Limits.LoadFailed': 'No hemos podido cargar tus límites.',
  'Limits.TryAgain': 'Reintentar',
  'Limits.Left': 'Disponible: {{amount}}',
  'Limits.LimitLabels.Transaction': '{{amount}} por depósito',
  'Limits.LimitLabels.Daily': '{{amount}} al día',
  'Limits.LimitLabels.Weekly': '{{amount}} a la semana',
  'Limits.LimitLabels.Monthly': '{{amount}} al mes',
  'Limits.LimitLabels.Lifetime': '{{amount}} en total',
  'Limits.Rails.cashDeposit': 'Todos los depósitos de dinero',
  'Limits.Rails.easyBankTransfer': 'Transferencia bancaria fácil',
  'Limits.Rails.fps': 'Faster Payments',
  'Limits.Rails.sepa': 'SEPA',
  'Limits.Rails.wireDeposit': 'Transferencia wire',
  'OneFunding.MoneyGram.Instructions.Title': 'Recogida de efectivo',
  'OneFunding.MoneyGram.Instructions.Send.Title': 'Envíate el efectivo',
  'OneFunding.MoneyGram.Instructions.Send.Text':
    'Antes de confirmar ves cuánto cuesta y cuánto recogerás.',
  'OneFunding.MoneyGram.Instructions.Reference.Title': 'Guarda tu número de referencia',
  'OneFunding.MoneyGram.Instructions.Reference.Text':
    'Lo recibes en cuanto confirmas. También está en tu historial. No se lo muestres a nadie más que al agente.',
  'OneFunding.MoneyGram.Instructions.Collect.Title': 'Recógelo en un punto de MoneyGram',
  'OneFunding.MoneyGram.Instructions.Collect.Text':
    'Lleva el número y un documento oficial de identidad a tu nombre. Nadie más puede recogerlo por ti.',
  'OneFunding.MoneyGram.Instructions.Continue': 'Continuar',
  'OneFunding.MoneyGram.Confirmation.Title': 'Revisar recogida de efectivo',
  'OneFunding.MoneyGram.Confirmation.ReadyIn': 'Listo para recoger',
  'OneFunding.MoneyGram.Confirmation.Fee': 'Comisión',
  'OneFunding.MoneyGram.Confirmation.Rate': 'Tipo de cambio',
  'OneFunding.MoneyGram.Confirmation.Collect': 'Recoges',
  'OneFunding.MoneyGram.Confirmation.Total': 'Se descuenta de tu saldo',
  'OneFunding.MoneyGram.Confirmation.ValidUntil': 'Oferta válida hasta',
  'OneFunding.MoneyGram.Confirmation.Renewed':
    'Tu oferta había caducado, así que no se ha enviado nada. Estos son los nuevos importes.',
  'OneFunding.MoneyGram.Confirmation.NotLoaded': 'No hemos podido obtener una oferta de MoneyGram.',
  'OneFunding.MoneyGram.Confirmation.Continue': 'Continuar',
  'OneFunding.MoneyGram.Disclosures.Title': 'Antes de enviar',
  'OneFunding.MoneyGram.Disclosures.Intro':
    'MoneyGram realiza esta transferencia. Envías {{total}} y recoges {{amount}} en efectivo. Puede haber impuestos donde lo recojas.',
  'OneFunding.MoneyGram.Disclosures.Cancel':
    'Puedes cancelar desde el comprobante en un plazo de 30 minutos y recuperar todo el dinero, salvo que el efectivo ya se haya recogido.',
  'OneFunding.MoneyGram.Disclosures.Unclaimed':
    'El efectivo que no se recoge en 45 días vuelve a tu saldo.',
  'OneFunding.MoneyGram.Disclosures.Errors':
    'Si algo va mal con la transferencia, dínoslo en un plazo de 180 días y lo investigaremos.',
  'OneFunding.MoneyGram.Disclosures.Sharing':
    'Compartimos tu nombre, dirección y fecha de nacimiento con MoneyGram, para que su agente pueda comprobar quién eres.',
  'OneFunding.MoneyGram.Disclosures.Agree': 'Acepto',
  'OneFunding.MoneyGram.FraudWarning.Title': 'Cuidado con las estafas',
  'OneFunding.MoneyGram.FraudWarning.USIntro':
    'El efectivo recogido no se puede recuperar, lo haya recogido quien lo haya recogido.',
  'OneFunding.MoneyGram.FraudWarning.NeverTransferToStranger':
    'Nunca envíes dinero a alguien que no hayas conocido en persona.',
  'OneFunding.MoneyGram.FraudWarning.NeverSendMoneyInFollowing':
    'Nunca envíes dinero en estas situaciones:',
  'OneFunding.MoneyGram.FraudWarning.Situation1':
    'para reclamar un premio, una lotería o una herencia',
  'OneFunding.MoneyGram.FraudWarning.Situation2':
    'para obtener un préstamo o una tarjeta de crédito',
  'OneFunding.MoneyGram.FraudWarning.Situation3': 'porque dicen que un familiar está en apuros',
  'OneFunding.MoneyGram.FraudWarning.Situation4': 'por algo que solo has visto en internet',
  'OneFunding.MoneyGram.FraudWarning.Situation3US':
    'porque alguien te llama y dice que debes impuestos, una multa o una fianza',
  'OneFunding.MoneyGram.FraudWarning.Situation4US':
    'porque dicen que un familiar tiene una emergencia y no has hablado tú con él',
  'OneFunding.MoneyGram.FraudWarning.Situation5US':
    'por un alquiler, una mascota, un vehículo o un trabajo que solo has visto en internet',
  'OneFunding.MoneyGram.FraudWarning.NeverSendWithoutChecking':
    'Nunca digas a nadie tu número de referencia sin comprobar quién es.',
  'OneFunding.MoneyGram.FraudWarning.TooGoodToBeTrue':
    'Si una oferta parece demasiado buena para ser verdad, es que no lo es.',
  'OneFunding.MoneyGram.FraudWarning.Summary': 'Envías {{total}} y recoges {{amount}} en efectivo.',
  'OneFunding.MoneyGram.FraudWarning.Confirm': 'Confirmar y enviar',
  'OneFunding.PayPal.Connect.Title': 'Conecta tu cuenta de PayPal',
  'OneFunding.PayPal.Connect.Text':
    'La apruebas una vez en PayPal. Después, depositas con un toque.',
  'OneFunding.PayPal.Connect.Button': 'Conectar PayPal',
  'OneFunding.PayPal.Connect.left':
    'Has cerrado PayPal antes de terminar. No se ha conectado ninguna cuenta.',
  'OneFunding.PayPal.Connect.failed':
    'PayPal no ha conectado tu cuenta. Inténtalo de nuevo o elige otro método.',
  'OneFunding.PayPal.Connect.unavailable':
    'PayPal no está disponible en esta versión de la app. Elige otro método.',
  'OneFunding.PayPal.Connect.limit': 'Ahora no puedes conectar otra cuenta de PayPal.',
  'OneFunding.PayPal.Hold':
    'Puedes operar enseguida con este depósito y retirar su valor después de {{days}} días.',
  'OneFunding.PayPal.NotReached':
    'No hemos podido conectar con PayPal. No se ha pagado nada: inténtalo de nuevo.',
  'OneFunding.PayPal.Accounts.Title': 'Cuentas de PayPal',
  'OneFunding.PayPal.Accounts.Empty': 'No hay ninguna cuenta de PayPal conectada.',
  'OneFunding.PayPal.Accounts.Choose': 'Elige una cuenta de PayPal',
  'OneFunding.PayPal.Accounts.From': 'Desde PayPal',
  'OneFunding.PayPal.Accounts.Add': 'Conectar una cuenta',
  'OneFunding.PayPal.Remove.Button': 'Quitar',
  'OneFunding.PayPal.Remove.Title': '¿Quitar esta cuenta de PayPal?',
  'OneFunding.PayPal.Remove.Text':
    'Para volver a depositar desde {{name}}, tendrás que conectarla de nuevo.',
  'OneFunding.PayPal.Remove.Done': 'Has quitado la cuenta de PayPal',
  'OneFunding.PayPal.Remove.Failed': 'No hemos podido quitar la cuenta. Inténtalo de nuevo.',
  'OneFunding.PlaidEU.Banks.Title': 'Elige tu banco',
  'OneFunding.PlaidEU.Banks.Search': 'Buscar bancos',
  'OneFunding.PlaidEU.Banks.UsedBefore': 'Usados antes',
  'OneFunding.PlaidEU.Banks.Empty': 'No encontramos ese banco',
  'OneFunding.PlaidEU.Banks.NotLoaded': 'No hemos podido cargar los bancos.',
  'OneFunding.PlaidEU.Consent': 'Después, Plaid te lleva a tu banco para aprobar este pago.',
  'OneFunding.PlaidEU.NotApproved':
    'Este pago no se ha aprobado, así que no ha salido nada de tu cuenta bancaria. Inténtalo de nuevo o elige otro banco.',
  'OneFunding.PlaidEU.Unavailable':
    'Plaid no está disponible en esta versión de la app. Elige otro método.',
  'OneFunding.PlaidUS.Connect.new.Title': 'Vincula tu cuenta bancaria',
  'OneFunding.PlaidUS.Connect.new.Text':
    'Inicia sesión en tu banco con Plaid. Nunca vemos tu contraseña y solo movemos dinero cuando nos lo pides.',
  'OneFunding.PlaidUS.Connect.renewal.Title': 'Reconectar {{bank}}',
  'OneFunding.PlaidUS.Connect.renewal.Text':
    'Inicia sesión de nuevo en tu banco para seguir usando esta cuenta.',
  'OneFunding.PlaidUS.Connect.full.Title': 'No puedes vincular otro banco',
  'OneFunding.PlaidUS.Connect.full.Text':
    'Quita uno de tus bancos vinculados para dejar sitio a otro.',
  'OneFunding.PlaidUS.Connect.Button': 'Seguir con Plaid',
  'OneFunding.PlaidUS.Connect.Unavailable':
    'Plaid no está disponible en esta versión de la app. Elige otro método.',
  'OneFunding.PlaidUS.Accounts.Title': 'Cuentas vinculadas',
  'OneFunding.PlaidUS.Accounts.Empty': 'No hay cuentas vinculadas',
  'OneFunding.PlaidUS.Accounts.Add': 'Vincular otro banco',
  'OneFunding.PlaidUS.Accounts.Reconnect': 'Reconectar',
  'OneFunding.PlaidUS.Accounts.Remove': 'Quitar',
  'OneFunding.PlaidUS.Accounts.NotYours': 'No está a tu nombre',
  'OneFunding.PlaidUS.Accounts.LinkLapsed': 'Conexión caducada',
  'OneFunding.PlaidUS.Accounts.NotInstant': 'Sin retiradas inmediatas',
  'OneFunding.PlaidUS.Remove.Title': '¿Quitar esta cuenta?',
  'OneFunding.PlaidUS.Remove.Account': 'Esta cuenta',
  'OneFunding.PlaidUS.Remove.Text':
    '{{account}} en {{bank}} ya no se usará para pagar depósitos ni órdenes, ni siquiera los recurrentes.',
  'OneFunding.PlaidUS.Remove.Failed': 'No hemos podido quitar esta cuenta. Inténtalo de nuevo.',
  'OneFunding.PlaidUS.NameMismatch.Title': 'Esta cuenta no está a tu nombre',
  'OneFunding.PlaidUS.NameMismatch.Text':
    'El nombre de tu cuenta bancaria tiene que coincidir con el que tenemos.',
  'OneFunding.PlaidUS.NameMismatch.Choose': 'Elegir otra cuenta',
  'OneFunding.PlaidUS.Hold':
    'Entiendo que puedo operar con este dinero ahora y retirarlo después de {{days}} días.',
  'OneFunding.PlaidUS.AutoConvert': 'Lo convertimos a {{asset}} cuando llega.',
  'OneFunding.PlaidUS.Authorization':
    'Al confirmar, autorizas a {{entity}} a cargar este importe una vez en tu cuenta bancaria.',
  'Common.General.Clear': 'Borrar',
  'Common.General.Deposit': 'Depositar',
  'OneFunding.AssetSelection.Title.deposit': 'Depositar',
  'OneFunding.AssetSelection.Title.withdraw': 'Retirar',
  'OneFunding.AssetSelection.Search': 'Buscar activos',
  'OneFunding.AssetSelection.Kind.allAssets': 'Todo',
  'OneFunding.AssetSelection.Kind.cryptoAssets': 'Cripto',
  'OneFunding.AssetSelection.Kind.fiatAssets': 'Dinero',
  'OneFunding.AssetSelection.Kind.tokenizedAssets': 'Acciones',
  'OneFunding.AssetSelection.NoAssetsSearchResults': 'No se han encontrado activos',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawal': 'Aún no hay nada que retirar',
  'OneFunding.AssetSelection.NoAssetsAvailableWithdrawalInstructions':
    'Lo que deposites o compres se puede retirar desde aquí.',
  'OneFunding.NetworkSelection.Title': 'Elige una red',
  'OneFunding.NetworkSelection.Hint.deposit':
    'Elige la red por la que envías {{asset}}. Las monedas enviadas por otra red se pueden perder.',
  'OneFunding.NetworkSelection.Hint.withdraw':
    'Elige una red compatible con el monedero que recibe. Si envías {{asset}} por otra, puedes perderlo.',
  'OneFunding.NetworkSelection.Delays': 'Retrasos',
  'OneFunding.MethodSelection.Title': 'Elige un método',
  'OneFunding.MethodSelection.Limits': 'Ver tus límites',
  'OneFunding.AutoEarnDisclaimer.Title': 'Tu {{asset}} generará recompensas',
  'OneFunding.AutoEarnDisclaimer.Text':
    'Auto Earn está activado, así que lo que depositas empieza a generar recompensas automáticamente. Puedes seguir operando con ello o retirarlo cuando quieras.',
  'OneFunding.AutoEarnDisclaimer.Continue': 'Continuar',
  'Common.General.Date': 'Fecha',
  'Common.General.ViewRequest': 'Ver solicitud',
  'Common.General.ViewTransaction': 'Ver comprobante',
  'Common.General.ViewTransactions': 'Ver historial',
  'Common.MethodNamesAndDescription.MoneyGramCashPickup': 'Recogida de efectivo en MoneyGram',
  'InfoItems.WithdrawalConfirmation.ReadyForPickup': 'Listo para recoger',
  'OneFunding.MoneyGram.Success.FindLocations': 'Buscar un punto',
  'OneFunding.MoneyGram.Success.Reference': 'Número de referencia',
  'OneFunding.MoneyGram.Success.Receipt': 'Ver el comprobante o cancelar',
  'OneFunding.MoneyGram.Success.Bring':
    'Muestra este número y un documento oficial de identidad a tu nombre en cualquier punto de MoneyGram.',
  'OneFunding.Success.BuyBitcoin': 'Comprar Bitcoin',
  'OneFunding.Success.BuyNow': 'Comprar ahora',
  'OneFunding.Success.Convert': 'Convertir',
  'OneFunding.Success.ExploreAllFeatures': 'Explorar todas las funciones',
  'OneFunding.Success.ExploreMarkets': 'Explorar mercados',
  'OneFunding.Success.arrived.Title': 'Depósito recibido',
  'OneFunding.Success.arrived.Text': 'Ya tienes {{amount}} en tu cartera.',
  'OneFunding.Success.deposit.Title': 'Depósito en camino',
  'OneFunding.Success.deposit.Text': 'Te avisaremos cuando llegue tu depósito de {{amount}}.',
  'OneFunding.Success.failed.Title': 'Tu depósito no se ha realizado',
  'OneFunding.Success.failed.Text':
    'El depósito de {{amount}} no ha llegado a tu saldo. El motivo está en el comprobante.',
  'OneFunding.Success.withdraw.Title': 'Retirada en camino',
  'OneFunding.Success.withdraw.Text': 'Hemos descontado {{amount}} de tu cartera.',
  'OneFunding.Success.cashPickup.Title': 'Tu efectivo está en camino',
  'OneFunding.Success.cashPickup.Text': 'Puedes recoger {{amount}}.',
  'OneFunding.Success.approval.Title': 'Enviada para su aprobación',
  'OneFunding.Success.approval.Text': 'Moveremos {{amount}} cuando se apruebe tu solicitud.',
  'OneFunding.FundingTransactionError.Title.deposit': 'Depósito',
  'OneFunding.FundingTransactionError.Title.withdraw': 'Retirada',
  'OneFunding.FundingTransactionError.TryAgain': 'Reintentar',
  'OneFunding.FundingTransactionError.ChooseAnother.deposit': 'Elegir otro método de pago',
  'OneFunding.FundingTransactionError.ChooseAnother.withdraw': 'Elegir otro destino',
  'OneFunding.FundingTransactionError.ContactSupport': 'Contactar con soporte',
  'OneFunding.FundingTransactionError.Reference': 'Referencia para soporte: {{traceId}}',
  'OneFunding.FundingTransactionError.Unknown.Title': 'Algo ha ido mal',
  'OneFunding.FundingTransactionError.Unknown.Message':
    'No hemos podido completar este paso. Revisa tu conexión e inténtalo de nuevo.',
  'OneFunding.FundingTransactionError.Start.Title': 'No hemos podido cargar todo lo necesario',
  'OneFunding.FundingTransactionError.Start.Message':
    'En cuanto podamos, continuará automáticamente. También puedes volver a intentarlo.',
  'OneFunding.FundingTransactionError.Card.Title': 'El pago con tu tarjeta no se ha realizado',
  'OneFunding.FundingTransactionError.Card.Message': 'Inténtalo de nuevo o elige otro método.',
  'OneFunding.FundingTransactionError.Refused.deposit': 'No hemos podido iniciar este depósito',
  'OneFunding.FundingTransactionError.Refused.withdraw': 'Esta retirada no se ha realizado',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Generic':
    'Inténtalo de nuevo o elige otra forma de pago. Si sigue pasando, soporte puede ayudarte.',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Gone':
    'Este método de pago se ha eliminado o ya no está disponible. Elige otro.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.Generic':
    'Inténtalo de nuevo o contacta con soporte si sigue pasando.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.InsufficientFunds':
    'Tu saldo disponible no cubre este importe y su comisión.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.TooManyRequests':
    'Lo has intentado demasiadas veces. Espera un momento e inténtalo de nuevo.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownBankAccount':
    'Esta cuenta ya no está vinculada. Elige otra.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownWithdrawalAddress':
    'Esta dirección ya no está guardada. Elige otra.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.VerificationRequired':
    'Verifica tu identidad antes de retirar.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UserLocked':
    'Las retiradas están en pausa en tu cuenta. Soporte puede explicarte más.',
  'OneFunding.TravelRule.Common.OwnershipVerification': 'Verificar dirección',
  'OneFunding.TravelRule.Common.Continue': 'Continuar',
  'OneFunding.TravelRule.Common.Done': 'Listo',
  'OneFunding.TravelRule.Common.Failed': 'No ha funcionado. Inténtalo de nuevo.',
  'OneFunding.TravelRule.Common.NotAccepted': 'No hemos podido aceptarlo. Prueba de otra forma.',
  'OneFunding.TravelRule.Common.LoadFailed': 'No hemos podido cargar esta verificación.',
  'OneFunding.TravelRule.AddressType.Title_withdraw': '¿Adónde va?',
  'OneFunding.TravelRule.AddressType.Title_deposit': '¿De dónde viene?',
  'OneFunding.TravelRule.AddressType.private': 'Mi propio monedero',
  'OneFunding.TravelRule.AddressType.privateText':
    'Yo tengo sus claves, en una app o en un dispositivo.',
  'OneFunding.TravelRule.AddressType.hosted': 'Otro proveedor',
  'OneFunding.TravelRule.AddressType.hostedText': 'Una cuenta en una plataforma o un custodio.',
  'OneFunding.TravelRule.Regulations.Link': '¿Por qué preguntamos?',
  'OneFunding.TravelRule.Regulations.Title': 'La «travel rule»',
  'OneFunding.TravelRule.Regulations.Text':
    'La ley nos exige saber quién está al otro lado de una transferencia grande de criptomonedas, igual que a los bancos con los pagos. Verificas cada dirección una vez, y nunca te pedimos sus claves ni su frase de recuperación.',
  'OneFunding.TravelRule.Method.Title': 'Demuestra que es tuya',
  'OneFunding.TravelRule.Method.None': 'Esta dirección no se puede verificar en la app.',
  'OneFunding.TravelRule.Method.selfAttestation': 'Declararlo',
  'OneFunding.TravelRule.Method.selfAttestationText': 'Lo más rápido: confirmas que es tuya.',
  'OneFunding.TravelRule.Method.satoshiTest': 'Enviar un depósito de prueba',
  'OneFunding.TravelRule.Method.satoshiTestText': 'Un importe pequeño, que va a tu saldo.',
  'OneFunding.TravelRule.Method.digitalSignature': 'Firmar un mensaje',
  'OneFunding.TravelRule.Method.digitalSignatureText': 'Con tu monedero. No cuesta nada.',
  'OneFunding.TravelRule.SelfAttestation.Title': 'Tu declaración',
  'OneFunding.TravelRule.SelfAttestation.private': 'Este monedero es mío y solo yo lo controlo.',
  'OneFunding.TravelRule.SelfAttestation.hosted':
    'Esta dirección pertenece a una cuenta en otro proveedor.',
  'OneFunding.TravelRule.SelfAttestation.Confirm': 'Confirmar',
  'OneFunding.TravelRule.SatoshiTest.Step1Title': 'Usa este mismo monedero',
  'OneFunding.TravelRule.SatoshiTest.Step1Text': 'El depósito debe venir de {{address}}.',
  'OneFunding.TravelRule.SatoshiTest.Step2Title': 'Envía el importe exacto',
  'OneFunding.TravelRule.SatoshiTest.Step2Text':
    'Te indicamos un importe pequeño de {{asset}}. Envíalo por {{network}} y suma aparte la comisión de la red.',
  'OneFunding.TravelRule.SatoshiTest.Step3Title': 'Envíalo a tiempo',
  'OneFunding.TravelRule.SatoshiTest.Step3Text':
    'Cuando llegue, el monedero queda verificado y el importe se abona en tu saldo.',
  'OneFunding.TravelRule.SatoshiTest.Start': 'Empezar la prueba',
  'OneFunding.TravelRule.SatoshiTest.Send': 'Envía exactamente {{amount}}',
  'OneFunding.TravelRule.SatoshiTest.SendSome': 'Envía una pequeña cantidad de {{asset}}',
  'OneFunding.TravelRule.SatoshiTest.Amount': 'Importe',
  'OneFunding.TravelRule.SatoshiTest.Network': 'Red',
  'OneFunding.TravelRule.SatoshiTest.To': 'Enviar a',
  'OneFunding.TravelRule.SatoshiTest.From': 'Enviar desde',
  'OneFunding.TravelRule.SatoshiTest.Memo': 'Memo o etiqueta (obligatorio)',
  'OneFunding.TravelRule.SatoshiTest.TimeLeft': 'Tiempo restante',
  'OneFunding.TravelRule.SatoshiTest.HowItWorks': 'Cómo funciona',
  'OneFunding.TravelRule.SatoshiTest.Sent': 'Lo he enviado',
  'OneFunding.TravelRule.SatoshiTest.ConfirmTitle': '¿Has enviado {{amount}}?',
  'OneFunding.TravelRule.SatoshiTest.ConfirmText':
    'Otro importe, o uno desde otro monedero, no puede verificar esta dirección.',
  'OneFunding.TravelRule.SatoshiTest.Yes': 'Sí, enviado',
  'OneFunding.TravelRule.SatoshiTest.NotYet': 'Aún no',
  'OneFunding.TravelRule.SatoshiTest.PendingTitle': 'Esperando tu depósito',
  'OneFunding.TravelRule.SatoshiTest.PendingText':
    'La red puede tardar en confirmarlo. Puedes salir y volver.',
  'OneFunding.TravelRule.SatoshiTest.ShowDetails': 'Volver a mostrar los datos',
  'OneFunding.TravelRule.SatoshiTest.Expired':
    'Se ha acabado el tiempo de la prueba. Puedes empezar otra.',
  'OneFunding.TravelRule.Signature.Refused': 'Esta firma no corresponde a la dirección.',
  'OneFunding.TravelRule.Signature.Step1Title': 'Copia el mensaje',
  'OneFunding.TravelRule.Signature.Step1Text': 'Está hecho para tu cuenta y esta dirección.',
  'OneFunding.TravelRule.Signature.Step2Title': 'Fírmalo en tu monedero',
  'OneFunding.TravelRule.Signature.Step2Text':
    'Busca «Sign message» (firmar mensaje). Firmar no mueve dinero ni muestra claves.',
  'OneFunding.TravelRule.Signature.Step3Title': 'Pega la firma',
  'OneFunding.TravelRule.Signature.Step3Text': 'O conecta tu monedero en nuestra web.',
  'OneFunding.TravelRule.Signature.Message': 'Mensaje',
  'OneFunding.TravelRule.Signature.Signature': 'Firma',
  'OneFunding.TravelRule.Signature.Paste': 'Pegar',
  'OneFunding.TravelRule.Signature.Verify': 'Verificar',
  'OneFunding.TravelRule.Signature.OnTheWeb': 'Terminar en la web',
  'OneFunding.TravelRule.Verified.Title': 'Dirección verificada',
  'OneFunding.TravelRule.Verified.Text_withdraw': 'No tendrás que verificarla otra vez.',
  'OneFunding.TravelRule.Verified.Text_deposit': 'Tu depósito ya no está retenido.',
  'OneFunding.WalletPay.NotAsked':
    'No hemos podido conectar con tu monedero. No se ha pagado nada: inténtalo de nuevo o elige otro método.',
  'OneFunding.Withdrawal.To': 'Destino',
  'OneFunding.Withdrawal.ToNamed': 'A {{name}}',
  'OneFunding.Withdrawal.memo': 'Memo',
  'OneFunding.Withdrawal.tag': 'Etiqueta de destino',
  'OneFunding.Withdrawal.Irreversible':
    'Una retirada de criptomonedas no se puede deshacer una vez enviada.',
  'OneFunding.Withdrawal.NotLoaded':
    'No hemos podido cargar el destinatario. No se ha enviado nada.',
  'OneFunding.Withdrawal.Problem.feeChanged':
    'La comisión ha cambiado, así que no se ha enviado nada. Revisa el nuevo total y confirma de nuevo.',
  'OneFunding.Withdrawal.Problem.outOfBounds':
    'Con su comisión, este importe está fuera de lo que puedes retirar ahora. Vuelve atrás para cambiarlo.',
  'OneFunding.Withdrawal.Problem.addressNotApproved':
    'Esta dirección aún no se ha aprobado. Abre el enlace del correo que te hemos enviado.',
  'OneFunding.Withdrawal.Problem.addressNotVerified':
    'Para este importe, antes hay que verificar la dirección. Vuelve atrás para hacerlo.',
  'OneFunding.Withdrawal.Problem.quoteExpired':
    'La oferta ha caducado, así que no se ha enviado nada. Vuelve atrás para ver los nuevos importes.',
  'OneFunding.Withdrawal.Problem.requestExpired':
    'Esta solicitud Lightning ha caducado. Pide otra al destinatario.',
  'OneFunding.Withdrawal.Problem.requestPaid': 'Esta solicitud Lightning ya se ha pagado.',
  'OneFunding.Withdrawal.Problem.rateExpired':
    'El tipo de cambio ha caducado, así que no se ha enviado nada. Revisa el nuevo total y confirma de nuevo.',
  'OneFunding.Withdrawal.Problem.accountRestricted':
    'Tu cuenta tiene restricciones, así que no se ha enviado nada. Habla con soporte antes de intentarlo de nuevo.',
  'OneFunding.Withdrawal.Problem.notPermitted': 'Tu organización no te permite iniciar retiradas.',
  'OneFunding.WithdrawalStatus.underWay.Title': 'Tu retirada está en camino',
  'OneFunding.WithdrawalStatus.underWay.Description':
    'Estamos enviando {{amount}}. Puedes seguirlo en tu historial.',
  'OneFunding.WithdrawalStatus.onHold.Title': 'Tu retirada está retenida',
  'OneFunding.WithdrawalStatus.onHold.Description': 'Enviaremos {{amount}} en cuanto se apruebe.',
  'OneFunding.WithdrawalStatus.sent.Title': 'Retirada enviada',
  'OneFunding.WithdrawalStatus.sent.Description': 'Hemos enviado {{amount}}.',
  'OneFunding.WithdrawalStatus.failed.Title': 'Tu retirada no se ha realizado',
  'OneFunding.WithdrawalStatus.failed.Description':
    'No hemos podido enviar {{amount}}. Vuelve a estar en tu saldo, con la comisión.',
  'OneFunding.WithdrawalStatus.Done': 'Listo',
  'OneFunding.WithdrawalStatus.ViewReceipt': 'Ver comprobante',
  'OneFunding.Fail.SomethingWentWrong':
    'No ha funcionado. Revisa tu conexión e inténtalo de nuevo.',
  'OneFunding.GainTrust.Title': 'Verifica este dispositivo',
  'OneFunding.StepUpTfa.NotConfiguredTitle': 'Configura antes un segundo factor',
  'OneFunding.StepUpTfa.NotConfiguredText':
    'Pedimos un segundo factor antes de que el dinero vaya a un sitio nuevo.',
  'OneFunding.StepUpTfa.GoToSecuritySettings': 'Ir a ajustes de seguridad',
  'OneFunding.ApprovalRequest.PendingApprovalTitle': 'Esperando aprobación',
  'OneFunding.ApprovalRequest.PendingApprovalDescription':
    'Otro miembro de tu organización tiene que aprobar esta dirección antes de que puedas retirar a ella.',
  'OneFunding.ApprovalRequest.Submit': 'Pedir aprobación',
  'OneFunding.ApprovalRequest.NotAllowed':
    'Tu rol en esta organización no permite añadir ni cambiar direcciones.',
  'OneFunding.FundingInputForm.EmailConfirmation.ConfirmAddressViaEmail': 'Confirmar por correo',
  'OneFunding.FundingInputForm.EmailConfirmation.WeHaveSentAnEmailWithLinkExpiringInOneHour':
    '<A>Hemos enviado un enlace a <EmailWrapper>{{emailAddress}}</EmailWrapper>.</A><B>Ábrelo antes de una hora para confirmar adónde pueden ir tus retiradas.</B>',
  'OneFunding.FundingInputForm.EmailConfirmation.Resend': 'Enviar el correo de nuevo',
  'OneFunding.FundingInputForm.EmailConfirmation.Resent': 'Hemos enviado un enlace nuevo',
  'OneFunding.Addresses.Select_crypto': 'Elige una dirección',
  'OneFunding.Addresses.Select_fiat': 'Elige una cuenta',
  'OneFunding.Addresses.Add_crypto': 'Añadir una dirección',
  'OneFunding.Addresses.Add_fiat': 'Añadir una cuenta bancaria',
  'OneFunding.Addresses.Edit_crypto': 'Cambiar nombre',
  'OneFunding.Addresses.Edit_fiat': 'Editar',
  'OneFunding.Addresses.EditTitle_crypto': 'Cambiar nombre de la dirección',
  'OneFunding.Addresses.EditTitle_fiat': 'Editar cuenta bancaria',
  'OneFunding.Addresses.Empty_crypto': 'Aún no has guardado ninguna dirección en esta red.',
  'OneFunding.Addresses.Empty_fiat':
    'Aún no has guardado ninguna cuenta bancaria para esta moneda.',
  'OneFunding.Addresses.Name_crypto': 'Nombre para esta dirección',
  'OneFunding.Addresses.Name_fiat': 'Nombre para esta cuenta',
  'OneFunding.Addresses.NameTaken': 'Ya usas este nombre',
  'OneFunding.Addresses.TooMany': 'Demasiados intentos. Espera unos minutos e inténtalo de nuevo.',
  'OneFunding.Addresses.LoadFailed': 'No hemos podido cargar lo que tienes guardado.',
  'OneFunding.Addresses.Search': 'Buscar',
  'OneFunding.Addresses.NoMatch': 'Nada coincide con «{{query}}».',
  'OneFunding.Addresses.Waiting': 'Aún no se puede usar',
  'OneFunding.Addresses.NeedsEmail': 'Confirmar por correo',
  'OneFunding.Addresses.NeedsApproval': 'Esperando aprobación',
  'OneFunding.Addresses.Save': 'Guardar',
  'OneFunding.Addresses.Saving': 'Guardando tu dirección',
  'OneFunding.Addresses.Continue': 'Continuar',
  'OneFunding.Addresses.Paste': 'Pegar',
  'OneFunding.Addresses.Scan': 'Escanea un código QR',
  'OneFunding.Addresses.EditField': 'Editar {{label}}',
  'OneFunding.Addresses.CountryCode': 'Prefijo del país',
  'OneFunding.Addresses.WrongNetwork': 'No es una dirección de {{network}}',
  'OneFunding.Addresses.OnlyThisNetwork':
    'El monedero debe aceptar {{asset}} por {{network}}. Lo que se envíe por otra red se puede perder.',
  'OneFunding.Addresses.MemoForExchanges':
    '{{label}}: introduce este dato si el destinatario te lo ha dado, como hacen los exchanges. Sin él, el dinero se puede perder.',
  'OneFunding.Addresses.OwnAccountOnly': 'La cuenta debe estar a tu nombre.',
  'OneFunding.Addresses.Step_1': '¿De quién es la cuenta?',
  'OneFunding.Addresses.Step_2': 'Escribe los datos de la cuenta',
  'OneFunding.Addresses.Step_3': '¿Cómo quieres llamarla?',
  'OneFunding.Addresses.Delete': 'Eliminar',
  'OneFunding.Addresses.DeleteTitle': '¿Eliminar {{name}}?',
  'OneFunding.Addresses.DeleteText':
    'Las retiradas en curso llegarán igualmente. Para volver a usarla, tendrás que añadirla de nuevo.',
  'OneFunding.Addresses.Deleted': '{{name}} se ha eliminado',
  'OneFunding.Addresses.LockedTitle': 'Tus ajustes están bloqueados',
  'OneFunding.Addresses.LockedText':
    'Mientras el bloqueo global de ajustes esté activado, no se pueden añadir, cambiar ni eliminar direcciones, cuentas bancarias ni tarjetas. Puedes seguir usando las que tienes.',
  'OneFunding.WorldPay.Cards.Title': 'Elige una tarjeta',
  'OneFunding.WorldPay.Cards.Empty': 'Paga con tu tarjeta',
  'OneFunding.WorldPay.Cards.EmptyText': 'Añade una Visa o una Mastercard a tu nombre.',
  'OneFunding.WorldPay.Cards.Expired': 'Caducada',
  'OneFunding.WorldPay.Cards.Full': 'Quita una de tus tarjetas para dejar sitio a otra.',
  'OneFunding.WorldPay.Cards.NotLoaded': 'No hemos podido cargar tus tarjetas.',
  'OneFunding.WorldPay.Remove.Button': 'Quitar',
  'OneFunding.WorldPay.Remove.Title': '¿Quitar esta tarjeta?',
  'OneFunding.WorldPay.Remove.Text':
    '{{card}} ya no se usará para pagar depósitos ni órdenes, ni siquiera los recurrentes.',
  'OneFunding.WorldPay.Remove.Failed': 'No hemos podido quitar esta tarjeta. Inténtalo de nuevo.',
  'OneFunding.WorldPay.Adding': 'Añadiendo tu tarjeta',
  'OneFunding.WorldPay.NotAdded': 'No hemos podido terminar de añadir tu tarjeta',
  'OneFunding.Deposit.Title': 'Depositar {{asset}}',
  'OneFunding.Deposit.Continue': 'Lo entiendo',
  'OneFunding.Deposit.Copied': 'Copiado',
  'OneFunding.Deposit.CopyFailed':
    'No hemos podido copiarlo. Selecciona el texto y cópialo a mano.',
  'OneFunding.Deposit.Share': 'Compartir',
  'OneFunding.Deposit.TryAgain': 'Reintentar',
  'OneFunding.Deposit.LoadFailed.Title': 'No hemos podido cargar tus datos de depósito',
  'OneFunding.Deposit.LoadFailed.Text': 'Revisa tu conexión e inténtalo de nuevo.',
  'OneFunding.Deposit.Pending.Title': '{{amount}} en camino',
  'OneFunding.Deposit.Pending.Text': 'Estará en tu cartera en cuanto se confirme.',
  'OneFunding.Deposit.Failed.Title': 'Depósito de {{amount}} no recibido',
  'OneFunding.Deposit.Failed.Text':
    'No se ha abonado nada en tu saldo. El motivo está en el comprobante.',
  'OneFunding.Deposit.Failed.Receipt': 'Ver comprobante',
  'OneFunding.Deposit.NotSeen.Title': 'Ahora mismo no podemos ver qué ha llegado',
  'OneFunding.Deposit.NotSeen.Text':
    'Seguimos comprobándolo. Si ya has enviado el dinero, no lo envíes otra vez.',
  'OneFunding.Deposit.Staked.Title': 'Haremos staking de tu {{asset}}',
  'OneFunding.Deposit.Staked.Text':
    'Auto Earn lo pone en staking cuando llega. El staking tiene riesgos y las recompensas no están garantizadas. Puedes desactivarlo en los ajustes de Auto Earn.',
  'OneFunding.WithdrawalHolds':
    'Aún no puedes retirar {{amount}} de depósitos recientes. Todo estará disponible el {{date}}.',
  'OneFunding.OtherMethod': 'Usar otro método',
  'OneFunding.OtherAsset': 'Depositar otra cosa',
  'OneFunding.NoFxRate': 'No hemos podido cargar el tipo de cambio. No se ha enviado nada.',
  'OneFunding.FxMargin': 'con un margen del {{margin}}',
  'OneFunding.NextFxRate': 'nuevo tipo de cambio en',
  'OneFunding.ShowInAsset': 'Mostrar en {{asset}}',
  'OneFunding.TravelRule.IntendedBeneficiary.Warning':
    'Con un importe de este tamaño, tenemos que comunicar tu nombre al proveedor que lo recibe.',
};
