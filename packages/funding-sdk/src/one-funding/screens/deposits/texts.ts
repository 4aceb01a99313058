/*
 * Defines the wording that deposit screens share, available as the `depositTexts` object or
 * through its `useTranslation` hook. Callers of `t` fill the placeholders in double braces, so
 * renaming one means changing those calls too. For instance, `amount` comes from
 * `useArrivalWriter`: the pending title reads "250 XRP is on its way", or "XRP is on its way" when
 * the amount is unknown.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { fundingSDKTexts } from '../../../core/texts';

/** What the screens of several kinds of deposit say. */
export const depositTexts = defineTexts(
  {
    'OneFunding.Deposit.Title': 'Deposit {{asset}}',
    'OneFunding.Deposit.Continue': 'I understand',
    'OneFunding.Deposit.Copied': 'Copied',
    'OneFunding.Deposit.CopyFailed': 'We couldn’t copy that. Select the text and copy it by hand.',
    'OneFunding.Deposit.Share': 'Share',
    'OneFunding.Deposit.TryAgain': 'Try again',
    'OneFunding.Deposit.LoadFailed.Title': 'We couldn’t load your deposit details',
    'OneFunding.Deposit.LoadFailed.Text': 'Check your connection and try again.',
    'OneFunding.Deposit.Pending.Title': '{{amount}} is on its way',
    'OneFunding.Deposit.Pending.Text': 'It will be in your portfolio as soon as it’s confirmed.',
    'OneFunding.Deposit.Failed.Title': '{{amount}} didn’t arrive',
    'OneFunding.Deposit.Failed.Text': 'Nothing was added to your balance. The receipt says why.',
    'OneFunding.Deposit.Failed.Receipt': 'View receipt',
    'OneFunding.Deposit.NotSeen.Title': 'We can’t see right now what has arrived',
    'OneFunding.Deposit.NotSeen.Text':
      'We keep looking. If you’ve already sent your money, don’t send it again.',
    'OneFunding.Deposit.Staked.Title': 'Your {{asset}} will be staked for you',
    'OneFunding.Deposit.Staked.Text':
      'Auto Earn stakes it as it arrives. Staking has risks, and rewards aren’t guaranteed. You can switch it off in your Auto Earn settings.',
  },
  fundingSDKTexts,
);
/**
 * For the neighbouring files: the folder's index passes on `depositTexts` alone.
 */
export const { useTranslation } = depositTexts;
