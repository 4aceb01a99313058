/*
 * Gives sheets a dismiss handler that asks for an app rating when one is due.
 */
import { useAppRating } from '../../success/successOffers/useAppRating';

export function useAppRatingOnDismiss(): () => void {
  const { shouldShowAppRating, showAppRating } = useAppRating();
  return () => {
    // Deferred to a later task, so the dismiss handler returns first.
    if (shouldShowAppRating) setTimeout(showAppRating, 0);
  };
}
