/*
 * Holds the texts of the UK banners and of the disabled trading button, and gives out a hook for
 * plain strings and Trans for the sentence with links in it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The cash and crypto tags must match the component names that the deposit links pass to Trans.
 * AVAILABLE_SOON and COOL_OFF_ENDING_TITLE name no time, and serve when the remaining time is
 * undefined.
 */
export const { useTranslation, Trans } = defineTexts({
  'ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME': 'Available in {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.AVAILABLE_SOON': 'Available after your cooling-off period',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_SUBTITLE':
    'UK rules ask what kind of investor you are, whether you know the risks, and whether you want to go on.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_TITLE': 'Finish your assessment to trade',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_ENDING_TITLE':
    'You can trade after your cooling-off period',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE':
    'UK rules give new customers 24 hours to think it over.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE_WITH_ACTIONS':
    'UK rules give new customers 24 hours to think it over. Meanwhile you can <cash>deposit cash</cash> or <crypto>deposit crypto</crypto>.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_TITLE': 'You can trade in {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.GET_STUDY_HELP': 'Get study help',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_SUBTITLE':
    'You didn’t pass this time. Read up on the risks, and try again when it opens.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_TITLE': 'Your assessment is locked for now',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.START': 'Start',
});
