/*
 * Holds the English wording of the Latin American funding screens and makes the translation
 * function and the Trans component that those screens import. The screens know only the keys, and
 * the wording is looked up when they render. Plain sentences go through useTranslation, while
 * sentences with a link inside go through Trans. The texts of the deposit screens are handed to
 * the same call as a second argument.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { depositTexts } from '../deposits';

/**
 * Many keys are put together at run time, so a search for the whole key may find no use:
 * PixKey.email comes from a dropdown id, and GeneratingPIXCode.Title from an argument of the
 * loading screen. Rename such a key only together with the code that builds it. Names in double
 * braces, such as {{stablecoinAssetCode}}, must equal the properties that the caller passes, and
 * the LearnMoreLink and TermsLink tags must equal the names given to Trans, or the value or link
 * will not appear in the sentence.
 */
export const { useTranslation, Trans } = defineTexts(
  {
    'OneFunding.FundingInputForm.EnterField': 'Your {{field}}',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.label': 'CPF or CNPJ',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cpf.error':
      'That isn’t a valid CPF or CNPJ. Check its digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.pix_key_type.label': 'Kind of key',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.label': 'Phone number',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone.error':
      'Enter the whole number with its country code, such as +55 41 98765 4321.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.email.error':
      'That isn’t a valid e-mail address.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.label': 'Random key',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.random.error':
      'A random key has 32 letters and digits in five groups. Copy it from your bank’s app.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.label': 'CUIT or CUIL',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cuit.error':
      'That isn’t a valid CUIT or CUIL. Check its 11 digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.label': 'CBU, CVU or alias',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.cbu.error':
      'That isn’t a valid CBU, CVU or alias. A CBU has 22 digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.label': 'CURP or RFC',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.curp.error':
      'That isn’t a valid CURP or RFC. Check its letters and digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.label': 'CLABE',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.clabe.error':
      'That isn’t a valid CLABE. Check its 18 digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_type.label': 'Document',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.label': 'Document number',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.document_number.error':
      'That isn’t a valid number for this document.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.label': 'Account number',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.account_number.error':
      'An account number has up to 20 digits.',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.label': 'Phone number',
    'OneFunding.FundingInputForm.AnyField.fiat.AnyMethod.phone_number.error':
      'Enter the whole number with its country code, such as +57 300 123 4567.',

    'OneFunding.PayAmigo.Continue': 'Continue',
    'OneFunding.PayAmigo.PixKey.Title': 'Your PIX key',
    'OneFunding.PayAmigo.PixKey.cpf': 'CPF or CNPJ',
    'OneFunding.PayAmigo.PixKey.phone': 'Phone number',
    'OneFunding.PayAmigo.PixKey.email': 'E-mail',
    'OneFunding.PayAmigo.PixKey.random': 'Random key',
    'OneFunding.PayAmigo.ArsAccount.Title': 'Your bank account',
    'OneFunding.PayAmigo.OwnAccount': 'The account has to be in your own name.',
    'OneFunding.PayAmigo.CopIdentity.Title': 'Your identity document',
    'OneFunding.PayAmigo.CopIdentity.CC': 'Cédula de ciudadanía',
    'OneFunding.PayAmigo.CopIdentity.CE': 'Cédula de extranjería',
    'OneFunding.PayAmigo.CopIdentity.TI': 'Tarjeta de identidad',
    'OneFunding.PayAmigo.CopIdentity.NIT': 'NIT',
    'OneFunding.PayAmigo.CopIdentity.PP': 'Passport',
    'OneFunding.PayAmigo.CopIdentity.TE': 'Tarjeta de extranjería',
    'OneFunding.PayAmigo.CopIdentity.DIE': 'Foreign identity document',
    'OneFunding.PayAmigo.CopBank.Title': 'Choose your bank',
    'OneFunding.PayAmigo.CopBank.Search': 'Search banks',
    'OneFunding.PayAmigo.CopBank.Empty': 'No bank goes by that name',
    'OneFunding.PayAmigo.CopAccount.Title': 'Your bank account',
    'OneFunding.PayAmigo.CopAccount.Note': 'Your account at {{bank}}, in your own name.',
    'OneFunding.PayAmigo.CopPhone.Title': 'Your phone number',
    'OneFunding.PayAmigo.CopAccount.savings': 'Savings',
    'OneFunding.PayAmigo.CopAccount.checking': 'Checking',

    'OneFunding.PayAmigo.GeneratingBankDetails.Title': 'Getting your bank details',
    'OneFunding.PayAmigo.GeneratingBankDetails.Subtitle': 'This takes only a moment.',
    'OneFunding.PayAmigo.GeneratingPIXCode.Title': 'Creating your PIX code',
    'OneFunding.PayAmigo.GeneratingPIXCode.Subtitle': 'This takes only a moment.',
    'OneFunding.PayAmigo.Deposit.Credited': 'Added to your balance',
    'OneFunding.PayAmigo.Deposit.ExpiresIn': 'Pay within',
    'OneFunding.PayAmigo.Deposit.ExactAmount': 'Send exactly this amount, in one payment.',
    'OneFunding.PayAmigo.Deposit.Paid.Button': 'Done',
    'OneFunding.PayAmigo.Deposit.Expired.Title': 'These details have expired',
    'OneFunding.PayAmigo.Deposit.Expired.Text':
      'Don’t pay to them any more. New details come with the current exchange rate.',
    'OneFunding.PayAmigo.Deposit.Expired.Button': 'Get new details',
    'OneFunding.PayAmigo.Deposit.Refused.Title': 'We couldn’t create this deposit',
    'OneFunding.PayAmigo.Deposit.Refused.amount':
      'The amount is outside what you can deposit now. Go back to change it.',
    'OneFunding.PayAmigo.Deposit.Refused.details':
      'Something that you entered wasn’t accepted. Go back to check it.',
    'OneFunding.PayAmigo.Deposit.Refused.Button': 'Go back',
    'OneFunding.PayAmigo.Pix.Hint':
      'Scan this in your bank’s app, or copy the code and paste it there.',
    'OneFunding.PayAmigo.Pix.Copy': 'Copy PIX code',
    'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Alias': 'Alias',
    'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Cbu': 'CBU',
    'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Beneficiary': 'Beneficiary',
    'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.DestinationBank': 'Bank',
    'Deposit.FlatDepositBankDetails.ARSDeposit.BankDepositInfoField.Reference': 'Reference',
    'Deposit.FlatDepositBankDetails.ARSDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
      'Send the money from this account only',
    'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Alias': 'Alias',
    'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Cbu': 'Account number',
    'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Beneficiary': 'Beneficiary',
    'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.DestinationBank': 'Bank',
    'Deposit.FlatDepositBankDetails.COPDeposit.BankDepositInfoField.Reference': 'Reference',
    'Deposit.FlatDepositBankDetails.COPDeposit.DepositMustBeSentFromThisCbuCvuOrAlias':
      'Send the money from your account at',
    'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Clabe': 'CLABE',
    'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Beneficiary': 'Beneficiary',
    'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.DestinationBank': 'Bank',
    'Deposit.FlatDepositBankDetails.MXNDeposit.BankDepositInfoField.Reference': 'Reference',

    'OneFunding.PayAmigo.Destination.pix_key': 'PIX key',
    'OneFunding.PayAmigo.Destination.clabe': 'CLABE',
    'OneFunding.PayAmigo.Destination.cbu': 'CBU, CVU or alias',
    'OneFunding.PayAmigo.Destination.account_number': 'Account number',
    'OneFunding.PayAmigo.Destination.bank': 'Bank',
    'OneFunding.PayAmigo.PayAmigoWithdrawalUSDConversionPostNote':
      'We convert your dollars to reais for this payment. <LearnMoreLink>Learn more</LearnMoreLink>',
    'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteTitle':
      'Paid from your USD balance',
    'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteText':
      'We convert your dollars to pesos for this payment. <LearnMoreLink>Learn more</LearnMoreLink>',
    'OneFunding.PayAmigo.WithdrawalConfirmationDisclaimer':
      'PayAmigo makes this payment. By confirming, you accept its <TermsLink>terms and conditions</TermsLink>.',
    'OneFunding.PayAmigo.Disclaimer':
      'PayAmigo handles these payments. By continuing, you accept its <TermsLink>terms and conditions</TermsLink>.',

    'OneFunding.FxInstructions.Title': 'How it works',
    'OneFunding.FxInstructions.Deposit.ConversionTitle': 'Pay in {{asset}}, receive {{base}}',
    'OneFunding.FxInstructions.Deposit.ConversionText':
      'You see the exchange rate before you pay, and it holds until you have.',
    'OneFunding.FxInstructions.Withdrawal.ConversionTitle': 'From {{base}} to {{asset}}',
    'OneFunding.FxInstructions.Withdrawal.ConversionText':
      'You see the exchange rate and the total before you confirm.',
    'OneFunding.FxInstructions.OwnNameTitle': 'Use an account in your own name',
    'OneFunding.FxInstructions.OwnNameText': 'Payments from or to anybody else are returned.',
    'OneFunding.FxInstructions.TimeText': 'That is how long it usually takes.',
    'OneFunding.FxInstructions.Deposit.NoFeeTitle': 'No fee',
    'OneFunding.FxInstructions.Deposit.NoFeeText': 'All that you send is converted.',
    'OneFunding.FxInstructions.Deposit.NoFeeOnTopTitle': 'No fee on top',
    'OneFunding.FxInstructions.Deposit.NoFeeOnTopText':
      'The exchange rate includes a margin of {{margin}}.',
    'OneFunding.FxInstructions.Deposit.FeeFirstFreeTitle': 'Your first deposit is free',
    'OneFunding.FxInstructions.Deposit.FeeFirstFreeText': 'After that, each costs {{fee}}.',
    'OneFunding.FxInstructions.Deposit.FeeTitle': 'Fee of {{fee}}',
    'OneFunding.FxInstructions.Deposit.FeeText': 'It is taken from what you send.',
    'OneFunding.FxInstructions.Withdrawal.FeeTitle': 'Fee of {{fee}}',
    'OneFunding.FxInstructions.Withdrawal.FeeText': 'It is taken from the amount that you enter.',

    'OneFunding.StablecoinConversion.AmountInput.DepositTrigger': 'You receive {{stablecoinAsset}}',
    'OneFunding.StablecoinConversion.AmountInput.DepositTitle':
      'Received as {{stablecoinAssetCode}}',
    'OneFunding.StablecoinConversion.AmountInput.DepositDescription':
      'We convert your {{fiatAssetName}} ({{fiatAssetCode}}) to {{stablecoinAssetName}} ({{stablecoinAssetCode}}) as soon as it arrives.',
    'OneFunding.StablecoinConversion.AmountInput.WithdrawalTrigger':
      'Paid from {{stablecoinAsset}}',
    'OneFunding.StablecoinConversion.AmountInput.WithdrawalTitle':
      'Paid from {{stablecoinAssetCode}}',
    'OneFunding.StablecoinConversion.AmountInput.WithdrawalDescription':
      'We convert your {{stablecoinAssetName}} ({{stablecoinAssetCode}}) to {{fiatAssetName}} ({{fiatAssetCode}}) before it leaves.',

    'OneFunding.FxBalance.Title': 'What you can withdraw',
    'OneFunding.FxBalance.Balance': '{{asset}} balance',
    'OneFunding.FxBalance.Available': 'Available now',
    'OneFunding.FxBalance.Worth': 'At the current rate',
  },
  depositTexts,
);
