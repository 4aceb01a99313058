/*
 * Joins the stored answer to whether a rating may be asked for with the way to open its panel.
 */
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import { canShowAppRatingSelector } from '../../../../base/preferences';

export function useAppRating() {
  const navigation = useRootNavigation();
  return {
    shouldShowAppRating: useSelector(canShowAppRatingSelector),
    showAppRating: () => navigation.navigate('AppRaterPanel'),
  };
}
