/*
 * Exposes the review view of a pre-order under the key IpoReview.
 */
import { IpoReviewView } from './IpoReviewView';

export const screens = { IpoReview: IpoReviewView };
