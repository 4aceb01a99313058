/*
 * Holds the wording of the disclosures and introductions that come before an allocation, and
 * offers it through a translation hook bound to these keys. A component calls the hook, looks a
 * text up by its key and passes the values for the placeholders in double braces.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The placeholder names are a contract with the callers: 'EARN.DEFI_NOT_AVAILABLE.CTA' with asset
 * 'USDC' reads "Withdraw USDC", and renaming {{asset}} here means changing each call that fills
 * it. Some texts come in two forms because a value may be absent: a title that names {{rate}} has
 * a counterpart without it, and WITHDRAW.BODY_PERIOD needs a {{period}} where WITHDRAW.BODY does
 * not.
 */
export const { useTranslation } = defineTexts({
  'EARN.CA_DISCLOSURE.BODY':
    'Staked assets can lose value, and you can’t sell them until they are released. Rewards vary and aren’t guaranteed. Staking isn’t covered by an investor protection fund.',
  'EARN.CA_DISCLOSURE.CTA': 'I understand the risks',
  'EARN.CA_DISCLOSURE.TITLE': 'Before you stake',
  'EARN.DEFI_NOT_AVAILABLE.BODY':
    'It takes no new money. Your {{asset}} in it stays yours, and you can take it out.',
  'EARN.DEFI_NOT_AVAILABLE.CTA': 'Withdraw {{asset}}',
  'EARN.DEFI_NOT_AVAILABLE.TITLE': 'This vault has closed',
  'EARN.FIXED_RATE_INTRO.BODY':
    'The rate is set when you allocate, and holds until the end of the term.',
  'EARN.FIXED_RATE_INTRO.CTA': 'Continue',
  'EARN.FIXED_RATE_INTRO.LOCKED.BODY': 'You can’t trade or withdraw it before the term ends.',
  'EARN.FIXED_RATE_INTRO.LOCKED.HEADING': 'Locked for the term',
  'EARN.FIXED_RATE_INTRO.RATE.BODY': 'Whatever happens to other rates in the meantime.',
  'EARN.FIXED_RATE_INTRO.RATE.HEADING': 'The same rate throughout',
  'EARN.FIXED_RATE_INTRO.TITLE': 'Earn a fixed rate of up to {{rate}}',
  'EARN.FIXED_RATE_INTRO.TITLE_WITHOUT_RATE': 'Earn a fixed rate',
  'EARN.VAULT_INTRO.BODY':
    'Your {{asset}} is lent on-chain through a vault, from a wallet that belongs to you.',
  'EARN.VAULT_INTRO.BUY': 'Buy {{asset}}',
  'EARN.VAULT_INTRO.CONVERT':
    'You can also pay with what you hold: {{assets}}. We convert it for you.',
  'EARN.VAULT_INTRO.CTA': 'Continue',
  'EARN.VAULT_INTRO.REWARDS.BODY': 'Rates follow the market and can change at any time.',
  'EARN.VAULT_INTRO.REWARDS.HEADING': 'Rewards add up every day',
  'EARN.VAULT_INTRO.RISK.BODY':
    'A vault can lose money, for example through a fault in its code. Allocate only what you can afford to lose.',
  'EARN.VAULT_INTRO.RISK.HEADING': 'Your capital is at risk',
  'EARN.VAULT_INTRO.TITLE': 'Earn on your {{asset}}',
  'EARN.VAULT_INTRO.TITLE_WITH_RATE': 'Earn up to {{rate}} on your {{asset}}',
  'EARN.VAULT_INTRO.WITHDRAW.BODY': 'It usually takes moments, and at busy times longer.',
  'EARN.VAULT_INTRO.WITHDRAW.BODY_PERIOD': 'It takes {{period}} to reach your balance.',
  'EARN.VAULT_INTRO.WITHDRAW.HEADING': 'Take it out when you like',
});
