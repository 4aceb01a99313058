/*
 * Adds the IpoReview screen to the Trade stack, importing the screens on demand.
 */
import { defineFeature, screen } from '../../../base/registry';
import type { IpoReviewParams } from './params';

export const routes = { Trade: { IpoReview: screen<IpoReviewParams>() } };

export const feature = defineFeature({ routes, screens: () => import('./screens') });
