import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** The texts of methods, their lists, their details and their forms. Screens keep their own. */
export const fundingSDKTexts = defineTexts({
  'Common.General.Fee': 'Fee',
  'Common.General.Close': 'Close',
  'Common.General.LearnMore': 'Learn more',
  'Common.Fees.NoFee': 'No fee',
  'Common.Fees.Free': 'Free',
  'Common.Fees.FeeAndTaxesApply': 'Fees and taxes apply',
  'Common.Fees.EquationFee': '{{equation}} fee',
  'Common.Fees.EquationFeeWithMax': '{{equation}} fee, at most {{maxFee}}',
  'Common.Fees.FeeLabelMinFee': '{{minFee}} minimum',
  'Common.Fees.FeeLabelMaxFee': '{{maxFee}} maximum',
  'Common.Fees.EquationPartFeeMin': 'at least <minFee></minFee>',
  'Common.Fees.EquationPartFeeMax': 'at most <maxFee></maxFee>',
  'Common.Limits.NoMinimum': 'No minimum',
  'Common.Limits.XAmountMinimum': '{{amount}} minimum',
  'Common.Limits.UpToXAmount': 'Up to {{amount}}',
  'Common.Limits.UpToXAmountDaily': 'Up to {{amount}} a day',
  'Common.Limits.UpToXAmountWeekly': 'Up to {{amount}} a week',
  'Common.Limits.UpToXAmountMonthly': 'Up to {{amount}} a month',
  'Common.ProcessingTime.NearInstant': 'Near-instant',
  'Common.ProcessingTime.WithinAnHour': 'Within an hour',
  'Common.ProcessingTime.UpToOneDay': '0–1 business days',
  'Common.ProcessingTime.OneToThreeDays': '1–3 business days',
  'Common.ProcessingTime.OneToFiveDays': '1–5 business days',
  'Common.MethodGrouping.Domestic': 'Domestic',
  'Common.MethodGrouping.International': 'International',
  'Common.MethodGrouping.Other': 'Other',
  'Common.MethodGrouping.Recommended': 'Recommended',
  'Common.MethodGrouping.OtherMethods': 'Other methods',
  'Common.TransferTypes.ACHTransfer': 'ACH transfer',
  'Common.TransferTypes.WireTransfer': 'Wire transfer',
  'Common.TransferTypes.BankTransfer': 'Bank transfer',
  'Common.MethodNamesAndDescription.DisplayName.ApplePay': 'Apple Pay',
  'Common.MethodNamesAndDescription.DisplayName.GooglePay': 'Google Pay',
  'Common.MethodNamesAndDescription.DisplayName.BankTransfer': 'Bank transfer',
  'Common.MethodNamesAndDescription.DisplayName.BillPay': 'Bill payment',
  'Common.MethodNamesAndDescription.DisplayName.Blik': 'BLIK',
  'Common.MethodNamesAndDescription.DisplayName.Card': 'Debit card',
  'Common.MethodNamesAndDescription.DisplayName.CashPickup': 'Cash pickup',
  'Common.MethodNamesAndDescription.DisplayName.EasyBankTransfer': 'Easy bank transfer',
  'Common.MethodNamesAndDescription.DisplayName.InstantWithdrawal': 'Instant withdrawal',
  'Common.MethodNamesAndDescription.DisplayName.LinkedBank': 'Linked bank account',
  'Common.MethodNamesAndDescription.DisplayName.Pix': 'PIX',
  'Common.MethodNamesAndDescription.DisplayName.Spei': 'SPEI',
  'Common.MethodNamesAndDescription.ViaManualTransferBankName': 'Via {{manualTransferBankName}}',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDeposit':
    'Pay with a debit or credit card in your wallet',
  'Common.MethodNamesAndDescription.WalletPayDescriptionDebitOnlyDeposit':
    'Pay with a debit card in your wallet',
  'Common.MethodNamesAndDescription.CardPayDescriptionDeposit': 'Pay with a card in your own name',
  'Common.MethodNamesAndDescription.EasyBankTransferDescription':
    'Approve the payment in your bank’s app',
  'Common.MethodNamesAndDescription.BillPayApayloDescription':
    'Pay it as a bill in your online banking',
  'Common.MethodNamesAndDescription.PlaidUSWithdrawalRTP.Description':
    'To a linked bank account, at any hour',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.Description':
    'Link your bank once, then deposit in seconds',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidUs.DescriptionLinked':
    'From your linked bank account',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PlaidEu.Description':
    'Approve the payment in your bank’s app',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.PayPal.Description':
    'From your PayPal account',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.Ideal.Description':
    'From your Dutch bank account',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.InteracEtransfer.Description':
    'Approve our request at your Canadian bank',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.InteracEtransfer.Description':
    'To your e-mail address, and from there to any Canadian bank',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.EtanaCustody.Description':
    'From your own Etana custody account',
  'Common.MethodNamesAndDescription.fiat.Default.deposit.AdyenPlnBlik.Description':
    'With a code from your bank’s app',
  'Common.MethodNamesAndDescription.fiat.Default.withdraw.MoneyGram.Description':
    'Collect cash at a MoneyGram location',
  'InfoItems.FirstDepositFree': 'First deposit free',
  'InfoItems.FundingStatus.NetworkDelays.Title': 'Delays on {{network}}',
  'InfoItems.FundingStatus.NetworkDelays.Description':
    'Transfers on {{network}} may take longer than usual right now.',
  'InfoItems.Overview.Method': 'Method',
  'InfoItems.Overview.Network': 'Network',
  'InfoItems.Overview.Total': 'Total',
  'InfoItems.Overview.FromBalance': 'Taken from your balance',
  'InfoItems.Overview.ToBalance': 'Added to your balance',
  'InfoItems.Overview.YouReceive': 'You receive',
  'InfoItems.Overview.RecipientReceives': 'Recipient receives',
  'InfoItems.WithdrawalInitial.TotalBalance': 'Total balance',
  'InfoItems.WithdrawalInitial.AvailableToWithdraw': 'Available to withdraw',
  'InfoItems.WithdrawalInitial.AvailableNow': 'Available now',
  'InfoItems.WithdrawalInitial.TransactionLimit': 'Transaction limit',
  'InfoItems.WithdrawalInitial.PortfolioWideHolds': 'Withdrawal holds',
  'InfoItems.WithdrawalInitial.PortfolioWideHoldsDetails.HoldX': 'Hold {{holdNumber}}',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MinimumWithdrawal': 'Minimum withdrawal',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.DailyLimit': 'Daily limit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.WeeklyLimit': 'Weekly limit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.MonthlyLimit': 'Monthly limit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingDailyLimit':
    'Remaining daily limit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingWeeklyLimit':
    'Remaining weekly limit',
  'InfoItems.WithdrawalInitial.TransactionLimitDetails.RemainingMonthlyLimit':
    'Remaining monthly limit',
  'Deposit.FlatDepositBankDetails.VorlanBankDetailsTitle': '{{APP_TITLE}} bank details',
  'Deposit.FlatDepositBankDetails.VirtualAccountDetailsTitle': 'Your account details',
  'Deposit.FlatDepositBankDetails.ProcessingTime': 'Processing time',
  'Deposit.FlatDepositBankDetails.MinimumDeposit': 'Minimum deposit',
  'Deposit.FlatDepositBankDetails.MaximumDeposit': 'Maximum deposit',
  'Deposit.FlatDepositBankDetails.OpenPaydText':
    'This {{asset}} account is yours alone, so your transfer needs no reference.',
  'Deposit.FlatDepositBankDetails.SEPAText':
    'Send {{asset}} by <Bold>SEPA</Bold> only. Other transfers are returned. <Link>Learn more</Link>',
  'Deposit.FlatDepositBankDetails.FPSText':
    'Send {{asset}} by <Bold>Faster Payments</Bold> only. Other transfers are returned. <Link>Learn more</Link>',
  'Deposit.FlatDepositBankDetails.Fields.name_on_account': 'Account name',
  'Deposit.FlatDepositBankDetails.Fields.address': 'Account holder’s address',
  'Deposit.FlatDepositBankDetails.Fields.bank': 'Bank',
  'Deposit.FlatDepositBankDetails.Fields.bank_address': 'Bank address',
  'Deposit.FlatDepositBankDetails.Fields.account': 'Account number',
  'Deposit.FlatDepositBankDetails.Fields.routing': 'Routing number',
  'Deposit.FlatDepositBankDetails.Fields.iban': 'IBAN',
  'Deposit.FlatDepositBankDetails.Fields.bic': 'BIC',
  'Deposit.FlatDepositBankDetails.Fields.swift': 'SWIFT code',
  'Deposit.FlatDepositBankDetails.Fields.sort_code': 'Sort code',
  'Deposit.FlatDepositBankDetails.Fields.bsb': 'BSB',
  'Deposit.FlatDepositBankDetails.Fields.transit': 'Transit number',
  'Deposit.FlatDepositBankDetails.Fields.reference': 'Reference',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsRequired': '{{fieldLabel}} is required',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldIsInvalid':
    '{{fieldLabel}} isn’t valid. Check it for a typo.',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXDigits':
    '{{fieldLabel}} needs at least {{minimum}} digits',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustBeAtLeastXChars':
    '{{fieldLabel}} needs at least {{minimum}} characters',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceedDigits':
    '{{fieldLabel}} can have at most {{maximum}} digits',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustNotExceed':
    '{{fieldLabel}} can have at most {{maximum}} characters',
  'OneFunding.FundingInputForm.AnyField.CommonError.FieldMustMatch':
    '{{fieldLabel}} isn’t in the right format',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.label': 'Address',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.address.error':
    'This isn’t an address on the network you chose',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.memo.label': 'Memo',
  'OneFunding.FundingInputForm.AnyField.crypto.AnyMethod.tag.label': 'Destination tag',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.name_on_account.label':
    'Name on the account',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account.label': 'Account number',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_type.label': 'Account type',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount.label': 'Account number',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bankaccount_or_iban.label':
    'Account number or IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank.label': 'Bank name',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bank_address.label': 'Bank address',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.address.label': 'Your address',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.country.label': 'Country',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.routing.label': 'Routing number',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.iban.label': 'IBAN',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bic.label': 'BIC',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.swift.label': 'SWIFT code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.sort_code.label': 'Sort code',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.bsb.label': 'BSB',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.transit.label': 'Transit number',
  'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.label': 'E-mail',
});
