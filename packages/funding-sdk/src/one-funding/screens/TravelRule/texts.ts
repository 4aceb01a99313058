/*
 * Holds the English texts of the travel rule screens and exports the useTranslation hook through
 * which they read them. The screens pass a key to `t`, with values for the placeholders where a
 * text has some. The shared funding texts are handed over beside this table, and screens also ask
 * the same `t` for general keys that aren't listed here, such as COMMON.GOT_IT.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { fundingSDKTexts } from '../../../core/texts';

/**
 * Many keys are put together at run time, so a search for the full key may find no use of it.
 * `Verified.Text_${mode}` becomes Text_withdraw or Text_deposit, a classification of hosted picks
 * SelfAttestation.hosted, and the row name TimeLeft picks SatoshiTest.TimeLeft, "Time left".
 * Rename a key together with the value that completes it. Placeholders must match the names passed
 * in: "Send exactly {{amount}}" with an amount of "0.00001234 BTC" reads "Send exactly 0.00001234
 * BTC".
 */
export const { useTranslation } = defineTexts(
  {
    'OneFunding.TravelRule.Common.OwnershipVerification': 'Verify address',
    'OneFunding.TravelRule.Common.Continue': 'Continue',
    'OneFunding.TravelRule.Common.Done': 'Done',
    'OneFunding.TravelRule.Common.Failed': 'That didn’t work. Please try again.',
    'OneFunding.TravelRule.Common.NotAccepted': 'We couldn’t accept this. Try another way.',
    'OneFunding.TravelRule.Common.LoadFailed': 'We couldn’t load this verification.',

    'OneFunding.TravelRule.AddressType.Title_withdraw': 'Where is this going?',
    'OneFunding.TravelRule.AddressType.Title_deposit': 'Where did this come from?',
    'OneFunding.TravelRule.AddressType.private': 'My own wallet',
    'OneFunding.TravelRule.AddressType.privateText': 'I hold its keys, in an app or on a device.',
    'OneFunding.TravelRule.AddressType.hosted': 'Another provider',
    'OneFunding.TravelRule.AddressType.hostedText': 'An account at an exchange or a custodian.',

    'OneFunding.TravelRule.Regulations.Link': 'Why do we ask?',
    'OneFunding.TravelRule.Regulations.Title': 'The travel rule',
    'OneFunding.TravelRule.Regulations.Text':
      'The law requires us to know who is at the other end of a larger crypto transfer, as banks must for payments. You verify each address once, and we never ask for its keys or recovery phrase.',

    'OneFunding.TravelRule.Method.Title': 'Show that it’s yours',
    'OneFunding.TravelRule.Method.None': 'This address can’t be verified in the app.',
    'OneFunding.TravelRule.Method.selfAttestation': 'Declare it',
    'OneFunding.TravelRule.Method.selfAttestationText': 'The quickest: confirm that you own it.',
    'OneFunding.TravelRule.Method.satoshiTest': 'Send a test deposit',
    'OneFunding.TravelRule.Method.satoshiTestText': 'A small amount, which goes to your balance.',
    'OneFunding.TravelRule.Method.digitalSignature': 'Sign a message',
    'OneFunding.TravelRule.Method.digitalSignatureText': 'With your wallet. It costs nothing.',

    'OneFunding.TravelRule.SelfAttestation.Title': 'Your declaration',
    'OneFunding.TravelRule.SelfAttestation.private': 'I own this wallet, and I alone control it.',
    'OneFunding.TravelRule.SelfAttestation.hosted':
      'This address belongs to an account at another provider.',
    'OneFunding.TravelRule.SelfAttestation.Confirm': 'Confirm',

    'OneFunding.TravelRule.SatoshiTest.Step1Title': 'Use this very wallet',
    'OneFunding.TravelRule.SatoshiTest.Step1Text': 'The deposit must come from {{address}}.',
    'OneFunding.TravelRule.SatoshiTest.Step2Title': 'Send the exact amount',
    'OneFunding.TravelRule.SatoshiTest.Step2Text':
      'We name a small amount of {{asset}}. Send it on {{network}}, with the network’s fee on top.',
    'OneFunding.TravelRule.SatoshiTest.Step3Title': 'Send it in time',
    'OneFunding.TravelRule.SatoshiTest.Step3Text':
      'Once it arrives, the wallet is verified and the amount is added to your balance.',
    'OneFunding.TravelRule.SatoshiTest.Start': 'Start the test',
    'OneFunding.TravelRule.SatoshiTest.Send': 'Send exactly {{amount}}',
    'OneFunding.TravelRule.SatoshiTest.SendSome': 'Send a small amount of {{asset}}',
    'OneFunding.TravelRule.SatoshiTest.Amount': 'Amount',
    'OneFunding.TravelRule.SatoshiTest.Network': 'Network',
    'OneFunding.TravelRule.SatoshiTest.To': 'Send to',
    'OneFunding.TravelRule.SatoshiTest.From': 'Send from',
    'OneFunding.TravelRule.SatoshiTest.Memo': 'Memo or tag (required)',
    'OneFunding.TravelRule.SatoshiTest.TimeLeft': 'Time left',
    'OneFunding.TravelRule.SatoshiTest.HowItWorks': 'How it works',
    'OneFunding.TravelRule.SatoshiTest.Sent': 'I’ve sent it',
    'OneFunding.TravelRule.SatoshiTest.ConfirmTitle': 'Have you sent {{amount}}?',
    'OneFunding.TravelRule.SatoshiTest.ConfirmText':
      'Another amount, or one from another wallet, can’t verify this address.',
    'OneFunding.TravelRule.SatoshiTest.Yes': 'Yes, it’s sent',
    'OneFunding.TravelRule.SatoshiTest.NotYet': 'Not yet',
    'OneFunding.TravelRule.SatoshiTest.PendingTitle': 'Waiting for your deposit',
    'OneFunding.TravelRule.SatoshiTest.PendingText':
      'The network may take a while to confirm it. You can leave and come back.',
    'OneFunding.TravelRule.SatoshiTest.ShowDetails': 'Show the details again',
    'OneFunding.TravelRule.SatoshiTest.Expired':
      'The test ran out of time. You can start a new one.',

    'OneFunding.TravelRule.Signature.Refused': 'This signature doesn’t fit the address.',
    'OneFunding.TravelRule.Signature.Step1Title': 'Copy the message',
    'OneFunding.TravelRule.Signature.Step1Text': 'It is made for your account and this address.',
    'OneFunding.TravelRule.Signature.Step2Title': 'Sign it in your wallet',
    'OneFunding.TravelRule.Signature.Step2Text':
      'Look for “Sign message”. Signing moves no money and shows no keys.',
    'OneFunding.TravelRule.Signature.Step3Title': 'Paste the signature',
    'OneFunding.TravelRule.Signature.Step3Text': 'Or connect your wallet on our website.',
    'OneFunding.TravelRule.Signature.Message': 'Message',
    'OneFunding.TravelRule.Signature.Signature': 'Signature',
    'OneFunding.TravelRule.Signature.Paste': 'Paste',
    'OneFunding.TravelRule.Signature.Verify': 'Verify',
    'OneFunding.TravelRule.Signature.OnTheWeb': 'Finish on the web',

    'OneFunding.TravelRule.Verified.Title': 'Address verified',
    'OneFunding.TravelRule.Verified.Text_withdraw': 'You won’t have to verify it again.',
    'OneFunding.TravelRule.Verified.Text_deposit': 'Your deposit is no longer on hold.',
  },
  fundingSDKTexts,
);
