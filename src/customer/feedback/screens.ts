/*
 * Maps the route names to their components; the keys must match `routes`.
 */
import { FeedbackFullSheetView } from './FeedbackFullSheetView';
import { AppUpdateSheet } from './updateNotes/AppUpdateSheet';

export const screens = { AppUpdateSheet, FeedbackFullSheet: FeedbackFullSheetView };
