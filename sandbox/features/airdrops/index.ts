/*
 * Registers payDrops as the one job of this feature.
 */
import { defineFeature } from '../../core/feature';
import { payDrops } from './payDrops';

export const airdropCampaigns = defineFeature({ jobs: [payDrops] });
