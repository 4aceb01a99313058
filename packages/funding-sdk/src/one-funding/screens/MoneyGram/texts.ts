/*
 * Holds the wording of the cash pickup screens and hands out the hook that reads it. The keys are
 * grouped by screen: instructions, review, disclosures and fraud warning. Those screens put many
 * keys together at run time from a prefix and a short name, such as a step, a disclosure or a
 * warning. A plain search for a full key may therefore find no use of it, and renaming one means
 * changing the short name in the screen's list as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Disclosures.Intro and FraudWarning.Summary take the same two figures: total is what is sent,
 * amount is what is collected in cash. Both arrive already formatted with their currency, so the
 * texts must not add one. The periods in the disclosures (30 minutes, 45 days, 180 days) are plain
 * words that no code here computes. The situations begin in lower case because they finish the
 * sentence of NeverSendMoneyInFollowing. Situation1 and Situation2 serve both variants, while the
 * names ending in US replace or extend the rest. Confirmation.Renewed states that nothing was
 * sent, so it may be shown only when that is certain.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.MoneyGram.Instructions.Title': 'Cash pickup',
  'OneFunding.MoneyGram.Instructions.Send.Title': 'Send the cash to yourself',
  'OneFunding.MoneyGram.Instructions.Send.Text':
    'You see what it costs, and what you’ll collect, before you confirm.',
  'OneFunding.MoneyGram.Instructions.Reference.Title': 'Keep your reference number',
  'OneFunding.MoneyGram.Instructions.Reference.Text':
    'You get it as soon as you’ve confirmed. It’s in your history too. Show it to nobody but the agent.',
  'OneFunding.MoneyGram.Instructions.Collect.Title': 'Collect it at a MoneyGram location',
  'OneFunding.MoneyGram.Instructions.Collect.Text':
    'Bring the number and a government ID in your own name. Nobody else can collect it for you.',
  'OneFunding.MoneyGram.Instructions.Continue': 'Continue',

  'OneFunding.MoneyGram.Confirmation.Title': 'Review cash pickup',
  'OneFunding.MoneyGram.Confirmation.ReadyIn': 'Ready for pickup',
  'OneFunding.MoneyGram.Confirmation.Fee': 'Fee',
  'OneFunding.MoneyGram.Confirmation.Rate': 'Exchange rate',
  'OneFunding.MoneyGram.Confirmation.Collect': 'You collect',
  'OneFunding.MoneyGram.Confirmation.Total': 'Taken from your balance',
  'OneFunding.MoneyGram.Confirmation.ValidUntil': 'Quoted until',
  'OneFunding.MoneyGram.Confirmation.Renewed':
    'Your quote had expired, so nothing was sent. These are the new amounts.',
  'OneFunding.MoneyGram.Confirmation.NotLoaded': 'We couldn’t get a quote from MoneyGram.',
  'OneFunding.MoneyGram.Confirmation.Continue': 'Continue',

  'OneFunding.MoneyGram.Disclosures.Title': 'Before you send',
  'OneFunding.MoneyGram.Disclosures.Intro':
    'MoneyGram makes this transfer. You send {{total}}, and collect {{amount}} in cash. Taxes may apply where you collect it.',
  'OneFunding.MoneyGram.Disclosures.Cancel':
    'You can cancel on the receipt within 30 minutes for a full refund, unless the cash has been collected.',
  'OneFunding.MoneyGram.Disclosures.Unclaimed':
    'Cash that isn’t collected within 45 days goes back to your balance.',
  'OneFunding.MoneyGram.Disclosures.Errors':
    'If something is wrong with the transfer, tell us within 180 days and we’ll look into it.',
  'OneFunding.MoneyGram.Disclosures.Sharing':
    'We share your name, address and date of birth with MoneyGram, so that its agent can check who you are.',
  'OneFunding.MoneyGram.Disclosures.Agree': 'I agree',

  'OneFunding.MoneyGram.FraudWarning.Title': 'Beware of fraud',
  'OneFunding.MoneyGram.FraudWarning.USIntro':
    'Cash that has been collected can’t be brought back, whoever collected it.',
  'OneFunding.MoneyGram.FraudWarning.NeverTransferToStranger':
    'Never send money to somebody you haven’t met in person.',
  'OneFunding.MoneyGram.FraudWarning.NeverSendMoneyInFollowing':
    'Never send money in these situations:',
  'OneFunding.MoneyGram.FraudWarning.Situation1':
    'to claim a prize, a lottery win or an inheritance',
  'OneFunding.MoneyGram.FraudWarning.Situation2': 'to get a loan or a credit card',
  'OneFunding.MoneyGram.FraudWarning.Situation3': 'because a relative is said to be in trouble',
  'OneFunding.MoneyGram.FraudWarning.Situation4': 'for something you’ve only seen online',
  'OneFunding.MoneyGram.FraudWarning.Situation3US':
    'because a caller says that you owe taxes, a fine or bail',
  'OneFunding.MoneyGram.FraudWarning.Situation4US':
    'because a relative is said to be in an emergency, and you haven’t reached them yourself',
  'OneFunding.MoneyGram.FraudWarning.Situation5US':
    'for a rental, a pet, a vehicle or a job that you’ve only seen online',
  'OneFunding.MoneyGram.FraudWarning.NeverSendWithoutChecking':
    'Never tell anybody your reference number without checking who they are.',
  'OneFunding.MoneyGram.FraudWarning.TooGoodToBeTrue':
    'If an offer sounds too good to be true, it is.',
  'OneFunding.MoneyGram.FraudWarning.Summary':
    'You send {{total}}, and collect {{amount}} in cash.',
  'OneFunding.MoneyGram.FraudWarning.Confirm': 'Confirm and send',
});
