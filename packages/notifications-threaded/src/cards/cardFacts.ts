/*
 * Small rules about content cards: which are surveys, which tones are valid, how they are tracked
 * and how many are unread.
 */
import type { ContentCard } from '@frontend/notifications';

export const TRACKING_NPS_SURVEY_TITLE = 'NPS Survey Prompt';

const TONES = ['primary', 'neutral', 'positive', 'negative', 'warning'] as const;

export const isTone = (value: unknown): value is (typeof TONES)[number] =>
  TONES.some((tone) => tone === value);

/**
 * False without extras.
 */
export const isSurvey = (extras: ContentCard['extras']): boolean => extras?.campaign === 'NPS';

/** The service withdraws a survey once it has been opened. */
export const getShouldRefetchAfterPress = isSurvey;

/**
 * Surveys share one fixed title, whatever their card says.
 */
export const getTrackingTitle = ({ extras, title }: ContentCard): string =>
  isSurvey(extras) ? TRACKING_NPS_SURVEY_TITLE : title;

/**
 * Zero while the cards haven't loaded.
 */
export const countUnreadCards = (cards: readonly ContentCard[] | undefined): number =>
  cards?.filter(({ viewed }) => !viewed).length ?? 0;
