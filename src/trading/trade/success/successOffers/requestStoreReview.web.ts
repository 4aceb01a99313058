import { appStoreIds, openUrlIfPossible } from '@frontend/linking';

const { appleId, googleId } = appStoreIds['vorlan-consumer'];

/** A browser has no form of its own, so it opens the app's page in the store. */
export const requestStoreReview = (): Promise<unknown> =>
  openUrlIfPossible(
    /iPhone|iPad|Macintosh/.test(navigator.userAgent)
      ? `https://apps.apple.com/app/id${appleId}?action=write-review`
      : `https://play.google.com/store/apps/details?id=${googleId}`,
  );
