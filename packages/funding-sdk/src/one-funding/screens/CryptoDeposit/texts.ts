/*
 * Holds the English texts of the crypto deposit screens and gives them a typed translation hook.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { depositTexts } from '../deposits';

/**
 * Merged with the texts shared by the deposit screens, so one t serves both sets; the Share
 * button's text, for instance, is not among those listed here. Names in double braces are filled
 * from the values passed to t and must match them: the label "Memo" and the value "123" turn
 * MemoBeside into "Memo (required): 123". A renamed key or placeholder has to change in the
 * screens as well.
 */
export const { useTranslation } = defineTexts(
  {
    'OneFunding.CryptoDeposit.OnlyThisNetwork':
      'Send only {{asset}} on {{network}} to this address. Anything else may be lost.',
    'OneFunding.CryptoDeposit.Copy': 'Copy',
    'OneFunding.CryptoDeposit.MemoBeside': '{{label}} (required): {{value}}',
    'OneFunding.CryptoDeposit.CopyAddress': 'Copy address',
    'OneFunding.CryptoDeposit.EnlargeCode': 'Enlarge the QR code',
    'OneFunding.CryptoDeposit.FullAddress': 'Show in full',
    'OneFunding.CryptoDeposit.YourAddress': 'Your {{asset}} address',
    'OneFunding.CryptoDeposit.Addresses': 'Your addresses',
    'OneFunding.CryptoDeposit.NewAddress': 'Create a new address',
    'OneFunding.CryptoDeposit.NewAddressFailed': 'We couldn’t create a new address. Try again.',
    'OneFunding.CryptoDeposit.AddressLimit':
      'You have all {{count}} addresses that this network allows.',
    'OneFunding.CryptoDeposit.Unused': 'Unused',
    'OneFunding.CryptoDeposit.Network': 'Network',
    'OneFunding.CryptoDeposit.ValidUntil': 'Valid until',
    'OneFunding.CryptoDeposit.MemoNeeded':
      'Enter the {{label}} as well as the address. Without it, we can’t tell that the deposit is yours.',
    'OneFunding.CryptoDeposit.Instructions.Network.Title': 'Send on {{network}} only',
    'OneFunding.CryptoDeposit.Instructions.Network.Text':
      'Choose the same network in the wallet you send from. {{asset}} sent on another may be lost for good.',
    'OneFunding.CryptoDeposit.Instructions.Minimum.Text': 'Smaller deposits can’t be credited.',
    'OneFunding.CryptoDeposit.Instructions.Time.Text':
      'That is how long the network usually takes to confirm a deposit.',
  },
  depositTexts,
);
