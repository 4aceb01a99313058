/*
 * Makes the Link route part of the sandbox as a feature.
 */
import { defineFeature } from '../../core/feature';
import { addLinkRoute } from './links';

export const plaid = defineFeature({ routes: addLinkRoute });
