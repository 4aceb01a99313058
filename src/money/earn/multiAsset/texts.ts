/*
 * Holds the wording of the multi-asset staking screens and exports the hook that reads it. Names
 * in double braces are filled from the values passed along with the key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys are composed at run time: the review screen appends a status to the STATUS prefix, and
 * picks CONFIRM, RETRY or CHECK for its button. Searching for the full key doesn't find those
 * uses, so look for the prefix before renaming or removing one.
 */
export const { useTranslation } = defineTexts({
  'EARN.MULTI_ASSET.TITLE': 'Stake several at once',
  'EARN.MULTI_ASSET.BODY': 'Choose how much of each to stake. Leave one empty to keep it as it is.',
  'EARN.MULTI_ASSET.NONE': 'You hold nothing that can be staked now.',
  'EARN.MULTI_ASSET.AVAILABLE': '{{amount}} available',
  'EARN.MULTI_ASSET.AMOUNT_OF': 'Amount of {{asset}}',
  'EARN.MULTI_ASSET.TOTAL': 'In all',
  'EARN.MULTI_ASSET.REVIEW': 'Review',
  'EARN.MULTI_ASSET.ERROR.MINIMUM_ALLOCATION_NOT_MET': 'Enter at least {{amount}}',
  'EARN.MULTI_ASSET.ERROR.MAXIMUM_ALLOCATION_EXCEEDED': 'Enter at most {{amount}}',
  'EARN.MULTI_ASSET.REVIEW_TITLE': 'Stake {{amount}}',
  'EARN.MULTI_ASSET.LONGEST_WAIT': 'Longest time to unstake',
  'EARN.MULTI_ASSET.STATUS.idle': '{{amount}}',
  'EARN.MULTI_ASSET.STATUS.submitting': 'Staking…',
  'EARN.MULTI_ASSET.STATUS.confirming': 'Staking…',
  'EARN.MULTI_ASSET.STATUS.succeeded': 'Staked',
  'EARN.MULTI_ASSET.STATUS.failed': 'Not staked',
  'EARN.MULTI_ASSET.STATUS.unknown': 'Not known yet',
  'EARN.MULTI_ASSET.RISK':
    'Staked assets stay locked on their network until they have unbonded. Rewards are not guaranteed, and what you stake can lose value.',
  'EARN.MULTI_ASSET.CONFIRM': 'Stake all',
  'EARN.MULTI_ASSET.RETRY': 'Stake the rest',
  'EARN.MULTI_ASSET.CHECK': 'Check again',
  'EARN.MULTI_ASSET.SUCCESS_TOAST': 'Your assets are staked.',
  'EARN.MULTI_ASSET.FAILED_TOAST': 'Some were not staked. They are still in your balance.',
});
