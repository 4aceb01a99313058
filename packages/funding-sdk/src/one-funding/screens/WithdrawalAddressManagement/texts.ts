/*
 * Holds the wording for listing, adding, editing, confirming and deleting withdrawal addresses.
 * defineTexts takes it together with fundingSDKTexts and gives back useTranslation, whose t the
 * screens and the saving hooks call with a key and, where needed, values. Callers rely on the
 * exact keys: useAddressSaving switches between 'OneFunding.ApprovalRequest.Submit' and
 * 'OneFunding.Addresses.Save' for its button, and useErrorToast falls back to
 * 'OneFunding.Fail.SomethingWentWrong'. A key that is renamed here has to be renamed in its
 * callers too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { fundingSDKTexts } from '../../../core/texts';

/**
 * Words in double braces are filled from the values given to t: DeleteTitle with the name
 * 'Savings' reads 'Delete Savings?'. Their names must therefore match what callers pass, in a
 * translation too. Keys ending in _crypto and _fiat are pairs that say the same for a wallet
 * address and for a bank account. The Step_ keys are put together at run time from the number of
 * the current field group, so a search for 'Step_2' finds no caller, and a further group would
 * need a heading here. The tags in the e-mail text belong to its wording and have to survive
 * translation.
 */
export const { useTranslation, Trans } = defineTexts(
  {
    'OneFunding.Fail.SomethingWentWrong':
      'That didn’t work. Check your connection, then try again.',
    'OneFunding.GainTrust.Title': 'Verify this device',
    'OneFunding.StepUpTfa.NotConfiguredTitle': 'Set up two-factor authentication first',
    'OneFunding.StepUpTfa.NotConfiguredText':
      'We ask for a second factor before money can go somewhere new.',
    'OneFunding.StepUpTfa.GoToSecuritySettings': 'Go to security settings',
    'OneFunding.ApprovalRequest.PendingApprovalTitle': 'Waiting for approval',
    'OneFunding.ApprovalRequest.PendingApprovalDescription':
      'Another member of your organization has to approve this address before you can withdraw to it.',
    'OneFunding.ApprovalRequest.Submit': 'Request approval',
    'OneFunding.ApprovalRequest.NotAllowed':
      'Your role in this organization doesn’t allow adding or changing addresses.',
    'OneFunding.FundingInputForm.EmailConfirmation.ConfirmAddressViaEmail': 'Confirm by e-mail',
    'OneFunding.FundingInputForm.EmailConfirmation.WeHaveSentAnEmailWithLinkExpiringInOneHour':
      '<A>We’ve sent a link to <EmailWrapper>{{emailAddress}}</EmailWrapper>.</A><B>Open it within an hour to confirm where your withdrawals may go.</B>',
    'OneFunding.FundingInputForm.EmailConfirmation.Resend': 'Send the e-mail again',
    'OneFunding.FundingInputForm.EmailConfirmation.Resent': 'We’ve sent a new link',

    'OneFunding.Addresses.Select_crypto': 'Choose an address',
    'OneFunding.Addresses.Select_fiat': 'Choose an account',
    'OneFunding.Addresses.Add_crypto': 'Add an address',
    'OneFunding.Addresses.Add_fiat': 'Add a bank account',
    'OneFunding.Addresses.Edit_crypto': 'Rename',
    'OneFunding.Addresses.Edit_fiat': 'Edit',
    'OneFunding.Addresses.EditTitle_crypto': 'Rename address',
    'OneFunding.Addresses.EditTitle_fiat': 'Edit bank account',
    'OneFunding.Addresses.Empty_crypto': 'You haven’t saved an address on this network yet.',
    'OneFunding.Addresses.Empty_fiat': 'You haven’t saved a bank account for this currency yet.',
    'OneFunding.Addresses.Name_crypto': 'Name for this address',
    'OneFunding.Addresses.Name_fiat': 'Name for this account',
    'OneFunding.Addresses.NameTaken': 'You already use this name',
    'OneFunding.Addresses.TooMany': 'Too many attempts. Wait a few minutes, then try again.',
    'OneFunding.Addresses.LoadFailed': 'We couldn’t load what you have saved.',
    'OneFunding.Addresses.Search': 'Search',
    'OneFunding.Addresses.NoMatch': 'Nothing matches “{{query}}”.',
    'OneFunding.Addresses.Waiting': 'Not usable yet',
    'OneFunding.Addresses.NeedsEmail': 'Confirm by e-mail',
    'OneFunding.Addresses.NeedsApproval': 'Waiting for approval',
    'OneFunding.Addresses.Save': 'Save',
    'OneFunding.Addresses.Saving': 'Saving your address',
    'OneFunding.Addresses.Continue': 'Continue',
    'OneFunding.Addresses.Paste': 'Paste',
    'OneFunding.Addresses.Scan': 'Scan a QR code',
    'OneFunding.Addresses.EditField': 'Edit {{label}}',
    'OneFunding.Addresses.CountryCode': 'Country code',
    'OneFunding.Addresses.WrongNetwork': 'This isn’t an address on {{network}}',
    'OneFunding.Addresses.OnlyThisNetwork':
      'The wallet must take {{asset}} on {{network}}. What is sent on another network may be lost.',
    'OneFunding.Addresses.MemoForExchanges':
      '{{label}}: enter it if the recipient gave you one, as exchanges do. Without it, the money may be lost.',
    'OneFunding.Addresses.OwnAccountOnly': 'The account must be in your own name.',
    'OneFunding.Addresses.Step_1': 'Who holds the account?',
    'OneFunding.Addresses.Step_2': 'Enter the account’s details',
    'OneFunding.Addresses.Step_3': 'What do you want to call it?',
    'OneFunding.Addresses.Delete': 'Delete',
    'OneFunding.Addresses.DeleteTitle': 'Delete {{name}}?',
    'OneFunding.Addresses.DeleteText':
      'Withdrawals that are under way still arrive. To use it again, you’ll have to add it again.',
    'OneFunding.Addresses.Deleted': '{{name}} was deleted',
  },
  fundingSDKTexts,
);
